using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>Something that happens to the player: a text, and up to two choices with their consequences.</summary>
public partial class VeyrandTriggerEvent : IVeyrandTranslatable
{
    public string Id;
    [MustBeSet]
    public string Title;
    public TriggerEvent Trigger;

    /// <summary>
    /// True for what comes later of a random story: it is about the character who made the choice, so no heir takes it over,
    /// and it is told only if it can still be true.
    /// </summary>
    public bool IsSequel;
    public bool IsImmediate;
    public bool IsQueuable;
    public bool CanClearOtherInstancesInQueue;
    public bool AllowsTopCloseButton;
    public int CooldownDays;
    public Sprite Image;
    public string RemoteImageUrl;
    public bool ShouldDisplayTargetPortrait;
    public bool HasConditions;
    public List<VeyrandRandomEventCondition> ListConditions = [];
    public Sprite QueuedIcon;
    public bool ShouldBeCanceledIfTargetIsDead;

    /// <summary>True when the target has no money. If that isn't so, people talk of it.</summary>
    public bool PleadsPoverty;
    public List<AudioClip> ListPossibleSfx = [];
    [MustBeSet]
    public List<string> ListPossibleTexts = [];
    public List<EventChoice> ListChoices = [];
    public List<AppConsts.GameType> ListDisabledGameTypes = [];
    public List<Translation> ListTitleTranslations = [];
    public List<Translation> ListListPossibleTextsTranslations = [];

    private Dictionary<string, object> parameters;
    private string parametersText;

    public VeyrandTriggerEvent() => Id = RandomExtension.GenerateShortId();

    /// <summary>The first day on which the event may show.</summary>
    public int MinimumDayForEvent { get; set; }

    public bool HasCooldown => CooldownDays > 0;

    /// <summary>True for what happens between the player's character and whom he loves, courts or marries. No heir takes that over.</summary>
    public bool IsOfLove => Trigger is TriggerEvent.RomanceSpouse
        or TriggerEvent.RomanceNotSpouse
        or TriggerEvent.RomanceNotSpouseHusbandFindsOut
        or TriggerEvent.RomanceDamselRescue
        or TriggerEvent.RomanceDamselRescue2
        or TriggerEvent.DanceTogether
        or TriggerEvent.LoveCourtingEvent
        or TriggerEvent.LoveCourtingStart
        or TriggerEvent.LoveCourtingMariage
        or TriggerEvent.LoveCourtingAbroad
        or TriggerEvent.LoveCourtingBreakUp
        or TriggerEvent.MariageCeremonyPay
        or TriggerEvent.Mariage
        or TriggerEvent.ReligousDivorceRequested;

    /// <summary>True for what a new king hears of the crown that he has just put on. His heir has a coronation of his own.</summary>
    public bool IsOfCoronation => Trigger is TriggerEvent.Coronation
        or TriggerEvent.CoronationPleaseDukes
        or TriggerEvent.CoronationByReligiousLeader
        or TriggerEvent.CoronationByReligiousLeaderResponse;

    /// <summary>True for what happens between the player's character and his children. His heir may be one of them, or their uncle.</summary>
    public bool IsOfChildren => Trigger is TriggerEvent.SoleHeirAsksForMorePower
        or TriggerEvent.PrincePlottingAgainstBrother
        or TriggerEvent.PrinceAmbushBrotherSuccess
        or TriggerEvent.PrinceAmbushBrotherFailure
        or TriggerEvent.ChildReachesAgeEight
        or TriggerEvent.ChildReachesAgeTwelve
        or TriggerEvent.ChildNameDay
        or TriggerEvent.ReligiousLeaderBlessChild
        or TriggerEvent.MarriageOfferFromAi
        or TriggerEvent.ChildWithSecretMariage
        or TriggerEvent.ChildNotHappyWithMatchmaking
        or TriggerEvent.ChildHappyWithMatchmaking;

    /// <summary>True for what somebody of the player's realm is about to do, and can't do from a cell.</summary>
    public bool IsPlanOf(VeyrandNpc npc) => IsAbout(npc) && Trigger is TriggerEvent.SoleHeirAsksForMorePower
        or TriggerEvent.PrincePlottingAgainstBrother
        or TriggerEvent.PrinceAmbushBrotherSuccess
        or TriggerEvent.PrinceAmbushBrotherFailure
        or TriggerEvent.LordContestingPlayerOnBattlefield
        or TriggerEvent.LordContestingPlayerMissingFromBattlefield
        or (>= TriggerEvent.AdvisorMissionEconomy and <= TriggerEvent.AdvisorMissionCaptainTraining)
        or TriggerEvent.AdvisionMissionWarTraining
        or TriggerEvent.AdvisorMissionReligiousConversion
        or (>= TriggerEvent.AdvisorMissionEconomyFailed and <= TriggerEvent.AdvisorMissionWarTrainingFailed);

