namespace Veyrand.Core.Platform;

/// <summary>The one game thread: whatever is awaited continues here when it is pumped, once a frame.</summary>
public interface IMainThread
{
    void Post(Action action);

    /// <summary>Runs everything that was posted and every delay that has run out.</summary>
    void Pump();

    /// <summary>Completes on the game thread after so many milliseconds of real time; cancelled with the token.</summary>
    Task Delay(int milliseconds, CancellationToken token = default);
}
