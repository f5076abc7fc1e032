using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.War;
using Veyrand.Game.Host;
using Veyrand.Game.Map;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <content>A click on the map opens what is there.</content>
public sealed partial class MapController
{
    /// <summary>While the first lessons run, only the player's own land answers.</summary>
    private const int LastStepAtHome = 2;

    private void OnProvinceClick(int provinceIndex, int regionIndex, int buttonIndex)
    {
        if (buttonIndex != (int)PointerButton.Left || !isInit)
        {
            return;
        }

        var place = GamePlatform.Map.Provinces[provinceIndex];
        if (VeyrandCharacterEngine.Instance.GetProvinceRuler(place.UniqueId) != null)
        {
            SeeProvinceDetails(place);
        }
        else
        {
            ToastWithTranslation("province_no_ruler");
        }
    }

    private void SeeProvinceDetails(MapProvince place)
    {
        var settings = Driver.GetSaveSettings();
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        if (Driver.World.GetProvinceById(place.UniqueId) is not { } province)
        {
            return;
        }

        if (settings.IsTutorialInProgress && settings.CurrentTutorialStep <= LastStepAtHome && province.AttachedKingdomId != player?.CurrentKingdomId)
        {
            ToastWithTranslation("map_own_land_first");
            return;
        }

        PlaySound(FxManager.AvailableSounds.CLICK);
        ScreenManager.Leave(() => ScreenManager.ShowOnMap(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(place, place.UniqueId)));
    }

    private void OnMapMarkerClick(MapMarker marker, int buttonIndex)
    {
        if (buttonIndex != (int)PointerButton.Left)
        {
            return;
        }

        if (VeyrandZizedEngine.Instance.GetWarById(marker.Name) is { HasEnded: false })
        {
            PlaySound(FxManager.AvailableSounds.CLICK);
            ScreenManager.Leave(() =>
            {
                ScreenManager.GoBackToMapScreen();
                ScreenManager.LoadScreen(WarDetailsScreen.GetScreenLink(), true, new WarDetailsArgs(marker.Name));
            });
        }
        else
        {
            // It ended after the map was painted.
            ToastWithTranslation("activities_not_any_more");
            RepaintMap();
        }
    }
}
