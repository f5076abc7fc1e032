using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>One remembered exchange between the player and a character.</summary>
[Stored]
public class VeyrandConversationMemory
{
    public VeyrandConversationMemory()
    {
    }

    public VeyrandConversationMemory(string playerNpcId, string aiNpcId, string playerMessage, string aiReply)
    {
        PlayerNpcId = playerNpcId;
        AiNpcId = aiNpcId;
        PlayerMessage = playerMessage;
        AiReply = aiReply;
    }

    public string PlayerNpcId { get; set; }

    public string AiNpcId { get; set; }

    public string PlayerMessage;
    public string AiReply;
}
