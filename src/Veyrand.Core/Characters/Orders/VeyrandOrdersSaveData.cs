using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The orders of the world as a game keeps them.</summary>
[Stored]
public class VeyrandOrdersSaveData
{
    public List<VeyrandOrderData> listOrders;

    public VeyrandOrdersSaveData()
    {
        listOrders = [];
    }

    public VeyrandOrderData GetOrderDataByMetadataId(string metadataId) => listOrders.Find(order => order.OrderId == metadataId);

    public void AddNewOrder(VeyrandOrderData orderData) => listOrders.Add(orderData);

    public List<VeyrandOrderData> GetListOrders() => [.. listOrders];
}
