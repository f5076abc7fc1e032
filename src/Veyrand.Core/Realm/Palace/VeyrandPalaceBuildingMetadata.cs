using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>A kind of palace building.</summary>
public class VeyrandPalaceBuildingMetadata : IVeyrandTranslatable
{
    public enum PalaceBuildingEffectType
    {
        PalaceIncome = 0,
        PlayerIncome = 1,
        LevelUp = 2,
        Prison = 3,
        GardenPets = 4,
    }

    /// <summary>What a palace building brings.</summary>
    public class VeyrandPalaceBuildingEffect
    {
        public PalaceBuildingEffectType Type;
        public float EffectValue;

        public string GetLabel(IStringProvider stringProvider) => Type switch
        {
            PalaceBuildingEffectType.PalaceIncome => stringProvider.GetString("palace_building_effect_income", EffectValue),
            PalaceBuildingEffectType.PlayerIncome => stringProvider.GetString("palace_building_effect_income_player", EffectValue),
            PalaceBuildingEffectType.LevelUp => stringProvider.GetString("palace_building_effect_level_up"),
            PalaceBuildingEffectType.Prison => stringProvider.GetString("palace_building_effect_prison", EffectValue),
            PalaceBuildingEffectType.GardenPets => stringProvider.GetString("palace_building_effect_garden_pets", EffectValue),
            _ => "",
        };
    }

    public string Id;

    [MustBeSet]
    public string Name;

    [MustBeSet]
    public string Description;

    public Sprite IconSprite;
    public List<Translation> ListNameTranslations;
    public List<Translation> ListDescriptionTranslations;

    [MustBeSet]
    public int PriceOfBuilding;

    [MustBeSet]
    public int DaysToBuild;

    public int MinLevel;

    [RefersTo(typeof(VeyrandPalaceBuildingMetadata))]
    public string RequiredBuildingId;

    [MustBeSet]
    public List<VeyrandPalaceBuildingEffect> ListEffects;

    public VeyrandPalaceBuildingMetadata()
    {
        Id = RandomExtension.GenerateShortId();
        ListNameTranslations = [];
        ListDescriptionTranslations = [];
        ListEffects = [];
    }

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    public string GetDescription() => Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations);

    public bool CanBuild(VeyrandPalaceData palaceData, List<string> listAlreadyBuiltBuildings) =>
        palaceData.Level >= MinLevel
        && (string.IsNullOrEmpty(RequiredBuildingId) || palaceData.HasBuilt(RequiredBuildingId))
        && !listAlreadyBuiltBuildings.Contains(Id);

    public float GetAnnualPalaceIncome() => GetFirstEffectValue(PalaceBuildingEffectType.PalaceIncome);

    public float GetAnnualPlayerIncome() => GetFirstEffectValue(PalaceBuildingEffectType.PlayerIncome);

    public int GetPrisonCapacity() => (int)GetFirstEffectValue(PalaceBuildingEffectType.Prison);

    public bool CanUnlockPets() => ListEffects.Exists(effect => effect.Type == PalaceBuildingEffectType.GardenPets);

    public bool RaisesPalaceLevel() => ListEffects.Exists(effect => effect.Type == PalaceBuildingEffectType.LevelUp);

    public string GetEffectsDescription(IStringProvider stringProvider) =>
        string.Join(", ", ListEffects.Select(effect => effect.GetLabel(stringProvider))).FromHtmlComplete();

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList("Name", Name, ListNameTranslations),
        new VeyrandTranslationEntityList("Description", Description, ListDescriptionTranslations),
    ];

    private float GetFirstEffectValue(PalaceBuildingEffectType type) => ListEffects.Find(effect => effect.Type == type)?.EffectValue ?? 0f;
}
