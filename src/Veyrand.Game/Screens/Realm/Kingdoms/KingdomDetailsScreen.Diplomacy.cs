using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Game.Screens.Realm;

/// <content>What the player can agree with another kingdom: open markets, and a visit of the ambassador.</content>
public sealed partial class KingdomDetailsScreen
{
    private const int MostTradePartners = 2;

    private static VeyrandDiplomazuRevoru Diplomacy => VeyrandDiplomazuRevoru.Instance;

    public void OnTradeAgreementClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var ownKingdom = GetKingdomById(player.CurrentKingdomId);
        if (Diplomacy.GetTradeAgreementBetweenKingdom(ownKingdom.Id, selectedKingdom.Id) != null)
        {
            await CancelTradeAgreement(player, ownKingdom);
        }
        else if (HasEnoughPartners(selectedKingdom) || HasEnoughPartners(ownKingdom))
        {
            ToastWithTranslation("kingdom_details_negotiate_trade_max");
        }
        else if (player.GetHighestJob()?.Type != JobType.King)
        {
            ToastWithTranslation("kingdom_details_negotiate_trade_king");
        }
        else
        {
            VeyrandTradeEngine.Instance.PlayerTriesToNegotiateTradeAgreement(GetWorld(), player, selectedKingdom);
        }
    });

    public void OnSendAmbassadorTreatyClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        if (player.GetHighestJob()?.Type != JobType.King)
        {
            ToastWithTranslation("kingdom_details_negotiate_trade_king");
            return;
        }

        var tech = VeyrandTechEngine.Instance;
        if (!tech.HasUnlockedTechnologyWithSubtype(player, Subtype.DiplomacyAmbassador))
        {
            Toast(GetString("diplomatic_ambassador_technology", tech.GetTechnologyBySubtype(Subtype.DiplomacyAmbassador).GetName()));
            return;
        }

        if (GetAmbassador(player) is not { } advisor)
        {
            ToastWithTranslation("diplomatic_ambassador_empty");
            return;
        }

        var (name, place) = (RichText.Escape(advisor.GetDisplayName()), RichText.Escape(selectedKingdom.Name));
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
            if (await DisplayConfirmPopup(GetString("diplomatic_ambassador_send"), question) && GetAmbassador(player) == advisor &&
                !selectedKingdom.IsKingdomDead)
            {
                Diplomacy.SendAmbassadorToKingdom(GetWorld(), player, selectedKingdom, advisor);
                Toast(GetString("diplomatic_ambassador_success", name, place));
            }
        }
    });

    private static VeyrandNpc GetAmbassador(VeyrandNpc player) => player.GetAdvisorsCouncil()?.GetAdvisorForType(
        AdvisorType.Diplomacy) is { IsDead: false } advisor
        ? advisor
        : null;

    private static bool HasEnoughPartners(VeyrandKingdom kingdom) => Diplomacy.GetListTradePartnersForKingdom(kingdom).Count >= MostTradePartners;

    private async Task CancelTradeAgreement(VeyrandNpc player, VeyrandKingdom ownKingdom)
    {
        var question = GetString("trade_agreement_cancel_hint", RichText.Escape(selectedKingdom.Name));
        if (await DisplayConfirmPopup(GetString("diplomatic_status_trade"), question)
            && Diplomacy.GetTradeAgreementBetweenKingdom(ownKingdom.Id, selectedKingdom.Id) != null)
        {
            Diplomacy.CancelTradeAgreementBetweenKingdom(player, ownKingdom, selectedKingdom);
            ToastWithTranslation("trade_agreement_cancel_success");
            UpdateUi();
        }
    }
}
