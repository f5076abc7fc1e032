namespace Veyrand.Core.Pastimes;

/// <summary>
/// The dice game's board. Whoever rolls a number takes the coin that lies on it or puts one there; the wedding (7) only
/// takes, the lucky pig (2) gives back everything but the wedding's coins, and the king (12) gives back all.
/// </summary>
public class GluckshausTable
{
    /// <summary>What each side puts on the table to sit down.</summary>
    public const int DefaultGold = 25;

    /// <summary>A side with no more than these has lost.</summary>
    public const int WinnerThreshold = 5;

    public const int PIG = 2;
    public const int WEDDING = 7;
    public const int KING = 12;

    private readonly int[] boardCoins = new int[KING];

    public GluckausPlayer Opponent { get; } = new() { Gold = DefaultGold, IsAi = true };

    public GluckausPlayer Player { get; } = new() { Gold = DefaultGold };

    /// <summary>One side is down to its last coins.</summary>
    public bool HasWinner => Math.Min(Opponent.Gold, Player.Gold) <= WinnerThreshold;

    /// <summary>The side with more coins.</summary>
    public GluckausPlayer Leader => Player.Gold > Opponent.Gold ? Player : Opponent;

    /// <summary>How many coins lie on the field of this number.</summary>
    public int GetCoins(int total) => boardCoins[total - 1];

    /// <summary>Moves the coins for a roll; answers what the side that rolled has won, or lost when below 0.</summary>
    public int Play(GluckausPlayer side, int total)
    {
        var change = total switch
        {
            PIG => Collect(false),
            KING => Collect(true),
            WEDDING => Pay(total),
            _ => GetCoins(total) > 0 ? Take(total) : Pay(total),
        };
        side.AddGold(change);
        return change;
    }

    private int Pay(int total)
    {
        boardCoins[total - 1]++;
        return -1;
    }

    private int Take(int total)
    {
        var coins = GetCoins(total);
        boardCoins[total - 1] = 0;
        return coins;
    }

    private int Collect(bool isWithWedding) =>
        Enumerable.Range(1, KING).Where(total => isWithWedding || total != WEDDING).Sum(Take);
}
