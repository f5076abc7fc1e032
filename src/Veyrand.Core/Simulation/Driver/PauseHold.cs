namespace Veyrand.Core.Simulation;

/// <summary>One reason for the game to stand still. It is taken away when this is disposed, at the latest with the life of whoever has it.</summary>
public sealed class PauseHold : IDisposable
{
    private readonly List<PauseHold> holds;
    private readonly CancellationTokenRegistration end;

    internal PauseHold(List<PauseHold> holds, bool yieldsToPlayer, CancellationToken life)
    {
        this.holds = holds;
        YieldsToPlayer = yieldsToPlayer;
        holds.Add(this);
        end = life.Register(Dispose);
    }

    /// <summary>True when the player's button ends it too.</summary>
    internal bool YieldsToPlayer { get; }

    public void Dispose()
    {
        holds.Remove(this);
        end.Dispose();
    }
}
