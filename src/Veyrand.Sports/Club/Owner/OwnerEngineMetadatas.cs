/*
 * Supplies OwnerEngine with its amounts, chances and texts. The engine draws title and message
 * separately, so every title of a pair must suit every message of it. Messages have their tokens
 * filled before they are sent, but titles are passed on as drawn, so a token in a title is not
 * filled by the engine.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>The owner's purse, whims and letters.</summary>
[Catalogue("owner")]
public class OwnerEngineMetadatas
{
    /// <summary>
    /// Becomes the club's teamMoney when a save starts.
    /// </summary>
    public int BasePayroll = 150;
    public int PayrollBonusPerReputationPoint = 4;
    /// <summary>
    /// Added to teamMoney at each special extension: 150 becomes 165.
    /// </summary>
    public int PayrollSpecialIncrease = 15;
    public int BasePayrollIntermediateDifficulty = 135;
    public int BasePayrollHardDifficulty = 120;
    public int BasePayrollExtremeDifficulty = 100;
    /// <summary>
    /// Handed to the owner when he grants a special extension.
    /// </summary>
    public int PayrollBonusCooldown = 3;
    [Percent]
    public int ProbabilityToBeLowOnMoney = 10;
    [Percent]
    public int ProbabilityToRecoverLowMoney = 20;
    [Percent]
    public int ProbabilityToAskForRing = 66;
    /// <summary>
    /// Gates the change of reputation only, not the review itself.
    /// </summary>
    [Percent]
    public int MidSeasonProbabilityToChangeReputation = 20;
    /// <summary>
    /// Not the final chance: the engine adds 10 and takes the reputation off, so 5 with a
    /// reputation of 5 makes 10.
    /// </summary>
    [Percent]
    public int ProbabilityToKillExtensionDeal = 5;
    /// <summary>
    /// The reputation is added to it, and a prospect from the friend's university must exist as
    /// well.
    /// </summary>
    [Percent]
    public int ProbabilityToAskForUniversityFriend = 20;
    /// <summary>
    /// Raised by the reputation too, and rolled only when an eligible player has been drawn.
    /// </summary>
    [Percent]
    public int ProbabilityToAskForExtension = 20;
    [MustBeSet]
    public List<Translation> ListInitTitles = [];
    /// <summary>
    /// May use COACH, TEAM, MONEY, CITY and OWNER; PLAYER is not filled here, as the letter
    /// concerns no player.
    /// </summary>
    [MustBeSet]
    public List<Translation> ListInitMessages = [];
    [MustBeSet]
    public List<Translation> ListSeasonEndGoalReachedTitles = [];
    [MustBeSet]
    public List<Translation> ListSeasonEndGoalReachedMessages = [];
    [MustBeSet]
    public List<Translation> ListSeasonEndGoalNotReachedTitles = [];
    [MustBeSet]
    public List<Translation> ListSeasonEndGoalNotReachedMessages = [];
    [MustBeSet]
    public List<Translation> ListSeasonEndOwnerDeadTitles = [];
    /// <summary>
    /// OOWNER names the deceased and OWNER the successor, in whose name the letter goes out.
    /// Pronouns follow the deceased.
    /// </summary>
    [MustBeSet]
    public List<Translation> ListSeasonEndOwnerDeadMessages = [];
    [MustBeSet]
    public List<Translation> ListSeasonEndSellingTeamTitles = [];
    /// <summary>
    /// The seller signs this one, yet OWNER already means the buyer; the seller himself is OOWNER.
    /// </summary>
    [MustBeSet]
    public List<Translation> ListSeasonEndSellingMessages = [];
    [MustBeSet]
    public List<Translation> ListConsequencePlayerTradedAwayTitles = [];
    /// <summary>
    /// Like the other consequence messages about a move, it is followed by a space and a closing
    /// remark, so it should read as a complete sentence.
    /// </summary>
    [MustBeSet]
    public List<Translation> ListConsequencePlayerTradedAwayMessages = [];
    [MustBeSet]
    public List<Translation> ListConsequencePlayerTradedForTitles = [];
    [MustBeSet]
    public List<Translation> ListConsequencePlayerTradedForMessages = [];
    [MustBeSet]
    public List<Translation> ListConsequenceBigFaTitles = [];
    [MustBeSet]
    public List<Translation> ListConsequenceBigFaMessages = [];
    [MustBeSet]
    public List<Translation> ListConsequenceLeavingBigFaTitles = [];
    [MustBeSet]
    public List<Translation> ListConsequenceLeavingBigFaMessages = [];
    [MustBeSet]
    public List<Translation> ListConsequenceDraftTopPickTitles = [];
    [MustBeSet]
    public List<Translation> ListConsequenceDraftTopPickMessages = [];
    [MustBeSet]
    public List<Translation> ListConsequenceDraftBestFriendUniversityTitles = [];
    [MustBeSet]
    public List<Translation> ListConsequenceDraftBestFriendUniversityMessages = [];
    /// <summary>
    /// Closes the letter after any move the owner likes, so it must fit trades, signings,
    /// departures and picks alike. The negative list does the same for disliked moves.
    /// </summary>
    [MustBeSet]
    public List<Translation> ListConsequencePlayerPositiveMessages = [];
    [MustBeSet]
    public List<Translation> ListConsequencePlayerNegativeMessages = [];
    [MustBeSet]
    public List<Translation> ListGoalFiveHundredTitles = [];
    /// <summary>
    /// Also used for any goal other than the title or the playoffs.
    /// </summary>
    [MustBeSet]
    public List<Translation> ListGoalFiveHundredMessages = [];
    [MustBeSet]
    public List<Translation> ListGoalPlayoffsTitles = [];
    [MustBeSet]
    public List<Translation> ListGoalPlayoffsMessages = [];
    [MustBeSet]
    public List<Translation> ListGoalChampionTitles = [];
    [MustBeSet]
    public List<Translation> ListGoalChampionMessages = [];
    [MustBeSet]
    public List<Translation> ListMidSeasonReviewTitles = [];
    [MustBeSet]
    public List<Translation> ListMidSeasonReviewPositiveMessages = [];
    [MustBeSet]
    public List<Translation> ListMidSeasonReviewNegativeMessages = [];
    [MustBeSet]
    public List<Translation> ListKillExtensionTitles = [];
    [MustBeSet]
    public List<Translation> ListKillExtensionMessages = [];
    [MustBeSet]
    public List<Translation> ListDraftGeneratedTitles = [];
    /// <summary>
    /// Takes only PLAYER, OWNER, UNIVERSITY and the pronouns; the club's tokens are not filled in
    /// this letter.
    /// </summary>
    [MustBeSet]
    public List<Translation> ListDraftGeneratedMessages = [];
    [MustBeSet]
    public List<Translation> ListAskExtensionTitles = [];
    [MustBeSet]
    public List<Translation> ListAskExtensionMessages = [];
}
