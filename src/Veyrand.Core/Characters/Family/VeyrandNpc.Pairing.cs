namespace Veyrand.Core.Characters;

/// <content>Who may love, marry or be promised to whom. Every courtship, match and child asks here.</content>
public partial class VeyrandNpc
{
    /// <summary>One of two promised children is grown first, and must not wait for a child.</summary>
    private const int YearsBetweenPromised = 3;

    /// <summary>Grown people with grown people, children with children of their age, and nobody with close kin.</summary>
    public bool CanBePairedWith(VeyrandNpc other) =>
        IsGrownUp == other.IsGrownUp && (IsGrownUp || Math.Abs(Age - other.Age) <= YearsBetweenPromised) && !IsCloseKinOf(other);

    /// <summary>Courtship, love and children are for two grown people who are not close kin.</summary>
    public bool CanLove(VeyrandNpc other) => IsGrownUp && CanBePairedWith(other);

    /// <summary>Whether a marriage or a promise can stand. Between two birthdays the ages lie a year further apart.</summary>
    public bool CanStayPairedWith(VeyrandNpc other) =>
        ((IsGrownUp && other.IsGrownUp) || Math.Abs(Age - other.Age) <= YearsBetweenPromised + 1) && !IsCloseKinOf(other);

    /// <summary>Parents, grandparents, uncles and aunts, and the other way round; brothers and sisters, half ones too; and everybody himself.</summary>
    public bool IsCloseKinOf(VeyrandNpc other) => Id == other.Id
        || IsChildrenOf(other)
        || other.IsChildrenOf(this)
        || IsSameParent(FatherId, other.FatherId)
        || IsSameParent(MotherId, other.MotherId)
        || HasGrandparent(other)
        || other.HasGrandparent(this)
        || IsSiblingOfParentOf(other)
        || other.IsSiblingOfParentOf(this);

    /// <summary>An unknown father or mother is shared with nobody.</summary>
    internal static bool IsSameParent(string parentId, string otherParentId) => !string.IsNullOrEmpty(parentId) && parentId == otherParentId;

    private bool IsSiblingOfParentOf(VeyrandNpc other) => other.ListGrandparentsIds is { Count: > 0 } ids && (ids.Contains(FatherId) || ids.Contains(MotherId));

    /// <summary>Asked of the elder one, who still knows his children when they are long dead and forgotten.</summary>
    internal bool HasGrandparent(VeyrandNpc elder) =>
        elder.ListChildrenIds is { Count: > 0 } children && (children.Contains(FatherId) || children.Contains(MotherId));
}
