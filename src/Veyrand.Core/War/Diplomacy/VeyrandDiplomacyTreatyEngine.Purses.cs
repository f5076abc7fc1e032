using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Clause = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause;
using ClauseType = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause.ClauseType;

namespace Veyrand.Core.War;

/// <content>Whether the kings have the gold that a treaty asks of them.</content>
public static partial class VeyrandDiplomacyTreatyEngine
{
    private const int WeeksInYear = 52;

    /// <summary>Why the treaty can't be signed, whatever else it offers: a king lacks the gold that it asks of him; null when both can pay.</summary>
    public static string GetPaymentRefusal(
        IStringProvider stringProvider,
        List<Clause> listClauses,
        VeyrandKingdom proposingKingdom,
        VeyrandKingdom secondKingdom,
        int duration)
    {
        if (!CanPayAtOnce(proposingKingdom, listClauses))
        {
            return stringProvider.GetString("diplomatic_treaty_poor_player", GetGold(proposingKingdom));
        }

        if (!CanPayAtOnce(secondKingdom, listClauses))
        {
            return stringProvider.GetString("diplomatic_treaty_poor_other", GetGold(secondKingdom));
        }

        var promised = listClauses
            .FindAll(clause => clause.KingdomId == secondKingdom.Id)
            .Sum(clause => clause.GoldAmount * CountLaterPayments(clause, duration));
        return promised > GetGoldToCome(secondKingdom, listClauses, duration) ? stringProvider.GetString("diplomatic_treaty_poor_later") : null;
    }

    private static bool CanPayAtOnce(VeyrandKingdom kingdom, List<Clause> listClauses) =>
        GetGoldAtOnce(listClauses, clause => clause.KingdomId == kingdom.Id) <= GetGold(kingdom);

    private static int GetGoldAtOnce(List<Clause> listClauses, Func<Clause, bool> isCounted) =>
        listClauses.Where(clause => clause.Type == ClauseType.PayGoldToOtherKingdom && isCounted(clause)).Sum(clause => clause.GoldAmount);

    private static int GetGold(VeyrandKingdom kingdom) => Math.Max(0, VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id)?.Gold ?? 0);

    /// <summary>What the king will have for later payments until the treaty ends: purse and income, less what he owes already.</summary>
    private static int GetGoldToCome(VeyrandKingdom kingdom, List<Clause> listClauses, int duration)
    {
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id);
        if (king == null)
        {
            return 0;
        }

        var income = Math.Max(0, king.GetWeeklyIncome(kingdom)) * WeeksInYear * duration;
        var owed = VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdom(kingdom.Id).Sum(treaty => treaty.GetGoldOwedBy(kingdom.Id));
        var received = GetGoldAtOnce(listClauses, clause => clause.KingdomId != kingdom.Id);
        var given = GetGoldAtOnce(listClauses, clause => clause.KingdomId == kingdom.Id);
        return Math.Max(0, king.Gold + received - given + income - owed);
    }

    private static int CountLaterPayments(Clause clause, int duration) => clause.Type switch
    {
        ClauseType.AnnualPaymentToOtherKingdom => duration,
        ClauseType.LumpSumGoldAtEndOfTreaty => 1,
        _ => 0,
    };
}
