/*
 * Seeds the playoffs and schedules them one day at a time. StartPlayoffs fills the first round,
 * and CheckIfPlayoffsDayIsNeeded then adds the games still needed or moves on. Each round is a
 * list of team ids on the season in which neighbours play each other, so the order of a list is
 * the bracket.
 */
using Veyrand.Sports.Common;
using static Veyrand.Sports.Football.FootballSeason;

namespace Veyrand.Sports.Football;

/// <summary>The football playoffs: four teams of each conference, three rounds of single games.</summary>
public static class FootballPlayoffsEngine
{
    private const int TeamsPerConference = 4;

    public static void StartPlayoffs(FootballSeason season)
    {
        // The season's step must already be a round when this runs; otherwise the check at the end
        // adds no day.
        var standings = season.GetStandings();
        season.listPlayoffsTeamIds.Clear();
        foreach (var conference in (int[])[SportsTeam.CONFERENCE_WEST, SportsTeam.CONFERENCE_EAST])
        {
            season.listPlayoffsTeamIds.AddRange(PlayoffsBracket.Seed(GetBestTeamsInConference(standings, conference)));
        }

        CheckIfPlayoffsDayIsNeeded(season);
    }

    /// <summary>
    /// Needs the teams sorted best first, and throws if the conference has fewer than four.
    /// </summary>
    public static List<FootballTeam> GetBestTeamsInConference(List<FootballTeam> sortedTeams, int conference) =>
        sortedTeams.FindAll(team => team.conference == conference)[..TeamsPerConference];

    /// <summary>Adds the next day of games; when a round is decided, moves on to the next or ends the playoffs.</summary>
    public static void CheckIfPlayoffsDayIsNeeded(FootballSeason season)
    {
        if (season.CurrentPlayoffsStep is PlayoffsStep.None or PlayoffsStep.Finished)
        {
            return;
        }

        // Stays null unless some pair still needs a game, which is how a decided round is
        // recognised.
        FootballGameDay gameDay = null;
        foreach (var pair in GetRound(season, season.CurrentPlayoffsStep).Chunk(2))
        {
            gameDay = CreatePlayoffsSeriesGameIfNeeded(season, pair[0], pair[1], 1, gameDay);
        }

        if (gameDay != null)
        {
            season.AddNewGameDay(gameDay);
        }
        else if (season.CurrentPlayoffsStep == PlayoffsStep.Finale)
        {
            season.StartNextPlayoffsStep();
            season.FinishPlayoffs();
        }
        else
        {
            // Must come before the step changes, since it reads the current round and fills the
            // one after it.
            AddTeamForNextPlayoffsRound(season);
            season.StartNextPlayoffsStep();
            // Runs again for the new round, so that its first day is added at once.
            CheckIfPlayoffsDayIsNeeded(season);
        }
    }

    public static FootballGameDay CreatePlayoffsSeriesGameIfNeeded(
        FootballSeason season, string firstId, string secondId, int winsRequired, FootballGameDay gameDay)
    {
        if (PlayoffsBracket.CreateSeriesGame<FootballGameScore>(season, firstId, secondId, winsRequired) is { } game)
        {
            (gameDay ??= new()).addGameScore(game);
        }

        return gameDay;
    }

    /// <summary>
    /// Halves the field, so a round of 8 passes on 4. Not for the finale, because the step after it
    /// maps to the finale's own list.
    /// </summary>
    public static void AddTeamForNextPlayoffsRound(FootballSeason season)
    {
        var round = GetRound(season, season.CurrentPlayoffsStep);
        PlayoffsBracket.Advance(season, round, GetRound(season, season.CurrentPlayoffsStep + 1), round.Count / 2);
    }

    private static List<string> GetRound(FootballSeason season, PlayoffsStep step) => step switch
    {
        PlayoffsStep.FirstRound => season.listPlayoffsTeamIds,
        PlayoffsStep.SecondRound => season.listPlayoffsSecondRoundTeamIds,
        _ => season.listPlayoffsFinaleTeamIds,
    };
}
