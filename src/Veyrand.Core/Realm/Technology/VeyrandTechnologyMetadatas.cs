/*
 * Holds the technologies that can be researched, with the figures and pictures that go with their
 * rarities and types, and finds one by id or by subtype. Both lookups walk ListTechnologies from
 * the front, return null when nothing matches, and leave what they find in one shared dictionary
 * keyed by subtype. The subtype lookup reads that dictionary before it walks the list, so a
 * repeated question costs no second search.
 */
using Newtonsoft.Json;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>Everything that can be researched, and how hard it is.</summary>
[Catalogue("technologies")]
public class VeyrandTechnologyMetadatas : IVeyrandTranslatableContainer
{
    [OneForEach(typeof(VeyrandTechnology.TechnologyRarity))]
    public int[] ListResearchDifficultyByRarity = [];

    [MustBeSet]
    public int TechnologiesPoolSize;

    [MustBeSet]
    public int MinTechResearchToUnlockNextRarity;

    [OneForEach(typeof(VeyrandTechnology.TechnologyRarity))]
    public List<Rgba> RarityColors = [];

    [OneForEach(typeof(VeyrandTechnology.TechnologyType))]
    public List<Sprite> TechTypeIcons = [];

    [MustBeSet]
    public List<VeyrandTechnology> ListTechnologies = [];

    /// <summary>
    /// Filled by the lookups and skipped by the JSON; entries stay once added, so ListTechnologies
    /// should be complete before the first lookup.
    /// </summary>
    [JsonIgnore]
    public Dictionary<VeyrandTechnology.TechnologySubtype, VeyrandTechnology> mapCacheTechSubtypeAndTech = [];

    public VeyrandTechnology GetTechnologyById(string id)
    {
        foreach (var technology in ListTechnologies)
        {
            if (technology.Id == id)
            {
                // TryAdd leaves an existing entry untouched, where Add would throw at the second
                // lookup of the same id.
                mapCacheTechSubtypeAndTech.TryAdd(technology.Subtype, technology);
                return technology;
            }
        }

        return null;
    }

    public VeyrandTechnology GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype subtype)
    {
        if (mapCacheTechSubtypeAndTech.TryGetValue(subtype, out var cached))
        {
            return cached;
        }

        foreach (var technology in ListTechnologies)
        {
            if (technology.Subtype == subtype)
            {
                mapCacheTechSubtypeAndTech[subtype] = technology;
                return technology;
            }
        }

        return null;
    }

    public string GetTranslatableContainerKey() => "VeyrandTechnologyMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListTechnologies", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListTechnologies))];
}
