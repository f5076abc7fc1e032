using Microsoft.Xna.Framework;

namespace Veyrand.Game.Host;

/// <summary>
/// Something that is drawn behind the interface and takes the mouse where no interface element is under it: the map.
/// Positions are pixels of the window. A layer that got a press also gets the moves and the release that follow it,
/// wherever the pointer goes. Telling a click from a drag is the layer's own affair.
/// </summary>
public interface IWindowLayer : IDisposable
{
    /// <summary>Once a frame, before drawing.</summary>
    void Update(float seconds);

    /// <summary>Draws into this part of the window; the graphics device is the window's, with its own state set before and after.</summary>
    void Draw(Rectangle area);

    /// <summary>The pointer is at this place; <paramref name="isOver"/> is false when an interface element or another window has it.</summary>
    void OnPointerMoved(Point position, bool isOver);

    void OnPointerPressed(Point position, PointerButton button);

    void OnPointerReleased(Point position, PointerButton button);

    /// <summary>What is held is let go without a click.</summary>
    void OnPointerLost();

    /// <summary>The wheel turned by so many notches, up being positive.</summary>
    void OnWheel(Point position, float notches);
}
