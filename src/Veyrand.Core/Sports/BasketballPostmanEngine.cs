namespace Veyrand.Core.Sports;

/// <summary>Writes the Basketball league's inbox (dormant).</summary>
public class BasketballPostmanEngine : IPostmanEngine
{
    public void Init()
    {
    }
}
