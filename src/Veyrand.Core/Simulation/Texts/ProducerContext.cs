namespace Veyrand.Core;

/// <summary>Whom a text is about.</summary>
public class ProducerContext
{
    public INpc CurrentNpc;
}
