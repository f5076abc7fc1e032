using System.Security.Cryptography;
using System.Text;

namespace Veyrand.Core.Foundation;

/// <summary>
/// Turns an object of the game into the content of its file and back. Each file begins with a mark, the version of its form,
/// and a seal over its key and content, so that a damaged, cut or exchanged one is noticed.
/// </summary>
internal static class SaveSerializer
{
    public const int MaxFileSize = 256 * 1024 * 1024;
    public const int HeaderSize = SealStart + SHA256.HashSizeInBytes;
    private const int VersionPlace = 3;
    private const int SealStart = VersionPlace + 1;
    private const byte Version = (byte)'2';

    private static ReadOnlySpan<byte> Mark => "VEY"u8;

    /// <summary>
    /// The first save of each kind of record takes long, because its code is made then; doing it while the player reads the menu spares him the wait.
    /// </summary>
    public static void Prepare()
    {
        Deserialize(SlotManifest.Key, Serialize(SlotManifest.Key, new SlotManifest()));
        foreach (var type in StoredTypes.GetTypesOfAGame().Where(type => !type.IsValueType && !type.IsAbstract && type != typeof(string)))
        {
            SnapshotWriters.For(type);
        }
    }

    public static byte[] Serialize(string key, object data) => Snapshot.Take(key, data).ToFile();

    public static object Deserialize(string key, byte[] file, Type type = null)
    {
        if (!IsSealed(key, file))
        {
            throw new InvalidDataException($"The stored {key} is damaged");
        }

        var data = file[VersionPlace] == Version ? SnapshotReader.Read(key, file, HeaderSize)
            : file[VersionPlace] > Version ? throw new NewerFileException($"The stored {key} is from a newer version of the game")
            : throw new InvalidDataException($"The stored {key} is from another version of the game");
        return (type ?? typeof(object)).IsInstanceOfType(data) ? data : throw new InvalidDataException($"The stored {key} is of another type");
    }

    /// <summary>The file that holds these two parts, one after the other.</summary>
    public static byte[] Seal(string key, ReadOnlySpan<byte> tables, ReadOnlySpan<byte> values)
    {
        byte[] file = [.. Mark, Version, .. stackalloc byte[SHA256.HashSizeInBytes], .. tables, .. values];
        ComputeSeal(key, file).CopyTo(file, SealStart);
        return file;
    }

    public static bool IsSealed(string key, byte[] file) =>
        file.Length > HeaderSize && file.AsSpan().StartsWith(Mark) && CryptographicOperations.FixedTimeEquals(GetSeal(file), ComputeSeal(key, file));

    /// <summary>The seal as text; two files with the same one hold the same.</summary>
    public static string ReadSeal(byte[] file) => Convert.ToHexString(GetSeal(file));

    private static ReadOnlySpan<byte> GetSeal(byte[] file) => file.AsSpan(SealStart, SHA256.HashSizeInBytes);

    private static byte[] ComputeSeal(string key, byte[] file)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(key));
        hash.AppendData(file, HeaderSize, file.Length - HeaderSize);
        return hash.GetHashAndReset();
    }
}
