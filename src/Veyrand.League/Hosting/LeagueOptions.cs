using Veyrand.Core.Foundation;
using Veyrand.League.Lives;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.League.Hosting;

/// <summary>Which league to open. Without a folder it lives in memory only.</summary>
public sealed record LeagueOptions(DataContainer.GameType Sport)
{
    /// <summary>Null draws one, or takes that of the stored league.</summary>
    public int? Seed { get; init; }

    public string? DataFolder { get; init; }

    /// <summary>The switches of a new league.</summary>
    public SeasonConfig Config { get; init; } = new();

    /// <summary>The clubs of a new basketball league that are not made up, by city.</summary>
    public Dictionary<string, BasketCustomRosterDataTeam>? Clubs { get; init; }

    /// <summary>What kind of league that makes, in the user's words. A stored league of another kind is refused; an empty text takes any.</summary>
    public string Kind { get; init; } = "";

    /// <summary>Whose life the league is about; null when the computer manages it all.</summary>
    public Life? Life { get; init; }
}
