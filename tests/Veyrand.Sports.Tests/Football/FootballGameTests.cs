using Veyrand.Core.Foundation;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Football;

/// <summary>Single games between teams of a real league.</summary>
public sealed class FootballGameTests(ITestOutputHelper output) : IDisposable
{
    private readonly TestLeague league = TestLeague.Start(DataContainer.GameType.Football, seed: 2);

    private static FootballGameStrategies Plays => FootballDataContainer.Instance.getGameStrategies();

    private static IFootballOnFieldPersonaEngine Commentary => FootballDataContainer.Instance.GetOnFieldPersonaEngine();

    private FootballTeam Home => league.Football.listTeams[1];

    private FootballTeam Visitor => league.Football.listTeams[2];

    public void Dispose() => league.Dispose();

    [Fact]
    public void NoGameIsTiedAndAFewGoToOvertime()
    {
        var games = Enumerable.Range(0, 900)
            .Select(index => Play(league.Football.listTeams[index % 30], league.Football.listTeams[(index + 1 + index / 60) % 30]))
            .ToList();

        Assert.All(games, game => Assert.InRange(game.winnerScore - game.loserScore, 1, game.isOvertime ? 7 : 100));
        output.WriteLine($"overtime {games.Count(game => game.isOvertime) / 9.0:0.0} %");
        Assert.InRange(games.Count(game => game.isOvertime) / 900.0, 0.02, 0.11);
    }

    [Fact]
    public void TheYardsOfEveryRunAreTheRushersAndTheTeamsAndTheLostOnesTheTacklers()
    {
        var game = new FootballGame(Home, Visitor);
        var (gained, net, lost) = (0, 0, 0);
        while (!game.isFinished)
        {
            var (distance, turn) = (game.distanceToGoal, game.currentTurn);
            var result = game.playNextAction(Commentary, OfType(FootballGameStrategy.TYPE_RUNNING_PLAY), Plays.listDefenseStrategies[0]);
            var yards = Home.listPlayers.Concat(Visitor.listPlayers).Sum(player => player.seasonRushingYards) - net;
            (gained, net, lost) = (gained + Math.Max(0, yards), net + yards, lost + Math.Max(0, -yards));
            if (game.currentTurn == turn && result.actionType != GameDriveResult.TYPE_SACK)
            {
                Assert.Equal(distance - yards, game.distanceToGoal);
            }
        }

        Assert.Equal(gained, game.homeTeamStats[FootballGame.GAME_STAT_RUSHING_YARDS] + game.visitorTeamStats[FootballGame.GAME_STAT_RUSHING_YARDS]);
        Assert.True(lost > 0);
        Assert.Equal(lost, CountTacklersYards(game.HomeMapPlayerIdAndYards, Visitor) + CountTacklersYards(game.VisitorMapPlayerIdAndYards, Home));

        static int CountTacklersYards(Dictionary<string, int> yards, FootballTeam defenders) =>
            defenders.listPlayers.Sum(player => yards.GetValueOrDefault(player.id));
    }

    /// <summary>What the coach's team gains less by a run, and completes less of a hundred passes, than the other.</summary>
    [Theory]
    [InlineData(false, false, 1.5, 10)]
    [InlineData(true, false, 5, 35)]
    [InlineData(false, true, 6.5, 55)]
    public void DifficultyWeighsOnTheCoachsOffense(bool isHard, bool isExtreme, double yards, int passes)
    {
        var (run, pass) = (OfType(FootballGameStrategy.TYPE_RUNNING_PLAY), OfType(FootballGameStrategy.TYPE_PASSING_SHORT_PLAY));
        var quarterback = Home.listPlayers[0];
        (quarterback.careerPassingAttempts, quarterback.careerPassingMade, quarterback.careerPassingTotalYards) = (1_000_000, 300_000, 3_600_000);
        Assert.Equal(yards, Measure(run, Visitor).Yards - Measure(run, Home).Yards, 0.4);
        Assert.Equal(passes, Measure(pass, Visitor).Passes - Measure(pass, Home).Passes, 4.0);

        (double Yards, double Passes) Measure(FootballGameStrategy play, FootballTeam coached)
        {
            var (runs, yardsBefore, thrown, failed) = (0, Home.listPlayers.Sum(player => player.seasonRushingYards), 0, 0);
            for (var down = 0; down < 10000; down++)
            {
                var game = new FootballGame(Home, Visitor) { CoachTeamId = coached.id, IsHardMode = isHard, IsExtremeMode = isExtreme, distanceToGoal = 99 };
                var type = game.playNextAction(Commentary, play, Plays.listDefenseStrategies[0]).actionType;
                runs += type == GameDriveResult.TYPE_SACK ? 0 : 1;
                failed += type == GameDriveResult.TYPE_PASS_FAILED ? 1 : 0;
            }

            return ((Home.listPlayers.Sum(player => player.seasonRushingYards) - yardsBefore) / (double)runs, 100.0 * (runs - failed) / runs);
        }
    }

