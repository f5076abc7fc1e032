namespace Veyrand.Core.Sports;

/// <summary>The player as a coach (dormant).</summary>
public class CoachProfile
{
    public void Init()
    {
    }
}
