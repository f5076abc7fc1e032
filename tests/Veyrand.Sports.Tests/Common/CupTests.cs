using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Common;

public sealed class CupTests : IDisposable
{
    private readonly TestLeague league = TestLeague.Start(DataContainer.GameType.Basketball);

    private static DataContainer Data => DataContainer.Instance;

    public void Dispose() => league.Dispose();

    [Fact]
    public void The_in_season_tournament_pays_its_champion_and_leaves_the_league_alone()
    {
        league.PlayDays(3);
        var cup = WorldCupEngine.GetInstance().CreateWorldCup<InSeasonTournament>();
        cup.GenerateTeams(league.Season, league.Driver.ScoutingMetadata);
        cup.AcceptToCoachTeam(league.CoachTeam.id, Data.GetPersonaEngine());
        cup.UpdateTeamsFromSeason(league.Season);
        var pointsBefore = league.Season.GetAllTeams().ToDictionary(team => team.id, team => team.TrainingPoints);

        PlayToTheEnd(cup);

        Assert.Equal([5, 5, 5, 5, 5, 5, 0, 0], cup.ListTeamStats.Select(stats => stats.wins + stats.loses));
        var paid = Assert.Single(league.Season.GetAllTeams(), team => team.TrainingPoints != pointsBefore[team.id]);
        Assert.Equal((cup.ChampionTeamId, InSeasonTournament.REWARD_TP), (paid.id, paid.TrainingPoints - pointsBefore[paid.id]));
        Assert.All(league.Basketball.GetAllListPlayers(), player => Assert.InRange(player.seasonGames, 0, 3));
    }

    [Fact]
    public void Eight_nations_share_the_stars_and_play_five_games_each()
    {
        var cup = WorldCupEngine.GetInstance().CreateWorldCup<RealBasketWorldCup>();
        var countries = Data.GetTeamData().listColors;
        var stars = league.Basketball.GetAllListPlayers().OrderByDescending(player => player.GetPlayerRating()).Take(28).ToList();
        cup.GenerateTeams(league.Season, league.Driver.ScoutingMetadata);
        cup.AddCoachTeam(new BasketballTeam { city = countries[0].name, name = "Team" }, countries[0], countries, isSkipping: false);
        cup.OnPlayersPicked(league.Basketball, stars[..7]);

        PlayToTheEnd(cup);

        Assert.Equal(8, cup.ListTeams.DistinctBy(team => team.city).Count());
        Assert.All(cup.ListTeamStats, stats => Assert.Equal(5, stats.wins + stats.loses));
        Assert.All(stars, star => Assert.Single(cup.ListTeams, team => team.HasPlayer(star)));
        Assert.Equal(cup.ChampionTeamId == cup.CoachTeamId, league.CoachTeam.hasAward(SportsTeam.AWARD_WORLD_CUP));
    }

    private void PlayToTheEnd(WorldCup cup)
    {
        cup.StartCup<BasketballGameDay, BasketballGameScore>();
        for (var day = 0; day < 7; day++)
        {
            cup.GenerateCurrentDayGames();
            cup.StartNextStep(league.Season, Data.GetPersonaEngine(), Data.GetPostmanEngine());
        }

        Assert.Equal(WorldCup.WorldCupStep.FINISHED, cup.CurrentStep);
        Assert.Equal(2, TestLeague.SaveAndLoad(cup).GetTeamStatsById(cup.ChampionTeamId).playoffsWins);
    }
}
