/*
 * Filters the activity catalogues down to what the player may start on a given screen, and tells
 * when an activity is free again. The filter checks title, age, traits, children, land and
 * religion, but not cooldowns; those are asked separately through CanPlayActivity. Cooldowns rest
 * on the day that OnActivityPlayed writes into eventDirectorData under the activity's id, and on
 * the length that the catalogue gives. The class also judges goals of super activities and hands
 * out what a feast earns its host.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using ActivityType = Veyrand.Core.Simulation.VeyrandActivityMetadata.ActivityType;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Simulation;

/// <summary>Which activities the player may start, and when again.</summary>
public partial class VeyrandEventDirectorEngine
{
    /// <summary>
    /// Ages below this count as young: 10 does, 11 doesn't. The chains use the same limit to tell
    /// whether an overlord is a child.
    /// </summary>
    private const int YOUNG_CHILD_AGE = 11;
    private const int ACTIVITY_BALL_REL_BONUS = 25;

    public List<VeyrandActivityMetadata> GetListAvailableActivities(VeyrandNpc playerNpc, VeyrandActivityMetadata.ActivityUiScreen uiScreen) =>
        GetListAvailableActivities(VeyrandActivityMetadatas.ListActivities, playerNpc, uiScreen);

    public List<VeyrandActivityMetadata> GetListAvailableActivities(
        List<VeyrandActivityMetadata> listActivities,
        VeyrandNpc playerNpc,
        VeyrandActivityMetadata.ActivityUiScreen uiScreen)
    {
        // Null for somebody without a job; IsForTitle then treats him as neither king nor
        // courtier.
        var title = playerNpc.GetHighestJob()?.Type;
        // Worked out once, before the filter, because it doesn't depend on the activity.
        var hasYoungChild = VeyrandCharacterEngine.Instance.GetListNpcChildren(playerNpc).Exists(child => child.Age < YOUNG_CHILD_AGE);
        return listActivities.FindAll(activity =>
            activity.IsEnabled
            && activity.CorrespondingUi == uiScreen
            && IsForTitle(activity, title)
            && (!activity.RequiresPlayerToBeOfAge || playerNpc.IsOfAge)
            && (!activity.RequiresTrait || VeyrandNpcTraitEngine.Instance.HasNpcTrait(playerNpc, activity.RequiredTraitType))
            && (!activity.RequiresYoungChild || hasYoungChild)
            && (!activity.RequiresLand || playerNpc.HasAnyRulingTitle())
            && IsAllowedByReligion(activity, playerNpc));
    }

    /// <summary>Whether this is a part of something that only an adult can begin, such as a banquet.</summary>
    internal bool IsOfActivityForAdults(VeyrandTriggerEvent.TriggerEvent trigger)
    {
        var activities = VeyrandActivityMetadatas.ListActivities
            .Concat(OrdersActivityMetadatas.ListActivities)
            .Concat(VeyrandNpcActivityMetadatas.ListNpcActivities)
            .Concat(VeyrandPlotActivityMetadatas.ListNpcActivities);
        var goals = VeyrandSuperActivityMetadatas.ListSuperActivities.SelectMany(activity => activity.ListGoals);
        // Generic stands for "no event" in an activity's fields, so it has to be ruled out before
        // the search. A trigger listed by any goal of a super activity counts as adult without a
        // look at RequiresPlayerToBeOfAge.
        return trigger != VeyrandTriggerEvent.TriggerEvent.Generic
            && (activities.Any(activity => activity.RequiresPlayerToBeOfAge && activity.Tells(trigger))
                || goals.Any(goal => goal.ListTriggerEvents.Contains(trigger)));
    }

    /// <summary>
    /// An id that no catalogue knows is not held back. Otherwise the last day of play plus the
    /// cooldown decides: played on day 10 with a cooldown of 5, it is refused up to day 14 and
    /// allowed from day 15.
    /// </summary>
    public bool CanPlayActivity(string activityId, VeyrandWorld world) =>
        GetActivityMetadataById(activityId, false) is not { } activity
        || eventDirectorData.CanPlayActivity(activityId, activity.CooldownDays, world.CurrenDayIndex);

    /// <summary>The first day on which the activity may be played again; 0 when it never was.</summary>
    public int GetActivityCooldownEndDay(string activityId) => GetCooldownEndDay(GetActivityMetadataById(activityId, false));

    /// <summary>
    /// Skips the player's own catalogue, so an id that is found only there gives 0.
    /// </summary>
    public int GetNpcActivityCooldownEndDay(string activityId) => GetCooldownEndDay(GetActivityMetadataById(activityId, true));

    /// <summary>
    /// The first catalogue that knows the id wins, so an id used in two of them resolves to the
    /// earlier one. The flag leaves out only the first catalogue; the other three are searched
    /// either way. Null when none has it.
    /// </summary>
    public VeyrandActivityMetadata GetActivityMetadataById(string activityId, bool isNpcActivityRequired) =>
        (isNpcActivityRequired ? null : VeyrandActivityMetadatas.GetActivityMetadataById(activityId))
        ?? VeyrandNpcActivityMetadatas.GetActivityMetadataById(activityId)
        ?? VeyrandPlotActivityMetadatas.GetActivityMetadataById(activityId)
        ?? OrdersActivityMetadatas.GetActivityMetadataById(activityId);

    public void OnActivityPlayed(VeyrandActivityMetadata activityMetadata, int currentDayIndex)
    {
        // Overwrites the day of an earlier play, so the cooldown runs from the latest one.
        eventDirectorData.OnActivityPlayed(activityMetadata.Id, currentDayIndex);
        if (!string.IsNullOrEmpty(activityMetadata.AnalyticsEventName))
        {
            DataContainer.Instance.AnalyticsSender?.SendEvent(activityMetadata.AnalyticsEventName);
        }
    }

    public bool IsSuperActivityGoalAvailable(VeyrandNpc npc, VeyrandSuperActivityMetadata.VeyrandSuperActivityGoal goal, out string errorMessage)
    {
        // && binds before ||, so these are two separate age rules: of age for the one who acts,
        // grown up where the target is to be a lover.
        if (goal.RequiresNpcOfAge && !npc.IsOfAge || goal.RequiresTargetToBePotentialLover && !npc.IsGrownUp)
        {
            errorMessage = "activities_forbidden_age";
            return false;
        }

        // Set even when the goal turns out to be available, so the message means something only
        // when the result is false.
        errorMessage = "activities_forbidden";
        return !goal.RequiresActivePlot || VeyrandPlotEngine.Instance.GetPlotStartedByNpc(npc) != null;
    }

    /// <summary>A banquet for the whole court counts among the player's feats; a ball pleases every courtier at once.</summary>
    internal static void ThankForFeast(VeyrandNpc host, VeyrandActivityMetadata activityMetadata)
    {
        // The event that starts the activity decides which feast it was; any other start earns
        // nothing here.
        if (activityMetadata.StartTriggerEvent == VeyrandTriggerEvent.TriggerEvent.BanquetStart)
        {
            ChallengesEngine.GetInstance().AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType.BANQUET, true);
            ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.BANQUET, 1f, true);
        }
        else if (activityMetadata.StartTriggerEvent == VeyrandTriggerEvent.TriggerEvent.ActivityBall)
        {
            ImproveOpinionOfAllCourtiersWithBall(host);
        }
    }

    private static void ImproveOpinionOfAllCourtiersWithBall(VeyrandNpc host)
    {
        foreach (var courtier in Characters.GetListCourtisansForNpc(host))
        {
            Characters.ChangeRelationshipBetweenNpcs(
                host, courtier, true, ACTIVITY_BALL_REL_BONUS, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.Banquet);
        }
    }

    /// <summary>
    /// A king sees everything that isn't closed to kings, even what is marked for courtiers.
    /// Anybody else, with or without a title, loses the kings' activities, and those for courtiers
    /// unless his highest job is Courtisan.
    /// </summary>
    private static bool IsForTitle(VeyrandActivityMetadata activity, JobType? title) => title == JobType.King
        ? !activity.IsOnlyForNonKings
        : !activity.IsOnlyForKings && (!activity.IsOnlyForCourtiers || title == JobType.Courtisan);

    private bool IsAllowedByReligion(VeyrandActivityMetadata activity, VeyrandNpc playerNpc)
    {
        // With religion switched off in the save's settings, the kingdom's faith is not even
        // looked at.
        if (!GetSaveSettings().IsReligionEnabled)
        {
            return !activity.IsReligiousActivity();
        }

        var kingdom = GetWorld().GetKingdomById(playerNpc.CurrentKingdomId);
        // Comparing with true also covers a kingdom that wasn't found: it is treated like one
        // without a religion.
        if (kingdom?.HasReligion() != true)
        {
            return activity.Type != ActivityType.MeetReligiousLeader && !activity.RequiresReligion;
        }

        // The pattern fails on null too, so a main religion that can't be found hides the meeting
        // just as one without a great leader does.
        return activity.Type != ActivityType.MeetReligiousLeader
            || VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(kingdom.MainReligionId) is { HasGreatLeader: true };
    }

    /// <summary>
    /// An unknown activity and one never played both give 0, which callers can't tell apart.
    /// </summary>
    private int GetCooldownEndDay(VeyrandActivityMetadata activity) =>
        activity == null ? 0 : eventDirectorData.GetActivityCooldownEndDay(activity.Id, activity.CooldownDays);
}
