/*
 * Holds the catalogue of loan offers, picks those open to a kingdom of a given size and hands
 * their texts over for translation.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>The moneylenders' offers and what revolts do to trade.</summary>
[Catalogue("economy")]
public class VeyrandEconomyMetadatas : IVeyrandTranslatableContainer
{
    /// <summary>In percent.</summary>
    [MustBeSet, Percent]
    public int ProbabilityForRevoltToImpactTrade;

    public int PriceToForceChangeTrade;

    [MustBeSet]
    public List<VeyrandLoanMetadata> ListLoanMetadatas = [];

    /// <summary>
    /// The limit is inclusive: with 3 provinces an offer asking for 3 is listed. FindAll builds a
    /// new list, but the offers in it are the catalogue's own objects.
    /// </summary>
    public List<VeyrandLoanMetadata> GetListAvailableLoans(VeyrandKingdom kingdom) =>
        ListLoanMetadatas.FindAll(loan => loan.MinProvincesRequired <= kingdom.ComputedProvincesCount);

    public string GetTranslatableContainerKey() => nameof(VeyrandEconomyMetadatas);

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new(nameof(ListLoanMetadatas), IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListLoanMetadatas)),
    ];
}
