using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using WarTacticType = Veyrand.Core.War.VeyrandWarTacticMetadata.WarTacticType;

namespace Veyrand.Core.War;

/// <content>The battles of a war.</content>
public partial class VeyrandZizedEngine
{
    private const int MaxPowerLead = 9;
    private const int BattleLossFactor = 10;
    private const int SmallArmyPower = 50;

    /// <summary>Between two large armies a battle alone decides nothing.</summary>
    public static bool CanBattleMoveScore(VeyrandWar war) =>
        war.OffenseArmy.GetPowerForBattle(false, false) <= SmallArmyPower || war.DefenseArmy.GetPowerForBattle(false, false) <= SmallArmyPower;

    public void PlayBattleForWar(VeyrandWar war, VeyrandNpc playerNpc)
    {
        war.CheckGeneralsIntegrity();
        var world = GetWorld();
        var offenseKingdom = world.GetKingdomById(war.OffenseKingdomId);
        var defenseKingdom = world.GetKingdomById(war.DefenseKingdomId);
        var offenseGeneral = GetNpcById(war.OffenseGeneralNpcId);
        var defenseGeneral = GetNpcById(war.DefenseGeneralNpcId);
        var offenseStartPower = war.OffenseArmy.GetPowerForBattle(false, false);
        var defenseStartPower = war.DefenseArmy.GetPowerForBattle(false, false);
        var canMoveScore = CanBattleMoveScore(war);
        var (offenseTactic, defenseTactic) = ChooseTactics(war, offenseGeneral, defenseGeneral, offenseStartPower, defenseStartPower);
        offenseGeneral = offenseGeneral is { IsDead: false } ? offenseGeneral : GetNpcById(war.OriginAttackerId);
        defenseGeneral = defenseGeneral is { IsDead: false } ? defenseGeneral : GetNpcById(war.OriginTargetId);

        if (war.OffenseArmy.CanApplyArmyPerks && !war.OffenseArmy.HasAppliedArmyPerks)
        {
            war.OffenseArmy.ApplyArmyPerksIfRelevant(war, offenseKingdom);
        }
        else if (war.DefenseArmy.CanApplyArmyPerks && !war.DefenseArmy.HasAppliedArmyPerks)
        {
            war.DefenseArmy.ApplyArmyPerksIfRelevant(war, defenseKingdom);
        }

        var isPlayerOnOffense = playerNpc != null && war.IsNpcOnOffense(playerNpc);
        var isPlayerInWar = playerNpc != null && war.IsNpcInWar(playerNpc);
        var county = GetFrontCounty(war);
        var (offensePower, defensePower) = GetBattlePowers(
            war, playerNpc, isPlayerInWar, isPlayerOnOffense, GetDefenseBonus(war, county, offenseKingdom, offenseGeneral));
        var offenseScore = CalculateArmyScore(
            offensePower, offenseKingdom, defenseKingdom, offenseGeneral, offenseTactic, defenseTactic, war.OffenseArmy, war.DefenseArmy, true);
        var defenseScore = CalculateArmyScore(
            defensePower, defenseKingdom, offenseKingdom, defenseGeneral, defenseTactic, offenseTactic, war.DefenseArmy, war.OffenseArmy, false);
        if (isPlayerInWar)
        {
            offenseScore += isPlayerOnOffense ? GetScoreBonusFromDifficulty() : 0;
            defenseScore += isPlayerOnOffense ? 0 : GetScoreBonusFromDifficulty();
        }

        offenseScore = Math.Max(0, offenseScore);
        defenseScore = Math.Max(0, defenseScore);
        var gap = offenseScore - defenseScore;
        var hasOffenseWon = gap > 0;
        var startPower = offenseStartPower + defenseStartPower;
        if (gap >= 6 && startPower > 30)
        {
            gap /= startPower <= 75 ? 2 : startPower <= 120 ? 3 : 4;
        }

        var movedScore = canMoveScore ? gap : 0;
        var extraLosses = GetExtraLossesFromTactic(offenseTactic) + GetExtraLossesFromTactic(defenseTactic);
        war.ChangeWarScore(movedScore, true, CalculateLossesAfterBattle(defenseScore, extraLosses, BattleLossFactor), offenseTactic);
        war.ChangeWarScore(-movedScore, false, CalculateLossesAfterBattle(offenseScore, extraLosses, BattleLossFactor), defenseTactic);
        MoveFront(war, hasOffenseWon, offenseTactic, defenseTactic);
        RewardGenerals(hasOffenseWon ? offenseGeneral : defenseGeneral, hasOffenseWon ? defenseGeneral : offenseGeneral);

        if (isPlayerOnOffense && !war.IsPlayerParticipatingInWar && playerNpc.IsOfAge)
        {
            ChangeOpinionOfComrades(war.ListOffenseParticipantIds, playerNpc, hasOffenseWon ? -1 : -2, true, "generic", false);
        }

        if (!war.IsInternalWar)
        {
            offenseKingdom?.OnForeignBattleFought(hasOffenseWon, false);
            defenseKingdom?.OnForeignBattleFought(!hasOffenseWon, true);
        }

        WriteBattleChronicle(war, isPlayerInWar, county, offenseGeneral, defenseGeneral, hasOffenseWon);
        war.OnBattlePlayed(offenseStartPower, defenseStartPower, hasOffenseWon, county, offenseTactic, defenseTactic);
        FinishBattle(war, playerNpc, isPlayerInWar, offenseKingdom, defenseKingdom, hasOffenseWon);
    }

