namespace Veyrand.Core.Online;

/// <summary>What an item of the server's catalogue is worth.</summary>
public class BackendItemData
{
    public int diamonds;
}
