namespace Veyrand.Core;

/// <summary>The moneylenders' offers and what revolts do to trade.</summary>
[Catalogue("economy")]
public class VeyrandEconomyMetadatas : IVeyrandTranslatableContainer
{
    /// <summary>In percent.</summary>
    [MustBeSet, Percent]
    public int ProbabilityForRevoltToImpactTrade;

    public int PriceToForceChangeTrade;

    /// <summary>What a lord of the computer keeps in the chest when he builds.</summary>
    public int GoldThatLordsKeep;

    /// <summary>From here on a lord of the computer lives like one: he spends a share of what he has beyond it.</summary>
    public int LordsFortune = int.MaxValue;

    [Percent]
    public int PercentOfFortuneSpentYearly;

    [MustBeSet]
    public List<VeyrandLoanMetadata> ListLoanMetadatas = [];

    public List<VeyrandLoanMetadata> GetListAvailableLoans(VeyrandKingdom kingdom) =>
        ListLoanMetadatas.FindAll(loan => loan.MinProvincesRequired <= kingdom.ComputedProvincesCount);

    public string GetTranslatableContainerKey() => nameof(VeyrandEconomyMetadatas);

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new(nameof(ListLoanMetadatas), IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListLoanMetadatas)),
    ];
}
