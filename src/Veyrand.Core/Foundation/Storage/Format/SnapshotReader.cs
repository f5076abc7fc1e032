/*
 * Decodes the content behind a file's header into the object graph that a snapshot was taken of.
 * Read goes through the sections in the order in which ToFile wrote them: texts, types, then one
 * root value. ReadValue chooses by tag and hands objects to ReadObject, which comes back to
 * ReadValue for what they hold. Texts, types and objects are found by their position in shared
 * collections, so a step that is left out or reordered shifts what follows it. Counts, depth,
 * objects and memory are charged against limits along the way, and going over one raises
 * InvalidDataException.
 */
using System.Collections;
using System.Runtime.CompilerServices;

namespace Veyrand.Core.Foundation;

/// <summary>Makes objects from the file of a snapshot. It trusts nothing that the file says: no type, no length and no depth.</summary>
internal sealed class SnapshotReader
{
    private const int MaxTypeDepth = 16;
    private const int MaxValueSize = 128;
    private const int MaxObjects = 2_000_000;
    private const int MaxValues = 16_000_000;

    // Reading a game's largest file takes a few dozen times its size, boxes and all.
    private const int MemoryPerByte = 150;
    /// <summary>
    /// The base that even a tiny file gets; the allowance per byte is added to it.
    /// </summary>
    private const long LeastMemory = 16L * 1024 * 1024;
    private const long MostMemory = 256L * 1024 * 1024;

    private readonly BinaryReader reader;
    /// <summary>
    /// A reading of the thread's allocation counter and not a size, so the whole file has to be
    /// read on the thread that made the reader.
    /// </summary>
    private readonly long memoryLimit;
    /// <summary>
    /// An object's index here is the number that Snapshot.WriteObject gave it, which is what a
    /// Reference tag holds.
    /// </summary>
    private readonly List<object> objects = [];
    /// <summary>
    /// One entry for each use of a text, not for each different text; every Text tag takes the next
    /// one.
    /// </summary>
    private readonly Queue<string> texts = [];
    /// <summary>
    /// Record is null for collections and plain values; both parts are null for a type that can't
    /// be made.
    /// </summary>
    private readonly List<(Type Type, StoredRecord Record)> types = [];

    // Whatever is counted takes a byte at least, so all counts together can't exceed the file.
    private int countsLeft;
    private int depth;

    private SnapshotReader(BinaryReader reader)
    {
        this.reader = reader;
        countsLeft = (int)Math.Min(reader.BaseStream.Length, MaxValues);
        // With 1 MB of content the limit lies 16 + 150 = 166 MB above what the thread has
        // allocated so far; from 1.6 MB on it stays at 256 MB.
        memoryLimit = GC.GetAllocatedBytesForCurrentThread() + Math.Min(LeastMemory + (MemoryPerByte * reader.BaseStream.Length), MostMemory);
    }

    public static object Read(string key, byte[] file, int start)
    {
        using var bytes = new BinaryReader(new MemoryStream(file, start, file.Length - start, false));
        var reader = new SnapshotReader(bytes);
        reader.ReadTexts();
        reader.ReadTypes();
        // Counted now, because reading the values empties the queue.
        var textCount = reader.texts.Count;
        var data = reader.ReadValue(typeof(object));
        Snapshot.Reserve(key, file.Length, reader.objects.Count, textCount);
        return data;
    }

    private void ReadTexts()
    {
        var spelled = new List<string>();
        var count = ReadCount();
        texts.EnsureCapacity(count);
        for (var i = 0; i < count; i++)
        {
            var number = reader.Read7BitEncodedInt();
            // A number equal to the count of texts spelled so far announces a new one, whose
            // characters follow; a smaller one repeats an earlier text. "a", "b", "a" is stored as
            // 0 "a", 1 "b", 0.
            if (number == spelled.Count)
            {
                spelled.Add(reader.ReadString());
            }

            texts.Enqueue(spelled[number]);
        }
    }

    private void ReadTypes()
    {
        for (var left = ReadCount(); left > 0; left--)
        {
            RequireMemory();
            var type = ReadTypeName(0);
            // The names are read even when the type is unknown, and at once through ToArray;
            // otherwise the next type would begin at the wrong byte.
            var names = Enumerable.Range(0, ReadCount()).Select(_ => reader.ReadString()).ToArray();
            types.Add((type, type != null && SnapshotWriters.HasMembers(type) ? new StoredRecord(type, names) : null));
        }
    }

    /// <summary>Null for a type that the game doesn't have or doesn't store.</summary>
    private Type ReadTypeName(int nesting)
    {
        Require(nesting <= MaxTypeDepth, "a type is nested without end");
        var name = reader.ReadString();
        // The arguments are read to the end before anything is decided, so that an unknown type
        // also leaves the reader behind its whole name.
        var arguments = Enumerable.Range(0, ReadCount()).Select(_ => ReadTypeName(nesting + 1)).ToArray();
        if (arguments.Contains(null))
        {
            return null;
        }

        if (name == StoredTypes.ArrayName)
        {
            return arguments.Single().MakeArrayType();
        }

        var type = StoredTypes.Find(name);
        type = arguments.Length == 0 ? type : type?.MakeGenericType(arguments);
        type = type != null && StoredTypes.IsAllowed(type) ? type : null;
        // Only value types can fail here, as a reference type has merely the size of a reference.
        // ReadArray multiplies this size by the count.
        Require(type == null || RuntimeHelpers.SizeOf(type.TypeHandle) <= MaxValueSize, "a value is larger than any of a game");
        return type;
    }

