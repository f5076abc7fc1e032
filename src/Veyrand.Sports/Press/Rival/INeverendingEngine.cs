/*
 * Declares the calls by which a running game drives the story. Init comes before the others, since
 * it hands over the letters they send; after that the story moves on by days passed, seasons
 * finished and challenge games ended, with its progress carried in the profile passed to them.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The story of the coach's rival, told over many seasons through the inbox and the feed.</summary>
public interface INeverendingEngine
{
    void Init(NeverendingData data);

    void sendBallparkSponsorMessage(SportsTeam team, IPostmanEngine postmanEngine);

    /// <summary>Answers whether the day's plot letter offers a reward.</summary>
    bool onSeasonDayPassed(
        PlayerProfile player,
        SportsTeam team,
        SportsTeam rivalTeam,
        int day,
        bool isPlayoffs,
        SeasonConfig seasonConfig,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine);

    void createNewRival(PlayerProfile player, SportsTeam team, SportsTeam rivalTeam, IPostmanEngine postmanEngine);

    /// <summary>
    /// The rival team may be null; early chapters and titles still advance the story then.
    /// </summary>
    void OnSeasonFinished(
        PlayerProfile player, SportsTeam coachTeam, SportsTeam rivalTeam, bool hasWonCup, IPostmanEngine postmanEngine, bool isRivalryEnabled);

    bool hasStartedMorvekChapter(PlayerProfile player);

    void disableRivalry(PlayerProfile player, SportsTeam rivalTeam);

    bool UpgradeMorvek(
        PlayerProfile playerProfile, SportsTeam coachTeam, SportsTeam rivalTeam, IReadOnlyList<SportsTeam> listTeams, IPostmanEngine postmanEngine);

    /// <summary>
    /// Call it once for each game, since every call adds a result to the count.
    /// </summary>
    void OnPersephoneGameEnded(PlayerProfile player, SportsTeam coachTeam, bool hasWon, IPostmanEngine postmanEngine);
}
