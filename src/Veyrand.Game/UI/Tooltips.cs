/*
 * Decides once per Update whether a hint card is visible, what it says and where it stands. Update
 * hands a new pointer target or a press to SetOwner, which picks the widget whose hint counts and
 * restarts the wait. Three timers then steer it: rest since the owner changed, sinceRead since the
 * text was fetched, and sinceHidden since a hint was last up. Place runs last, because it measures
 * the text just set.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Shows the hint of the widget on which the pointer rests, disabled ones too, on a card beside it.</summary>
public sealed class Tooltips
{
    private const float DelaySeconds = 0.35f;

    /// <summary>Somebody who has read one hint and moves on to the next one does not wait again.</summary>
    private const float FollowUpSeconds = 0.5f;

    /// <summary>What a hint tells may change while the player reads it.</summary>
    private const float RefreshSeconds = 0.5f;

    private const int WidestText = 620;
    private const int Distance = 12;

    private readonly Desktop desktop;
    /// <summary>
    /// Card's constructor reads UiResources.Theme, so UiResources.Open must have run before a
    /// Tooltips is made.
    /// </summary>
    private readonly Card card = new();
    private Widget owner;
    private Widget lastUnderPointer;
    private float rest;
    private float sinceRead;
    /// <summary>
    /// Starts huge so that the first hint waits the full delay.
    /// </summary>
    private float sinceHidden = float.MaxValue;

    public Tooltips(Desktop desktop)
    {
        this.desktop = desktop;
        desktop.Widgets.Add(card);
    }

    public void Update(float seconds, Widget underPointer, bool isPressed)
    {
        if (underPointer != lastUnderPointer || isPressed)
        {
            lastUnderPointer = underPointer;
            SetOwner(underPointer, isPressed);
        }

        sinceHidden += seconds;
        sinceRead += seconds;
        rest += seconds;
        // Moving to another hint 0.1 seconds after the last needs no rest, so the card returns in
        // the same Update; after 0.5 seconds the wait is 0.35 again.
        if (owner == null || !owner.IsShown() || rest < (sinceHidden < FollowUpSeconds ? 0f : DelaySeconds))
        {
            card.Visible = false;
            return;
        }

        if (!card.Visible || sinceRead > RefreshSeconds)
        {
            sinceRead = 0f;
            card.Visible = true;
            card.Label.Text = GetHint(owner) ?? "";
            card.InvalidateMeasure();
        }

        card.Visible = card.Label.Text.Length > 0;
        sinceHidden = 0f;
        Place();
    }

    // After a click the player knows the widget: its hint comes back only when the pointer does.
    private void SetOwner(Widget widget, bool isPressed)
    {
        // Climbs to the nearest ancestor with a hint, so a plain label inside a button shows the
        // button's; none found leaves no owner.
        while (widget != null && string.IsNullOrEmpty(GetHint(widget)))
        {
            widget = widget.Parent;
        }

        if (widget != owner || isPressed)
        {
            card.Visible = false;
            owner = widget;
            // Adding frame times to float.MinValue does not change it, so the delay is never
            // reached until the owner changes.
            rest = isPressed ? float.MinValue : 0f;
        }
    }

    private static string GetHint(Widget widget) => widget is Button button ? button.GetHint() : widget.Tooltip;

    private void Place()
    {
        var size = card.Measure(new Point(WidestText, 100_000));
        var bounds = desktop.BoundsFetcher();
        var start = owner.ToGlobal(Point.Zero);
        var end = owner.ToGlobal(owner.Bounds.Size);
        var scale = UiResources.PixelsPerUnit;
        // Divides by the scale to get layout units: at 0.5, a start of 300 becomes 600.
        var place = new Rectangle((int)(start.X / scale), (int)(start.Y / scale), (int)((end.X - start.X) / scale), (int)((end.Y - start.Y) / scale));
        var (x, y) = (place.Center.X - (size.X / 2), place.Bottom + Distance);
        // Narrow widgets near a side edge get the card beside them; others get it below, or above
        // when it would pass the bottom.
        if (place.Width < 220 && place.X < 40)
        {
            (x, y) = (place.Right + Distance, place.Center.Y - (size.Y / 2));
        }
        else if (place.Width < 220 && place.Right > bounds.Width - 40)
        {
            (x, y) = (place.X - Distance - size.X, place.Center.Y - (size.Y / 2));
        }
        else if (y + size.Y > bounds.Height)
        {
            y = place.Y - Distance - size.Y;
        }

        // Math.Clamp throws when its upper bound is under its lower one, hence the inner Max:
        // bounds 600 wide and a card of 620 would give -28.
        card.Left = Math.Clamp(x, 8, Math.Max(8, bounds.Width - size.X - 8));
        card.Top = Math.Clamp(y, 8, Math.Max(8, bounds.Height - size.Y - 8));
    }

    /// <summary>The card itself; the mouse does not feel it.</summary>
    private sealed class Card : Panel
    {
        public readonly RichLabel Label = new() { Look = "tooltip", HorizontalAlignment = HorizontalAlignment.Left };

        public Card()
        {
            Background = UiResources.Theme.GetSurface("tooltip");
            Padding = new Thickness(26, 18);
            HorizontalAlignment = HorizontalAlignment.Left;
            VerticalAlignment = VerticalAlignment.Top;
            MaxWidth = WidestText;
            Visible = false;
            Widgets.Add(Label);
        }

        public override Widget HitTest(Point point) => null;
    }
}