    public int CalculateArmyScore(
        int baseScore,
        VeyrandKingdom kingdom,
        VeyrandKingdom opponentKingdom,
        VeyrandNpc general,
        VeyrandWarTacticMetadata sideTactic,
        VeyrandWarTacticMetadata otherSideTactic,
        VeyrandWarArmy army,
        VeyrandWarArmy opponentArmy,
        bool isOffense)
    {
        var generalRating = general?.GetTotalWarAttribute() ?? 0;
        var score = baseScore + generalRating + RandomExtension.NextInt(1, 15);
        if (GetSaveSettings().IsHeroicWarGenerals)
        {
            score += generalRating;
        }

        army.HadCavalryBonusInLastBattle = army.GetMilitiaCavalryCount() > opponentArmy.GetMilitiaSpearmenCount();
        army.HadArchersBonusInLastBattle = !isOffense && army.GetMilitiaArchersCount() > opponentArmy.GetMilitiaArchersCount();
        score += (army.HadCavalryBonusInLastBattle ? 1 : 0) + (army.HadArchersBonusInLastBattle ? 1 : 0);
        score += GetArmyScoreBonusFromTactic(general, sideTactic, true) + GetArmyScoreBonusFromTactic(general, otherSideTactic, false);
        var isMoreAdvanced = kingdom != null && opponentKingdom != null && kingdom.Id != opponentKingdom.Id && kingdom.CurrentEra > opponentKingdom.CurrentEra;
        return isMoreAdvanced ? (int)(score * 1.5) : score;
    }

    public int GetArmyScoreBonusFromTactic(VeyrandNpc general, VeyrandWarTacticMetadata tactic, bool isYourSide)
    {
        var ratingBonus = (general?.GetTotalWarAttribute() ?? 0) * (tactic?.BonusValue ?? 0) / 100;
        return tactic?.Type switch
        {
            WarTacticType.IncreaseWarRating => ratingBonus,
            WarTacticType.DecreaseWarRating => -ratingBonus,
            WarTacticType.RandomChance when isYourSide => RandomExtension.RollD100() >= tactic.Probability ? tactic.BonusValue : 0,
            WarTacticType.CancelAndDominate when isYourSide => tactic.BonusValue,
            _ => 0,
        };
    }

