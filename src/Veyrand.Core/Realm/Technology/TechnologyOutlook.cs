namespace Veyrand.Core.Realm;

/// <summary>When a kingdom's scholars could begin with a technology, and what is missing until then.</summary>
public sealed record TechnologyOutlook(TechnologyOutlook.Stage At, VeyrandTechnology Missing = null, int Known = 0, int Needed = 0)
{
    /// <summary>How near a technology is.</summary>
    public enum Stage
    {
        Known,
        AtWork,
        Proposed,

        /// <summary>It waits for a free place among the proposals; chance decides which one gets it.</summary>
        Waiting,
        NeedsTechnology,

        /// <summary>The kingdom must first know so many of the simpler ones.</summary>
        NeedsKnowledge,
        NeedsLaterAge,
    }
}
