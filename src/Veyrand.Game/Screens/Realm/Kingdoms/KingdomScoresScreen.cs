/*
 * Ranks the kingdoms by the score that belongs to the selected tab. UpdateUi reads the tab, sorts
 * the kingdoms with GetScore and fills a KingdomScoreCell for each. It runs on every navigation to
 * the screen and, through the handler set in OnCreated, on every change of tab.
 */
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The kingdoms compared by wealth, arms, learning or trade.</summary>
public sealed partial class KingdomScoresScreen : AbstractPlayerScreen
{
    public TabBar TabSelectorsView;
    public ListView Content;

    public static string GetScreenLink() => "Common/KingdomScores";

    public override string GetScreenNameForAnalytics() => null;

    /// <summary>What a kingdom is ranked by in this category.</summary>
    public static double GetScore(VeyrandKingdom kingdom, LeaderboardCategory category) => category switch
    {
        LeaderboardCategory.Economy => kingdom.EconomicScore,
        LeaderboardCategory.Military => kingdom.MilitaryScore,
        LeaderboardCategory.Technology => kingdom.TechnologicalScore,
        LeaderboardCategory.Trade => kingdom.TradeScore,
        _ => kingdom.TotalScore,
    };

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    protected override void OnCreated() => TabSelectorsView.TabChanged += _ => UpdateUi();

    private void UpdateUi()
    {
        // The tab index is the category's number, so the fifth tab, index 4, is Trade. A number
        // without a name would be ranked by total score in GetScore.
        var category = (LeaderboardCategory)TabSelectorsView.SelectedTabIndex;
        // Without a player this is null, and no row is marked as his.
        var playerKingdomId = GetPlayerNpc()?.CurrentKingdomId;
        var kingdoms = GetWorld().ListKingdoms
            .Where(kingdom => category != LeaderboardCategory.Trade || !kingdom.IsKingdomDead)
            .OrderByDescending(kingdom => GetScore(kingdom, category))
            .Select((kingdom, rank) => (kingdom, rank));
        Content.Show<(VeyrandKingdom Kingdom, int Rank), KingdomScoreCell>(kingdoms, (cell, row) =>
        {
            cell.SetKingdom(row.Kingdom, category, row.Kingdom.Id == playerKingdomId, row.Rank);

            // A kingdom's page is seen with the player's eyes; when his line has ended, the map is all that is left.
            cell.Clicked = GetPlayerNpc(false) == null
                ? () => VeyrandGameEngine.Instance.MoveMapToKingdom(row.Kingdom.Id)
                : () => SeeKingdomDetails(row.Kingdom);
        });
    }
}
