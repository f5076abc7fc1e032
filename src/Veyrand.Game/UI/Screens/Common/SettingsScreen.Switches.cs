namespace Veyrand.Game;

/// <content>What can be switched, and what takes effect at once.</content>
public sealed partial class SettingsScreen
{
    private IEnumerable<SettingSwitch> GetDeviceSwitches() =>
    [
        new("settings_sound", () => settings.HasSoundEnabled, SetSound),
        new("settings_full_screen", () => VeyrandWindow.Current.IsFullScreen, isOn => VeyrandWindow.Current.IsFullScreen = isOn),
        new("settings_battery_saving", () => settings.IsBatterySavingModeEnabled, SetBatterySaving),
        new("settings_map_drag", () => settings.IsMapDragEnabled, isOn => settings.IsMapDragEnabled = isOn),
        new("settings_map_button", () => settings.IsMapButtonEnabled, isOn => settings.IsMapButtonEnabled = isOn),
        new("settings_sacred_display", () => settings.IsSacredCurDisplayed, isOn => settings.IsSacredCurDisplayed = isOn),
    ];

    private IEnumerable<SettingSwitch> GetGameSwitches()
    {
        var game = saveSettings;
        return
        [
            new("settings_autosave", () => game.IsAutoSaveEnabled, isOn => game.IsAutoSaveEnabled = isOn, !game.IsIronManMode),
            new("settings_random_events", () => !game.AreRandomEventsDisabled, isOn => game.AreRandomEventsDisabled = !isOn),
            new("settings_random_events_reduced", () => game.IsReducingEventsFrequency, isOn => game.IsReducingEventsFrequency = isOn),
            new("settings_rivalry", () => game.IsRivalryEnabled, isOn => game.IsRivalryEnabled = isOn),
            new("settings_religion", () => game.IsReligionEnabled, isOn => game.IsReligionEnabled = isOn),
            new("settings_disasters", () => game.AreDisastersEnabled, isOn => game.AreDisastersEnabled = isOn),
            new("settings_plot_protection", () => game.HasPlotExtraProtection, isOn => game.HasPlotExtraProtection = isOn),
            new("settings_easy_independence", () => game.IsEasyIndependenceEnabled, isOn => game.IsEasyIndependenceEnabled = isOn),
            new("settings_tactical_battles", () => game.IsBattlesV2, isOn => game.IsBattlesV2 = isOn),
            new("settings_war_duels", () => game.IsUsingWarDuelsV2, isOn => game.IsUsingWarDuelsV2 = isOn),
            new("settings_war_attrition", () => game.IsWarAttritionEnabled, isOn => game.IsWarAttritionEnabled = isOn),
            new("settings_heroic_generals", () => game.IsHeroicWarGenerals, isOn => game.IsHeroicWarGenerals = isOn),
            new("settings_lasting_claims", () => game.IsUsingContinuousCasusBellis, isOn => game.IsUsingContinuousCasusBellis = isOn),
            new("settings_trade", () => game.IsUsingTradeV2, isOn => game.IsUsingTradeV2 = isOn),
            new("settings_courtship", () => game.IsUsingCourtshipV2, isOn => game.IsUsingCourtshipV2 = isOn),
            new("settings_revolt_notifications", () => game.IsDisplayingRevoltNotifications, isOn => game.IsDisplayingRevoltNotifications = isOn),
            new("settings_map_own_kingdom", () => game.IsMapExcludingOtherKingdoms, isOn => game.IsMapExcludingOtherKingdoms = isOn),
            new("settings_relationship_logs", () => game.ShouldKeepRelationshipLogs, isOn => game.ShouldKeepRelationshipLogs = isOn),
            new("settings_god_mode", () => game.HasEnabledGodMode, SetGodMode),
            new("settings_god_mode_plots", () => game.IsGodModePreventingAllPlots, isOn => game.IsGodModePreventingAllPlots = isOn, game.HasEnabledGodMode),
        ];
    }

    private void SetSound(bool isOn)
    {
        settings.HasSoundEnabled = isOn;
        if (isOn)
        {
            FxManager.Instance?.UnMuteMusic();
        }
        else
        {
            FxManager.Instance?.MuteMusic();
        }
    }

    private void SetBatterySaving(bool isOn)
    {
        settings.IsBatterySavingModeEnabled = isOn;
        GamePlatform.Host.TargetFrameRate = isOn ? 30 : 60;
        (VeyrandWindow.Current.Pointer.Layer as MapView)?.SetCoarseEarth(isOn);
    }

    private void SetGodMode(bool isOn)
    {
        saveSettings.HasEnabledGodMode = isOn;
        saveSettings.HasGodModeBeenEnabledBefore |= isOn;
        Draw(GamePage, GetGameSwitches());
    }
}
