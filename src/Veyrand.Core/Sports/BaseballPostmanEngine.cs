namespace Veyrand.Core.Sports;

/// <summary>Writes the Baseball league's inbox (dormant).</summary>
public class BaseballPostmanEngine : IPostmanEngine
{
    public void Init()
    {
    }
}
