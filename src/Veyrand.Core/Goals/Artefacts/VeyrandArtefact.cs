/*
 * Holds one artefact as catalogue data: its texts, its image, the effects it lists and what its
 * research costs. The engine finds it by Id and reads IsSecret and FragmentsRequired to decide
 * what to show and when it is unlocked.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Goals;

/// <summary>A legendary object that strengthens whoever carries it.</summary>
public class VeyrandArtefact : IVeyrandTranslatable
{
    /// <summary>
    /// Profile and inventories refer to the artefact by this id; when it changes, they no longer
    /// find it.
    /// </summary>
    public string Id = RandomExtension.GenerateShortId();
    [MustBeSet]
    public string Name;
    [MustBeSet]
    public Sprite Image;
    [MustBeSet]
    public string Description;
    /// <summary>
    /// Hides the artefact until it is unlocked or its research is far enough along.
    /// </summary>
    public bool IsSecret;
    /// <summary>
    /// Research is complete once progress is equal to or above this: with 100, a progress of 99 is
    /// not enough.
    /// </summary>
    [MustBeSet]
    public int FragmentsRequired = 100;
    [MustBeSet]
    public List<ArtefactEffect> ListEffects = [];
    public List<Translation> ListNameTranslations = [];
    public List<Translation> ListDescriptionTranslations = [];

    public enum ArtefactEffect
    {
        AttributeEconomy = 0,
        AttributeDiplomacy = 1,
        AttributeIntrigue = 2,
        AttributeWar = 3,
        AttributeLearning = 4,
    }

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    public string GetDescription() => Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations);

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new("Name", Name, ListNameTranslations), new("Description", Description, ListDescriptionTranslations)];
}
