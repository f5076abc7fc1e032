namespace Veyrand.Sports.Press;

/// <summary>The template of a scout's letter about a prospect of some potential.</summary>
public class PostmanDraftScoutingMessage : PostmanMessage
{
    public int potential = -1;
}
