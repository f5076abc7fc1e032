/*
 * Names the ranking categories, whose numbers must match the order of the tabs in
 * KingdomScoresScreen.
 */
namespace Veyrand.Game.Screens.Realm;

/// <content>By what kingdoms are ranked.</content>
public partial class KingdomScoresScreen
{
    public enum LeaderboardCategory
    {
        TotalScore = 0,
        Economy = 1,
        Military = 2,
        Technology = 3,
        Trade = 4,
    }
}
