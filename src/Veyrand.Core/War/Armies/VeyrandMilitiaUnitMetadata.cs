/*
 * Describes a militia kind as data; VeyrandZizedArmyHelper uses Price and IsDefault when a
 * computer king picks a better unit for a county.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <summary>A kind of soldier that a county can raise as militia.</summary>
public class VeyrandMilitiaUnitMetadata : VeyrandGenericMetadataEntity
{
    /// <summary>The four kinds of militia.</summary>
    public enum MilitiaUnitType
    {
        /// <summary>
        /// The numbers differ from VeyrandArmyUnit.UnitType, where 2 is Cavalry and 3 is Siege, so
        /// the two enums must not be cast into one another.
        /// </summary>
        Infantry = 0,
        Archers = 1,
        Spearmen = 2,
        Cavalry = 3,
    }

    public MilitiaUnitType Type;
    public Sprite Icon;
    public int Price;
    public int DamagesPriority;
    public int ArmySizeFactor = 1;
    public float PowerAttack = 1f;
    public float PowerDefense = 1f;
    /// <summary>
    /// Has to be checked before CounteredUnitType, which holds Infantry even when nothing was set.
    /// </summary>
    public bool CanCounterUnitType;
    public MilitiaUnitType CounteredUnitType;
    public bool HasConditions;
    public bool HasTechRequirement;
    public VeyrandTechnology.TechnologySubtype RequiredTech;
    public bool IsRequiringSpecificCulture;
    public VeyrandNpc.Culture RequiredCulture;
    public bool IsForOstelricOnly;

    public bool IsDefault => Type == MilitiaUnitType.Infantry;

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new(NameAndTranslations)];
}
