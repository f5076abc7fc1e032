using System.Globalization;
using System.Text;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using ClauseType = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause.ClauseType;

namespace Veyrand.Core.War;

/// <content>What the other kingdom thinks of a proposed treaty.</content>
public static partial class VeyrandDiplomacyTreatyEngine
{
    private const int MaxScore = 1000;
    private const int CulturePenalty = 50;
    private const int PlayerGoldFactor = 8;
    private const int OtherGoldFactor = 5;
    private const float LaterGoldFactor = 0.78f;

    /// <summary>The score from the view of the kingdom that is asked, and its reasons line by line.</summary>
    public static Pair<int, string> GetTreatyScore(
        IStringProvider stringProvider,
        List<VeyrandTreaty.VeyrandTreatyClause> listClauses,
        VeyrandKingdom proposingKingdom,
        VeyrandKingdom secondKingdom,
        string playerKingdomId,
        int duration,
        VeyrandNpc ambassadorNpc)
    {
        var score = 0;
        var reasons = new StringBuilder();

        void AddReason(string key, int amount)
        {
            score += amount;
            reasons.Append(stringProvider.GetString(key, amount)).Append('\n');
        }

        if (proposingKingdom.Culture != secondKingdom.Culture && !listClauses.Exists(clause => clause.Type == ClauseType.TradeAgreement))
        {
            AddReason("diplomatic_treaty_reason_culture", -CulturePenalty);
        }

        if (proposingKingdom.MainReligionId != secondKingdom.MainReligionId)
        {
            AddReason("diplomatic_treaty_reason_religion", -50);
        }

        if (proposingKingdom.IsInfamyScoreHigh)
        {
            AddReason("diplomatic_treaty_reason_reputation", -150);
        }

        if (VeyrandDiplomazuRevoru.Instance.IsTherePeaceTreatyBetweenKingdoms(proposingKingdom.Id, secondKingdom.Id))
        {
            AddReason("diplomatic_treaty_reason_truce", -200);
        }

        if (ambassadorNpc != null && listClauses.Count > 0)
        {
            AddReason("diplomatic_treaty_reason_ambassador", Math.Min(16, 3 * ambassadorNpc.AttributeDiplomacy));
        }

        var terms = new Terms(proposingKingdom, secondKingdom, playerKingdomId, duration);
        foreach (var clause in listClauses)
        {
            var amount = GetClauseScore(clause, terms);
            score += amount;
            var points = (amount >= 0 ? "+" : "") + amount.ToString(CultureInfo.InvariantCulture);
            reasons.Append(stringProvider.GetString("common_labelled", GetClauseReason(stringProvider, clause), points)).Append('\n');
        }

        return new Pair<int, string>(Math.Clamp(score, -MaxScore, MaxScore), reasons.ToString());
    }

    /// <summary>What one more clause would add to the score, with the gold that it names.</summary>
    public static int GetClauseWorth(
        VeyrandTreaty.VeyrandTreatyClause clause, VeyrandKingdom proposingKingdom, VeyrandKingdom secondKingdom, string playerKingdomId, int duration)
    {
        // Merchants don't mind foreign customs.
        var relief = clause.Type == ClauseType.TradeAgreement && proposingKingdom.Culture != secondKingdom.Culture ? CulturePenalty : 0;
        return relief + GetClauseScore(clause, new Terms(proposingKingdom, secondKingdom, playerKingdomId, duration));
    }

    private static int GetPricePerWar(VeyrandKingdom kingdom)
    {
        var catalogue = VeyrandZizedEngine.Instance.VeyrandZizedMetadatas;
        var size = kingdom.ComputedProvincesCount;
        var surcharge = (catalogue.MercenaryCostMultiplierPerUnit * (size - 1)) + 1f;
        return Math.Max(1, (int)(size * 1.75 * catalogue.MercenaryCostOneArmyUnitPerBattle * surcharge * Math.Max(size, 5)));
    }

    private static int GetClauseScore(VeyrandTreaty.VeyrandTreatyClause clause, Terms terms)
    {
        switch (clause.Type)
        {
            case ClauseType.Alliance or ClauseType.DefensivePact:
                var burden = clause.Type == ClauseType.Alliance ? 2 * terms.Years : terms.Years;
                return terms.IsPlayerProposing
                    ? -(burden * terms.PricePerWar / PlayerGoldFactor)
                    : terms.Lead > 0 ? 5 * burden * terms.Lead : -10 * burden * (1 - terms.Lead);
            case ClauseType.Peace:
                return terms.IsPlayerProposing
                    ? -MaxScore
                    : terms.Lead > 0 ? -5 * terms.Years * terms.Lead : -25 * terms.Years * (1 - terms.Lead);
            case ClauseType.GuaranteeIndependence when clause.KingdomId == terms.SecondKingdomId:
                return -100 * (terms.SecondSize + 1);
            case ClauseType.GuaranteeIndependence:
                return terms.ProposingSize > 2 * terms.SecondSize ? 7 * (terms.ProposingSize + 1) : -MaxScore;
            case ClauseType.TradeAgreement:
                return 10;
            default:
                return GetPaymentScore(clause, terms);
        }
    }

    /// <summary>Gold in hand counts full, gold to come a little less; what one gives weighs more than what one gets.</summary>
    private static int GetPaymentScore(VeyrandTreaty.VeyrandTreatyClause clause, Terms terms)
    {
        var isSecondPaying = clause.KingdomId == terms.SecondKingdomId;
        var weight = clause.Type == ClauseType.LumpSumGoldAtEndOfTreaty ? LaterGoldFactor : 1f;
        var times = clause.Type == ClauseType.AnnualPaymentToOtherKingdom
            ? isSecondPaying ? terms.Years : LaterGoldFactor * terms.Years
            : 1f;
        return isSecondPaying
            ? -(int)(times * (weight * (clause.GoldAmount / OtherGoldFactor)))
            : (int)(times * (weight * (clause.GoldAmount / PlayerGoldFactor)));
    }

    private static string GetClauseReason(IStringProvider stringProvider, VeyrandTreaty.VeyrandTreatyClause clause) => clause.Type switch
    {
        ClauseType.Alliance => stringProvider.GetString("diplomatic_treaty_reason_alliance"),
        ClauseType.DefensivePact => stringProvider.GetString("diplomatic_treaty_reason_defensive_pact"),
        ClauseType.Peace => stringProvider.GetString("diplomatic_treaty_reason_peace"),
        ClauseType.GuaranteeIndependence => stringProvider.GetString("diplomatic_treaty_reason_indep_guarantee"),
        ClauseType.TradeAgreement => stringProvider.GetString("diplomatic_treaty_reason_trade", 10),
        _ => stringProvider.GetString("diplomatic_treaty_reason_gold", clause.GoldAmount),
    };

    private readonly record struct Terms(int ProposingSize, int SecondSize, int Years, bool IsPlayerProposing, int PricePerWar, string SecondKingdomId)
    {
        public Terms(VeyrandKingdom proposing, VeyrandKingdom second, string playerKingdomId, int years)
            : this(
                proposing.ComputedProvincesCount,
                second.ComputedProvincesCount,
                years,
                playerKingdomId == proposing.Id,
                GetPricePerWar(second),
                second.Id)
        {
        }

        /// <summary>How many provinces the proposing kingdom has more than the other.</summary>
        public int Lead => ProposingSize - SecondSize;
    }
}
