using Veyrand.Core.Foundation;

namespace Veyrand.Core.Platform;

/// <summary>For requests that the game can do without.</summary>
public static class OptionalRequests
{
    /// <summary>Waits for the request and logs its failure instead of passing it on; true when it has succeeded.</summary>
    public static async Task<bool> LogFailure(this Task request)
    {
        try
        {
            await request;
            return true;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            return false;
        }
    }
}
