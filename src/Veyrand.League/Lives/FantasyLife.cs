using Veyrand.Sports.Careers;
using Veyrand.Sports.Press;

namespace Veyrand.League.Lives;

/// <summary>A coach who plays the fantasy league beside his own. He picks whoever hurt his own club most the day before.</summary>
internal sealed class FantasyLife : Life
{
    private const int DaysOfAReport = 20;

    internal override int SavedTrainingPoints => FantasyEngine.EntryFee;

    private static FantasyEngine Fantasy => FantasyEngine.GetInstance();

    private bool IsPlaying => Fantasy.HasPaidEntryFee() && Season is { isPreseason: false, IsInPlayoffs: false };

    internal override void Begin()
    {
        Tell($"You are {Team.coachName} and coach {Name(Team)}. In the fantasy league you pick whoever hurt you most the day before.");
        StartSeason();
    }

    internal override void StartSeason() => Fantasy.InitIfNeeded(Season.GetAllTeams(), Team.id);

    internal override void StartDay()
    {
        // Leagues that were stored before their first day have come without it.
        StartSeason();
        if (!Season.isPreseason && !Season.IsInPlayoffs && Fantasy.PayEntryFee(Team))
        {
            var rivals = Fantasy.GetListTeamIds().Where(id => id != Team.id).Select(id => Season.getTeamById(id).coachName);
            Tell($"You pay the fee of the fantasy league and play against {List(rivals)}.");
        }

        if (IsPlaying)
        {
            var own = Fantasy.GetFantasyTeamById(Team.id);
            var yesterday = Season.GetYesterdayGameDay()?.GetGameScoreByTeamId(Team.id);
            var opponents = yesterday?.GetTeamStats(yesterday.homeTeamId == Team.id ? yesterday.visitorTeamId : yesterday.homeTeamId) ?? [];
            var scorers = opponents.Where(line => own.CanPickPlayer(line.Key)).OrderByDescending(line => line.Value.PointsMade);
            if (scorers.FirstOrDefault().Key is { } scorer)
            {
                Fantasy.AddPickToTeam(Season.currentDay, Season.currentDay, Team.id, scorer, isAi: false);
            }
        }
    }

    internal override void EndDay()
    {
        if (IsPlaying && Season.currentDay % DaysOfAReport == 0)
        {
            var own = Fantasy.GetFantasyTeamById(Team.id);
            var (day, score) = own.MapDayAndScore.Where(entry => entry.Key >= Season.currentDay - DaysOfAReport).MaxBy(entry => entry.Value);
            var ranking = Fantasy.GetListTeams().OrderByDescending(team => team.Points).ToList();
            var best = ranking.First(team => team != own);
            var lead = own.Points - best.Points;
            TellToday($"Your best pick of late was {Season.GetPlayerById(own.GetPickedPlayerIdForDay(day))?.name} with {score} points. "
                + $"You have {own.Points} and are number {ranking.IndexOf(own) + 1} of {ranking.Count}, "
                + $"{Math.Abs(lead)} {(lead < 0 ? "behind" : "ahead of")} {Season.getTeamById(best.TeamId).coachName}.");
        }

        TellLetters(BasePostmanEngine.FANTASY_TAG);
    }

    internal override void EndSeason() => TellSeason();
}
