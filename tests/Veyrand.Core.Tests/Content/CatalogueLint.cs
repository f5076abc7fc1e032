/*
 * Loads catalogues of game content and checks their records by reflection, so that a new field is
 * covered once it carries its attributes. Walk goes through a catalogue from the outside in and
 * hands each record to a visitor; Register, Check and the collecting methods supply such visitors.
 * The constructor and Add gather the ids of the records, and Check then tests references against
 * them, so all content must be added before Check is called. What is wrong is collected as lines
 * of text, not thrown.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Tests.Content;

/// <summary>Walks through every record of every catalogue and holds each field to what its marks say.</summary>
public sealed class CatalogueLint
{
    private readonly Dictionary<string, object> catalogues = [];
    /// <summary>
    /// Register files each id under the record's type and under its base classes.
    /// </summary>
    private readonly Dictionary<Type, HashSet<string>> idsByType = [];
    private readonly List<string> findings = [];
    /// <summary>
    /// Loaded only when a map name is first looked up, so content without such names needs no map.
    /// </summary>
    private readonly Lazy<IWorldMap> map;

    public CatalogueLint(IAssetStore assets)
        : this(assets, GetCatalogues().Where(pair => Exists(assets, pair.Name)))
    {
    }

    public CatalogueLint(IAssetStore assets, IEnumerable<(string Name, Type Type)> wanted)
    {
        map = new Lazy<IWorldMap>(() => WorldMap.Load(assets));
        foreach (var (name, type) in wanted)
        {
            // The record type is known only at run time, so the generic method is closed by
            // reflection. An error while loading comes out wrapped in a TargetInvocationException.
            var load = typeof(IAssetStore).GetMethod(nameof(IAssetStore.LoadCatalogue)).MakeGenericMethod(type);
            Add(name, load.Invoke(assets, [name]));
        }
    }

    public static IEnumerable<(string Name, Type Type)> GetCatalogues(Assembly assembly = null) =>
        from type in (assembly ?? typeof(CatalogueAttribute).Assembly).GetTypes()
        from name in type.GetCustomAttribute<CatalogueAttribute>()?.Names ?? []
        select (name, type);

    public static bool Exists(IAssetStore assets, string name)
    {
        var path = Path.Combine(assets.ContentPath, "catalogues", name);
        return File.Exists(path + ".json") || Directory.Exists(path);
    }

    /// <summary>Takes in content that is no catalogue, but marked like one.</summary>
    public void Add(string name, object content)
    {
        catalogues[name] = content;
        Walk(content, name, (record, _, _) => Register(record));
    }

    /// <summary>What is wrong, one line each, with the place.</summary>
    public IReadOnlyList<string> Check()
    {
        foreach (var (name, catalogue) in catalogues)
        {
            Walk(catalogue, name, Check);
        }

        return findings;
    }

    /// <summary>All pictures that the catalogues name.</summary>
    public ISet<string> GetSprites()
    {
        var sprites = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var (name, catalogue) in catalogues)
        {
            Walk(catalogue, name, (record, _, _) =>
            {
                foreach (var member in GetMembers(record.GetType()))
                {
                    foreach (var sprite in AsList(GetValue(member, record)).OfType<Sprite>().Where(sprite => !string.IsNullOrEmpty(sprite.Name)))
                    {
                        sprites.Add(sprite.Name);
                    }
                }
            });
        }

        return sprites;
    }

    /// <summary>Every value of an enumeration that the records name, with the fields that name it.</summary>
    public IReadOnlyDictionary<Enum, HashSet<string>> GetChoices()
    {
        var choices = new Dictionary<Enum, HashSet<string>>();
        foreach (var (name, catalogue) in catalogues)
        {
            Walk(catalogue, name, (record, _, type) =>
            {
                foreach (var member in GetMembers(type))
                {
                    foreach (var choice in AsList(GetValue(member, record)).OfType<Enum>())
                    {
                        choices.TryAdd(choice, []);
                        // DeclaringType is the class where the member is written, so an inherited
                        // field appears once under its base class and not under each subclass.
                        choices[choice].Add($"{member.DeclaringType.Name}.{member.Name}");
                    }
                }
            });
        }

        return choices;
    }

    /// <summary>Every field that some record sets to something else than a new record has, with the place of the first that does.</summary>
    public IReadOnlyDictionary<MemberInfo, string> GetSettings()
    {
        var places = new Dictionary<MemberInfo, string>();
        var fresh = new Dictionary<Type, object>();
        foreach (var (name, catalogue) in catalogues)
        {
            Walk(catalogue, name, (record, place, type) =>
            {
                if (!fresh.TryGetValue(type, out var blank))
                {
                    // One blank record per type serves for comparison. A type without a public
                    // parameterless constructor gets null, and then each field that is set counts
                    // as changed.
                    fresh[type] = blank = type.GetConstructor([]) == null ? null : Activator.CreateInstance(type);
                }

                foreach (var member in GetMembers(type))
                {
                    var value = GetValue(member, record);
                    // Lists compare by reference, so a filled list counts as set even if a new
                    // record holds equal entries.
                    if (!IsUnset(value) && !value.Equals(blank == null ? null : GetValue(member, blank)))
                    {
                        // Looked up again on the declaring class, because reflection gives a
                        // different MemberInfo for each subclass through which a field is seen;
                        // otherwise one field would fill several keys.
                        places.TryAdd(member.DeclaringType.GetMember(member.Name)[0], place);
                    }
                }
            });
        }

        return places;
    }

    /// <summary>
    /// Properties without a setter are left out, and so are indexers, which GetValue could not read
    /// without arguments.
    /// </summary>
    private static IEnumerable<MemberInfo> GetMembers(Type type) => type
        .GetMembers(BindingFlags.Instance | BindingFlags.Public)
        .Where(
            member => member is FieldInfo || (member is PropertyInfo { CanWrite: true, CanRead: true } property && property.GetIndexParameters().Length == 0));

    private static object GetValue(MemberInfo member, object record) =>
        member is FieldInfo field ? field.GetValue(record) : ((PropertyInfo)member).GetValue(record);

    /// <summary>
    /// The string case must stand before IEnumerable, or a text would break up into its letters. A
    /// dictionary gives its values and drops its keys.
    /// </summary>
    private static IEnumerable<object> AsList(object value) => value switch
    {
        null => [],
        string text => [text],
        IDictionary map => map.Values.Cast<object>(),
        IEnumerable list => list.Cast<object>(),
        _ => [value],
    };

    private static string GetId(object record) => record.GetType().GetField("Id")?.GetValue(record) as string
        ?? record.GetType().GetProperty("Id")?.GetValue(record) as string;

    /// <summary>
    /// Visits a record before what it holds. It goes down only into class objects from assemblies
    /// marked with StoredAttribute, so texts, numbers and library types end the path. Visited
    /// records are not remembered, so the content must form a tree without cycles.
    /// </summary>
    private static void Walk(object record, string place, Action<object, string, Type> visit)
    {
        visit(record, place, record.GetType());
        foreach (var member in GetMembers(record.GetType()))
        {
            var value = GetValue(member, record);
            var index = 0;
            foreach (var item in AsList(value))
            {
                if (item != null && item.GetType().Assembly.IsDefined(typeof(StoredAttribute)) &&
                    item.GetType() is { IsEnum: false, IsValueType: false } && item is not NamedAsset)
                {
                    // A single value is its own item and gets no index. In a list the id is shown,
                    // or else the position, as in name.Field[2]; items that are not walked count
                    // too.
                    var number = value == item ? "" : $"[{GetId(item) ?? index.ToString(CultureInfo.InvariantCulture)}]";
                    Walk(item, $"{place}.{member.Name}{number}", visit);
                }

                index++;
            }
        }
    }

    private void Register(object record)
    {
        if (GetId(record) is not { } id)
        {
            return;
        }

        // The id is filed under each base class as well, so a reference to a base type accepts
        // records of its subclasses.
        for (var type = record.GetType(); type != null && type != typeof(object); type = type.BaseType)
        {
            if (!idsByType.TryGetValue(type, out var ids))
            {
                idsByType[type] = ids = [];
            }

            ids.Add(id);
        }
    }

    private void Check(object record, string place, Type type)
    {
        foreach (var member in GetMembers(type))
        {
            var value = GetValue(member, record);
            var memberPlace = place + "." + member.Name;
            CheckUniqueIds(value, memberPlace);
            foreach (var mark in member.GetCustomAttributes())
            {
                CheckMark(mark, value, memberPlace);
            }
        }
    }

    /// <summary>
    /// Ids must differ within one list; the same id in two lists is no finding here.
    /// </summary>
    private void CheckUniqueIds(object value, string place)
    {
        if (value is IList list)
        {
            foreach (var id in list.Cast<object>()
                .Where(item => item != null)
                .Select(GetId)
                .Where(id => id != null)
                .GroupBy(id => id)
                .Where(group => group.Count() > 1))
            {
                findings.Add($"{place}: the id {id.Key} stands {id.Count()} times");
            }
        }
    }

    private void CheckMark(Attribute mark, object value, string place)
    {
        switch (mark)
        {
            case MustBeSetAttribute when IsUnset(value):
                findings.Add($"{place} is missing");
                break;
            case PercentAttribute:
                CheckEach(value, number => Convert.ToDouble(number, CultureInfo.InvariantCulture) is >= 0 and <= 100, place, "is no percentage");
                break;
            // Counts up to the highest value plus one, so that each value can serve as an index:
            // an enumeration with 0, 1 and 4 needs five entries.
            case OneForEachAttribute each when AsList(value).Count() < Enum.GetValues(each.EnumType).Cast<int>().Max() + 1:
                findings.Add($"{place} needs an entry for each {each.EnumType.Name}, but has {AsList(value).Count()}");
                break;
            case RefersToAttribute reference:
                var ids = idsByType.GetValueOrDefault(reference.RecordType) ?? [];
                // An empty reference passes, as gaps are left to MustBeSetAttribute. If no record
                // of the type has an id, each reference that is set becomes a finding.
                CheckEach(value, id => IsUnset(id) || ids.Contains(id.ToString()), place, $"is no {reference.RecordType.Name}");
                break;
            case MapNameAttribute { Of: MapNameAttribute.Kind.Country }:
                CheckEach(value, name => IsUnset(name) || map.Value.GetCountry(name.ToString()) != null, place, "is no country of the map");
                break;
            case MapNameAttribute { Of: MapNameAttribute.Kind.Province }:
                CheckEach(value, name => IsUnset(name) || map.Value.GetProvince(name.ToString()) != null, place, "is no province of the map");
                break;
            case TextKeyAttribute:
                CheckEach(value, key => IsUnset(key) || TranslationService.Instance.GetString(key.ToString()) != "", place, "is no key of a text");
                break;
        }
    }

    private void CheckEach(object value, Func<object, bool> isRight, string place, string complaint)
    {
        foreach (var item in AsList(value).Where(item => !isRight(item)))
        {
            findings.Add($"{place}: {item} {complaint}");
        }
    }

    /// <summary>
    /// Strings must come before IConvertible, which they also implement. A zero and a false count
    /// as unset, but an enum value does not, since its zero can be a real choice.
    /// </summary>
    private static bool IsUnset(object value) => value switch
    {
        null => true,
        string text => string.IsNullOrWhiteSpace(text),
        NamedAsset asset => string.IsNullOrEmpty(asset.Name),
        TextAndTranslation text => string.IsNullOrWhiteSpace(text.Text),
        LongTextAndTranslation text => string.IsNullOrWhiteSpace(text.Text),
        ProceduralTextSample sample => sample.ListWords.Count == 0,
        ICollection list => list.Count == 0,
        IConvertible number and not Enum => Convert.ToDouble(number, CultureInfo.InvariantCulture) == 0,
        _ => false,
    };
}
