using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>Turns all sound on or off at once.</summary>
public sealed class SoundSwitch : OrvantaComponent
{
    public void Refresh() => ((Button)Widget).Sprite = IsSoundEnabled() ? "sound-on" : "sound-off";

    public void OnToggleSoundClick()
    {
        var settings = DataContainer.Instance.GetGameSettingsSync();
        settings.HasSoundEnabled = !IsSoundEnabled();
        if (settings.HasSoundEnabled)
        {
            FxManager.Instance.UnMuteMusic();
            PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        }
        else
        {
            FxManager.Instance.MuteMusic();
        }

        DataContainer.Instance.SaveGameSettingsSync(settings);
        Refresh();
    }

    protected override void OnCreated()
    {
        ((Button)Widget).Clicked += OnToggleSoundClick;
        Refresh();
    }
}
