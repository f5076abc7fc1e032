namespace Veyrand.Core.Foundation;

/// <summary>Every die, coin and draw of the simulation, and the ids of what it creates.</summary>
public static class RandomExtension
{
    private static System.Random shared = new();

    [ThreadStatic]
    private static System.Random ofThisThread;

    // Screens pick wordings too, whenever they redraw: from a source of its own, so that looking at the game does not change it.
    private static System.Random wordings = new();

    private static System.Random rnd => ofThisThread ?? shared;

    /// <summary>For a thread beside the game's: the records that it makes draw their ids without touching the game's dice.</summary>
    internal static void KeepThisThreadApart() => ofThisThread = new System.Random();

    /// <summary>Reads or imagines something with dice of its own: constructors draw, and whoever only looks must not change a seeded run.</summary>
    public static T ReadWithOwnDice<T>(string name, Func<T> read)
    {
        var before = ofThisThread;
        ofThisThread = new System.Random(name.Aggregate(0, (seed, letter) => seed * 31 + letter));
        try
        {
            return read();
        }
        finally
        {
            ofThisThread = before;
        }
    }

    /// <summary>Makes every following draw repeat exactly, ids included.</summary>
    public static void Seed(int seed)
    {
        shared = new System.Random(seed);
        wordings = new System.Random(seed);
    }

    /// <summary>One of several wordings of the same text; the empty value when there is none.</summary>
    public static T SampleWording<T>(IList<T> list) => list == null || list.Count == 0 ? default : list[wordings.Next(list.Count)];

    /// <summary>A whole number from 0 to max, both included.</summary>
    public static int NextInt(int max) => rnd.Next(0, max + 1);

    /// <summary>A whole number from min to max, both included.</summary>
    public static int NextInt(int min, int max) => rnd.Next(min, max + 1);

    public static float NextFloat() => (float)rnd.NextDouble();

    public static double NextDouble() => rnd.NextDouble();

    public static double Random() => rnd.NextDouble();

    public static double NextDouble(float min, float max) => rnd.NextDouble() * (max - min) + min;

    public static float NextFloat(float min, float max) => (max - min) * NextFloat() + min;

    public static double NextDouble(double min, double max) => (max - min) * rnd.NextDouble() + min;

    public static bool GetRandomBool() => NextInt(0, 1) == 0;

    public static int RollD100() => NextInt(1, 100);

    public static int RollD60() => NextInt(1, 60);

    public static int RollD20() => NextInt(1, 20);

    public static int RollD12() => NextInt(1, 12);

    public static int RollD10() => NextInt(1, 10);

    public static int RollD6() => NextInt(1, 6);

    public static int RollDie(int number) => NextInt(1, number);

    public static int RollDice(int number, int value)
    {
        var sum = 0;
        for (var i = 0; i < number; i++)
        {
            sum += RollDie(value);
        }

        return sum;
    }

    /// <summary>0 to 100, bell-shaped around 50.</summary>
    public static int RollGaussianD100()
    {
        var u1 = 1.0 - rnd.NextDouble();
        var u2 = 1.0 - rnd.NextDouble();
        var z = Math.Sqrt(-2.0 * Math.Log(u1)) * Math.Sin(Math.Tau * u2);
        return (int)Math.Clamp(50 + 16.66 * z, 0, 100);
    }

    /// <summary>Any element with the same chance; the type's empty value when there is none.</summary>
    public static T GetRandomElementOfList<T>(IEnumerable<T> list)
    {
        if (list is IList<T> indexed)
        {
            return indexed.Count == 0 ? default : indexed[NextInt(0, indexed.Count - 1)];
        }

        var count = list?.Count() ?? 0;
        return count == 0 ? default : list.ElementAt(NextInt(0, count - 1));
    }

    /// <summary>A new id in the usual form of 36 characters.</summary>
    public static string GenerateId()
    {
        Span<byte> bytes = stackalloc byte[16];
        rnd.NextBytes(bytes);
        bytes[7] = (byte)(bytes[7] & 0x0F | 0x40);
        bytes[8] = (byte)(bytes[8] & 0x3F | 0x80);
        return new Guid(bytes).ToString();
    }

    /// <summary>A new id of seven characters from 0-9 and A-F.</summary>
    public static string GenerateShortId() => rnd.Next(1 << 28).ToString("X7");

    /// <summary>Not from the game's dice: a login must not change a seeded run.</summary>
    public static string GenerateGamertag() => Guid.NewGuid().ToString("N")[..7].ToUpperInvariant();
}
