namespace Veyrand.Sports.Careers;

/// <summary>A goal that a favourite player is working on.</summary>
public class PlayerGoal
{
    public string MetadataId;
    public int Target;
    public int CurrentProgress;

    public bool IsFinished() => CurrentProgress >= Target;

    public void IncrementProgress(int count) => CurrentProgress = Math.Min(Target, CurrentProgress + Math.Abs(count));
}
