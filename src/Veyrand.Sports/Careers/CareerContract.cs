using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The contract of a player who comes to a team as a gift.</summary>
internal static class CareerContract
{
    public static SportsContract ForTwoSeasons() => new(2, 0, isExtension: false, isMinorTeam: false);
}
