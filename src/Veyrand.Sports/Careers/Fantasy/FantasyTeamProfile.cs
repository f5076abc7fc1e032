/*
 * Keeps one team's fantasy season: the pick and score of each day and a running total. A day's
 * score enters through AddScoreForDay, which also marks that day's pick as used, so that
 * CanPickPlayer refuses him until the list is reset. OnSeasonEnd stores the total as last
 * season's, then clears picks and scores.
 */
namespace Veyrand.Sports.Careers;

/// <summary>One coach's picks and points in the fantasy league.</summary>
public class FantasyTeamProfile
{
    public string TeamId;
    public int LastSeasonPoints;
    public int Points;
    public Dictionary<int, string> MapDayAndPlayerId = [];
    public Dictionary<int, int> MapDayAndScore = [];
    public List<string> ListAlreadyPickedPlayers = [];

    public FantasyTeamProfile()
    {
    }

    public FantasyTeamProfile(string teamId) => TeamId = teamId;

    public string GetPickedPlayerIdForDay(int day) => MapDayAndPlayerId.GetValueOrDefault(day);

    public void OnPlayersLockedReset() => ListAlreadyPickedPlayers = [];

    /// <summary>
    /// A null list gives false, because null == false does not hold, so nobody can be picked then.
    /// </summary>
    public bool CanPickPlayer(string playerId) => ListAlreadyPickedPlayers?.Contains(playerId) == false;

    public void AddScore(int score) => Points += score;

    /// <summary>
    /// Call it once for a day, with the pick already in MapDayAndPlayerId: a second call adds to
    /// Points again but replaces the day's score.
    /// </summary>
    public void AddScoreForDay(int day, int score)
    {
        AddScore(score);
        MapDayAndScore[day] = score;
        if (GetPickedPlayerIdForDay(day) is { } pick)
        {
            ListAlreadyPickedPlayers.Add(pick);
        }
    }

    public int GetScoreForDay(int day) => MapDayAndScore.GetValueOrDefault(day);

    public void OnSeasonEnd()
    {
        LastSeasonPoints = Points;
        Points = 0;
        MapDayAndPlayerId = [];
        MapDayAndScore = [];
        OnPlayersLockedReset();
    }
}
