using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The brotherhoods that the player has heard of, his own first. A click joins one or opens its house.</summary>
public sealed class OrdersListScreen : AbstractPickerScreen<VeyrandOrderMetadata, OrderListCell>
{
    private static VeyrandOrdersEngine Engine => VeyrandOrdersEngine.Instance;

    public static string GetScreenLink() => "Npc/Orders/OrdersList";

    public override string GetScreenNameForAnalytics() => "SCREEN_RELIGIOUS_ORDERS";

    protected override string GetTitle() => GetString("orders_title");

    protected override List<VeyrandOrderMetadata> GetItems() => Engine.GetListVisibleOrdersForNpc(GetPlayerNpc(), true);

    protected override OrderListCell AddCell(VeyrandOrderMetadata item)
    {
        var cell = base.AddCell(item);
        cell.SetOrder(item, Engine.IsNpcMemberOfOrder(GetPlayerNpc(), item), GetHindrance(GetPlayerNpc(), item), () => OnOrderClick(item));
        return cell;
    }

    private void OnOrderClick(VeyrandOrderMetadata order) => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        if (Engine.IsNpcMemberOfOrder(player, order))
        {
            SeeOrderDetailsPage(order);
            return;
        }

        if (IsRefused(player, order))
        {
            return;
        }

        var popup = ConfirmPopup.CreateInstance(
            GetScreenManager().ConfirmPopupTemplate,
            this,
            order.GetName(),
            $"{order.GetEntryOathText()}<br><br>{GetString("orders_join_hint", order.GetEntryPrice())}<br><br>{OrderTexts.TellWaysUp(this, order)}");
        popup.ConfirmButton.Text = GetString("orders_join_confirm");
        if (!await popup.Show() || IsRefused(player, order))
        {
            return;
        }

        Engine.NpcJoinsOrder(player, order);
        SeeOrderDetailsPage(order);
        Toast(GetString("orders_join_success", order.GetRankName(0, player), player.FirstName));
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        SendEvent("EVENT_ORDER_JOIN");
    });

    private void SeeOrderDetailsPage(VeyrandOrderMetadata order) => NavigateToScreen(OrderDetailsScreen.GetScreenLink(), new OrderDetailArgs(order.Id));

    private bool IsRefused(VeyrandNpc player, VeyrandOrderMetadata order)
    {
        var refusal = player.Gold < order.GetEntryPrice() ? TellPrice(order.GetEntryPrice()) : GetHindrance(player, order);
        if (refusal != null)
        {
            Toast(refusal);
        }

        return refusal != null;
    }

    /// <summary>Why the order would not take the player, money aside; null when it would.</summary>
    private string GetHindrance(VeyrandNpc player, VeyrandOrderMetadata order)
    {
        if (!player.IsOfAge)
        {
            return GetString("orders_join_error_age");
        }

        if (order.IsRestrictedToMen && player.IsFemale())
        {
            return GetString("orders_join_error_gender_male");
        }

        if (order.IsRestrictedToWomen && !player.IsFemale())
        {
            return GetString("orders_join_error_gender_female");
        }

        return Engine.CanNpcJoinOrder(player, order)
            ? null
            : GetString(
                "orders_join_error_religion", VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionByType(order.RequiredReligionType)?.GetName());
    }
}
