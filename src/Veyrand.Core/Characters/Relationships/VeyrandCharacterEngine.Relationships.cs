/*
 * Stores what characters think of each other, one record for a pair, and finds the records
 * quickly. listRelationships is the full list; two dictionaries index the same objects, one by
 * pair and one by character. Records enter through AddNewRelationship and leave through
 * RemoveRelationships, which keep all three in step. IndexRelationships rebuilds the dictionaries
 * from the list and is needed whenever the list is filled in another way. Changes of opinion go
 * through GetRelationshipBetweenNpcs, which can create the record on first use.
 */
using System.Runtime.InteropServices;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>
    /// Keyed by GetPairKey, so the order in which two characters are named does not matter.
    /// </summary>
    private readonly Dictionary<(string, string), VeyrandNpcRelationship> mapCacheIdAndNpcsRelationship = [];
    /// <summary>
    /// Each record stands under both of its characters. The lists keep the order of
    /// listRelationships, on which removal relies.
    /// </summary>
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
        // Nobody has a relationship with himself or with a missing character, even when canCreate
        // is true, so callers must expect null.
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

        // The mark is set on reading, since the player may not have been known when the record was
        // made. Once true it is not tested again.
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
        // Nothing changes when there is no record and canCreate is false; the caller then gets
        // null. A negative bonus worsens the opinion.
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
            // The one whose opinion changes may himself belong to the family, for instance as the
            // target's spouse, and is passed over. So are dead or unknown relatives.
            if (id != npcToHate.Id && GetNpcById(id) is { IsDead: false })
            {
                ChangeRelationshipBetweenNpcs(npcToHate.Id, id, true, bonus, true, debugSource, changeReason);
            }
        }
    }

    /// <summary>
    /// Returns a copy, so a caller can delete records while going through it. An unknown or null id
    /// gives an empty list.
    /// </summary>
    public List<VeyrandNpcRelationship> GetRelationshipsForNpc(string id) =>
        id != null && mapNpcIdAndRelationships.TryGetValue(id, out var relationships) ? [.. relationships] : [];

    public void DeleteRelationshipForNpcs(string npc1Id, string npc2Id) =>
        RemoveRelationships(GetRelationshipsForNpc(npc1Id).FindAll(relationship => relationship.InvolvesTwoNpcs(npc1Id, npc2Id)));

    /// <summary>
    /// Empties the character's side and also takes each record out of the other character's list.
    /// </summary>
    public void CleanNpcRelationships(VeyrandNpc npc) => RemoveRelationships(GetRelationshipsForNpc(npc.Id));

    public VeyrandNpcRelationship GetCourtingRelationship(VeyrandNpc npc)
    {
        if (mapNpcIdAndRelationships.TryGetValue(npc.Id, out var relationships))
        {
            // Walks the indexed list itself without copying it, as nothing is changed on the way.
            // The first courtship found is returned.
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
        // FindAll keeps the order of the list, as RemoveRelationships requires. One missing
        // character is enough to drop a record.
        var removed = listRelationships.FindAll(relationship =>
            GetNpcById(relationship.Npc1Id) == null || GetNpcById(relationship.Npc2Id) == null);
        RemoveRelationships(removed);
        Logger.Log("Removed " + removed.Count + " relationships that were not relevant anymore");
    }

    /// <summary>
    /// Puts the smaller id first by ordinal comparison, so ("b", "a") and ("a", "b") both give
    /// ("a", "b").
    /// </summary>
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
        // If the list holds two records for one pair, the first stays the one found by pair and no
        // exception is thrown. Both are still listed under their characters.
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

    /// <summary>Removes records, given in the order of the list, from it and from what is kept about both characters.</summary>
    private void RemoveRelationships(List<VeyrandNpcRelationship> removed)
    {
        if (removed.Count == 0)
        {
            return;
        }

        // The indexes are cleared before the list is compacted. Both steps are needed, or a lookup
        // would still return a record that is no longer in the list.
        foreach (var relationship in removed)
        {
            mapCacheIdAndNpcsRelationship.Remove(GetPairKey(relationship.Npc1Id, relationship.Npc2Id));
            ForgetRelationshipOf(relationship.Npc1Id, relationship);
            ForgetRelationshipOf(relationship.Npc2Id, relationship);
        }

        RemoveFromList(removed);
    }

    /// <summary>A dozen courtiers may die on one day, each with fifty records among forty thousand: what stays is moved in blocks.</summary>
    private void RemoveFromList(List<VeyrandNpcRelationship> removed)
    {
        // The span looks straight into the list's storage, so nothing may be added to or removed
        // from the list until the copying is done.
        var records = CollectionsMarshal.AsSpan(listRelationships);
        var kept = 0;
        var blockStart = 0;
        var next = 0;
        for (var i = 0; i < records.Length && next < removed.Count; i++)
        {
            // One pass is enough because both lists run in the same order. A record given out of
            // order would not be met, and it and those after it would stay in the list.
            if (ReferenceEquals(records[i], removed[next]))
            {
                // Moves the block kept since the last removal down to the end of what is already
                // in place. From A B C D E without B and D, A stays, C moves to index 1, and the
                // last copy below brings E to index 2.
                records[blockStart..i].CopyTo(records[kept..]);
                kept += i - blockStart;
                blockStart = i + 1;
                next++;
            }
        }

        records[blockStart..].CopyTo(records[kept..]);
        // Cuts off the leftover tail. Only records really found are subtracted: 5 - 2 = 3 in the
        // example.
        CollectionsMarshal.SetCount(listRelationships, records.Length - next);
    }

    private void ForgetRelationshipOf(string npcId, VeyrandNpcRelationship relationship)
    {
        // A character's entry goes with his last record, so no empty lists pile up for those who
        // are gone.
        if (mapNpcIdAndRelationships.TryGetValue(npcId, out var relationships) && relationships.Remove(relationship) && relationships.Count == 0)
        {
            mapNpcIdAndRelationships.Remove(npcId);
        }
    }
}
