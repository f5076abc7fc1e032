/*
 * Carries the season from its last regular day into the next year. startPlayoffs resets the
 * playoff state and hands the season to FootballPlayoffsEngine; AdvancePlayoffs then counts the
 * days until the step is Finished, when FinishPlayoffs names the champion.
 * addTeamTitlesAtSeasonEnd reads that champion, so it has to come later. upgradeTeamsAfterSeason
 * reinitialises the stats that the standings and the champion are taken from, so it comes last.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>The playoffs, the titles and the turn of the year.</summary>
public partial class FootballSeason
{
    public const int MostWinsOfAFailedStrategy = 4;

    public void startPlayoffs()
    {
        SetDraftOrder();
        Logger.Log("Starting the Playoffs");
        (seasonType, arePlayoffsFinished, playoffsChampionTeamId) = (SEASON_TYPE_PLAYOFFS, false, null);
        (playoffsDay, currentPlayoffsStep, CurrentPlayoffsStep) = (1, 1, PlayoffsStep.FirstRound);
        // The engine receives this same season, so the state above must be reset before the call.
        FootballPlayoffsEngine.StartPlayoffs(this);
    }

    public void SetDraftOrder() => SeasonRules.SetDraftOrder(this);

    /// <summary>
    /// The enum moves first and the number copies it: FirstRound (1) becomes SecondRound, and both
    /// read 2.
    /// </summary>
    public void StartNextPlayoffsStep() => currentPlayoffsStep = (int)++CurrentPlayoffsStep;

    public void FinishPlayoffs()
    {
        Logger.Log("Finishing playoffs");
        // The sort is ascending and stable, so on equal wins the later finalist is taken; an empty
        // list of finalists throws.
        playoffsChampionTeamId = listPlayoffsFinaleTeamIds.OrderBy(teamId => getTeamStatsById(teamId).playoffsWins).Last();
        arePlayoffsFinished = true;
    }

    public void addTeamTitlesAtSeasonEnd(SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        // Standings run best first within a conference, so the first team kept for each conference
        // is its leader.
        foreach (var leader in GetStandings().DistinctBy(team => team.conference))
        {
            leader.addAwardTitle(SportsTeam.AWARD_CONFERENCE_CHAMPION);
        }

        var repeatAward = getTeamById(playoffsChampionTeamId) is { } champion ? SeasonRules.CrownChampion(champion, coachTeam, postmanEngine) : null;
        if (!IsHardMode() && !IsExtremeMode())
        {
            coachTeam.addMoneyBonus(listPlayoffsTeamIds.Contains(coachTeam.id) ? FootballGameConsts.MONEY_BONUS_FOR_PLAYOFFS : 0);
            coachTeam.addMoneyBonus(
                repeatAward == SportsTeam.AWARD_THIRD_TITLE && playoffsChampionTeamId == coachTeam.id ? FootballGameConsts.MONEY_BONUS_FOR_CUP : 0);
        }
    }

    public void upgradeTeamsAfterSeason(bool isPreseason)
    {
        foreach (var team in listTeams)
        {
            var stats = getTeamStatsById(team.id);
            // With 4 wins a computer team changes its strategy, with 5 it keeps it; the player's
            // team is never changed here.
            team.upgradeTeamAfterSeason(!isPreseason && stats.wins <= MostWinsOfAFailedStrategy && team.id != Data.getPlayerTeamId(), isPreseason);
            if (!isPreseason && stats.wins > daysInSeason / 2)
            {
                team.StopRebuilding();
            }

            // Comes after both tests above, which still need this year's wins.
            stats.ReinitStats();
        }
    }

    private void AdvancePlayoffs()
    {
        playoffsDay++;
        if (CurrentPlayoffsStep == PlayoffsStep.Finished && !arePlayoffsFinished)
        {
            FinishPlayoffs();
        }
        else
        {
            FootballPlayoffsEngine.CheckIfPlayoffsDayIsNeeded(this);
        }
    }
}
