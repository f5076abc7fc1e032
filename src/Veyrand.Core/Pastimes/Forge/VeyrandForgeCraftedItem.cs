/*
 * Tracks a piece through forging and holds the result of each component. Status is both the
 * progress and the index of the component to forge next, so each AdvanceCraftingProcess writes one
 * result and moves on by one. The quality members are computed from those results on demand.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A piece on the anvil, made of three components.</summary>
public class VeyrandForgeCraftedItem
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public CraftingStatus Status { get; set; }

    public List<ComponentStatus> ListComponentStatus { get; set; } = [];

    public VeyrandForgeCraftedItem()
    {
    }

    public VeyrandForgeCraftedItem(List<string> listComponentIds) =>
        ListComponentStatus = listComponentIds.ConvertAll(id => new ComponentStatus { ComponentId = id });

    public enum CraftingStatus
    {
        /// <summary>
        /// The numbers below Completed serve as indexes into ListComponentStatus, so they must stay
        /// consecutive from 0 and the list needs three components.
        /// </summary>
        NotStarted = 0,
        Step1Completed = 1,
        Step2Completed = 2,
        Completed = 3,
    }

    public bool IsSuperiorQuality => ListComponentStatus.Exists(component => component.IsSuperiorQuality);

    public bool IsTotalFailure => ListComponentStatus.Exists(component => component.IsTotalFailure);

    public void AdvanceCraftingProcess(bool isSuccess, bool isTotalFailure, bool isSuperiorQuality)
    {
        if (Status == CraftingStatus.Completed)
        {
            return;
        }

        // The result goes in before Status rises, because Status selects the component.
        GetCurrentComponentStatus().OnCrafted(isSuccess, isTotalFailure, isSuperiorQuality);
        Status++;
    }

    /// <summary>
    /// Valid only before Completed, whose value 3 lies past the end of a list of three.
    /// </summary>
    public ComponentStatus GetCurrentComponentStatus() => GetComponentStatusAtIndex((int)Status);

    public ComponentStatus GetComponentStatusAtIndex(int index) => ListComponentStatus[index];

    /// <summary>
    /// One total failure voids the stars of the whole piece; otherwise two successes and a plain
    /// miss give 2.
    /// </summary>
    public int GetQualityStars() => IsTotalFailure ? 0 : ListComponentStatus.Count(component => component.IsSuccess || component.IsSuperiorQuality);

    /// <summary>How one component turned out.</summary>
    public class ComponentStatus
    {
        public string ComponentId { get; set; }

        public bool HasBeenForged { get; set; }

        public bool IsSuccess { get; set; }

        public bool IsTotalFailure { get; set; }

        public bool IsSuperiorQuality { get; set; }

        public void OnCrafted(bool isSuccess, bool isTotalFailure, bool isSuperiorQuality)
        {
            IsSuccess = isSuccess;
            IsTotalFailure = isTotalFailure;
            IsSuperiorQuality = isSuperiorQuality;
            HasBeenForged = true;
        }
    }
}
