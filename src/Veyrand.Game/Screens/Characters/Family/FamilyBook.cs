using Veyrand.Core.Characters;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Who is whose child, over all generations that are still known. Read once, so that a tree of any size is quick.</summary>
public sealed class FamilyBook
{
    private const int MostGenerations = 40;

    private readonly Dictionary<string, FamilyMember> members = [];
    private readonly Dictionary<string, List<FamilyMember>> children = [];

    public FamilyBook()
    {
        var engine = VeyrandCharacterEngine.Instance;
        foreach (var npc in engine.GetNpcs())
        {
            members[npc.Id] = new FamilyMember(npc);
        }

        foreach (var record in engine.GetListDeadPeople().Concat(VeyrandHistoryEngine.Instance.GetListKings()))
        {
            if (!members.ContainsKey(record.NpcId))
            {
                members[record.NpcId] = new FamilyMember(record);
            }
        }

        foreach (var member in members.Values.OrderBy(member => member.BirthYear).ThenBy(member => member.Id, StringComparer.Ordinal))
        {
            AddTo(member.Person.FatherId, member);
            AddTo(member.Person.MotherId, member);
        }
    }

    /// <summary>Null for somebody of whom nothing is known.</summary>
    public FamilyMember Find(string id) => string.IsNullOrEmpty(id) ? null : members.GetValueOrDefault(id);

    /// <summary>Eldest first.</summary>
    public IReadOnlyList<FamilyMember> GetChildren(FamilyMember member) => children.TryGetValue(member.Id, out var found) ? found : [];

    /// <summary>Whom somebody had children with, in that order, and then the present spouse.</summary>
    public List<FamilyMember> GetPartners(FamilyMember member) => GetChildren(member)
        .Select(child => GetOtherParent(child, member))
        .Append(Find(member.SpouseId))
        .Where(partner => partner != null)
        .Distinct()
        .ToList();

    public FamilyMember GetOtherParent(FamilyMember child, FamilyMember parent) =>
        Find(child.Person.FatherId == parent.Id ? child.Person.MotherId : child.Person.FatherId);

    /// <summary>The oldest known ancestor of somebody's own house.</summary>
    public FamilyMember FindRoot(FamilyMember member)
    {
        for (var i = 0; i < MostGenerations; i++)
        {
            var father = Find(member.Person.FatherId);
            var mother = Find(member.Person.MotherId);
            var parent = mother != null && IsSameHouse(mother, member) && !(father != null && IsSameHouse(father, member)) ? mother : father ?? mother;
            if (parent == null)
            {
                break;
            }

            member = parent;
        }

        return member;
    }

    public static bool IsSameHouse(FamilyMember member, FamilyMember other) => !string.IsNullOrEmpty(member.FamilyId) && member.FamilyId == other.FamilyId;

    private void AddTo(string parentId, FamilyMember child)
    {
        if (!string.IsNullOrEmpty(parentId))
        {
            if (!children.TryGetValue(parentId, out var list))
            {
                children[parentId] = list = [];
            }

            list.Add(child);
        }
    }
}
