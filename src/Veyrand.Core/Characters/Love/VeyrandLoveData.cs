/*
 * Keeps, by id, whom the player's character loves and how far it has gone. The three flags are
 * independent, and the methods here only ever switch them on; VeyrandLoveEngine ends a love by
 * dropping the whole object.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The love of the player's character.</summary>
[Stored]
public class VeyrandLoveData
{
    public string PlayerNpcId { get; set; }

    public string LoverNpcId { get; set; }

    public bool IsLoveRelationship { get; set; }

    public bool IsMistress { get; set; }

    public bool IsRelationshipRevealed { get; set; }

    public VeyrandLoveData()
    {
    }

    /// <summary>
    /// A love made this way counts as a love relationship from the start, but neither as a mistress
    /// nor as revealed.
    /// </summary>
    public VeyrandLoveData(string playerNpcId, string loverNpcId)
    {
        PlayerNpcId = playerNpcId;
        LoverNpcId = loverNpcId;
        IsLoveRelationship = true;
    }

    public void TurnToLoveRelationship() => IsLoveRelationship = true;

    public void TurnToMistress() => IsMistress = true;

    public void RevealRelationship() => IsRelationshipRevealed = true;
}
