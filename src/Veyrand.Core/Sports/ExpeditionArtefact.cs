namespace Veyrand.Core.Sports;

/// <summary>A find of a museum expedition (dormant).</summary>
public class ExpeditionArtefact
{
    public string Id;
}
