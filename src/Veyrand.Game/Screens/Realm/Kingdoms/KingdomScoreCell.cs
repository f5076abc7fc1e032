/*
 * Fills one row of the ranking, taking its figure from KingdomScoresScreen.GetScore, the same
 * method the rows are sorted by.
 */
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A kingdom in a ranking.</summary>
public sealed class KingdomScoreCell : OrvantaComponent
{
    public Button CellButton;
    public KingdomBlazonView Blazon;
    public RichLabel NameLabel;
    public RichLabel ScoreLabel;
    public Picture DeadIcon;

    /// <summary>
    /// Assigned anew whenever the row is filled, so a click leads to the kingdom now shown.
    /// </summary>
    public Action Clicked;

    /// <summary>The rank is counted from 0.</summary>
    public void SetKingdom(VeyrandKingdom kingdom, KingdomScoresScreen.LeaderboardCategory category, bool isPlayerKingdom, int rank)
    {
        NameLabel.Text = $"{rank + 1}. {RichText.Escape(kingdom.Name)}";
        // Thousands are grouped and at most two decimals kept: 1234.5 shows as 1,234.5 in an
        // English culture.
        ScoreLabel.Text = KingdomScoresScreen.GetScore(kingdom, category).ToString("#,0.##");
        Blazon.SetKingdom(kingdom);
        DeadIcon.Visible = kingdom.IsKingdomDead;
        CellButton.Look = isPlayerKingdom ? "row-own" : "row";
        // A dead kingdom keeps its place in the list but can't be clicked.
        CellButton.Enabled = !kingdom.IsKingdomDead;
    }

    public void OnClick() => Clicked?.Invoke();
}
