using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;
using System.Text;
using System.Text.RegularExpressions;
using Hyperion;
using Hyperion.SerializerFactories;
using Hyperion.ValueSerializers;

namespace Veyrand.Core;

/// <summary>
/// Reads files of version 1, which Hyperion wrote. It lists the members of each record in the file, but reads them by their
/// places in the record of today; so collections and values are left to it, and records are filled here, by name.
/// </summary>
internal sealed partial class FirstVersionReader : ValueSerializerFactory, ITypeFilter
{
    private const int ReaderStackSize = 64 * 1024 * 1024;

    private static readonly HashSet<string> AssemblyWords =
        [typeof(FirstVersionReader).Assembly.GetName().Name, "System.Private.CoreLib", "core", "Version", "Culture", "PublicKeyToken"];

    private static readonly FirstVersionReader Rules = new();

    private static readonly Serializer Hyperion = new(SerializerOptions.Default
        .WithVersionTolerance(true)
        .WithPreserveObjectReferences(true)
        .WithDisallowUnsafeType(true)
        .WithSerializerFactory([Rules])
        .WithTypeFilter(Rules));

    public static object Read(byte[] file, int start)
    {
        // Every level of nesting has handlers of its own: a refused file needs far more room on the way out than on the way in.
        object data = null;
        ExceptionDispatchInfo failure = null;
        var reader = new Thread(() =>
        {
            try
            {
                using var stream = new GuardedStream(file, start);
                data = Hyperion.Deserialize<object>(stream, new Session(file, start));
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

    /// <summary>Looks at the name in the file before anything of that name is loaded.</summary>
    public bool IsAllowed(string typeName) => NameWords().Matches(typeName).All(word => AssemblyWords.Contains(word.Value) || StoredTypes.Find(word.Value) != null);

    // This factory stands before all others: it takes the records, and the types that nobody may store in order to refuse them.
    public override bool CanSerialize(Serializer serializer, Type type) => !StoredTypes.IsAllowed(type) || StoredTypes.IsRecord(type);

    public override bool CanDeserialize(Serializer serializer, Type type) => CanSerialize(serializer, type);

    public override ValueSerializer BuildSerializer(Serializer serializer, Type type, ConcurrentDictionary<Type, ValueSerializer> typeMapping)
    {
        if (!StoredTypes.IsAllowed(type))
        {
            throw new InvalidDataException($"Objects of the type {type} don't belong into a saved game");
        }

        var records = new ObjectSerializer(type);
        records.Initialize((stream, session) => ((Session)session).ReadRecord(stream, records), null);
        return typeMapping.GetOrAdd(type, records);
    }

    [GeneratedRegex(@"(?<![=\w.])[A-Za-z_][\w.+`]*")]
    private static partial Regex NameWords();

    private sealed class Session(byte[] file, int start) : DeserializerSession(Hyperion)
    {
        private readonly Dictionary<Type, StoredRecord> records = [];

        public object ReadRecord(Stream stream, ObjectSerializer kind)
        {
            if (!records.TryGetValue(kind.Type, out var record))
            {
                records[kind.Type] = record = new StoredRecord(kind.Type, ReadMemberNames(kind, (int)stream.Position));
            }

            var made = record.Create();
            TrackDeserializedObject(made);
            for (var i = 0; i < record.Count; i++)
            {
                record.Set(made, i, Serializer.Deserialize(stream, this));
            }

            return made;
        }

        /// <summary>Hyperion has passed the type's description and kept nothing of it: a mark, the type's name, and the names of its members.</summary>
        private string[] ReadMemberNames(ObjectSerializer kind, int position)
        {
            using var ofToday = new MemoryStream();
            kind.WriteManifest(ofToday, Serializer.GetSerializerSession());
            var heading = ofToday.GetBuffer().AsSpan(0, 1 + sizeof(int) + BitConverter.ToInt32(ofToday.GetBuffer(), 1));
            var found = file.AsSpan(start, position).LastIndexOf(heading);
            if (found < 0)
            {
                throw new InvalidDataException($"The file doesn't describe the type {kind.Type}");
            }

            var names = new string[file[start + found + heading.Length]];
            var next = start + found + heading.Length + 1;
            for (var i = 0; i < names.Length; i++)
            {
                var length = BitConverter.ToInt32(file, next);
                names[i] = StoredRecord.GetStoredName(Encoding.UTF8.GetString(file, next + sizeof(int), length));
                next += sizeof(int) + length;
            }

            return names;
        }
    }
}
