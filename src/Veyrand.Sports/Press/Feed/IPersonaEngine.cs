/*
 * Defines what the rest of the game may ask of the feed, whatever the sport. Callers report an
 * event, such as a game, a trade or a milestone, and the engine chooses author and wording and
 * adds a PersonaMessage. The AddGenericMessage overloads are the direct way in, for a caller that
 * has its own author and text. Several events have a method of the same name on the postman, which
 * writes a letter instead of a post, so calling one does not stand in for the other.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The league's social feed: a short rolling list of posts by commentators, journalists and fans.</summary>
public interface IPersonaEngine
{
    void Init();

    /// <summary>
    /// Flavor lines arrive apart from Init. Posts about the player of the game and career highs
    /// draw on such lines, so they have to be in place before the first of those posts.
    /// </summary>
    void InitFlavorData(PersonaFlavorData flavorData);

    List<PersonaMessage> GetListMessages();

    /// <summary>
    /// A PersonaMessage built with a non-empty game id reports HasArticle as true, so pass
    /// gameScoreId only for a post that belongs to a game.
    /// </summary>
    PersonaMessage AddGenericMessage(PersonaCommentator commentator, string content, bool shouldSave = true, int priority = 0, string gameScoreId = null);

    /// <summary>
    /// The type of the first argument selects the overload. A bare null there is ambiguous to the
    /// compiler unless a named gameScoreId or fanId settles it.
    /// </summary>
    PersonaMessage AddGenericMessage(string fanName, string content, bool shouldSave = true, int priority = 0, string fanId = null);

    PersonaMessage AddPollMessage(SportsTeam coachTeam, string text, string choice1, string choice2);

    void createNewSeasonMessage();

    void createOffseasonMessage();

    void AddEndOffseasonMessages();

    /// <summary>
    /// The samples carry flags for winner, loser and teammate, so the wording can be matched to the
    /// side the fan is on.
    /// </summary>
    void AddFanMessage(
        List<PersonaInterviewSample> listMessagesFan,
        PersonaData personaData,
        IReadOnlyList<SportsPlayer> lineup,
        SportsPlayer starter,
        SportsTeam playerTeam,
        SportsTeam noPlayerTeam,
        string gamescoreId);

    void AddPersonaInterview(PersonaCommentator interviewer, List<string> listSamples, SportsTeam winnerTeam, SportsTeam loserTeam, string gamescoreId);

    void AddEndSummaryForGame(
        IStringProvider stringProvider,
        PersonaData personaData,
        string winnerTeamName,
        string loserTeamName,
        int winnerScore,
        int loserScore,
        bool isPlayoffs,
        string gameScoreId);

    void addStartingSummaryForGame(
        PersonaData personaData, SportsTeam firstTeam, SportsTeam secondTeam, bool isPlayoffs, string gameScoreId, string[] conferences);

    void AddTeamMessageForGame(PersonaData personaData, SportsTeam playerTeam, string homeTeamName, string awayTeamName, GameScore gameScore, bool isWin);

    void createInGameMessage(PersonaCommentator commentator, string content, string gameScoreId);

    void createInGameMessage(GameScore gameScore, string homeTeamName, string visitorTeamName, SportsPlayer currentBatter, SportsPlayer currentPitcher);

    PersonaMessage addTradeMessage(
        SportsTeam coachTeam,
        SportsTeam secondTeam,
        IReadOnlyList<SportsPlayer> listCoachTeamSelectedPlayers,
        IReadOnlyList<SportsPlayer> listSecondTeamSelectedPlayers);

    void AddTradeCanceledAiMessage(SportsTeam team, SportsTeam secondTeam);

    void AddTradeRumorMessage(SportsPlayer player, SportsTeam team, SportsTeam secondTeam);

    void addDraftMessage(PersonaCommentator commentator, string content);

    void addArbitraryFanMessage(string message);

    /// <summary>
    /// The postman's method of the same name takes the same arguments and writes the letter with
    /// the numbered list of candidates.
    /// </summary>
    void AddThreePointsChallengeMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam);

    /// <summary>
    /// Callers differ in how they take the result: the contest letter allows for null and then has
    /// no commentator's name, while career-high posts pass it straight on as the author.
    /// </summary>
    PersonaCommentator GetRandomReporter();

    void createStadiumAwardsMessage(string articleId);

    /// <summary>
    /// Commentators, journalists and analysts share one class, so the object does not show which of
    /// the three lookups its id belongs to. The id is the int of PersonaCommentator, not the string
    /// AuthorId of a post.
    /// </summary>
    PersonaCommentator getCommentatorById(int id);

    PersonaCommentator getJournalistById(int id);

    PersonaCommentator getAnalystById(int id);

    string GetMoundVisitMessage(SportsPlayer player);

    /// <summary>
    /// The nickname letter uses the story in the first item and falls back on the category's text
    /// when that is empty, so the category has to come along with the nickname.
    /// </summary>
    Pair<PersonaNickname, PersonaNicknameCategory> getNicknameForPlayer(SportsPlayer player);

    int getAdviceType(SportsTeam team, bool doesCoaching);

    void AddCoachHiredMessage(SportsTeam team, MinorCoach coach);

    void AddMinorCoachHiredMessage(SportsTeam team, MinorCoach coach, MinorTeam minorTeam);

    void AddSentToMinorsMessage(SportsPlayer player, SportsTeam team, MinorTeam minorTeam);

    void AddScoutingRumorMessage(SportsPlayer player, SportsTeam coachTeam, DraftScout scout);

    void AddAlumniCupOpeningMessage();

    void AddWorldCupChampionMessage(SportsTeam team);

    void AddInSeasonTournamentOpeningMessage(SportsTeam team);

    void AddInSeasonTournamentEndMessage(SportsTeam championTeam);

    void AddRetiringPlayerMessages(SportsTeam coachTeam, SportsPlayer player);

    void AddHofMessages(SportsTeam coachTeam, SportsPlayer player);

    void AddMediaProjectionMessage(SportsTeam winnerTeam, SportsTeam loserTeam);

    void OnTeamCreated(SportsTeam coachTeam);

    void PostMyPlayerGameOpponentMessage(SportsPlayer player, SportsPlayer opponentPlayer, SportsTeam opponentTeam);

    void OnCareerWinsMilestoneReached(SportsTeam team, int wins);

    void OnPlayerCareerGamesMilestoneReached(SportsTeam team, SportsPlayer player, int games);

    void SendRivalryPostGameLossMessage(SportsTeam team);

    /// <summary>
    /// Saving is also a choice made per post through shouldSave. Career highs, for example, are
    /// added with false.
    /// </summary>
    void SaveMessages();
}
