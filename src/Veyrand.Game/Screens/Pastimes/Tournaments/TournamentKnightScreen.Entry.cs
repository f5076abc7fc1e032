/*
 * Takes the knight from his page into a competition. OnStartCompetitionClick offers the
 * competitions, waits for a choice, takes the entry price, starts the competition in the engine
 * and opens the next screen. ShowEntry shows either the button or a countdown, and
 * OnGameloopUpdate calls it again as the days pass.
 */
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>The gate of the lists.</content>
public sealed partial class TournamentKnightScreen
{
    private const int DayOfOpening = 90;
    private const int DaysPerYear = 365;

    public void OnStartCompetitionClick() => Run(async () =>
    {
        var competitions = Engine.GetListCompetitionsAvailableForPlayer(GetWorld());
        var picker = GenericStringPickerPopup.InstantiateNewPopup(this, GetScreenManager().GenericStringPickerPopupTemplate, true);
        for (var i = 0; i < competitions.Count; i++)
        {
            // Each handler needs its own copy: one that captured i would see its last value,
            // competitions.Count, whichever cell was clicked.
            var index = i;
            var cell = InstantiateTemplate<TournamentCompetitionCell>(null, picker.Content);
            cell.SetCompetition(competitions[i], selectedKnight);
            cell.CellButton.Clicked += () => picker.OnItemSelected(index);
        }

        var choice = await picker.Show(GetString("tournaments_title"));
        // A negative choice means that nothing was picked. The knight is compared again because he
        // may have changed while the picker was open.
        if (choice < 0 || selectedKnight != Engine.GetPlayerKnight())
        {
            return;
        }

        var player = GetPlayerNpc(false);
        var competition = competitions[choice];
        if (player.Gold < competition.EntryPrice)
        {
            Toast(GetString("tournaments_enter_error_gold", competition.EntryPrice, player.Gold).FromHtmlComplete());
            return;
        }

        player.ChangeGold(-competition.EntryPrice, "tournament_entry");
        Engine.StartCompetition(competition);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        NavigateToScreen(TournamentPreActivityScreen.GetScreenLink());
    });

    private void ShowEntry()
    {
        ActionButtonText.Visible = selectedKnight.CanPlayInTournament;
        ActionButtonText.Text = GetString("tournaments_enter");
        ActionHint.Text = selectedKnight.CanPlayInTournament
            ? GetString("tournaments_ready")
            : GetString("tournaments_wait", RichText.Escape(selectedKnight.GetCompleteName()), GetDaysUntilOpening());
    }

    private int GetDaysUntilOpening()
    {
        var day = GetWorld().GetDayOfYear(GetWorld().CurrenDayIndex);
        // Day 80 gives 10. Day 90 gives 90 + 365 - 90 = 365, so the opening day already counts
        // towards next year.
        return day < DayOfOpening ? DayOfOpening - day : DayOfOpening + DaysPerYear - day;
    }
}
