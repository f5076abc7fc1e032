using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The money and the things bought in the shop.</summary>
[Stored]
public class Wallet
{
    public Dictionary<string, long> MapCurrencyIdAndMoney { get; set; } = [];

    public Dictionary<string, int> MapItemIdAndCount { get; set; } = [];
}
