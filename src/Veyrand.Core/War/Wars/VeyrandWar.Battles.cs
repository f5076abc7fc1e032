/*
 * Picks a tactic for each side and records what battles do to score, armies and history.
 * GetTacticForWar narrows the choice step by step and leaves the weighing of strengths to
 * ChooseTactic. Losses reach the armies through ChangeWarScore or ApplyBattleV2Results, both by
 * way of InflictDamages. OnBattlePlayed reads the armies as they stand, so its place in the order
 * of calls decides which losses its entry shows.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using WarTacticType = Veyrand.Core.War.VeyrandWarTacticMetadata.WarTacticType;

namespace Veyrand.Core.War;

/// <content>Tactics, score, front and memory of the battles.</content>
public partial class VeyrandWar
{
    private const double ClearlyLarger = 1.2;

    public VeyrandWarTacticMetadata GetTacticForWar(
        VeyrandNpc generalNpc,
        VeyrandNpc opponentGeneral,
        bool isOffense,
        int armySize,
        int otherArmySize,
        VeyrandZizedMetadatas metadatas,
        VeyrandWarTacticMetadata otherTactic)
    {
        if (generalNpc == null || opponentGeneral == null)
        {
            return metadatas.GetDefaultTactic();
        }

        // A forced tactic beats the choices below and isn't checked against those available to the
        // general. When the lookup yields nothing, the normal choice follows.
        var forcedTactic = metadatas.GetWarTacticById(isOffense ? ForcedOffenseTacticId : ForcedDefenseTacticId);
        if (forcedTactic != null)
        {
            return forcedTactic;
        }

        var tactics = metadatas.GetListTacticsAvailableToNpc(generalNpc);
        if (tactics.Count == 0)
        {
            return metadatas.GetDefaultTactic();
        }

        // Only the head of the list is tested, so the order in which the tactics arrive matters.
        if (tactics[0].Type == WarTacticType.CancelAndDominate)
        {
            return tactics[0];
        }

        // A null from ChooseTactic means no preference; then one of the first three is drawn at
        // random, so two calls with the same input can differ.
        return ChooseTactic(tactics, generalNpc.GetTotalWarAttribute() - opponentGeneral.GetTotalWarAttribute(), armySize, otherArmySize, otherTactic)
            ?? tactics.Take(3).Sample();
    }

    /// <summary>The tactic that a side would use now.</summary>
    public VeyrandWarTacticMetadata GetFavoriteTacticForSide(bool isOffense)
    {
        if (string.IsNullOrEmpty(OffenseGeneralNpcId) || string.IsNullOrEmpty(DefenseGeneralNpcId))
        {
            return null;
        }

        var characters = VeyrandCharacterEngine.Instance;
        // The other side's tactic is passed as null, so this choice never answers a particular
        // enemy tactic.
        return GetTacticForWar(
            characters.GetNpcById(isOffense ? OffenseGeneralNpcId : DefenseGeneralNpcId),
            characters.GetNpcById(isOffense ? DefenseGeneralNpcId : OffenseGeneralNpcId),
            isOffense,
            GetArmy(isOffense).GetPowerForBattle(false, false),
            GetArmy(!isOffense).GetPowerForBattle(false, false),
            VeyrandZizedEngine.Instance.VeyrandZizedMetadatas,
            null);
    }

    /// <summary>
    /// Nothing is rolled here: a forced tactic wins, then the one Init stored, so the display stays
    /// steady between calls.
    /// </summary>
    public VeyrandWarTacticMetadata GetFavoriteTacticForDisplay(bool isOffense)
    {
        var catalogue = VeyrandZizedEngine.Instance.VeyrandZizedMetadatas;
        return catalogue.GetWarTacticById(isOffense ? ForcedOffenseTacticId : ForcedDefenseTacticId)
            ?? catalogue.GetWarTacticById(isOffense ? initialOffenseTacticId : initialDefenseTacticId)
            ?? catalogue.GetDefaultTactic();
    }

    /// <summary>
    /// A null tactic lifts the order, since the id becomes null.
    /// </summary>
    public void SetForcedTactic(bool isOffense, VeyrandWarTacticMetadata tactic)
    {
        if (isOffense)
        {
            ForcedOffenseTacticId = tactic?.Id;
        }
        else
        {
            ForcedDefenseTacticId = tactic?.Id;
        }
    }

    /// <summary>
    /// The bonus and the losses belong to the same side. With IncreaseMorale and a BonusValue of 5,
    /// a gain of 10 becomes 15; a gain of zero or less is left as it is.
    /// </summary>
    public void ChangeWarScore(int warScoreBonus, bool isOffense, int losses, VeyrandWarTacticMetadata tactic)
    {
        if (warScoreBonus > 0 && tactic?.Type == WarTacticType.IncreaseMorale)
        {
            warScoreBonus += tactic.BonusValue;
        }

        if (isOffense)
        {
            OffenseWarScore += warScoreBonus;
        }
        else
        {
            DefenseWarScore += warScoreBonus;
        }

        GetArmy(isOffense).InflictDamages(losses);
    }

    /// <summary>The fall of the front province counts once a war.</summary>
    public void OnProvinceConquered(VeyrandWarTacticMetadata offenseTactic, VeyrandWarTacticMetadata defenseTactic)
    {
        if (hasProvinceBeenConqueredOnce)
        {
            return;
        }

        hasProvinceBeenConqueredOnce = true;
        // At 30 to 30 the score becomes 50 to 10, before any extra from IncreaseMorale. The zero
        // losses leave the army untouched.
        ChangeWarScore(PROVINCE_CONQUERED_WAR_SCORE_CHANGE, true, 0, offenseTactic);
        DefenseWarScore -= PROVINCE_CONQUERED_WAR_SCORE_CHANGE;
    }

    public void OnBattlePlayed(
        int offenseStartTroops,
        int defenseStartTroops,
        bool hasOffenseWon,
        VeyrandCounty countyForBattle,
        VeyrandWarTacticMetadata offenseTactic,
        VeyrandWarTacticMetadata defenseTactic)
    {
        ListBattleHistory ??= [];
        ListBattleHistory.Add(new VeyrandBattleHistory
        {
            OffenseStartTroops = offenseStartTroops,
            OffenseEndTroops = OffenseArmy.GetPowerForBattle(false, false),
            OffenseTacticId = offenseTactic?.Id,
            HasOffenseMilitiaCavalryBonus = OffenseArmy.HadCavalryBonusInLastBattle,
            DefenseStartTroops = defenseStartTroops,
            DefenseEndTroops = DefenseArmy.GetPowerForBattle(false, false),
            DefenseTacticId = defenseTactic?.Id,
            HasDefenseMilitiaCavalryBonus = DefenseArmy.HadCavalryBonusInLastBattle,
            HasDefenseMilitiaArchersBonus = DefenseArmy.HadArchersBonusInLastBattle,
            CountyId = countyForBattle?.Id,
            CountyName = countyForBattle?.GetName(false),
            HasOffenseWon = hasOffenseWon,
        });
    }

    /// <summary>
    /// Only the last entry is corrected, so OnBattlePlayed must have recorded the battle already;
    /// otherwise an earlier battle's entry would take the losses.
    /// </summary>
    public void ApplyBattleV2Results(int offenseLosses, int defenseLosses)
    {
        OffenseArmy.InflictDamages(offenseLosses);
        DefenseArmy.InflictDamages(defenseLosses);
        ListBattleHistory?.LastOrDefault()?.ApplyBattleV2Results(offenseLosses, defenseLosses);
    }

    private static VeyrandWarTacticMetadata ChooseTactic(
        List<VeyrandWarTacticMetadata> tactics, int warRatingLead, int armySize, int otherArmySize, VeyrandWarTacticMetadata otherTactic)
    {
        VeyrandWarTacticMetadata First(WarTacticType type) => tactics.Find(tactic => tactic.Type == type);

        // A gap of two or more in war rating decides before army size is looked at, even when the
        // answer is null.
        if (Math.Abs(warRatingLead) >= 2)
        {
            var boast = warRatingLead > 0 ? First(WarTacticType.IncreaseWarRating) : null;
            var answer = otherTactic?.Type == WarTacticType.IncreaseWarRating ? First(WarTacticType.Cancel) : null;
            // With a lead of 3 the boast comes first; at -3 it is null, and Cancel is taken only
            // against an enemy IncreaseWarRating.
            return boast ?? answer ?? First(WarTacticType.DecreaseWarRating);
        }

        // 80 against 100 gives 96 and counts as clearly smaller; 90 gives 108 and does not.
        if (armySize * ClearlyLarger < otherArmySize)
        {
            return First(WarTacticType.RandomChance) ?? First(WarTacticType.DefensePlus);
        }

        if (armySize > otherArmySize * ClearlyLarger)
        {
            var morale = First(WarTacticType.IncreaseMorale);
            return morale != null && RandomExtension.GetRandomBool() ? morale : First(WarTacticType.OffensePlus);
        }

        return First(WarTacticType.Cancel);
    }
}
