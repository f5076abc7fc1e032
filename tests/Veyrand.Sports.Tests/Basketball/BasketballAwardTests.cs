using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Basketball;

/// <summary>The votes, against the statistics of the day on which they are held.</summary>
public class BasketballAwardTests
{
    [Fact]
    public void EveryWinnerIsTheOneWhomTheStatisticsOfTheVotingDayName()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var season = league.Basketball;

        PlayTo(20);
        Assert.Equal(Best(player => player.GetMvpEfficiency(forEndSeasonAward: false, 82), 10), Holders(BasketballPlayer.TITLE_PLAYER_MONTH));

        PlayTo(40);
        Assert.All(
            new[] { BasketballPlayer.TITLE_LONG_RANGE_SHOW, BasketballPlayer.TITLE_DUNK_SHOW, BasketballPlayer.TITLE_ULTIMATE_DUEL },
            title => Assert.Single(Holders(title)));
        var allStars = Holders(BasketballPlayer.TITLE_ALL_STAR);
        Assert.Equal(
            Enumerable.Repeat(2, 10),
            allStars.CountBy(player => (season.GetPlayerTeamById(player.id).conference, player.Position)).Select(group => group.Value));
        Assert.Contains(Best(player => player.GetMvpEfficiency(forEndSeasonAward: false, 82), 33)[0], allStars);

        var before = allStars.ConvertAll(JsonConverter.ToJson);
        Assert.True(BasketballAwarder.GenerateAllStarGame(allStars[..10], allStars[10..], shouldSaveGame: false).loserScore > 50);
        Assert.Equal(before, allStars.ConvertAll(JsonConverter.ToJson));

        PlayTo(78);
        Assert.Equal([0, 1, 2, 3, 4], Holders(BasketballPlayer.TITLE_POSITION_YEAR).Select(player => player.Position).Order());
        Assert.Contains(Best(player => player.GetSeasonEfficiency(), 41)[0], Holders(BasketballPlayer.TITLE_POSITION_YEAR));

        PlayTo(79);
        Assert.Equal(Best(player => player.GetMvpEfficiency(forEndSeasonAward: true, 82), 41), Holders(BasketballPlayer.TITLE_MVP));
        Assert.Equal((Holders(BasketballPlayer.TITLE_MVP)[0].id, 3), (season.MvpPlayerId, Holders(BasketballPlayer.TITLE_MVP_CANDIDATE).Count));

        PlayTo(80);
        Assert.Equal(Best(player => player.GetSeasonPtsPerGame(), 50), Holders(BasketballPlayer.TITLE_SCORING_TITLE));
        Assert.Equal(Best(player => player.GetSeasonReboundsPerGame(), 50), Holders(BasketballPlayer.TITLE_REBOUNDS_TITLE));
        Assert.Equal(Best(player => player.GetSeasonAssistsPerGame(), 50), Holders(BasketballPlayer.TITLE_AST_TITLE));
        Assert.Equal(Best(player => player.SeasonStartedGames < 20 ? player.GetSeasonEfficiency() : -99, 51), Holders(BasketballPlayer.TITLE_SIXTH_MAN));
        Assert.Equal(Best(GetDefence, 41), Holders(BasketballPlayer.TITLE_DEFENDER_YEAR));
        Assert.Equivalent(
            season.GetAllListPlayers().Where(player => player.seasonGames >= 41).GroupBy(player => player.Position).Select(group => group.MaxBy(GetDefence).id),
            Holders(BasketballPlayer.TITLE_ALL_DEFENSE_TEAM).Select(player => player.id),
            strict: true);
        Assert.Equal(season.RoyPlayerId, Assert.Single(Holders(BasketballPlayer.TITLE_ROOKIE_YEAR)).id);

        PlayTo(82);
        Assert.Equal(season.ListTeamsStats.Max(stats => stats.wins), season.getTeamStatsById(season.CoachYearTeamId).wins);

        static double GetDefence(BasketballPlayer player) =>
            (player.SeasonBlocks + player.SeasonSteals + player.GetSeasonRebounds() / 3.0) / player.seasonGames + player.DefenseRating / 30.0;

        void PlayTo(int day) => league.PlayUntil(() => season.currentDay == day);

        List<BasketballPlayer> Holders(int title) => season.GetAllListPlayers().FindAll(player => player.ListSeasonTitles?.Contains(title) == true);

        List<BasketballPlayer> Best(Func<BasketballPlayer, double> figure, int fewestGames) =>
            [season.GetAllListPlayers().Where(player => player.seasonGames >= fewestGames).MaxBy(figure)];
    }

    [Theory]
    [InlineData(55, 50, true, BasketballStatsEngine.AdviceType.IMPORTANCE_LOW)]
    [InlineData(55, 99, true, BasketballStatsEngine.AdviceType.IMPORTANCE_HIGH)]
    [InlineData(80, 99, false, BasketballStatsEngine.AdviceType.IMPORTANCE_OPTIMIZATION)]
    [InlineData(74, 50, false, BasketballStatsEngine.AdviceType.IMPORTANCE_HIGH)]
    public void ACoachSeesHisDefenceThroughHisSkillAndMood(int defense, int skill, bool isPositive, BasketballStatsEngine.AdviceType advice)
    {
        var team = new BasketballTeam { ListPlayers = [new() { DefenseRating = defense }, new() { DefenseRating = 0 }] };
        Assert.Equal(advice, BasketballStatsEngine.GetDefenseTeamLevel(team, skill, isPositive));
    }
}
