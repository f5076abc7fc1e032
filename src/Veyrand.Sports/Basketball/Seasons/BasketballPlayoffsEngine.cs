/*
 * Runs the playoffs as a list of team ids per round, in which neighbours play each other.
 * StartPlayoffs seeds both conferences into the wildcard round, and CheckIfPlayoffsDayIsNeeded
 * then adds at most one game day per call. When no series in the round needs a game, it fills the
 * next round, moves the season's step and looks again. The season calls it after each playoff day
 * that does not end the playoffs.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using static Veyrand.Sports.Basketball.BasketballSeason;

namespace Veyrand.Sports.Basketball;

/// <summary>Seeds the basketball playoffs and schedules their series day by day.</summary>
public static class BasketballPlayoffsEngine
{
    /// <summary>
    /// The season's step must already lie between Wildcard and Finale, or the last call here
    /// schedules nothing.
    /// </summary>
    public static void StartPlayoffs(BasketballSeason season)
    {
        var standings = season.GetStandings();
        season.listPlayoffsTeamIds.Clear();
        season.listPlayoffsTeamIds.AddRange(PlayoffsBracket.Seed(GetBestTeamsInConference(standings, SportsTeam.CONFERENCE_WEST)));
        season.listPlayoffsTeamIds.AddRange(PlayoffsBracket.Seed(GetBestTeamsInConference(standings, SportsTeam.CONFERENCE_EAST)));
        season.ListPlayoffsWildcardTeamIds.AddRange(season.listPlayoffsTeamIds);
        CheckIfPlayoffsDayIsNeeded(season);
    }

    /// <summary>
    /// The teams must come ranked best first, since the filter keeps their order and takes the
    /// first eight.
    /// </summary>
    public static List<BasketballTeam> GetBestTeamsInConference(List<BasketballTeam> sortedTeams, int conference) =>
        [.. sortedTeams.Where(team => team.conference == conference).Take(8)];

    /// <summary>Adds the next day of games; a round that needs none is closed, and after the final the playoffs are.</summary>
    public static void CheckIfPlayoffsDayIsNeeded(BasketballSeason season)
    {
        // Looping lets a new round get its first game day in the same call that closed the old
        // one.
        while (season.CurrentPlayoffsStep is >= PlayoffsStep.Wildcard and <= PlayoffsStep.Finale)
        {
            var step = season.CurrentPlayoffsStep;
            var winsRequired = season.IsCollegeMode() ? 1 : step == PlayoffsStep.Wildcard ? 3 : 4;
            BasketballGameDay day = null;
            foreach (var pair in GetRound(season, step).Chunk(2))
            {
                // The day is handed from pair to pair so that the games share it, and it stays
                // null until a series needs one. A round needs an even number of ids, as a lone
                // last id would make pair[1] throw.
                day = CreatePlayoffsSeriesGameIfNeeded(season, pair[0], pair[1], winsRequired, day);
            }

            if (day != null)
            {
                season.AddNewGameDay(day);
                // The step is left alone here, so the same round is checked again after this day
                // is played.
                return;
            }

            if (step != PlayoffsStep.Finale)
            {
                // Has to run before the step moves on, because it reads the current step to find
                // the round whose winners advance.
                AddTeamForNextPlayoffsRound(season);
            }

            season.StartNextPlayoffsStep();
            // Tests the saved step, since the season's own step has just changed.
            if (step == PlayoffsStep.Finale)
            {
                season.FinishPlayoffs(DataContainer.Instance.GetPlayer(), season.getTeamById(DataContainer.Instance.getPlayerTeamId()));
            }
        }
    }

    public static BasketballGameDay CreatePlayoffsSeriesGameIfNeeded(
        BasketballSeason season, string firstId, string secondId, int winsRequired, BasketballGameDay gameDay)
    {
        // A null score means that this series needs no further game, and the day is returned as it
        // came.
        if (PlayoffsBracket.CreateSeriesGame<BasketballGameScore>(season, firstId, secondId, winsRequired) is { } score)
        {
            (gameDay ??= new()).AddGameScore(score);
        }

        return gameDay;
    }

    public static void AddTeamForNextPlayoffsRound(BasketballSeason season)
    {
        // Steps past SecondRound are held there, so the finalists are the last list to be filled.
        // The shift halves the number of winners kept with each later step.
        var step = season.CurrentPlayoffsStep < PlayoffsStep.SecondRound ? season.CurrentPlayoffsStep : PlayoffsStep.SecondRound;
        PlayoffsBracket.Advance(season, GetRound(season, step), GetRound(season, step + 1), winnersKept: 16 >> (int)step);
    }

    /// <summary>
    /// Adds one game between the finalists without counting wins; the list must already hold two
    /// ids.
    /// </summary>
    public static void GeneratePlayoffsFinale(BasketballSeason season)
    {
        var day = new BasketballGameDay();
        day.AddGameScore(new BasketballGameScore { homeTeamId = season.listPlayoffsFinaleTeamIds[0], visitorTeamId = season.listPlayoffsFinaleTeamIds[1] });
        season.AddNewGameDay(day);
    }

    private static List<string> GetRound(BasketballSeason season, PlayoffsStep step) => step switch
    {
        PlayoffsStep.Wildcard => season.ListPlayoffsWildcardTeamIds,
        PlayoffsStep.FirstRound => season.ListPlayoffsFirstRoundTeamIds,
        PlayoffsStep.SecondRound => season.ListPlayoffsSecondRoundTeamIds,
        _ => season.listPlayoffsFinaleTeamIds,
    };
}
