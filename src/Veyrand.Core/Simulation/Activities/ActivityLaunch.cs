using Veyrand.Core.Characters;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>An activity with all that the player has chosen for it: the one way to test it, pay for it and begin it.</summary>
public sealed record ActivityLaunch(VeyrandNpc Player, VeyrandActivityMetadata Activity)
{
    /// <summary>Whom the events are about; without one they draw somebody themselves.</summary>
    public VeyrandNpc Target { get; init; }

    public Dictionary<string, object> Parameters { get; init; }

    public VeyrandSuperActivityMetadata.VeyrandSuperActivityBudgetOption Budget { get; init; }

    public VeyrandSuperActivityMetadata.VeyrandSuperActivityGoal Goal { get; init; }

    public bool UsesAltEnd { get; init; }

    public bool? IsForcedFailure { get; init; }

    public int CooldownEndDay =>
        Activity is VeyrandNpcActivityMetadata ? Director.GetNpcActivityCooldownEndDay(Activity.Id) : Director.GetActivityCooldownEndDay(Activity.Id);

    private static VeyrandEventDirectorEngine Director => VeyrandEventDirectorEngine.Instance;

    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    public int GoldCost => Activity.GoldCost + (Budget?.GoldCost ?? 0);

    private int SacredPointsCost => Activity.SacredPointsCost + (Budget?.SacredPointsCost ?? 0);

    // Without anybody to be about, no event would come of it.
    private bool LacksTarget => Activity.DoEventsNeedTargetNpc
        && Target == null
        && Parameters?.ContainsKey("{TARGET}") != true
        && VeyrandEventDirectorEngine.ListActivityTargets(Player, Activity).Count == 0;

    private bool LacksDukes => Activity.Gains is [ActivityGain.OpinionOfDukes]
        && VeyrandCharacterEngine.Instance.GetListDukesInKingdom(Player.CurrentKingdomId, false).Count == 0;

    /// <summary>Whoever gives a feast at home while he is on a journey turns back for it.</summary>
    public bool InterruptsJourney => Activity.Type == VeyrandActivityMetadata.ActivityType.ChainOfEvents
        && Activity.CorrespondingUi == VeyrandActivityMetadata.ActivityUiScreen.Activities
        && VeyrandGameEngine.Instance.ListTriggerEvents.Any(pending => pending.IsOfJourney);

    /// <summary>What no money can change comes first. A debt does not stand in the way of what is free.</summary>
    public ActivityRefusal FindRefusal() =>
        Player.IsDead || Target is { IsDead: true } ? ActivityRefusal.SomebodyDied
        : Activity.IsLockedByTechnology && !VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(Player, Activity.LockTechnologySubtype)
            ? ActivityRefusal.Technology
        : LacksTarget || LacksDukes ? ActivityRefusal.NobodyToMeet
        : World.CurrenDayIndex < CooldownEndDay ? ActivityRefusal.Cooldown
        : Math.Max(0, Player.Gold) < GoldCost ? ActivityRefusal.Gold
        : Math.Max(0, Player.SacredPoints) < SacredPointsCost ? ActivityRefusal.SacredPoints
        : ActivityRefusal.None;

    /// <summary>Takes the price, raises the events and starts the cooldown; when it is refused, nothing changes.</summary>
    public bool TryStart()
    {
        if (FindRefusal() != ActivityRefusal.None)
        {
            return false;
        }

        Player.ChangeGold(-GoldCost, null);
        Player.AddSacredPoints(-SacredPointsCost);
        if (Activity.Type == VeyrandActivityMetadata.ActivityType.ChainOfEvents)
        {
            Director.StartActivityEventsChain(Player, Activity, World, Target, Parameters, UsesAltEnd, Budget, Goal, IsForcedFailure);
            if (Activity.CorrespondingUi == VeyrandActivityMetadata.ActivityUiScreen.Activities)
            {
                VeyrandEventDirectorEngine.ThankForFeast(Player, Activity);
            }
        }
        else if (Activity.Type is not (VeyrandActivityMetadata.ActivityType.MeetReligiousLeader or VeyrandActivityMetadata.ActivityType.ChangeKingdomReligion))
        {
            Director.OnActivityPlayed(Activity, World.CurrenDayIndex);
        }

        return true;
    }
}
