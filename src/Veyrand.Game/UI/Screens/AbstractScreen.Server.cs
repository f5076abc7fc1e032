using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <content>Waiting for the server.</content>
public abstract partial class AbstractScreen
{
    /// <summary>The answer, or null when the line fails. Whoever awaits it ends quietly if the screen has gone meanwhile.</summary>
    protected async Task<T> AskServer<T>(Task<T> request)
        where T : class
    {
        var hasAnswered = await request.LogFailure();

        // Offline the failure is there at once, while the screen is still being opened.
        await DelayAsync(1);
        return hasAnswered ? request.Result : null;
    }

    /// <summary>The same, with the window covered until the answer is in.</summary>
    protected async Task<T> WaitForServer<T>(Task<T> request)
        where T : class
    {
        T answer = null;
        await BusyPopup.While(this, "cloud_saves_busy", async () => answer = await AskServer(request));
        return answer;
    }

    /// <summary>Closes this screen after a wait, during which another may have been opened above it.</summary>
    protected void Withdraw()
    {
        if (ScreenManager.CurrentScreen == this)
        {
            Finish();
        }
        else
        {
            Destroy();
        }
    }
}
