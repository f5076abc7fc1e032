using Veyrand.Sports.Baseball;
using Veyrand.Sports.Club;
using Accuracy = Veyrand.Sports.Club.ScoutingReport.ScoutingReportAccuracy;

namespace Veyrand.League.Coaching;

/// <summary>The scouts who study the draft, and baseball's scouts abroad, who find a prospect for the spring.</summary>
internal sealed partial class ClubCoach
{
    /// <summary>One scout a year, until every post is taken.</summary>
    private void HireScout()
    {
        var scouting = ScoutingEngine.GetInstance();
        var staff = scouting.GetDraftScouts();
        DraftScouts.ScoutType? freePost =
            staff.LeaderScout == null ? DraftScouts.ScoutType.LEADER
            : staff.PitchingScout == null ? DraftScouts.ScoutType.PITCHING
            : staff.BattingScout == null ? DraftScouts.ScoutType.BATTING
            : null;
        var best = staff.ListAvailableScouts.FindAll(scout => scout.GetRecruitingPrice() <= Purse).MaxBy(scout => scout.GetOverallRating());
        if (freePost is { } post && best != null && Pay(best.GetRecruitingPrice(), "draft_scout"))
        {
            staff.SetScoutAtJob(best, post);
            scouting.SaveDraftScouts();
            Note("Hired as a scout", best.GetCompleteName());
        }
    }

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
