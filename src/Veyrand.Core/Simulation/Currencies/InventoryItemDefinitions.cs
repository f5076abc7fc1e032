namespace Veyrand.Core.Simulation;

/// <summary>The shop's catalogue.</summary>
public class InventoryItemDefinitions
{
    public List<InventoryItemDefinition> ListItems = [];

    public InventoryItemDefinition GetItemById(string id) => ListItems.Find(item => item.Id == id);

    public List<InventoryItemDefinition> GetItemsByTag(string tag) => ListItems.FindAll(item => item.ListTags.Contains(tag));
}
