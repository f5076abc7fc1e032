namespace Veyrand.Game.Screens.Characters;

/// <summary>With whom to talk.</summary>
public class NpcDialogArgs : NpcDetailsArgs
{
    public NpcDialogArgs(string npcId)
        : base(npcId)
    {
    }

    public NpcDialogArgs(string npcId, bool isTopicConversation)
        : base(npcId)
        => IsTopicConversation = isTopicConversation;

    public bool IsTopicConversation { get; set; }
}
