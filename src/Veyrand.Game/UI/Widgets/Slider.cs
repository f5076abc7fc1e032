/*
 * Turns the pointer's place along a track into a value and draws the knob there. Press and drag
 * share one path, which ends in the Value setter; that one raises ValueChanged only on a real
 * change, also when code sets it. Moving a bound leaves the value as it is until Value is set
 * again.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>A value between two bounds, set by dragging a knob.</summary>
public sealed class Slider : Widget, IPointerTarget
{
    private const int KnobSize = 56;
    private const int TrackHeight = 20;

    private float value;

    public Slider()
    {
        Height = KnobSize;
        HorizontalAlignment = HorizontalAlignment.Stretch;
    }

    public event Action<float> ValueChanged;

    public float MinValue { get; set; }

    public float MaxValue { get; set; } = 1f;

    public bool WholeNumbers { get; set; }

    public float Value
    {
        get => value;
        set
        {
            // The upper bound is kept from falling below the lower, or Clamp would throw, as when
            // MinValue becomes 5 while MaxValue is still 1. Clamping comes after rounding, so the
            // bounds have the last word.
            value = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, MinValue, Math.Max(MinValue, MaxValue));
            if (value != this.value)
            {
                this.value = value;
                ValueChanged?.Invoke(value);
            }
        }
    }

    public bool IsDragged => true;

    public bool HasHandCursor => true;

    public void OnPressed(Point windowPosition) => OnDragged(windowPosition);

    public void OnDragged(Point windowPosition)
    {
        // The knob's middle follows the pointer: at 228 on a width of 456, 200 of 400 units of
        // travel give 0.5.
        var x = ToLocal(windowPosition).X - ActualBounds.X - (KnobSize / 2f);
        Value = MinValue + (Math.Clamp(x / Math.Max(1, ActualBounds.Width - KnobSize), 0f, 1f) * (MaxValue - MinValue));
    }

    public override void InternalRender(RenderContext context)
    {
        var bounds = ActualBounds;
        var part = MaxValue > MinValue ? (value - MinValue) / (MaxValue - MinValue) : 0f;
        var x = (int)(part * (bounds.Width - KnobSize));
        var track = new Rectangle(bounds.X, bounds.Y + ((bounds.Height - TrackHeight) / 2), bounds.Width, TrackHeight);
        UiResources.Theme.GetSurface("track").Draw(context, track, Color.White);
        track.Inflate(-3, -3);
        // Ends near the knob's middle, so that the knob, drawn after it, covers the edge.
        UiResources.Theme.GetSurface("track-fill").Draw(context, track with { Width = x + (KnobSize / 2) }, Color.White);
        var pixels = context.ToPixels(new Rectangle(bounds.X + x, bounds.Y + ((bounds.Height - KnobSize) / 2), KnobSize, KnobSize));
        context.DrawPixels(UiResources.Art.Get("knob", pixels.Width, pixels.Height), pixels, null, Color.White);
    }
}
