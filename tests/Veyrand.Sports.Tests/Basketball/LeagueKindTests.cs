using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Basketball;

public class LeagueKindTests
{
    [Fact]
    public void A_womens_league_stays_one_through_draft_and_free_agency()
    {
        using var league = PlayIntoSecondYear(new SeasonConfig { IsWomenLeague = true, IsUsingRandomRosters = true, IsShortSeason = true });
        league.Basketball.GenerateNewFreeAgentsTeam();
        Assert.All([.. league.Basketball.GetAllListPlayers(), .. league.Basketball.freeAgentsTeam.ListPlayers], player => Assert.True(player.IsFemale()));
    }

    [Fact]
    public void A_short_league_of_sixteen_dealt_teams_rests_every_other_day()
    {
        using var league = PlayIntoSecondYear(new SeasonConfig { IsShortSeason = true, Is16TeamsLeague = true, IsUsingFantasyDraft = true });
        Assert.Equal([8, 8], league.Basketball.ListTeams.CountBy(team => team.conference).Select(conference => conference.Value));
        Assert.All(Enumerable.Range(0, 82), day => Assert.Equal(day % 2 == 0 ? 8 : 0, Court.Games(league.Basketball, day, 1).Count));
    }

    [Fact]
    public void College_playoffs_are_single_games_and_the_graduates_leave()
    {
        using var league = PlayIntoSecondYear(new SeasonConfig { SpecialSelectedGameMode = SpecialGameMode.College, IsUsingRandomRosters = true });
        var season = league.Basketball;
        Assert.Distinct(season.ListTeams.Select(team => team.name));
        Assert.All(season.GetAllListPlayers(), player => Assert.InRange(player.age, 18, 21));
        league.PlaySeason();
        Assert.Equal(32 + 4, season.listGamedaysIds.Count);
        Assert.NotNull(season.GetPlayerById(season.MvpPlayerId));
    }

    [Theory]
    [InlineData(SpecialGameMode.EpicTiers, false)]
    [InlineData(SpecialGameMode.None, true)]
    public void A_league_with_its_options_on_reaches_its_second_year(SpecialGameMode mode, bool isStreetLeague)
    {
        using var league = Court.StartLeague(new SeasonConfig
        {
            SpecialSelectedGameMode = mode,
            IsBlacktopLeague = isStreetLeague,
            Is16TeamsLeague = true,
            Difficulty = SeasonDifficulty.Intermediate,
            IsDynamicDifficultyOn = true,
            IsOwnerEngineEnabled = true,
            IsSuperLegendsMode = true,
            IsEnergyDisabled = true,
            AreInjuriesEnabled = true,
            AreHardInjuriesEnabled = true,
        });
        Assert.Contains(league.CoachTeam.GetListAllPlayers(), player => player.IsLegendary());
        league.PlaySeason();
        var games = Court.Games(league.Basketball, 0, 82);
        Assert.All(games, game => Assert.Equal(isStreetLeague, game.GetWinnerScore() <= 22));
        games.ForEach(game => game.CheckGameSanity(0));
        Assert.Equal(!isStreetLeague, ((BasketballTeam)league.CoachTeam).SkillPoints > 0);
        league.PlayUntil(() => league.Season is { isPreseason: false, arePlayoffsFinished: false });
    }

    [Fact]
    public void A_street_league_counts_what_its_players_do_and_elects_the_best()
    {
        using var league = Court.StartLeague(new SeasonConfig { IsBlacktopLeague = true });
        league.PlayUntil(() => league.Season.IsInPlayoffs);
        var season = league.Basketball;
        var star = season.GetPlayerById(season.YearHistory.ScoringChampionAndTeamId.Item1);
        var lines = Court.Games(season, 0, season.daysInSeason)
            .Select(game => game.HomeTeamStats.GetValueOrDefault(star.id) ?? game.VisitorTeamStats.GetValueOrDefault(star.id))
            .Where(line => line?.HasPlayed() == true)
            .ToList();
        Assert.InRange(lines.Count, 42, 82);
        Assert.Equal(lines.Average(line => line.PointsMade), season.YearHistory.MostPpg, 6);
        Assert.InRange(season.GetPlayerById(season.MvpPlayerId).seasonGames, 42, 82);
        Assert.Equal(
            [0, 1, 2, 3, 4],
            season.GetAllListPlayers().FindAll(player => player.ListSeasonTitles?.Contains(BasketballPlayer.TITLE_POSITION_YEAR) == true)
                .ConvertAll(player => player.Position).Order());
    }

    [Theory]
    [InlineData(SpecialGameMode.None, false, 34, 42)]
    [InlineData(SpecialGameMode.None, true, 17, 21)]
    [InlineData(SpecialGameMode.College, false, 13, 17)]
    [InlineData(SpecialGameMode.College, true, 6, 9)]
    public void A_coach_is_judged_by_his_share_of_the_games(SpecialGameMode mode, bool isShort, int mostWinsOfAFiredCoach, int fewestWinsThatEndRebuilding)
    {
        using var league = Court.StartLeague(new SeasonConfig { SpecialSelectedGameMode = mode, IsShortSeason = isShort });
        var clubs = league.Basketball.ListTeams.FindAll(club => club != league.CoachTeam)[..4];
        foreach (var (index, club) in clubs.Index())
        {
            (club.coachName, club.EconomyIsRebuilding) = ("old", index >= 2);
            league.Season.getTeamStatsById(club.id).wins = (index < 2 ? mostWinsOfAFiredCoach : fewestWinsThatEndRebuilding - 1) + index % 2;
        }

        league.Basketball.UpgradeTeamsAfterSeason(league.CoachTeam.id, isPreseason: false);

        Assert.Equal([true, false, false, false], clubs.ConvertAll(club => club.coachName != "old"));
        Assert.Equal([true, false, true, false], clubs.ConvertAll(club => club.EconomyIsRebuilding));
    }

