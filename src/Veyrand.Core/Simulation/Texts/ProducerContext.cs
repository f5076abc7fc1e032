using Veyrand.Core.Characters;

namespace Veyrand.Core.Simulation;

/// <summary>Whom a text is about.</summary>
public class ProducerContext
{
    public INpc CurrentNpc;
}
