/*
 * Holds the texts of character creation as data: introductions, each followed by the list of
 * answers where there is one. GetListTranslatables offers every one of them for translation,
 * paired with its field name as key.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The questions and answers with which the player makes up a character.</summary>
[Catalogue("character-creator")]
public class VeyrandZeroMetadatas : IVeyrandTranslatableContainer
{
    public LongTextAndTranslation NameAndTranslations;
    public LongTextAndTranslation AmbitionsIntroAndTranslations;
    public List<TextAndTranslation> ListAmbitions = [];
    public LongTextAndTranslation OriginIntroAndTranslations;
    public List<TextAndTranslation> ListOrigins = [];
    public LongTextAndTranslation ChildhoodAndTranslations;
    public List<TextAndTranslation> ListChildhoods = [];
    /// <summary>
    /// Unlike the introductions above, this one has no list of answers beside it.
    /// </summary>
    public LongTextAndTranslation KingdomIntroAndTranslations;

    public string GetTranslatableContainerKey() => "VeyrandZeroMetadatas";

    /// <summary>
    /// A new text field reaches translation only once it is added here. The keys are written out as
    /// strings, so renaming a field leaves its key unchanged, whereas VeyrandScenarioMetadatas uses
    /// nameof and its key follows the name.
    /// </summary>
    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new("NameAndTranslations", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(NameAndTranslations)),
        new("AmbitionsIntroAndTranslations", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(AmbitionsIntroAndTranslations)),
        new("ListAmbitions", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListAmbitions)),
        new("OriginIntroAndTranslations", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(OriginIntroAndTranslations)),
        new("ListOrigins", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListOrigins)),
        new("ChildhoodAndTranslations", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ChildhoodAndTranslations)),
        new("ListChildhoods", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListChildhoods)),
        new("KingdomIntroAndTranslations", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(KingdomIntroAndTranslations)),
    ];
}
