using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Realm;

namespace Veyrand.Game.Screens.Play;

/// <summary>A person or a place that a search has found.</summary>
public sealed class SearchResult
{
    /// <summary>The key of the header under which it stands.</summary>
    public string SectionKey { get; init; }

    public string Title { get; init; }

    public string Text { get; init; }

    /// <summary>The person, when it is one.</summary>
    public VeyrandNpc Npc { get; init; }

    public VeyrandNpcRelationship Relationship { get; init; }

    /// <summary>To whom a place belongs.</summary>
    public VeyrandKingdom Kingdom { get; init; }

    public Action Open { get; init; }

    /// <summary>A county has a row of its own kind, which this fills.</summary>
    public Action<ProvinceCountyCell> FillCounty { get; init; }
}
