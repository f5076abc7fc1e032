using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <content>A new game: its world, its first save, its introduction.</content>
public sealed partial class MapController
{
    private const int TutorialGold = 400;
    private const float OpeningSeconds = 1.7f;

    /// <summary>From where the opening glides to the player's land, in pixels of the map's sheet.</summary>
    private static readonly Vector2 OpeningWay = new(420f, 160f);

    private bool isNewSave;
    private bool shouldOpenTutorial;

    private void BuildWorld()
    {
        var card = DataContainer.Instance.GetCurrentGameSave();
        var scenario = Driver.ScenarioMetadatas.GetMetadataById(card.ScenarioId);
        var template = FindTemplate(scenario, card);
        DataContainer.Instance.AnalyticsSender?.AddUserPropertyToAnalytics("scenario_id", scenario.Id);
        if (VeyrandGameEngine.HasCustomMap)
        {
            GetComponent<WyndralMapGenerator>().GenerateMap(GamePlatform.Map);
            Driver.AdoptGeneratedMap();
        }

        var isLaterEra = scenario.StartingEra > 0 || template?.StartingEra > 0;
        Driver.InitWorld(VeyrandKingdomGenerator.GenerateWorld(
            GamePlatform.Map,
            isLaterEra ? Driver.OstelricWorldMetadatas : Driver.WorldMetadatas,
            Driver.ProceduralTextMetadata,
            scenario,
            card,
            template));
        var settings = Driver.GetSaveSettings();
        settings.Difficulty = card.DifficultyAtCreation;
        settings.IsIronManMode = card.IsIronMandeMode;
        settings.IsPeacefulMode = card.IsPeacefulMode;
        settings.IsBattlesV2 |= DataContainer.Instance.GetGameSettingsSync().IsTacticalBattleAlwaysEnabled;
        settings.IsWarAttritionEnabled |= DataContainer.Instance.GetGameSettingsSync().IsWarAttritionAlwaysEnabled;
        isNewSave = true;
        shouldOpenTutorial = scenario.IsTutorialScenario;
        if (shouldOpenTutorial)
        {
            VeyrandCharacterEngine.Instance.GetPlayerNpc(false).ChangeGold(TutorialGold, null);
            ChallengesEngine.GetInstance().InitFirstStarterChallenge();
            settings.StartTutorial();
        }

        Driver.SaveGame();
        SendEvent("EVENT_NEW_GAME");
        SendEvent("EVENT_NEW_GAME_" + scenario.Id);
        BackendService.Instance.SendEvent("EVENT_NEW_GAME");
    }

    private ScenarioHistoricTemplate FindTemplate(ScenarioMetadata scenario, GameSaveMetadata card)
    {
        var catalogue = Driver.WorldMetadatas;
        if (!scenario.UseHistoricalTemplate)
        {
            return catalogue.GetDefaultHistoricalTemplate();
        }

        var chosen = scenario.CanPickHistoricalTemplate && card.HistoricalTemplateId != null
            ? catalogue.ListHistoricTemplates.Find(template => template.Id == card.HistoricalTemplateId)
            : null;
        return chosen ?? catalogue.GetHistoricalTemplateByYear(scenario.StartingYear) ?? catalogue.GetDefaultHistoricalTemplate();
    }

    /// <summary>What a player sees first: the lessons, the choice of a character, or the story so far.</summary>
    private async Task FinishMapInitialization()
    {
        var settings = Driver.GetSaveSettings();
        if (isNewSave)
        {
            await Introduce(Driver.GetScenarioMetadata());
            if (!shouldOpenTutorial && (settings.Difficulty == SaveSettings.SaveDifficulty.Easy || settings.IsPeacefulMode))
            {
                settings.HasPlotExtraProtection = true;
            }
        }

        if (!shouldOpenTutorial && BackendService.Instance.IsLoggedIn)
        {
            await LiveOpsManager.Instance.Init(CatalogueShelf.Get<LiveOpsCoeurMetadatas>("first-days"));
        }

        var strings = TranslationService.Instance;
        if (strings.AreTranslationsEnabled() || strings.IsSupportingTranslation())
        {
            SendEvent(strings.AreTranslationsEnabled() ? "EVENT_TRANSLATED" : "EVENT_NOT_TRANSLATED");
        }

        SendEvent(FxManager.Instance?.IsSoundEnabled == true ? "EVENT_FX_ON" : "EVENT_FX_OFF");
        if (settings.IsIronManMode)
        {
            SendEvent("EVENT_IRON_MAN");
            Logger.Log("Welcome Iron Man");
        }

        if (isSavingEnergy)
        {
            SendEvent("EVENT_BATTERY_SAVING");
        }

        LogForPerformance("MapController init finished");
    }

    private async Task Introduce(ScenarioMetadata scenario)
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        if (shouldOpenTutorial)
        {
            await PlayOpening(player);
            OpenIfThere(ChallengesScreen.GetScreenLink());
        }
        else if (string.IsNullOrEmpty(scenario.IntroductionText))
        {
            OpenIfThere(
                scenario.ShouldEnableNpcCreator ? NpcCreatorScreen.GetScreenLink() : scenario.HasNpcPicker ? ScenarioNpcPickerScreen.GetScreenLink() : null);
        }
        else
        {
            var text = scenario.GetIntroductionText().ReplaceName("PLAYER", RichText.Escape(player.GetDisplayName()));
            await MainToolbarUi.Announce(
                scenario.GetIntroductionTitle(), $"{text}\n\n{scenario.GetGoalsLabel(TranslationService.Instance)}".TrimEnd(), scenario.IntroductionSprite);
        }
    }

    // The map has the window to itself meanwhile, and comes to rest where the game will begin.
    private async Task PlayOpening(VeyrandNpc player)
    {
        Widget[] around = [MainToolbarUi.Widget, MainBottomBarUi.Widget, NotificationsToolbarUi.Widget, ScreenManager.Widget];
        Array.ForEach(around, widget => widget.Visible = false);
        mapView.Camera.Arrive(OpeningWay, OpeningSeconds);
        await InstantiateTemplate<CinematicScreen>(null, Dialogs).Play(player, Driver.World);
        Array.ForEach(around, widget => AnimationUtils.FadeIn(widget));
    }

    private void OpenIfThere(string link)
    {
        if (link != null && Layouts.FindScreen(link) != null)
        {
            ScreenManager.LoadScreen(link);
        }
    }
}
