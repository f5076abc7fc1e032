/*
 * Describes an attempt at something, tested by one attribute, with texts and rewards for either
 * outcome. VeyrandDungeonEngine compares a die plus the company's best attribute with
 * ScoreToReach; it returns the outcome without reading the rewards or texts here, which is left to
 * its caller.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Something that can be tried in a dungeon.</summary>
public class VeyrandDungeonCheckMetadata : IVeyrandTranslatable
{
    public TextAndTranslation LabelAndTranslations;
    /// <summary>
    /// With the default of 3 and a best attribute of 0, four sides of the die succeed: 3, 4, 5 and
    /// 6.
    /// </summary>
    public int ScoreToReach = 3;
    public ChoiceTestType TestType;
    public LongTextAndTranslation SuccessTextAndTranslations;
    public List<VeyrandTriggerEvent.ChoiceReward> ListSuccessRewards = [];
    public LongTextAndTranslation FailureTextAndTranslations;
    public List<VeyrandTriggerEvent.ChoiceReward> ListFailureRewards = [];

    public enum ChoiceTestType
    {
        /// <summary>
        /// No attribute is tied to this value, so the engine adds 0 and the bare die decides.
        /// </summary>
        Random = 0,
        Strength = 1,
        Dexterity = 2,
        Constitution = 3,
        Intelligence = 4,
        Charisma = 5,
    }

    /// <summary>
    /// The key is the label's own text, so rewording the label changes the key.
    /// </summary>
    public virtual string GetTranslatableKey() => LabelAndTranslations.Text;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList(LabelAndTranslations),
        new VeyrandTranslationEntityList(SuccessTextAndTranslations),
        new VeyrandTranslationEntityList(FailureTextAndTranslations),
    ];
}