    public int CalculateLossesAfterBattle(int score, int bonusFromTactics, int lossFactor)
    {
        var losses = lossFactor == 0 ? 0 : score / lossFactor;
        var total = bonusFromTactics + losses;
        return Math.Max(bonusFromTactics < 0 && losses > 1 ? 1 : 0, total);
    }

    public int GetExtraLossesFromTactic(VeyrandWarTacticMetadata tactic) => tactic?.Type switch
    {
        WarTacticType.OffensePlus => tactic.BonusValue,
        WarTacticType.DefensePlus => -tactic.BonusValue,
        _ => 0,
    };

    /// <summary>The outcome of a battle that the player fought himself on the field.</summary>
    public void ApplyBattleV2Results(VeyrandWar war, VeyrandNpc playerNpc, int offenseLosses, int defenseLosses, bool isOutcomeNegative)
    {
        war.ApplyBattleV2Results(offenseLosses, defenseLosses);
        if (isOutcomeNegative)
        {
            ChangeOpinionOfComrades(
                war.IsNpcOnOffense(playerNpc) ? war.ListOffenseParticipantIds : war.ListDefenseParticipantIds, playerNpc, -7, false, "battle_v2", true);
        }
    }

    private (VeyrandWarTacticMetadata Offense, VeyrandWarTacticMetadata Defense) ChooseTactics(
        VeyrandWar war, VeyrandNpc offenseGeneral, VeyrandNpc defenseGeneral, int offensePower, int defensePower)
    {
        var defaultTactic = VeyrandZizedMetadatas.GetDefaultTactic();
        var offense = war.GetTacticForWar(offenseGeneral, defenseGeneral, true, offensePower, defensePower, VeyrandZizedMetadatas, null);
        var defense = war.GetTacticForWar(defenseGeneral, offenseGeneral, false, defensePower, offensePower, VeyrandZizedMetadatas, offense);
        var isOffenseDominating = offense?.Type == WarTacticType.CancelAndDominate;
        var isDefenseDominating = defense?.Type == WarTacticType.CancelAndDominate;
        if (isOffenseDominating && isDefenseDominating)
        {
            return (defaultTactic, defaultTactic);
        }

        if (offense is { IsCancelling: true } && !isDefenseDominating)
        {
            return (offense, defaultTactic);
        }

        return defense is { IsCancelling: true } && !isOffenseDominating ? (defaultTactic, defense) : (offense, defense);
    }

    private VeyrandCounty GetFrontCounty(VeyrandWar war)
    {
        if (string.IsNullOrEmpty(war.CurrentCountyId))
        {
            return null;
        }

        var county = GetWorld().GetCountyById(war.CurrentProvinceId, war.CurrentCountyId);
        if (county == null)
        {
            Logger.LogError($"War - County {war.CurrentCountyId} not found in province {war.CurrentProvinceId} to play battle");
        }

        return county;
    }

    private static int GetDefenseBonus(VeyrandWar war, VeyrandCounty county, VeyrandKingdom offenseKingdom, VeyrandNpc offenseGeneral)
    {
        var bonus = 1;
        var countyRuler = county == null ? null : VeyrandCharacterEngine.Instance.GetCountyRuler(war.CurrentKingdomId, county, true, true);
        if (countyRuler != null && war.ListDefenseParticipantIds.Contains(countyRuler.Id))
        {
            bonus = county.GetBattleDefenseBonus();
            county.ConsumeTemporaryDefenseBattlements();
        }

        if (war.IsInternalWar)
        {
            return bonus;
        }

        if (!war.IsNavalInvasion || war.CurrentCountyIndex > 0 || offenseGeneral?.KingdomCulture == VeyrandNpc.Culture.Viking)
        {
            return bonus + 3;
        }

        return bonus + 5 - TechnologyLadder.CountSteps(
            offenseKingdom?.GetTechnologies(),
            VeyrandTechnology.TechnologySubtype.MilitaryNavalInvasionRare,
            VeyrandTechnology.TechnologySubtype.MilitaryNavalInvasionEpic);
    }

