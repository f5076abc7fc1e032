using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>
/// Text with markup (see <see cref="RichText"/>): it wraps, finds its own size between two bounds, shows pictures between
/// words, and tells which link is under the pointer.
/// </summary>
public sealed class RichLabel : Widget, IPointerTarget
{
    private string text = "";
    private string look = "body";
    private List<TextRun> runs = [];
    private TextLayout layout;
    private (int Width, int Height, float Size, int Fonts) laidOutFor;
    private string hoveredLink;
    private Rgba? ownColor;
    private Point widestMeasure;
    private int knownWidth;

    public RichLabel()
    {
        HorizontalAlignment = HorizontalAlignment.Stretch;
    }

    /// <summary>A link was clicked; its id is given.</summary>
    public event Action<string> LinkClicked;

    public string Text
    {
        get => text;
        set
        {
            value = TurkishEndings.Fit(value ?? "", isFinished: true);
            if (value != text)
            {
                text = value;
                runs = RichText.Parse(value);
                Invalidate();
            }
        }
    }

    /// <summary>The key of its text in the player's language.</summary>
    public string TextKey
    {
        set => Text = TranslationService.Instance.GetString(value).FromHtmlComplete();
    }

    /// <summary>The kind of text, as the theme names it.</summary>
    public string Look
    {
        get => look;
        set
        {
            look = value;
            Invalidate();
        }
    }

    /// <summary>A colour of the theme or "#RRGGBB"; null for the kind's own.</summary>
    public string TextColor
    {
        set => ownColor = value == null ? null : UiResources.Theme.GetColor(value);
    }

    [System.Xml.Serialization.XmlIgnore]
    public Rgba Color
    {
        get => ownColor ?? UiResources.Theme.GetColor(UiResources.Theme.GetText(look).Color);
        set => ownColor = value;
    }

    /// <summary>0 for the kind's own size.</summary>
    public int FontSize { get; set => SetSize(ref field, value); }

    /// <summary>With an upper bound above 0 the text takes the largest size that fits its place.</summary>
    public int MaxFontSize { get; set => SetSize(ref field, value); }

    public int MinFontSize { get; set => SetSize(ref field, value); }

    public bool IsBold { get; set => SetFlag(ref field, value); }

    public bool IsItalic { get; set => SetFlag(ref field, value); }

    /// <summary>False keeps everything on one line.</summary>
    public bool Wrap { get; set => SetFlag(ref field, value); } = true;

    public HorizontalAlignment TextAlign { get; set; } = HorizontalAlignment.Left;

    public VerticalAlignment TextVerticalAlign { get; set; } = VerticalAlignment.Top;

    /// <summary>The size in which the text is lettered now; right at once after a change, even before the next frame.</summary>
    public float ActualFontSize
    {
        get
        {
            Desktop?.UpdateLayout();
            EnsureLayout(ActualBounds.Width, ActualBounds.Height);
            return laidOutFor.Size;
        }
    }

    /// <summary>True when the text at its smallest size still needs more room than it has.</summary>
    public bool IsOverflowing
    {
        get
        {
            Desktop?.UpdateLayout();
            EnsureLayout(ActualBounds.Width, ActualBounds.Height);
            return layout.Size.Y > ActualBounds.Height || layout.IsTooWide;
        }
    }

    bool IPointerTarget.TakesPointer => hoveredLink != null;

    bool IPointerTarget.HasHandCursor => true;

    /// <summary>Takes its room anew. At another scale letters are not exactly as wide as before.</summary>
    public void Invalidate()
    {
        layout = null;
        knownWidth = 0;
        widestMeasure = Point.Zero;
        InvalidateMeasure();
    }

    /// <summary>How much of a height its lines fill, in a column of this width, so that none is cut through.</summary>
    public int GetHeightOfWholeLines(int width, int height)
    {
        EnsureLayout(width - Margin.Width - Padding.Width, height);
        return layout.Pieces.Select(piece => piece.Bounds.Bottom).Where(bottom => bottom <= height).DefaultIfEmpty(height).Max();
    }

    /// <summary>Where the line begins that this height of the window cuts through; the height itself where none is cut.</summary>
    public int GetStartOfLineAt(int height)
    {
        EnsureLayout(ActualBounds.Width, ActualBounds.Height);
        foreach (var piece in layout.Pieces)
        {
            var place = PlaceOf(piece);
            var start = ToGlobal(place.Location).Y;
            if (start < height && ToGlobal(place.Location + place.Size).Y > height)
            {
                return start;
            }
        }

        return height;
    }

    /// <summary>The id of the link at this place of the window, or null.</summary>
    public string GetLinkAt(Point windowPosition)
    {
        if (layout == null)
        {
            return null;
        }

        var local = ToLocal(windowPosition);
        foreach (var piece in layout.Pieces)
        {
            if (piece.Run.Link != null && PlaceOf(piece).Contains(local))
            {
                return piece.Run.Link;
            }
        }

        return null;
    }

    /// <summary>Where a link can be clicked, in the window; empty when the text has none of this id.</summary>
    public Rectangle GetLinkPlace(string link)
    {
        Desktop?.UpdateLayout();
        EnsureLayout(ActualBounds.Width, ActualBounds.Height);
        var piece = layout.Pieces.Find(piece => piece.Run.Link == link);
        if (piece == null)
        {
            return Rectangle.Empty;
        }

        var place = PlaceOf(piece);
        var start = ToGlobal(place.Location);
        return new Rectangle(start, ToGlobal(place.Location + place.Size) - start);
    }

    // Only links take the pointer; the rest of a text lets it through to what stands behind.
    public override Widget HitTest(Point point)
    {
        hoveredLink = Visible && Desktop != null && LinkClicked != null && ContainsGlobalPoint(point) ? GetLinkAt(point) : null;
        return hoveredLink != null ? this : null;
    }

