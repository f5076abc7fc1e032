using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>The holder of the running baseball league and of the game being played.</summary>
public class BaseballDataContainer : LeagueDataContainer<BaseballSeason, BaseballGame>
{
    public static BaseballDataContainer Instance { get; } = new();
}
