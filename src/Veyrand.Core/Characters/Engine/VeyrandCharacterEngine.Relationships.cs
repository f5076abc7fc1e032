namespace Veyrand.Core;

public partial class VeyrandCharacterEngine
{
    private readonly Dictionary<(string, string), VeyrandNpcRelationship> mapCacheIdAndNpcsRelationship = [];
    private readonly Dictionary<string, List<VeyrandNpcRelationship>> mapNpcIdAndRelationships = [];

    public IReadOnlyList<VeyrandNpcRelationship> GetRelationships() => listRelationships;

    public void AddNewRelationship(VeyrandNpcRelationship relationship)
    {
        listRelationships.Add(relationship);
        IndexRelationship(relationship);
    }

    public VeyrandNpcRelationship GetRelationshipBetweenNpcs(VeyrandNpc npc1, VeyrandNpc npc2, bool canCreate) =>
        GetRelationshipBetweenNpcs(npc1.Id, npc2.Id, canCreate);

    public VeyrandNpcRelationship GetRelationshipBetweenNpcs(string npc1Id, string npc2Id, bool canCreate)
    {
        if (npc1Id == npc2Id || string.IsNullOrEmpty(npc1Id) || string.IsNullOrEmpty(npc2Id))
        {
            return null;
        }

        if (!mapCacheIdAndNpcsRelationship.TryGetValue(GetPairKey(npc1Id, npc2Id), out var relationship))
        {
            if (!canCreate)
            {
                return null;
            }

            relationship = new VeyrandNpcRelationship { Npc1Id = npc1Id, Npc2Id = npc2Id };
            relationship.SetNeutralRandomLevel();
            AddNewRelationship(relationship);
        }

        if (!relationship.IsPlayerRelationship && GetPlayerNpc(true) is { } player)
        {
            relationship.IsPlayerRelationship = relationship.InvolvesNpc(player.Id);
        }

        return relationship;
    }

    public VeyrandNpcRelationship ChangeRelationshipBetweenNpcs(
        VeyrandNpc npc1,
        VeyrandNpc npc2,
        bool canCreate,
        int bonus,
        bool shouldResetCooldown,
        string debugSource,
        VeyrandNpcRelationship.RelationshipChangeReason changeReason) =>
        ChangeRelationshipBetweenNpcs(npc1.Id, npc2.Id, canCreate, bonus, shouldResetCooldown, debugSource, changeReason);

    public VeyrandNpcRelationship ChangeRelationshipBetweenNpcs(
        string npc1Id,
        string npc2Id,
        bool canCreate,
        int bonus,
        bool shouldResetCooldown,
        string debugSource,
        VeyrandNpcRelationship.RelationshipChangeReason changeReason)
    {
        var relationship = GetRelationshipBetweenNpcs(npc1Id, npc2Id, canCreate);
        relationship?.ImproveRelationship(bonus, shouldResetCooldown, debugSource, changeReason);
        return relationship;
    }

    /// <summary>Changes what somebody thinks of the target's family, not of the target.</summary>
    public void ChangeRelationshipBetweenNpcAndFamily(
        VeyrandNpc npcToHate,
        VeyrandNpc targetNpc,
        int bonus,
        string debugSource,
        VeyrandNpcRelationship.RelationshipChangeReason changeReason)
    {
        if (npcToHate.IsDead)
        {
            return;
        }

        var ids = new List<string> { targetNpc.FatherId, targetNpc.MotherId, targetNpc.SpouseId };
        if (targetNpc.ChildrenCount > 0)
        {
            ids.AddRange(GetListNpcChildren(targetNpc).Select(child => child.Id));
        }

        foreach (var id in ids)
        {
            if (id != npcToHate.Id && GetNpcById(id) is { IsDead: false })
            {
                ChangeRelationshipBetweenNpcs(npcToHate.Id, id, true, bonus, true, debugSource, changeReason);
            }
        }
    }

