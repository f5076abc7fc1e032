namespace Veyrand.Core.Sports;

/// <summary>Writes the Football league's inbox (dormant).</summary>
public class FootballPostmanEngine : IPostmanEngine
{
    public void Init()
    {
    }
}
