using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>Something that the player can undertake: what it costs, who may do it and which events follow.</summary>
public partial class VeyrandActivityMetadata : IVeyrandTranslatable
{
    public enum ActivityType
    {
        Generic = 0,
        ChainOfEvents = 1,
        ImprovePlot = 2,
        SpreadRumors = 3,
        MoveKingdomCapital = 4,
        MeetReligiousLeader = 5,
        ChangeKingdomReligion = 6,
        Disaster = 7,
        AiDialogPromenade = 8,
        PlayerNpcChangeReligion = 9,
        OrdersConvertGoldToSacredCur = 10,
        ReligionSendPriests = 11,
        AsksToBecomeAdvisorToKing = 12,
        MoveToAnotherKingdom = 13,
        BecomeEmpire = 14,
    }

    public enum ActivityUiScreen
    {
        Activities = 0,
        Gift = 1,
        Npc = 2,
        Orders = 3,
        Advisors = 4,
    }

    public enum AdvisorActivitySubtype
    {
        Generic = 0,
    }

    public enum OrderActivitySubtype
    {
        Generic = 0,
        GiveToPoors = 1,
        TranslateSacredTexts = 2,
        ReligiousCeremony = 3,
        IncreaseHealth = 4,
        WarriorCallToArms = 5,
        BloodSacrifice = 6,
        Pray = 7,
        WarriorEpicCallToArms = 8,
        Meditate = 9,
        StudyMagicArts = 10,
    }

    public string Id;
    [MustBeSet]
    public string Name;
    public bool IsEnabled = true;
    public ActivityType Type;
    public bool CanHaveFailure;
    [Percent]
    public int ProbabilityOfFailure;
    public Sprite ActivityIcon;
    public Sprite ActivityConfirmPopupImage;
    public int GoldCost;
    public int SacredPointsCost;
    public int CooldownDays;
    public List<ActivityGain> Gains = [];
    public bool IsSuperActivity;
    [RefersTo(typeof(VeyrandSuperActivityMetadata))]
    public string SuperActivityId;
    public string AnalyticsEventName;
    public ActivityUiScreen CorrespondingUi;
    public bool IsOnlyForKings = true;
    public bool IsOnlyForNonKings;
    public bool IsOnlyForCourtiers;
    public bool IsLockedByTechnology;
    public bool RequiresReligion;
    public bool RequiresPlayerToBeOfAge;
    public bool RequiresYoungChild;
    public bool RequiresLand;
    public bool RequiresTrait;
    public VeyrandNpcTraitMetadata.TraitType RequiredTraitType;
    public VeyrandTechnology.TechnologySubtype LockTechnologySubtype;
    public int MinOrderRank;
    public bool IsOrderReligiousActivity;
    public OrderActivitySubtype OrderSubtype;
    public VeyrandAdvisorsCouncil.AdvisorType RequiredAdvisorType;
    public AdvisorActivitySubtype AdvisorActivityType;
    public int AdvisorEventDifficulty;
    public string ConfirmPopupTitle;
    public List<Translation> ListConfirmPopupTitleTranslations = [];
    public string ConfirmPopupMessage;
    public List<Translation> ListConfirmPopupMessageTranslations = [];
    public bool ShouldDisplaySuccessMessage = true;
    public string StartSuccessMessage;
    public int DelayBeforeStart;
    public int DelayBeforeEnd;
    public int DelayMinBetweenEvents;
    public int DelayMaxBetweenEvents;
    public VeyrandTriggerEvent.TriggerEvent StartTriggerEvent;
    public List<VeyrandTriggerEvent.TriggerEvent> ListTriggerEvents = [];
    public VeyrandTriggerEvent.TriggerEvent EndTriggerEvent;
    public VeyrandTriggerEvent.TriggerEvent AltEndTriggerEvent;
    public VeyrandTriggerEvent.TriggerEvent FailureTriggerEvent;
    public int MinNumberOfEvents = 1;
    public int MaxNumberOfEvents = 1;
    public bool DoEventsNeedTargetNpc;
    public bool RequiresTargetToBeSubject;
    public bool RequiresTargetToBeOverlord;
    public bool RequiresTargetToBeNoble = true;
    public bool DoTargetNpcMustBeMale;
    public bool ShouldFilterOutPrisoners;
    public bool ShouldUseProvinceSelector;
    public int BonusValue;
    public List<Translation> ListNameTranslations = [];
    public List<Translation> ListStartSuccessTranslations = [];

    public VeyrandActivityMetadata() => Id = RandomExtension.GenerateShortId();

    /// <summary>Whether the event is a part of this activity.</summary>
    public bool Tells(VeyrandTriggerEvent.TriggerEvent trigger) =>
        trigger == StartTriggerEvent
        || ListTriggerEvents.Contains(trigger)
        || trigger == EndTriggerEvent
        || trigger == AltEndTriggerEvent
        || trigger == FailureTriggerEvent;
}
