using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandReligionEngine
{
    public void InitReligionInKingdom(VeyrandWorld world, VeyrandKingdom kingdom)
    {
        var religion = ReligionMetadatas.GetReligionById(kingdom.MainReligionId);
        if (religion == null)
        {
            return;
        }

        foreach (var province in world.GetProvincesInKingdom(kingdom))
        {
            GetReligionDataForProvince(province.Id, true, religion);
        }

        foreach (var npc in Characters.GetNpcsInKingdom(kingdom.Id))
        {
            npc.ConvertToReligion(religion.Id);
        }
    }

    /// <summary>Strangers who preach another faith than the kingdom's upset the people.</summary>
    public void SpreadReligionInProvince(VeyrandReligionMetadata religionMetadata, VeyrandKingdom kingdom, VeyrandProvince province, int adoptionBonusPoints)
    {
        GetReligionDataForProvince(province.Id, true, religionMetadata).AddAdoptionPoints(religionMetadata.Id, adoptionBonusPoints);
        if (kingdom.MainReligionId != religionMetadata.Id)
        {
            foreach (var county in province.ListCounties)
            {
                county.ChangeOpinion(-RandomExtension.NextInt(5, 20), false);
            }
        }
    }

    /// <summary>The player's answer to the yearly question where the priests should go. At home they go to the province that was named, if to few.</summary>
    public void OnReligionDecisionTaken(
        VeyrandNpc playerNpc, ReligionDecisionType religionDecision, VeyrandKingdom foreignKingdom, VeyrandProvince homeProvince = null)
    {
        var world = GetWorld();
        var kingdom = world.GetKingdomById(playerNpc?.CurrentKingdomId);
        if (kingdom == null || !IsRulingKing(playerNpc))
        {
            return;
        }

        var isFocused = religionDecision is ReligionDecisionType.SPREAD_FOCUS or ReligionDecisionType.FOREIGN_FOCUS;
        if (religionDecision is ReligionDecisionType.SPREAD or ReligionDecisionType.SPREAD_FOCUS)
        {
            KingdomSpreadsMainReligion(world, kingdom, isFocused, true, homeProvince);
        }
        else
        {
            KingdomSpreadsMainReligionElsewhere(world, kingdom, isFocused, playerNpc, foreignKingdom);
        }
    }

    public void KingdomChangesReligion(VeyrandReligionMetadata religionMetadata, VeyrandKingdom kingdom, VeyrandNpc npc)
    {
        kingdom.StartFollowingReligion(religionMetadata, true);
        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.NewKingdomReligion, npc, kingdom.Id, text => religionMetadata.FillInto(text)
            .ReplaceName("TKINGDOM", kingdom.Name)
            .Replace("{TARGET}", npc?.GetDisplayName(true, false, false) ?? ""));
    }

    public List<VeyrandReligionMetadata> GetListReligionsActiveInWorld(VeyrandWorld world) =>
    [
        .. world.ListKingdoms.Where(kingdom => kingdom.HasReligion())
            .Select(kingdom => kingdom.MainReligionId)
            .Distinct()
            .Select(ReligionMetadatas.GetReligionById)
            .Where(religion => religion != null),
    ];

    public int GetStatProvincesWhereReligionIsDominant(VeyrandWorld world, VeyrandReligionMetadata religionMetadata) =>
        world.GetAllProvinces().Count(province =>
            GetReligionDataForProvince(province.Id)?.GetMainReligionProvinceShare()?.ReligionMetadataId == religionMetadata.Id);

    /// <summary>A devout lord pays missionaries of his own; true when he did.</summary>
    public bool NpcSpreadsReligionInKingdom(VeyrandKingdom kingdom, VeyrandNpc npc, VeyrandNpc playerNpc)
    {
        var religion = ReligionMetadatas.GetReligionById(npc.CurrentReligionId);
        if (religion == null || npc.Gold < ReligionMetadatas.DukeSpreadPrice)
        {
            return false;
        }

        SpreadReligionInKingdom(GetWorld(), kingdom, religion, true, 1, ReligionMetadatas.DukeSpreadPoints);
        npc.ChangeGold(-ReligionMetadatas.DukeSpreadPrice, "religion");
        Logger.Log("NPC {0} is spreading religion {1} in kingdom {2} for {3} gold"
            .Format(npc.GetDisplayName(true, false, false), religion.GetName(), kingdom.Name, ReligionMetadatas.DukeSpreadPrice));
        if (RandomExtension.RollD100() <= ReligionMetadatas.DukeSpreadingProbabilityOfEvent
            && playerNpc?.CurrentKingdomId == kingdom.Id
            && playerNpc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            // The letter speaks for the king's priests, not for the duke's. A realm born in play has no faith yet, but its king has.
            var ownFaith = ReligionMetadatas.GetReligionById(kingdom.MainReligionId) ?? ReligionMetadatas.GetReligionById(playerNpc.CurrentReligionId);
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.DukeSpreadingOtherReligion,
                new Dictionary<string, object> { ["{TARGET}"] = npc, ["{RELIGION}"] = ownFaith ?? religion },
                0);
        }

        return true;
    }

    private void SpreadReligionInKingdom(
        VeyrandWorld world,
        VeyrandKingdom kingdom,
        VeyrandReligionMetadata religion,
        bool isFocused,
        int provincesFocusCount,
        int points,
        VeyrandProvince firstProvince = null)
    {
        var provinces = world.GetProvincesInKingdom(kingdom);
        if (isFocused)
        {
            provinces.Shuffle();
            provinces = [.. provinces.OrderBy(province => province == firstProvince ? 0 : 1).Take(provincesFocusCount)];
        }

        foreach (var province in provinces)
        {
            SpreadReligionInProvince(religion, kingdom, province, points);
        }
    }

    private void KingdomSpreadsMainReligion(
        VeyrandWorld world, VeyrandKingdom kingdom, bool isFocused, bool shouldAddChronicle, VeyrandProvince firstProvince = null)
    {
        var religion = ReligionMetadatas.GetReligionById(kingdom.MainReligionId);
        if (religion == null)
        {
            return;
        }

        SpreadReligionInKingdom(
            world, kingdom, religion, isFocused, religion.SpreadFocusProvincesCount, GetSpreadPoints(religion, isFocused), firstProvince);
        if (shouldAddChronicle)
        {
            ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.ReligionSpread, null, kingdom.Id, text => religion.FillInto(text)
                .ReplaceName("TKINGDOM", kingdom.Name)
                .ReplaceWord("{PRIESTS}", religion.DukeJobNamePluralText?.GetText()));
        }
    }

    private void KingdomSpreadsMainReligionElsewhere(VeyrandWorld world, VeyrandKingdom kingdom, bool isFocused, VeyrandNpc playerNpc, VeyrandKingdom target)
    {
        var religion = ReligionMetadatas.GetReligionById(kingdom.MainReligionId);
        target ??= GetRandomKingdomForForeignSpread(world, kingdom);
        if (religion == null || world.ListKingdoms.Count <= 2 || target == null)
        {
            return;
        }

        SpreadReligionInKingdom(world, target, religion, isFocused, religion.SpreadFocusProvincesCount, GetSpreadPoints(religion, isFocused));
        if (playerNpc != null && (playerNpc.CurrentKingdomId == kingdom.Id || playerNpc.CurrentKingdomId == target.Id))
        {
            ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.ReligionSpreadForeign, null, kingdom.Id, text => religion.FillInto(text)
                .ReplaceName("{OKINGDOM}", kingdom.Name)
                .ReplaceName("TKINGDOM", target.Name)
                .ReplaceWord("{PRIESTS}", religion.DukeJobNamePluralText?.GetText()));
        }
    }

    private static int GetSpreadPoints(VeyrandReligionMetadata religion, bool isFocused) =>
        isFocused ? religion.SpreadFocusActionBonus : religion.SpreadActionBonus;

    private static VeyrandKingdom GetRandomKingdomForForeignSpread(VeyrandWorld world, VeyrandKingdom kingdom)
    {
        var others = world.GetListCurrentKingdoms().FindAll(other => other.Id != kingdom.Id);
        return others.FindAll(other => other.MainReligionId != kingdom.MainReligionId).Sample() ?? others.Sample();
    }

    private void NobleMightConvertToReligion(VeyrandKingdom kingdom, VeyrandReligionMetadata religion)
    {
        if (religion == null || RandomExtension.RollD100() > ReligionMetadatas.ProbabilityForNobleToConvert)
        {
            return;
        }

        var noble = Characters.GetRulingNpcsInKingdom(kingdom.Id).FindAll(npc => !npc.HasReligion).Sample();
        if (noble is { IsPlayer: false })
        {
            noble.ConvertToReligion(religion.Id);
            Logger.Log("Noble " + noble.GetDisplayName(false, false, false) + " converted to religion " + religion.GetName() + " in kingdom " + kingdom.Name);
        }
    }
}