    public List<VeyrandNpcRelationship> GetRelationshipsForNpc(string id) =>
        id != null && mapNpcIdAndRelationships.TryGetValue(id, out var relationships) ? [.. relationships] : [];

    public void DeleteRelationshipForNpcs(string npc1Id, string npc2Id)
    {
        if (mapCacheIdAndNpcsRelationship.ContainsKey(GetPairKey(npc1Id, npc2Id)))
        {
            RemoveRelationships(relationship => relationship.InvolvesTwoNpcs(npc1Id, npc2Id), [npc1Id, npc2Id]);
        }
    }

    public void CleanNpcRelationships(VeyrandNpc npc)
    {
        var relationships = GetRelationshipsForNpc(npc.Id);
        if (relationships.Count > 0)
        {
            RemoveRelationships(relationship => relationship.InvolvesNpc(npc.Id), relationships.Select(relationship => relationship.GetOtherNpcId(npc)).Append(npc.Id));
        }
    }

    public VeyrandNpcRelationship GetCourtingRelationship(VeyrandNpc npc)
    {
        if (mapNpcIdAndRelationships.TryGetValue(npc.Id, out var relationships))
        {
            foreach (var relationship in relationships)
            {
                if (relationship.Type == VeyrandNpcRelationship.RelationshipType.Courting)
                {
                    return relationship;
                }
            }
        }

        return null;
    }

    public void ResetCourtingRelationships(VeyrandNpc npc)
    {
        foreach (var relationship in GetRelationshipsForNpc(npc.Id))
        {
            if (relationship.Type == VeyrandNpcRelationship.RelationshipType.Courting)
            {
                relationship.EndCourtship();
            }
        }
    }

    public void HealthCheckForNpcRelationships()
    {
        var removed = listRelationships.RemoveAll(relationship =>
            GetNpcById(relationship.Npc1Id) == null || GetNpcById(relationship.Npc2Id) == null);
        if (removed > 0)
        {
            IndexRelationships();
        }

        Logger.LogWarning("Removed " + removed + " relationships that were not relevant anymore");
    }

    private static (string First, string Second) GetPairKey(string npc1Id, string npc2Id) =>
        string.CompareOrdinal(npc1Id, npc2Id) < 0 ? (npc1Id, npc2Id) : (npc2Id, npc1Id);

    private void IndexRelationships()
    {
        mapCacheIdAndNpcsRelationship.Clear();
        mapNpcIdAndRelationships.Clear();
        foreach (var relationship in listRelationships)
        {
            IndexRelationship(relationship);
        }
    }

    private void IndexRelationship(VeyrandNpcRelationship relationship)
    {
        mapCacheIdAndNpcsRelationship.TryAdd(GetPairKey(relationship.Npc1Id, relationship.Npc2Id), relationship);
        IndexRelationshipFor(relationship.Npc1Id, relationship);
        IndexRelationshipFor(relationship.Npc2Id, relationship);
    }

    private void IndexRelationshipFor(string npcId, VeyrandNpcRelationship relationship)
    {
        if (!mapNpcIdAndRelationships.TryGetValue(npcId, out var relationships))
        {
            relationships = [];
            mapNpcIdAndRelationships.Add(npcId, relationships);
        }

        relationships.Add(relationship);
    }

    /// <summary>Removes from the list and from what is kept about the characters concerned.</summary>
    private void RemoveRelationships(Predicate<VeyrandNpcRelationship> isRemoved, IEnumerable<string> npcIds)
    {
        listRelationships.RemoveAll(relationship =>
        {
            if (!isRemoved(relationship))
            {
                return false;
            }

            mapCacheIdAndNpcsRelationship.Remove(GetPairKey(relationship.Npc1Id, relationship.Npc2Id));
            return true;
        });
        foreach (var npcId in npcIds)
        {
            if (mapNpcIdAndRelationships.TryGetValue(npcId, out var relationships) && relationships.RemoveAll(isRemoved) > 0 && relationships.Count == 0)
            {
                mapNpcIdAndRelationships.Remove(npcId);
            }
        }
    }
}
