using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>
/// A long list or grid that only keeps the rows on show: while it scrolls, rows that leave are filled anew and come in at
/// the other end. Showing new items changes the rows in place and keeps the position.
/// </summary>
public sealed class ListView : ScrollView
{
    private readonly Panel content = new();
    private readonly List<Entry> entries = [];
    private readonly Dictionary<int, Component> shown = [];
    private readonly Stack<Component> spareCells = [];
    private readonly Stack<Component> spareHeaders = [];
    private RichLabel emptyLabel;
    private Func<Component> createCell;
    private Action<Component, object> fillCell;
    private Type cellType;
    private int cellHeight;
    private int headerHeight;
    private int lastWidth;
    private bool isStale;

    public ListView()
    {
        Widgets.Add(content);
        Scrolled += () => isStale = true;
    }

    /// <summary>Cells side by side; 1 makes a list.</summary>
    public int Columns { get; set; } = 1;

    public int Spacing { get; set; } = 12;

    /// <summary>All cells are as high as the first one needs; true looks for the one that needs most, which a long list can't afford.</summary>
    public bool FitsTallest { get; set; }

    /// <summary>Shown in place of the rows when there are none.</summary>
    public string EmptyText { get; set; } = "";

    /// <summary>The key of that text in the player's language.</summary>
    public string EmptyTextKey
    {
        set => EmptyText = TranslationService.Instance.GetString(value);
    }

    /// <summary>The components of the rows on show, from top to bottom.</summary>
    public IEnumerable<Component> ShownCells => shown.OrderBy(pair => pair.Key).Select(pair => pair.Value);

    /// <summary>
    /// Shows the items, each in a cell made from the layout named after <typeparamref name="TCell"/>. With
    /// <paramref name="getSection"/> a header stands wherever the section changes.
    /// </summary>
    public void Show<TItem, TCell>(IEnumerable<TItem> items, Action<TCell, TItem> fill, Func<TItem, string> getSection = null)
        where TCell : Component
    {
        if (cellType != typeof(TCell))
        {
            cellType = typeof(TCell);
            cellHeight = 0;
            Recycle(_ => true);
            foreach (var cell in spareCells)
            {
                cell.Destroy();
            }

            spareCells.Clear();
        }

        cellHeight = FitsTallest ? 0 : cellHeight;
        createCell = () => Layouts.Create<TCell>(content);
        fillCell = (cell, item) => fill((TCell)cell, (TItem)item);
        entries.Clear();
        string section = null;
        foreach (var item in items)
        {
            var itemSection = getSection?.Invoke(item);
            if (getSection != null && itemSection != section)
            {
                section = itemSection;
                entries.Add(new Entry { IsHeader = true, Item = section ?? "" });
            }

            entries.Add(new Entry { Item = item });
        }

        Recycle(_ => true);
        ShowEmptyText();
        lastWidth = 0;
        isStale = true;
        if (Desktop != null)
        {
            Desktop.UpdateLayout();
            Renew();
        }
    }

    /// <summary>Fills the rows on show again, when only the items' contents have changed.</summary>
    public void Refresh()
    {
        foreach (var (index, cell) in shown)
        {
            Fill(cell, entries[index]);
        }
    }

    public override void InternalRender(RenderContext context)
    {
        Renew();
        base.InternalRender(context);
    }

    // Rows are made here and not while the layout is being arranged, which must not change under its own hands.
    private void Renew()
    {
        if (ActualBounds.Width > 0 && ActualBounds.Width != lastWidth)
        {
            lastWidth = ActualBounds.Width;
            PlaceEntries();
            Desktop.UpdateLayout();
            isStale = true;
        }

        if (isStale)
        {
            isStale = false;
            UpdateRows();
            Desktop.UpdateLayout();
        }
    }

    private void PlaceEntries()
    {
        MeasureKinds();
        var width = (lastWidth - 20 - (Spacing * (Columns - 1))) / Columns;
        var (top, column) = (0, 0);
        foreach (var entry in entries)
        {
            if (entry.IsHeader && column > 0)
            {
                top += cellHeight + Spacing;
                column = 0;
            }

            entry.Place = entry.IsHeader
                ? new Rectangle(0, top, lastWidth - 20, headerHeight)
                : new Rectangle(column * (width + Spacing), top, width, cellHeight);
            column = entry.IsHeader ? 0 : (column + 1) % Columns;
            if (column == 0)
            {
                top += entry.Place.Height + Spacing;
            }
        }

        content.Height = Math.Max(0, column == 0 ? top - Spacing : top + cellHeight);
        Recycle(_ => true);
    }

