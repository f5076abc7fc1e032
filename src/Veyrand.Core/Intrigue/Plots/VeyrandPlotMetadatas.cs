/*
 * Holds the settings of the assassins' guild and hands its nicknames over for translation.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Intrigue;

/// <summary>The catalogue of intrigue: the size, prices and nicknames of the assassins' guild.</summary>
[Catalogue("plots")]
public class VeyrandPlotMetadatas : IVeyrandTranslatable, IVeyrandTranslatableContainer
{
    [MustBeSet]
    public int AssassinsPoolSize;
    public int AssassinBasePrice = 80;
    public float AssassinPriceFactor = 1.02f;
    public int AssassinBonusPerIntriguePoint = 3;
    [MustBeSet, Percent]
    public int AssassinsAiProbabilityToHire;
    [MustBeSet]
    public int AssassinsMaxPowerBonus;
    [MustBeSet]
    public int AssassinsMinGoldFactor = 5;
    public float AssassinsTaxRate = 0.3f;

    /// <summary>
    /// Starts out empty, not null, so the conversion below also works when no nicknames are set.
    /// </summary>
    [MustBeSet]
    public List<TextAndTranslation> ListAssassinNicknamesAndTranslations = [];

    public string GetTranslatableKey() => "VeyrandPlotMetadatas";

    /// <summary>
    /// The nickname's own text fills the first two arguments, so two equal nicknames give entries
    /// that differ in their translations alone.
    /// </summary>
    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => ListAssassinNicknamesAndTranslations
        .ConvertAll(nickname => new VeyrandTranslationEntityList(nickname.Text, nickname.Text, nickname.ListTranslations));

    public string GetTranslatableContainerKey() => "VeyrandPlotMetadatas";

    /// <summary>
    /// Empty because the nicknames are handed out by GetListOfTextAndTranslations instead.
    /// </summary>
    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() => [];
}
