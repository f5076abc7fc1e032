namespace Veyrand.Core.Foundation;

/// <summary>The orders in which the character picker can list people.</summary>
public enum NpcPickerSortOptions
{
    Default = 0,
    ByName = 1,
    Relationship = 2,
    Age = 3,
    Titles = 4,
}
