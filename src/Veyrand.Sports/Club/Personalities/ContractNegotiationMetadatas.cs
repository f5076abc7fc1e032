/*
 * Groups the texts of a negotiation by step, from the introduction through duration, options and
 * money to the player's refusals, and holds data without any logic.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>The lines of a contract talk between the coach and a player's agent.</summary>
[Catalogue("contract-negotiation")]
public class ContractNegotiationMetadatas
{
    /// <summary>
    /// Has no default, unlike the lists below, so it is null until a value is loaded.
    /// </summary>
    [MustBeSet]
    public string AgentNameFormatter;
    /// <summary>
    /// Starts as an empty list, as do the other lists here, so code can loop over it before any
    /// text is loaded; an empty list still has no line to draw.
    /// </summary>
    [MustBeSet]
    public List<string> ListIntroCoachMessages = [];
    [MustBeSet]
    public List<string> ListIntroPlayerReplies = [];
    [MustBeSet]
    public List<string> ListDurationCoachIntroMessages = [];
    [MustBeSet]
    public List<string> ListDurationCoachOfferMessages = [];
    [MustBeSet]
    public List<string> ListDurationPlayerAgreeMessages = [];
    [MustBeSet]
    public List<string> ListDurationPlayerDisagreeMessages = [];
    /// <summary>
    /// A pool of its own beside agreement and disagreement, so the duration step has three sets of
    /// replies.
    /// </summary>
    [MustBeSet]
    public List<string> ListDurationPlayerSameDurationMessages = [];
    [MustBeSet]
    public List<string> ListOptionsCoachIntroMessages = [];
    [MustBeSet]
    public List<string> ListOptionsSubmitNoOptionsMessages = [];
    [MustBeSet]
    public List<string> ListOptionsSubmitWithOptionsMessages = [];
    [MustBeSet]
    public List<string> ListOptionsAgreeMessages = [];
    [MustBeSet]
    public List<string> ListMoneyCoachIntroMessages = [];
    [MustBeSet]
    public List<string> ListMoneyCoachOfferMessages = [];
    [MustBeSet]
    public List<string> ListMoneyPlayerAgreeMessages = [];
    [MustBeSet]
    public List<string> ListMoneyPlayerDisagreeMessages = [];
    [MustBeSet]
    public List<string> ListMoneyPlayerSameMoneyMessages = [];
    [MustBeSet]
    public List<string> ListPlayerNotOkayToNegotiateMessages = [];
    [MustBeSet]
    public List<string> ListPlayerLowMoraleMessages = [];
}
