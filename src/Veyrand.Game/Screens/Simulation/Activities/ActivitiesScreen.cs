using Veyrand.Core.Characters;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.UI;
using ActivityType = Veyrand.Core.Simulation.VeyrandActivityMetadata.ActivityType;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>What the player can undertake: feasts, journeys, favours, and the business of the court.</summary>
public sealed partial class ActivitiesScreen : AbstractPlayerScreen
{
    public ListView Content;

    private static VeyrandEventDirectorEngine Director => VeyrandEventDirectorEngine.Instance;

    private VeyrandNpc Player => GetPlayerNpc(false);

    private VeyrandKingdom Kingdom => GetKingdomById(Player.CurrentKingdomId);

    public static string GetScreenLink() => "Kingdom/Activities";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        ShowList();
        if (!BackendService.Instance.IsLoggedIn)
        {
            Run(ShowListOnceOnline);
        }

        // Who comes for one activity is asked about it at once.
        if (!fromBack && args is GenericPickerResultArgs wanted && Director.VeyrandActivityMetadatas.GetActivityMetadataById(wanted.SelectedId) is { } activity)
        {
            Run(() => OnActivityClick(activity));
        }
    }

    public override void OnGameloopUpdate() => ShowList();

    private async Task ShowListOnceOnline()
    {
        await BackendService.Instance.Login();
        if (!IsDestroyed)
        {
            ShowList();
        }
    }

    private void ShowList()
    {
        var court = new List<Undertaking>
        {
            new(GetString("tavern_title"), "tavern", 0, null, () => NavigateToScreen(TavernScreen.GetScreenLink())),
            new(GetString("activities_lady_title"), "activities/lady", CourtPost.Price, null, () => Run(OnHireLadyClick)),
            new(GetString("activities_general_title"), "activities/general", CourtPost.Price, null, () => Run(OnHireGeneralClick)),
            new(GetString("activities_spread_chaos_title"), "activities/chaos", VeyrandDiplomazuRevoru.PRICE_OF_CHAOS, null, () => Run(OnSpreadChaosClick)),
        };
        if (Player.IsOfAge && Player.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            court.Add(new(GetString("activities_visit_country"), "activities/visit", VisitPrice, null, () => Run(OnVisitAnotherCountryClick)));
        }

        var activities = Director.GetListAvailableActivities(Player, VeyrandActivityMetadata.ActivityUiScreen.Activities).ConvertAll(Describe);
        var (activitiesTitle, courtTitle) = (GetString("activities_section_realm"), GetString("activities_section_court"));
        Content.Show<Undertaking, ActivityCell>(
            activities.Concat(court),
            Fill,
            item => court.Contains(item) ? courtTitle : activitiesTitle);
    }

    private void Fill(ActivityCell cell, Undertaking item)
    {
        cell.Show(item.Icon, item.Name, Price(item), item.Hindrance, item.Start);
        cell.SetGains(item.Activity);
        if (item.Activity?.Type == ActivityType.MeetReligiousLeader && GetReligion() is { } religion)
        {
            cell.SetReligionExtraData(item.Activity, religion);
        }
    }

    private Undertaking Describe(VeyrandActivityMetadata activity) =>
        new(activity.GetName(), activity.ActivityIcon?.Name, activity.GoldCost, GetHindrance(activity), () => Run(() => OnActivityClick(activity)))
        {
            Activity = activity,
            LowestBudget = activity.IsSuperActivity
                ? Director.VeyrandSuperActivityMetadatas.GetActivityMetadataById(activity.SuperActivityId)?.GetCheapestBudget()
                : null,
        };

    private string Price(Undertaking item)
    {
        if (item.Activity is { SacredPointsCost: >= 1 and var points })
        {
            return Colored($"{points:N0} {{SACREDCUR}}", Player.SacredPoints >= points);
        }

        var gold = item.Gold + (item.LowestBudget?.GoldCost ?? 0);
        var sacredPoints = item.LowestBudget?.SacredPointsCost ?? 0;
        var text = sacredPoints > 0 ? $"{gold:N0} COINS, {sacredPoints:N0} {{SACREDCUR}}" : $"{gold:N0} COINS";
        return gold < 1
            ? GetString("activities_price_free")
            : Colored(
                item.LowestBudget == null ? text : GetString("activities_price_from", text),
                Player.Gold >= gold && Math.Max(0, Player.SacredPoints) >= sacredPoints);
    }

    private static string Colored(string price, bool isAffordable) => isAffordable ? price : $"<color=bad>{price}</color>";

    private VeyrandReligionMetadata GetReligion() => VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(Kingdom?.MainReligionId);

    /// <summary>Checks, asks, and carries it out. Nothing is paid before it happens.</summary>
    private async Task OnActivityClick(VeyrandActivityMetadata activity)
    {
        if (IsRefused(activity))
        {
            return;
        }

        // What a move would change depends on where to: that question follows the choice.
        if (activity.Type != ActivityType.MoveToAnotherKingdom && !await Ask(activity, GetQuestion(activity)))
        {
            return;
        }

        // A talk is written by the service: nobody pays for one that can't take place.
        if (activity.Type == ActivityType.AiDialogPromenade && await WaitForServer(IlvaneApi.Ping()) == null)
        {
            ToastWithTranslation("npc_dialog_network_error");
        }
        else if (!IsRefused(activity))
        {
            await Launch(activity);
            ShowList();
        }
    }

    /// <summary>True at once for what needs no question.</summary>
    private async Task<bool> Ask(VeyrandActivityMetadata activity, string question) => question.Length == 0 || await DisplayConfirmPopup(
        ActivityCell.NameLeader(activity.GetConfirmTitle(), GetReligion()), question, false, activity.ActivityConfirmPopupImage);

    private string GetQuestion(VeyrandActivityMetadata activity)
    {
        var question = WithGains(ActivityCell.NameLeader(activity.GetFormattedConfirmMessage(Player), GetReligion()), activity);
        if (IsForEmptyCourt(activity))
        {
            return $"{question}<br/><color=bad>{GetString("activities_empty_court")}</color>";
        }

        if (activity.Type == ActivityType.AsksToBecomeAdvisorToKing && FindKing() is { } king
            && VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(Player, king, true).RelationshipLevel < LevelToBeHeardByKing)
        {
            var unheard = GetString("prospects_favour_step", RichText.Escape(king.GetDisplayName()), LevelToBeHeardByKing);
            return $"{question}<br/><color=bad>{unheard}</color>";
        }

        var isConversion = activity.Type is ActivityType.ChangeKingdomReligion or ActivityType.PlayerNpcChangeReligion;
        return isConversion && Player.SacredPoints > 0 ? $"{question}<br/>{GetString("activities_sacred_lost", Player.SacredPoints)}" : question;
    }

    private bool IsForEmptyCourt(VeyrandActivityMetadata activity) =>
        (activity.Gains.Contains(ActivityGain.OpinionOfCourtiers) && VeyrandCharacterEngine.Instance.GetListCourtisansForNpc(Player).Count == 0)
        || (activity.Gains.Contains(ActivityGain.OpinionOfSubjects) && VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(Player).Count == 0);

    private Task Launch(VeyrandActivityMetadata activity)
    {
        switch (activity.Type)
        {
            case ActivityType.SpreadRumors:
                return SpreadRumorsAboutKing(activity);
            case ActivityType.MoveKingdomCapital:
                return MoveKingdomCapital(activity);
            case ActivityType.ChangeKingdomReligion:
                return ChangeKingdomReligion(activity);
            case ActivityType.PlayerNpcChangeReligion:
                return ChangePlayerNpcReligion(activity);
            case ActivityType.ReligionSendPriests:
                return SendReligiousPriests(activity);
            case ActivityType.MoveToAnotherKingdom:
                return MoveToAnotherKingdom(activity);
            case ActivityType.ChainOfEvents when activity.IsSuperActivity:
                // A great undertaking is paid when its budget and purpose are chosen.
                NavigateToScreen(SuperActivityScreen.GetScreenLink(), new GenericPickerResultArgs(activity.Id));
                return Task.CompletedTask;
        }

        // What follows needs no more answers.
        if (!TryLaunch(activity))
        {
            return Task.CompletedTask;
        }

        switch (activity.Type)
        {
            case ActivityType.MeetReligiousLeader:
                NavigateToScreen(ReligiousLeaderScreen.GetScreenLink());
                break;
            case ActivityType.AiDialogPromenade:
                StartNpcDialogPromenade();
                break;
            case ActivityType.ImprovePlot:
                ImprovePlot(activity);
                break;
            case ActivityType.AsksToBecomeAdvisorToKing:
                AskToBecomeKingAdvisor();
                break;
            case ActivityType.BecomeEmpire:
                MakeKingdomEmpire();
                break;
        }

        ToastStart(activity);
        return Task.CompletedTask;
    }

    private bool IsRefused(VeyrandActivityMetadata activity)
    {
        var isOffered = Director.GetListAvailableActivities([activity], Player, activity.CorrespondingUi).Count > 0;
        var refusal = isOffered ? GetHindrance(activity) ?? GetRefusal(new ActivityLaunch(Player, activity)) : GetString("activities_not_any_more");
        Toast(refusal);
        return refusal != null;
    }

    /// <summary>Takes the price, unless the activity has become impossible while the player was choosing.</summary>
    private bool TryLaunch(VeyrandActivityMetadata activity) => !IsRefused(activity) && TryLaunch(new ActivityLaunch(Player, activity));

    private sealed record Undertaking(string Name, string Icon, int Gold, string Hindrance, Action Start)
    {
        /// <summary>Null for the business of the court.</summary>
        public VeyrandActivityMetadata Activity { get; init; }

        /// <summary>What a great undertaking costs at least.</summary>
        public VeyrandSuperActivityMetadata.VeyrandSuperActivityBudgetOption LowestBudget { get; init; }
    }
}
