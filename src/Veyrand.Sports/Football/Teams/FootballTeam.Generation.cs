/*
 * Fills a club with players, at its founding and when positions run short. generateTeam takes
 * prepared players if it may, tops up with random ones, then calls fillEmptyPlayerSpots for the
 * minimum at each position. Money and line-up are settled last, because both depend on the
 * finished roster. Players made here pass through the longest AddRandomPlayer, which generates
 * them and adds them to the team.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using static Veyrand.Sports.Football.FootballPlayer;

namespace Veyrand.Sports.Football;

/// <summary>A new roster, and the fill-ins who complete it every year.</summary>
public partial class FootballTeam
{
    private const int MostPreparedPlayers = 25;
    private const int FewestPreparedPlayers = 24;
    private const int PlayersBeforeFillIns = 20;
    private const int BestFillInLineRating = 60;

    /// <summary>
    /// The ranges rely on the numeric order of the position constants, so renumbering those changes
    /// the minimums. The single positions come first, to win over a range that might hold them.
    /// </summary>
    public static int getRequireNumberOfPlayersAtPosition(int position) => position switch
    {
        POSITION_LINEBACKER => 5,
        POSITION_TIGHT_END => 2,
        (>= POSITION_GUARD and <= POSITION_WIDE_RECEIVER) or (>= POSITION_DEFENSIVE_END and <= POSITION_SAFETY) => 3,
        _ => 1,
    };

    public bool doesItHaveEnoughPlayersAtPosition(int position) =>
        listPlayers.Count(player => player.playerPosition == position) >= getRequireNumberOfPlayersAtPosition(position);

    public void generateTeam(List<string> listLastNames, Dictionary<string, List<FootballPlayer>> listExistingPlayers, bool useRandomRosters)
    {
        if (!useRandomRosters && listExistingPlayers?.GetValueOrDefault(city) is { Count: > 0 } prepared)
        {
            // The pool of free agents gets one prepared player at random; a club gets up to the
            // first 25.
            foreach (var original in name == FREE_AGENTS_NAME ? [prepared.Sample()] : prepared.Take(MostPreparedPlayers))
            {
                // Cloned, so that the contract and jersey number given here do not alter the
                // prepared list.
                var player = JsonConverter.Clone(original);
                addContractToPlayerAtTeamGen(player);
                AddNewPlayer(player, reorganizePitchingStaff: false);
            }
        }

        if (listPlayers.Count < FewestPreparedPlayers)
        {
            // With fewer than 24 players, each position in this range gets one more, whether or
            // not it is already filled.
            for (var position = POSITION_QUATERBACK; position <= POSITION_TIGHT_END; position++)
            {
                addContractToPlayerAtTeamGen(AddRandomPlayer(listLastNames, position));
            }
        }

        while (listPlayers.Count < PlayersBeforeFillIns)
        {
            addContractToPlayerAtTeamGen(AddRandomPlayer(listLastNames, RandomExtension.NextInt(POSITION_KICKOFF_RETURNER)));
        }

        // May take the roster past 20, as it goes by position and not by the total.
        fillEmptyPlayerSpots(listLastNames);
        DrawCoachingStrategies();
        // Needs all contracts in place, because currentPayroll sums them on the spot.
        TeamMoney = currentPayroll + GameConsts.GAME_START_PAYROLL_BONUS;
        organizePositions();
    }

    public void fillEmptyPlayerSpots(List<string> listLastNames)
    {
        foreach (var position in Positions)
        {
            while (!doesItHaveEnoughPlayersAtPosition(position))
            {
                var fillIn = AddRandomPlayer(listLastNames, position, SportsPlayer.PLAYER_LEVEL_ROOKIE, SportsPlayer.ROOKIE_LEVEL_COEFF);
                // Generated with the rookie level and coefficient, but then listed as a normal
                // player.
                fillIn.playerLevel = SportsPlayer.PLAYER_LEVEL_NORMAL;
                // A line rating of 72 drops to 60, one of 55 stays.
                fillIn.ChangeLineRatings(rating => Math.Min(rating, BestFillInLineRating));
                fillIn.currentContract = new SportsContract(1, 0, isExtension: false, isMinorTeam: false);
                fillIn.potential = 0;
            }
        }
    }

    public FootballPlayer AddRandomPlayer(List<string> listLastNames, int positionIndex)
    {
        var level = SportsPlayer.GetRandomPlayerLevel();
        // A rookie is drawn again once, which makes rookies rarer but not impossible: a chance of
        // 1 in 5 would become 1 in 25.
        return AddRandomPlayer(listLastNames, positionIndex, level == SportsPlayer.PLAYER_LEVEL_ROOKIE ? SportsPlayer.GetRandomPlayerLevel() : level, 0);
    }

    /// <summary>
    /// Mind the overloads: the number here is a level, while in the one with two arguments it is a
    /// position.
    /// </summary>
    public FootballPlayer AddRandomPlayer(List<string> listLastNames, int level, double coeff) =>
        AddRandomPlayer(listLastNames, RandomExtension.NextInt(POSITION_SAFETY), level, coeff);

    public FootballPlayer AddRandomPlayer(List<string> listLastNames, int positionIndex, int level, double coeff)
    {
        var player = generatePlayer(listLastNames.Sample(), RedrawIfUnnamed(positionIndex), level, coeff);
        AddNewPlayer(player, reorganizePitchingStaff: false);
        return player;
    }

    public void addContractToPlayerAtTeamGen(FootballPlayer player)
    {
        var isRookie = player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE;
        // A rookie gets one year for no money; a player of level 2 gets two or three years, at his
        // price but no more than 25.
        var years = isRookie ? 1 : player.playerLevel + (RandomExtension.GetRandomBool() ? 1 : 0);
        player.currentContract = new SportsContract(years, isRookie ? 0 : Math.Min(player.GetPlayerPrice(), 25), isExtension: false, isMinorTeam: false);
    }
}
