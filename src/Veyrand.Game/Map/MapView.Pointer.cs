using Microsoft.Xna.Framework;
using Veyrand.Game.Host;

namespace Veyrand.Game.Map;

public sealed partial class MapView
{
    /// <summary>A press that moves farther than this is a drag and no click.</summary>
    private const float ClickReach = 5f;

    private Vector2 pointer;
    private Vector2 pressedAt;
    private Vector2 speed;
    private Vector2 dragged;
    private PointerButton? pressed;
    private bool isDragging;
    private bool isPointerOver;
    private (Vector2 Center, float Scale) hoveredFrom;

    /// <summary>A province was clicked: its index, the index of its region, and the mouse button's number.</summary>
    public event Action<int, int, int> ProvinceClicked;

    /// <summary>A marker was pressed, with the mouse button's number.</summary>
    public event Action<MapMarker, int> MarkerPressed;

    /// <summary>The index of the province under the pointer; -1 for none.</summary>
    public int HoveredProvince { get; private set; } = -1;

    /// <summary>The marker under the pointer; null for none.</summary>
    public MapMarker HoveredMarker { get; private set; }

    /// <summary>The index of the province that stays outlined; -1 for none.</summary>
    public int SelectedProvince { get; set; } = -1;

    /// <summary>True while the ground is held and moved.</summary>
    public bool IsDragging => isDragging;

    /// <summary>The ground stops with the pointer instead of gliding on.</summary>
    public bool IsDragConstant { get; set; }

    public void OnPointerMoved(Point position, bool isOver)
    {
        var place = position.ToVector2();
        if (pressed != null && (isDragging || (place - pressedAt).Length() > ClickReach))
        {
            var steps = isDragging ? place - pointer : place - pressedAt;
            isDragging = true;
            Camera.Drag(steps);
            dragged += steps;
        }

        pointer = place;
        isPointerOver = isOver;
        Hover();
    }

    public void OnPointerPressed(Point position, PointerButton button)
    {
        Camera.Stop();
        var marker = FindMarker(position.ToVector2());
        if (marker != null)
        {
            MarkerPressed?.Invoke(marker, (int)button);
            return;
        }

        if (pressed == null)
        {
            (pressed, pressedAt, pointer, isDragging, speed) = (button, position.ToVector2(), position.ToVector2(), false, Vector2.Zero);
        }
    }

    public void OnPointerReleased(Point position, PointerButton button)
    {
        if (pressed != button)
        {
            return;
        }

        pressed = null;
        if (isDragging)
        {
            isDragging = false;
            if (!IsDragConstant)
            {
                Camera.Throw(speed);
            }

            return;
        }

        var index = FindProvince(position.ToVector2());
        if (index >= 0)
        {
            ProvinceClicked?.Invoke(index, 0, (int)button);
        }
    }

    public void OnPointerLost() => (pressed, isDragging) = (null, false);

    public void OnWheel(Point position, float notches) => Camera.Zoom(position.ToVector2(), MathF.Pow(1.25f, notches));

    private void Hover()
    {
        hoveredFrom = (Camera.Center, Camera.Scale);
        var canHover = isPointerOver && !isDragging;
        HoveredMarker = canHover ? FindMarker(pointer) : null;
        HoveredProvince = canHover && HoveredMarker == null ? FindProvince(pointer) : -1;
    }

    private void UpdatePointer(float seconds)
    {
        if (isDragging && seconds > 0f)
        {
            // The speed at the moment of letting go counts, smoothed over a few frames.
            speed = Vector2.Lerp(speed, dragged / seconds, 1f - MathF.Exp(-seconds / 0.05f));
        }

        dragged = Vector2.Zero;

        // After a zoom or a flight something else lies under a pointer that never moved.
        if (!Camera.IsMoving && !isDragging && hoveredFrom != (Camera.Center, Camera.Scale))
        {
            Hover();
        }
    }

    private int FindProvince(Vector2 screen)
    {
        var place = Camera.ToSheet(screen);
        var id = Shapes.GetProvinceIdOnSheet((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
        return id == 0 ? -1 : map.GetProvinceById(id)?.Index ?? -1;
    }
}
