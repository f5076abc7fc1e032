/*
 * Keeps one coach for each of four jobs and a list of coaches for hire. Hiring and retiring both
 * end in SetScoutAtJob, which alone writes the job properties; a null coach means the job is
 * vacant. Lookups go through GetCoachByType, and FindJob does the reverse. At the end of a season
 * each job's coach is updated and, if retiring, announced and removed.
 */
using Veyrand.Sports.Club;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

/// <summary>The four coaching jobs of a baseball club, and the coaches it can hire.</summary>
public class BaseballCoaches
{
    /// <summary>
    /// Decides which coach or job a lookup finds first when several match. It differs from the
    /// enum's order, which RetireCoach uses: here PITCHING comes before BATTING.
    /// </summary>
    private static readonly CoachType[] searchOrder = [CoachType.LEADER, CoachType.PITCHING, CoachType.BATTING, CoachType.DEFENSE];

    /// <summary>A job on the staff.</summary>
    public enum CoachType
    {
        LEADER,
        BATTING,
        PITCHING,
        DEFENSE,
    }

    public MinorCoach LeaderCoach { get; private set; }

    public MinorCoach BattingCoach { get; private set; }

    public MinorCoach PitchingCoach { get; private set; }

    public MinorCoach DefenseCoach { get; private set; }

    public List<MinorCoach> ListAvailableCoaches { get; set; } = [];

    /// <summary>
    /// Taking the job also takes the coach off the list for hire. The previous holder is
    /// overwritten and not put back on that list. RetireCoach passes null to vacate a job.
    /// </summary>
    public void SetScoutAtJob(MinorCoach coach, CoachType job)
    {
        ListAvailableCoaches.Remove(coach);
        // The discard is there because a switch expression must yield a value; the assignments do
        // the work.
        _ = job switch
        {
            CoachType.LEADER => LeaderCoach = coach,
            CoachType.PITCHING => PitchingCoach = coach,
            CoachType.DEFENSE => DefenseCoach = coach,
            _ => BattingCoach = coach,
        };
    }

    public void SetNewLeader(MinorCoach coach) => SetScoutAtJob(coach, CoachType.LEADER);

    public void SetNewBattingCoach(MinorCoach coach) => SetScoutAtJob(coach, CoachType.BATTING);

    public void SetNewPitchingCoach(MinorCoach coach) => SetScoutAtJob(coach, CoachType.PITCHING);

    public void SetNewDefenseCoach(MinorCoach coach) => SetScoutAtJob(coach, CoachType.DEFENSE);

    public void OnSeasonEnds(IPostmanEngine postmanEngine)
    {
        foreach (var job in Enum.GetValues<CoachType>())
        {
            OnSeasonEndForCoach(GetCoachByType(job), postmanEngine);
        }
    }

    /// <summary>
    /// A vacant job is passed over. OnSeasonFinished runs before the retirement check, so the check
    /// sees the coach after the season's update.
    /// </summary>
    public void OnSeasonEndForCoach(MinorCoach coach, IPostmanEngine postmanEngine)
    {
        coach?.OnSeasonFinished();
        if (coach?.IsRetiring() == true)
        {
            postmanEngine.SendCoachRetireMessage(coach);
            RetireCoach(coach);
        }
    }

    public void RetireCoach(MinorCoach coach)
    {
        if (FindJob(coach, Enum.GetValues<CoachType>()) is { } job)
        {
            SetScoutAtJob(null, job);
        }
    }

    public MinorCoach GetCoachByName(string name) => searchOrder.Select(GetCoachByType).FirstOrDefault(coach => coach != null && coach.Name == name);

    public CoachType? GetCoachJob(MinorCoach coach) => FindJob(coach, searchOrder);

    public MinorCoach GetCoachByType(CoachType job) => job switch
    {
        CoachType.LEADER => LeaderCoach,
        CoachType.BATTING => BattingCoach,
        CoachType.PITCHING => PitchingCoach,
        CoachType.DEFENSE => DefenseCoach,
        _ => null,
    };

    public bool HasMissingCoach() => searchOrder.Any(job => GetCoachByType(job) == null);

    public int GetTotalSkill(int baseSkill) => baseSkill + (LeaderCoach?.CoachingBonus ?? 0);

    /// <summary>
    /// The cast to a nullable is essential: LEADER is 0, so without it FirstOrDefault would report
    /// LEADER when no job matches. Jobs are matched by reference, so an equal but separate object
    /// is not found.
    /// </summary>
    private CoachType? FindJob(MinorCoach coach, CoachType[] jobs) =>
        coach == null ? null : jobs.Where(job => ReferenceEquals(GetCoachByType(job), coach)).Cast<CoachType?>().FirstOrDefault();
}
