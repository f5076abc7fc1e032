using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <content>The pool of knights: who is in it, who may be hired, and who leaves.</content>
public partial class VeyrandTournamentEngine
{
    private const int OldestTiedKnight = 49;
    private const int CulturesOfKnights = 5;

    /// <summary>The pool, filled up with new knights.</summary>
    public List<VeyrandTournamentKnight> GetListKnights()
    {
        while (listKnights.Count < TournamentsMetadatas.PoolKnightsSize)
        {
            listKnights.Add(GenerateKnight());
        }

        return listKnights;
    }

    /// <summary>The knights who ask to ride for the player.</summary>
    public List<VeyrandTournamentKnight> GetListKnightsForCandidacy()
    {
        var candidates = listKnights.Where(knight => !knight.IsTiedToNpc && knight.Level == 1).Take(TournamentsMetadatas.CandidatesPoolSize).ToList();
        while (candidates.Count < TournamentsMetadatas.CandidatesPoolSize)
        {
            var knight = GenerateKnight();
            candidates.Add(knight);
            listKnights.Add(knight);
        }

        return candidates;
    }

    /// <summary>What the knight says for himself, always the same words; with them comes his price.</summary>
    public string GetKnightCandidacyText(VeyrandTournamentKnight knight)
    {
        if (string.IsNullOrEmpty(knight.CandidacyText))
        {
            var texts = DataContainer.Instance.ProceduralTextEngine;
            var unheard = TournamentsMetadatas.ListCandidacyTexts.FindAll(
                speech => !listKnights.Exists(other => other.CandidacyText == speech.Text.ReplaceName("{KNIGHT}", other.GetCompleteName())));
            var text = Translation.GetTranslationFromListOrDefault(unheard, false)
                ?? Translation.GetTranslationFromListOrDefault(TournamentsMetadatas.ListCandidacyTexts, false) ?? "";
            text = texts.ReplaceAllProceduralText(text.ReplaceName("{KNIGHT}", knight.GetCompleteName()), '|');
            knight.SetCandidacy(texts.ReplaceGenderTexts(text, knight), TournamentsMetadatas.CandidacyMinPrice, TournamentsMetadatas.CandidacyMaxPrice);
        }

        return Strings.QuoteSentences(knight.CandidacyText);
    }

    public int GetKnightPrice(VeyrandTournamentKnight knight, VeyrandNpc playerNpc)
    {
        var bonus = VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(playerNpc, VeyrandDynastySkill.DynastySkillSubtype.WarTournamentKnight);
        return bonus < 1 ? knight.CandidacyPrice : (int)(knight.CandidacyPrice * (1f - (bonus / 100f)));
    }

    public void PlayerHireKnight(VeyrandTournamentKnight knight, VeyrandNpc playerNpc)
    {
        knight.IsPlayer = true;
        knight.OnHiredByPlayer();
        playerNpc.ChangeGold(-GetKnightPrice(knight, playerNpc), "tournament_hire");
        AutoEquipItemsForKnight(knight);
        if (knight.SpecialHorse == null && tournamentsSave.PlayerHorse != null)
        {
            knight.AttachHorse(tournamentsSave.PlayerHorse);
            tournamentsSave.SetHorseForNextKnight(null);
        }
    }

    public void PlayerDismissesKnight(VeyrandTournamentKnight knight)
    {
        if (knight.IsTiedToNpc)
        {
            RemoveKnight(knight);
        }

        knight.IsPlayer = false;
        if (knight.SpecialHorse != null)
        {
            tournamentsSave.SetHorseForNextKnight(knight.SpecialHorse);
            knight.AttachHorse(null);
        }
    }

    public void RemoveKnight(VeyrandTournamentKnight knight)
    {
        listKnights.Remove(knight);
        tournamentsSave.AddRetiredKnight(knight);
    }

    /// <summary>Puts a character of the realm into armour.</summary>
    public VeyrandTournamentKnight GenerateKnightFromNpc(VeyrandNpc npc, bool canBecomePlayer)
    {
        var knight = listKnights.Find(other => other.TiedNpcId == npc.Id);
        if (knight != null)
        {
            knight.IsPlayer |= canBecomePlayer;
            return knight;
        }

        knight = new VeyrandTournamentKnight { Gender = npc.Gender };
        knight.GenerateAttributes(npc);
        knight.TieToNpc(npc);
        listKnights.Add(knight);
        var name = npc.GetDisplayName();
        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.TournamentKnightNpcDiy,
            npc,
            npc.CurrentKingdomId,
            text => DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(text.Replace("{TARGET}", name), npc));
        Logger.Log(name + " is now a knight!");
        return knight;
    }

    /// <summary>Knights who are characters of the realm look like them, and leave the lists with them.</summary>
    public void CheckTiedNpcIntegrity()
    {
        var leaving = listKnights.FindAll(knight => knight.IsTiedToNpc && !FollowNpc(knight));
        Logger.Log($"Removing {leaving.Count} NPC knights");
        leaving.ForEach(RemoveKnight);
    }

    /// <summary>Whoever rode in the lists himself doesn't ride for the one who is played after him.</summary>
    internal void OnPlayerChanged()
    {
        if (GetPlayerKnight() is { IsTiedToNpc: true } knight && GetNpcById(knight.TiedNpcId) is not { IsPlayer: true })
        {
            PlayerDismissesKnight(knight);
        }
    }

    private bool FollowNpc(VeyrandTournamentKnight knight)
    {
        if (GetNpcById(knight.TiedNpcId) is not { } npc)
        {
            return false;
        }

        knight.FirstName = npc.FirstName;
        knight.Avatar = npc.Avatar;
        return !npc.IsDead && (npc.IsPlayer || npc.Age <= OldestTiedKnight);
    }

    private static VeyrandTournamentKnight GenerateKnight()
    {
        var knight = new VeyrandTournamentKnight { Gender = Npc.GENDER_MALE };
        knight.GenerateAttributes();
        knight.GenerateAge(19, 45);
        knight.InitCharacterCulture((VeyrandNpc.Culture)RandomExtension.NextInt(0, CulturesOfKnights));
        knight.GenerateNames(DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata);
        knight.GenerateAvatar();
        knight.ChangeAiGold(RandomExtension.NextInt(150, 500));
        return knight;
    }

    private void AutoEquipItemsForKnight(VeyrandTournamentKnight knight)
    {
        var ids = knight.IsPlayer ? tournamentsSave.GetListOwnedItemsId() : knight.GetListOwnedItemsId();
        var items = LookUpItems(ids).OrderByDescending(item => item.Rarity).ToList();
        VeyrandTournamentItemMetadata[] picks =
        [
            items.Find(item => item.IsArmor),
            items.Find(item => item.WeaponType == VeyrandCompetitionMetadata.CompetitionTypes.Sword),
            items.Find(item => item.WeaponType == VeyrandCompetitionMetadata.CompetitionTypes.Axe),
            items.Find(item => item.WeaponType == VeyrandCompetitionMetadata.CompetitionTypes.Archery),
        ];
        foreach (var item in picks.Where(item => item != null))
        {
            knight.EquipItem(item);
        }
    }
}
