using Veyrand.Sports.Baseball;
using Veyrand.Sports.Club;
using Accuracy = Veyrand.Sports.Club.ScoutingReport.ScoutingReportAccuracy;

namespace Veyrand.League.Coaching;

/// <summary>Baseball's scouts abroad, and the prospect whom they find for the spring.</summary>
internal sealed partial class ClubCoach
{
    private async Task ScoutAbroad()
    {
        if (Season is not BaseballSeason season)
        {
            return;
        }

        var scouting = ScoutingEngine.GetInstance();
        var scouts = scouting.GetListScouts() ?? [];
        foreach (var scout in scouts.FindAll(scout => scout.IsWaitingADecision))
        {
            // The better the first impression, the longer the look.
            await scouting.SetScoutingDecision(
                scout,
                scout.ScoutedPlayerBaseRating >= scouting.ScoutingMetadata.ScoutSkillHighThreshold ? Accuracy.HIGH
                    : scout.ScoutedPlayerBaseRating >= scouting.ScoutingMetadata.ScoutSkillMediumThreshold ? Accuracy.MEDIUM
                    : Accuracy.LOW);
        }

        if (!season.IsInternationalPickDay())
        {
            return;
        }

        var best = scouting.GetListAvailableProspects()
            .Select(prospect => (Prospect: prospect, Report: scouting.GetReportForProspect(prospect)))
            .Where(entry => entry.Report != null)
            .OrderByDescending(entry => entry.Report.Rating)
            .FirstOrDefault();
        season.OnInternationalPickDone((BaseballTeam)Team, best.Prospect, scouting.ScoutingMetadata);
        await scouting.CloseScoutingSeason(best.Prospect == null ? null : scouts.Find(scout => scout.Id == best.Report.ScoutId));
        if (best.Prospect != null)
        {
            Note("Signed from abroad", $"{best.Prospect.name} ({best.Prospect.OriginCity})");
        }
    }
}
