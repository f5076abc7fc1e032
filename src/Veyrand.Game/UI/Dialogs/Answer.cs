namespace Veyrand.Game.UI;

/// <summary>
/// The answer of a dialog: the first one counts. A dialog that disappears with its screen answers too, so that whoever
/// waits for it goes on.
/// </summary>
public sealed class Answer<T>(T dismissed)
{
    private TaskCompletionSource<T> pending;

    /// <summary>Begins a new question; one that is still open counts as dismissed.</summary>
    public Task<T> Ask()
    {
        Dismiss();
        pending = new TaskCompletionSource<T>();
        return pending.Task;
    }

    public void Give(T value) => pending?.TrySetResult(value);

    public void Dismiss() => Give(dismissed);
}
