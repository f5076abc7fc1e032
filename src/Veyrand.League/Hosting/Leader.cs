using Veyrand.Sports.Common;

namespace Veyrand.League.Hosting;

/// <summary>The league's best in one statistic.</summary>
public sealed record Leader(string Category, SportsPlayer Player, SportsTeam Team, string Value)
{
    public string[] ToRow() => [Category, Player.name, Team.ToString(), Value];
}