    private (int Offense, int Defense) GetBattlePowers(VeyrandWar war, VeyrandNpc player, bool isPlayerInWar, bool isPlayerOnOffense, int defenseBonus)
    {
        var isFirstBattle = war.ListBattleHistory is not { Count: > 0 };
        var isPlayerLeading = isPlayerInWar && war.IsPlayerParticipatingInWar;
        var offense = war.OffenseArmy.GetPowerForBattle(isPlayerLeading && isPlayerOnOffense, isFirstBattle);
        var defense = defenseBonus + war.DefenseArmy.GetPowerForBattle(isPlayerLeading && !isPlayerOnOffense, isFirstBattle);
        if (isPlayerLeading)
        {
            var isSkilled = VeyrandDynastySkillsEngine.Instance.IsSkillUnlocked(player, VeyrandDynastySkill.DynastySkillSubtype.WarParticipatingBonus, false);
            var bonus = (isSkilled ? 2 : 1) + GetPowerBonusFromDifficulty();
            offense += isPlayerOnOffense ? bonus : 0;
            defense += isPlayerOnOffense ? 0 : bonus;
        }

        if (isPlayerOnOffense && IsTutorialInProgress())
        {
            offense += 10;
        }

        // A far stronger army wins, but not by more than this.
        return offense > defense
            ? (Math.Min(offense, defense + MaxPowerLead), defense)
            : (offense, Math.Min(defense, offense + MaxPowerLead));
    }

    private int GetPowerBonusFromDifficulty() => GetDifficulty() switch
    {
        SaveSettings.SaveDifficulty.RelaxMode => 7,
        SaveSettings.SaveDifficulty.Easy => 3,
        SaveSettings.SaveDifficulty.Hard => -3,
        SaveSettings.SaveDifficulty.VeryHard => -7,
        SaveSettings.SaveDifficulty.Insane => -12,
        _ => 0,
    };

    private int GetScoreBonusFromDifficulty() => GetDifficulty() switch
    {
        SaveSettings.SaveDifficulty.RelaxMode or SaveSettings.SaveDifficulty.Easy => 1,
        SaveSettings.SaveDifficulty.Hard => -1,
        SaveSettings.SaveDifficulty.VeryHard => -3,
        SaveSettings.SaveDifficulty.Insane => -7,
        _ => 0,
    };

    private void MoveFront(VeyrandWar war, bool hasOffenseWon, VeyrandWarTacticMetadata offenseTactic, VeyrandWarTacticMetadata defenseTactic)
    {
        var province = GetWorld().GetProvinceById(war.CurrentProvinceId);
        if (province == null)
        {
            return;
        }

        if (hasOffenseWon && war.CurrentCountyIndex + 1 >= province.ListCounties.Count)
        {
            war.OnProvinceConquered(offenseTactic, defenseTactic);
            Logger.Log("War - Province has been conquered!");
            return;
        }

        if (!hasOffenseWon && war.CurrentCountyIndex == 0)
        {
            return;
        }

        war.CurrentCountyIndex += hasOffenseWon ? 1 : -1;
        war.SetWarInCounty(province, province.ListCounties[war.CurrentCountyIndex]);
    }

    private void RewardGenerals(VeyrandNpc winner, VeyrandNpc loser)
    {
        loser?.OnBattleLed(false);
        if (winner == null)
        {
            return;
        }

        winner.OnBattleLed(true);
        if (winner.IsPlayer && winner.StatsLeadBattlesWon > 24)
        {
            UnlockAchievement("89N5S60");
            if (winner.StatsLeadBattlesWon > 49)
            {
                UnlockAchievement("6R18925");
            }
        }

        if (!winner.IsDead && winner.StatsLeadBattlesWon > 19 && winner.CanUnlockDukeNickname())
        {
            VeyrandCharacterEngine.Instance.AddNicknameToNpc(winner, DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata.ListNicknameWarriors);
        }
    }

