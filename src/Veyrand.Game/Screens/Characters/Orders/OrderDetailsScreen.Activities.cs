/*
 * Lists the activities that an order offers the player and carries out the one he picks.
 * ShowActivities fills a cell for each with its price and the reason from GetHindrance; a click
 * starts OrganizeActivity. That asks for a war where one is needed, then for consent, checks again
 * and launches. Carry then gives the effects of activities that are not chains of events.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using ActivitySubtype = Veyrand.Core.Simulation.VeyrandActivityMetadata.OrderActivitySubtype;
using ActivityType = Veyrand.Core.Simulation.VeyrandActivityMetadata.ActivityType;

namespace Veyrand.Game.Screens.Characters;

/// <content>What the brothers do together. Nothing is paid before it happens.</content>
public sealed partial class OrderDetailsScreen
{
    private void ShowActivities()
    {
        var player = GetPlayerNpc(false);
        var activities = Engine.GetListAvailableActivities(OrderActivityMetadatas, orderMetadata, player, orderData.PlayerCurrentLevel);
        ActivitiesTitle.Text = GetString(activities.Count == 0 ? "orders_actions_none" : "orders_actions");
        var rows = new RowList(this, Activities);
        foreach (var activity in activities)
        {
            var cell = rows.Add<ActivityCell>(new UiTemplate("Simulation/Activities/ActivityCell"));
            // The hindrance is a snapshot for display; OrganizeActivity asks for it again on the
            // click.
            cell.Show(activity.ActivityIcon?.Name, activity.GetName(), GetPrice(activity), GetHindrance(player, activity), () => OrganizeActivity(activity));
            cell.SetGains(activity);
        }

        rows.End();
    }

    /// <summary>
    /// Both costs are joined when both are above 0: 1500 gold and 20 sacred points give 1,500
    /// COINS, 20 {SACREDCUR} in an English culture. The doubled braces leave the mark itself in the
    /// text.
    /// </summary>
    private string GetPrice(VeyrandActivityMetadata activity) => activity.SacredPointsCost > 0 && activity.GoldCost > 0
        ? $"{activity.GoldCost:N0} COINS, {activity.SacredPointsCost:N0} {{SACREDCUR}}"
        : activity.SacredPointsCost > 0 ? $"{activity.SacredPointsCost:N0} {{SACREDCUR}}"
        : activity.GoldCost > 0 ? $"{activity.GoldCost:N0} COINS"
        : GetString("activities_price_free");

    /// <summary>What stands in the way, money included; null for nothing.</summary>
    private string GetHindrance(VeyrandNpc player, VeyrandActivityMetadata activity) =>
        IsCallToWar(activity) && VeyrandZizedEngine.Instance.GetNpcWars(player).Count == 0
            ? GetString("orders_actions_error_war")
            : GetRefusal(new ActivityLaunch(player, activity));

    /// <summary>
    /// A chain of events is not a call to war even when its subtype says so, so no war is asked
    /// for.
    /// </summary>
    private static bool IsCallToWar(VeyrandActivityMetadata activity) =>
        activity.Type != ActivityType.ChainOfEvents && activity.OrderSubtype is ActivitySubtype.WarriorCallToArms or ActivitySubtype.WarriorEpicCallToArms;

    private void OrganizeActivity(VeyrandActivityMetadata activity) => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        if (IsHindered(player, activity))
        {
            return;
        }

        // Null has two senses: no war is needed, or the player backed out; the next test tells
        // them apart by asking IsCallToWar again.
        var war = IsCallToWar(activity) ? await PickWar(player, activity) : null;
        if (IsCallToWar(activity) && (war == null || IsRefused(WarTexts.GetRefusalOfMen(war, player, activity.BonusValue))))
        {
            return;
        }

        var hint = orderMetadata.FormatTextWithOrderLabels(activity.GetFormattedConfirmMessage(player))
            .Replace("{BONUS}", orderMetadata.GoldDonationXp.ToString(System.Globalization.CultureInfo.CurrentCulture), StringComparison.Ordinal);
        hint = war == null ? hint : $"{hint} {WarTexts.GetReplacementWarning(war, player)}";
        if (!await DisplayConfirmPopup(activity.GetConfirmTitle(), WithGains(hint, activity), false, activity.ActivityConfirmPopupImage))
        {
            return;
        }

        // The events tell of the order and reward the player in it.
        var launch = new ActivityLaunch(player, activity) { Parameters = new() { [VeyrandTriggerEvent.CONST_KEY_ORDER] = orderMetadata.Id } };
        // Time may have passed in the menu and the popup, so money and the other conditions are
        // tested once more before launching.
        if (IsHindered(player, activity))
        {
            return;
        }

        // The war may have ended over the question.
        if (war is { HasEnded: true })
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        // Nothing is carried out after a failed launch.
        if (!TryLaunch(launch))
        {
            return;
        }

        if (activity.Type != ActivityType.ChainOfEvents)
        {
            Carry(player, activity, war);
        }

        ToastStart(activity);
        UpdateUi();
    });

    private bool IsHindered(VeyrandNpc player, VeyrandActivityMetadata activity) => IsRefused(GetHindrance(player, activity));

    /// <summary>
    /// Any text counts as a refusal; only null lets the player go on.
    /// </summary>
    private bool IsRefused(string reason)
    {
        Toast(reason);
        return reason != null;
    }

    /// <summary>
    /// At most one branch applies, and an activity that fits none changes nothing here.
    /// </summary>
    private void Carry(VeyrandNpc player, VeyrandActivityMetadata activity, VeyrandWar war)
    {
        if (activity.Type == ActivityType.OrdersConvertGoldToSacredCur)
        {
            Engine.AddPlayerXp(orderMetadata, player, orderMetadata.GoldDonationXp);
        }
        else if (war != null)
        {
            // IsNpcOnOffense picks the army, so the men join the player's side.
            war.GetArmy(war.IsNpcOnOffense(player)).AddMercenaries(activity.BonusValue);
        }
        else if (activity.OrderSubtype is ActivitySubtype.Pray or ActivitySubtype.Meditate)
        {
            player.AddSacredPoints(activity.BonusValue);
        }
        else if (activity.OrderSubtype == ActivitySubtype.StudyMagicArts)
        {
            Engine.AddPlayerXp(orderMetadata, player, activity.BonusValue);
        }
    }

    /// <summary>The war that the brothers shall ride to; null when the player thinks better of it.</summary>
    private async Task<VeyrandWar> PickWar(VeyrandNpc player, VeyrandActivityMetadata activity)
    {
        // GetHindrance has turned away a player without wars before this runs, so a single war
        // needs no menu and several do.
        var wars = VeyrandZizedEngine.Instance.GetNpcWars(player);
        if (wars.Count == 1)
        {
            return wars[0];
        }

        // ConvertAll keeps the order, so the menu's index also fits wars; a negative index means
        // none was picked.
        var labels = wars.ConvertAll(war => GetString("war_against", war.GetEnemyOf(player)?.GetDisplayName()));
        var index = await OpenOptionsMenu(activity.GetName(), labels, false, false);
        return index < 0 ? null : wars[index];
    }
}
