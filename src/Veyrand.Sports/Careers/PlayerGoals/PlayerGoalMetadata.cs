using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The template from which a favourite player's goal is drawn.</summary>
public abstract class PlayerGoalMetadata
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    [MustBeSet]
    public string Description;

    [MustBeSet]
    public string SuccessText;

    [MustBeSet]
    public int MinRange;

    [MustBeSet]
    public int MaxRange;

    public bool CanRangeBeMultipliedByLevel = true;
}
