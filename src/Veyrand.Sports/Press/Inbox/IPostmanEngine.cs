/*
 * Lets the rest of the game send messages and manage the inbox without knowing which league's
 * engine is behind it. BasePostmanEngine implements it, and the league engines override single
 * operations, so the same call can produce a letter in one league and a news item in another. Init
 * comes before any sending, since the templates are loaded there. Many operations send nothing
 * when their input offers no suitable subject, and they return void, so a caller cannot tell from
 * the call whether a message was filed.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The manager's inbox: its list, and one operation for each letter or news item that the league can send.</summary>
public interface IPostmanEngine
{
    /// <summary>
    /// Loads the templates and replies from the game's resources, not the saved messages; those are
    /// read from the slot on first use.
    /// </summary>
    void Init();

    /// <summary>
    /// Writes the whole list. Sending and deleting already do this, so a call is needed only after
    /// changing messages directly or after MarkAsRead without saving.
    /// </summary>
    void SaveMessages();

    /// <summary>A letter, or a news item, in the caller's own words.</summary>
    void SendGenericMessage(string sender, string subject, string message, string tag, bool isNews);

    /// <summary>
    /// Always filed as news and linked to the article. The order of the strings differs from
    /// SendGenericMessage: here the sender comes third, and swapped arguments would still compile.
    /// </summary>
    void SendGenericArticleMessage(string title, string text, string sender, string articleId);

    void sendContractOfferAcceptation(SportsPlayer player, string teamId, SportsTeam playerTeam, SportsContract contract);

    /// <summary>
    /// offer is the one refused; bestOffer and bestOfferTeam describe the rival bid. In basketball
    /// a refused extension leaves a message that can be answered with a new offer.
    /// </summary>
    void sendContractOfferRefusal(
        SportsPlayer player,
        string teamId,
        SportsTeam playerTeam,
        SportsContract offer,
        SportsContract bestOffer,
        SportsTeam bestOfferTeam,
        bool isNegociating);

    /// <summary>
    /// Each league keeps only players of its own type, so others in the list are silently left out.
    /// </summary>
    void sendFreeAgencyOpeningMessage(IReadOnlyList<SportsPlayer> listGreatFreeAgents);

    void SendFreeAgentsFromWatchlistMessage(SportsTeam team, IReadOnlyList<SportsPlayer> listNewFreeAgents);

    void SendBiggestFaSignedMessage<TTeam, TPlayer>(List<Pair<TTeam, TPlayer>> listTeamAndPlayers, bool isCollegeMode)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer;

    void sendNewFreeAgentsMessage(SportsTeam team, IReadOnlyList<SportsPlayer> listNewFreeAgents);

    void sendDraftBeginningMessage(SportsTeam playerTeam);

    void sendContractExpiringMessage(SportsTeam playerTeam, SportsPlayer player);

    /// <summary>
    /// The list must be sorted and hold at least one team, as the first entry is read without a
    /// check.
    /// </summary>
    void sendPowerRankingsMessage(IReadOnlyList<SportsTeam> listTeams, string articleId);

    /// <summary>
    /// A letter to the coach by default, but a news item in football.
    /// </summary>
    void sendTradeDeadlineMessages(SportsTeam team);

    /// <summary>
    /// team is the club of the player who writes; secondTeam is the other side of the rumor.
    /// </summary>
    void AddTradeRumorPlayerReactionMessage(SportsPlayer player, SportsTeam team, SportsTeam secondTeam);

    /// <summary>
    /// In basketball isCollegeMode switches to a separate set of templates.
    /// </summary>
    void sendLegendsContestMessage(string articleId, bool isCollegeMode);

    void sendPositionPlayersOfYearMessage(string articleId);

    void SendDefendersOfYearMessage(string articleId);

    void SendBestPlayerOfAllTimeMessage(SportsPlayer player);

    void sendCoachOfTheYearAwardMessage(SportsTeam team);

    void sendPlayoffsMessage();

    /// <summary>
    /// Sends nothing unless a player's morale is above 80; in baseball only batters are considered.
    /// </summary>
    void sendHappyPlayerMessage(SportsTeam team);

    /// <summary>
    /// Sends nothing unless a player's morale is below 20; at most one player writes per call.
    /// </summary>
    void sendAngryPlayerMessage(SportsTeam team);

    void sendSecondTitleAwardMessage(SportsTeam team);

    void sendThirdTitleAwardMessage(SportsTeam team);

    void SendScoutLevelUpMessage(DraftScout draftScout);

    void sendStadiumBeginningMessage(SportsTeam team, Stadium stadium);

    void sendStadiumExtensionsMessage(Stadium stadium);

    void sendStadiumAwardsMessage(string articleId);

    void SendSpecialGuestMessage(Stadium stadium, StadiumGuest newGuest);

    void SendRenewStadiumMenuMessage(SportsTeam coachTeam, Stadium stadium, StadiumChef chef);

    /// <summary>
    /// listNames holds the possible names of the assistant, one of which is drawn as the sender.
    /// </summary>
    void sendTutorialMessage(SportsTeam team, IReadOnlyList<string> listNames);

    void SendPlayerWelcomeMessage(SportsTeam coachTeam, SportsPlayer player);

    void sendRateTheAppMessage(SportsTeam team);

    /// <summary>
    /// The event's name becomes the subject, whatever the template says.
    /// </summary>
    void sendStadiumAfterEventMessage(Stadium stadium, StadiumEvent stadiumEvent, int attendance);

    void SendUniversityBestPlayerMessage(UniversityData university, UniversityMetadata universityMetadata, SportsPlayer bestPlayer);

    void sendRetiringPlayersMessage(SportsTeam team, IReadOnlyList<SportsPlayer> listPlayers);

    void sendHofMessage(SportsTeam team, SportsPlayer newHofPlayer);

    /// <summary>
    /// Accepts a null list. Players whose number is already retired are passed over, and nothing is
    /// sent if nobody is left.
    /// </summary>
    void SendHofPlayerRequestMessage(SportsTeam coachTeam, IReadOnlyList<RetiredPlayer> listRetiredPlayers);

    void sendSoonRetiringPlayerMessage(SportsTeam team, SportsPlayer newHofPlayer);

    void sendLegendsContestCityMessage(string city);

    void sendSpringTrainingBeginningMessage();

    void sendSpringTrainingEndMessage();

    void sendNicknameMessage(SportsPlayer player, Pair<PersonaNickname, PersonaNicknameCategory> nicknameResult);

    void sendCoverMessage(SportsPlayer player, SportsTeam team);

    /// <summary>
    /// Gives the stored list itself, oldest first: a change made to it changes the inbox and
    /// reaches the slot with the next save.
    /// </summary>
    List<PostmanMessage> GetListAllMessages();

    /// <summary>
    /// Gives a new list, newest first, so the caller can reorder it freely; the messages in it are
    /// still the stored ones. News stop at 16 items.
    /// </summary>
    List<PostmanMessage> GetListMessagesForInbox(bool isNews);

    void DeleteMessage(PostmanMessage message);

    /// <summary>
    /// Works for letters and news alike and saves at once, even if nothing matched. To delete
    /// several, pass them together, since each call writes the whole list.
    /// </summary>
    void DeleteMessages(IReadOnlyList<PostmanMessage> listMessages);

    void DeleteAllMessages();

    /// <summary>
    /// With shouldSave false the mark stays in memory until something else saves, which suits
    /// marking several messages in a row.
    /// </summary>
    void MarkAsRead(PostmanMessage message, bool shouldSave);

    void MarkNewsAsRead();

    /// <summary>
    /// Looks at all stored messages of the kind, including news too old to be shown.
    /// </summary>
    bool HasUnreadMessages(bool isNews);

    /// <summary>
    /// Also creates an article as a side effect. Points belong to teams by index, so both lists
    /// need the same order and length; without a drafted player on a ranked team, neither letter
    /// nor article appears.
    /// </summary>
    void sendPostDraftRankingMessage<TPlayer>(
        IPersonaEngine personaEngine,
        IArticleEngine articleEngine,
        Dictionary<string, List<TPlayer>> mapTeamIdAndPlayers,
        IReadOnlyList<SportsTeam> listRankedTeams,
        IReadOnlyList<int> listTeamPoints,
        string playerTeamId)
        where TPlayer : SportsPlayer;

    /// <summary>
    /// Takes the author first, then the title and text, all in the caller's words; a null text
    /// files nothing.
    /// </summary>
    void SendDraftSummaryMessage(string author, string title, string text, string articleId);

    void SendUniversityRankingMessages(
        IReadOnlyList<UniversityMetadata> listMetadatas,
        IReadOnlyList<UniversityData> listFirstLeagueUniversities,
        IReadOnlyList<UniversityData> listSecondLeagueUniversities);

    void SendUniversityBestFriendFiredMessage(SportsTeam coachTeam, UniversityData bestFriendUniversity, UniversityMetadata metadata);

    void SendInjuryReport(SportsTeam randomTeam, SportsPlayer player);

    void SendUniversitiesNudgeMessage();

    void SendMyUniversityReminderMessage(SportsTeam coachTeam, UniversityData universityData, UniversityMetadata metadata);

    void SendMyUniversityHiringMessage(SportsTeam coachTeam, UniversityData hiringUniversity, UniversityMetadata metadata);

    void SendAllStarPreview<TTeam, TBatter, TPitcher>(List<Pair<TTeam, TBatter>> listAllStarBatters, List<Pair<TTeam, TPitcher>> listAllStarPitchers)
        where TTeam : SportsTeam
        where TBatter : BaseballPlayer
        where TPitcher : BaseballPlayer;

    /// <summary>
    /// The order given is printed as the projection; coachTeamId only decides which row is bold.
    /// </summary>
    void SendYearProjectionsMessage(IReadOnlyList<SportsTeam> listSortedTeams, string coachTeamId);

    void SendScoutRetiringMessage(string name, int age);

    void SendScoutOfYearMessage(SportsTeam coachTeam, DraftScout awardedScout);

    void SendFavoritePlayerLevelUpMessage(SportsTeam coachTeam, SportsPlayer player);

    void AddThreePointsChallengeMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam);

    void AddDunkContestMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam);

    void AddUltimateDuelMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam, SportsPlayer loserPlayer);

    void SendCrownGameMessage(string articleId, SportsPlayer firstPlayer, SportsPlayer secondPlayer);

    void AddCupMvpMessage(SportsTeam team, SportsPlayer player);

    void AddCupParadeMessage(SportsTeam coachTeam, string ringId);

    void SendCoachChangedTeamCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam);

    void SendNewCoachTeamWelcomeCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam);

    void SendMinorTeamReportMessage(SportsTeam playerTeam, MinorTeam minorTeam);

    void SendMinorCoachRetireMessage(MinorTeam minorTeam, MinorCoach minorCoach);

    void SendMinorCoachLevelUpMessage(SportsTeam playerTeam, MinorTeam minorTeam);

    void SendDraftProjectionsMessage(string articleId);

    void SendDraftFirstProspectMessage(string articleId);

    void SendDraftPreGameMessage(string articleId);

    void SendDraftHofChildMessage(SportsPlayer hofer, SportsPlayer child);

    /// <summary>
    /// The caller judges the scout's report through isPositive; the ratings are not checked against
    /// it.
    /// </summary>
    void SendPostDraftScoutingReport(SportsTeam coachTeam, string author, bool isPositive, int averageRating, int averageReportRating);

    void SendFaContractReleaseMessage(SportsTeam coachTeam);

    void SendPlayerOptionAcceptedMessage(SportsPlayer player);

    void SendPlayerOptionRefusedMessage(SportsPlayer player);

    void SendCoachRetireMessage(MinorCoach coach);

    void SendChefRetiringMessage(StadiumChef chef);

    void SendMyPlayerAllBadgesUnlockedMessage(BasketballPlayer player, string badgeCategory, int reward);

    void SendMyPlayerSponsorUnlockedMessage(BasketballPlayer player, string sponsor);

    void SendMyPlayerHofTradeAwayMessage(SportsPlayer player, SportsTeam formerTeam, SportsTeam secondTeam);

    void SendMyPlayerEndSeasonCoachMessage(SportsTeam coachTeam, SportsPlayer player, string formattedCoachName);

    /// <summary>
    /// Removes letters about running a club, chosen by tag, and saves. True also removes the
    /// ballpark's letters; news stay in both cases.
    /// </summary>
    void CleanInboxForMyPlayerMode(bool doesNotWantToManageStadium);

    void SendPlayerTrainingRequestMessage(SportsTeam coachTeam, SportsPlayer player);

    /// <summary>
    /// The order of listAllDraftedPlayers gives the pick numbers, so it must be the full draft in
    /// sequence; a draftee missing from it is listed without a number.
    /// </summary>
    void SendCollegeCoachTeamDraftedPlayersMessage(
        SportsTeam coachTeam, IReadOnlyList<SportsPlayer> listAllDraftedPlayers, IReadOnlyList<SportsPlayer> listCoachDraftees);

    /// <summary>
    /// The row number is the pair's position in the list, so the pairs should come in projected
    /// order.
    /// </summary>
    void SendCollegePreDraftMessage<TTeam, TPlayer>(SportsTeam coachTeam, List<Pair<TTeam, TPlayer>> listAllDraftedPlayers)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer;

    void SendPersephoneWinMessage(SportsTeam coachTeam);

    void SendPersephoneLossMessage(SportsTeam coachTeam);

    void SendRivalrySecretUnlockedMessage(SportsTeam coachTeam);

    void SendRivalryPostGameLossMessage(SportsTeam coachTeam);

    void SendProdigyNudgeMessage(SportsTeam coachTeam);

    void SendHighSchoolGraduatingMessage(IReadOnlyList<SportsPlayer> listDraftPlayers);

    void SendHighSchoolSeasonEndMessage(SportsTeam coachTeam, int wins, int loses, int countPlayersGoingToUni);

    void SendHighSchoolNudgeMessage(SportsTeam coachTeam);

    /// <summary>
    /// Filed as news about the coach, city and team of coachTeam, so pass the club that made the
    /// dismissal.
    /// </summary>
    void SendFiredAiCoachMessage(SportsTeam coachTeam);

    void AddWorldCupChampionMessage(SportsTeam team);

    void AddInSeasonTournamentChampionMessage(SportsTeam team);

    void SendFantasyAvailableMessage();

    void SendFantasyEndMessage(IReadOnlyList<FantasyTeamProfile> listSortedTeams, IReadOnlyList<SportsTeam> listSeasonTeams, int reward);

    /// <summary>
    /// An empty list sends nothing. The first team is both the top row and the city named in the
    /// text, so the lottery's winner must lead the list.
    /// </summary>
    void AddDraftLotteryMessage(IReadOnlyList<SportsTeam> listLotteryTeams);
}
