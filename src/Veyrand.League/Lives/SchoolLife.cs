using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Press;

namespace Veyrand.League.Lives;

/// <summary>A coach who leads a high-school team beside his club. He hires with half of his budget, and trains what his starters do worst.</summary>
internal sealed class SchoolLife : Life
{
    private const int Starters = 5;

    private static HighSchoolEngine Schools => HighSchoolEngine.GetInstance();

    private static HighSchoolSeason Cup => Schools.GetSeason();

    private static BasketballTeam School => Cup.GetCoachTeam<BasketballTeam>();

    internal override void Begin()
    {
        Schools.CreateSeason(Season);
        Tell($"You are {Team.coachName}, coach {Name(Team)}, and take over {Name(School)} as well.");
        StartSeason();
    }

    internal override void StartSeason()
    {
        TellLetters(BasePostmanEngine.HIGHSCHOOL_TAG);
        var team = Cup.CoachHighSchoolTeam;
        var hiring = (team.YearBudget + 1) / 2;
        Schools.SetBudget([0, team.YearBudget - hiring, hiring, 0]);
        Tell($"The school is on level {team.Level} of 5. It asks of you: {Schools.HighSchoolMetadatas.GetSeasonGoalById(team.SeasonGoalId).Description}");
        while (team.RemainingHirableFreeAgents > 0
            && Cup.ListFreeAgentsHighSchoolData.MaxBy(pupil => pupil.GetAverageRating()) is { } best
            && Cup.ListFreeAgents.Find(player => player.id == best.PlayerId) is { } newcomer
            && Schools.HireFreeAgent(newcomer))
        {
            Tell($"{newcomer.name}, {newcomer.age}, changes to your school; rating {best.GetAverageRating()}.");
        }
    }

    internal override void EndDay()
    {
        School.OrganizePositions();
        while (PickTraining() is var (player, pupil, rating)
            && pupil.GetUpgradePrice(rating, 1, Schools.HighSchoolMetadatas) <= Cup.CoachHighSchoolTeam.TrainingPoints)
        {
            Schools.TrainPlayer(rating, quantity: 1, pupil, player, isFree: false);
        }
    }

    internal override void EndSeason()
    {
        var stats = Cup.GetTeamStatsById(Cup.CoachTeamId);
        var games = Cup.GetListGameDays<BasketballGameDay>().Select(day => day.GetGameScoreByTeamId(Cup.CoachTeamId)).OfType<BasketballGameScore>().ToList();
        var count = stats.wins + stats.loses;
        Tell($"{Start(Name(School))} win {stats.wins} of {count} games: {string.Join(", ", games.Take(count).Select(Write))}.");
        if (games.Count > count)
        {
            Tell($"In the playoffs: {string.Join(", ", games.Skip(count).Select(Write))}.");
        }

        Tell($"{EndSentence(Cup.SeasonEndResultTitle)} {Cup.SeasonEndResultText}");
        if (Remember(Cup.SeasonEndMiscNewsText))
        {
            Tell($"{EndSentence(Cup.SeasonEndMiscNewsTitle)} {Cup.SeasonEndMiscNewsText}");
        }

        TellSeason();
    }

    private static string Write(BasketballGameScore game)
    {
        var isHome = game.homeTeamId == Cup.CoachTeamId;
        var (own, theirs) = isHome ? (game.getHomeTeamScore(), game.getVisitorTeamScore()) : (game.getVisitorTeamScore(), game.getHomeTeamScore());
        return $"{own}-{theirs} {Cup.GetTeamById<BasketballTeam>(isHome ? game.visitorTeamId : game.homeTeamId).city}";
    }

    /// <summary>The lowest of the starters' ratings, which is also the cheapest to raise.</summary>
    private static (BasketballPlayer Player, HighSchoolPlayer Pupil, int Rating)? PickTraining() =>
    (
        from player in School.ListPlayers.Take(Starters)
        let pupil = Cup.CoachHighSchoolTeam.GetPlayerByPlayerId(player.id)
        where pupil != null
        from rating in Enumerable.Range(0, HighSchoolPlayer.GetRatingsCountForGame())
        orderby pupil.GetRatingByIndex(rating)
        where pupil.GetRatingByIndex(rating) < HighSchoolPlayer.GetMaxRating()
        select ((BasketballPlayer, HighSchoolPlayer, int)?)(player, pupil, rating)).FirstOrDefault();
}
