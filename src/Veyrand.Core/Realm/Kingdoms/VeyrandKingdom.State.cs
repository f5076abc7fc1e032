/*
 * Holds the rules by which a kingdom's scores, weariness, infamy, upkeep and rank change.
 * AdvanceToNextDay drives the monthly and half-yearly methods, while the others answer single
 * events such as a battle, a finished technology or a conversion. Upkeep and the rules for empires
 * read the stored FortressesCount and ComputedProvincesCount, not the provinces themselves, so
 * they are only as fresh as the last ComputeFortressesCount or UpdateKingdomSize.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Realm;

public partial class VeyrandKingdom
{
    public const int ProvincesOfAnEmpire = 15;
    private const int MaxInfamy = 100;
    private const int MaxFortressUpkeep = 30;
    private const int OpinionLostByConversion = -25;

    public bool IsPowerfulKingdom => ComputedProvincesCount >= ProvincesOfAnEmpire;

    /// <summary>
    /// An era outweighs much else: with scores of 500, 300 and 450 in era 2 the total is 1250 +
    /// 2000 = 3250. Trade and infamy don't count.
    /// </summary>
    public double TotalScore => MilitaryScore + EconomicScore + TechnologicalScore + 1000 * CurrentEra;

    /// <summary>
    /// The cooldown falls by one each day in AdvanceToNextDay and rests at 0, which is when a war
    /// is allowed again.
    /// </summary>
    public bool CanAiStartCivilWar => DayBeforeNextCivilWarIsAllowed < 1;

    /// <summary>
    /// High starts at 60 of 100. A foreign war adds 30, so the second one gets a kingdom there from
    /// zero.
    /// </summary>
    public bool IsInfamyScoreHigh => InfamyScore > 59;

    public bool CanBeMadeAnEmpire => IsPowerfulKingdom && !IsEmpire;

    /// <summary>
    /// Starts again from zero, so it can be called at any time. A county counts once if its defence
    /// level is above 0, however high that level is.
    /// </summary>
    public void ComputeFortressesCount(VeyrandWorld world)
    {
        FortressesCount = 0;
        foreach (var province in world.ReadProvinces(Id))
        {
            foreach (var county in province.ListCounties)
            {
                if (county.LevelDefense > 0)
                {
                    FortressesCount++;
                }
            }
        }
    }

    /// <summary>Whether fortresses cost anything in this edition. Where they don't, no law and no technology speaks of it.</summary>
    public static bool HasFortressUpkeep => AppConsts.GetGameType() != AppConsts.GameType.Ostelric;

    /// <summary>The gold that the kingdom's fortresses cost their king each week.</summary>
    public int GetFortressUpKeep(VeyrandNpc npc)
    {
        if (!HasFortressUpkeep || LawCastleUpkeepByKing == LawGenericChoices.Forbidden)
        {
            return 0;
        }

        // Only a player with at least 15 provinces pays in full. For everyone else 9 fortresses
        // cost 7, as 7.2 is cut down to a whole number.
        var factor = npc.IsPlayer && IsPowerfulKingdom ? 1.0 : 0.8;
        var upkeep = (int)(factor * FortressesCount);
        if (HasTechnology(VeyrandTechnology.TechnologySubtype.MilitaryFortressUpkeepUncommon))
        {
            // The rare technology counts only on top of the uncommon one, and its half replaces
            // the three quarters: 16 gold becomes 12 with the first and 8 with both.
            upkeep = (int)(upkeep * (HasTechnology(VeyrandTechnology.TechnologySubtype.MilitaryFortressUpkeepRare) ? 0.5 : 0.75));
        }

        if (npc.IsPlayer)
        {
            if (ComputedProvincesCount > 20)
            {
                // Added after the technologies, so they don't lessen it. A player with 40
                // fortresses, 22 provinces and both technologies pays 20 + 2 = 22; with neither it
                // would be 42, which the cap below cuts to 30.
                upkeep += 2;
            }
        }
        else if (upkeep > 15)
        {
            // Whole-number division: 17 becomes 8, while 15 is left as it is.
            upkeep /= 2;
        }

        return Math.Min(upkeep, MaxFortressUpkeep);
    }

    /// <summary>War-weariness fades month by month. While it is high, the player's dukes turn away from their king.</summary>
    public void ManageMonthlyAttrition()
    {
        WarAttrition--;
        // The decrement above may take the value to -1, which is put back to 0 here. With the
        // setting off, whatever battles have added since last month is wiped as well.
        if (!VeyrandGameEngine.Instance.GetSaveSettings().IsWarAttritionEnabled || WarAttrition < 0)
        {
            WarAttrition = 0;
            return;
        }

        if (WarAttrition <= WAR_ATTRITION_THRESHOLD || GetKing() is not { IsPlayer: true } king)
        {
            return;
        }

        // Measured after this month's decrease. At 13 the half is 0 and is raised to 1, so each
        // duke's change is -2; at 18 the penalty is 3 and the change -6.
        var penalty = Math.Max(1, (WarAttrition - WAR_ATTRITION_THRESHOLD) / 2);
        foreach (var duke in VeyrandCharacterEngine.Instance.GetListDukesInKingdom(Id, false))
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                duke, king, true, -2 * penalty, false, "war_attrition", VeyrandNpcRelationship.RelationshipChangeReason.War);
        }
    }

    /// <summary>Scores only grow.</summary>
    public void ComputeKingdomScore(VeyrandWorld world)
    {
        foreach (var province in world.ReadProvinces(Id))
        {
            foreach (var county in province.ListCounties)
            {
                // Added to the old score on each run, so a county with defence level 3 brings
                // another 6 every half year for as long as it is held.
                MilitaryScore += 2 * county.LevelDefense;
                EconomicScore += county.LevelEconomy;
            }
        }
    }

    public void OnResearchFinished(VeyrandTechnology technology)
    {
        // A rarity numbered 0 gives 150 points and one numbered 2 gives 450.
        TechnologicalScore += 150 * (int)technology.Rarity + 150;
    }

    public void OnForeignBattleFought(bool isWin, bool isDefender)
    {
        if (isWin)
        {
            MilitaryScore += 30;
        }

        // For the same result an attacker grows one point wearier than a defender. Five lost
        // attacks add 15, enough to pass the threshold of 12 from zero.
        WarAttrition += (isWin, isDefender) switch
        {
            (true, true) => 0,
            (true, false) => 1,
            (false, true) => 2,
            (false, false) => 3,
        };
    }

    public void OnForeignWarStarted()
    {
        ChangeInfamyScore(30);
    }

    /// <summary>
    /// A negative bonus lowers infamy; the result stays between 0 and 100.
    /// </summary>
    public void ChangeInfamyScore(int bonus)
    {
        InfamyScore = Math.Clamp(InfamyScore + bonus, 0, MaxInfamy);
    }

    /// <summary>The number of ruling titles that a lord may hold without anger.</summary>
    public int GetMaxTitlesAllowed(VeyrandNpc npc) => GetMaxTitlesAllowed(npc, ComputedProvincesCount);

    /// <summary>The same for a kingdom that has grown to so many provinces.</summary>
    public int GetMaxTitlesAllowed(VeyrandNpc npc, int provinces)
    {
        npc.GetHighestJob();
        // Runs from 2, for low authority and fewer than 3 provinces, to 5, for high authority and
        // 3 or more.
        return 2 + (int)Authority + (provinces >= 3 ? 1 : 0);
    }

    /// <summary>
    /// An empire that falls below 15 provinces loses its rank at once, but growing back doesn't
    /// restore it: MakeItAnEmpire has to be called again.
    /// </summary>
    public void UpdateKingdomSize(int size)
    {
        ComputedProvincesCount = size;
        if (IsEmpire && !IsPowerfulKingdom)
        {
            IsEmpire = false;
        }
    }

    public void MakeItAnEmpire()
    {
        if (CanBeMadeAnEmpire)
        {
            IsEmpire = true;
        }
    }

    public void GoesToNextEra()
    {
        CurrentEra++;
    }

    public void OnCivilWarForKingOver(int cooldown)
    {
        Logger.Log("Civil war is over for kingdom " + Name + ", cooldown is " + cooldown);
        DayBeforeNextCivilWarIsAllowed = cooldown;
    }

    /// <param name="successor">The kingdom that takes over the whole realm, if there is one.</param>
    public void OnKingdomDies(bool canAddChronicle, VeyrandKingdom successor = null)
    {
        if (IsKingdomDead)
        {
            return;
        }

        // Set before the others are told, so a call that comes back here meanwhile returns at
        // once, and the death is handled and chronicled only once.
        IsKingdomDead = true;
        VeyrandDiplomazuRevoru.Instance.OnKingdomDies(this, successor);
        if (canAddChronicle)
        {
            ChroniclerEngine.GetInstance().AddChronicle(
                Chronicle.ChronicleType.KingdomDies,
                null,
                null,
                text => text.ReplaceName("TKINGDOM", Name),
                VeyrandSouvenir.VeyrandSouvenirType.None,
                null);
        }
    }

    /// <summary>The kingdom takes up a religion. A conversion angers people and dukes, a first faith does not.</summary>
    public void StartFollowingReligion(VeyrandReligionMetadata religion, bool isGeneratingTensions)
    {
        MainReligionId = religion.Id;
        if (!isGeneratingTensions)
        {
            return;
        }

        foreach (var province in VeyrandGameEngine.Instance.World.ReadProvinces(Id))
        {
            province.ChangeOpinionInAllCounties(OpinionLostByConversion);
        }

        var king = GetKing();
        // Without a king the people are still angered, but there is nobody for the dukes to blame,
        // and no council or sacred points to change.
        if (king == null)
        {
            return;
        }

        foreach (var duke in VeyrandCharacterEngine.Instance.GetListDukesInKingdom(Id, false))
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                duke, king, true, OpinionLostByBadLaw, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.Religion);
        }

        king.GetAdvisorsCouncil()?.SetNewAdvisor(this, king, null, VeyrandAdvisorsCouncil.AdvisorType.Religious);
        king.SacredPoints = 0;
    }

    public void InitOverrideKingdomArmy(int size)
    {
        // The result is never negative, so it can't be confused with the -1 that the constructor
        // sets.
        OverrideKingdomArmySize = Math.Clamp(size, 0, 100);
    }

    /// <summary>Now and then a king sends people to look for rare resources somewhere in his land.</summary>
    private void SearchForRareResources(VeyrandWorld world)
    {
        var province = world.ReadProvinces(Id).Sample();
        // The province is drawn first. If all its counties have been searched, nothing happens
        // this time, even if others still have some left.
        var county = province?.ListCounties.FindAll(candidate => !candidate.HasSearchedForRareResources).Sample();
        // A vacant throne or a player on it means no search.
        if (county != null && GetKing() is { IsPlayer: false })
        {
            VeyrandBuilderEngine.Instance.SimulateSearchForRareResources(county);
        }
    }
}
