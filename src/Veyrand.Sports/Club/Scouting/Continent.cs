using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Club;

/// <summary>A part of the world that a scout searches; its id is its place in the list.</summary>
public class Continent
{
    public int Id;
    [MustBeSet]
    public string Name;
    public Sprite Image;
    [MustBeSet]
    public List<string> ListCities = [];
    [MustBeSet]
    public List<string> ListNames = [];
}
