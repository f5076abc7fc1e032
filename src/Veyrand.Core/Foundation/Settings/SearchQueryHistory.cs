/*
 * Remembers one search with its text, order, direction and chosen toggles, and turns it into a
 * label; the constructor with arguments leaves the toggles for the caller to add.
 */
namespace Veyrand.Core.Foundation;

/// <summary>A search in the character picker that the player may repeat.</summary>
[Stored]
public class SearchQueryHistory
{
    public string QueryText;
    public NpcPickerSortOptions SortOptions;
    public bool IsRevertSort;
    public List<string> ListSelectedToggles = [];

    public SearchQueryHistory()
    {
    }

    public SearchQueryHistory(string queryText, NpcPickerSortOptions sortOptions, bool isRevertSort)
    {
        QueryText = queryText;
        SortOptions = sortOptions;
        IsRevertSort = isRevertSort;
    }

    public string GetLabel()
    {
        // A toggle "ToggleForMarriage" becomes "Marriage, "; with the text Anna, the order Age and
        // a reversed sort, the label reads "Anna" - Age (*) Marriage, .
        var toggles = (string.Join(", ", ListSelectedToggles) + ", ").Replace("Toggle", "").Replace("For", "");
        return string.IsNullOrEmpty(QueryText) && SortOptions == NpcPickerSortOptions.Default
            ? toggles
            : $"\"{QueryText}\" - {SortOptions}{(IsRevertSort ? " (*)" : "")} {toggles}";
    }
}
