/*
 * Supplies the percentages, limits and texts that JungEngine passes to the personalities; it has
 * no behaviour of its own.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>The chances and the words of the players' personalities.</summary>
[Catalogue("jung")]
public class JungMetadata
{
    /// <summary>
    /// Rolled after losses and humiliations as well as wins, so changing it affects the memories of
    /// all three.
    /// </summary>
    [MustBeSet, Percent]
    public int MemoryWinProbability;
    [MustBeSet, Percent]
    public int MemoryContractFailureProbability;
    [MustBeSet, Percent]
    public int RelationshipUpdateProbability;
    [MustBeSet, Percent]
    public int ProbabilityToCreateNewRelationships;
    [MustBeSet, Percent]
    public int ProbabilityToBalanceHumors;
    /// <summary>
    /// Compared with the whole relationship list, teammate included, but checked only before making
    /// a new outside friend.
    /// </summary>
    [MustBeSet]
    public int MaxFriends;
    /// <summary>
    /// Counted in games processed by UpdateMemories. With 3, a talk is still recent after three
    /// games and no longer after four.
    /// </summary>
    [MustBeSet]
    public int DaysBeforeTalks;
    [MustBeSet, Percent]
    public int ProbabilityToLeakToPress;
    [MustBeSet, Percent]
    public int ProbabilityToPostAboutTeammatesRelationship;
    [MustBeSet]
    public List<string> ListTeammatesLoveMessages = [];
    [MustBeSet]
    public List<string> ListTeammatesHateMessages = [];
    [MustBeSet]
    public List<string> ListAskWhatsNewMessages = [];
    [MustBeSet]
    public List<string> ListCongratulateMessages = [];
    [MustBeSet]
    public List<string> ListCriticizeMessages = [];
    [MustBeSet]
    public List<NpcMessage> ListCongratulateReactionMessages = [];
    [MustBeSet]
    public List<NpcMessage> ListCriticizeReactionMessages = [];
    [MustBeSet]
    public List<NpcMessage> ListMemoryReplies = [];
    [MustBeSet]
    public List<string> ListNoMemoryReplies = [];
}
