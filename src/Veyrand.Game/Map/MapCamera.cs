using Microsoft.Xna.Framework;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Map;

/// <summary>
/// Where one looks on the map, and how near. It glides after a drag, zooms towards the pointer and flies to places,
/// and never shows anything outside its window. Places are pixels of the map's sheet.
/// </summary>
public sealed class MapCamera
{
    /// <summary>The nearest view in a usual window: so many screen pixels for one of the sheet.</summary>
    private const float UsualNearestScale = 2.6f;

    private const float GlideSeconds = 0.32f;
    private const float ZoomSeconds = 0.09f;

    /// <summary>What a place needs round it to be seen well, as a share of the window's height.</summary>
    private const float Elbowroom = 0.12f;

    /// <summary>A flight may end so many times nearer than it was asked to, if the map then fills the window.</summary>
    private const float NearerToFill = 1.45f;

    private readonly MapShapes shapes;
    private RectangleF limits;
    private Rectangle area = new(0, 0, 1280, 800);
    private Vector2 glide;
    private float targetScale;
    private Vector2 zoomPoint;
    private Flight flight;

    /// <summary>The view before the window changed its size, so that it can come back; null once anything else has moved it.</summary>
    private KeptView kept;

    public MapCamera(MapShapes shapes)
    {
        this.shapes = shapes;
        SetWindow(shapes.Plane);
    }

    public Vector2 Center { get; private set; }

    public float Scale { get; private set; }

    /// <summary>On a large screen names and markers are drawn so many times larger, as the interface is, and the ground comes so much nearer.</summary>
    public float Magnification { get; private set; } = 1f;

    /// <summary>The part of the plane that may be seen, in sheet pixels.</summary>
    public RectangleF Limits => limits;

    /// <summary>The part of the sheet that is seen now.</summary>
    public RectangleF View
    {
        get
        {
            var corner = ToSheet(area.Location.ToVector2());
            return new RectangleF(corner.X, corner.Y, area.Width / Scale, area.Height / Scale);
        }
    }

    /// <summary>Screen pixels at the left that panels cover; flights end in the middle of the rest.</summary>
    public int CoveredLeft { get; private set; }

    /// <summary>The same at the top.</summary>
    public int CoveredTop { get; private set; }

    /// <summary>Asked before a flight: where on the screen the panel at the left ends, and the map shows again below it.</summary>
    public Func<int> GetPanelBottom { get; set; } = () => int.MaxValue;

    /// <summary>Which of the map's shapes are fine enough for this distance: 0 for all points.</summary>
    public int Detail => Math.Min(Scale > 0.95f ? 0 : Scale > 0.42f ? 1 : 2, shapes.Details.Length - 1);

    public bool IsMoving => flight != null || glide != Vector2.Zero || targetScale != Scale;

    /// <summary>The middle of what panels leave free, on the screen.</summary>
    public Vector2 Middle => new(Free.X + (Free.Width / 2f), Free.Y + (Free.Height / 2f));

    private Rectangle Free => new(area.X + CoveredLeft, area.Y + CoveredTop, area.Width - CoveredLeft, area.Height - CoveredTop);

    private float FarthestScale => Math.Max(Free.Width / limits.Width, Free.Height / limits.Height);

    private float NearestScale => Math.Max(UsualNearestScale * Magnification, FarthestScale);

    public void SetWindow(MapWindow window)
    {
        var (left, top) = shapes.ToSheet(window.X, window.Top);
        limits = new RectangleF(left, top, window.Width / shapes.Plane.Width * shapes.Width, window.Height / shapes.Plane.Height * shapes.Height);
        Center = limits.Center;
        Scale = targetScale = FarthestScale;
        Stop();
    }

    /// <summary>The window has another size now. What was in the middle stays there, as far as the map reaches, and comes back with the former size.</summary>
    public void SetArea(Rectangle newArea)
    {
        if (newArea == area)
        {
            return;
        }

        var (center, scale) = flight == null ? (Center, Scale) : (flight.To, flight.ToScale);
        var view = kept ?? new KeptView(center, scale / Magnification, center.X >= GetFillingX(scale) - 1f);
        var before = Magnification;
        area = newArea;
        Magnification = UiResources.FindMagnification(area.Size);
        (CoveredLeft, CoveredTop) = ((int)(CoveredLeft * Magnification / before), (int)(CoveredTop * Magnification / before));
        Stop();
        (Center, Scale, targetScale) = (view.Center, view.Scale * Magnification, view.Scale * Magnification);
        Settle();
        if (view.IsFilled)
        {
            // Farther to the east the map would end before the window does.
            var easternmost = limits.Right - (Free.Width / 2f / Scale);
            Center = Center with { X = Math.Max(Center.X, Math.Min(GetFillingX(Scale), easternmost)) };
        }

        kept = view;
    }

    /// <summary>Tells what panels cover now. The ground stays where it is under the pointer.</summary>
    public void Cover(int left, int top)
    {
        if ((left, top) != (CoveredLeft, CoveredTop))
        {
            var middle = Middle;
            (CoveredLeft, CoveredTop) = (left, top);
            var (steps, view) = ((Middle - middle) / Scale, kept);
            Center += steps;
            Settle();
            kept = view == null ? null : view with { Center = view.Center + steps };
        }
    }

    public Vector2 ToScreen(Vector2 sheet) => ((sheet - Center) * Scale) + Middle;

    public Vector2 ToSheet(Vector2 screen) => ((screen - Middle) / Scale) + Center;

