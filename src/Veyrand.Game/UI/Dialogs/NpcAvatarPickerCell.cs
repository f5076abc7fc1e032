/*
 * Shows one portrait and hands its path to the callback when clicked; SetAvatar must come before
 * OnClick.
 */
namespace Veyrand.Game.UI;

/// <summary>A portrait to choose.</summary>
public sealed class NpcAvatarPickerCell : OrvantaComponent
{
    private string path;
    private Action<string> onClick;

    public AvatarView AvatarView;

    public void SetAvatar(string path, int age, bool isCurrent, Action<string> onClick)
    {
        (this.path, this.onClick) = (path, onClick);
        AvatarView.SetAvatar(Vezavodadodiz.IsRemote(path) ? path : $"{path}#{age}");
        // Must follow AvatarView.SetAvatar, which hides this frame.
        AvatarView.SpecialFrame.Visible = isCurrent;
    }

    public void OnClick() => onClick(path);
}
