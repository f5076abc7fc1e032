/*
 * Holds the coins of one side; AddGold takes signed amounts, so a lost coin arrives as -1.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>One purse at the dice table.</summary>
public class GluckausPlayer
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string PlayerName;

    public int Gold { get; set; }

    public bool IsAi;

    public void AddGold(int amount) => Gold += amount;
}