    private void MeasureKinds()
    {
        var available = new Point((lastWidth - 20 - (Spacing * (Columns - 1))) / Columns, 100_000);
        if (cellHeight == 0 && entries.Find(entry => !entry.IsHeader) is { } first)
        {
            var cell = Take(first);
            if (FitsTallest)
            {
                // It may have been a row already. In other lists it is new, and as high as its layout says.
                (cell.Widget.Width, cell.Widget.Height) = (null, null);
            }

            foreach (var entry in FitsTallest ? entries.Where(entry => !entry.IsHeader) : [first])
            {
                Fill(cell, entry);
                cellHeight = Math.Max(cellHeight, MeasureHeight(cell.Widget, available));
            }

            Spare(cell, false);
        }

        if (headerHeight == 0 && entries.Exists(entry => entry.IsHeader))
        {
            var header = Take(new Entry { IsHeader = true });
            Fill(header, new Entry { IsHeader = true, Item = "A" });
            headerHeight = header.Widget.Measure(available).Y;
            Spare(header, true);
        }
    }

    /// <summary>Text beside a picture knows only once it is in its place how many lines it takes there.</summary>
    private static int MeasureHeight(Widget cell, Point available)
    {
        cell.Arrange(new Rectangle(Point.Zero, new Point(available.X, cell.Measure(available).Y)));
        foreach (var label in cell.SelfAndDescendants().OfType<RichLabel>().Where(label => label.Visible))
        {
            label.AskForHeight();
        }

        return cell.Measure(available).Y;
    }

    private void UpdateRows()
    {
        if (lastWidth == 0)
        {
            return;
        }

        var (top, bottom) = ((int)Offset - cellHeight, (int)Offset + ViewLength + cellHeight);
        Recycle(entry => entry.Place.Bottom < top || entry.Place.Top > bottom);
        for (var i = 0; i < entries.Count; i++)
        {
            var entry = entries[i];
            if (entry.Place.Bottom >= top && entry.Place.Top <= bottom && !shown.ContainsKey(i))
            {
                var cell = Take(entry);
                Fill(cell, entry);
                cell.Widget.Visible = true;
                cell.Widget.HorizontalAlignment = HorizontalAlignment.Left;
                cell.Widget.VerticalAlignment = VerticalAlignment.Top;
                (cell.Widget.Left, cell.Widget.Top) = (entry.Place.X, entry.Place.Y);
                (cell.Widget.Width, cell.Widget.Height) = (entry.Place.Width, entry.Place.Height);
                shown[i] = cell;
            }
        }
    }

    private Component Take(Entry entry)
    {
        var spare = entry.IsHeader ? spareHeaders : spareCells;
        return spare.TryPop(out var cell) ? cell : entry.IsHeader ? Layouts.Create<SectionHeader>(content) : createCell();
    }

    private void Fill(Component cell, Entry entry)
    {
        if (cell is SectionHeader header)
        {
            header.Title.Text = (string)entry.Item;
        }
        else
        {
            fillCell(cell, entry.Item);
        }
    }

    private void Recycle(Func<Entry, bool> isGone)
    {
        // The uppermost comes last and is taken again first: where nothing has changed, each row gets what it showed before.
        foreach (var (index, cell) in shown.Where(pair => pair.Key >= entries.Count || isGone(entries[pair.Key])).OrderByDescending(pair => pair.Key).ToList())
        {
            shown.Remove(index);
            Spare(cell, cell is SectionHeader);
        }
    }

    private void Spare(Component cell, bool isHeader)
    {
        cell.Widget.Visible = false;
        (isHeader ? spareHeaders : spareCells).Push(cell);
    }

    private void ShowEmptyText()
    {
        if (emptyLabel == null && !string.IsNullOrEmpty(EmptyText))
        {
            emptyLabel = new RichLabel { TextAlign = HorizontalAlignment.Center, TextColor = "ink-soft", Top = 60 };
            content.Widgets.Add(emptyLabel);
        }

        if (emptyLabel != null)
        {
            emptyLabel.Text = EmptyText;
            emptyLabel.Visible = entries.Count == 0;
        }
    }

    private sealed class Entry
    {
        public bool IsHeader;
        public object Item;
        public Rectangle Place;
    }
}
