/*
 * Gathers the spells, their categories and the numbers that govern casting, and is handed to
 * VeyrandMagicEngine through its Init. The lookups walk the lists from the start each time, so the
 * first entry wins when an id or category occurs twice.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>The spells and what can go wrong with them.</summary>
[Catalogue("spells")]
public class VeyrandSpellMetadatas
{
    [MustBeSet, Percent]
    public int ScamProbability;
    [MustBeSet, Percent]
    public int FailureProbability;
    public int CooldownDaysBetweenSpells = 333;
    [Percent]
    public int ProbabilityOfChurchIntervention = 5;
    [Percent]
    public int ProbabilityOfOrderInvitation = 10;
    public int MinSpellLevelForOrderInvitation = 3;
    public int MinLearningForOrderInvitation = 2;
    public int OrderXpPerSpellLevel = 7;
    public List<VeyrandSpellCategoryMetadata> ListCategories = [];
    public List<VeyrandSpellMetadata> ListSpells = [];
    public ChroniclerMetadatas.ChroniclerTextSampleWithTokens IntroDialogs;

    /// <summary>
    /// Gives null for an unknown id, which callers have to expect.
    /// </summary>
    public VeyrandSpellMetadata GetSpellById(string id) => ListSpells.Find(spell => spell.Id == id);

    public VeyrandSpellCategoryMetadata GetCategoryById(string categoryId) => ListCategories.Find(category => category.Id == categoryId);

    public VeyrandSpellCategoryMetadata GetCategoryByType(VeyrandSpellMetadata.SpellCategory category) =>
        ListCategories.Find(record => record.Category == category);

    /// <summary>
    /// Builds a new list on each call, empty when nothing matches; changing it leaves ListSpells as
    /// it was.
    /// </summary>
    public List<VeyrandSpellMetadata> GetListSpellsByCategory(VeyrandSpellMetadata.SpellCategory category) =>
        ListSpells.FindAll(spell => spell.Category == category);
}
