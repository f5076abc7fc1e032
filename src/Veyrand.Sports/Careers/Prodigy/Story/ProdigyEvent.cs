/*
 * Holds a scene as a list of branches, where a choice names the branch that follows by its id.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>A scene of the prodigy's branching story.</summary>
public abstract class ProdigyEvent
{
    public string Id = RandomExtension.GenerateId();
    public string Title;
    public List<ProdigyEventBranch> ListBranches = [];
    public string InternalNotes;
    public List<Tag> ListTags = [];

    /// <summary>
    /// The values are written out, so reordering the names does not change their numbers.
    /// </summary>
    public enum Tag
    {
        LOVE = 0,
        RIVALRY = 1,
        BEST_FRIEND = 2,
        COACH = 3,
        FAMILY = 4,
        BASEBALL = 5,
    }

    public override string ToString() => Title;
}
