using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>A town where the player's caravan can sell its load.</summary>
public class TradeCaravanDestination
{
    public string Id { get; set; }

    public string DestinationName { get; set; }

    public int CriticalSuccessBonus { get; set; }

    public int CriticalFailureBonus { get; set; }

    public TradeCaravanDestination()
    {
        Id = RandomExtension.GenerateShortId();
    }
}
