using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Veyrand.Core.Foundation;

/// <summary>
/// What an object and all that it holds were at one moment. Taking it is the only part of a save that the game waits for:
/// numbers are copied, texts can't change and are only pointed at, and the memory is that of the save before.
/// </summary>
/// <remarks>It runs twice in a game year, too seldom for the runtime to optimise it unasked.</remarks>
internal sealed partial class Snapshot
{
    public const int MaxDepth = 700;
    private const int LongestValue = 24;
    private const int SizeWorthKeeping = 16 * 1024;
    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;

    private static readonly ConcurrentDictionary<string, Snapshot> Spare = [];

    private readonly string key;
    private readonly List<string> texts = [];
    private readonly Dictionary<object, int> objectNumbers = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<nint, (int Number, Action<Snapshot, object> Write)> writers = [];
    private readonly List<Type> types = [];
    private byte[] values = new byte[256];
    private int length;
    private int objectCount;
    private int depth;

    private Snapshot(string key) => this.key = key;

    public static Snapshot Take(string key, object data)
    {
        var snapshot = Spare.TryRemove(key, out var spare) ? spare : new Snapshot(key);
        snapshot.WriteObject(data);
        return snapshot;
    }

    /// <summary>Sets memory aside for the next snapshot of something that was just loaded.</summary>
    public static void Reserve(string key, int size, int objects, int texts)
    {
        if (size >= SizeWorthKeeping && !Spare.ContainsKey(key))
        {
            new Snapshot(key).KeepAsSpare(size, objects, texts);
        }
    }

    [MethodImpl(Hot)]
    public void WriteObject(object value)
    {
        if (value is null or string)
        {
            WriteText((string)value);
            return;
        }

        ref var number = ref CollectionsMarshal.GetValueRefOrAddDefault(objectNumbers, value, out var isWritten);
        if (isWritten)
        {
            WriteTag(StoredTag.Reference);
            WriteNumber((ulong)number);
            return;
        }

        number = objectCount++;
        var type = value.GetType();
        if (type == typeof(byte[]))
        {
            WriteBytes((byte[])value);
            return;
        }

        if (++depth > MaxDepth)
        {
            throw new InvalidDataException("The objects are nested deeper than those of any game");
        }

        if (!writers.TryGetValue(type.TypeHandle.Value, out var writer))
        {
            writers[type.TypeHandle.Value] = writer = (types.Count, SnapshotWriters.For(type));
            types.Add(type);
        }

        WriteTag(StoredTag.Object);
        WriteNumber((ulong)writer.Number);
        writer.Write(this, value);
        depth--;
    }

    /// <summary>How many values the object that has just begun holds.</summary>
    [MethodImpl(Hot)]
    public void WriteCount(int count) => WriteNumber((ulong)count);

    [MethodImpl(Hot)]
    public void WriteText(string value)
    {
        WriteTag(value == null ? StoredTag.Null : StoredTag.Text);
        if (value != null)
        {
            texts.Add(value);
        }
    }

    [MethodImpl(Hot)]
    public void WriteBoolean(bool value) => WriteTag(value ? StoredTag.True : StoredTag.False);

    [MethodImpl(Hot)]
    public void WriteInteger(long value)
    {
        WriteTag(StoredTag.Integer);
        WriteNumber((ulong)((value << 1) ^ (value >> 63)));
    }

    [MethodImpl(Hot)]
    public void WriteFloat(float value)
    {
        WriteTag(StoredTag.Float);
        BinaryPrimitives.WriteSingleLittleEndian(values.AsSpan(length), value);
        length += sizeof(float);
    }

    [MethodImpl(Hot)]
    public void WriteDouble(double value)
    {
        WriteTag(StoredTag.Double);
        BinaryPrimitives.WriteDoubleLittleEndian(values.AsSpan(length), value);
        length += sizeof(double);
    }

    private void WriteBytes(byte[] value)
    {
        WriteTag(StoredTag.Bytes);
        WriteNumber((ulong)value.Length);
        MakeRoom(value.Length);
        value.CopyTo(values, length);
        length += value.Length;
    }

    /// <summary>Begins a value, and makes room for the numbers that follow.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void WriteTag(StoredTag tag)
    {
        if (length + LongestValue > values.Length)
        {
            MakeRoom(LongestValue);
        }

        values[length++] = (byte)tag;
    }

    /// <summary>Seven bits a byte, the lowest first, as <see cref="BinaryReader.Read7BitEncodedInt64"/> reads them.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void WriteNumber(ulong number)
    {
        for (; number >= 0x80; number >>= 7)
        {
            values[length++] = (byte)(number | 0x80);
        }

        values[length++] = (byte)number;
    }

    private void MakeRoom(int size)
    {
        if (length + size > values.Length)
        {
            Array.Resize(ref values, Math.Max(length + size, values.Length * 2));
        }
    }
}
