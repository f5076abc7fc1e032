/*
 * Finds feats by id, lists them for display and picks their icons from an array with one place for
 * each category.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Goals;

/// <summary>The catalogue of all feats with the icons of their kinds.</summary>
[Catalogue("achievements")]
public class Achievements : IVeyrandTranslatableContainer
{
    [OneForEach(typeof(Achievement.AchievementCategory))]
    public Sprite[] CategoryIcons = [];
    [MustBeSet]
    public List<Achievement> ListAchievements = [];

    /// <summary>
    /// Null for an unknown id; feats that are not implemented are found too.
    /// </summary>
    public Achievement GetAchievementById(string id) => ListAchievements.Find(achievement => achievement.Id == id);

    /// <summary>
    /// Sorts within a category by the untranslated Name, so the order doesn't follow the translated
    /// titles.
    /// </summary>
    public List<Achievement> GetListOrderedAchievements() => ListAchievements
        .Where(achievement => achievement.IsImplemented)
        .OrderBy(achievement => achievement.Category)
        .ThenBy(achievement => achievement.Name)
        .ToList();

    /// <summary>
    /// A category beyond the end of the array gives no icon instead of an exception.
    /// </summary>
    public Sprite GetAchievementIcon(Achievement achievement) => CategoryIcons.ElementAtOrDefault((int)achievement.Category);

    public string GetTranslatableContainerKey() => "Achievements";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("Achievements", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListAchievements))];
}
