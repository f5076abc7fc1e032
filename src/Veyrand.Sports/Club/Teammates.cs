using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>Draws among the people around a player.</summary>
internal static class Teammates
{
    /// <summary>Anybody of the group but the player himself; null when he is alone.</summary>
    public static SportsPlayer Draw(IEnumerable<SportsPlayer> group, SportsPlayer player) => group.Where(other => other.id != player.id).ToList().Sample();
}
