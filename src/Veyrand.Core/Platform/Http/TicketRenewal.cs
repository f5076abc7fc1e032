namespace Veyrand.Core.Platform;

/// <summary>Logs in anew when a ticket has run out: once for all the calls that were refused with it.</summary>
internal sealed class TicketRenewal
{
    private readonly Func<string> getTicket;
    private readonly Func<Task> logIn;
    private readonly HashSet<string> replaced = [];
    private Task renewal = Task.CompletedTask;

    public TicketRenewal(ServerConnection server, Func<string> getTicket, Func<Task> logIn)
    {
        (this.getTicket, this.logIn) = (getTicket, logIn);
        server.TicketRefused += refused =>
        {
            var answer = new TaskCompletionSource<string>(TaskCreationOptions.RunContinuationsAsynchronously);
            GamePlatform.MainThread.Post(async () => answer.SetResult(await Replace(refused)));
            return answer.Task;
        };
    }

    /// <summary>Null for a ticket of somebody else, and when the login fails.</summary>
    private async Task<string> Replace(string refused)
    {
        if (refused == getTicket() && renewal.IsCompleted)
        {
            renewal = Renew(refused);
        }

        await renewal;
        return replaced.Contains(refused) ? getTicket() : null;
    }

    private async Task Renew(string refused)
    {
        if (await logIn().LogFailure() && getTicket() != refused)
        {
            replaced.Add(refused);
        }
    }
}
