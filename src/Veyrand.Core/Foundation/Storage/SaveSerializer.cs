using System.Security.Cryptography;
using System.Text;
using Hyperion;

namespace Veyrand.Core;

/// <summary>
/// Turns an object of the game into the content of its file and back. Each file carries a seal over its key and content,
/// so that a damaged, cut or exchanged one is noticed.
/// </summary>
internal static class SaveSerializer
{
    public const int MaxFileSize = 256 * 1024 * 1024;

    private static readonly byte[] Mark = "VEY1"u8.ToArray();
    private static readonly StoredTypes Types = new();
    private static readonly Serializer Serializer = new(SerializerOptions.Default
        .WithVersionTolerance(true)
        .WithPreserveObjectReferences(true)
        .WithDisallowUnsafeType(true)
        .WithSerializerFactory([Types])
        .WithTypeFilter(Types));

    private static int HeaderSize => Mark.Length + SHA256.HashSizeInBytes;

    public static byte[] Serialize(string key, object data)
    {
        using var stream = new GuardedStream();
        stream.Write(Mark);
        stream.Write(new byte[SHA256.HashSizeInBytes]);
        Serializer.Serialize(data, stream);
        var file = stream.ToArray();
        ComputeSeal(key, file).CopyTo(file, Mark.Length);
        return file;
    }

    public static object Deserialize(string key, byte[] file)
    {
        if (!IsSealed(key, file))
        {
            throw new InvalidDataException($"The stored {key} is damaged");
        }

        using var stream = new GuardedStream(file, HeaderSize);
        return Serializer.Deserialize<object>(stream);
    }

    public static bool IsSealed(string key, byte[] file) =>
        file.Length > HeaderSize && file.AsSpan(0, Mark.Length).SequenceEqual(Mark) &&
        CryptographicOperations.FixedTimeEquals(GetSeal(file), ComputeSeal(key, file));

    /// <summary>The seal as text; two files with the same one hold the same.</summary>
    public static string ReadSeal(byte[] file) => Convert.ToHexString(GetSeal(file));

    private static ReadOnlySpan<byte> GetSeal(byte[] file) => file.AsSpan(Mark.Length, SHA256.HashSizeInBytes);

    private static byte[] ComputeSeal(string key, byte[] file)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(key));
        hash.AppendData(file, HeaderSize, file.Length - HeaderSize);
        return hash.GetHashAndReset();
    }
}
