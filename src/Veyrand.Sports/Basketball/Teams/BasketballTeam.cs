/*
 * Holds the state of one team, and the queries and season steps that work on it. Games add to the
 * points and possessions, the ratings are derived from those totals on demand, and
 * UpgradeTeamAfterSeason sets them back to zero. The order of ListPlayers carries meaning, since
 * the first StartersCount entries start. Draft picks are recorded on the team they came from, as
 * the id of the team that received them.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>A basketball club: its roster with the starters first, its season totals, strategies and draft picks.</summary>
[Stored]
public partial class BasketballTeam : SportsTeam
{
    /// <summary>
    /// Starting slots are numbered 0 to 4, and the slot number doubles as the position its starter
    /// should play.
    /// </summary>
    public const int StartersCount = 5;

    /// <summary>
    /// Order matters: starters first, by position, then the bench. Sorting this list elsewhere
    /// changes who starts.
    /// </summary>
    public List<BasketballPlayer> ListPlayers = [];
    public int PointsScored;
    public int PointsAllowed;
    public double TotalPossessions;
    public int MainOffenseStrategy = 5;
    public int SecondaryOffenseStrategy = 6;
    /// <summary>
    /// Defence is drawn anew for each team created, while the offence starts from the fixed 5 and 6
    /// until ChangeStrategy runs.
    /// </summary>
    public int MainDefenseStrategy = DrawDefenseStrategy();
    public int SecondaryDefenseStrategy = DrawDefenseStrategy();
    public int PayrollBoostersUsed;
    public RotationStrategy FirstQuarterRotationStrategy;
    public RotationStrategy SecondQuarterRotationStrategy;
    public RotationStrategy ThirdQuarterRotationStrategy;
    /// <summary>
    /// The other quarters start as Classic, the first member of the enum and so the default of an
    /// unset field.
    /// </summary>
    public RotationStrategy FourthQuarterRotationStrategy = RotationStrategy.KeepStarters;
    public BenchStrategies BenchStrategy;
    /// <summary>
    /// Null means that the team still has its own first-round pick. Trades fill this in once and do
    /// not overwrite it.
    /// </summary>
    public string FirstPickTeamGivenToId;
    public string SecondPickTeamGivenToId;
    public int MvpCount;
    public int RookieYearCount;
    public int MipsCount;
    public int DpoysCount;
    public int SkillPoints;

    public BasketballTeam()
    {
    }

    public BasketballTeam(string city, string name, string color)
    {
        this.city = city;
        this.name = name;
        this.color = color;
    }

    /// <summary>
    /// Classic has to stay first, because the quarter fields without an initial value rely on it
    /// being zero.
    /// </summary>
    public enum RotationStrategy
    {
        Classic,
        MakeBenchPlay,
        MakeRookiesPlay,
        KeepStarters,
        ForceKeepStarters,
    }

    public enum BenchStrategies
    {
        Classic,
        EnergyFirst,
        DiscardPositionWithRating,
        DiscardPositionWithEnergy,
    }

    /// <summary>
    /// A team without a city, such as a pool that has only a name, is shown by the name alone.
    /// </summary>
    public override string teamCompleteName => city.isNotEmpty() ? getTeamCompleteName(startsWithLowerCase: false) : name;

    public override string getTeamCompleteName(bool startsWithLowerCase) =>
        (startsWithLowerCase ? TEAM_NAME_LOWER_FORMATTER : TEAM_NAME_FORMATTER).Format(city, name);

    public override SportsPlayer getPlayerById(string id) => getBasketballPlayerById(id);

    /// <summary>
    /// Answers null when nobody on the roster has the id.
    /// </summary>
    public BasketballPlayer getBasketballPlayerById(string id)
    {
        foreach (var player in ListPlayers)
        {
            if (player.id == id)
            {
                return player;
            }
        }

        return null;
    }

    public override BasketballPlayer getPlayerByName(string playerName) => ListPlayers.Find(player => player.name == playerName);

    /// <summary>
    /// Null for an empty roster, which ChangeStrategy allows for. Of equally rated players, the one
    /// earlier in the roster wins.
    /// </summary>
    public override BasketballPlayer getBestPlayer() => ListPlayers.MaxBy(player => player.GetPlayerRating());

    /// <summary>
    /// Builds a new list, so adding to or removing from the result leaves the roster alone.
    /// </summary>
    public override List<SportsPlayer> GetListAllPlayers() => [.. ListPlayers];

    /// <summary>
    /// Without a minor team, the result is just the main roster.
    /// </summary>
    public List<BasketballPlayer> GetListAllPlayersWithMinorTeam() =>
        [.. ListPlayers, .. DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ListPlayers ?? []];

    public List<BasketballPlayer> GetListGuards() => ListPlayers.FindAll(player => player.IsGuard());

    public List<BasketballPlayer> GetListForwards() => ListPlayers.FindAll(player => player.IsForward());

    public void AddPointsScored(int points) => PointsScored += points;

    public void AddPointsAllowed(int points) => PointsAllowed += points;

    public void AddPossessions(double possessions) => TotalPossessions += possessions;

    public double GetOffensiveRating() => PerHundredPossessions(PointsScored);

    public double GetDefensiveRating() => PerHundredPossessions(PointsAllowed);

    public double GetAveragePointsDiff(int gamesPlayed) => Ratio.Of(PointsScored - PointsAllowed, gamesPlayed);

    public double GetAveragePointsPerGame(int gamesPlayed) => Ratio.Of(PointsScored, gamesPlayed);

    /// <summary>
    /// The projection is the average rating, in whole numbers: ten players with 745 points between
    /// them give 74. The test for an empty roster avoids a division by zero.
    /// </summary>
    public int GetProjectedWins() => ListPlayers.Count == 0 ? 0 : ListPlayers.Sum(player => player.GetPlayerRating()) / ListPlayers.Count;

    /// <summary>Draws new strategies; a star has the attack built around him.</summary>
    public void ChangeStrategy()
    {
        var best = getBestPlayer();
        // The comparison is false for a null best player, so an empty roster gets a drawn
        // strategy. It is also strict: an 89 gets a draw, while a 90 gets the strategy that
        // belongs to his position.
        MainOffenseStrategy = best?.GetPlayerRating() > 89
            ? best.Position switch { < BasketballPlayer.POSITION_SF => 6, BasketballPlayer.POSITION_SF => 7, _ => 4 }
            : DrawOffenseStrategy();
        SecondaryOffenseStrategy = DrawOffenseStrategy();
        MainDefenseStrategy = DrawDefenseStrategy();
        SecondaryDefenseStrategy = DrawDefenseStrategy();
    }

    public void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason)
    {
        if (!isPreseason)
        {
            // Saved before the totals are cleared and the players upgraded, while the season's
            // figures are still there. A preseason has no such figures to keep.
            SaveSeasonWar();
        }

        TotalPossessions = PointsScored = PointsAllowed = 0;
        SeasonRules.UpgradePlayers(ListPlayers, reinitStatsForNewSeason, isPreseason);
        reinitElo();
        if (shouldChangeStrategy)
        {
            ChangeStrategy();
        }
    }

    public void SaveSeasonWar() => ListPlayers.ForEach(player => player.SaveSeasonWar());

    public void AddChampionTitleToPlayers() => ListPlayers.ForEach(player => player.AddCupTitle());

    public override void ApplyStadiumBonus(int bonus) => ApplyEnergyBonus(bonus);

    public override void ApplyEnergyBonus(int bonus) => ListPlayers.ForEach(player => player.addOrRemoveEnergy(bonus));

    public override void ApplyMoraleBonus(int bonus) => ListPlayers.ForEach(player => player.AddOrRemoveMorale(bonus));

    public void AddSkillPoints(int points, bool postAnalytics)
    {
        // The balance stops at zero: spending 5 with 3 left leaves 0.
        SkillPoints = Math.Max(0, SkillPoints + points);
        // A null sender turns both reports below into no-ops, so the balance changes without being
        // reported.
        var analytics = postAnalytics ? DataContainer.Instance.DeprecatedAnalyticsSender : null;
        if (points >= 1)
        {
            analytics?.OnEpicPointsEarned(points, "team");
        }
        else
        {
            analytics?.OnEpicPointsSpent(points, "team");
        }
    }

    private static int DrawOffenseStrategy() => RandomExtension.NextInt(1, 7);

    private static int DrawDefenseStrategy() => RandomExtension.NextInt(1, 4);

    /// <summary>
    /// 2200 points over 2000 possessions give 110. The clamp keeps extreme values, as from very few
    /// possessions, within 0 to 160.
    /// </summary>
    private double PerHundredPossessions(int points) => Math.Clamp(Ratio.Of(100.0 * points, TotalPossessions), 0, 160);
}
