using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Football;

/// <summary>Ratings, prices, line-ups and trades, on players made by hand.</summary>
public class FootballPlayerTests
{
    public static TheoryData<string, int> Ratings => new()
    {
        { """{"playerPosition":0, "careerPassingAttempts":100, "careerPassingMade":65}""", 85 },
        { """{"playerPosition":1, "careerReceivingTargets":10, "careerReceivingReceptions":7, "careerRushingAttempts":10, "careerRushingYards":49}""", 72 },
        { """{"playerPosition":4, "offensiveLinePassingRating":75, "offensiveLineRunningRating":80}""", 77 },
        { """{"playerPosition":10, "defensiveLinePassingRating":80, "defensiveLineRunningRating":80, "careerDefenseSacks":30, "initialGames":20}""", 72 },
        { """{"playerPosition":12, "defensiveLinePassingRating":98, "defensiveLineRunningRating":96}""", 94 },
        { """{"playerPosition":12, "defensiveLinePassingRating":98, "defensiveLineRunningRating":96, "uniqueId":"L"}""", 97 },
        { """{"playerPosition":12, "defensiveLinePassingRating":60, "defensiveLineRunningRating":60, "uniqueId":"L"}""", 93 },
        { """{"playerPosition":16, "careerPuntsMade":10, "careerPuntsYards":210}""", 72 },
    };

    [Theory]
    [MemberData(nameof(Ratings))]
    public void APlayerIsRatedByTheFiguresOfHisPosition(string json, int rating) =>
        Assert.Equal(rating, JsonConverter.FromJson<FootballPlayer>(json).GetPlayerRating());

    [Fact]
    public void ACareerWithoutAttemptsGivesNumbersAndNoKick()
    {
        var figures = typeof(FootballPlayer).GetMethods().Where(method => method.ReturnType == typeof(double) && method.GetParameters().Length == 0).ToList();
        foreach (var player in Enumerable.Range(0, 17)
            .Select(position => new FootballPlayer { playerPosition = position, careerFgYards = 900, careerPuntsYards = 1 }))
        {
            Assert.Equal((50, 1), (player.GetPlayerRating(), Math.Min(1, player.GetPlayerPrice())));
            Assert.All(figures, figure => Assert.True(double.IsFinite((double)figure.Invoke(player, null)), figure.Name));
        }

        var kicker = new FootballPlayer { careerFgAttempts = 20, careerFgYards = 900 };
        Assert.DoesNotContain(true, Enumerable.Range(0, 200).Select(_ => FootballGameHelper.tryToKickForFieldGoal(kicker, 20)));
        Assert.Equal(0, new FootballGameScore().GetYardsByPlayerId(kicker.id, isHomeTeam: true));
    }

    [Theory]
    [InlineData(FootballPlayer.POSITION_CENTER, SportsPlayer.PLAYER_LEVEL_NORMAL, 8)]
    [InlineData(FootballPlayer.POSITION_CENTER, SportsPlayer.PLAYER_LEVEL_ALL_STAR, 9)]
    [InlineData(FootballPlayer.POSITION_GUARD, SportsPlayer.PLAYER_LEVEL_NORMAL, 3)]
    public void ThePriceFollowsRatingLevelAndPosition(int position, int level, int price)
    {
        var player = Lineman(90, position);
        player.playerLevel = level;
        Assert.Equal(price, player.GetPlayerPrice());
    }

    [Fact]
    public void ALineUpPutsTheBestOfEachPositionWhereTheGameLooksForThem()
    {
        var team = new FootballTeam();
        team.fillEmptyPlayerSpots(["Oakes"]);
        var (best, second) = (Lineman(90, FootballPlayer.POSITION_GUARD), Lineman(80, FootballPlayer.POSITION_GUARD));
        team.listPlayers.AddRange(second, best);
        team.listPlayers.Shuffle();

        team.organizePositions();

        Assert.Equal(36, team.listPlayers.Count);
        Assert.Equal([0, 1, 2, 3, 4, 4, 5, 5, 6, 6, 7], team.getListPlayersOnOffense(onField: true).Select(player => player.playerPosition));
        Assert.Equal([10, 10, 11, 11, 12, 12, 12, 13, 13, 14, 14], team.getListPlayersOnDefense(onField: true).Select(player => player.playerPosition));
        Assert.Equal([best, second], team.listPlayers[4..6]);
    }

    [Theory]
    [InlineData(86, 80, false, 0)]
    [InlineData(90, 90, false, 222 - 172)]
    [InlineData(90, 90, true, 178 - 172)]
    [InlineData(60, 90, false, 222)]
    public void ATradeIsValuedForTheOtherTeam(int offered, int wanted, bool isOnBlock, int deficit)
    {
        var target = Lineman(wanted);
        Assert.Equal(deficit, FootballTrader.isTradeAcceptableForSecondTeam([Lineman(offered)], [target], isOnBlock ? [target.id] : null));
    }

    [Fact]
    public void ATradeMovesPlayersAndFansButMustLeaveWholeSquads()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        var (coach, other) = (league.Football.listTeams[0], league.Football.listTeams[1]);
        coach.TeamMoney = other.TeamMoney = 500;
        var (given, received) = (coach.listPlayers[0], other.listPlayers[0]);
        (given.popularity, received.popularity) = (3, 12);
        Assert.False(FootballTrader.isTradeAcceptableWithMoneyAndRoster(coach, other, [received], [.. coach.getListPlayersOnSpecialTeam()]));
        Assert.True(FootballTrader.isTradeAcceptableWithMoneyAndRoster(coach, other, [received], [given]));

        FootballTrader.ValidateTrade<FootballPlayer>(coach, other, [given], [received]);

        Assert.Equal([other, coach], new[] { given, received }.Select(player => league.Football.listTeams.Single(team => team.HasPlayer(player))));
        Assert.Equal((52, 48, 20), (coach.popularity, other.popularity, given.morale));
    }

    private static FootballPlayer Lineman(int rating, int position = FootballPlayer.POSITION_CENTER) =>
        new() { playerPosition = position, offensiveLinePassingRating = rating, offensiveLineRunningRating = rating };
}
