using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>Shows a reward of the live events.</summary>
public sealed class MpRewardPopup : GamePopup
{
    public Picture RewardPopupImage;
    public RichLabel RewardPopupLabel;

    /// <summary>The player has pressed the button; closing it in another way leaves a reward that waits on the server where it is.</summary>
    public Action Taken { get; set; }

    public static MpRewardPopup Open(AbstractScreen screen, string sprite, string text)
    {
        var popup = screen.InstantiateTemplate<MpRewardPopup>(null, screen.Canvas);
        popup.RewardPopupImage.Sprite = sprite;
        popup.RewardPopupLabel.Text = text;
        popup.ShouldDestroyAfterHide = true;
        popup.Show();
        return popup;
    }

    public void OnTakeClick()
    {
        Hide();
        Taken?.Invoke();
    }
}