    [Fact]
    public void AfterFourDownsTheOtherTeamStartsWhereTheBallLies()
    {
        var turnovers = 0;
        for (var round = 0; round < 20; round++)
        {
            var game = new FootballGame(Home, Visitor) { distanceToGoal = 80, driveNumber = 3, driveDistance = 70 };
            var yards = -Home.listPlayers.Sum(player => player.seasonRushingYards);
            var result = game.playNextAction(Commentary, OfType(FootballGameStrategy.TYPE_RUNNING_PLAY), Plays.listDefenseStrategies[0]);
            yards += Home.listPlayers.Sum(player => player.seasonRushingYards);
            if (result.actionType != GameDriveResult.TYPE_SACK && yards < 70)
            {
                turnovers++;
                Assert.Equal((FootballGame.TURN_AWAY_TEAM, 0, 10, 20 + yards), (game.currentTurn, game.driveNumber, game.driveDistance, game.distanceToGoal));
            }
        }

        Assert.InRange(turnovers, 10, 20);
    }

    [Fact]
    public void AnAccurateQuarterbackBeatsAWildOneOnEqualTeams()
    {
        var (sharp, wild) = (CopyWithAccuracy(0.7), CopyWithAccuracy(0.5));

        var wins = Enumerable.Range(0, 600).Count(index => (index % 2 == 0 ? Play(sharp, wild) : Play(wild, sharp)).WinnerTeam == sharp);

        output.WriteLine($"{wins} of 600");
        Assert.True(wins > 330, $"{wins} of 600");
    }

    [Fact]
    public void AClubDefendsInItsOwnWay()
    {
        (Home.CoachingDefenseStrategy, Visitor.CoachingDefenseStrategy) = (FootballTeam.COACHING_DEFENSE_RUNNING, FootballTeam.COACHING_DEFENSE_PASSING_MEDIUM);

        var game = Play(Home, Visitor);

        Assert.True(GetShare(game.VisitorStrategiesResults, Home) > 0.55);
        Assert.True(GetShare(game.HomeStrategiesResults, Visitor) > 0.55);

        static double GetShare(List<FootballStrategyContext> plays, FootballTeam defender) => plays
            .Where(play => play.StrategyId >= FootballStrategyContext.DefenseIdOffset)
            .Select(play => Plays.listDefenseStrategies.Find(defense => defense.id == play.StrategyId - FootballStrategyContext.DefenseIdOffset))
            .Average(defense => defense.counter == defender.CoachingDefenseStrategy ? 1 : 0);
    }

    [Fact]
    public void TheLearnerComesToPreferThePlayThatWorks()
    {
        var plays = JsonConverter.Clone(Plays);
        var best = plays.listOffenseStrategies.FindLast(play => play.type == FootballGameStrategy.TYPE_RUNNING_PLAY);
        plays.listOffenseStrategies.ForEach(play => (play.runBonus, play.passBonus) = (play == best ? 20 : 0, -20));
        Home.CoachingOffenseStrategy = FootballTeam.COACHING_OFFENSE_PASSING_SHORT;
        var before = CountCalls();

        for (var round = 0; round < 16; round++)
        {
            Home.UpdateTeamStrategy(Play(Home, Visitor, plays).HomeStrategiesResults);
        }

        Assert.InRange(before, 0, 60);
        Assert.InRange(CountCalls(), 270, 400);

        int CountCalls() => Enumerable.Range(0, 1000).Count(_ => Home.GetOffensiveStrategy(0, 10, 60, plays.listOffenseStrategies, isOvertime: false) == best);
    }

