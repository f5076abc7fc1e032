/*
 * Handles the court activities that have a fixed price: hiring ladies and generals, spreading
 * chaos and visiting. Hiring is left to CourtHiring, after which the list is drawn again. The
 * other two first ask through Confirm, check that the plan still holds, and take the gold with
 * TryPay just before they act.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Pastimes;

namespace Veyrand.Game.Screens.Simulation;

/// <content>The business of the court, at fixed prices.</content>
public sealed partial class ActivitiesScreen
{
    private const int VisitPrice = 75;

    private async Task OnHireLadyClick()
    {
        await new CourtHiring(this).HireLady();
        ShowList();
    }

    private async Task OnHireGeneralClick()
    {
        await new CourtHiring(this).HireGeneral();
        ShowList();
    }

    private async Task OnSpreadChaosClick()
    {
        if (!await Confirm("activities_spread_chaos_title", "activities_spread_chaos_hint", VeyrandDiplomazuRevoru.PRICE_OF_CHAOS))
        {
            return;
        }

        var kingdom = await Pick(GetString("activities_spread_chaos_title"), ListOtherKingdoms(), item => item.Name);
        // The order matters: TryPay takes gold, so it runs only when a kingdom was picked and is
        // still a possible target.
        if (IsStillAbroad(kingdom) && TryPay(VeyrandDiplomazuRevoru.PRICE_OF_CHAOS))
        {
            VeyrandDiplomazuRevoru.Instance.SpreadChaosInKingdom(GetWorld(), Player, kingdom);
        }
    }

    private async Task OnVisitAnotherCountryClick()
    {
        // Asked twice, because war may break out while the popup is open.
        if (IsVisitImpossible() || !await Confirm("activities_visit_country", "activities_visit_country_hint", VisitPrice) || IsVisitImpossible())
        {
            return;
        }

        var province = GetWorld().GetProvincesInKingdom(Player.CurrentKingdomId).Sample();
        // No province means no visit and no payment.
        if (province != null && TryPay(VisitPrice))
        {
            VeyrandDiplomazuRevoru.Instance.StartVisitInProvince(GetWorld(), Player, Kingdom, province);
            ToastWithTranslation("activities_visit_success");
        }
    }

    private bool IsVisitImpossible()
    {
        // War is named before age, so a child at war hears only about the war.
        var key = VeyrandZizedEngine.Instance.IsNpcAtWar(Player) ? "activities_visit_error_war" : Player.IsOfAge ? null : "common_error_age";
        if (key != null)
        {
            ToastWithTranslation(key);
        }

        return key != null;
    }

    /// <summary>
    /// Only asks and takes nothing. Without enough gold the popup doesn't open.
    /// </summary>
    private async Task<bool> Confirm(string titleKey, string hintKey, int price) =>
        CanPay(price) && await DisplayConfirmPopup(GetString(titleKey), GetString(hintKey, price));

    private bool TryPay(int price)
    {
        // Looks at the purse again, as gold may have been spent since Confirm.
        if (!CanPay(price))
        {
            return false;
        }

        Player.ChangeGold(-price, null);
        return true;
    }
}
