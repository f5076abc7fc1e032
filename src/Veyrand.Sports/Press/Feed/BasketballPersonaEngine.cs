/*
 * Writes a basketball league's posts on top of the shared BasePersonaEngine. After a game,
 * GenerateMessagesForGame hands both teams to the base PostGame, with a callback that may add a
 * post about the winner's best player. Award posts go through the base addGenericRewardMessage,
 * and career highs through AddCareerHighGenericMessage. Texts are drawn at random from personaData
 * and PersonaFlavorData, so both must be filled before a post is made.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The feed of a basketball league: it adds the player of the game, career highs and the sport's own awards.</summary>
public class BasketballPersonaEngine : BasePersonaEngine, IBasketballPersonaEngine
{
    protected override PersonaMessage.PersonaTag TradeTag => PersonaMessage.PersonaTag.Trade;

    /// <summary>
    /// Supplies only what differs by sport: how the starters are found, and the extra post about
    /// the winner. The winner given to the callback is then looked up in the same gameScore.
    /// </summary>
    public void GenerateMessagesForGame(
        IStringProvider stringProvider,
        BasketballGameScore gameScore,
        BasketballTeam homeTeam,
        BasketballTeam awayTeam,
        bool isPlayoffs,
        string playerTeamId) =>
        PostGame(
            stringProvider,
            gameScore,
            (homeTeam, awayTeam),
            isPlayoffs,
            playerTeamId,
            team => team.GetStarters(),
            postAboutWinner: winner => AddGameMvpMessageIfNeeded(gameScore, winner));

    /// <summary>
    /// Posts at most one message, and only when the percentage roll succeeds, the score names a
    /// best player and that player is found in the winner's squad. In the other cases it returns
    /// without a post.
    /// </summary>
    public void AddGameMvpMessageIfNeeded(BasketballGameScore gameScore, BasketballTeam winnerTeam)
    {
        if (!SportsDice.RollsBelow(PersonaFlavorData.ProbabilityPostGameMvpMessage))
        {
            return;
        }

        var mvp = gameScore.GetGameMvp(winnerTeam);
        if (string.IsNullOrEmpty(mvp.Key) || winnerTeam.getPlayerById(mvp.Key) is not { } player)
        {
            return;
        }

        // A coin toss picks the voice. The fan post keeps the default shouldSave of true, while
        // the commentator's post passes false.
        if (RandomExtension.GetRandomBool())
        {
            addArbitraryFanMessage(Fill(PersonaFlavorData.ListGameMvpFanMessages.Draw()));
        }
        else
        {
            AddGenericMessage(personaData.listCommentators.Draw(), Fill(PersonaFlavorData.ListGameMvpReporterMessages.Draw()), shouldSave: false);
        }

        // Both voices share these tokens, so a line in either list can use the player, his points,
        // the winning coach and gendered words.
        string Fill(string text) =>
            text.Put("PLAYER", player.name).Put("POINTS", mvp.Value.PointsMade).Put(COACH_TOKEN, winnerTeam.coachName).PutGender(player);
    }

    /// <summary>
    /// Naming fanId selects the overload that takes a fan's name rather than a PersonaCommentator.
    /// </summary>
    public override void addArbitraryFanMessage(string message) => AddGenericMessage(personaData.listFans.Draw(), message, fanId: PersonaSample.FAN_ID);

    /// <summary>
    /// Makes the feed post through the overload without candidates, giving it no postman, and then
    /// sends the letter itself, because only the basketball postman's method takes the candidates.
    /// With another kind of postman, or null, the cast yields null and no letter is sent from here.
    /// </summary>
    public void AddMvpMessage(
        IStringProvider stringProvider, SportsPlayer awardedPlayer, SportsTeam team, IReadOnlyList<SportsPlayer> listCandidates, IPostmanEngine postmanEngine)
    {
        AddMvpMessage(stringProvider, awardedPlayer, team, postmanEngine: null);
        (postmanEngine as BasketballPostmanEngine)?.AddMvpMessage(awardedPlayer, team, listCandidates);
    }

    public void AddDpoyMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine) =>
        addGenericRewardMessage(stringProvider, player, team, postmanEngine, personaData.listDpoyMessages, "players_dpoy");

    public void AddSixthManMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine) =>
        addGenericRewardMessage(stringProvider, player, team, postmanEngine, personaData.ListSixthPlayerYearMessages, "players_sixth_player_year");

    /// <summary>
    /// Reports MaxPoints as it stands at the call, so the new record must already be stored on the
    /// player. The rebound and assist versions work the same way.
    /// </summary>
    public void AddCareerHighPointsMessage(BasketballPlayer player) =>
        AddCareerHighGenericMessage(player, PersonaFlavorData.ListCareerHighPointsMessages.Draw(), player.MaxPoints);

    public void AddCareerHighReboundsMessage(BasketballPlayer player) =>
        AddCareerHighGenericMessage(player, PersonaFlavorData.ListCareerHighReboundsMessages.Draw(), player.MaxRebounds);

    public void AddCareerHighAssistsMessage(BasketballPlayer player) =>
        AddCareerHighGenericMessage(player, PersonaFlavorData.ListCareerHighAssistsMessages.Draw(), player.MaxAssists);

    public void AddCareerHighGenericMessage(BasketballPlayer player, string content, int record)
    {
        Logger.Log("Career high for " + player.name);
        AddGenericMessage(GetRandomReporter(), content.Put("PLAYER", player.name).Put("RECORD", record).PutGender(player), shouldSave: false);
    }
}
