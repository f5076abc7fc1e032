using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>Gives the button it stands on a sound.</summary>
public sealed class PlaySound : OrvantaComponent
{
    public FxManager.AvailableSounds SoundToPlay;

    public void OnClick() => PlaySound(SoundToPlay);

    protected override void OnCreated() => ((Button)Widget).Clicked += OnClick;
}
