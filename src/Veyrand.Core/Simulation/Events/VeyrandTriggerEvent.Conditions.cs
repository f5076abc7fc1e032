using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

/// <summary>What must hold for an event to appear.</summary>
public partial class VeyrandTriggerEvent
{
    public enum ConditionType
    {
        None = 0,
        IsKing = 1,
        IsMarried = 2,
        HasEconomicAdvisor = 3,
        HasMilitaryAdvisor = 4,
        HasSpymaster = 5,
        HasLearningAdvisor = 6,
        HasDiplomacyAdvisor = 7,
        IsAtWar = 8,
        IsOldAge = 9,
        HasChild = 10,
        HasYoungChild = 11,
        HasReligiousAdvisor = 13,
        IsNotKing = 14,
        HasTournamentKnight = 15,
        ReligionType = 16,
        HasAdvisor = 18,
        HasTarget = 19,
        HasTarget2 = 20,
        MaxGold = 21,
        IsTournamentKnightPlayerNpc = 22,
        HasTournamentKnightHorse = 23,
        IsSummer = 24,
        IsPlayerMale = 25,
        IsPlayerFemale = 26,
        HasPotentialMistressInLove = 27,
        HasMistress = 28,
        HasRival = 29,
        IsPlayerOfAge = 30,
        IsHunting = 31,
        HasOrder = 32,
        HasReligiousOrder = 33,
        IsPlayerAdvisor = 34,
        HasHero = 35,
        MythosMinProgress = 37,
        MinWorldDay = 38,
        IsNotAtWar = 39,
        HasFavoritePet = 40,
        HasLand = 41,
        IsNotExpecting = 42,
        MinAge = 43,
        MaxAge = 44,
        IsLandless = 45,
        HasLostLand = 46,
        IsFatherGone = 47,
        HasCoast = 50,
        IsOwnPlot = 51,
        IsPlotOfOthers = 52,
        HasLord = 53,
        MinDukes = 54,
        HasHouse = 55,
        IsAttackerInWar = 60,
        IsDefenderInWar = 61,
        IsGeneralInWar = 62,
        HasWonLastBattle = 63,
        HasEnemyArrived = 64,
        IsOnCampaign = 65,
        IsInTheField = 66,
    }

    public class VeyrandRandomEventCondition
    {
        public ConditionType Type;
        public string ConditionValueString;
        public float ConditionValueNumber;
        public VeyrandReligionMetadata.ReligionType RequiredReligionType;
        public VeyrandAdvisorsCouncil.AdvisorType RequiredAdvisorType;
    }

    /// <summary>Whether the event may appear now. The given parameters are those with which it would be raised.</summary>
    public bool IsConditionFilled(
        VeyrandNpc playerNpc,
        VeyrandWorld world,
        SaveSettings saveSettings,
        GameSettings gameSettings,
        Dictionary<string, object> optionalParameters)
    {
        if (ListDisabledGameTypes.Contains(AppConsts.GetGameType()))
        {
            return false;
        }

        foreach (var condition in ListConditions)
        {
            if (!Holds(condition, playerNpc, world, saveSettings, optionalParameters))
            {
                return false;
            }
        }

        return !HasCooldown || VeyrandEventDirectorEngine.Instance.IsCooldownEventAllowed(this, world);
    }

    /// <summary>Whether the player is still the king, the lord or the landless one whom the event needs, however long ago it was.</summary>
    public bool StillFitsRankOf(VeyrandNpc playerNpc, VeyrandWorld world, SaveSettings saveSettings) => ListConditions.TrueForAll(condition =>
        condition.Type is not (ConditionType.IsKing or ConditionType.IsNotKing
            or ConditionType.HasLand or ConditionType.HasHouse or ConditionType.IsLandless or ConditionType.HasLostLand or ConditionType.HasLord)
        || Holds(condition, playerNpc, world, saveSettings, null));

    /// <summary>Whether only children are told this: they do it themselves, and need no guardian for it.</summary>
    public bool IsOfChildhood => ListConditions.Exists(condition => condition.Type == ConditionType.MaxAge);

    /// <summary>Whether the player is old enough for what the event tells.</summary>
    public bool FitsAgeOf(VeyrandNpc playerNpc) => playerNpc.IsOfAge
        || (!VeyrandEventDirectorEngine.Instance.IsOfActivityForAdults(Trigger) && ListConditions.TrueForAll(condition =>
            condition.Type != ConditionType.IsPlayerOfAge && (condition.Type != ConditionType.MinAge || playerNpc.Age >= condition.ConditionValueNumber)));

