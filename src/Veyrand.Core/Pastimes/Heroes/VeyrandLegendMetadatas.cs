/*
 * Holds the catalogue of legends and school perks that VeyrandHeroEngine receives in Init. The
 * number of perks also sets the highest level of the school.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The legends, and the lessons of the school of heroes.</summary>
[Catalogue("legends")]
public class VeyrandLegendMetadatas : IVeyrandTranslatableContainer
{
    public List<VeyrandLegendMetadata> ListLegends = [];
    /// <summary>
    /// One gold price for every perk, paid on top of its school points.
    /// </summary>
    public int GoldPriceToUnlockPerk = 100;
    public List<VeyrandHeroSchoolPerk> ListHeroSchoolPerks = [];

    public VeyrandLegendMetadata GetLegendMetadata(string legendId) => ListLegends.Find(legend => legend.Id == legendId);

    /// <summary>
    /// Gives null for an unknown id, which GetListUnlockedPerksMetadatas relies on to skip it.
    /// </summary>
    public VeyrandHeroSchoolPerk GetSchoolPerkById(string id) => ListHeroSchoolPerks.Find(perk => perk.Id == id);

    public virtual string GetTranslatableContainerKey() => "VeyrandLegendMetadatas";

    public virtual List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new("ListLegends", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListLegends)),
        new("ListHeroSchoolPerks", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListHeroSchoolPerks)),
    ];
}
