using Veyrand.Core.Platform;

namespace Veyrand.Game.Host;

/// <summary>Keeps the game alive when one part of it fails: the failure is logged and the frame goes on.</summary>
public static class Safely
{
    public static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (OperationCanceledException)
        {
            // A flow whose owner has gone.
        }
        catch (Exception exception)
        {
            GamePlatform.Host.WriteLog(LogKind.Exception, exception.Message, exception.ToString());
        }
    }
}
