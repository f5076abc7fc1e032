using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Careers;

public class StoryTests
{
    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void A_coach_lives_through_the_events_and_the_catalogue_stays_as_written(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var catalogue = SportsContent.LoadCatalogue<RandomEvents>();
        var written = JsonConverter.ToJson(catalogue);
        HashSet<string> seen = [];
        league.PlayDays(4);
        for (var day = 0; day < 10; day++)
        {
            league.Step();
            for (var draw = 0; draw < 40; draw++)
            {
                var scene = catalogue.GetRandomEvent(Data.GetPlayer(), league.Season, league.CoachTeam, league.Stadium, WillEngine.GetInstance(), 100);
                seen.Add(scene?.Id);
                league.Answer(scene, catalogue);
            }
        }

        Assert.InRange(seen.Count, 35, 100);
        Assert.Equal(written, JsonConverter.ToJson(catalogue));
    }

    [Fact]
    public void Every_interview_and_career_event_reads_without_a_gap()
    {
        using var league = StartCareer();
        league.PlayDays(3);
        var rules = Engine.MyPlayerMetadata;
        Career.AcquireCar(rules.ListCars[0], "Quill", Data.GetPersonaEngine());

        foreach (var scene in rules.ListSponsors.SelectMany(sponsor => sponsor.ListRandomEvents).Concat(rules.GenericRandomEvents.ListEvents))
        {
            league.Read(Engine.PrepareRandomEvent(league.Season, league.Team, scene));
        }

        SportsContent.LoadCatalogue<MiniInterviews>().GetEvents().ForEach(interview => league.Read(league.Prepare(interview)));
        RandomEvents.ImportEventsFromJson().ForEach(scene => league.Read(league.Prepare(scene)));
    }

    [Fact]
    public void An_interview_quotes_yesterday_s_game_and_is_put_to_the_right_person()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        league.PlayDays(6);
        var game = league.Basketball.getGameDay(5).GetGameScoreByTeamId(league.Team.id);
        var opponent = league.Season.getTeamById(game.homeTeamId == league.Team.id ? game.visitorTeamId : game.homeTeamId);
        var catalogue = new MiniInterviews
        {
            ListInterviews = [new() { IsFranchisePlayer = true }, new() { IsCoachMode = true, Text = "TEAM TEAM2 SCORE CITY" }],
        };

        var texts = Enumerable.Range(0, 9)
            .Select(_ => catalogue.GetRandomEvent(Data.GetPlayer(), league.Season, league.Team, null, WillEngine.GetInstance(), 100))
            .Select(scene => scene.GetTransformedText(Data.ProceduralTextEngine, scene.Text, league.Season, league.Team));

        Assert.Equal([$"{league.Team.name} {opponent.name} {game.finalVisitorTeamScore}-{game.finalHomeTeamScore} {league.Team.city}"], texts.Distinct());
    }

    [Fact]
    public void Each_storyline_runs_to_its_end_across_restarts()
    {
        using var league = StartCareer();
        var storylines = SportsContent.LoadCatalogue<Storylines>();
        foreach (var story in storylines.ListStorylines)
        {
            Data.GetPlayer().SetCurrentStoryline(story.Id);
            List<string> told = [];
            while (storylines.GetstorylineById(Data.GetPlayer().CurrentStorylineId) is { } current)
            {
                var scene = league.Prepare(current.RandomEvents.ListEvents[Data.GetPlayer().CurrentStorylineStepIndex]);
                told.Add(scene.Id);
                league.Answer(scene, current.RandomEvents);
                Data.GetPlayer().AdvanceStorylineStep(current);
                league.Step();
                league.Restart();
            }

            Assert.Equal(story.RandomEvents.ListEvents.Select(scene => scene.Id), told);
        }
    }

    [Theory]
    [InlineData(99, true)]
    [InlineData(1, false)]
    public void A_scenario_is_won_by_a_great_team_and_lost_by_a_poor_one(int rating, bool isWon)
    {
        var catalogue = new SportsContent(DataContainer.GameType.Basketball).LoadCatalogue<ScenarioMetadatas>("sports-scenarios");
        var chosen = catalogue.ListScenarios.Find(scenario =>
            scenario.ListVictoryConditions is [{ Type: VictoryCondition.VictoryConditionType.CUPS_WON, ConditionIntValue: 1 }]);
        using var league = TestLeague.Start(DataContainer.GameType.Basketball, config: chosen.SeasonConfig);
        league.Team.ListPlayers.ForEach(player => player.UpdateFromFranchisePlayer(rating, rating, rating, rating, rating));
        Assert.False(chosen.IsWon(league.Season, league.Team.id));

        league.PlaySeason();
        league.Restart();

        Assert.Equal(isWon, Data.ScenarioMetadatas.GetScenarioById(league.Season.GetSeasonConfig().ScenarioId).IsWon(league.Season, league.Team.id));
        Assert.Equal(isWon ? 1 : 0, VictoryCondition.GetWonCups(league.Season, league.Team));
    }

    [Theory]
    [InlineData(5, 5, 0, false, false)]
    [InlineData(40, 20, 20, false, false)]
    [InlineData(40, 30, 10, true, false)]
    [InlineData(40, 37, 3, true, true)]
    public void The_director_raises_the_difficulty_with_the_record(int day, int wins, int losses, bool isChampion, bool isExtreme)
    {
        var season = new BasketballSeason { currentDay = day, SeasonConfig = new SeasonConfig { IsUsingDdaV2 = false } };
        var team = new BasketballTeam();
        season.AddNewTeam(team);
        (season.getTeamStatsById(team.id).wins, season.getTeamStatsById(team.id).loses) = (wins, losses);

        AiDirector.OnSeasonDayEnded(season, team.id);

        Assert.Equal((isChampion, isExtreme), (season.IsChampionDifficulty || season.IsExtremeMode(), season.IsExtremeMode()));
    }
}
