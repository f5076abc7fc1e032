namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    private const int MaxMemories = 10;
    private const int MemoriesOfAConversation = 3;

    public List<VeyrandConversationMemory> GetNpcConversationMemories(VeyrandNpc playerNpc, VeyrandNpc otherNpc) => listConversationMemories
        .Where(memory => memory.PlayerNpcId == playerNpc.Id && memory.AiNpcId == otherNpc.Id)
        .TakeLast(MemoriesOfAConversation)
        .ToList();

    public void AddNpcConversationMemory(VeyrandNpc playerNpc, VeyrandNpc aiNpc, string playerMessage, string aiMessage)
    {
        listConversationMemories.RemoveAll(memory => memory.PlayerNpcId != playerNpc.Id);
        listConversationMemories.Add(new VeyrandConversationMemory(playerNpc.Id, aiNpc.Id, playerMessage, aiMessage));
        if (listConversationMemories.Count > MaxMemories)
        {
            listConversationMemories.RemoveAt(0);
        }
    }
}
