/*
 * Holds one feat as catalogue data. The feat is found and remembered by Id, while Category decides
 * both its place in the ordered list and its icon. Its texts are read through the translation
 * lists.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Goals;

/// <summary>A feat that the account unlocks once.</summary>
public class Achievement : IVeyrandTranslatable
{
    /// <summary>
    /// Unlocked feats are stored by this id, so an existing feat whose id changes counts as locked
    /// again.
    /// </summary>
    public string Id = RandomExtension.GenerateShortId();
    [MustBeSet]
    public string Name;
    public List<Translation> ListNameTranslations = [];
    [MustBeSet]
    public TextAndTranslation DescriptionAndTranslations = new();
    public AchievementCategory Category;
    public AchievementDifficulty Difficulty;
    public bool IsImplemented;
    public string PlatformAchievementId;

    /// <summary>
    /// The numbers index CategoryIcons and order the list: War = 1 takes the second icon and comes
    /// after Builder = 0.
    /// </summary>
    public enum AchievementCategory
    {
        Builder = 0,
        War = 1,
        Intrigue = 2,
        Dynasty = 3,
        Religion = 4,
    }

    public enum AchievementDifficulty
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Lumenor = 4,
    }

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    public string GetDescription() => DescriptionAndTranslations.GetText();

    public string GetSocialId() => PlatformAchievementId;

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("Name", Name, ListNameTranslations),
        new("Description", DescriptionAndTranslations.Text, DescriptionAndTranslations.ListTranslations),
    ];
}
