using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    /// <summary>The conferences in the order in which their places and titles are given out.</summary>
    internal static readonly int[] Conferences = [SportsTeam.CONFERENCE_WEST, SportsTeam.CONFERENCE_CENTRAL, SportsTeam.CONFERENCE_EAST];

    private const int MostWinsOfAFiredCoach = 34;

    /// <summary>The clubs by conference, best first.</summary>
    public override List<BaseballTeam> GetStandings() => new StandingsCalculator<BaseballTeam>(ListTeams, ListTeamsStats).listTeams;

    public void startPlayoffs()
    {
        SetDraftOrder();
        YearHistory = BaseballSeasonHistory.Of(this);
        Logger.Log("Starting the Playoffs");
        arePlayoffsFinished = false;
        playoffsChampionTeamId = null;
        seasonType = SEASON_TYPE_PLAYOFFS;
        playoffsDay = 1;
        currentPlayoffsStep = 1;
        CurrentPlayoffsStep = PlayoffsStep.Wildcard;
        BaseballPlayoffsEngine.StartPlayoffs(this);
    }

    public void SetDraftOrder() => SeasonRules.SetDraftOrder(this);

    public void StartNextPlayoffsStep()
    {
        currentPlayoffsStep++;
        CurrentPlayoffsStep++;
    }

    public void FinishPlayoffs()
    {
        Logger.Log("Finishing playoffs");
        var hasFirstWon = getTeamStatsById(listPlayoffsFinaleTeamIds[0]).playoffsWins == BaseballPlayoffsEngine.LongSeriesWins;
        playoffsChampionTeamId = listPlayoffsFinaleTeamIds[hasFirstWon ? 0 : 1];
        arePlayoffsFinished = true;
    }

    public void AddTeamTitlesAtSeasonEnd(SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        GetStandings().DistinctBy(team => team.conference).ToList().ForEach(leader => leader.addAwardTitle(SportsTeam.AWARD_CONFERENCE_CHAMPION));
        if (!IsHardMode())
        {
            // Whichever club repeats, the league shares its good fortune with the coach.
            var hasRepeated = GetBaseballTeamById(playoffsChampionTeamId)?.hasAward(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION) == true;
            coachTeam.addMoneyBonus(listPlayoffsTeamIds.Contains(coachTeam.id) ? BaseballGameConsts.MONEY_BONUS_FOR_PLAYOFFS : 0);
            coachTeam.addMoneyBonus(hasRepeated ? BaseballGameConsts.MONEY_BONUS_FOR_CUP : 0);
        }

        if (GetBaseballTeamById(playoffsChampionTeamId) is { } champion)
        {
            SeasonRules.CrownChampion(champion, coachTeam, postmanEngine);
        }
    }

    public void upgradeTeamsAfterSeason(bool fromSpringTraining)
    {
        // Taken once: the first club's roll-over already takes its figures out of the league's.
        var runsPerOut = BaseballStatsEngine.getAverageRunsPerOut(this);
        var leagueRa9 = BaseballStatsEngine.getAverageRuns9Average(this);
        foreach (var team in ListTeams)
        {
            var stats = getTeamStatsById(team.id);
            var isCoachFired = !fromSpringTraining && stats.wins <= MostWinsOfAFiredCoach && team.id != Data.getPlayerTeamId();
            if (!fromSpringTraining)
            {
                team.SaveSeasonWar(runsPerOut, leagueRa9);
            }

            team.upgradeTeamAfterSeason(reinitStatsForNewSeason: true, isCoachFired, fromSpringTraining);
            if (isCoachFired)
            {
                team.ChangeCoach(Data.GetListLastNames().Sample());
            }
            else if (!fromSpringTraining && stats.wins > daysInSeason / 2)
            {
                team.StopRebuilding();
            }

            stats.ReinitStats();
        }
    }

    public override bool IsPlayerWorthyOfTheHall(SportsPlayer player) => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR
        && (player.listTitles.Count(title => title == BaseballBatter.BATTER_TITLE_ALL_STAR) > 6
            || player.listTitles.Count(title => title == BaseballBatter.BATTER_TITLE_MVP) > 1
            || player.IsLegendary()
            || player.GetPlayerRating() >= GameConsts.HOF_RATING_THRESHOLD
            || player is BaseballPitcher { isStarter: true, CareerVorp: > GameConsts.HOF_VORP_THRESHOLD });

    /// <summary>Baseball's induction, and the one to call: for this team, once, with a letter if asked.</summary>
    public void addPlayerToHallOfFame(SportsTeam team, SportsPlayer player, IPostmanEngine postmanEngine, bool sendMessage)
    {
        if (addPlayerToHallOfFame(team.id, player) && sendMessage)
        {
            postmanEngine.sendHofMessage(team, player);
        }
    }

    /// <summary>Baseball's induction without a letter; false when he is in that hall already.</summary>
    public bool addPlayerToHallOfFame(string teamId, SportsPlayer player)
    {
        if (mapHallOfFame.GetValueOrDefault(teamId)?.Contains(player) == true)
        {
            return false;
        }

        AddPlayerToHallOfFame(teamId, player);
        return true;
    }

    public void retirePlayer(BaseballTeam team, SportsPlayer player, IPostmanEngine postmanEngine)
    {
        InductIfWorthy(team, player, postmanEngine, sendMessage: true);
        team.releasePlayer(player);
    }

    private void InductIfWorthy(BaseballTeam team, SportsPlayer player, IPostmanEngine postmanEngine, bool sendMessage)
    {
        if (team != null && IsPlayerWorthyOfTheHall(player))
        {
            addPlayerToHallOfFame(team, player, postmanEngine, sendMessage);
        }
    }
}
