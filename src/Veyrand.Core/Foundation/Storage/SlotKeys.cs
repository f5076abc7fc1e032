namespace Veyrand.Core.Foundation;

/// <summary>What a slot of one kind holds: the type below each key, and the keys without which it is no whole save.</summary>
public sealed class SlotKeys
{
    private readonly Dictionary<string, Type> types = [];
    private readonly HashSet<string> required = [];

    public IReadOnlySet<string> Required => required;

    /// <summary>A key that every whole save writes.</summary>
    public SlotKeys Always<T>(string key)
    {
        required.Add(key);
        return Sometimes<T>(key);
    }

    /// <summary>A key that is written once the game has something to keep there.</summary>
    public SlotKeys Sometimes<T>(string key)
    {
        types.Add(key, typeof(T));
        return this;
    }

    /// <summary>The type that the key must hold; any, for a key that a later version has added.</summary>
    public Type GetTypeOf(string key) => types.GetValueOrDefault(key, typeof(object));
}
