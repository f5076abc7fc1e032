/*
 * Works out a character's traits anew on each request and stores nothing on the character.
 * GetTraitTypes picks the types from age, temper and state, and GetListNpcTraits swaps them for
 * catalogue entries in the same order. Init must hand over the catalogue before the first lookup.
 */
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>Reads a character's traits from its temper, faith and state.</summary>
public class VeyrandNpcTraitEngine : VeyrandBaseEngine, IVeyrandEngine
{
    private static VeyrandNpcTraitEngine instance;

    public static VeyrandNpcTraitEngine Instance => instance ??= new VeyrandNpcTraitEngine();

    public VeyrandNpcTraitMetadatas NpcTraitMetadatas { get; set; }

    public void Init(VeyrandNpcTraitMetadatas metadatas)
    {
        NpcTraitMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public List<VeyrandNpcTraitMetadata> GetListNpcTraits(VeyrandNpc npc) => GetTraitTypes(npc)
        .Select(GetTraitByType)
        .Where(trait => trait != null)
        .ToList();

    public VeyrandNpcTraitMetadata GetTraitByType(VeyrandNpcTraitMetadata.TraitType type) => NpcTraitMetadatas.GetNpcTraitByType(type);

    /// <summary>
    /// Default counts as held by everyone, without a look at the character. Other types go through
    /// the catalogue, so a trait that applies but has no entry there answers false.
    /// </summary>
    public bool HasNpcTrait(VeyrandNpc npc, VeyrandNpcTraitMetadata.TraitType traitType) =>
        traitType == VeyrandNpcTraitMetadata.TraitType.Default || GetListNpcTraits(npc).Exists(trait => trait.Type == traitType);

    private static IEnumerable<VeyrandNpcTraitMetadata.TraitType> GetTraitTypes(VeyrandNpc npc)
    {
        // Under 8 nothing shows, and from 8 until IsOfAge only the temper trait below can appear.
        // An adult ends with at most three: one for temper, one from the chain of Traitor to
        // Romantic, and Pregnant.
        if (npc.Age < 8)
        {
            yield break;
        }

        if (npc.IsOverallAggressive)
        {
            yield return VeyrandNpcTraitMetadata.TraitType.Aggressive;
        }
        else if (npc.IsOverallGreedy)
        {
            yield return VeyrandNpcTraitMetadata.TraitType.Greedy;
        }

        if (!npc.IsOfAge)
        {
            yield break;
        }

        // The order is the precedence: a traitor who is also religious shows only Traitor.
        if (npc.HasTraitTraitor)
        {
            yield return VeyrandNpcTraitMetadata.TraitType.Traitor;
        }
        else if (npc.IsVeryLoyal)
        {
            yield return VeyrandNpcTraitMetadata.TraitType.Loyal;
        }
        else if (npc.IsOverallReligious)
        {
            yield return VeyrandNpcTraitMetadata.TraitType.Pious;
        }
        else if (npc.AttributeDiplomacy > 1 && npc.AttributeLearning > 1 && npc.AggressivenessFactor < 26)
        {
            yield return VeyrandNpcTraitMetadata.TraitType.Romantic;
        }

        if (npc.IsExpectingChild)
        {
            yield return VeyrandNpcTraitMetadata.TraitType.Pregnant;
        }
    }
}
