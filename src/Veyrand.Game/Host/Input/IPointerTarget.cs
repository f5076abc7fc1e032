using Microsoft.Xna.Framework;

namespace Veyrand.Game.Host;

/// <summary>A widget that answers the mouse. A press belongs to the innermost target under the pointer until the release.</summary>
public interface IPointerTarget
{
    /// <summary>False while it lets the mouse pass to what stands around it.</summary>
    bool TakesPointer => true;

    bool HasHandCursor => false;

    /// <summary>True for what is dragged itself, such as a slider: the list around it does not scroll then.</summary>
    bool IsDragged => false;

    /// <summary>False lets a right click mean "back".</summary>
    bool TakesRightClick => false;

    /// <summary>True for a step that one takes several times in a row, though each time another page comes up: the way back.</summary>
    bool IsStep => false;

    void OnPointerEntered()
    {
    }

    void OnPointerLeft()
    {
    }

    void OnPressed(Point windowPosition)
    {
    }

    /// <summary>The pointer moved while the left button is held on this widget.</summary>
    void OnDragged(Point windowPosition)
    {
    }

    /// <summary>The press is over, by a click, a release elsewhere, or because a list began to scroll.</summary>
    void OnReleased()
    {
    }

    /// <summary>Pressed and released over this widget.</summary>
    void OnClicked(PointerButton button)
    {
    }
}