    private object ReadValue()
    {
        switch ((StoredTag)reader.ReadByte())
        {
            case StoredTag.Null:
                return null;
            case StoredTag.False:
                return false;
            case StoredTag.True:
                return true;
            case StoredTag.Integer:
                var number = reader.Read7BitEncodedInt64();
                // Undoes the zigzag of WriteInteger, where 0, 1, 2, 3 stand for 0, -1, 1, -2. For
                // 3: 3 >>> 1 is 1, and 1 ^ -1 gives -2. The shift must be unsigned, since the top
                // bit belongs to the number.
                return (number >>> 1) ^ -(number & 1);
            case StoredTag.Float:
                return reader.ReadSingle();
            case StoredTag.Double:
                return reader.ReadDouble();
            case StoredTag.Text:
                return texts.Dequeue();
            case StoredTag.Reference:
                // May return an object that is still being filled, which is how cycles close.
                return objects[reader.Read7BitEncodedInt()];
            case StoredTag.Bytes:
                var bytes = Remember(new byte[ReadCount()]);
                reader.ReadExactly(bytes);
                return bytes;
            case StoredTag.Object:
                // The same limit as in Snapshot.WriteObject, so nesting that could be written can
                // be read. Byte arrays don't count on either side.
                Require(++depth <= Snapshot.MaxDepth, "the objects are nested deeper than those of any game");
                var value = ReadObject();
                depth--;
                return value;
            default:
                throw new InvalidDataException("The file holds a value of no known kind");
        }
    }

    private object ReadObject()
    {
        var (type, record) = types[reader.Read7BitEncodedInt()];
        var count = ReadCount();
        if (type == null)
        {
            // What it holds is still read: a later member may share one of these objects.
            Remember(StoredValues.Unknown);
            for (var i = 0; i < count; i++)
            {
                ReadValue();
            }

            return StoredValues.Unknown;
        }

        if (record != null)
        {
            Require(count == record.Count, "a record differs from its description");
            // Remembered before its members are read: the writer numbers the holder first, and a
            // member may refer back to it.
            var made = Remember(record.Create());
            for (var i = 0; i < count; i++)
            {
                record.Set(made, i, ReadValue());
            }

            return made;
        }

        if (StoredValues.IsPlain(type))
        {
            // The writer made for a plain type puts out exactly one value.
            Require(count == 1, "a plain value has several parts");
            return Remember(ReadValue(type));
        }

        return type.IsArray ? ReadArray(type.GetElementType(), count) : ReadCollection(type, count);
    }

    private Array ReadArray(Type element, int count)
    {
        // Charged before the array exists, because a short count can ask for much: 1,000,000
        // elements of 16 bytes are 16 MB.
        RequireMemory((long)count * RuntimeHelpers.SizeOf(element.TypeHandle));
        var array = Remember(Array.CreateInstance(element, count));
        for (var i = 0; i < count; i++)
        {
            array.SetValue(ReadValue(element), i);
        }

        return array;
    }

    private object ReadCollection(Type type, int count)
    {
        var parts = type.GenericTypeArguments;
        var collection = Remember(Activator.CreateInstance(type));
        // Lists and dictionaries are filled through their untyped interfaces. A set has neither,
        // nor has a queue, so their method is looked up once for the whole loop.
        var add = collection is IList or IDictionary ? null : type.GetMethod(nameof(HashSet<>.Add)) ?? type.GetMethod(nameof(Queue<>.Enqueue));
        // Keys and values are counted singly: a dictionary of 3 entries has a count of 6 and is
        // read in steps of 2.
        for (var i = 0; i < count; i += parts.Length)
        {
            var item = ReadValue(parts[0]);
            switch (collection)
            {
                case IList list:
                    list.Add(item);
                    break;
                case IDictionary dictionary:
                    // The key was read first, as it was written; a key that occurs twice makes Add
                    // throw.
                    dictionary.Add(item, ReadValue(parts[1]));
                    break;
                default:
                    add.Invoke(collection, [item]);
                    break;
            }
        }

        return collection;
    }

    /// <summary>
    /// A tag tells only the broad kind, as any integer comes back as a long; the declared type
    /// decides what it has to become.
    /// </summary>
    private object ReadValue(Type type) => StoredValues.Fit(ReadValue(), type);

    /// <summary>
    /// To be called once for each object that the writer numbered, in the same order; one call too
    /// many or too few would turn later references to other objects. Texts have no number.
    /// </summary>
    private T Remember<T>(T made)
    {
        Require(objects.Count < MaxObjects, "it holds more objects than any game");
        RequireMemory();
        objects.Add(made);
        return made;
    }

    /// <summary>
    /// The counter only grows, so memory that was already collected still counts.
    /// </summary>
    private void RequireMemory(long more = 0) => Require(GC.GetAllocatedBytesForCurrentThread() + more <= memoryLimit, "it takes more memory than any game");

    /// <summary>
    /// Takes from one budget for the whole file: with 100 left, a count of 60 passes and a
    /// following 50 is refused. This comes before the caller allocates anything by the count.
    /// </summary>
    private int ReadCount()
    {
        var count = reader.Read7BitEncodedInt();
        Require(count >= 0 && count <= countsLeft, "it counts more than it holds");
        countsLeft -= count;
        return count;
    }

    private static void Require(bool condition, string otherwise)
    {
        if (!condition)
        {
            throw new InvalidDataException("The file can't be read: " + otherwise);
        }
    }
}
