namespace Veyrand.Core.Online;

/// <summary>What a gift of the online service is worth.</summary>
public class BackendItem
{
    public int diamonds;
}
