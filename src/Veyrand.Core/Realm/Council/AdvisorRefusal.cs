namespace Veyrand.Core.Realm;

/// <summary>What keeps an advisor in his seat when the king wants another one there.</summary>
public enum AdvisorRefusal
{
    None,

    /// <summary>A spymaster who hates his king would talk.</summary>
    KnowsTooMuch,
    Law,
}
