using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>All feats of the account, the won and the open ones. It can be seen in the menu and in a game.</summary>
public sealed class AchievementsScreen : AbstractScreen
{
    public ListView Content;

    public static string GetScreenLink() => "CrossSave/Achievements";

    public override string GetScreenNameForAnalytics() => null;

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        HoldGame();
        UpdateUi();
    }

    private void ReportAgain(Achievement achievement)
    {
        Logger.LogError("This achievement is already unlocked!");
        PlatformAchievementsHelper.UnlockAchievement(achievement.GetSocialId());
        ToastWithTranslation("achievement_yours");
    }

    private void UpdateUi()
    {
        var catalogue = CatalogueShelf.Get<Achievements>("achievements");
        var categories = GetStringArray("achievements_categories");
        Content.Show<Achievement, AchievementCell>(
            catalogue.GetListOrderedAchievements(),
            (cell, achievement) =>
            {
                var isUnlocked = AchievementsEngine.GetInstance().HasUnlockedAchievement(achievement.Id);
                cell.SetAchievement(achievement, catalogue.GetAchievementIcon(achievement), isUnlocked);
                cell.Clicked = isUnlocked ? () => ReportAgain(achievement) : null;
            },
            achievement => categories.ElementAtOrDefault((int)achievement.Category));
    }
}
