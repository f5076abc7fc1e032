namespace Veyrand.Core.Online;

/// <summary>A character's words, written by the web service.</summary>
public class MpNpcConversationResponse : MpApiResponse
{
    public string Response;
    public bool IsNsfw;
    public bool IsReactionPositive;
}
