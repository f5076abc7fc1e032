/*
 * Carries out the court's paid activities: hiring a lady or a general, spreading chaos and
 * visiting another country. They share one path: Confirm checks the gold and asks, and TryPay
 * checks again and takes the gold right before the deed. The second check is needed because gold,
 * age, war or the chosen kingdom may have changed while a popup or list was open. CanPay tells the
 * player about missing gold itself, so callers simply return.
 */
using Reason = Veyrand.Core.VeyrandNpcRelationship.RelationshipChangeReason;

namespace Veyrand.Game;

/// <content>The business of the court, at fixed prices.</content>
public sealed partial class ActivitiesScreen
{
    private const int HirePrice = 50;
    private const int ChaosPrice = 200;
    private const int VisitPrice = 75;
    private const int HiredRelationship = 50;
    private const int LeastWarOfGeneral = 3;

    private Task OnHireLadyClick() =>
        GenerateNewNpc("activities_lady_title", "activities_lady_hint", "activities_lady_success", Npc.GENDER_FEMALE, 20, 30);

    private async Task OnHireGeneralClick()
    {
        var general = await GenerateNewNpc("activities_general_title", "activities_general_hint", "activities_general_success", Npc.GENDER_MALE, 30, 45);
        // With nobody hired the comparison with null is false. A general with 1 in war is raised
        // to 3; one with 5 keeps it.
        if (general?.AttributeWar < LeastWarOfGeneral)
        {
            general.AttributeWar = LeastWarOfGeneral;
        }
    }

    private async Task OnSpreadChaosClick()
    {
        if (!await Confirm("activities_spread_chaos_title", "activities_spread_chaos_hint", ChaosPrice))
        {
            return;
        }

        var kingdom = await Pick(GetString("activities_spread_chaos_title"), ListOtherKingdoms(), item => item.Name);
        // Payment stands last, so that no pick, or a kingdom that died while the list was open,
        // costs nothing.
        if (kingdom is { IsKingdomDead: false } && TryPay(ChaosPrice))
        {
            VeyrandDiplomazuRevoru.Instance.SpreadChaosInKingdom(GetWorld(), Player, kingdom);
        }
    }

    private async Task OnVisitAnotherCountryClick()
    {
        // Checked before the question, to spare the player a useless popup, and again after it, as
        // war may have broken out meanwhile.
        if (IsVisitImpossible() || !await Confirm("activities_visit_country", "activities_visit_country_hint", VisitPrice) || IsVisitImpossible())
        {
            return;
        }

        var province = GetWorld().GetProvincesInKingdom(Player.CurrentKingdomId).Sample();
        // Without a province to visit nothing is paid.
        if (province != null && TryPay(VisitPrice))
        {
            VeyrandDiplomazuRevoru.Instance.StartVisitInProvince(GetWorld(), Player, Kingdom, province);
            ToastWithTranslation("activities_visit_success");
        }
    }

    private bool IsVisitImpossible()
    {
        // War comes before age: a player who is at war and under age is told about the war.
        var key = VeyrandZizedEngine.Instance.IsNpcAtWar(Player) ? "activities_visit_error_war" : Player.IsOfAge ? null : "common_error_age";
        if (key != null)
        {
            ToastWithTranslation(key);
        }

        return key != null;
    }

    /// <summary>Somebody new at the player's court; null when nobody was hired.</summary>
    private async Task<VeyrandNpc> GenerateNewNpc(string titleKey, string hintKey, string successKey, int gender, int minAge, int maxAge)
    {
        if (!await Confirm(titleKey, hintKey, HirePrice) || !TryPay(HirePrice))
        {
            return null;
        }

        var npc = VeyrandKingdomGenerator.GenerateCourtisanNpc(Kingdom, Player, gender);
        npc.Age = RandomExtension.NextInt(minAge, maxAge);
        // Called after the age is set, so that health is worked out for the final age and not for
        // the one from generation.
        npc.CalculateHealthAtCreation();
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(Player, npc, true, HiredRelationship, true, "generic", Reason.None);
        Toast(GetString(successKey, npc.FirstName));
        ShowList();
        return npc;
    }

    /// <summary>
    /// Gold is checked first, so a player who cannot pay gets the message and no question.
    /// </summary>
    private async Task<bool> Confirm(string titleKey, string hintKey, int price) =>
        CanPay(price) && await DisplayConfirmPopup(GetString(titleKey), GetString(hintKey, price), shouldPauseGame: true);

    private bool TryPay(int price)
    {
        if (!CanPay(price))
        {
            return false;
        }

        // Reached only with enough gold, so this payment cannot push it below zero.
        Player.ChangeGold(-price, null);
        return true;
    }

    private bool CanPay(int price)
    {
        if (Player.Gold < price)
        {
            ToastWithTranslation("common_error_gold");
        }

        return Player.Gold >= price;
    }
}
