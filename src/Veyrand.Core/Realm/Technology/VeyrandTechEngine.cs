using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>Research: every week each kingdom comes closer to its next technology.</summary>
public partial class VeyrandTechEngine : VeyrandBaseEngine, IVeyrandEngine
{
    private static VeyrandTechEngine instance;

    public static VeyrandTechEngine Instance => instance ??= new VeyrandTechEngine();

    public VeyrandTechnologyMetadatas VeyrandTechnologyMetadatas { get; private set; }

    public void Init(VeyrandTechnologyMetadatas metadatas)
    {
        VeyrandTechnologyMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public VeyrandTechnology GetTechnologyById(string id) => VeyrandTechnologyMetadatas.GetTechnologyById(id);

    public VeyrandTechnology GetTechnologyByName(string name) => VeyrandTechnologyMetadatas.ListTechnologies.Find(technology => technology.GetName() == name);

    public VeyrandTechnology GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype subtype) => VeyrandTechnologyMetadatas.GetTechnologyBySubtype(subtype);

    /// <summary>A subtype that no technology has counts as unlocked.</summary>
    public bool HasUnlockedTechnologyWithSubtype(VeyrandKingdomTechnologies kingdomTechnologies, VeyrandTechnology.TechnologySubtype subtype)
    {
        var technology = VeyrandTechnologyMetadatas.GetTechnologyBySubtype(subtype);
        return technology == null || kingdomTechnologies.IsTechnologyUnlocked(technology.Id);
    }

    public bool HasUnlockedTechnologyWithSubtype(VeyrandNpc npc, VeyrandTechnology.TechnologySubtype subtype)
    {
        var kingdom = GetWorld()?.GetKingdomById(npc.CurrentKingdomId);
        return kingdom != null && HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), subtype);
    }

    public bool IsTechnologyUnlockable(VeyrandKingdomTechnologies kingdomTechnologies, VeyrandTechnology technology)
    {
        if (!technology.HasDependency)
        {
            return true;
        }

        return string.IsNullOrEmpty(technology.DependencyTechId)
            ? HasUnlockedTechnologyWithSubtype(kingdomTechnologies, technology.DependencyTechSubtype)
            : kingdomTechnologies.IsTechnologyUnlocked(technology.DependencyTechId);
    }

    public int GetResearchSlotsCount(VeyrandKingdom kingdom) => 1;

    public bool CanKingdomUpgradeToNextEra(VeyrandKingdom kingdom) =>
        kingdom.CurrentEra == 0 && HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), VeyrandTechnology.TechnologySubtype.EraUpgradeTo2);

    public void ResetKingdomTechForNextEra(VeyrandKingdom kingdom) =>
        kingdom.GetTechnologies().ResetKingdomTechForNextEra(kingdom, VeyrandTechnologyMetadatas.ListTechnologies);

    public VeyrandTechnology.TechnologySubtype?[] GetListRequiredTechForArmy() =>
    [
        null,
        VeyrandTechnology.TechnologySubtype.MilitaryUnitArcher,
        VeyrandTechnology.TechnologySubtype.MilitaryUnitCavalry,
        VeyrandTechnology.TechnologySubtype.MilitaryUnitSiege,
    ];

    public VeyrandTechnology.TechnologySubtype?[] GetListRequiredTechForTaxes() => KingdomLaw.Taxes.Technologies;
}
