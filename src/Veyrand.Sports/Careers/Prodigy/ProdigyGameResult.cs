/*
 * Keeps the score by home and visiting side, so the winner follows from WasProdigyHome.
 */
namespace Veyrand.Sports.Careers;

/// <summary>How the prodigy's last game went.</summary>
public class ProdigyGameResult
{
    public bool WasProdigyHome;
    public string OpponentTeamName;
    public int HomeScore;
    public int VisitorScore;
    public string ProdigyScoringLine;
    public int GameScore;
    public int ProdigyPointsReward;
    public int ProdigySkillsReward;

    /// <summary>
    /// A tie is a win for neither side.
    /// </summary>
    public bool HasPlayerWon() => WasProdigyHome ? HomeScore > VisitorScore : VisitorScore > HomeScore;
}
