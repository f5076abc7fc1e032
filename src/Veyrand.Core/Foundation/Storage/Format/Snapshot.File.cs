using System.Text;

namespace Veyrand.Core.Foundation;

/// <summary>The slow half, for any thread: it no longer looks at the game.</summary>
internal sealed partial class Snapshot
{
    private readonly Dictionary<string, int> textNumbers = [];
    private readonly MemoryStream tables = new();

    /// <summary>The sealed file: its texts, its types with the names of their members, and the values. The snapshot is used up by it.</summary>
    public byte[] ToFile()
    {
        using (var writer = new BinaryWriter(tables, Encoding.UTF8, true))
        {
            WriteTexts(writer);
            WriteTypes(writer);
        }

        var file = SaveSerializer.Seal(key, tables.GetBuffer().AsSpan(0, (int)tables.Length), values.AsSpan(0, length));
        if (file.Length >= SizeWorthKeeping)
        {
            KeepAsSpare(length, objectCount, texts.Count);
        }

        return file;
    }

    private static void WriteTypeName(BinaryWriter writer, Type type)
    {
        var arguments = type.IsArray ? [type.GetElementType()] : type.GetGenericArguments();
        writer.Write(type.IsArray ? StoredTypes.ArrayName : StoredTypes.GetName(type));
        writer.Write7BitEncodedInt(arguments.Length);
        foreach (var argument in arguments)
        {
            WriteTypeName(writer, argument);
        }
    }

    /// <summary>For each place its text's number; a text is spelled out where it first stands.</summary>
    private void WriteTexts(BinaryWriter writer)
    {
        writer.Write7BitEncodedInt(texts.Count);
        foreach (var text in texts)
        {
            var isNew = textNumbers.TryAdd(text, textNumbers.Count);
            writer.Write7BitEncodedInt(textNumbers[text]);
            if (isNew)
            {
                writer.Write(text);
            }
        }
    }

    private void WriteTypes(BinaryWriter writer)
    {
        writer.Write7BitEncodedInt(types.Count);
        foreach (var type in types)
        {
            WriteTypeName(writer, type);
            string[] names = SnapshotWriters.HasMembers(type) ? [.. StoredRecord.GetMembers(type).Keys] : [];
            writer.Write7BitEncodedInt(names.Length);
            Array.ForEach(names, writer.Write);
        }
    }

    /// <summary>Empties it and leaves room for a world that has grown by half, so that the game needn't wait for that either.</summary>
    private void KeepAsSpare(int size, int objects, int textCount)
    {
        texts.Clear();
        textNumbers.Clear();
        objectNumbers.Clear();
        writers.Clear();
        types.Clear();
        tables.SetLength(0);
        length = objectCount = 0;
        MakeRoom(size + (size / 2));
        objectNumbers.EnsureCapacity(objects + (objects / 2));
        texts.EnsureCapacity(textCount + (textCount / 2));
        Spare[key] = this;
    }
}
