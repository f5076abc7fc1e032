using Hyperion;

namespace Veyrand.Core;

/// <summary>Turns objects of the game into bytes and back.</summary>
internal static class SaveSerializer
{
    private static readonly Serializer serializer = new(SerializerOptions.Default.WithVersionTolerance(true).WithPreserveObjectReferences(true));

    public static byte[] Serialize(object data)
    {
        using var stream = new MemoryStream();
        serializer.Serialize(data, stream);
        return stream.ToArray();
    }

    public static object Deserialize(byte[] bytes) => serializer.Deserialize<object>(new MemoryStream(bytes));
}
