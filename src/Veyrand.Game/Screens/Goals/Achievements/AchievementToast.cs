using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>Tells that a feat has been won; a click shows them all.</summary>
public sealed class AchievementToast : Toast
{
    public AchievementCell AchievementCell;

    public Achievement Achievement { get; private set; }

    public void Show(Achievement achievement)
    {
        Achievement = achievement;
        SetText(GetString("achievement_unlocked"));
        AchievementCell.SetAchievement(achievement, AchievementsEngine.GetInstance().Achievements?.GetAchievementIcon(achievement), true);
        AchievementCell.Clicked = OnClicked;
    }

    protected override void OnClicked()
    {
        GamePlatform.Ui.OpenScreen(AchievementsScreen.GetScreenLink());
        base.OnClicked();
    }
}
