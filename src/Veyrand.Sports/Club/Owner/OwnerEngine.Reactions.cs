/*
 * Turns the coach's moves into letters from the owner and changes of reputation. The event methods
 * let through only moves that are big enough, React finds the texts for the move, and
 * ManageConsequenceIfNeeded acts only if it is the one the owner likes or dislikes. The extension,
 * draft class and suggestion methods work otherwise: they roll dice weighted by the owner's
 * reputation and leave that reputation alone. GetOwner has to run before the owner field is read,
 * since it loads the owner on demand.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Move = Veyrand.Sports.Club.OwnerNpc.ConsequenceAction;

namespace Veyrand.Sports.Club;

/// <summary>What the owner makes of the coach's trades, signings and picks, and what he asks for himself.</summary>
public partial class OwnerEngine
{
    public void OnCoachTeamPlayerTradedAway(SportsTeam coachTeam, SportsPlayer player, IPostmanEngine postmanEngine)
    {
        if (player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR)
        {
            React(coachTeam, Move.TradingAwayAllStarPlayer, postmanEngine, player);
        }
    }

    public void OnPlayerTradedFor(SportsTeam coachTeam, SportsPlayer player, IPostmanEngine postmanEngine)
    {
        if (player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR)
        {
            React(coachTeam, Move.TradingForAllStarPlayer, postmanEngine, player);
        }
    }

    public void OnFreeAgentSigned(SportsTeam coachTeam, SportsPlayer player, IPostmanEngine postmanEngine)
    {
        // A missing contract makes the comparison false, so such a signing passes unnoticed.
        if (player.currentContract?.money >= 32.0)
        {
            React(coachTeam, Move.SigningBigFa, postmanEngine, player);
        }
    }

    public void OnPlayerLeavingForFreeAgency(SportsTeam coachTeam, SportsPlayer player, IPostmanEngine postmanEngine)
    {
        // Both limits are included: a player of 32 priced at exactly 25 still counts.
        if (player.GetPlayerPrice() >= 25 && player.age <= 32)
        {
            React(coachTeam, Move.LeavingBigFa, postmanEngine, player);
        }
    }

    /// <summary>Rounds count from 0 here.</summary>
    public void OnPlayerDrafted(SportsTeam coachTeam, SportsPlayer player, int pickNumber, int draftRound, IPostmanEngine postmanEngine)
    {
        // A top pick takes precedence over the friend's university: pick 3 from there is judged as
        // DraftingTopPicks, pick 12 as DraftingUniversityFriend. Later rounds are ignored.
        if (draftRound == 0 && (pickNumber <= 5 || player.universityId == GetOwner().BestFriendUniversityId))
        {
            React(coachTeam, pickNumber <= 5 ? Move.DraftingTopPicks : Move.DraftingUniversityFriend, postmanEngine, player);
        }
    }

    public void ManageConsequenceIfNeeded(
        SportsTeam coachTeam, Move consequence, List<Translation> titles, List<Translation> messages, IPostmanEngine postmanEngine, SportsPlayer player = null)
    {
        // GetOwner also fills the owner field read on the next line. If a move were both liked and
        // disliked, liked would win.
        var isLiked = consequence == GetOwner().LikedAction;
        if (isLiked || consequence == owner.DislikedAction)
        {
            var data = ownerEngineMetadatas;
            // The text about the move comes first, then a closing remark that depends on whether
            // he liked it; Write fills the tokens of both.
            var message = Pick(messages) + " " + Pick(isLiked ? data.ListConsequencePlayerPositiveMessages : data.ListConsequencePlayerNegativeMessages);
            owner.ChangeReputation(isLiked ? 1 : -1);
            Write(coachTeam, titles, message, postmanEngine, player);
            SaveOwner();
        }
    }

    /// <summary>True when the owner tore the extension up.</summary>
    public bool OnExtensionSigned(SportsTeam coachTeam, SportsPlayer player, IPostmanEngine postmanEngine)
    {
        var data = ownerEngineMetadatas;
        // A better reputation lowers the risk: with the default of 5, a reputation of 4 gives a
        // threshold of 11 and one of 8 gives 7.
        if (!SportsDice.RollsBelow(data.ProbabilityToKillExtensionDeal - GetOwner().ReputationLevel + 10))
        {
            return false;
        }

        Write(coachTeam, data.ListKillExtensionTitles, Pick(data.ListKillExtensionMessages), postmanEngine, player);
        player.AddOrRemoveMorale(-25);
        // Only the coming contract is cancelled; the current one is not touched here.
        player.nextContract = null;
        return true;
    }

    public void OnDraftClassGenerated(IEnumerable<SportsPlayer> listProspects, IPostmanEngine postmanEngine)
    {
        var data = ownerEngineMetadatas;
        // Here reputation raises the chance: 20 and a reputation of 6 make 26. The roll stands
        // first, so GetOwner has loaded the owner before the search reads his friend's university,
        // and the prospects are searched only after a successful roll.
        if (!SportsDice.RollsBelow(data.ProbabilityToAskForUniversityFriend + GetOwner().ReputationLevel)
            || listProspects.FirstOrDefault(player => player.universityId == owner.BestFriendUniversityId) is not { } prospect)
        {
            return;
        }

        // The owner's token goes before the pronouns, one of which it contains.
        var universities = UniversityEngine.GetInstance();
        var message = Pick(data.ListDraftGeneratedMessages).Replace("PLAYER", prospect.name.Bold()).Replace("OWNER", owner.GetCompleteName());
        // The university goes in after the pronouns, so that its name is not altered by them.
        message = Words.ReplaceGenderTexts(message, prospect)
            .Replace("UNIVERSITY", universities.GetUniversityName(universities.UniversityMetadatas.GetMetadataById(owner.BestFriendUniversityId)));
        // Sent without Write, as there is no coach's team to fill the other tokens from.
        Send(owner, data.ListDraftGeneratedTitles, message, postmanEngine);
    }

    public void SuggestPlayerExtension(BasketballSeason season, BasketballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var data = ownerEngineMetadatas;
        // One eligible player of 35 or younger is drawn before the dice; with none to draw, the
        // pattern fails and no roll is made.
        if (coachTeam.ListPlayers.FindAll(player => player.age < 36 && player.isEligibleForExtension()).Sample() is { } favourite
            && SportsDice.RollsBelow(data.ProbabilityToAskForExtension + GetOwner().ReputationLevel))
        {
            Write(coachTeam, data.ListAskExtensionTitles, Pick(data.ListAskExtensionMessages), postmanEngine, favourite);
        }
    }

    private void React(SportsTeam coachTeam, Move move, IPostmanEngine postmanEngine, SportsPlayer player)
    {
        var data = ownerEngineMetadatas;
        // The last arm serves DraftingUniversityFriend, but also catches any move without an arm
        // of its own: a new move sent here needs one, or it gets the university texts.
        var (titles, messages) = move switch
        {
            Move.TradingAwayAllStarPlayer => (data.ListConsequencePlayerTradedAwayTitles, data.ListConsequencePlayerTradedAwayMessages),
            Move.TradingForAllStarPlayer => (data.ListConsequencePlayerTradedForTitles, data.ListConsequencePlayerTradedForMessages),
            Move.SigningBigFa => (data.ListConsequenceBigFaTitles, data.ListConsequenceBigFaMessages),
            Move.LeavingBigFa => (data.ListConsequenceLeavingBigFaTitles, data.ListConsequenceLeavingBigFaMessages),
            Move.DraftingTopPicks => (data.ListConsequenceDraftTopPickTitles, data.ListConsequenceDraftTopPickMessages),
            _ => (data.ListConsequenceDraftBestFriendUniversityTitles, data.ListConsequenceDraftBestFriendUniversityMessages),
        };
        ManageConsequenceIfNeeded(coachTeam, move, titles, messages, postmanEngine, player);
    }
}
