namespace Veyrand.Game.Art;

/// <summary>Chance that always falls the same way for the same name, so that a face never changes.</summary>
public sealed class PortraitDice
{
    private uint state;

    public PortraitDice(string seed)
    {
        state = 2166136261;
        foreach (var letter in seed)
        {
            state = (state ^ letter) * 16777619;
        }

        Next();
        Next();
    }

    /// <summary>Something between the two ends.</summary>
    public float Between(float from, float to) => from + (to - from) * (Next() / (float)uint.MaxValue);

    public int Index(int count) => (int)(Next() % (uint)count);

    public bool Chance(float share) => Between(0f, 1f) < share;

    public T Pick<T>(params T[] choices) => choices[Index(choices.Length)];

    private uint Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return state;
    }
}