    /// <summary>The ground follows the pointer by so many screen pixels.</summary>
    public void Drag(Vector2 screenSteps)
    {
        flight = null;
        Center -= screenSteps / Scale;
        Settle();
    }

    /// <summary>Lets go of the ground while it moves at so many screen pixels a second.</summary>
    public void Throw(Vector2 screenSpeed) => glide = screenSpeed.Length() < 40f ? Vector2.Zero : screenSpeed;

    public void Stop()
    {
        flight = null;
        glide = Vector2.Zero;
    }

    /// <summary>Comes nearer or goes away while the ground under this point of the screen stays there.</summary>
    public void Zoom(Vector2 screenPoint, float factor)
    {
        Stop();
        zoomPoint = screenPoint;
        targetScale = Math.Clamp(targetScale * factor, FarthestScale, NearestScale);
    }

    /// <summary>Flies to a place of the sheet; the height seen there is a share of the painted earth's plane, four times the zoom level.</summary>
    public void Fly(Vector2 target, float seconds, float zoomLevel)
    {
        Stop();
        var scale = area.Height / (Math.Max(0.001f, zoomLevel) * 4f / MapPlane.Asia.Height * MapPlane.SheetHeight);
        scale = Math.Clamp(scale, FarthestScale, NearestScale);
        (target, scale) = Frame(target, scale);
        if (seconds <= 0f)
        {
            (Center, Scale, targetScale) = (target, scale, scale);
            Settle();
            return;
        }

        flight = new Flight(Center, Scale, target, scale, seconds);
    }

    /// <summary>Glides to where it is now, from so far beside that.</summary>
    public void Arrive(Vector2 way, float seconds) => flight = new Flight(Center + way, Scale, Center, Scale, seconds);

    public void Update(float seconds)
    {
        if (flight != null)
        {
            flight.Time += seconds;
            var way = MathHelper.SmoothStep(0f, 1f, Math.Min(1f, flight.Time / flight.Seconds));
            Scale = targetScale = flight.FromScale * MathF.Pow(flight.ToScale / flight.FromScale, way);
            Center = Vector2.Lerp(flight.From, flight.To, way);
            flight = way >= 1f ? null : flight;
            Settle();
            return;
        }

        if (targetScale != Scale)
        {
            var ground = ToSheet(zoomPoint);
            Scale += (targetScale - Scale) * (1f - MathF.Exp(-seconds / ZoomSeconds));
            Scale = Math.Abs((targetScale / Scale) - 1f) < 0.002f ? targetScale : Scale;
            Center += ground - ToSheet(zoomPoint);
            Settle();
        }

        if (glide != Vector2.Zero)
        {
            Center -= glide * seconds / Scale;
            glide *= MathF.Exp(-seconds / GlideSeconds);
            glide = glide.LengthSquared() < 25f ? Vector2.Zero : glide;
            Settle();
        }
    }

    /// <summary>The westernmost centre at which no bare table shows.</summary>
    private float GetFillingX(float scale) => limits.X + ((Middle.X - area.X) / scale);

    /// <summary>
    /// A view of a place that the map fills. Near the western edge the place cannot stand in the middle then:
    /// it stands beside the panel, if need be in a nearer view, or else below it.
    /// </summary>
    private (Vector2 Center, float Scale) Frame(Vector2 place, float scale)
    {
        var room = area.Height * Elbowroom;
        var scaleBeside = (CoveredLeft + room) / Math.Max(1f, place.X - limits.X);
        var below = (float)area.Bottom - GetPanelBottom();
        if (scaleBeside <= Math.Min(scale * NearerToFill, NearestScale))
        {
            scale = Math.Max(scale, scaleBeside);
        }
        else if (below >= 2f * room && (place.Y - limits.Y) * scale >= Free.Height - below + room)
        {
            place.Y -= (area.Bottom - (below / 2f) - Middle.Y) / scale;
        }
        else
        {
            // Better some table than the place hidden.
            return (place with { X = place.X + (Math.Max(0f, (Free.Width / 2f) - room) / scale) }, scale);
        }

        return (place with { X = Math.Max(place.X, GetFillingX(scale)) }, scale);
    }

    private void Settle()
    {
        if (Scale < FarthestScale)
        {
            Scale = FarthestScale;
        }

        kept = null;
        targetScale = Math.Max(targetScale, FarthestScale);
        var halfWidth = Free.Width / 2f / Scale;
        var halfHeight = Free.Height / 2f / Scale;
        Center = new Vector2(
            MathHelper.Clamp(Center.X, limits.X + halfWidth, Math.Max(limits.X + halfWidth, limits.Right - halfWidth)),
            MathHelper.Clamp(Center.Y, limits.Y + halfHeight, Math.Max(limits.Y + halfHeight, limits.Bottom - halfHeight)));
    }

    /// <param name="Center">On the sheet.</param>
    /// <param name="Scale">As it would be in a usual window.</param>
    /// <param name="IsFilled">No bare table was seen.</param>
    private sealed record KeptView(Vector2 Center, float Scale, bool IsFilled);

    private sealed class Flight(Vector2 from, float fromScale, Vector2 to, float toScale, float seconds)
    {
        public readonly Vector2 From = from;
        public readonly float FromScale = fromScale;
        public readonly Vector2 To = to;
        public readonly float ToScale = toScale;
        public readonly float Seconds = seconds;
        public float Time;
    }
}
