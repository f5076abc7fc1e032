using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;
using Veyrand.Game.Map;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <content>What can be switched, and what takes effect at once.</content>
public sealed partial class SettingsScreen
{
    public Toggle FullScreenToggle;
    public Toggle SfxToggle;
    public Toggle BatterySaverToggle;
    public Toggle MapDragToggle;
    public Toggle MapButtonToggle;
    public Toggle SacredCurDisplayToggle;
    public Toggle AutoSaveToggle;
    public Toggle RandomEventsToggle;
    public Toggle ReduceEventsFrequencyToggle;
    public Toggle DisastersToggle;
    public Toggle DebugReligionToggle;
    public Toggle TradeV2Toggle;
    public Toggle RivalryToggle;
    public Toggle CourtshipV2Toggle;
    public Toggle ExtraPlotProtectionToggle;
    public Toggle KeepRelationshipLogsToggle;
    public Toggle WarBattlesV2Toggle;
    public Toggle WarDuelsV2Toggle;
    public Toggle WarAttritionToggle;
    public Toggle HeroicWarGeneralsToggle;
    public Toggle ContinuousCasusBelliToggle;
    public Toggle EasyIndependenceToggle;
    public Toggle CountyRevoltNotificationToggle;
    public Toggle MapExcludeOtherKingdomsToggle;
    public Toggle GodModeToggle;
    public Toggle GodModePreventPlotsToggle;

    private static void Bind(Toggle toggle, bool isOn, Action<bool> change)
    {
        toggle.SetWithoutNotice(isOn);
        toggle.ValueChanged += change;
    }

    private void BindDeviceSwitches()
    {
        Bind(FullScreenToggle, Window.IsFullScreen, isOn => Window.IsFullScreen = isOn);
        Bind(SfxToggle, settings.HasSoundEnabled, SetSound);
        Bind(BatterySaverToggle, settings.IsBatterySavingModeEnabled, SetBatterySaving);
        Bind(MapDragToggle, settings.IsMapDragEnabled, isOn => settings.IsMapDragEnabled = isOn);
        Bind(MapButtonToggle, settings.IsMapButtonEnabled, isOn => settings.IsMapButtonEnabled = isOn);
        Bind(SacredCurDisplayToggle, settings.IsSacredCurDisplayed, isOn => settings.IsSacredCurDisplayed = isOn);
    }

    private void BindGameSwitches(SaveSettings game)
    {
        AutoSaveToggle.Visible = !game.IsIronManMode;
        GodModePreventPlotsToggle.Visible = game.HasEnabledGodMode;
        Bind(AutoSaveToggle, game.IsAutoSaveEnabled, isOn => game.IsAutoSaveEnabled = isOn);
        Bind(RandomEventsToggle, !game.AreRandomEventsDisabled, isOn => game.AreRandomEventsDisabled = !isOn);
        Bind(ReduceEventsFrequencyToggle, game.IsReducingEventsFrequency, isOn => game.IsReducingEventsFrequency = isOn);
        Bind(DisastersToggle, game.AreDisastersEnabled, isOn => game.AreDisastersEnabled = isOn);
        Bind(DebugReligionToggle, game.IsReligionEnabled, isOn => game.IsReligionEnabled = isOn);
        Bind(TradeV2Toggle, game.IsUsingTradeV2, isOn => game.IsUsingTradeV2 = isOn);
        Bind(RivalryToggle, game.IsRivalryEnabled, isOn => game.IsRivalryEnabled = isOn);
        Bind(CourtshipV2Toggle, game.IsUsingCourtshipV2, isOn => game.IsUsingCourtshipV2 = isOn);
        Bind(ExtraPlotProtectionToggle, game.HasPlotExtraProtection, isOn => game.HasPlotExtraProtection = isOn);
        Bind(KeepRelationshipLogsToggle, game.ShouldKeepRelationshipLogs, isOn => game.ShouldKeepRelationshipLogs = isOn);
        Bind(WarBattlesV2Toggle, game.IsBattlesV2, isOn => game.IsBattlesV2 = isOn);
        Bind(WarDuelsV2Toggle, game.IsUsingWarDuelsV2, isOn => game.IsUsingWarDuelsV2 = isOn);
        Bind(WarAttritionToggle, game.IsWarAttritionEnabled, isOn => game.IsWarAttritionEnabled = isOn);
        Bind(HeroicWarGeneralsToggle, game.IsHeroicWarGenerals, isOn => game.IsHeroicWarGenerals = isOn);
        Bind(ContinuousCasusBelliToggle, game.IsUsingContinuousCasusBellis, isOn => game.IsUsingContinuousCasusBellis = isOn);
        Bind(EasyIndependenceToggle, game.IsEasyIndependenceEnabled, isOn => game.IsEasyIndependenceEnabled = isOn);
        Bind(CountyRevoltNotificationToggle, game.IsDisplayingRevoltNotifications, isOn => game.IsDisplayingRevoltNotifications = isOn);
        Bind(MapExcludeOtherKingdomsToggle, game.IsMapExcludingOtherKingdoms, isOn => game.IsMapExcludingOtherKingdoms = isOn);
        Bind(GodModeToggle, game.HasEnabledGodMode, SetGodMode);
        Bind(GodModePreventPlotsToggle, game.IsGodModePreventingAllPlots, isOn => game.IsGodModePreventingAllPlots = isOn);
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
        GodModePreventPlotsToggle.Visible = isOn;
    }
}
