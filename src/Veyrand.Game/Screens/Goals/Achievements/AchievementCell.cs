using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>A feat of the account, won or still to be won.</summary>
public sealed class AchievementCell : OrvantaComponent
{
    public RichLabel AchievementTitle;
    public RichLabel AchievementDescription;
    public Picture AchievementIconBackground;
    public Picture AchievementIcon;
    public Picture LockIcon;
    public Rgba UnlockedColor = UiResources.Theme.GetColor("gold");
    public Rgba LockedColor = ColorUtils.ToAlpha(UiResources.Theme.GetColor("ink-soft"), 0.25f);

    /// <summary>What a click does; null leaves the card dead to the mouse.</summary>
    public Action Clicked
    {
        get;
        set
        {
            field = value;
            Widget.Enabled = value != null;
        }
    }

    public void SetAchievement(Achievement achievement, Sprite icon, bool isUnlocked)
    {
        AchievementTitle.Text = achievement.GetName();
        AchievementDescription.Text = achievement.GetDescription().FromHtmlComplete();
        AchievementIcon.Sprite = UiResources.Art.Has(icon?.Name) ? icon.Name : "trophy";
        AchievementIcon.Opacity = isUnlocked ? 1f : 0.45f;
        AchievementIconBackground.Color = isUnlocked ? UnlockedColor : LockedColor;
        LockIcon.Visible = !isUnlocked;
    }

    public void OnClick() => Clicked?.Invoke();
}
