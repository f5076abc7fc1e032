namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    private const int MaxAncestors = 10;

    private readonly List<VeyrandNpc> singles = [];

    public List<VeyrandNpc> GetSingleNpcsInKingdom(string kingdomId, int targetGender, VeyrandNpc targetNpc) =>
        FilterSingles(GetKingdomIndex(kingdomId), kingdomId, targetGender, targetNpc);

    public List<VeyrandNpc> GetSingleNpcsInKingdom(VeyrandNpc npc) => GetSingleNpcsInKingdom(npc, npc.CurrentKingdomId);

    public List<VeyrandNpc> GetSingleNpcsInKingdom(VeyrandNpc npc, string kingdomId) => GetSingleNpcsInKingdom(kingdomId, GetOppositeGender(npc), npc);

    public List<VeyrandNpc> GetSingleNpcsInAnyKingdom(int targetGender, VeyrandNpc targetNpc) => FilterSingles(listNpcs, null, targetGender, targetNpc);

    public List<VeyrandNpc> GetSingleNpcsInAnyKingdom(VeyrandNpc targetNpc) => GetSingleNpcsInAnyKingdom(GetOppositeGender(targetNpc), targetNpc);

    /// <summary>The others with the same father, dead ones included, eldest first.</summary>
    public List<VeyrandNpc> GetSiblingsOfNpc(VeyrandNpc npc)
    {
        if (string.IsNullOrEmpty(npc.FatherId))
        {
            return [];
        }

        return listNpcs.FindAll(other => other.FatherId == npc.FatherId && other.Id != npc.Id).OrderByDescending(other => other.Age).ToList();
    }

    public List<VeyrandKingHistory> GetDeadSiblingsOfNpc(VeyrandNpc npc) => string.IsNullOrEmpty(npc.FatherId)
        ? []
        : listDeadNpcHistory.FindAll(dead => dead.FatherId == npc.FatherId && dead.NpcId != npc.Id);

    public List<FamilyNpc> GetListSiblingsAsFamily(VeyrandNpc npc) => GetSiblingsOfNpc(npc)
        .Select(sibling => new FamilyNpc(sibling))
        .Concat(GetDeadSiblingsOfNpc(npc).Select(sibling => new FamilyNpc(sibling)))
        .ToList();

    /// <summary>The living spouse, then the living children. A promised child belongs to the parents until the wedding.</summary>
    public List<VeyrandNpc> GetAliveListDependants(VeyrandNpc npc, bool shouldExcludeChildrenOfAge)
    {
        var dependants = new List<VeyrandNpc>();
        if (npc.GetWeddedSpouse() is { IsDead: false } spouse)
        {
            dependants.Add(spouse);
        }

        if (npc.ChildrenCount > 0)
        {
            dependants.AddRange(GetListNpcChildren(npc).FindAll(child =>
                !shouldExcludeChildrenOfAge || !child.IsOfAge || child.GetPromised() != null));
        }

        return dependants;
    }

    /// <summary>The head with spouse and children, and every child with a house of its own; of a dead child the widow and the orphans.</summary>
    /// <param name="hasOwnHome">Which children are left out, with all who live with them.</param>
    public List<VeyrandNpc> GetHouse(VeyrandNpc head, Predicate<VeyrandNpc> hasOwnHome = null)
    {
        var house = new List<VeyrandNpc>();
        Add(head);
        return house;

        void Add(VeyrandNpc npc)
        {
            if (house.Contains(npc))
            {
                return;
            }

            house.Add(npc);
            var children = GetListNpcChildren(npc).Concat(GetBereaved(npc));
            if (npc.GetWeddedSpouse() is { IsDead: false } spouse && !house.Contains(spouse))
            {
                house.Add(spouse);
                children = children.Concat(GetListNpcChildren(spouse)).Concat(GetBereaved(spouse));
            }

            foreach (var child in children.Where(child => hasOwnHome?.Invoke(child) != true).ToList())
            {
                Add(child);
            }
        }
    }

    /// <summary>Whom the dead children of this character have left: the other parent of their children, or the orphans themselves.</summary>
    private IEnumerable<VeyrandNpc> GetBereaved(VeyrandNpc npc)
    {
        var deadIds = (npc.ListChildrenIds ?? []).FindAll(id => GetNpcById(id) is not { IsDead: false });
        return deadIds.Count == 0 ? [] : listNpcs
            .Where(other => !other.IsDead && (deadIds.Contains(other.FatherId) || deadIds.Contains(other.MotherId)))
            .Select(orphan => FindLiving([orphan.FatherId, orphan.MotherId]).FirstOrDefault() ?? orphan);
    }

    public List<VeyrandNpc> GetListNpcChildren(VeyrandNpc npc) => FindLiving(npc.ListChildrenIds);

    public List<VeyrandNpc> GetListNpcChildren(FamilyNpc familyNpc) => FindLiving(familyNpc.ListChildrenIds);

    public List<FamilyNpc> GetListNpcChildrenAsFamily(FamilyNpc familyNpc)
    {
        var children = (familyNpc.ListChildrenIds ?? [])
            .Select(VeyrandHistoryEngine.Instance.GetFamilyNpcFromId)
            .Where(child => child != null)
            .ToList();
        foreach (var npc in listNpcs)
        {
            if ((npc.MotherId == familyNpc.Id || npc.FatherId == familyNpc.Id) && !children.Exists(child => child.Id == npc.Id))
            {
                children.Add(new FamilyNpc(npc));
            }
        }

        return children;
    }

    public bool AreNpcsRelated(VeyrandNpc npc, VeyrandNpc secondNpc) =>
        npc.SpouseId == secondNpc.Id
        || npc.IsChildrenOf(secondNpc)
        || secondNpc.IsChildrenOf(npc)
        || !string.IsNullOrEmpty(npc.MotherId) && npc.MotherId == secondNpc.MotherId;

    public string GetNpcParentId(string npcId, bool isMale)
    {
        var npc = GetNpcById(npcId);
        if (npc != null)
        {
            return isMale ? npc.FatherId : npc.MotherId;
        }

        var dead = GetDeadPerson(npcId);
        var parentId = isMale ? dead?.FatherId : dead?.MotherId;
        return string.IsNullOrEmpty(parentId) ? null : parentId;
    }

    /// <summary>Fathers for a man, mothers for a woman, at most ten generations back.</summary>
    public List<string> GetListAncestorsOfNpcIds(VeyrandNpc baseNpc)
    {
        var ancestors = new List<string>();
        var parentId = GetNpcParentId(baseNpc.Id, baseNpc.IsMale());
        while (!string.IsNullOrEmpty(parentId) && ancestors.Count < MaxAncestors)
        {
            ancestors.Add(parentId);
            parentId = GetNpcParentId(parentId, baseNpc.IsMale());
        }

        return ancestors;
    }

    public List<string> GetListAncestorsOfNpcNames(VeyrandNpc baseNpc) => GetListAncestorsOfNpcIds(baseNpc)
        .Select(id => GetNpcById(id)?.FirstName ?? GetDeadPerson(id)?.FirstName)
        .Where(name => name != null)
        .ToList();

    public VeyrandKingHistory GetDeadPerson(string id) => listDeadNpcHistory.Find(dead => dead.NpcId == id);

    public List<string> GetListDeadPeopleChildrenId(string id) => listNpcs
        .Where(npc => npc.FatherId == id || npc.MotherId == id)
        .Select(npc => npc.Id)
        .Concat(listDeadNpcHistory.Where(dead => dead.FatherId == id || dead.MotherId == id).Select(dead => dead.NpcId))
        .ToList();

    private static int GetOppositeGender(VeyrandNpc npc) => npc.IsFemale() ? Npc.GENDER_MALE : Npc.GENDER_FEMALE;

    /// <summary>Highest title first, then the eldest.</summary>
    private List<VeyrandNpc> FilterSingles(List<VeyrandNpc> npcs, string kingdomId, int targetGender, VeyrandNpc targetNpc)
    {
        singles.Clear();
        foreach (var npc in npcs)
        {
            if (npc.Gender == targetGender
                && npc.Age >= 1
                && string.IsNullOrEmpty(npc.SpouseId)
                && npc.CanMarry()
                && (kingdomId == null || npc.CurrentKingdomId == kingdomId)
                && npc.CanBePairedWith(targetNpc))
            {
                singles.Add(npc);
            }
        }

        return singles.OrderByDescending(npc => npc.GetHighestJob()?.Type).ThenByDescending(npc => npc.Age).ToList();
    }

    private List<VeyrandNpc> FindLiving(List<string> ids)
    {
        var living = new List<VeyrandNpc>();
        foreach (var id in ids ?? [])
        {
            if (GetNpcById(id) is { IsDead: false } npc)
            {
                living.Add(npc);
            }
        }

        return living;
    }
}
