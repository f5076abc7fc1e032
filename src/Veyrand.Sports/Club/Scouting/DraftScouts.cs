/*
 * Keeps track of who holds the three draft posts and who waits to be hired. Giving a scout a post
 * takes him out of the available list, and retiring him sets the post to null. A season's end
 * touches the holders of posts, not the scouts for hire.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>The draft staff's three posts and the scouts who could be hired for them.</summary>
[Stored]
public class DraftScouts
{
    public List<DraftScout> ListAvailableScouts = [];
    public DraftScout LeaderScout;
    public DraftScout PitchingScout;
    public DraftScout BattingScout;

    public enum ScoutType
    {
        LEADER = 0,
        PITCHING = 1,
        BATTING = 2,
    }

    /// <summary>
    /// The order must match the values of ScoutType, because GetScoutJob casts an index to it. Each
    /// read builds a new list, so a post can be emptied while OnSeasonEnds loops.
    /// </summary>
    private List<DraftScout> Posts => [LeaderScout, PitchingScout, BattingScout];

    /// <summary>
    /// The previous holder is overwritten and does not return to the available list. A null scout
    /// empties the post.
    /// </summary>
    public void SetScoutAtJob(DraftScout scout, ScoutType type)
    {
        (type == ScoutType.LEADER ? ref LeaderScout : ref type == ScoutType.PITCHING ? ref PitchingScout : ref BattingScout) = scout;
        ListAvailableScouts.Remove(scout);
    }

    public void SetNewLeader(DraftScout scout) => SetScoutAtJob(scout, ScoutType.LEADER);

    public void SetNewPitchingScout(DraftScout scout) => SetScoutAtJob(scout, ScoutType.PITCHING);

    public void SetNewBattingScout(DraftScout scout) => SetScoutAtJob(scout, ScoutType.BATTING);

    public void OnSeasonEnds(IPostmanEngine postmanEngine) => Posts.ForEach(scout => OnSeasonEndForScout(scout, postmanEngine));

    public void OnSeasonEndForScout(DraftScout scout, IPostmanEngine postmanEngine)
    {
        scout?.OnSeasonEnds();
        if (scout is { WantsToRetire: true })
        {
            postmanEngine.SendScoutRetiringMessage(scout.Name, scout.Age);
            RetireDraftScout(scout);
        }
    }

    public void RetireDraftScout(DraftScout scout)
    {
        if (GetScoutJob(scout) is { } job)
        {
            SetScoutAtJob(null, job);
        }
    }

    public DraftScout GetScoutByName(string name) => Posts.Find(scout => scout != null && scout.Name == name);

    public DraftScout GetScoutById(string id) => Posts.Find(scout => scout != null && scout.Id == id);

    /// <summary>
    /// Null is ruled out first, since IndexOf would otherwise match an empty post and report a job.
    /// </summary>
    public ScoutType? GetScoutJob(DraftScout scout) => scout != null && Posts.IndexOf(scout) is >= 0 and var post ? (ScoutType)post : null;

    public bool HasMissingScout() => Posts.Contains(null);

    /// <summary>
    /// When the post drawn is empty, nobody gets the title and null is returned.
    /// </summary>
    public DraftScout AddScoutOfYearTitle()
    {
        var scout = RandomExtension.RollD100() switch
        {
            < 33 => PitchingScout,
            < 66 => BattingScout,
            _ => LeaderScout,
        };
        scout?.AddTitle(DraftScout.TITLE_SCOUT_YEAR);
        return scout;
    }

    /// <summary>
    /// A leader with skill 87 adds 8; without a leader nothing is added.
    /// </summary>
    public int GetScoutTotalSkill(int baseSkill) => baseSkill + (LeaderScout?.LeaderSkill ?? 0) / 10;
}
