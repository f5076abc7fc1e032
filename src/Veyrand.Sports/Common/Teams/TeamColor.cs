using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A colour with its name; in the world cup, a country with its colour.</summary>
public class TeamColor
{
    [MustBeSet]
    public string name;

    [MustBeSet]
    public string code;

    public override string ToString() => "TeamColor [name=" + name + ", code=" + code + "]";
}
