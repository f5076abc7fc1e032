/*
 * Runs the challenge chapter, whose whole state, the chapter number and the counts of wins and
 * losses, sits in the player's profile. StartPersephoneChapter opens it, GetRandomEvent offers its
 * events while games remain, and OnPersephoneGameEnded counts each result and settles the outcome
 * once the tenth is in. A win moves the profile to the next chapter. A loss leaves it here, which
 * is what RetryPersephoneChapter looks for.
 */
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The last chapter: Persephone's challenge to win most of ten games that she picks.</summary>
public abstract partial class BaseNeverendingEngine
{
    public const int PERSEPHONE_GAMES = 10;

    private const double PERSEPHONE_MONEY_BONUS = 10;

    public bool HasStartedPersephoneChapter(PlayerProfile profile) => profile.CurrentChapter >= PERSEPHONE_CHAPTER;

    /// <summary>
    /// No flag marks a loss: it is worked out from the counts once ten games are played. A tie is a
    /// loss too, so 5 wins and 5 losses give true.
    /// </summary>
    public bool HasLostPersephoneChapter(PlayerProfile profile) =>
        profile.CurrentChapter == PERSEPHONE_CHAPTER && profile.GetPersephoneGamesPlayed() >= PERSEPHONE_GAMES &&
            profile.PersephoneLoses >= profile.PersephoneWins;

    public bool HasFinishedPersephoneChapter(PlayerProfile profile) => profile.CurrentChapter > PERSEPHONE_CHAPTER || HasLostPersephoneChapter(profile);

    public void RetryPersephoneChapter(PlayerProfile profile)
    {
        // The guard leaves a challenge that is still running, or already won, untouched by a
        // retry.
        if (HasLostPersephoneChapter(profile))
        {
            profile.RetryPersephoneChapter();
        }
    }

    public string GetPersephoneFirstDialog(SportsTeam coachTeam) =>
        neverendingData.PersephoneFirstDialog.Put("COACH", coachTeam.coachName)
            .Put("TEAM", coachTeam.teamCompleteName)
            .Put("PLAYER", coachTeam.getBestPlayer().name);

    /// <summary>The event by which she names the next game, on some days of a challenge that was accepted.</summary>
    public RandomEvent GetRandomEvent(PlayerProfile playerProfile, Season season, SportsTeam coachTeam, WillEngine willEngine) =>
        playerProfile is { CurrentChapter: PERSEPHONE_CHAPTER, HasAcceptedToPlayPersephone: true }
        && playerProfile.GetPersephoneGamesPlayed() < PERSEPHONE_GAMES && season.currentDay is >= 11 and <= 75
            ? neverendingData.PersephoneRandomEvents.GetRandomEvent(
                playerProfile, season, coachTeam, stadium: null, willEngine, neverendingData.PersephoneChallengeProbability)
            : null;

    public void OnPersephoneGameEnded(PlayerProfile player, SportsTeam coachTeam, bool hasWon, IPostmanEngine postmanEngine)
    {
        // The game must be counted before the check below, or the tenth one would not settle the
        // challenge.
        player.OnPersephoneGameEnded(hasWon);
        if (player.GetPersephoneGamesPlayed() < PERSEPHONE_GAMES)
        {
            return;
        }

        // The strict comparison mirrors HasLostPersephoneChapter: 6 wins to 4 start chapter 9,
        // while 5 to 5 falls to the loss letter and stays in chapter 8.
        if (player.PersephoneLoses < player.PersephoneWins)
        {
            player.StartNewChapter(PERSEPHONE_CHAPTER + 1);
            coachTeam.AddTrainingPoints(neverendingData.PersephoneTrainingPointsReward);
            postmanEngine.SendPersephoneWinMessage(coachTeam);
        }
        else
        {
            postmanEngine.SendPersephoneLossMessage(coachTeam);
        }
    }

    private void StartPersephoneChapter(PlayerProfile player, SportsTeam coachTeam, SportsTeam rivalTeam, IPostmanEngine inbox)
    {
        player.StartNewChapter(PERSEPHONE_CHAPTER);
        SendFromRival(
            First(neverendingData.ListPersephoneStartMessages),
            coachTeam,
            rivalTeam,
            inbox,
            neverendingData.PersephoneCharacterName,
            BasePostmanEngine.PERSEPHONE_TAG);
        rivalTeam.addMoneyBonus(PERSEPHONE_MONEY_BONUS);
    }
}
