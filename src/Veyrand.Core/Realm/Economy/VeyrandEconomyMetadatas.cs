using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>The moneylenders' offers, how lords of the computer keep house, and what revolts do to trade.</summary>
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

    /// <summary>At this opinion of the people the most careful lord of the computer does something for them.</summary>
    [MustBeSet, Percent]
    public int OpinionThatAlarmsLords;

    /// <summary>How much lower the opinion must fall to alarm the greediest lord, in a world without revolts.</summary>
    [MustBeSet]
    public int OpinionThatGreedOverlooks;

    /// <summary>How much sooner lords are alarmed for each remembered revolt in a hundred counties.</summary>
    [MustBeSet]
    public int OpinionHeededPerRevolt;

    [MustBeSet]
    public int YearsThatLordsRememberRevolts = 1;

    [MustBeSet]
    public List<VeyrandLoanMetadata> ListLoanMetadatas = [];

    /// <summary>Below 1 for a lord who lets it come to a revolt.</summary>
    public float GetOpinionThatAlarms(VeyrandNpc lord, float fearOfRevolts) => Math.Min(
        OpinionThatAlarmsLords,
        OpinionThatAlarmsLords - (OpinionThatGreedOverlooks * lord.GreedynessFactor / 100f) + (OpinionHeededPerRevolt * fearOfRevolts));

    public List<VeyrandLoanMetadata> GetListAvailableLoans(VeyrandKingdom kingdom) =>
        ListLoanMetadatas.FindAll(loan => loan.MinProvincesRequired <= kingdom.ComputedProvincesCount);

    public string GetTranslatableContainerKey() => nameof(VeyrandEconomyMetadatas);

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new(nameof(ListLoanMetadatas), IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListLoanMetadatas)),
    ];
}
