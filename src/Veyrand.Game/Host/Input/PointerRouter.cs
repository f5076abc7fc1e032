/*
 * Compares each frame's InputState with the one before and turns the differences into calls on
 * widgets or on the layer behind them. Update first finds the widget under the pointer and the
 * nearest target around it, then handles hovering, buttons, movement and wheel in that order, and
 * last stores the state for the next comparison. A left press fixes its target and the list around
 * it until the release; if the hand moves too far, the list takes the press over and no click
 * follows. The layer keeps its own presses, counted for each button, even when the pointer ends up
 * over a widget.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>Carries each movement, press and click of the mouse to the one widget or layer that it is meant for.</summary>
public sealed class PointerRouter(Desktop desktop)
{
    private const int DragDistance = 8;

    private readonly InputState last = new();
    private IPointerTarget hovered;
    private IPointerTarget pressed;
    private IScrollTarget scrollable;
    private bool isScrolling;
    private Point pressPosition;
    private Point backPosition;
    private readonly bool[] pressedOnLayer = new bool[4];
    private MouseCursor cursor = MouseCursor.Arrow;

    /// <summary>What lies behind the interface and gets what no widget takes.</summary>
    public IWindowLayer Layer { get; set; }

    /// <summary>The widget that the pointer is over, target or not; null over the layer.</summary>
    public Widget WidgetUnderPointer { get; private set; }

    /// <summary>True in the one frame in which the player asked with the mouse to go back: by a right click or the back button.</summary>
    public bool WasBackClicked { get; private set; }

    /// <summary>Whoever lets a page or a dialog come or go tells it here.</summary>
    public HastyClicks HastyClicks { get; } = new();

    public void Update(InputState state)
    {
        WasBackClicked = false;
        if (!state.IsWindowActive)
        {
            LetGo();
        }

        WidgetUnderPointer = FindWidget(state.Pointer);
        // A target that is disabled or lets the mouse pass doesn't end the search: the walk goes
        // on outward, so a usable target around it gets the pointer instead.
        var target = FindAround<IPointerTarget>(WidgetUnderPointer, target => target.TakesPointer && IsInteractive((Widget)target));
        // While a press is held, only the pressed widget can be hovered. Dragging from one button
        // onto its neighbour lights up neither.
        Hover(pressed != null && pressed != target ? null : target);
        for (var button = PointerButton.Left; button <= PointerButton.Back; button++)
        {
            UpdateButton(state, button, target);
        }

        // Buttons come before movement: a press in a frame where the pointer also jumped sets
        // pressPosition to the new place, so the jump isn't measured as a drag.
        if (state.Pointer != last.Pointer)
        {
            Move(state.Pointer);
        }

        if (state.Wheel != last.Wheel)
        {
            Turn(state);
        }

        state.CopyTo(last);
    }

    /// <summary>Another program has taken the mouse in the middle of a press. Where the hand let go nobody knows, so it is no click.</summary>
    public void LetGo()
    {
        // With null no target can equal the pressed one, so it hears OnReleased but not OnClicked.
        Release(null);
        if (pressedOnLayer.Contains(true))
        {
            Layer?.OnPointerLost();
        }

        Array.Clear(pressedOnLayer);
        // Forgetting the held buttons keeps their coming up from being seen as a release, which
        // could otherwise count as a click or a wish to go back.
        Array.Clear(last.Buttons);
    }

    private static bool IsInteractive(Widget widget)
    {
        // One disabled ancestor is enough to shut off everything inside it, so the walk goes up to
        // the root.
        for (; widget != null; widget = widget.Parent)
        {
            if (!widget.Enabled || widget is CanvasGroup { IsInteractive: false })
            {
                return false;
            }
        }

        return true;
    }

    private static T FindAround<T>(Widget widget, Func<T, bool> fits)
        where T : class
    {
        for (; widget != null; widget = widget.Parent)
        {
            if (widget is T found && fits(found))
            {
                return found;
            }
        }

        return null;
    }

    private Widget FindWidget(Point position)
    {
        // Runs from the last widget to the first, because later ones are drawn over earlier ones.
        for (var i = desktop.Widgets.Count - 1; i >= 0; i--)
        {
            if (desktop.Widgets[i].HitTest(position) is { } widget)
            {
                return widget;
            }
        }

        return null;
    }

    private void Hover(IPointerTarget target)
    {
        if (target != hovered)
        {
            hovered?.OnPointerLeft();
            hovered = target;
            hovered?.OnPointerEntered();
        }

        var wanted = target switch
        {
            TextBox => MouseCursor.IBeam,
            { HasHandCursor: true } => MouseCursor.Hand,
            _ => WidgetUnderPointer is TextBox ? MouseCursor.IBeam : MouseCursor.Arrow,
        };
        // The cursor is set only on a change, not in every frame.
        if (wanted != cursor)
        {
            cursor = wanted;
            Mouse.SetCursor(cursor);
        }
    }

    private void UpdateButton(InputState state, PointerButton button, IPointerTarget target)
    {
        var isDown = state.IsDown(button);
        if (isDown == last.IsDown(button))
        {
            return;
        }

        if (button is PointerButton.Right or PointerButton.Back)
        {
            UpdateBack(state, button, target);
        }

        var index = (int)button;
        // A press refused here leaves pressed and pressedOnLayer unset, so its release later finds
        // nothing to click.
        if (button == PointerButton.Left && isDown && !HastyClicks.IsMeant(state.Pointer, target is { IsStep: true }))
        {
            return;
        }

        if (isDown && WidgetUnderPointer == null)
        {
            pressedOnLayer[index] = Layer != null;
            Layer?.OnPointerPressed(state.Pointer, button);
        }
        else if (!isDown && pressedOnLayer[index])
        {
            pressedOnLayer[index] = false;
            Layer?.OnPointerReleased(state.Pointer, button);
        }
        else if (button != PointerButton.Left)
        {
            if (!isDown && target != null)
            {
                Safely.Run(() => target.OnClicked(button));
            }
        }
        else if (isDown)
        {
            pressPosition = state.Pointer;
            pressed = target;
            scrollable = FindAround<IScrollTarget>(WidgetUnderPointer, scroll => scroll.CanScroll);
            pressed?.OnPressed(state.Pointer);
        }
        else
        {
            Release(target);
        }
    }

    // A right drag moves the map and is no wish to go back.
    private void UpdateBack(InputState state, PointerButton button, IPointerTarget target)
    {
        if (state.IsDown(button))
        {
            backPosition = state.Pointer;
            return;
        }

        // Distance is the sum of both axes: 5 across and 3 down make 8 and still count as a click,
        // 6 and 3 make 9 and don't. The back button counts however far it moved.
        var way = state.Pointer - backPosition;
        WasBackClicked |= button == PointerButton.Back
            || (Math.Abs(way.X) + Math.Abs(way.Y) <= DragDistance && target is not { TakesRightClick: true });
    }

    private void Release(IPointerTarget target)
    {
        var released = pressed;
        // Cleared before any callback runs, so a handler that leads back into LetGo finds nothing
        // to release twice.
        pressed = null;
        if (isScrolling)
        {
            isScrolling = false;
            scrollable?.OnScrollReleased();
        }

        scrollable = null;
        if (released == null)
        {
            return;
        }

        released.OnReleased();
        if (released == target)
        {
            Safely.Run(() => released.OnClicked(PointerButton.Left));
        }
    }

    private void Move(Point position)
    {
        Layer?.OnPointerMoved(position, WidgetUnderPointer == null);
        if (isScrolling)
        {
            // last still holds the previous frame's pointer here, so this is one frame's movement
            // only.
            scrollable.OnScrollDragged(position - last.Pointer);
            return;
        }

        var way = position - pressPosition;
        if (scrollable != null && pressed is not { IsDragged: true } && Math.Abs(way.X) + Math.Abs(way.Y) > DragDistance)
        {
            // The hand moved: it wants to scroll, not to click.
            isScrolling = true;
            var released = pressed;
            pressed = null;
            released?.OnReleased();
            // The first step hands over the whole way since the press, so the content catches up
            // with the hand. Pressed at y 100, 106 does not scroll yet, 112 scrolls by 12, and 115
            // then by 3.
            scrollable.OnScrollDragged(way);
            return;
        }

        pressed?.OnDragged(position);
    }

    private void Turn(InputState state)
    {
        // Wheel is a running total, so only the difference is this frame's turn.
        var notches = state.Wheel - last.Wheel;
        if (WidgetUnderPointer == null)
        {
            Layer?.OnWheel(state.Pointer, notches);
            return;
        }

        // A list whose content fits is passed over, and the wheel moves the next scrollable one
        // around it.
        FindAround<IScrollTarget>(WidgetUnderPointer, scroll => scroll.CanScroll)?.OnWheel(notches);
    }
}