    /// <summary>What the player's character meets on a journey, from which his heir does not come back.</summary>
    public bool IsOfJourney => Trigger is TriggerEvent.RoyalProgressStart
        or TriggerEvent.RoyalProgressEvent
        or TriggerEvent.RoyalProgressEnd
        or TriggerEvent.CourtTravelsStart
        or TriggerEvent.CourtTravelsEvent
        or TriggerEvent.CourtTravelsEnd
        or TriggerEvent.PilgrimageStart
        or TriggerEvent.Pilgrimage
        or TriggerEvent.PilgrimageEnd
        or TriggerEvent.ShrineWalkStart
        or TriggerEvent.ShrineWalkEvent
        or TriggerEvent.ShrineWalkEnd
        or TriggerEvent.DevotionsStart
        or TriggerEvent.DevotionsEvent
        or TriggerEvent.DevotionsEnd
        or TriggerEvent.ActivityDiplomaticVisit
        or TriggerEvent.ActivityDiplomaticVisitEnd;

    /// <summary>What the player's character does in somebody's company. A feast in his own hall is held by his heir.</summary>
    public bool IsOfCompany => Trigger is TriggerEvent.JoustTogether
        or TriggerEvent.PilgrimageTogether
        or TriggerEvent.PrayTogether
        or TriggerEvent.ReligiousConvertNpc
        or TriggerEvent.ReligiousLeaderImproveOpinion
        or TriggerEvent.ReligiousLeaderGiveGold
        or TriggerEvent.ReligiousLeaderImproveHealth
        or TriggerEvent.ReligiousLeaderPlot
        or TriggerEvent.ReligiousLeaderTechResearch
        or TriggerEvent.NonKingRequestsGold
        or TriggerEvent.FriendsVisit
        or TriggerEvent.FamilySupper
        or (>= TriggerEvent.SupperStart and <= TriggerEvent.LordsTableEnd)
        or (>= TriggerEvent.NeighboursJoustStart and <= TriggerEvent.NeighboursJoustEnd);

    /// <summary>True for what ends with the player's character. His magic, his orders, his battles and his council were his own.</summary>
    public bool EndsWithCharacter => IsOfLove || IsOfCoronation || IsOfChildren || IsOfJourney || IsOfCompany || IsSequel
        || Trigger is TriggerEvent.DeathPartner
        or TriggerEvent.CrownLost
        or TriggerEvent.HuntStart
        or TriggerEvent.HuntEvent
        or TriggerEvent.HuntEnd
        or TriggerEvent.MagicReligionIntervention
        or TriggerEvent.MagicOrderInvitation
        or TriggerEvent.SecretOrderInvite
        or TriggerEvent.OrderRankUp
        or TriggerEvent.WarBattleDuelWithPlayerV2
        or TriggerEvent.WarPlayerMadePrisoner
        or TriggerEvent.LordContestingPlayerOnBattlefield
        or TriggerEvent.LordContestingPlayerMissingFromBattlefield
        or TriggerEvent.AdvisorReplacedAndNotHappy
        or TriggerEvent.AdvisorNamedWithDifferentReligion
        or TriggerEvent.OrdersSacredText
        or TriggerEvent.OrdersReligiousCeremony
        or TriggerEvent.OrderSacrifice
        or TriggerEvent.OrderHealthForWar
        or TriggerEvent.PlayerIsAdvisorAndDetectsPlot;

    /// <summary>
    /// Whether the heir still hears of it. What his father was to hear of him is nothing to be told to himself, save how his father was murdered,
    /// and a child takes over neither his father's banquets nor anything else for which it is too young.
    /// </summary>
    public bool PassesTo(VeyrandNpc heir) => Trigger == TriggerEvent.AssassinationAgainstPlayerSuccess
        || (!EndsWithCharacter && !IsAbout(heir) && FitsAgeOf(heir));

    public bool CanBeTriggered(int worldDay) => worldDay >= MinimumDayForEvent;

    /// <summary>False for a delayed event about somebody who has died or married another since. A notification stays true: it tells what has been.</summary>
    public bool IsStillValid() => MinimumDayForEvent == 0
        || (!((ShouldBeCanceledIfTargetIsDead || (IsOfLove && !IsQueuable)) && GetTargetNpc() is { IsDead: true })
            && !(ShouldBeCanceledIfTargetIsDead && GetSecondTargetNpc(null) is { IsDead: true })
            && !IsOfEndedCourtship());

    /// <summary>The choices that the player has now, at most two.</summary>
    public List<EventChoice> GetListAvailableChoices(VeyrandNpc playerNpc, VeyrandNpc targetNpc) =>
        ListChoices.Where(choice => choice.IsConditionFilled(playerNpc, targetNpc)).Take(2).ToList();

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("Title", Title, ListTitleTranslations),
        .. ListPossibleTexts.Select(text => new VeyrandTranslationEntityList("ListPossibleTexts", text, ListListPossibleTextsTranslations)),
        .. ListChoices.SelectMany(choice => choice.GetListOfTextAndTranslations()),
    ];

    private bool IsOfEndedCourtship() => Trigger == TriggerEvent.LoveCourtingEvent
        && VeyrandCharacterEngine.Instance.GetPlayerNpc(true) is { } player
        && VeyrandLoveEngine.GetCourtedNpc(player) != GetTargetNpc();

    private bool IsAbout(VeyrandNpc npc) => parameters?.ContainsValue(npc) == true;
}
