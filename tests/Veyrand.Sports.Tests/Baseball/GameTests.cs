using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Xunit;

namespace Veyrand.Sports.Tests.Baseball;

public class GameTests
{
    [Theory]
    [InlineData(BaseballTeam.PITCHING_STRATEGY_QUICK_REPLACE, 1, 3.6, 1, 4, 0, true)]
    [InlineData(BaseballTeam.PITCHING_STRATEGY_KEEP_LONGER, 1, 1.5, 5, 6, 0, false)]
    [InlineData(BaseballTeam.PITCHING_STRATEGY_REGULAR, 1, 3.6, 7, 5, 0, false)]
    [InlineData(BaseballTeam.PITCHING_STRATEGY_REGULAR, 1, 1.9, 3, 4, 0, true)]
    [InlineData(BaseballTeam.PITCHING_STRATEGY_REGULAR, 1, 3.6, 8, 0, 9, true)]
    [InlineData(BaseballTeam.PITCHING_STRATEGY_REGULAR, 2, 3.6, 8, 0, 2, false)]
    [InlineData(BaseballTeam.PITCHING_STRATEGY_REGULAR, 3, 3.6, 8, 0, 1, true)]
    [InlineData(BaseballTeam.PITCHING_STRATEGY_GO_COMPLETE_GAMES, 0, 3.6, 9, 1, 2, false)]
    public void The_starter_leaves_by_his_teams_strategy(int strategy, int level, double era, int inning, int allowed, int scored, bool isReplaced)
    {
        var starter = Ballplayers.Pitcher(era);
        starter.playerLevel = level;
        var game = new BaseballGame { currentInning = inning };
        Assert.Equal(isReplaced, game.shouldReplaceStarter(new BaseballTeam { pitchingStrategy = strategy }, starter, new BullpenManager(), allowed, scored));
    }

    [Fact]
    public void Relievers_go_after_three_runs_but_the_last_one_stays()
    {
        var bullpen = Ballplayers.Team(relievers: 3).ListRelievers;
        var manager = new BullpenManager();
        var entered = new List<int>();
        for (var run = 0; run < 11; run++)
        {
            entered.Add(bullpen.IndexOf(manager.getNextReliever(bullpen, 6, 5)));
            manager.increaseAllowedRuns();
        }

        Assert.Equal([0, 0, 0, 1, 1, 1, 2, 2, 2, 2, 2], entered);
    }

    [Theory]
    [InlineData(9, 2, 50, 1)]
    [InlineData(9, 3, 50, 0)]
    [InlineData(9, 2, 49, 0)]
    [InlineData(8, 1, 100, 0)]
    public void A_rested_closer_takes_the_ninth_of_a_close_game(int inning, int margin, int energy, int chosen)
    {
        var bullpen = Ballplayers.Team(relievers: 3).ListRelievers;
        (bullpen[1].IsSetAsCloser, bullpen[1].energy) = (true, energy);
        Assert.Same(bullpen[chosen], new BullpenManager().getNextReliever(bullpen, inning, margin));
    }

    [Fact]
    public void Who_holds_a_lead_of_three_or_less_in_the_ninth_has_a_save()
    {
        RandomExtension.Seed(5);
        var savesByLead = Enumerable.Range(0, 600).Select(_ => PlayAndFindLead())
            .Where(game => game.Lead is >= 1 and <= 5)
            .ToLookup(game => game.Lead, game => game.Saves);
        Assert.Equal([1, 2, 3, 4, 5], savesByLead.Select(lead => lead.Key).Order());
        Assert.All(savesByLead, lead => Assert.All(lead, saves => Assert.Equal(lead.Key <= 3 ? 1 : 0, saves)));

        // The home team's lead before a ninth in which the visitors score no more; 0 for any other game.
        static (int Lead, int Saves) PlayAndFindLead()
        {
            var game = new BaseballGame(Ballplayers.Team(), Ballplayers.Team());
            var (lead, visitorScore) = (0, 0);
            while (!game.IsFinished)
            {
                if (game.currentInning < 9 || game.CurrentTeamAtBat == game.HomeTeam)
                {
                    (lead, visitorScore) = (0, -1);
                }
                else if (visitorScore < 0)
                {
                    (lead, visitorScore) = (game.HomeTeamScore - game.VisitorTeamScore, game.VisitorTeamScore);
                }

                game.playNextPitch(null, null);
            }

            return (game.VisitorTeamScore == visitorScore ? lead : 0, game.HomeTeam.ListRelievers.Sum(reliever => reliever.seasonSaves));
        }
    }

    [Fact]
    public void Nobody_vanishes_from_the_bases()
    {
        RandomExtension.Seed(3);
        for (var played = 0; played < 300; played++)
        {
            var game = new BaseballGame(Ballplayers.Team(), Ballplayers.Team());
            while (!game.IsFinished)
            {
                game.playNextPitch(null, null);
                var log = game.CurrentTeamAtBat == game.HomeTeam ? game.homeHitResults : game.visitorHitResults;
                var events = log.GetValueOrDefault(game.currentInning) ?? [];
                var reached = events.Count(hit => hit.IsHit() || hit.result is GameHit.WALK or GameHit.ERROR);
                string[] runners = [game.playerIdOnFirstBase, game.playerIdOnSecondBase, game.playerIdOnThirdBase];
                Assert.Equal(reached, runners.Count(runner => runner != null) + CountRunnersGone(events));
            }
        }
    }

    [Fact]
    public void All_stars_beat_fill_ins_nine_times_in_ten()
    {
        RandomExtension.Seed(4);
        var wins = 0;
        for (var played = 0; played < 500; played++)
        {
            var (stars, fillIns) = (new BaseballTeam(), new BaseballTeam());
            fillIns.fillEmptyPlayerSpots(["Filler"]);
            stars.listBatters.AddRange(BaseballBatter.POSITIONS.Select(position => BaseballBatter.generateBatter("Star", position, 3, 0)));
            stars.listPitchers.AddRange(Enumerable.Range(0, 9).Select(index => BaseballPitcher.generatePitcher("Star", 3, index < 5, 0)));
            var game = played % 2 == 0 ? new BaseballGame(stars, fillIns) : new BaseballGame(fillIns, stars);
            while (!game.IsFinished)
            {
                game.playNextPitch(null, null);
            }

            wins += game.WinnerTeam == stars ? 1 : 0;
        }

        Assert.InRange(wins, 450, 500);
    }

    private static int CountRunnersGone(List<GameHit> events)
    {
        var onBase = new HashSet<string>();
        var gone = 0;
        foreach (var hit in events)
        {
            if (hit.IsHit() || hit.result is GameHit.WALK or GameHit.ERROR)
            {
                onBase.Add(hit.hitterId);
            }
            else if (hit.result is GameHit.RUN or GameHit.OUT && onBase.Remove(hit.hitterId))
            {
                gone++;
            }
        }

        return gone;
    }
}
