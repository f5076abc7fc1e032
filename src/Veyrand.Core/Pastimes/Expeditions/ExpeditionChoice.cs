/*
 * Holds one answer to a journey's story, with its test and the texts and morale effects of both
 * outcomes. The texts are stored beside their translations and picked through Translation when
 * asked for. GetDifficultyLabel rates the choice from the captain's attribute alone, without
 * reading TestDifficulty.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using ChoiceTestType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceTestType;

namespace Veyrand.Core.Pastimes;

/// <summary>What the player may decide when a story of a journey comes up, and what follows.</summary>
public class ExpeditionChoice : IVeyrandTranslatable
{
    [MustBeSet]
    public string Label;
    public List<Translation> ListTranslationsLabel = [];
    [MustBeSet]
    public int TestDifficulty = 5;
    public ChoiceTestType TestType;
    [MustBeSet]
    public string SuccessText;
    public List<Translation> ListTranslationsSuccessText = [];
    public List<ExpeditionReward> ListSuccessRewards = [];
    [MustBeSet]
    public string FailureText;
    public List<Translation> ListTranslationsFailureText = [];
    public List<ExpeditionReward> ListFailureRewards = [];

    public string GetLabel() => Translation.GetTranslationFromListOrDefault(Label, ListTranslationsLabel);

    public string GetLabelWithAttribute(VeyrandNpc npc) => GetLabel();

    public string GetSuccessText() => Translation.GetTranslationFromListOrDefault(SuccessText, ListTranslationsSuccessText);

    public string GetFailureText() => Translation.GetTranslationFromListOrDefault(FailureText, ListTranslationsFailureText);

    /// <summary>How hard the choice looks for this captain, in a word.</summary>
    public string GetDifficultyLabel(VeyrandNpc npc)
    {
        // War and duel tests share the war attribute. A type without a matching attribute gives
        // null, which is why the result is nullable.
        int? attribute = TestType switch
        {
            ChoiceTestType.Economy => npc.GetTotalEconomyAttribute(),
            ChoiceTestType.Diplomacy => npc.GetTotalDiplomacyAttribute(),
            ChoiceTestType.Intrigue => npc.GetTotalIntrigueAttribute(),
            ChoiceTestType.War or ChoiceTestType.Duel => npc.GetTotalWarAttribute(),
            ChoiceTestType.Learning => npc.GetTotalLearningAttribute(),
            _ => null,
        };
        // Null and 0 both read as hard, 1 as medium and 2 or more as easy; a negative attribute
        // gets an empty text.
        return attribute switch
        {
            null or 0 => TranslationService.Instance.GetString("expeditions_attr_hard"),
            1 => TranslationService.Instance.GetString("expeditions_attr_medium"),
            >= 2 => TranslationService.Instance.GetString("expeditions_attr_easy"),
            _ => "",
        };
    }

    /// <summary>
    /// The untranslated label serves as key, so changing its wording changes the key.
    /// </summary>
    public string GetTranslatableKey() => Label;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("Label", Label, ListTranslationsLabel),
        new("SuccessText", SuccessText, ListTranslationsSuccessText),
        new("FailureText", FailureText, ListTranslationsFailureText),
    ];
}
