using Veyrand.Core.Foundation;
using Veyrand.Core.War;
using Veyrand.Game.UI;
using Clause = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause;
using ClauseType = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause.ClauseType;

namespace Veyrand.Game.Screens.War;

/// <content>Which clauses go together, and how much gold is in them.</content>
public sealed partial class DiplomacyCreateTreatyScreen
{
    private const int MostGold = 2000;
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
        var promises = Enum.GetValues<ClauseType>().Select(type => new Clause(type, kingdom.Id).GetLabel(this, kingdom, null, isShortClause: false));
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
        // What is paid on the spot must be there.
        var most = clause.Type == ClauseType.PayGoldToOtherKingdom && clause.KingdomId == playerKingdom.Id ? GetPlayerNpc(false).Gold : MostGold;
        if (most < 1)
        {
            ToastWithTranslation("common_error_gold");
            return 0;
        }

        var dialog = NumberPickerDialog.InstantiateNewPopup(this, null, true);
        var amount = await dialog.Show(GetStringArray("diplomacy_treaty_clauses_short")[(int)clause.Type].UcFirst(), 0, most, clause.GoldAmount);
        if (amount < 1)
        {
            return 0;
        }

        clause.ChangeGold(amount);
        return amount;
    }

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
