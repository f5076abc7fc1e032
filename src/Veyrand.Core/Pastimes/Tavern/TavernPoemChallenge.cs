namespace Veyrand.Core;

/// <summary>The poem contest: the player against four poets.</summary>
public class TavernPoemChallenge
{
    public const int MAX_PARTICIPANTS = 5;

    public string TopicId { get; set; }

    public List<VeyrandNpc> ListParticipants { get; set; } = [];

    public Dictionary<string, int> MapNpcIdAndGrades { get; set; } = [];

    public string WinnerNpcId { get; set; }

    public TavernPoemChallenge()
    {
    }

    [OpenBody]
    public TavernPoemChallenge(TavernPoemTopic topic, VeyrandNpc playerNpc, List<VeyrandNpc> listKingdomNpcs) => throw new NotImplementedException();

    [OpenBody]
    public List<VeyrandNpc> GetSortedListParticipants(int evaluationGrade) => throw new NotImplementedException();
}