    [Theory]
    [InlineData(3, true, false)]
    [InlineData(7, false, true)]
    [InlineData(10, true, false)]
    public void ATouchdownOnTheLastDownCounts(int visitorScore, bool isFinished, bool isOvertime)
    {
        FootballGame game;
        do
        {
            game = new FootballGame(Home, Visitor) { currentQuarter = 4, secondsPlayed = 198, distanceToGoal = 1, visitorTeamScore = visitorScore };
        }
        while (!game.playNextAction(Commentary, OfType(FootballGameStrategy.TYPE_RUNNING_PLAY), Plays.listDefenseStrategies[^1]).isTouchDown);

        Assert.Equal((7, isFinished, isOvertime), (game.homeTeamScore, game.isFinished, game.isOvertime));
    }

    [Fact]
    public void AWinningScoreAsAnOvertimePeriodEndsClosesTheGameOnce()
    {
        var run = new FootballGameStrategy { runBonus = 50, listPlayerPositions = [FootballPlayer.POSITION_HALFBACK] };
        FootballGame game;
        do
        {
            game = new FootballGame(Home, Visitor) { isOvertime = true, currentQuarter = 4, secondsPlayed = 198, distanceToGoal = 1 };
        }
        while (!game.playNextAction(Commentary, run, Plays.listDefenseStrategies[^1]).isTouchDown);

        Assert.Equal(1, Home.listPlayers[0].seasonGames);
    }

    [Fact]
    public void AGameWithoutTimedPlaysIsClosedAfterFiveHundredActions()
    {
        var onlyPunts = new FootballGameStrategies
        {
            listOffenseStrategies = [OfType(FootballGameStrategy.TYPE_PUNT)],
            listDefenseStrategies = Plays.listDefenseStrategies,
        };
        onlyPunts.listOffenseStrategies.Add(new FootballGameStrategy { id = 99, type = FootballGameStrategy.TYPE_FG });

        var game = Play(Home, Visitor, onlyPunts);

        Assert.Equal((true, 3, 0), (game.isFinished, game.homeTeamScore, game.visitorTeamScore));
    }

    [Theory]
    [InlineData(35, false, FootballGameStrategy.TYPE_PUNT)]
    [InlineData(34, false, FootballGameStrategy.TYPE_FG)]
    [InlineData(6, false, FootballGameStrategy.TYPE_FG)]
    [InlineData(6, true, FootballGameStrategy.TYPE_PUNT)]
    public void OnFourthDownTheComputerKicks(int distanceToGoal, bool isOvertime, int type) =>
        Assert.Equal(type, Home.GetOffensiveStrategy(3, 4, distanceToGoal, Plays.listOffenseStrategies, isOvertime).type);

    [Fact]
    public void ThePlaybookHasWhatTheCallersDraw()
    {
        Assert.Equal([0, 1, 2, 3, 4, 5], Plays.listOffenseStrategies.Select(play => play.type).Distinct().Order());
        Assert.Equal([0, 1, 2], Plays.listDefenseStrategies.Select(play => play.counter).Distinct().Order());
        Assert.All(new[] { Plays.listOffenseStrategies, Plays.listDefenseStrategies }, plays => Assert.Distinct(plays.Select(play => play.id % 100)));
        Assert.All(Plays.listOffenseStrategies.SelectMany(play => play.listPlayerPositions), position => Assert.InRange(position, 0, 7));
    }

    private static FootballGameStrategy OfType(int type) => Plays.listOffenseStrategies.Find(play => play.type == type);

    private static FootballGame Play(FootballTeam home, FootballTeam visitor, FootballGameStrategies plays = null)
    {
        var game = new FootballGame(home, visitor);
        FootballSeason.PlayToTheEnd(game, Commentary, plays ?? Plays);
        return game;
    }

    private FootballTeam CopyWithAccuracy(double share)
    {
        var team = new FootballTeam("Copy", $"{share}", "") { listPlayers = Home.listPlayers.ConvertAll(JsonConverter.Clone), CoachingOffenseStrategy = 2 };
        var quarterback = team.listPlayers[0];
        (quarterback.careerPassingAttempts, quarterback.careerPassingMade, quarterback.careerPassingTotalYards) = (
            1000, (int)(1000 * share), (int)(12_000 * share));
        return team;
    }
}
