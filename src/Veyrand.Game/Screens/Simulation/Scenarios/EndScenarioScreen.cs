using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>The end of a game: how the kingdom and its kings stand in history. The only way on is the menu.</summary>
public sealed class EndScenarioScreen : AbstractPlayerScreen
{
    public RichLabel ScenarioTitle;
    public RichLabel ReasonLabel;
    public KingdomBlazonView KingdomBlazonView;
    public RichLabel PlayerKingdomNameLabel;
    public RichLabel PlayerKingdomScoreLabel;
    public RichLabel VictoryConditionLabel;
    public RichLabel BestKingLabel;
    public RichLabel PlayerBestKingLabel;
    public KingHistoryCell BestKingHistoryCell;
    public KingHistoryCell PlayerBestKingHistoryCell;

    public override bool IsFinal => true;

    public static string GetScreenLink() => "Common/EndScenario";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            CoverGame();
            VeyrandGameEngine.Instance.PostSeasonalScoreIfRelevant(GetPlayerNpc(false));
        }

        UpdateUi();
    }

    /// <summary>Behind this screen the game stands still for good.</summary>
    public override void OnBackPressed()
    {
    }

    public void OnMainMenuClick() => MapController.Leave();

    public void OnKingdomLeaderboardsClick() => NavigateToScreen(KingdomScoresScreen.GetScreenLink());

    public void OnKingsLeaderboardClick() => NavigateToScreen(KingsHistoryScreen.GetScreenLink());

    protected override void OnCreated()
    {
        IgnoreEscape();
        BestKingHistoryCell.Clicked = PlayerBestKingHistoryCell.Clicked = OnKingsLeaderboardClick;
    }

    // The bars and the map are for somebody who rules, and there may be nobody left.
    private void CoverGame()
    {
        var scene = (Container)ScreenManager.Widget.Parent;
        var cover = new CanvasGroup { Background = UiResources.Theme.GetSurface("scrim"), Opacity = 0f };
        scene.Widgets.Insert(scene.Widgets.IndexOf(ScreenManager.Widget), cover);
        cover.FadeTo(0.7f, 1f);
    }

    private void UpdateUi()
    {
        var player = GetPlayerNpc(false);
        var scenario = VeyrandGameEngine.Instance.GetScenarioMetadata();
        ScenarioTitle.Text = scenario?.GetName() ?? "";
        ReasonLabel.Text = GetReason(player, scenario);

        // The last of a line has left no player; the card remembers the kingdom.
        var kingdom = GetKingdomById(player?.CurrentKingdomId)
            ?? GetWorld().ListKingdoms.Find(candidate => candidate.Name == DataContainer.Instance.GetCurrentGameSave()?.GetKingdomName());
        KingdomBlazonView.SetActive(kingdom != null);
        if (kingdom != null)
        {
            var position = GetWorld().ListKingdoms.OrderByDescending(other => other.TotalScore).ToList().IndexOf(kingdom) + 1;
            KingdomBlazonView.SetKingdom(kingdom);
            PlayerKingdomNameLabel.Text = RichText.Escape(kingdom.Name);
            var rank = TranslationService.Instance.AreTranslationsEnabled() ? $"{position}" : Strings.getOrdinalFor(position);
            PlayerKingdomScoreLabel.Text = GetString("end_scenario_score", rank, (int)Math.Round(kingdom.TotalScore));
        }

        DrawKings(kingdom);
        VictoryConditionLabel.Visible = scenario?.HasSpecificVictoryConditions == true;
        if (VictoryConditionLabel.Visible)
        {
            var goal = scenario.CheckForVictoryConditionGroup(GetWorld(), player)?.GetLabel(this) ?? GetString("end_scenario_victory_goal_failed");
            VictoryConditionLabel.Text = GetString("end_scenario_victory_goal", goal);
        }
    }

    private string GetReason(VeyrandNpc player, ScenarioMetadata scenario)
    {
        if (VeyrandGameEngine.Instance.GetSaveSettings().IsOnlyOneRulerAllowedDead)
        {
            return GetString("end_scenario_only_ruler");
        }

        return player is null or { IsDead: true } ? GetString("end_scenario_death")
            : scenario?.CheckForVictoryConditions(GetWorld(), player) == true ? GetString("end_scenario_victory")
            : GetString("end_scenario_year", $"{GetWorld().GetCurrentYear()}");
    }

    private void DrawKings(VeyrandKingdom kingdom)
    {
        var kings = VeyrandHistoryEngine.Instance.GetListKings().OrderByDescending(king => king.LegacyScore).ToList();
        var own = kings.FindIndex(king => king.KingdomId == kingdom?.Id);
        BestKingLabel.Visible = BestKingHistoryCell.Widget.Visible = kings.Count > 0;
        PlayerBestKingLabel.Visible = PlayerBestKingHistoryCell.Widget.Visible = own >= 0;
        if (kings.Count > 0)
        {
            BestKingHistoryCell.SetKing(kings[0], GetKingdomById(kings[0].KingdomId), 0, false, false);
        }

        if (own >= 0)
        {
            PlayerBestKingHistoryCell.SetKing(kings[own], kingdom, own, false, false);
        }
    }
}
