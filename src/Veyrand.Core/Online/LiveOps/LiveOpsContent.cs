namespace Veyrand.Core.Online;

/// <summary>The online news shown inside the game.</summary>
public class LiveOpsContent
{
    public IamMessage IamMessage;
}
