using Myra.Graphics2D.UI;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>The base of screens that are a titled list of things, one row a thing, under headers if wanted.</summary>
/// <typeparam name="T">What is listed.</typeparam>
/// <typeparam name="V">The component of a row; its layout has its name unless the screen's layout names another.</typeparam>
public abstract class AbstractPickerScreen<T, V> : AbstractPlayerScreen
    where V : Component
{
    private RowList rows;
    private string currentSection;

    public ScreenHeader ToolbarTitle;
    public ScrollView ScrollRect;
    public Container Content;
    public UiTemplate ListCellTemplate;
    public UiTemplate SectionCellTemplate;

    public bool ShouldRefreshBackToScreen = true;
    public bool ShouldRefreshOnLoop;
    public bool ShouldScrollToTopOnRefresh = true;
    public bool HasSections;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack || ShouldRefreshBackToScreen)
        {
            UpdateUi();
        }
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        if (ShouldRefreshOnLoop)
        {
            UpdateUi();
        }
    }

    protected abstract string GetTitle();

    protected abstract List<T> GetItems();

    protected virtual void UpdateUi()
    {
        ToolbarTitle.Title = GetTitle();
        if (ShouldScrollToTopOnRefresh)
        {
            ScrollRect.ScrollToTop();
        }

        rows ??= new RowList(this, Content);
        rows.Begin();
        currentSection = null;
        foreach (var item in GetItems())
        {
            var section = HasSections ? GetItemSection(item) : null;
            if (HasSections && section != currentSection)
            {
                currentSection = section;
                AddSectionCell(section);
            }

            AddCell(item);
        }

        rows.End();
    }

    /// <summary>The row for an item. It may have shown another one before: whoever fills it sets everything, events by "=".</summary>
    protected virtual V AddCell(T item) => rows.Add<V>(ListCellTemplate);

    protected virtual SectionHeader AddSectionCell(string sectionName)
    {
        var header = rows.Add<SectionHeader>(SectionCellTemplate);
        header.Title.Text = sectionName;
        return header;
    }

    /// <summary>The header under which an item stands.</summary>
    protected virtual string GetItemSection(T item) => "";
}
