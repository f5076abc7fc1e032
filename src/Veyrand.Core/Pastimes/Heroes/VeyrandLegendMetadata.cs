/*
 * Describes a legend: texts, portrait, attributes, price and optional skins.
 * VeyrandHeroEngine.CreateNpcFromLegend copies these values into a new NPC, so the catalogue entry
 * itself stays unchanged. A chosen skin can replace the portrait and the attributes.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>A famous character of the catalogue who can be brought into a game.</summary>
public class VeyrandLegendMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public string FirstName;
    /// <summary>
    /// Serves as the title when no translation is found, as GetTitle shows.
    /// </summary>
    public string Name;
    public List<Translation> ListTitleTranslations = [];
    public string Description;
    public List<Translation> ListDescriptionTranslations = [];
    public string Portrait;
    public Sprite HeroPictureSprite;
    public bool IsFemale;
    public int Age = 16;
    public int AttributeEconomy;
    public int AttributeDiplomacy;
    public int AttributeIntrigue;
    public int AttributeWar;
    public int AttributeLearning;
    public bool CanBeBoughtWithHardCurrency = true;
    public int HardCurrencyPrice = 1000;
    /// <summary>
    /// While this is false, the two traits below are ignored.
    /// </summary>
    public bool HasSpecialTraits;
    /// <summary>
    /// A negative number leaves the NPC's own trait as it is, while 0 is a real target.
    /// </summary>
    public int Aggressiveness = -1;
    public int Greedyness = -1;
    public List<VeyrandLegendMetadataSkin> ListSkins = [];

    /// <summary>
    /// Also false when the list is null.
    /// </summary>
    public bool HasSkins => ListSkins is { Count: > 0 };

    public string GetTitle() => Translation.GetTranslationFromListOrDefault(Name, ListTitleTranslations);

    /// <summary>
    /// Names go through the glossary, unlike the title and description, which carry their own
    /// translations.
    /// </summary>
    public string GetFirstName() => Glossary.TranslateName(FirstName);

    public string GetDisplayName() => GetTitle() + " " + GetFirstName();

    public string GetDescription() => Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations);

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new("Name", Name, ListTitleTranslations), new("Description", Description, ListDescriptionTranslations)];
}
