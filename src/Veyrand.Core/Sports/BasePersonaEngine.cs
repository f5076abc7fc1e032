namespace Veyrand.Core.Sports;

/// <summary>The common part of the leagues' social feeds (dormant).</summary>
public abstract class BasePersonaEngine : BaseProceduralTextEngine, IPersonaEngine
{
    public void Init()
    {
    }
}