    private void ChangeOpinionOfComrades(List<string> comradeIds, VeyrandNpc player, int change, bool shouldResetCooldown, string source, bool isOnlyForAdults)
    {
        foreach (var id in comradeIds)
        {
            var comrade = GetNpcById(id);
            if (comrade != null && !comrade.IsPlayer && (comrade.IsOfAge || !isOnlyForAdults))
            {
                VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                    comrade, player, true, change, shouldResetCooldown, source, VeyrandNpcRelationship.RelationshipChangeReason.War);
            }
        }
    }

    private static void WriteBattleChronicle(
        VeyrandWar war, bool isPlayerInWar, VeyrandCounty county, VeyrandNpc offenseGeneral, VeyrandNpc defenseGeneral, bool hasOffenseWon)
    {
        if (isPlayerInWar)
        {
            ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.BATTLES, 1, true, null);
        }

        // A war whose leader has died ends with its next battle. Nobody tells how the dead man led it.
        if ((war.IsInternalWar && !isPlayerInWar) || offenseGeneral is not { IsDead: false } || defenseGeneral is not { IsDead: false })
        {
            return;
        }

        var winner = hasOffenseWon ? offenseGeneral : defenseGeneral;
        var loser = hasOffenseWon ? defenseGeneral : offenseGeneral;

        // Whoever has nobody left can win a battle, and lose the war on the same day.
        var isAnybodyLeft = war.GetArmy(hasOffenseWon).GetRemainingUnitsCount() > 0;
        ChroniclerEngine.GetInstance().AddChronicle(
            isAnybodyLeft ? Chronicle.ChronicleType.Battle : Chronicle.ChronicleType.BattleWonByTheFallen,
            winner,
            isPlayerInWar ? null : war.CurrentKingdomId,
            text => DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(
                text
                    .ReplaceName("COUNTY", county?.GetName(false) ?? "")
                    .Replace("ATTACKER", offenseGeneral.GetDisplayNameBeside(defenseGeneral))
                    .Replace("DEFENDER", defenseGeneral.GetDisplayNameBeside(offenseGeneral))
                    .Replace("WINNER", winner.GetDisplayName(true, false, false))
                    .Replace("LOSER", loser.GetDisplayName(true, false, false)),
                winner));
    }

    private void FinishBattle(
        VeyrandWar war, VeyrandNpc player, bool isPlayerInWar, VeyrandKingdom offenseKingdom, VeyrandKingdom defenseKingdom, bool hasOffenseWon)
    {
        var isDecided = Math.Abs(war.OffenseWarScore - war.DefenseWarScore) >= WAR_SCORE_END
            || war.OffenseArmy.GetRemainingUnitsCount() < 1
            || war.DefenseArmy.GetRemainingUnitsCount() < 1;
        if (isDecided)
        {
            EndWar(war);
            return;
        }

        var attacker = GetNpcById(war.OriginAttackerId);
        var defender = GetNpcById(war.OriginTargetId);
        if (!IsWarStillValid(war, attacker, defender))
        {
            CancelInvalidWar(war, attacker, offenseKingdom, defender, defenseKingdom);
            return;
        }

        war.HasUnreadBattle = true;
        if (isPlayerInWar && war.IsPlayerParticipatingInWar)
        {
            ManageWarDuelsAndPrisoners(war, player, offenseKingdom, defenseKingdom, hasOffenseWon);
        }
        else if (isPlayerInWar && RandomExtension.RollD100() <= VeyrandZizedMetadatas.ProbabilityEventAboutWarParticipation)
        {
            ManageWarParticipationEvent(war, player, offenseKingdom, defenseKingdom);
        }
    }
}
