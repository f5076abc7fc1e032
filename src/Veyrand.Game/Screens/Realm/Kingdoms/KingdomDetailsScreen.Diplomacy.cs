/*
 * Handles what the player can settle with the kingdom on show: a trade agreement, and the sending
 * of an ambassador. ShowDiplomacy sets the buttons and notes from GetTradeRefusal and
 * GetAmbassadorRefusal, and the click handlers ask the same two methods, so button and click
 * follow one rule. A refusal is a text to show, and null means the way is free. Things may change
 * while a popup is open, so the conditions are checked again after the answer and before anything
 * is done.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;
using Button = Veyrand.Game.UI.Button;
using Clause = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause;
using ClauseType = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause.ClauseType;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Game.Screens.Realm;

/// <content>What the player can agree with another kingdom: open markets, and a visit of the ambassador.</content>
public sealed partial class KingdomDetailsScreen
{
    /// <summary>
    /// Counts for both sides: a kingdom that already has 2 partners can't take a third.
    /// </summary>
    private const int MostTradePartners = 2;

    private static VeyrandDiplomazuRevoru Diplomacy => VeyrandDiplomazuRevoru.Instance;

    public void OnTradeAgreementClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var ownKingdom = GetKingdomById(player.CurrentKingdomId);
        // The same button opens and ends an agreement; one that exists turns the click into a
        // cancellation.
        if (Diplomacy.GetTradeAgreementBetweenKingdom(ownKingdom.Id, selectedKingdom.Id) != null)
        {
            await CancelTradeAgreement(ownKingdom);
        }
        else if (GetTradeRefusal() == null && await AskAboutTrade(player))
        {
            // The refusal is asked for a second time because the popup has been open in between.
            // Only when it is still null does ?? go on to NegotiateTrade, so no attempt is made
            // once the conditions have gone.
            Toast(GetTradeRefusal() ?? NegotiateTrade(player));
        }

        // Runs on each path that gets here, as the button's text depends on whether an agreement
        // now exists.
        UpdateUi();
    });

    public void OnSendAmbassadorTreatyClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        if (GetAmbassadorRefusal(player) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        // Can't be null here, since GetAmbassadorRefusal has already turned away a player without
        // a living ambassador.
        var advisor = GetAmbassador(player);
        var (name, place) = (RichText.Escape(advisor.GetDisplayName()), RichText.Escape(selectedKingdom.Name));
        // An ambassador ready to negotiate opens the treaty screen, one on the road only gives a
        // message, and otherwise the player is asked whether to send him.
        if (Diplomacy.IsAmbassadorReadyToNegotiate(selectedKingdom))
        {
            NavigateToScreen(DiplomacyCreateTreatyScreen.GetScreenLink(), new KingdomDetailsArgs(selectedKingdom.Id));
        }
        else if (Diplomacy.IsAmbassadorTravellingToKingdom(selectedKingdom))
        {
            Toast(GetString("diplomatic_ambassador_travelling", name, place));
        }
        else
        {
            var question = DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(GetString("diplomatic_ambassador_hint", name, place), advisor);
            // A wartime refusal is only added to the question as a warning; the ambassador can
            // still be sent.
            if (WartimeRefusal.Get(player.CurrentKingdomId, selectedKingdom.Id) is { } wartime)
            {
                question += $"<br/><color=bad>{wartime}</color>";
            }

            if (!await DisplayConfirmPopup(GetString("diplomatic_ambassador_send"), question))
            {
                return;
            }

            // While the popup was open the adviser may have died or been replaced, or the kingdom
            // may have fallen. GetAmbassador gives null for a dead adviser, so that case fails the
            // comparison too.
            if (GetAmbassador(player) != advisor || selectedKingdom.IsKingdomDead)
            {
                ToastWithTranslation("activities_not_any_more");
            }
            else
            {
                Diplomacy.SendAmbassadorToKingdom(GetWorld(), player, selectedKingdom, advisor);
                Toast(GetString("diplomatic_ambassador_success", name, place));
            }
        }
    });

    /// <summary>
    /// No council, an empty seat and a dead adviser all come out as null, so callers need just one
    /// check.
    /// </summary>
    private static VeyrandNpc GetAmbassador(VeyrandNpc player) => player.GetAdvisorsCouncil()?.GetAdvisorForType(
        AdvisorType.Diplomacy) is { IsDead: false } advisor
        ? advisor
        : null;

    private static bool HasEnoughPartners(VeyrandKingdom kingdom) => Diplomacy.GetListTradePartnersForKingdom(kingdom).Count >= MostTradePartners;

    private void ShowDiplomacy(VeyrandNpc player)
    {
        var isForeign = selectedKingdom.Id != player.CurrentKingdomId;
        var isTrading = Diplomacy.GetTradeAgreementBetweenKingdom(player.CurrentKingdomId, selectedKingdom.Id) != null;
        TradeAgreementButton.Text = GetString(isTrading ? "trade_agreement_end" : "diplomatic_status_trade");
        // A running agreement passes null so that it can be ended. Otherwise a player with 2
        // partners, this kingdom being one of them, would be stopped by the limit and could not
        // cancel.
        Offer(TradeAgreementButton, TradeNote, isTrading ? null : GetTradeRefusal());
        Offer(AmbassadorTreatyButton, AmbassadorNote, GetAmbassadorRefusal(player));
        // Null becomes an empty text because the next line reads its length.
        WarHint.Text = WarTexts.GetWayToWar(player, selectedKingdom.Id, null, GetString("kingdom_details_war_hint")) ?? "";
        WarHint.Visible = isForeign && !selectedKingdom.IsKingdomDead && WarHint.Text.Length > 0;

        // The player's own kingdom shows neither button nor note. For a foreign one a refusal
        // locks the button and appears as the note.
        void Offer(Button button, RichLabel note, string refusal)
        {
            button.Visible = isForeign;
            button.Enabled = refusal == null;
            note.Text = refusal ?? "";
            note.Visible = isForeign && refusal != null;
        }
    }

    private string GetTradeRefusal()
    {
        var player = GetPlayerNpc(false);
        // The player's kingdom comes first in the array, so when both are full the message names
        // his own. After that he must be a king himself, and the other kingdom must have one to
        // talk to.
        return Array.Find([GetKingdomById(player.CurrentKingdomId), selectedKingdom], HasEnoughPartners) is { } full
            ? GetString("kingdom_details_negotiate_trade_max", RichText.Escape(full.Name))
            : player.GetHighestJob()?.Type != JobType.King || GetKing() == null ? GetString("kingdom_details_negotiate_trade_king") : null;
    }

    private string GetAmbassadorRefusal(VeyrandNpc player)
    {
        var tech = VeyrandTechEngine.Instance;
        // The first unmet condition wins: the crown, then the technology, then a living
        // ambassador.
        return player.GetHighestJob()?.Type != JobType.King ? GetString("kingdom_details_negotiate_trade_king")
            : !tech.HasUnlockedTechnologyWithSubtype(player, Subtype.DiplomacyAmbassador)
                ? GetString("diplomatic_ambassador_technology", tech.GetTechnologyBySubtype(Subtype.DiplomacyAmbassador).GetName())
            : GetAmbassador(player) == null ? GetString("diplomatic_ambassador_empty")
            : null;
    }

    private Task<bool> AskAboutTrade(VeyrandNpc player)
    {
        // Relies on the caller having seen GetTradeRefusal return null, which rules out a kingdom
        // without a king.
        var king = GetKing();
        var question = GetString("trade_agreement_ask", king.GetDisplayName().Bold(), VeyrandTradeEngine.AgreementBonus, VeyrandTradeEngine.RefusalPenalty);
        // A relationship of 0 or lower adds a warning but does not keep the player from trying.
        if (VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(king, player, true).RelationshipLevel <= 0)
        {
            question += $"<br/><color=bad>{GetString("trade_agreement_hopeless")}</color>";
        }

        if (Diplomacy.HasOneKingdomBadName(player, king))
        {
            question += $"<br/><color=bad>{GetString("diplomacy_bad_name")}</color>";
        }

        var (tolls, exports) = VeyrandTradeEngine.Instance.EstimateTradeAgreement(GetWorld(), player, selectedKingdom.Id);
        // The export format puts a sign before gains and losses alike: 1500 gives +1,500 where the
        // culture groups with commas, -200 gives -200, and 0 gives a bare 0.
        var gain = tolls == 0 && exports == 0
            ? GetString("trade_agreement_gain_none")
            : GetString("trade_agreement_gain", tolls, exports.ToString("+#,0;-#,0;0", CultureInfo.CurrentCulture));
        return DisplayConfirmPopup(GetString("diplomatic_status_trade"), $"{question}<br/><br/>{gain}");
    }

    private string NegotiateTrade(VeyrandNpc player)
    {
        var name = RichText.Escape(selectedKingdom.Name);
        // This call makes the attempt and not just a forecast, so it belongs after the player's
        // consent.
        return VeyrandTradeEngine.Instance.PlayerTriesToNegotiateTradeAgreement(GetWorld(), player, selectedKingdom)
            ? GetString("trade_agreement_agreed", name, VeyrandTradeEngine.AgreementBonus)
            : GetString("trade_agreement_refused", name, VeyrandTradeEngine.RefusalPenalty);
    }

    private async Task CancelTradeAgreement(VeyrandKingdom ownKingdom)
    {
        var question = GetString("trade_agreement_cancel_hint", RichText.Escape(selectedKingdom.Name), VeyrandTradeEngine.CancellationPenalty);
        var treaty = Diplomacy.GetTradeAgreementBetweenKingdom(ownKingdom.Id, selectedKingdom.Id);
        var owed = treaty.GetClausesAfterEnd(ownKingdom.Id);
        // Of a treaty with a trade clause, a gold payment and two others, one of them still owed
        // after the end, this keeps only the one that is not owed. The owed one gets its own list,
        // dated by the treaty's last day.
        var ending = treaty.ListClauses.FindAll(clause =>
            !owed.Contains(clause) && clause.Type is not (ClauseType.TradeAgreement or ClauseType.PayGoldToOtherKingdom));
        question += ListClauses(GetString("trade_agreement_cancel_ends"), ending)
            + ListClauses(GetString("trade_agreement_cancel_owed", GetWorld().GetDateForDay(treaty.EndWorldDay)), owed);
        // Cancels only if the player still exists, still belongs to the same kingdom, and the
        // agreement is the very one he was asked about, not a newer one.
        if (await DisplayConfirmPopup(GetString("diplomatic_status_trade"), question)
            && GetPlayerNpc(false) is { } player
            && player.CurrentKingdomId == ownKingdom.Id
            && Diplomacy.GetTradeAgreementBetweenKingdom(ownKingdom.Id, selectedKingdom.Id) == treaty)
        {
            Diplomacy.CancelTradeAgreementBetweenKingdom(player, ownKingdom, selectedKingdom);
            ToastWithTranslation("trade_agreement_cancel_success");
        }

        // An empty list adds nothing, not even its title; otherwise the title is the first of the
        // joined lines.
        string ListClauses(string title, List<Clause> clauses) => clauses.Count == 0 ? "" : "<br/><br/>" + string.Join(
            "<br/>", clauses.Select(clause => "- " + clause.GetLabel(this, ownKingdom, selectedKingdom, isShortClause: false)).Prepend(title));
    }
}
