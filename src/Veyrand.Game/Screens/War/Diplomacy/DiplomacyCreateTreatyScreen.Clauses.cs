using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.UI;
using Clause = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause;
using ClauseType = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause.ClauseType;

namespace Veyrand.Game.Screens.War;

/// <content>Which clauses go together, and how much gold is in them.</content>
public sealed partial class DiplomacyCreateTreatyScreen
{
    private const int MostGold = 2000;
    private const int SampleGold = 100;
    private const int MostTradePartners = 2;

    public void OnAddPlayerClauseClick() => OnAddClauseClick(true);

    public void OnAddOtherClauseClick() => OnAddClauseClick(false);

    private void OnAddClauseClick(bool isForPlayer) => Run(async () =>
    {
        if (isMakingDeal)
        {
            return;
        }

        // The whole sentences: a short name doesn't tell a pact from a guarantee, nor who promises.
        var kingdom = isForPlayer ? playerKingdom : selectedKingdom;
        var promises = Enum.GetValues<ClauseType>().Select(type => DescribePromise(new Clause(type, kingdom.Id), kingdom));
        var index = await OpenOptionsMenu(GetString("diplomatic_treaty_clauses_new"), [.. promises], false, false);
        if (index < 0)
        {
            return;
        }

        var clause = new Clause((ClauseType)index, kingdom.Id);
        if (GetClauseRefusal(clause) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        if (clause.InvolvesPayment() && await AskForGold(clause) < 1)
        {
            return;
        }

        listClauses.Add(clause);
        UpdateUi();
    });

    private void OnRemoveClauseClick(Clause clause)
    {
        if (!isMakingDeal)
        {
            listClauses.Remove(clause);
            UpdateUi();
        }
    }

    private void OnEditGoldClick(Clause clause) => Run(async () =>
    {
        if (!isMakingDeal && clause.InvolvesPayment())
        {
            await AskForGold(clause);
            UpdateUi();
        }
    });

    /// <summary>Answers the new amount; 0 when the player left it as it was.</summary>
    private async Task<int> AskForGold(Clause clause)
    {
        var most = clause.Type == ClauseType.PayGoldToOtherKingdom && clause.KingdomId == playerKingdom.Id ? GetPlayerNpc(false).Gold : MostGold;
        if (most < 1)
        {
            ToastWithTranslation("common_error_gold");
            return 0;
        }

        var dialog = NumberPickerDialog.InstantiateNewPopup(this, null, true);
        var title = GetStringArray("diplomacy_treaty_clauses_short")[(int)clause.Type].UcFirst();
        var amount = await dialog.Show(title, 0, most, clause.GoldAmount, GetGoldHint(clause, most));
        if (amount < 1)
        {
            return 0;
        }

        clause.ChangeGold(amount);
        return amount;
    }

    /// <summary>The promise, and below it what the other side would think of it, or why it can't be made.</summary>
    private string DescribePromise(Clause clause, VeyrandKingdom kingdom)
    {
        var label = clause.GetLabel(this, kingdom, null, isShortClause: false);
        if (GetClauseRefusal(clause) is { } refusal)
        {
            return $"<color=ink-soft>{label}<br><size=85%>{refusal}</size></color>";
        }

        if (clause.InvolvesPayment())
        {
            clause.ChangeGold(SampleGold);
        }

        var worth = VeyrandDiplomacyTreatyEngine.GetClauseWorth(clause, playerKingdom, selectedKingdom, playerKingdom.Id, TreatyYears);
        var key = clause.InvolvesPayment() ? "diplomatic_treaty_worth_gold" : "diplomatic_treaty_worth";
        return $"{label}<br><size=85%>{GetString(key, MarkPoints(worth.ToString("+0;-0;0", CultureInfo.CurrentCulture)), SampleGold)}</size>";
    }

    /// <summary>The sum that decides: the least that makes the other side sign, or the most that it will pay.</summary>
    private string GetGoldHint(Clause clause, int most)
    {
        var isGiven = clause.KingdomId == playerKingdom.Id;
        var draft = new Clause(clause.Type, clause.KingdomId);
        List<Clause> proposal = [.. listClauses.Where(other => other != clause), draft];
        if (!Pleases(isGiven ? most : 1))
        {
            return isGiven ? GetString("diplomatic_treaty_gold_too_little", most) : GetString("diplomatic_treaty_gold_nothing");
        }

        if (isGiven && Pleases(1))
        {
            return null;
        }

        // More gold given, or less gold asked for, never makes them like it less.
        var (pleasing, other) = isGiven ? (most, 1) : (1, most + 1);
        while (Math.Abs(pleasing - other) > 1)
        {
            var middle = (pleasing + other) / 2;
            (pleasing, other) = Pleases(middle) ? (middle, other) : (pleasing, middle);
        }

        return GetString(isGiven ? "diplomatic_treaty_gold_enough" : "diplomatic_treaty_gold_most", pleasing);

        bool Pleases(int gold)
        {
            draft.ChangeGold(gold);
            return ComputeScore(proposal).Item1 >= 1;
        }
    }

    /// <summary>What their king can't pay will never come, so the player should know before he signs.</summary>
    private string WarnOfPurse()
    {
        if (GetPurseRefusal() is { } refusal)
        {
            return "<br>" + refusal.ColorForRedBonus();
        }

        var promised = listClauses
            .FindAll(clause => clause.InvolvesPayment() && clause.KingdomId == selectedKingdom.Id)
            .Sum(clause => clause.Type == ClauseType.AnnualPaymentToOtherKingdom ? clause.GoldAmount * TreatyYears : clause.GoldAmount);
        var most = VeyrandCharacterEngine.Instance.GetKingdomKing(selectedKingdom.Id)?.GetMostToPay() ?? 0;
        return promised <= most ? "" : "<br>" + GetString("diplomatic_treaty_poor_other", most).ColorForRedBonus();
    }

    /// <summary>No king pays for two treaties with the same realm at once; null when this one asks nothing of him, or when he is free to sign.</summary>
    private string GetPurseRefusal() =>
        listClauses.Exists(clause => clause.InvolvesPayment() && clause.KingdomId == selectedKingdom.Id)
            && VeyrandDiplomazuRevoru.Instance.GetDayPurseOpens(selectedKingdom.Id, playerKingdom.Id) is { } day
            ? GetString("diplomatic_treaty_purse", RichText.Escape(selectedKingdom.Name), GetWorld().GetDateForDay(day))
            : null;

    /// <summary>Why the clause can't stand in this treaty; null when it can.</summary>
    private string GetClauseRefusal(Clause clause)
    {
        var diplomacy = VeyrandDiplomazuRevoru.Instance;
        if (listClauses.Exists(other => other.Type == clause.Type
            && (clause.IsTwoWay() || other.KingdomId == clause.KingdomId || clause.Type == ClauseType.GuaranteeIndependence)))
        {
            return GetString("diplomatic_treaty_clause_duplicate");
        }

        switch (clause.Type)
        {
            case ClauseType.Alliance or ClauseType.DefensivePact:
                return diplomacy.GetWarTreatiesCount(playerKingdom.Id) > 0 ? GetString("diplomatic_treaty_war_already_player")
                    : diplomacy.GetWarTreatiesCount(selectedKingdom.Id) > 0
                        ? GetString("diplomatic_treaty_war_already_ai", RichText.Escape(selectedKingdom.Name))
                    : GetExclusivityRefusal();
            case ClauseType.TradeAgreement:
                var full = Array.Find([playerKingdom, selectedKingdom], side => diplomacy.GetListTradePartnersForKingdom(side).Count >= MostTradePartners);
                return diplomacy.GetListTradePartnersForKingdom(playerKingdom).Contains(selectedKingdom.Id)
                    ? GetString("kingdom_details_negotiate_trade_already")
                    : full != null ? GetString("kingdom_details_negotiate_trade_max", RichText.Escape(full.Name))
                    : null;
            case ClauseType.GuaranteeIndependence:
                return diplomacy.GetIndependenceGuaranteeTreaties(clause.KingdomId).Count > 0
                    ? GetString("diplomatic_treaty_independence_already")
                    : GetExclusivityRefusal();
            default:
                return null;
        }
    }

    /// <summary>One promise to fight for each other is enough for one treaty.</summary>
    private string GetExclusivityRefusal() =>
        listClauses.Exists(clause => clause.Type is ClauseType.Alliance or ClauseType.DefensivePact or ClauseType.GuaranteeIndependence)
            ? GetString("diplomatic_treaty_clause_similar")
            : null;
}
