namespace Veyrand.Game;

/// <summary>Announces an unlocked achievement; a click opens the list of them.</summary>
public sealed class AchievementToast : Toast
{
    public Picture AchievementIcon;
    public RichLabel AchievementName;

    /// <summary>The player wants to see more.</summary>
    public event Action Opened;

    public void Show(Achievement achievement)
    {
        SetText(GetString("achievement_unlocked"));
        AchievementIcon.Sprite = "achievements/" + achievement.Category.ToString().ToLowerInvariant();
        AchievementName.Text = achievement.GetName();
        PlaySound(FxManager.AvailableSounds.SUCCESS);
    }

    protected override void OnClicked()
    {
        base.OnClicked();
        Opened?.Invoke();
    }
}
