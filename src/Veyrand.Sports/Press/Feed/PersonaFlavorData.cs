/*
 * Holds texts and one probability for the feed, filled from the "persona-flavor" catalogue. The
 * lists start empty rather than null, so they can be read before anything is loaded.
 * BasketballPersonaEngine draws from the player-of-the-game and career-high lists and fills the
 * tokens, so a line may use only the tokens which that engine supplies for its list.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;

namespace Veyrand.Sports.Press;

/// <summary>Further lines of the feed: milestones, the player of the game, career highs, and small talk around transactions and the draft.</summary>
[Catalogue("persona-flavor")]
public class PersonaFlavorData
{
    public List<string> ListTransactionTwoPlayersMessages = [];
    public List<string> ListTransactionGenericMessages = [];
    public List<string> ListTransactionFreeAgentMessages = [];

    [MustBeSet]
    public List<string> ListMilestoneWinsMessages = [];

    [MustBeSet]
    public List<string> ListPlayerMilestoneGamesPlayedMessages = [];

    public List<string> ListTeammateContractRenewalMessages = [];
    public List<string> ListTeammateContractRenewalRepliesPositive = [];
    public List<string> ListTeammateContractRenewalRepliesNegative = [];
    public List<string> ListFpShoesSelectionMessages = [];

    /// <summary>
    /// A whole percentage, rolled once per game before the best player is even looked up.
    /// </summary>
    [Percent]
    [MustBeSet]
    public int ProbabilityPostGameMvpMessage;

    /// <summary>
    /// Lines here and in the fan list can use PLAYER, POINTS, the coach token and gendered words.
    /// </summary>
    public List<string> ListGameMvpReporterMessages = [];
    public List<string> ListGameMvpFanMessages = [];
    public List<string> ListDraftInvitationIntroductions = [];
    public List<string> ListDraftInvitationGreetings = [];
    public List<string> ListDraftInvitationConclusions = [];
    public List<string> ListDraftInvitationChallengeGreetings = [];
    public List<string> ListDraftInvitationChallengeShotResult = [];
    public List<string> ListDraftInvitationChallengeDuelResult = [];
    public List<DraftInvitationQuestion> ListDraftInvitationQuestions = [];
    /// <summary>
    /// The three career-high lists are filled alike, with PLAYER, RECORD and gendered words.
    /// </summary>
    public List<string> ListCareerHighPointsMessages = [];
    public List<string> ListCareerHighReboundsMessages = [];
    public List<string> ListCareerHighAssistsMessages = [];
}