    [Theory]
    [InlineData(false, 26, 61)]
    [InlineData(true, 13, 31)]
    public void Players_rise_by_their_share_of_the_games(bool isShort, int gamesOfARegular, int gamesOfAStar)
    {
        using var league = Court.StartLeague(new SeasonConfig { IsShortSeason = isShort });

        int LevelAfter(int level, int games)
        {
            var player = new BasketballPlayer { playerLevel = level, seasonGames = games, SeasonFieldGoalsMade = 11 * games };
            player.UpdatePlayerAfterSeason(fromPreSeason: false);
            return player.playerLevel;
        }

        Assert.Equal([0, 1], [LevelAfter(0, gamesOfARegular - 1), LevelAfter(0, gamesOfARegular)]);
        Assert.Equal([1, 2], [LevelAfter(1, gamesOfAStar - 1), LevelAfter(1, gamesOfAStar)]);
    }

    [Theory]
    [InlineData(false, 20, 41)]
    [InlineData(true, 10, 20)]
    public void Half_the_games_are_enough_to_win_a_contest_and_to_lead(bool isShort, int gamesForAContest, int gamesToLead)
    {
        using var league = Court.StartLeague(new SeasonConfig { IsShortSeason = isShort });
        var (season, data) = (league.Basketball, DataContainer.Instance);
        var star = season.ListTeams[1].ListPlayers[0];
        star.SeasonFieldGoalsMade = 100;

        PlayGames(gamesForAContest, untilDay: 39);
        BasketballAwarder.VoteForDunkContest(season, data.GetPersonaEngine<BasketballPersonaEngine>(), data.GetPostmanEngine());
        Assert.Equal([BasketballPlayer.TITLE_DUNK_SHOW], star.ListSeasonTitles);

        PlayGames(gamesToLead, untilDay: 82);
        Assert.Equal([star], BasketballStatsEngine.GetListEligiblePlayers(season, shouldFilter: true));
        Assert.Equal(star, league.Host.Sport.GetLeaders().First().Player);

        void PlayGames(int games, int untilDay)
        {
            season.currentDay = untilDay;
            season.GetAllListPlayers().ForEach(player => player.seasonGames = player == star ? games : games - 1);
        }
    }

    [Fact]
    public void A_fantasy_draft_leaves_no_club_short_of_players()
    {
        using var league = Court.StartLeague(new SeasonConfig { IsUsingFantasyDraft = true });
        Assert.All(league.Basketball.ListTeams, club =>
        {
            Assert.InRange(club.ListPlayers.Count, 12, 15);
            Assert.DoesNotContain(club.ListPlayers, player => player.currentContract.IsScrubContract);
        });
    }

    [Fact]
    public void Fill_ins_are_of_the_leagues_sex_whoever_else_is_in_the_club()
    {
        using var league = Court.StartLeague(new SeasonConfig { IsWomenLeague = true });
        var (season, data) = (league.Basketball, DataContainer.Instance);
        season.ListTeams[1].SetListPlayers([]);
        season.ListTeams[2].SetListPlayers([Court.Player(position: 0)]);
        season.EndSpringTraining(league.CoachTeam.id, data.GetPersonaEngine(), data.GetPostmanEngine());
        Assert.Equal([0, 1], season.ListTeams[1..3].ConvertAll(club => club.ListPlayers.Count(player => !player.IsFemale())));
    }

    [Fact]
    public void The_options_of_a_league_hold_in_its_own_games()
    {
        var plain = PlayFifteenDays(new SeasonConfig());
        Assert.True(plain.Threes > 1000);
        Assert.Equal(0, PlayFifteenDays(new SeasonConfig { AreThreePointersAllowed = false }).Threes);
        Assert.InRange(PlayFifteenDays(new SeasonConfig { IsSuperStealEnabled = true }).Steals / plain.Steals, 1.3, 2.2);
        Assert.InRange(PlayFifteenDays(new SeasonConfig { IsSuperBlockEnabled = true }).Blocks / plain.Blocks, 1.5, 2.2);
    }

    private static (double Threes, double Steals, double Blocks) PlayFifteenDays(SeasonConfig config)
    {
        using var league = Court.StartLeague(config);
        league.PlayDays(15);
        var lines = Court.Games(league.Basketball, 0, 15).SelectMany(game => game.HomeTeamStats.Values.Concat(game.VisitorTeamStats.Values)).ToList();
        return (lines.Sum(line => line.threePointsFGAttempts), lines.Sum(line => line.steals), lines.Sum(line => line.blocks));
    }

    private static TestLeague PlayIntoSecondYear(SeasonConfig config)
    {
        var league = Court.StartLeague(config);
        league.PlaySeason();
        Court.AssertBooks(league.Basketball);
        league.PlayUntil(() => league.Season is { isPreseason: false, arePlayoffsFinished: false });
        Court.AssertRosters(league.Basketball);
        Assert.All(league.Basketball.ListTeams, team => Assert.InRange(team.ListPlayers.Count, 10, 20));
        return league;
    }
}
