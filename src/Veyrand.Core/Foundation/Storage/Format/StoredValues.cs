using System.Globalization;

namespace Veyrand.Core.Foundation;

/// <summary>Plain values on their way into a file and back into the member that waits for them.</summary>
internal static class StoredValues
{
    private static readonly CultureInfo Invariant = CultureInfo.InvariantCulture;

    private static readonly Dictionary<Type, (string Format, Func<string, object> Parse)> AsText = new()
    {
        [typeof(decimal)] = ("G", text => decimal.Parse(text, Invariant)),
        [typeof(DateTime)] = ("O", text => DateTime.Parse(text, Invariant, DateTimeStyles.RoundtripKind)),
        [typeof(DateTimeOffset)] = ("O", text => DateTimeOffset.Parse(text, Invariant)),
        [typeof(TimeSpan)] = ("c", text => TimeSpan.Parse(text, Invariant)),
        [typeof(Guid)] = ("D", text => Guid.Parse(text)),
    };

    /// <summary>Stands for an object whose type the game no longer has; only a member that is gone too may hold it.</summary>
    public static object Unknown { get; } = new();

    public static IEnumerable<Type> TextTypes => AsText.Keys;

    public static bool IsPlain(Type type) => type.IsPrimitive || type.IsEnum || AsText.ContainsKey(type);

    public static bool IsStoredAsText(Type type) => AsText.ContainsKey(type);

    public static string ToText(IFormattable value) => value.ToString(AsText[value.GetType()].Format, Invariant);

    /// <summary>The value as the type asks for it. One that can't be had without loss makes the file unreadable, never a wrong game.</summary>
    public static object Fit(object value, Type type)
    {
        if (value == Unknown)
        {
            throw new NewerFileException("The file holds an object of a type that no saved game of this version has");
        }

        if (value == null || type.IsInstanceOfType(value))
        {
            return value;
        }

        type = Nullable.GetUnderlyingType(type) ?? type;
        return value switch
        {
            long number when type.IsEnum => Enum.ToObject(type, number),
            long number when type == typeof(ulong) => unchecked((ulong)number),
            long or int when type.IsPrimitive => Convert.ChangeType(value, type, Invariant),
            float number when type == typeof(double) => (double)number,
            string text when AsText.TryGetValue(type, out var form) => form.Parse(text),
            _ => throw new InvalidDataException($"A stored {value.GetType()} can't become the type {type}"),
        };
    }
}
