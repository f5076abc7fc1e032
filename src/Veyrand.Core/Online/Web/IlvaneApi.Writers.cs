using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Online;

/// <content>What the service writes and paints: talk, letters, poems, events and portraits.</content>
public static partial class IlvaneApi
{
    private const int ImageTimeout = 25;

    private static string GamerTag => BackendService.Instance.GetGamerTag();

    public static Task<MpEventResponse> RequestAiRandomEvent() => GetPostRequest<MpEventResponse>("public/ai/veyrand", [], null);

    public static Task<MpNpcConversationResponse> PromenadeWithNpcConversationV2(
        VeyrandWorld world,
        VeyrandNpc playerNpc,
        VeyrandNpc secondNpc,
        string relationship,
        int relationshipLevel,
        string attributes,
        string playerNewMessage,
        List<NpcDialogMessageEntry> listDialogEntries,
        string recentChronicle)
    {
        var dialog = JsonConverter.ToJson(listDialogEntries);
        Logger.LogWarning("Promenade V2 - Recent Chronicle " + recentChronicle);
        Logger.LogWarning("Promenade V2 dialog -" + dialog);
        return Post<MpNpcConversationResponse>("ai/promenadeV2", new([
            .. DescribePlayer(world, playerNpc),
            new("playerNewMessage", playerNewMessage),
            .. DescribeOther(world, secondNpc, relationship, relationshipLevel, attributes),
            new("conversationSoFar", dialog),
            new("recentChronicle", recentChronicle),
            new("languageCode", GetLanguageCode()),
        ]));
    }

    public static Task<MpNpcConversationResponse> PromenadeWithNpcConversation(
        VeyrandWorld world,
        VeyrandNpc playerNpc,
        VeyrandNpc secondNpc,
        string relationship,
        int relationshipLevel,
        string attributes,
        string message,
        string otherNpcIntroMessage,
        List<VeyrandConversationMemory> listMemories,
        string recentChronicle)
    {
        Logger.LogWarning("Promenade - Memories " + listMemories.Count);
        Logger.LogWarning("Promenade - Recent Chronicle " + recentChronicle);
        return Post<MpNpcConversationResponse>("ai/promenade", new([
            .. DescribePlayer(world, playerNpc),
            new("playerMessage", message),
            .. DescribeOther(world, secondNpc, relationship, relationshipLevel, attributes),
            new("otherNpcIntroMessage", otherNpcIntroMessage),
            new("recentChronicle", recentChronicle),
            new("memories", JsonConverter.ToJson(listMemories)),
        ]));
    }

    public static Task<MpNpcConversationResponse> GenerateAiEventReaction(
        VeyrandNpc playerNpc,
        VeyrandKingdom playerKingdom,
        VeyrandNpc secondaryNpc,
        VeyrandKingdom secondaryKingdom,
        string chronicleText,
        string relationshipLabel)
    {
        Logger.LogError("GenerateAiEventReaction with chronicle " + chronicleText);
        return Post<MpNpcConversationResponse>("ai/event/reaction", new()
        {
            ["gamerTag"] = GamerTag,
            ["playerNpc"] = JsonConverter.ToJson(new ApiNpc(playerNpc, playerKingdom)),
            ["senderNpc"] = JsonConverter.ToJson(new ApiNpc(secondaryNpc, secondaryKingdom)),
            ["news"] = chronicleText,
            ["senderRelationshipLabel"] = relationshipLabel,
            ["languageCode"] = GetLanguageCode(),
        });
    }

    public static Task<MpApiResponse> GenerateTavernPoem(string topic, List<string> listKeywords, int qualityRating) => Post("ai/poetry/generate", new()
    {
        ["gamerTag"] = GamerTag,
        ["topic"] = topic,
        ["keywords"] = string.Join(';', listKeywords),
        ["qualityRating"] = Decimal(qualityRating),
        ["languageCode"] = GetLanguageCode(),
    });

    public static Task<MpApiResponse> EvaluateTavernPoem(string topic, string poem) =>
        Post("ai/poetry/evaluate", new() { ["gamerTag"] = GamerTag, ["topic"] = topic, ["poem"] = poem, ["languageCode"] = GetLanguageCode() });

    public static Task<MpImageGenerationResponse> GenerateMatchmakingImage(string portraitKey) =>
        GetPostRequest<MpImageGenerationResponse>("ai/image/matchmaking", new() { ["portrait"] = portraitKey }, GetSessionId(), ImageTimeout);

    private static KeyValuePair<string, string>[] DescribePlayer(VeyrandWorld world, VeyrandNpc npc) =>
        [new("gamerTag", GamerTag), new("playerNpcName", npc.GetCompleteName()), new("playerNpcTitle", ApiNpc.GetTitle(npc, world))];

    private static KeyValuePair<string, string>[] DescribeOther(VeyrandWorld world, VeyrandNpc npc, string relationship, int level, string attributes) =>
    [
        new("otherNpcName", npc.GetCompleteName()),
        new("otherNpcTitle", ApiNpc.GetTitle(npc, world)),
        new("otherNpcRelationship", relationship),
        new("otherNpcRelationLevel", Decimal(level)),
        new("otherNpcAttributes", attributes),
    ];
}
