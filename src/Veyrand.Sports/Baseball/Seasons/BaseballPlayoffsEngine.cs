/*
 * Runs the post-season as rounds whose team ids sit in lists on the season, where each two
 * neighbours form a series. StartPlayoffs fills the first two lists and schedules the opening day.
 * After that, each call of CheckIfPlayoffsDayIsNeeded either adds a day for the series still open
 * or moves the winners into the next list and the season to its next step. The order of ids in a
 * list is therefore the bracket itself, and shuffling a list is what draws the pairs.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>The post-season: a wild-card day for four, then a best-of-five round and two best-of-seven rounds, paired at random.</summary>
public static class BaseballPlayoffsEngine
{
    internal const int LongSeriesWins = 4;

    private const int ShortSeriesWins = 3;
    private const int WildcardTeams = 4;

    public static void StartPlayoffs(BaseballSeason season)
    {
        var standings = season.GetStandings();
        season.listPlayoffsTeamIds.Clear();
        foreach (var conference in BaseballSeason.Conferences)
        {
            GetBestTeamsInConference(standings, conference, out var first, out var second);
            season.listPlayoffsTeamIds.AddRange(first.id, second.id);
        }

        season.listPlayoffsTeamIds.Shuffle();
        // Built after the conference list, which it excludes: the four teams with the most wins
        // among the rest, whatever their conference. Teams level on wins keep the order of
        // getListTeamIds, as the sort is stable.
        season.listPlayoffsWildcardTeamIds =
            [
                .. season.getListTeamIds()
                    .Except(season.listPlayoffsTeamIds)
                    .OrderByDescending(teamId => season.getTeamStatsById(teamId).wins)
                    .Take(WildcardTeams),
            ];
        season.listPlayoffsWildcardTeamIds.Shuffle();
        GenerateGameDaysForPlayoffs(season);
    }

    public static void GetBestTeamsInConference(List<BaseballTeam> listSortedTeams, int conference, out BaseballTeam firstTeam, out BaseballTeam secondTeam)
    {
        // FindAll keeps the order of the list, so it must come sorted best first, with at least
        // two teams in the conference, or the indexing throws.
        var teams = listSortedTeams.FindAll(team => team.conference == conference);
        (firstTeam, secondTeam) = (teams[0], teams[1]);
    }

    public static void GenerateGameDaysForPlayoffs(BaseballSeason season)
    {
        if (season.CurrentPlayoffsStep == BaseballSeason.PlayoffsStep.Wildcard)
        {
            ScheduleOpenSeries(season);
        }
        else
        {
            CheckIfPlayoffsDayIsNeeded(season);
        }
    }

    /// <summary>Schedules the next day; a round that needs no more games hands its winners on at once.</summary>
    public static void CheckIfPlayoffsDayIsNeeded(BaseballSeason season)
    {
        // The wild-card round closes by the day counter, not by looking for open series; before
        // day 2 neither this branch nor the loop below does anything.
        if (season.CurrentPlayoffsStep == BaseballSeason.PlayoffsStep.Wildcard && season.playoffsDay >= 2)
        {
            AddTeamForNextPlayoffsRound(season);
            season.StartNextPlayoffsStep();
        }

        // The condition itself does the scheduling: ScheduleOpenSeries stores a day and returns
        // true, which ends the loop. When it returns false the round is over, and the next turn
        // tries the new round, so its first day is made within the same call.
        while (season.CurrentPlayoffsStep is >= BaseballSeason.PlayoffsStep.FirstRound and <= BaseballSeason.PlayoffsStep.Finale && !ScheduleOpenSeries(season))
        {
            if (season.CurrentPlayoffsStep == BaseballSeason.PlayoffsStep.Finale)
            {
                season.FinishPlayoffs();
            }
            else
            {
                AddTeamForNextPlayoffsRound(season);
            }

            season.StartNextPlayoffsStep();
        }
    }

    public static void AddTeamForNextPlayoffsRound(BaseballSeason season)
    {
        // The step is capped at the second round, the last one that has a round to feed, so step +
        // 1 never goes past the finale.
        var step = (BaseballSeason.PlayoffsStep)Math.Min((int)season.CurrentPlayoffsStep, (int)BaseballSeason.PlayoffsStep.SecondRound);
        var (round, nextRound) = (GetRound(season, step).TeamIds, GetRound(season, step + 1).TeamIds);
        // The first-round list already holds the conference teams, so they are copied aside before
        // Advance fills that list and added back after it. With three conferences, 4 wild-card
        // teams send 2 winners to join 6, which makes 8, then 4, then 2.
        List<string> waiting = step == BaseballSeason.PlayoffsStep.Wildcard ? [.. nextRound] : [];
        PlayoffsBracket.Advance(season, round, nextRound, round.Count / 2);
        nextRound.AddRange(waiting);
        nextRound.Shuffle();
    }

    /// <summary>Adds a game of an undecided series to the day, which is made when there is none yet.</summary>
    public static BaseballGameDay CreatePlayoffsSeriesGameIfNeeded(
        BaseballSeason season, string firstTeamId, string secondTeamId, int winsRequired, BaseballGameDay gameDay)
    {
        if (PlayoffsBracket.CreateSeriesGame<BaseballGameScore>(season, firstTeamId, secondTeamId, winsRequired) is { } game)
        {
            (gameDay ??= new BaseballGameDay()).addGameScore(game);
        }

        return gameDay;
    }

    public static void GeneratePlayoffsFinale(BaseballSeason season)
    {
        var gameDay = new BaseballGameDay();
        gameDay.ScheduleGame(season.listPlayoffsFinaleTeamIds[0], season.listPlayoffsFinaleTeamIds[1]);
        season.AddNewGameDay(gameDay);
    }

    /// <summary>
    /// The day stays null until some series needs a game, so null means that the round is decided;
    /// an empty list of teams gives the same answer. The ids must be even in number, since pair[1]
    /// is read for each chunk.
    /// </summary>
    private static bool ScheduleOpenSeries(BaseballSeason season)
    {
        var (teamIds, winsRequired) = GetRound(season, season.CurrentPlayoffsStep);
        var gameDay = teamIds.Chunk(2)
            .Aggregate((BaseballGameDay)null, (day, pair) => CreatePlayoffsSeriesGameIfNeeded(season, pair[0], pair[1], winsRequired, day));
        if (gameDay != null)
        {
            season.AddNewGameDay(gameDay);
        }

        return gameDay != null;
    }

    /// <summary>
    /// Returns the season's own lists, not copies, so what AddTeamForNextPlayoffsRound adds to them
    /// changes the season.
    /// </summary>
    private static (List<string> TeamIds, int WinsRequired) GetRound(BaseballSeason season, BaseballSeason.PlayoffsStep step) => step switch
    {
        BaseballSeason.PlayoffsStep.Wildcard => (season.listPlayoffsWildcardTeamIds, 1),
        BaseballSeason.PlayoffsStep.FirstRound => (season.listPlayoffsTeamIds, ShortSeriesWins),
        BaseballSeason.PlayoffsStep.SecondRound => (season.listPlayoffsSecondRoundTeamIds, LongSeriesWins),
        _ => (season.listPlayoffsFinaleTeamIds, LongSeriesWins),
    };
}
