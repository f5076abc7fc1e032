using Microsoft.Xna.Framework;

namespace Veyrand.Game.Host;

/// <summary>A widget whose content moves by wheel and drag.</summary>
public interface IScrollTarget
{
    /// <summary>False when everything fits.</summary>
    bool CanScroll { get; }

    void OnWheel(float notches);

    void OnScrollDragged(Point windowDelta);

    void OnScrollReleased();
}
