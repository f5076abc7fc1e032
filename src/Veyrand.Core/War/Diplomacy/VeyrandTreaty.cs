using System.Globalization;
using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <summary>An agreement between two kingdoms, made of clauses: alliance, pact, payments, peace, guarantee or trade.</summary>
public partial class VeyrandTreaty
{
    /// <summary>"Gold" in every language of the game, as the clauses say it.</summary>
    [GeneratedRegex(@"\b(gold|de l'or|or|oro|ouro|emas|altın)\b")]
    private static partial Regex WordForGold();

    /// <summary>One thing that the kingdoms agree on.</summary>
    public class VeyrandTreatyClause
    {
        /// <summary>What a clause is about.</summary>
        public enum ClauseType
        {
            Alliance = 0,
            DefensivePact = 1,
            PayGoldToOtherKingdom = 2,
            AnnualPaymentToOtherKingdom = 3,
            LumpSumGoldAtEndOfTreaty = 4,
            Peace = 5,
            GuaranteeIndependence = 6,
            TradeAgreement = 7,
        }

        /// <summary>The kingdom that pays, guarantees or proposed the clause.</summary>
        public string KingdomId { get; set; }

        public ClauseType Type { get; set; }

        public int GoldAmount { get; set; }

        public VeyrandTreatyClause()
        {
        }

        public VeyrandTreatyClause(ClauseType type, string kingdomId)
        {
            Type = type;
            KingdomId = kingdomId;
        }

        public VeyrandTreatyClause(ClauseType type, string kingdomId, int goldAmount)
            : this(type, kingdomId)
        {
            GoldAmount = goldAmount;
        }

        public void ChangeGold(int gold) => GoldAmount = gold;

        public bool IsTwoWay() => Type is ClauseType.Alliance or ClauseType.DefensivePact or ClauseType.Peace or ClauseType.TradeAgreement;

        public bool InvolvesPayment() =>
            Type is ClauseType.PayGoldToOtherKingdom or ClauseType.AnnualPaymentToOtherKingdom or ClauseType.LumpSumGoldAtEndOfTreaty;

        public string GetLabel(IStringProvider stringProvider, VeyrandKingdom kingdom, VeyrandKingdom otherKingdom, bool isShortClause)
        {
            var labels = stringProvider.GetStringArray(isShortClause ? "diplomacy_treaty_clauses_short" : "diplomacy_treaty_clauses");
            var amount = GoldAmount.ToString(CultureInfo.InvariantCulture);
            var coins = amount + "COINS";
            var namedKingdom = KingdomId == kingdom?.Id ? kingdom : otherKingdom;
            var label = InvolvesPayment() && GoldAmount > 0 ? WordForGold().Replace(labels[(int)Type], coins, 1) : labels[(int)Type];
            return label
                .Replace("{GOLD}", amount)
                .ReplaceName("{KINGDOM}", namedKingdom?.Name ?? "")
                .FromHtmlComplete();
        }
    }

    public string Id { get; set; }

    public string Name;

    public string FirstKingdomId { get; set; }

    public string SecondKingdomId { get; set; }

    public int StartingWorldDay { get; set; }

    public int EndWorldDay { get; set; }

    public List<VeyrandTreatyClause> ListClauses { get; set; }

    public int TotalPayments { get; set; }

    public int PaymentsRemaining { get; set; }

    public VeyrandTreaty()
    {
        Id = RandomExtension.GenerateShortId();
        ListClauses = [];
    }

    public VeyrandTreaty(string name, string firstKingdomId, string secondKingdomId, int currentDay, int durationInYears)
        : this()
    {
        Name = name;
        FirstKingdomId = firstKingdomId;
        SecondKingdomId = secondKingdomId;
        StartingWorldDay = currentDay;
        EndWorldDay = currentDay + (365 * durationInYears);
        TotalPayments = durationInYears;
        PaymentsRemaining = durationInYears;
    }

    public bool InvolvesKingdom(string kingdomId) => FirstKingdomId == kingdomId || SecondKingdomId == kingdomId;

    public string GetOtherKingdomId(string kingdomId) => FirstKingdomId == kingdomId ? SecondKingdomId : FirstKingdomId;

    public bool IsAlliance() => HasClause(VeyrandTreatyClause.ClauseType.Alliance);

    public bool IsDefensivePact() => HasClause(VeyrandTreatyClause.ClauseType.DefensivePact);

    public bool IsWarPact() => IsAlliance() || IsDefensivePact();

    public bool AllowsForWarParticipation(bool isDefensiveWar) => IsAlliance() || (isDefensiveWar && IsDefensivePact());

    public bool ShouldPreventWar() =>
        AllowsForWarParticipation(true) || IsPeaceTreaty() || HasClause(VeyrandTreatyClause.ClauseType.GuaranteeIndependence);

    public bool InvolvesAnnualPayment() => HasClause(VeyrandTreatyClause.ClauseType.AnnualPaymentToOtherKingdom);

    public bool IsPeaceTreaty() => HasClause(VeyrandTreatyClause.ClauseType.Peace);

    public bool CanBeBroken() => !IsPeaceTreaty();

    public bool IsTradeAgreeement() => HasClause(VeyrandTreatyClause.ClauseType.TradeAgreement);

    /// <summary>True when this kingdom is the one that guarantees the other's independence.</summary>
    public bool IsGuaranteeingIndependence(string kingdomId) =>
        ListClauses.Exists(clause => clause.Type == VeyrandTreatyClause.ClauseType.GuaranteeIndependence && clause.KingdomId == kingdomId);

    public bool DoesGuaranteeIndependenceOf(string protectedKingdomId) => IsGuaranteeingIndependence(GetOtherKingdomId(protectedKingdomId));

    public bool IsExpired(int currenDayIndex) => currenDayIndex >= EndWorldDay;

    public void OnPaymentDone()
    {
        if (PaymentsRemaining > 0)
        {
            PaymentsRemaining--;
        }
    }

    public void AddClause(VeyrandTreatyClause clause) => ListClauses.Add(clause);

    public bool InvolvesPaymentsBy(string kingdomId) => ListClauses.Exists(clause => clause.InvolvesPayment() && clause.KingdomId == kingdomId);

    /// <summary>
    /// What stays due when this kingdom ends the treaty early: the gold promised for its last day, and what the kingdom itself pays each year.
    /// Else a king could take gold for yearly payments, and end them the next day.
    /// </summary>
    public List<VeyrandTreatyClause> GetClausesAfterEnd(string kingdomId) => ListClauses.FindAll(clause =>
        clause.Type == VeyrandTreatyClause.ClauseType.LumpSumGoldAtEndOfTreaty
        || (clause.Type == VeyrandTreatyClause.ClauseType.AnnualPaymentToOtherKingdom && clause.KingdomId == kingdomId));

    /// <summary>Both sides can have one of the same type.</summary>
    public List<VeyrandTreatyClause> GetClauses(VeyrandTreatyClause.ClauseType type) => ListClauses.FindAll(clause => clause.Type == type);

    private bool HasClause(VeyrandTreatyClause.ClauseType type) => ListClauses.Exists(clause => clause.Type == type);
}
