using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>Prices of goods and the rules of the caravan.</summary>
[Catalogue("trade")]
public class VeyrandTradeMetadatas
{
    public int BaseFoodPrice = 10;
    public int BaseWinePrice = 18;
    public int BaseArtPrice = 25;
    public int BaseJewelPrice = 35;

    [MustBeSet]
    public int ChangeTradeTypePrice;

    [MustBeSet]
    public int[] CaravanXpRanks = [];

    [MustBeSet]
    public int TradeCaravanDurationDays = 365;

    [Percent]
    public int CaravanProbabilityOfDeath = 10;
}
