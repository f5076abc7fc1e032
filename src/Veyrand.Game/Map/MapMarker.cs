using Microsoft.Xna.Framework;

namespace Veyrand.Game.Map;

/// <summary>A picture that stands on the map and keeps its size at every zoom.</summary>
public sealed class MapMarker
{
    internal MapMarker(string picture, Vector2 place, float size)
    {
        Picture = picture;
        Place = place;
        Size = size;
    }

    /// <summary>Whatever the maker wants to know it by; a war's marker bears the war's id.</summary>
    public string Name { get; set; }

    /// <summary>Can be pressed.</summary>
    public bool HasPointerEvents { get; set; } = true;

    /// <summary>So many pixels of a usual window it stands above its place while the provinces are named, so as not to hide a name.</summary>
    public int Lift { get; set; }

    internal string Picture { get; }

    /// <summary>On the sheet.</summary>
    internal Vector2 Place { get; }

    /// <summary>On the screen, in pixels of a usual window.</summary>
    internal float Size { get; }
}
