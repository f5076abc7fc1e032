using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>Something the shop sells, with its price in each kind of money.</summary>
public class InventoryItemDefinition
{
    public string Id;
    public string Name;
    public bool IsNameResKey = true;
    public Sprite Icon;
    public string Description;
    public List<string> ListTags = [];
    public bool IsStorable = true;
    public bool IsStackable = true;
    public bool CanBeSold = true;
    public List<Currency> ListPriceCurrencies = [];
    public List<long> ListPrices = [];

    /// <summary>The price, or -1 when the item can't be bought with that money.</summary>
    public long GetPriceByCurrency(string currencyId)
    {
        var index = ListPriceCurrencies.FindIndex(currency => currency.Id == currencyId);
        return index >= 0 && index < ListPrices.Count ? ListPrices[index] : -1;
    }
}
