/*
 * Makes and keeps a delegate per type that writes an object's count and then its values through
 * the methods of Snapshot. For returns the kept one or has Create choose: compiled expressions for
 * records and plain values, a plain loop for lists of references, and generic loops for other
 * collections. Values whose declared type has a tag of its own are written directly; the rest go
 * back to Snapshot.WriteObject, which asks For about their actual type. SnapshotReader relies on
 * the same counts and the same order.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Veyrand.Core.Foundation;

/// <summary>For each stored type the code that puts one of its objects into a snapshot; made once, when the type is first met.</summary>
internal static class SnapshotWriters
{
    private static readonly ConcurrentDictionary<Type, Action<Snapshot, object>> Writers = [];

    /// <summary>
    /// Two threads that meet a type together may both run Create; one result is kept, and both
    /// write the same. A refused type throws and leaves no entry.
    /// </summary>
    public static Action<Snapshot, object> For(Type type) => Writers.GetOrAdd(type, Create);

    /// <summary>True for what is stored member by member; false for collections and plain values.</summary>
    public static bool HasMembers(Type type) => StoredTypes.IsRecord(type) || !(StoredValues.IsPlain(type) || type.IsAssignableTo(typeof(IEnumerable)));

    private static Action<Snapshot, object> Create(Type type)
    {
        if (!StoredTypes.IsAllowed(type))
        {
            throw new InvalidDataException($"Objects of the type {type} don't belong into a saved game");
        }

        if (HasMembers(type))
        {
            // The fields come in the order of GetMembers, whose keys Snapshot writes as the type's
            // names, so the nth value belongs to the nth name.
            return Compile(type, record => StoredRecord.GetMembers(type).Values.Select(field => Expression.Field(record, field)));
        }

        if (StoredValues.IsPlain(type))
        {
            return Compile(type, value => [value]);
        }

        var parts = type.IsArray ? [type.GetElementType()] : type.GetGenericArguments();
        var isList = type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
        // References need no boxing, so one method can serve all these lists through IList. Lists
        // of value types go to ForSequence, which keeps the elements typed.
        if (isList && !parts[0].IsValueType)
        {
            return WriteListOfObjects;
        }

        // Two type arguments mean a dictionary, one a sequence. Reflection is paid for only here,
        // while the delegate is made.
        return (Action<Snapshot, object>)typeof(SnapshotWriters)
            .GetMethod(parts.Length == 2 ? nameof(ForDictionary) : nameof(ForSequence), BindingFlags.Static | BindingFlags.NonPublic)
            .MakeGenericMethod(parts)
            .Invoke(null, null);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void WriteListOfObjects(Snapshot snapshot, object value)
    {
        var list = (IList)value;
        var count = list.Count;
        snapshot.WriteCount(count);
        for (var i = 0; i < count; i++)
        {
            snapshot.WriteObject(list[i]);
        }
    }

    private static Action<Snapshot, object> ForSequence<T>()
    {
        // Fetched outside the delegate, so that the element's code is compiled now and not in the
        // middle of a snapshot.
        var write = Element<T>.Write;
        return (snapshot, value) =>
        {
            var items = (IReadOnlyCollection<T>)value;
            snapshot.WriteCount(items.Count);
            // A queue is walked from its front, so enqueuing in this order restores it.
            foreach (var item in items)
            {
                write(snapshot, item);
            }
        };
    }

    private static Action<Snapshot, object> ForDictionary<TKey, TValue>()
    {
        var (writeKey, writeValue) = (Element<TKey>.Write, Element<TValue>.Write);
        return (snapshot, value) =>
        {
            var entries = (Dictionary<TKey, TValue>)value;
            // Keys and values count singly, so 3 entries give 6; the reader steps by two.
            snapshot.WriteCount(entries.Count * 2);
            foreach (var entry in entries)
            {
                writeKey(snapshot, entry.Key);
                writeValue(snapshot, entry.Value);
            }
        };
    }

    private static Action<Snapshot, object> Compile(Type type, Func<Expression, IEnumerable<Expression>> getValues)
    {
        // The object is cast or unboxed once into a typed variable, from which the values are then
        // taken.
        var (snapshot, untyped, typed) = (Expression.Parameter(typeof(Snapshot)), Expression.Parameter(typeof(object)), Expression.Variable(type));
        var writes = getValues(typed).Select(value => Write(snapshot, value)).ToList();
        Expression[] steps =
        [
            Expression.Assign(typed, Expression.Convert(untyped, type)),
            Expression.Call(snapshot, nameof(Snapshot.WriteCount), null, Expression.Constant(writes.Count)),
            .. writes,
        ];
        return Expression.Lambda<Action<Snapshot, object>>(Expression.Block([typed], steps), snapshot, untyped).Compile();
    }

    private static Expression Write(Expression snapshot, Expression value)
    {
        var type = value.Type;
        // What is there is written like a plain value of the underlying type. An empty one goes
        // out as a null text, for which WriteText puts only the Null tag.
        if (Nullable.GetUnderlyingType(type) != null)
        {
            return Expression.IfThenElse(
                Expression.Property(value, nameof(Nullable<>.HasValue)),
                Write(snapshot, Expression.Property(value, nameof(Nullable<>.Value))),
                Write(snapshot, Expression.Constant(null, typeof(string))));
        }

        // Asked before the type code, so for such a type the text wins over a number.
        if (StoredValues.IsStoredAsText(type))
        {
            return Write(snapshot, Expression.Call(typeof(StoredValues), nameof(StoredValues.ToText), null, Expression.Convert(value, typeof(IFormattable))));
        }

        // An enum has the type code of its underlying number and goes out as an integer unless it
        // was taken as text above. The conversion to long doesn't check for overflow:
        // ulong.MaxValue becomes -1, with its bits kept. A struct that reaches the last case is
        // boxed and gets an object number of its own.
        var (method, argument) = Type.GetTypeCode(type) switch
        {
            TypeCode.String => (nameof(Snapshot.WriteText), type),
            TypeCode.Boolean => (nameof(Snapshot.WriteBoolean), type),
            TypeCode.Single => (nameof(Snapshot.WriteFloat), type),
            TypeCode.Double => (nameof(Snapshot.WriteDouble), type),
            >= TypeCode.Char and <= TypeCode.UInt64 => (nameof(Snapshot.WriteInteger), typeof(long)),
            _ => (nameof(Snapshot.WriteObject), typeof(object)),
        };
        return Expression.Call(snapshot, method, null, Expression.Convert(value, argument));
    }

    /// <summary>
    /// The runtime makes one such class for each T, so the code for an element type is compiled
    /// once and shared by the collections of it.
    /// </summary>
    private static class Element<T>
    {
        public static readonly Action<Snapshot, T> Write = Compile();

        private static Action<Snapshot, T> Compile()
        {
            var (snapshot, value) = (Expression.Parameter(typeof(Snapshot)), Expression.Parameter(typeof(T)));
            return Expression.Lambda<Action<Snapshot, T>>(SnapshotWriters.Write(snapshot, value), snapshot, value).Compile();
        }
    }
}
