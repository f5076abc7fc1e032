/*
 * Adds up a farm player's invented season game by game. OnGamePlayed draws each total around the
 * player's base numbers, and the getters divide the totals by the games played.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>A farm player's season, drawn around his usual numbers.</summary>
public class MinorTeamPlayerStats
{
    public string PlayerId;
    public int GamesPlayed;
    public int PointsScored;
    public int ReboundsMade;
    public int AssistsMade;

    public MinorTeamPlayerStats()
    {
    }

    public MinorTeamPlayerStats(string playerId) => PlayerId = playerId;

    public void OnGamePlayed(SportsPlayer player)
    {
        GamesPlayed++;
        // Players of other sports only have their games counted.
        if (player is BasketballPlayer basketballPlayer)
        {
            PointsScored += ShakeBaseStatsForGameValue(basketballPlayer.BasePointsPerGame);
            ReboundsMade += ShakeBaseStatsForGameValue(basketballPlayer.BaseOffenseReboundsPerGame + basketballPlayer.BaseDefenseReboundsPerGame);
            AssistsMade += ShakeBaseStatsForGameValue(basketballPlayer.BaseAssistsPerGame);
        }
    }

    /// <summary>
    /// A roll of 50 gives the base value back; a roll of 75 turns 12 into 18. Fractions are cut
    /// off.
    /// </summary>
    public int ShakeBaseStatsForGameValue(double baseValue) => (int)(2f * RandomExtension.RollGaussianD100() / 100f * baseValue);

    /// <summary>
    /// In 10 games, 120 points, 50 rebounds and 30 assists make 161, or 16 a game.
    /// </summary>
    public int GetGamescore() => (int)PerGame(0.4 * ReboundsMade + PointsScored + 0.7 * AssistsMade);

    public double GetPpg() => PerGame(PointsScored);

    public double GetRpg() => PerGame(ReboundsMade);

    public double GetApg() => PerGame(AssistsMade);

    /// <summary>
    /// Before the first game the averages are 0 instead of a division by zero.
    /// </summary>
    private double PerGame(double total) => GamesPlayed == 0 ? 0 : total / GamesPlayed;
}
