using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using ActivityType = Veyrand.Core.Pastimes.VeyrandTournamentPreActivityMetadata.TournamentActivityType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The evening before a tournament: train, eat, pray, bet, or do something that nobody must see.</summary>
public sealed partial class TournamentPreActivityScreen : AbstractPickerScreen<VeyrandTournamentPreActivityMetadata, TournamentActivityCell>
{
    private VeyrandCompetition selectedCompetition;
    private VeyrandCompetitionMetadata selectedCompetitionMetadata;
    private List<VeyrandTournamentPreActivityMetadata> listActivities = [];
    private bool hasChosen;

    public RichLabel ActivityHint;
    public int ActivitiesToShowCount = 3;

    private static VeyrandTournamentEngine Engine => VeyrandTournamentEngine.Instance;

    public static string GetScreenLink() => "Tournaments/TournamentPreActivity";

    public override string GetScreenNameForAnalytics() => "";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override string LeavingWarning =>
        !IsUnsettled ? null : GetString(hasChosen ? "tournaments_leave_fight" : "tournaments_leave_evening");

    public override bool IsUnsettled => selectedCompetition != null && selectedCompetition == Engine.CurrentCompetition;

    /// <summary>Whoever has paid for the evening rides, and his wager stands; whoever hasn't goes home.</summary>
    public override void Settle()
    {
        if (!IsUnsettled)
        {
            return;
        }

        if (hasChosen)
        {
            Toast(GetString("tournaments_settled", RichText.Escape(Engine.FightOutCompetition().GetCompleteName())));
        }
        else
        {
            Engine.AbandonCompetition();
        }
    }

    /// <summary>The entry is not paid back, and the next chance comes in a year.</summary>
    public override void OnBackPressed() => Run(async () =>
    {
        if (LeavingWarning == null || await DisplayConfirmPopup(GetTitle(), LeavingWarning))
        {
            base.OnBackPressed();
        }
    });

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (fromBack)
        {
            if (args is NpcPickerResult result)
            {
                OnNpcPickedForFavor(result.SelectedNpc);
            }

            base.OnNavigateTo(args, true);
            return;
        }

        selectedCompetition = Engine.CurrentCompetition;
        if (selectedCompetition == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        selectedCompetitionMetadata = Engine.TournamentsMetadatas.GetCompetitionMetadataById(selectedCompetition.MetadataId);
        var available = Engine.GetListAvailableActivities();
        var others = available.Skip(1).ToList();
        others.Shuffle();
        listActivities = [.. available.Take(1), .. others.Take(ActivitiesToShowCount)];
        base.OnNavigateTo(args, false);
    }

    /// <summary>The night is over; the trumpets sound.</summary>
    public void StartCompetition()
    {
        selectedCompetition = null;
        Finish(false);
        NavigateToScreen(TournamentCompetitionScreen.GetScreenLink());
    }

    protected override string GetTitle() => selectedCompetitionMetadata?.GetName() ?? "";

    protected override List<VeyrandTournamentPreActivityMetadata> GetItems() => listActivities;

    protected override void UpdateUi()
    {
        base.UpdateUi();
        ActivityHint.Text = GetString(
            "tournaments_activities_hint", selectedCompetitionMetadata.LocationCity, RichText.Escape(Engine.GetPlayerKnight().GetCompleteName()));
    }

    protected override TournamentActivityCell AddCell(VeyrandTournamentPreActivityMetadata item)
    {
        var cell = base.AddCell(item);
        cell.SetActivityMetadata(item);
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnActivityClick(item, new Sprite(cell.ActivityImage.Sprite));
        return cell;
    }

    private void OnActivityClick(VeyrandTournamentPreActivityMetadata activity, Sprite sprite) => Run(async () =>
    {
        GetPlayerNpc(false).ChangeGold(-activity.Price, "tournament_activity");
        hasChosen = activity.Type != ActivityType.NpcFavor;
        switch (activity.Type)
        {
            case ActivityType.Attack:
            case ActivityType.Defense:
            case ActivityType.Health:
            case ActivityType.Critical:
                Engine.ApplyTemporaryBonus(activity);
                await ShowOutcome(activity, activity.GetSuccessText(), sprite);
                StartCompetition();
                break;
            case ActivityType.Sabotage:
                Run(() => SabotageKnight(activity, sprite));
                break;
            case ActivityType.NpcFavor:
                AskForFavor(activity);
                break;
            case ActivityType.Bet:
                Run(() => BetOnKnight(activity, sprite));
                break;
            default:
                StartCompetition();
                break;
        }

        SendEvent("EVENT_TOURNAMENT_ACTIVITY_" + activity.Id);
        SendEvent("EVENT_TOURNAMENT_START");
    });

    private Task<bool> ShowOutcome(VeyrandTournamentPreActivityMetadata activity, string text, Sprite sprite) =>
        DisplayConfirmPopup(activity.NameAndTranslations.GetText(), text, true, sprite);
}
