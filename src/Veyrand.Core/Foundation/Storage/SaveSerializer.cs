using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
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
    private const int ReaderStackSize = 64 * 1024 * 1024;

    private static readonly byte[] Mark = "VEY1"u8.ToArray();

    private static Serializer serializer = Create();
    private static Task<Serializer> preparation;

    private static int HeaderSize => Mark.Length + SHA256.HashSizeInBytes;

    /// <summary>
    /// The first save and load of each kind of record take long, because their code is made then; doing it while the player
    /// reads the menu spares him the wait.
    /// </summary>
    public static Task Prepare() => preparation ??= Task.Run(() =>
    {
        var prepared = Create();
        foreach (var type in StoredTypes.GetRecordsOfAGame())
        {
            try
            {
                using var stream = new GuardedStream();
                prepared.Serialize(RuntimeHelpers.GetUninitializedObject(type), stream);
                stream.Position = 0;
                prepared.Deserialize<object>(stream);
            }
            catch (Exception e)
            {
                Logger.LogException(e);
            }
        }

        return serializer = prepared;
    });

    public static byte[] Serialize(string key, object data)
    {
        using var stream = new GuardedStream();
        stream.Write(Mark);
        stream.Write(new byte[SHA256.HashSizeInBytes]);
        serializer.Serialize(data, stream);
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

        // Every level of nesting has handlers of its own: a refused file needs far more room on the way out than on the way in.
        object data = null;
        ExceptionDispatchInfo failure = null;
        var reader = new Thread(() =>
        {
            try
            {
                using var stream = new GuardedStream(file, HeaderSize);
                data = serializer.Deserialize<object>(stream);
            }
            catch (Exception e)
            {
                failure = ExceptionDispatchInfo.Capture(e);
            }
        }, ReaderStackSize);
        reader.Start();
        reader.Join();
        failure?.Throw();
        return data;
    }

    public static bool IsSealed(string key, byte[] file) =>
        file.Length > HeaderSize && file.AsSpan(0, Mark.Length).SequenceEqual(Mark) &&
        CryptographicOperations.FixedTimeEquals(GetSeal(file), ComputeSeal(key, file));

    /// <summary>The seal as text; two files with the same one hold the same.</summary>
    public static string ReadSeal(byte[] file) => Convert.ToHexString(GetSeal(file));

    private static Serializer Create()
    {
        var types = new StoredTypes();
        return new Serializer(SerializerOptions.Default
            .WithVersionTolerance(true)
            .WithPreserveObjectReferences(true)
            .WithDisallowUnsafeType(true)
            .WithSerializerFactory([types])
            .WithTypeFilter(types));
    }

    private static ReadOnlySpan<byte> GetSeal(byte[] file) => file.AsSpan(Mark.Length, SHA256.HashSizeInBytes);

    private static byte[] ComputeSeal(string key, byte[] file)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(key));
        hash.AppendData(file, HeaderSize, file.Length - HeaderSize);
        return hash.GetHashAndReset();
    }
}
