using System.Text.Json;
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Accounts;
using Veyrand.Server.Assets;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Writers;

/// <summary>The web service's calls for texts and pictures. No model stands behind them: all is composed by rules from the request.</summary>
internal sealed partial class WriterEndpoints(ServerContent content, MatchmakingPictures pictures)
{
    private const int LongestText = 4000;

    /// <summary>Each clause of it is held against all that is an insult or a kindness. The game lets nobody write more than 160 letters.</summary>
    private const int LongestMessage = 500;
    private const int MostKeywords = 24;

    public void Map(Routes open)
    {
        open.Post("/public/ai/veyrand", _ => new { success = true, RandomEvent = content.Read<EventParts>("server/event-parts").Assemble() });

        var own = open.Below("/ai") with { Needs = TicketKind.Player, MostBytes = 64 * 1024 };
        own.Post("/promenadeV2", call =>
        {
            var entries = ReadList<NpcDialogMessageEntry>(call["conversationSoFar"]).Where(entry => entry.Text != null).ToList();

            // The list already ends with the message that is to be answered.
            var earlier = entries.SkipLast(entries is [.., { Author: "Player" }] ? 1 : 0).ToLookup(entry => entry.Author == "Player", entry => entry.Text);
            // It stands there as it was typed. The message by itself has lost its marks, without which two sentences are one.
            var message = entries is [.., { Author: "Player" } last] && call["playerNewMessage"].Length > 0 ? last.Text : call["playerNewMessage"];
            return Talk(call, message, earlier[true], earlier[false]);
        });
        own.Post("/promenade", call =>
        {
            var memories = ReadList<VeyrandConversationMemory>(call["memories"]).ToList();
            return Talk(
                call,
                call["playerMessage"],
                memories.Select(memory => memory.PlayerMessage),
                [call["otherNpcIntroMessage"], .. memories.Select(memory => memory.AiReply)]);
        });
        own.Post("/event/reaction", call => GetTalker(call).React(
            Read<ApiNpc>(call["playerNpc"]),
            Read<ApiNpc>(call["senderNpc"]),
            isKin: call["senderRelationshipLabel"].StartsWith("related", StringComparison.Ordinal),
            Refusal.UnlessText(call["news"], LongestText, "empty_text")));
        own.Post("/poetry/generate", call =>
        {
            var keywords = call["keywords"].Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Distinct().ToList();
            Refusal.Unless(keywords.Count is > 0 and <= MostKeywords, "no_keywords");
            return new { success = true, message = GetPoet(call).Compose(call["topic"], keywords, Math.Clamp(call.GetNumber("qualityRating", 1), 1, 10)) };
        });
        own.Post("/poetry/evaluate", call => GetPoet(call).Evaluate(call["topic"], Refusal.UnlessText(call["poem"], LongestText, "empty_text")));
        own.Post("/image/matchmaking", call =>
        {
            var (name, isFromCache) = pictures.Make(call["portrait"]);
            return new MpImageGenerationResponse { success = true, IsFromCache = isFromCache, ImageUrl = call.Origin + IlvaneApi.ImagesPath + name };
        });
    }

    private static T Read<T>(string json) => JsonSerializer.Deserialize<T>(json, ServerJson.Options) ?? throw new Refusal("bad_request");

    private static IEnumerable<T> ReadList<T>(string json) => json.Length == 0 ? [] : Read<List<T?>>(json).OfType<T>().TakeLast(50);

    [GeneratedRegex("(War|Economy|Diplomacy|Intrigue|Learning):(-?[0-9]{1,4})")]
    private static partial Regex Attribute();

    private MpNpcConversationResponse Talk(Call call, string message, IEnumerable<string?> earlierMessages, IEnumerable<string?> earlierReplies)
    {
        var attributes = Attribute().Matches(call["otherNpcAttributes"]).DistinctBy(match => match.Groups[1].Value)
            .ToDictionary(match => match.Groups[1].Value, match => int.Parse(match.Groups[2].Value, CultureInfo.InvariantCulture));
        message = Refusal.UnlessText(message, LongestMessage, "empty_text");
        return GetTalker(call).Reply(
            new TalkRequest(call["playerNpcName"], message, call["otherNpcRelationship"], call.GetNumber("otherNpcRelationLevel", 0), attributes)
            {
                Chronicle = call["recentChronicle"],
                EarlierMessages = [.. earlierMessages.OfType<string>().Select(earlier => earlier.CutTo(LongestMessage))],
                EarlierReplies = [.. earlierReplies.OfType<string>()],
            });
    }

    private CourtTalker GetTalker(Call call) =>
        content.Read<TalkBook>("talk", call["languageCode"]).GetTalker(content.Read<InsultBook>("insults", call["languageCode"]).GetJudge());

    private Poet GetPoet(Call call) => new(content.Read<PoemBook>("poems", call["languageCode"]));
}
