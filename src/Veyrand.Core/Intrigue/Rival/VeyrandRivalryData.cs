/*
 * Pairs the player's character with his rival by id and remembers whether the player knows.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Intrigue;

/// <summary>The rival of the player's character.</summary>
[Stored]
public class VeyrandRivalryData
{
    public string PlayerNpcId { get; set; }

    public string RivalNpcId { get; set; }

    public bool IsRivalryRevealed { get; set; }

    public VeyrandRivalryData()
    {
    }

    public VeyrandRivalryData(string playerNpcId, string rivalNpcId)
    {
        PlayerNpcId = playerNpcId;
        RivalNpcId = rivalNpcId;
    }

    /// <summary>
    /// Nothing here takes it back; a new rival gets a new record, unrevealed again.
    /// </summary>
    public void RevealRivalry() => IsRivalryRevealed = true;
}
