/*
 * Leafs through a list of page names and hands the current one to a callback. SetPages and both
 * arrows go through OnChangePageClick, so label and page change together. SetPages must come
 * before any click; it turns an empty list into one empty name, so the callback still runs.
 */
namespace Veyrand.Game.UI;

/// <summary>Two arrows and "2/3" that leaf round through pages; hidden when there is only one.</summary>
public sealed class Pager : OrvantaComponent
{
    private IReadOnlyList<string> pages = [];
    private Action<string> showPage;
    private int currentPageIndex;

    public Button PreviousButton;
    public Button NextButton;
    public RichLabel CurrentPageLabel;

    /// <summary>Begins at the first page.</summary>
    public void SetPages(IReadOnlyList<string> pages, Action<string> showPage)
    {
        (this.pages, this.showPage, currentPageIndex) = (pages.Count == 0 ? [""] : pages, showPage, 0);
        SetActive(pages.Count > 1);
        OnChangePageClick(0);
    }

    protected override void OnCreated()
    {
        PreviousButton.Clicked += () => OnChangePageClick(-1);
        NextButton.Clicked += () => OnChangePageClick(1);
    }

    private void OnChangePageClick(int bonus)
    {
        // Adding the count keeps the remainder from going negative: back from the first of 3 pages
        // is (0 - 1 + 3) % 3 = 2, the last.
        currentPageIndex = (currentPageIndex + bonus + pages.Count) % pages.Count;
        CurrentPageLabel.Text = $"{currentPageIndex + 1}/{pages.Count}";
        showPage(pages[currentPageIndex]);
    }
}
