/*
 * Wraps an order's id so that it can travel as navigation arguments.
 */
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Which order to show.</summary>
public class OrderDetailArgs : INavigationArgs
{
    public OrderDetailArgs(string orderId) => OrderId = orderId;

    public string OrderId { get; set; }
}
