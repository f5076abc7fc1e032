using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A coach whose long service the league remembers.</summary>
[Stored]
public class RetiredCoach : Npc
{
    public string TeamId;
    public int Wins;
    public int Losses;

    public RetiredCoach()
    {
    }

    public RetiredCoach(string id, string name, string teamId, int wins, int losses)
        : base(id)
    {
        Name = name;
        TeamId = teamId;
        Wins = wins;
        Losses = losses;
    }

    public double WinningPercentage => SportsTeamStats.GetShare(Wins, Losses);

    public string WinningPercentageFormatted => (int)(WinningPercentage * 100) + "%";

    public override string ToString() => Name;
}
