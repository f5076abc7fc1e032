/*
 * Keeps a rival's record without any players. OnGamePlayed adds to the wins or losses, and
 * UpgradeTeamAfterSeason clears both and draws a new coach skill.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>A rival of the farm team: a name, a record and the skill of its coach.</summary>
public class AiMinorTeam
{
    public string Id;
    public string Name;
    public string City;
    public string Color;
    public string Logo;
    public string CoachName;
    public int Wins;
    public int Loses;
    public string Streak = "/";
    public int CoachSkill;

    public AiMinorTeam()
        : this(RandomExtension.GenerateShortId())
    {
    }

    /// <summary>
    /// Lets the caller set the id; the public constructor comes through here with a random one.
    /// </summary>
    internal AiMinorTeam(string id) => Id = id;

    /// <summary>
    /// The skill can be negative, so a coach may also count against his team.
    /// </summary>
    public void GenerateCoachSkill() => CoachSkill = RandomExtension.NextInt(-10, 10);

    public void OnGamePlayed(bool isWin)
    {
        Wins += isWin ? 1 : 0;
        Loses += isWin ? 0 : 1;
    }

    /// <summary>
    /// Name, city and id stay, so the same rival returns with an empty record.
    /// </summary>
    public void UpgradeTeamAfterSeason()
    {
        Wins = 0;
        Loses = 0;
        GenerateCoachSkill();
    }

    public double GetWinPercentage() => Ratio.Of(Wins, Wins + Loses);

    public string GetTeamName() => "The " + City + " " + Name;
}