    private bool Holds(
        VeyrandRandomEventCondition condition,
        VeyrandNpc playerNpc,
        VeyrandWorld world,
        SaveSettings saveSettings,
        Dictionary<string, object> optionalParameters)
    {
        switch (condition.Type)
        {
            case ConditionType.IsKing:
                return playerNpc.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true };
            case ConditionType.IsNotKing:
                return playerNpc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King;
            case ConditionType.IsMarried:
                return playerNpc.GetWeddedSpouse() != null;
            case ConditionType.HasEconomicAdvisor:
                return HasAdvisor(playerNpc, VeyrandAdvisorsCouncil.AdvisorType.Economy);
            case ConditionType.HasMilitaryAdvisor:
                return HasAdvisor(playerNpc, VeyrandAdvisorsCouncil.AdvisorType.Military);
            case ConditionType.HasSpymaster:
                return HasAdvisor(playerNpc, VeyrandAdvisorsCouncil.AdvisorType.Intrigue);
            case ConditionType.HasLearningAdvisor:
                return HasAdvisor(playerNpc, VeyrandAdvisorsCouncil.AdvisorType.Learning);
            case ConditionType.HasDiplomacyAdvisor:
                return HasAdvisor(playerNpc, VeyrandAdvisorsCouncil.AdvisorType.Diplomacy);
            case ConditionType.HasReligiousAdvisor:
                return HasAdvisor(playerNpc, VeyrandAdvisorsCouncil.AdvisorType.Religious);
            case ConditionType.HasAdvisor:
                return HasAdvisor(playerNpc, condition.RequiredAdvisorType);
            case ConditionType.IsAtWar:
                return playerNpc.IsInWar;
            case ConditionType.IsOnCampaign:
                return VeyrandZizedEngine.Instance.GetNpcWars(playerNpc)
                    .Exists(war => war is { HasEnded: false, IsPlayerParticipatingInWar: true, ListBattleHistory.Count: > 0 });
            case ConditionType.IsNotAtWar:
                return !playerNpc.IsInWar;
            case ConditionType.IsOldAge:
                return playerNpc.Age >= 45 && playerNpc.Health <= 10;
            case ConditionType.HasChild:
                return playerNpc.ChildrenCount > 0;
            case ConditionType.HasYoungChild:
                return VeyrandCharacterEngine.Instance.GetListNpcChildren(playerNpc).Count(child => child.Age is >= 3 and <= 10)
                    >= Math.Max(1, condition.ConditionValueNumber);
            case ConditionType.HasTournamentKnight:
                return VeyrandTournamentEngine.Instance.GetPlayerKnight() is { IsTiedToNpc: false };
            case ConditionType.IsTournamentKnightPlayerNpc:
                return VeyrandTournamentEngine.Instance.GetPlayerKnight() is { IsTiedToNpc: true };
            case ConditionType.HasTournamentKnightHorse:
                return VeyrandTournamentEngine.Instance.GetPlayerKnight()?.SpecialHorse != null;
            case ConditionType.ReligionType:
                var religionId = world.GetKingdomById(playerNpc.CurrentKingdomId)?.MainReligionId;
                return VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(religionId)?.Type == condition.RequiredReligionType;
            case ConditionType.HasTarget:
                return GetTargetNpc(optionalParameters ?? parameters) != null;
            case ConditionType.HasTarget2:
                return GetSecondTargetNpc(optionalParameters) != null;
            case ConditionType.MaxGold:
                return playerNpc.Gold <= condition.ConditionValueNumber;
            case ConditionType.IsSummer:
                return world.GetDayOfYear(world.CurrenDayIndex) is >= 180 and <= 270;
            case ConditionType.IsPlayerMale:
                return playerNpc.IsMale();
            case ConditionType.IsPlayerFemale:
                return playerNpc.IsFemale();
            case ConditionType.IsPlayerOfAge:
                return playerNpc.IsOfAge;
            case ConditionType.MinAge:
                return playerNpc.Age >= condition.ConditionValueNumber;
            case ConditionType.MaxAge:
                return playerNpc.Age <= condition.ConditionValueNumber;
            case ConditionType.HasPotentialMistressInLove:
                return playerNpc.IsGrownUp && VeyrandLoveEngine.Instance.HasPotentialMistressInLove(playerNpc, true);
            case ConditionType.HasMistress:
                return playerNpc.IsGrownUp && VeyrandLoveEngine.Instance.HasMistress(playerNpc);
            case ConditionType.HasRival:
                return saveSettings.IsRivalryEnabled && !string.IsNullOrEmpty(VeyrandRivalryEngine.Instance.GetRivalId(playerNpc));
            case ConditionType.IsHunting:
                return VeyrandHuntEngine.Instance.GetCurrentHunt(playerNpc) != null;
            case ConditionType.HasOrder:
                return VeyrandOrdersEngine.Instance.GetListNpcOrders(playerNpc).Count > 0;
            case ConditionType.HasReligiousOrder:
                return VeyrandOrdersEngine.Instance.IsMemberOfReligiousOrder(playerNpc);
            case ConditionType.IsPlayerAdvisor:
                return VeyrandCareerEngine.Instance.IsAdvisorToKing(playerNpc, false)
                    && VeyrandCareerEngine.Instance.GetAdvisorToKingType(playerNpc) == condition.RequiredAdvisorType;
            case ConditionType.HasHero:
                return VeyrandHeroEngine.Instance.GetListHeroes().Exists(hero => hero.IsServingPlayerNpc);
            case ConditionType.MythosMinProgress:
                return VeyrandMythosEngine.Instance.IsCurrentlyInvestigating()
                    && VeyrandMythosEngine.Instance.GetInvestigationProgress() >= condition.ConditionValueNumber;
            case ConditionType.MinWorldDay:
                return world.CurrenDayIndex >= condition.ConditionValueNumber;
            case ConditionType.HasFavoritePet:
                return !string.IsNullOrEmpty(VeyrandGardenEngine.Instance.GetFavoritePetId());
            case ConditionType.HasLand:
                return playerNpc.HasAnyRulingTitle();
            case ConditionType.IsLandless:
                return playerNpc.IsLandless();
            case ConditionType.HasHouse:
                return !playerNpc.IsLandless();
            case ConditionType.HasLord:
                // To a small child his father is no lord who has forgotten that he exists.
                return VeyrandEventDirectorEngine.FindLiege(playerNpc) is { IsOfAge: true } lord && (playerNpc.IsOfAge || !playerNpc.IsChildrenOf(lord));
            case ConditionType.MinDukes:
                return VeyrandCharacterEngine.Instance.GetListDukesInKingdom(playerNpc.CurrentKingdomId, false).Count >= condition.ConditionValueNumber;
            case ConditionType.HasLostLand:
                return !playerNpc.HasOnlyBorneTitles
                    && playerNpc.BestJobTitleHeld > VeyrandNpcJob.JobType.Courtisan
                    && playerNpc.GetHighestJob()?.Type is null or VeyrandNpcJob.JobType.None or VeyrandNpcJob.JobType.Courtisan;
            case ConditionType.IsFatherGone:
                return VeyrandCharacterEngine.Instance.GetNpcById(playerNpc.FatherId) is not { IsDead: false };
            case ConditionType.HasCoast:
                return world.GetProvincesInKingdom(playerNpc.CurrentKingdomId).Exists(province => province.HasCoast);
            case ConditionType.IsOwnPlot:
                return IsBehindIt(playerNpc, optionalParameters);
            case ConditionType.IsPlotOfOthers:
                return !IsBehindIt(playerNpc, optionalParameters);
            case ConditionType.IsNotExpecting:
                return !playerNpc.IsExpectingChild && playerNpc.GetWeddedSpouse() is not { IsExpectingChild: true };
            default:
                return HoldsInWar(condition.Type, playerNpc, Get<VeyrandWar>(optionalParameters ?? parameters, CONST_KEY_WAR));
        }
    }

    private static bool HoldsInWar(ConditionType type, VeyrandNpc playerNpc, VeyrandWar war) => type switch
    {
        ConditionType.IsAttackerInWar => war != null && war.IsNpcOnOffense(playerNpc),
        ConditionType.IsDefenderInWar => war != null && !war.IsNpcOnOffense(playerNpc),
        ConditionType.IsGeneralInWar => war != null && war.GetGeneralNpcWithGivenNpc(playerNpc) == playerNpc,
        ConditionType.HasWonLastBattle => war?.ListBattleHistory?.LastOrDefault() is { } battle && battle.HasOffenseWon == war.IsNpcOnOffense(playerNpc),
        ConditionType.HasEnemyArrived => war is { IsTravelling: false },
        ConditionType.IsInTheField => war is { IsPlayerParticipatingInWar: true },
        _ => true,
    };

    /// <summary>Whoever began a plot is the second of whom its events tell.</summary>
    private static bool IsBehindIt(VeyrandNpc npc, Dictionary<string, object> parameters) =>
        Get<VeyrandNpc>(parameters, CONST_KEY_TARGET2_KEYWORD)?.Id == npc.Id;

    private static bool HasAdvisor(VeyrandNpc playerNpc, VeyrandAdvisorsCouncil.AdvisorType type) =>
        playerNpc.GetAdvisorsCouncil()?.GetAdvisorForType(type) != null;
}
