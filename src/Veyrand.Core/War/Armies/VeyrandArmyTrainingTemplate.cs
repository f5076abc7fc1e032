/*
 * Describes a training as data: VeyrandArmyUnit copies its id and length at the start, and
 * VeyrandZizedArmyHelper reads the rewards and risks at the end.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.War;

/// <summary>A training that soldiers of the royal army can go through for training points.</summary>
public class VeyrandArmyTrainingTemplate : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public string Name;
    public Sprite Icon;
    public string Description;
    [MustBeSet]
    public int DurationInWeeks;
    public int TpReward;
    public int TpRewardIfInterrupted;
    /// <summary>
    /// Compared with a d100 roll at the end of a field training; 0 skips the roll.
    /// </summary>
    public float ChanceOfDeath;
    public int IncreaseInCountyOpinion;
    public List<Translation> ListNameTranslations = [];
    public List<Translation> ListDescriptionTranslations = [];

    /// <summary>
    /// A positive opinion gain chooses the public safety ending, where the training points and the
    /// chance of death are not used.
    /// </summary>
    public bool IsPublicSafetyTraining => IncreaseInCountyOpinion > 0;

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    /// <summary>
    /// REWARD_ALT has to be replaced before REWARD, which it contains; the other way round, a
    /// TpReward of 10 would turn it into "10_ALT".
    /// </summary>
    public string GetDescription() => Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations)
        .Replace("REWARD_ALT", TpRewardIfInterrupted.ToString(CultureInfo.InvariantCulture))
        .Replace("REWARD", TpReward.ToString(CultureInfo.InvariantCulture))
        .Replace("DEATH", ChanceOfDeath.ToString(CultureInfo.CurrentCulture))
        .Replace("OPINION", IncreaseInCountyOpinion.ToString(CultureInfo.InvariantCulture));

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new("Name", Name, ListNameTranslations), new("Description", Description, ListDescriptionTranslations)];
}
