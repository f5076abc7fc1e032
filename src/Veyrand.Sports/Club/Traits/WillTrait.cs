/*
 * Pairs a trait's catalogue id with its finished label, kept because the teammate it may name is
 * drawn at random.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A trait as a player carries it.</summary>
[Stored]
public class WillTrait
{
    public WillTrait()
    {
    }

    public WillTrait(string metadataId, string label)
    {
        MetadataId = metadataId;
        Label = label;
    }

    public string MetadataId { get; private set; }

    public string Label { get; private set; }
}