    public override bool InputFallsThrough(Point localPosition) => true;

    void IPointerTarget.OnClicked(PointerButton button)
    {
        if (hoveredLink != null && button == PointerButton.Left)
        {
            LinkClicked?.Invoke(hoveredLink);
        }
    }

    public override void InternalRender(RenderContext context)
    {
        AskForHeight();
        var color = Color;
        foreach (var piece in layout.Pieces)
        {
            DrawPiece(context, piece, color);
        }
    }

    protected override Point InternalMeasure(Point availableSize)
    {
        var width = knownWidth > 0 ? Math.Min(knownWidth, availableSize.X) : availableSize.X;
        EnsureLayout(width, availableSize.Y);
        if (width > widestMeasure.X)
        {
            widestMeasure = new Point(width, layout.Size.Y);
        }

        return layout.Size;
    }

    /// <summary>
    /// A row measures the text that fills it before it knows what its neighbours leave over. Where the text then takes more lines,
    /// it is measured again, for the width that it really has.
    /// </summary>
    internal void AskForHeight()
    {
        EnsureLayout(ActualBounds.Width, ActualBounds.Height);
        var width = ActualBounds.Width;
        var isSqueezed = Wrap && MaxFontSize == 0 && width > 0 && width < widestMeasure.X && layout.Size.Y > widestMeasure.Y;
        if (isSqueezed || (knownWidth > 0 && width > knownWidth))
        {
            knownWidth = isSqueezed ? width : 0;
            widestMeasure = Point.Zero;
            InvalidateMeasure();
        }
    }

    private void DrawPiece(RenderContext context, TextPiece piece, Rgba labelColor)
    {
        var place = PlaceOf(piece);
        if (piece.Run.Sprite != null)
        {
            var high = (int)piece.Font.FontSize;
            var picture = new Rectangle(place.X, place.Y + (int)(piece.Position.Y - piece.Bounds.Y), place.Width, high);
            var pixels = context.ToPixels(picture);
            var size = context.GetArtSize(this, picture);
            var sprite = UiResources.Art.Get(piece.Run.Sprite, size.X, size.Y);
            if (sprite != null)
            {
                context.DrawPixels(sprite, pixels, null, Microsoft.Xna.Framework.Color.White);
            }

            return;
        }

        var isLink = piece.Run.Link != null;
        var color = piece.Run.Color != null ? ColorUtils.MakeLegible(UiResources.Theme.GetColor(piece.Run.Color), labelColor)
            : isLink ? UiResources.Theme.GetColor(piece.Run.Link == hoveredLink ? "link-over" : "link")
            : labelColor;
        var offset = place.Location - piece.Bounds.Location;
        if (piece.Text != " ")
        {
            context.DrawLetters(piece.Font, piece.Text, piece.Position + offset.ToVector2(), color.ToColor());
        }

        if (piece.Run.IsUnderlined || (isLink && piece.Run.Link == hoveredLink))
        {
            var baseline = (int)(piece.Position.Y + offset.Y + piece.Font.TextBounds("H", Vector2.Zero).Y2);
            context.FillArea(new Rectangle(place.X, baseline + 3, place.Width, 2), color.ToColor());
        }
    }

    private Rectangle PlaceOf(TextPiece piece)
    {
        var bounds = ActualBounds;
        var width = (int)piece.LineWidth;
        var x = TextAlign switch
        {
            HorizontalAlignment.Center => (bounds.Width - width) / 2,
            HorizontalAlignment.Right => bounds.Width - width,
            _ => 0,
        };
        var y = TextVerticalAlign switch
        {
            VerticalAlignment.Center => Math.Max(0, (bounds.Height - layout.Size.Y) / 2),
            VerticalAlignment.Bottom => Math.Max(0, bounds.Height - layout.Size.Y),
            _ => 0,
        };
        return new Rectangle(bounds.X + piece.Bounds.X + x, bounds.Y + piece.Bounds.Y + y, piece.Bounds.Width, piece.Bounds.Height);
    }

    private void EnsureLayout(int width, int height)
    {
        var key = (width, MaxFontSize > 0 ? height : 0, laidOutFor.Size, UiResources.Fonts.Version);
        if (layout != null && key == laidOutFor)
        {
            return;
        }

        var style = UiResources.Theme.GetText(look);
        style = new TextLook { Size = style.Size, Color = style.Color, Bold = style.Bold || IsBold, Italic = style.Italic || IsItalic };
        var maxWidth = Wrap ? Math.Max(1, width) : int.MaxValue;
        float size = FontSize > 0 ? FontSize : style.Size;
        if (MaxFontSize > 0)
        {
            size = FindSize(style, width, height);
        }

        layout = TextLayout.Create(runs, style, size, maxWidth);
        laidOutFor = (key.width, key.Item2, size, key.Version);
    }

    private float FindSize(TextLook style, int width, int height)
    {
        var (low, high) = (Math.Max(8, MinFontSize), MaxFontSize);
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            var trial = TextLayout.Create(runs, style, middle, Wrap ? Math.Max(1, width) : int.MaxValue);
            if (trial.Size.Y <= height && trial.Size.X <= width && !trial.IsTooWide)
            {
                low = middle;
            }
            else
            {
                high = middle - 1;
            }
        }

        return low;
    }

    private void SetSize(ref int field, int value)
    {
        if (field != value)
        {
            field = value;
            Invalidate();
        }
    }

    private void SetFlag(ref bool field, bool value)
    {
        if (field != value)
        {
            field = value;
            Invalidate();
        }
    }
}
