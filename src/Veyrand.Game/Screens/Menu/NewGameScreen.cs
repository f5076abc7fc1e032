using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>The scenarios to choose from, and the questions before a new game begins.</summary>
public sealed class NewGameScreen : AbstractScreen
{
    private VeyrandScenarioMetadatas scenarios;
    private bool isStarting;
    private bool hasDeclinedTutorial;

    public TabBar TabSelectorsView;
    public ListView Content;
    public NewGameDifficultyPopup DifficultyPopup;

    public static string GetScreenLink() => "MainMenu/NewGame";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (fromBack)
        {
            return;
        }

        scenarios = CatalogueShelf.Get<VeyrandScenarioMetadatas>("scenarios");
        TabSelectorsView.TabChanged += _ => UpdateUi();
        UpdateUi();
        if (!HasSaves())
        {
            Run(SuggestTutorial);
        }
    }

    private static bool HasSaves() => DataContainer.Instance.GetListGameSaves() is { Count: > 0 };

    private void UpdateUi()
    {
        var category = (ScenarioMetadata.ScenarioCategory)TabSelectorsView.SelectedTabIndex;
        Content.Show<ScenarioMetadata, ScenarioMetadataCell>(
            scenarios.ListMetadatas.Where(scenario => scenario.IsEnabled && scenario.Category == category).OrderBy(scenario => scenario.Order),
            (cell, scenario) =>
            {
                cell.SetScenario(scenario);
                cell.Clicked = clicked => Run(() => OnScenarioClick(clicked));
            });
        Content.ScrollToTop();
    }

    private async Task SuggestTutorial()
    {
        SetRecommendedSettings();
        var tutorial = scenarios.ListMetadatas.Find(scenario => scenario.IsTutorialScenario);
        if (tutorial == null)
        {
            return;
        }

        var popup = ConfirmPopup.CreateInstance(
            ScreenManager.ConfirmPopupTemplate, this, GetString("new_game_suggest_tutorial_title"), GetString("new_game_suggest_tutorial"));
        popup.ConfirmButton.TextKey = "new_game_suggest_tutorial_accept";
        popup.SetupSecondaryActionButton(GetString("new_game_suggest_tutorial_decline"), () => hasDeclinedTutorial = true);
        if (tutorial.IntroductionSprite != null)
        {
            popup.SetHeaderImage(tutorial.IntroductionSprite);
        }

        if (await popup.Show())
        {
            await OnScenarioClick(tutorial);
        }
    }

    // What suits a first game; kept with the next change of the settings.
    private void SetRecommendedSettings()
    {
        var settings = DataContainer.Instance.GetGameSettingsSync();
        settings.IsMapButtonEnabled |= GetRemoteConfigBool("firebase_map_button", true);
        settings.IsTacticalBattleAlwaysEnabled |= GetRemoteConfigBool("firebase_war_battles_v2", true);
        settings.IsSacredCurDisplayed |= GetRemoteConfigBool("firebase_sacred_cur_display", false);
        settings.IsWarAttritionAlwaysEnabled &= !GetRemoteConfigBool("firebase_war_attrition_disabled", false);
    }

    private async Task OnScenarioClick(ScenarioMetadata scenario)
    {
        if (isStarting || (!scenario.IsTutorialScenario && !HasSaves() && !hasDeclinedTutorial
            && !await DisplayConfirmPopup(GetString("main_menu_new_game"), GetString("new_game_tutorial_recommended"))))
        {
            return;
        }

        ScenarioHistoricTemplate template = null;
        if (scenario.CanPickHistoricalTemplate)
        {
            var chooser = InstantiateTemplate<NewGameHistoricalTemplatePopup>(null, Canvas);
            template = await chooser.Show(CatalogueShelf.Get<VeyrandWorldMetadatas>("world").ListHistoricTemplates);
            if (template == null)
            {
                return;
            }
        }

        var (difficulty, config) = (SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
        if (!scenario.IsTutorialScenario && scenario.CanUseDifficultySelector)
        {
            if (!await DifficultyPopup.Show(scenario))
            {
                return;
            }

            (difficulty, config) = (DifficultyPopup.Difficulty, DifficultyPopup.CreateConfig(scenario));
        }

        config.HistoricalTemplateId = template?.Id;
        isStarting = true;
        DataContainer.Instance.AddNewSave(scenario.Id, difficulty, config);
        await GameStarter.StartLoading(this);
    }
}
