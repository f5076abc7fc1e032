/*
 * Shows a family tree through a movable window onto a large sheet. Places are counted in columns
 * and rows, PlaceOf turns them into sheet units for the present zoom, and offset is the sheet
 * point at the view's upper left corner. Show only stores the tree and the place wanted in the
 * middle; each render then settles the offset, keeps it in bounds with MoveTo, and lets ShowCards
 * create, reuse or put away cards. The board draws the lines first and its cards over them. Show
 * has to come before GoTo, zooming or dragging, since these measure the tree.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>
/// A family tree to look around in: it is dragged by the mouse, and the wheel brings it nearer or takes it away. Only the cards on show exist.
/// </summary>
public sealed class TreeView : Container, IScrollTarget
{
    private const int LineWidth = 4;
    private const int BarHeight = 26;
    private const int MarriageStep = 14;

    /// <summary>The children of each marriage hang on a line of its own colour.</summary>
    private static readonly string[] MarriageColors = ["gold-dark", "ink-soft", "gold"];

    private const int CardsPerFrame = 8;
    private const int FirstZoom = 2;
    private const int BorderBelow = 60;

    /// <summary>From the first person to each edge of the sheet: only what lies on the sheet feels the mouse.</summary>
    private const int HalfSheet = 100_000;

    private const string DescentColor = "accent";

    private readonly Board board = new();
    private readonly Dictionary<TreePlace, TreeCard> shown = [];
    private readonly Stack<TreeCard> spare = [];
    private FamilyTree tree;
    /// <summary>
    /// Gets used cards as well as new ones, so it has to set everything on the card that depends on
    /// the person.
    /// </summary>
    private Action<TreeCard, TreePlace> fill;
    private int zoomIndex = FirstZoom;
    private Vector2 offset;
    /// <summary>
    /// Waits here until the view has a width, because centring needs the bounds.
    /// </summary>
    private TreePlace wanted;

    public TreeView()
    {
        ClipToBounds = true;
        board.View = this;
        Widgets.Add(board);
    }

    public bool CanScroll => tree != null;

    private TreeZoom Zoom => TreeZoom.Steps[zoomIndex];

    /// <summary>Shows a tree with this place in the middle. The cards are filled by the callback whenever they come into sight.</summary>
    public void Show(FamilyTree tree, Action<TreeCard, TreePlace> fill, TreePlace middle)
    {
        (this.tree, this.fill, wanted) = (tree, fill, middle);
        foreach (var place in shown.Keys.ToList())
        {
            PutAway(place);
        }
    }

    /// <summary>Moves somebody into the middle.</summary>
    public void GoTo(TreePlace place)
    {
        var from = offset;
        var target = GetOffsetOf(place);
        Stage.Current.Tweens.Run(this, "go", 0.35f, Ease.OutSine, t => MoveTo(Vector2.Lerp(from, target, t)));
    }

    public void ZoomIn() => ZoomBy(1, new Point(ActualBounds.Width / 2, ActualBounds.Height / 2));

    public void ZoomOut() => ZoomBy(-1, new Point(ActualBounds.Width / 2, ActualBounds.Height / 2));

    public void OnWheel(float notches) => ZoomBy(Math.Sign(notches), ToLocal(VeyrandWindow.Current.PointerPosition));

    public void OnScrollDragged(Point windowDelta)
    {
        Stage.Current.Tweens.Cancel(this, "go");
        MoveTo(offset - (windowDelta.ToVector2() / UiResources.PixelsPerUnit));
    }

    public void OnScrollReleased()
    {
    }

    // The hand can take the sheet anywhere, not only by a card.
    public override bool InputFallsThrough(Point localPosition) => false;

    public override void InternalRender(RenderContext context)
    {
        if (tree != null)
        {
            if (wanted != null && ActualBounds.Width > 0)
            {
                ChooseFirstZoom();
                offset = GetOffsetOf(wanted);
                wanted = null;
            }

            // Repeated each frame so that the limits hold after the view changes size.
            MoveTo(offset);
            ShowCards();
        }

        base.InternalRender(context);
    }

    protected override Point InternalMeasure(Point availableSize) => availableSize;

    protected override void InternalArrange()
    {
        var bounds = ActualBounds;
        // The board starts HalfSheet left of and above the view, so sheet point (0, 0), which lies
        // HalfSheet inside the board, lands on the view's upper left corner when the offset is
        // zero.
        board.Arrange(new Rectangle(bounds.X - HalfSheet, bounds.Y - HalfSheet, 2 * HalfSheet, 2 * HalfSheet));
    }

    /// <summary>The middle of a card's upper edge.</summary>
    private Vector2 PlaceOf(TreePlace place) => new(place.X * Zoom.ColumnWidth, place.Row * Zoom.RowHeight);

    /// <summary>
    /// Takes the middle of the card and steps back half a view. For X 3 at 184 units a column the
    /// card is at 552, and in a view 1000 wide the offset is 52.
    /// </summary>
    private Vector2 GetOffsetOf(TreePlace place) =>
        PlaceOf(place) + new Vector2(0f, Zoom.CardHeight / 2f) - (new Vector2(ActualBounds.Width, ActualBounds.Height) / 2f);

    /// <summary>A small family is looked at closely.</summary>
    private void ChooseFirstZoom()
    {
        var columns = tree.Places.Max(place => place.X) - tree.Places.Min(place => place.X) + 1f;
        var rows = tree.Places.Max(place => place.Row) - tree.Places.Min(place => place.Row) + 1;
        var closest = TreeZoom.Steps[^1];
        // Applies only while the zoom stands at its first step; any other step is kept for the
        // next tree. Places from X 0 to 3 make 4 columns and need 4 * 258 = 1032 units of width.
        if (zoomIndex == FirstZoom && columns * closest.ColumnWidth <= ActualBounds.Width && rows * closest.RowHeight <= ActualBounds.Height)
        {
            zoomIndex = TreeZoom.Steps.Length - 1;
        }
    }

    private void ZoomBy(int steps, Point around)
    {
        var before = Zoom;
        zoomIndex = Math.Clamp(zoomIndex + steps, 0, TreeZoom.Steps.Length - 1);
        if (Zoom == before)
        {
            return;
        }

        // A running glide holds offsets of the old zoom and would pull the sheet to a wrong spot.
        Stage.Current.Tweens.Cancel(this, "go");
        var growth = new Vector2((float)Zoom.ColumnWidth / before.ColumnWidth, (float)Zoom.RowHeight / before.RowHeight);
        // Keeps the point under the pointer still. Going from 184 to 258 units a column with
        // offset 100 and the pointer at 84, sheet point 184 becomes 258 and the offset 174, so
        // column 1 stays under the pointer.
        offset = ((offset + around.ToVector2()) * growth) - around.ToVector2();
        // ShowCards sizes and places a card only when it takes it up, so all must be taken up
        // again.
        foreach (var place in shown.Keys.ToList())
        {
            PutAway(place);
        }

        MoveTo(offset);
    }

    /// <summary>A tree that fits is kept in the middle; a larger one can be moved until its edge is there.</summary>
    private void MoveTo(Vector2 target)
    {
        // X marks a card's middle, hence half a column at each side; Row marks the upper edge,
        // hence a card's height added at the bottom only.
        var (left, right) = (tree.Places.Min(place => place.X) - 0.5f, tree.Places.Max(place => place.X) + 0.5f);
        var (top, bottom) = (tree.Places.Min(place => place.Row), tree.Places.Max(place => place.Row));
        offset = new Vector2(
            Keep(target.X, left * Zoom.ColumnWidth, right * Zoom.ColumnWidth, ActualBounds.Width, ActualBounds.Width / 2),
            Keep(target.Y, top * Zoom.RowHeight, (bottom * Zoom.RowHeight) + Zoom.CardHeight, ActualBounds.Height, BorderBelow));
        board.Left = -(int)offset.X;
        board.Top = -(int)offset.Y;
    }

    /// <summary>
    /// Start 0, end 1000, length 400 and border 200 allow -200 to 800. The first case also keeps
    /// Clamp's lower bound below its upper one.
    /// </summary>
    private static float Keep(float value, float start, float end, float length, int border) => end - start <= length
        ? ((start + end) / 2f) - (length / 2f)
        : Math.Clamp(value, start - border, end + border - length);

    private void ShowCards()
    {
        var view = new Rectangle((int)offset.X, (int)offset.Y, ActualBounds.Width, ActualBounds.Height);
        // One more column and row all round, because the test looks at a single point on the upper
        // edge while the card itself may still reach into view.
        view.Inflate(Zoom.ColumnWidth, Zoom.RowHeight);
        foreach (var place in shown.Keys.Where(place => !view.Contains(PlaceOf(place).ToPoint())).ToList())
        {
            PutAway(place);
        }

        // A few a frame: faces take time to paint, and a drag must not stumble over them.
        var left = CardsPerFrame;
        foreach (var place in tree.Places)
        {
            // With 20 places coming into sight at once this takes three frames: 8, 8 and 4.
            if (left > 0 && !shown.ContainsKey(place) && view.Contains(PlaceOf(place).ToPoint()))
            {
                left--;
                var card = spare.TryPop(out var old) ? old : Layouts.Create<TreeCard>(board);
                card.SetZoom(Zoom);
                fill(card, place);
                card.SetActive(true);
                card.Widget.Left = HalfSheet + (int)(PlaceOf(place).X - (card.Widget.Width / 2));
                card.Widget.Top = HalfSheet + (int)PlaceOf(place).Y;
                card.Widget.Opacity = 0f;
                card.Widget.FadeTo(1f, 0.15f);
                shown[place] = card;
            }
        }

        if (left < CardsPerFrame)
        {
            Desktop.UpdateLayout();
        }
    }

    private void PutAway(TreePlace place)
    {
        if (shown.Remove(place, out var card))
        {
            card.SetActive(false);
            spare.Push(card);
        }
    }

    private void DrawLines(RenderContext context, Point origin)
    {
        foreach (var (left, right, row) in tree.Couples)
        {
            var y = origin.Y + (row * Zoom.RowHeight) + Zoom.FaceMiddle;
            DrawAcross(context, origin.X + (int)(left * Zoom.ColumnWidth), origin.X + (int)(right * Zoom.ColumnWidth), y, MarriageColors[0]);
        }

        foreach (var line in tree.Lines)
        {
            DrawLine(context, origin, line, line.ToX, MarriageColors[line.Level % MarriageColors.Length]);
        }

        // From the person under the pointer back to where the tree begins.
        for (var place = FindPlaceUnderPointer(); place != null;)
        {
            // Finds the line that ends at this place by row and exact X, so ToX must hold the very
            // values of TreePlace.X. The walk stops where no line leads.
            var line = tree.Lines.Find(line => line.ToRow == place.Row && line.ToX.Contains(place.X));
            if (line != null)
            {
                DrawLine(context, origin, line, [place.X], DescentColor);
            }

            place = line?.Origin;
        }
    }

    private TreePlace FindPlaceUnderPointer()
    {
        for (var widget = VeyrandWindow.Current.Pointer.WidgetUnderPointer; widget != null && widget != this; widget = widget.Parent)
        {
            if (widget.GetComponent<TreeCard>() is { } card)
            {
                return shown.FirstOrDefault(pair => pair.Value == card).Key;
            }
        }

        return null;
    }

    private void DrawLine(RenderContext context, Point origin, TreeLine line, List<float> ends, string color)
    {
        int X(float x) => origin.X + (int)(x * Zoom.ColumnWidth);
        int Y(int row) => origin.Y + (row * Zoom.RowHeight);

        var isDown = line.ToRow > line.FromRow;
        // The bar hangs above the lower of the two rows. Between rows 1 and 2 at 306 units a row,
        // level 1 puts it 612 - 26 - 14 = 572 below the origin.
        var bar = Y(Math.Max(line.FromRow, line.ToRow)) - BarHeight - (line.Level * MarriageStep);
        // Downwards the line starts at face height, where the couple's line runs; upwards it
        // starts at the card's upper edge.
        DrawDown(context, X(line.FromX), isDown ? Y(line.FromRow) + Zoom.FaceMiddle : Y(line.FromRow), bar, color);
        DrawAcross(context, Math.Min(X(ends.Min()), X(line.FromX)), Math.Max(X(ends.Max()), X(line.FromX)), bar, color);
        foreach (var x in ends)
        {
            DrawDown(context, X(x), bar, isDown ? Y(line.ToRow) + TreeCard.Padding : Y(line.ToRow) + Zoom.CardHeight, color);
        }
    }

    /// <summary>
    /// Half a line width is added at both ends so that corners close: from 100 to 200 fills 98 to
    /// 202.
    /// </summary>
    private static void DrawAcross(RenderContext context, int from, int to, int y, string color) =>
        context.FillArea(new Rectangle(from - (LineWidth / 2), y, to - from + LineWidth, LineWidth), UiResources.Theme.GetColor(color).ToColor());

    private static void DrawDown(RenderContext context, int x, int from, int to, string color) =>
        context.FillArea(new Rectangle(x - (LineWidth / 2), Math.Min(from, to), LineWidth, Math.Abs(to - from)), UiResources.Theme.GetColor(color).ToColor());

    /// <summary>The sheet itself: the lines lie under the cards.</summary>
    private sealed class Board : Panel
    {
        public TreeView View;

        public override bool InputFallsThrough(Point localPosition) => true;

        public override void InternalRender(RenderContext context)
        {
            if (View.tree != null)
            {
                View.DrawLines(context, ActualBounds.Location + new Point(HalfSheet, HalfSheet));
            }

            base.InternalRender(context);
        }
    }
}
