using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>A kind of monument: its steps, their prices and what it brings.</summary>
public class VeyrandMonumentMetadata : IVeyrandTranslatable
{
    public enum MonumentEffectType
    {
        LegacyBonus = 0,
        Income = 1,
    }

    /// <summary>What a finished monument brings.</summary>
    public class MonumentEffect
    {
        public MonumentEffectType Type;
        public int LegacyBonus;
        public int IncomeBonus;

        public string GetLabel()
        {
            var label = TranslationService.Instance.GetStringArray("monuments_effects").ElementAtOrDefault((int)Type) ?? "";
            return label.Format(Type == MonumentEffectType.Income ? IncomeBonus : LegacyBonus);
        }
    }

    public string Id;

    [MustBeSet]
    public string Name;

    public string FinishedName;

    [MustBeSet]
    public string Description;

    public string FinishedDescription;
    public Sprite Icon;
    public bool CanBeDedicatedToANpc;
    public bool CanBeBuiltByAi;

    [MustBeSet]
    public int[] PricesPerStep;

    [MustBeSet]
    public int[] TimesPerStep;

    [MustBeSet]
    public List<MonumentEffect> ListEffects;

    public bool RequiresReligion;
    public int RequiredMinPopulation;
    public List<Translation> ListNameTranslations;
    public List<Translation> ListFinishedNameTranslations;
    public List<Translation> ListDescriptionTranslations;
    public List<Translation> ListFinishedDescriptionTranslations;

    public VeyrandMonumentMetadata()
    {
        Id = RandomExtension.GenerateShortId();
        PricesPerStep = [];
        TimesPerStep = [];
        ListEffects = [];
        RequiredMinPopulation = 2;
        ListNameTranslations = [];
        ListFinishedNameTranslations = [];
        ListDescriptionTranslations = [];
        ListFinishedDescriptionTranslations = [];
    }

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    public string GetFinishedName() => Translation.GetTranslationFromListOrDefault(FinishedName, ListFinishedNameTranslations);

    public string GetDescription() => Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations);

    public string GetFinishedDescription() => Translation.GetTranslationFromListOrDefault(FinishedDescription, ListFinishedDescriptionTranslations);

    public int GetNumberOfSteps() => Math.Min(PricesPerStep.Length, TimesPerStep.Length);

    public int GetInitialPrice() => PricesPerStep[0];

    public int GetTotalPrice() => PricesPerStep.Sum();

    public int GetTotalTime() => TimesPerStep.Sum();

    public int GetTotalTimeInYears() => GetTotalTime() / 365;

    public string GetEffectsLabel() => string.Join(", ", ListEffects.Select(effect => effect.GetLabel())).FromHtmlComplete();

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList("Name", Name, ListNameTranslations),
        new VeyrandTranslationEntityList("FinishedName", FinishedName, ListFinishedNameTranslations),
        new VeyrandTranslationEntityList("Description", Description, ListDescriptionTranslations),
        new VeyrandTranslationEntityList("FinishedDescription", FinishedDescription, ListFinishedDescriptionTranslations),
    ];
}
