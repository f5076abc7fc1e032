using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Careers;

public class CareerScoreTests
{
    [Fact]
    public void A_coach_is_scored_by_the_history_of_his_team_and_not_by_this_season_s_wins()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var (season, team) = (league.Basketball, league.Team);
        team.ListPlayers.ForEach(player => player.playerLevel = 1);
        season.getTeamStatsById(team.id).wins = 7;

        AssertGains(
            () => season.GetCareerScore(team.id),
            0,
            (() => team.overallWins = 129, 12),
            (() => team.ListPlayers[0].playerLevel = SportsPlayer.PLAYER_LEVEL_ALL_STAR, 10),
            (() => season.listPlayoffsTeamIds.Add(team.id), 50),
            (() => team.listTeamTitles.Add(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION), 100),
            (() => team.listTeamTitles.Add(SportsTeam.AWARD_CONFERENCE_CHAMPION), 75),
            (() => team.listTeamTitles.Add(SportsTeam.AWARD_COACH_YEAR), 60),
            (() => (team.MvpCount, team.RookieYearCount, team.MipsCount) = (2, 1, 1), 160),
            (() => league.Stadium.ListAwards.AddRange([Stadium.AWARD_BEST_FOOD, Stadium.AWARD_BEST_BALLPARK]), 30));
    }

    [Fact]
    public void An_athlete_is_scored_by_level_sponsor_and_titles_and_the_hall_of_fame_counts_most()
    {
        using var league = StartCareer();
        var athlete = league.Athlete;
        athlete.playerLevel = 1;

        AssertGains(
            () => Engine.GetCareerScore(league.Basketball),
            100 + 10 * Career.GetAverageRating(),
            (() => (Career.SponsorId, Career.SponsorLevel) = (Engine.MyPlayerMetadata.ListSponsors[2].Id, 2), 120),
            (athlete.AddCupTitle, 50),
            (() => athlete.listTitles.Add(BasketballPlayer.TITLE_ALL_STAR), 100),
            (() => athlete.listTitles.Add(BasketballPlayer.TITLE_MVP), 200),
            (() => athlete.listTitles.Add(BasketballPlayer.TITLE_MVP), 1200));
    }

    private static void AssertGains(Func<int> getScore, int score, params (Action Happen, int Gain)[] steps)
    {
        Assert.Equal(score, getScore());
        foreach (var (happen, gain) in steps)
        {
            happen();
            score += gain;
            Assert.Equal(score, getScore());
        }
    }
}
