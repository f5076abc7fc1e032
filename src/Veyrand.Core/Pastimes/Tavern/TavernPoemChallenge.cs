using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The poem contest: the player against four poets.</summary>
public class TavernPoemChallenge
{
    public const int MAX_PARTICIPANTS = 5;

    private const int BestGrade = 10;
    private const int ManyKeywords = 6;

    public string TopicId { get; set; }

    public List<VeyrandNpc> ListParticipants { get; set; } = [];

    public Dictionary<string, int> MapNpcIdAndGrades { get; set; } = [];

    public string WinnerNpcId { get; set; }

    public TavernPoemChallenge()
    {
    }

    /// <summary>The player's character against poets of the kingdom; strangers take the places that are left.</summary>
    public TavernPoemChallenge(TavernPoemTopic topic, VeyrandNpc playerNpc, List<VeyrandNpc> listKingdomNpcs)
    {
        TopicId = topic.Id;
        ListParticipants.Add(JsonConverter.Clone(playerNpc));
        while (ListParticipants.Count < MAX_PARTICIPANTS)
        {
            var poet = listKingdomNpcs.Sample();
            listKingdomNpcs.Remove(poet);
            ListParticipants.Add(poet == null ? TavernStranger.Create() : JsonConverter.Clone(poet));
        }
    }

    /// <summary>How well the poet writes tonight; too many keywords get in each other's way.</summary>
    public static int RollQuality(VeyrandNpc poet, int keywordsCount) =>
        Math.Clamp(poet.GetTotalDiplomacyAttribute() + RandomExtension.RollD6() - (keywordsCount >= ManyKeywords ? 1 : 0), 1, BestGrade);

    /// <summary>The quality counts twice as much as the points that the service gave.</summary>
    public static int GetGrade(int points, int quality) => (Math.Clamp(points, 0, BestGrade) + (2 * quality)) / 3;

    /// <summary>Grades everybody and answers them best first; the player's character comes first among equals.</summary>
    public List<VeyrandNpc> GetSortedListParticipants(int evaluationGrade)
    {
        MapNpcIdAndGrades.Clear();
        foreach (var npc in ListParticipants)
        {
            MapNpcIdAndGrades[npc.Id] = npc.IsPlayer ? evaluationGrade : Math.Clamp(RandomExtension.RollD6() + npc.AttributeDiplomacy, 1, BestGrade);
        }

        var ranking = ListParticipants.OrderByDescending(npc => MapNpcIdAndGrades[npc.Id]).ToList();
        WinnerNpcId = ranking[0].Id;
        return ranking;
    }
}
