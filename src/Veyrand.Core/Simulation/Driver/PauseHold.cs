namespace Veyrand.Core.Simulation;

/// <summary>One reason for the game to stand still; disposing it takes the reason away.</summary>
public sealed class PauseHold : IDisposable
{
    private readonly List<PauseHold> holds;

    internal PauseHold(List<PauseHold> holds) => this.holds = holds;

    public void Dispose() => holds.Remove(this);
}
