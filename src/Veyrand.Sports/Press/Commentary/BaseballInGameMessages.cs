/*
 * Decides whether the last play of a baseball game earns a line of commentary and writes it.
 * ShouldShowMessage checks the state of the game, recognises the play and rolls against that
 * play's probability; Tell then draws a fitting line and fills in players, teams and score. Null
 * stands for silence throughout.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The live commentary of a baseball game: now and then a line after a home run or a strikeout.</summary>
[Catalogue("baseball-in-game-messages")]
public class BaseballInGameMessages
{
    [Percent]
    public int ProbabilityForHomerunMessage = 50;

    [Percent]
    public int ProbabilityForStrikeoutMessage = 10;

    public List<BaseballInGameMessage> ListMessages = [];

    /// <summary>The line for the game's last play, or none.</summary>
    public string ShouldShowMessage(BaseballGame game)
    {
        // Only innings 2 to 8 of an unfinished game get lines, and both players must be known
        // because Tell reads their names.
        if (game.IsFinished || game.currentInning is < 2 or > 8 || game.lastBatter == null || game.lastPitcher == null)
        {
            return null;
        }

        if (game.IsLastHitHomerun() && SportsDice.RollsBelow(ProbabilityForHomerunMessage))
        {
            return Tell(game, BaseballInGameMessage.MessageTrigger.HOMERUN, game.lastBatter);
        }

        return game.IsLastHitOfType(GameHit.STRIKEOUT) && SportsDice.RollsBelow(ProbabilityForStrikeoutMessage)
            ? Tell(game, BaseballInGameMessage.MessageTrigger.STRIKEOUT, game.lastPitcher)
            : null;
    }

    private string Tell(BaseballGame game, BaseballInGameMessage.MessageTrigger play, SportsPlayer hero)
    {
        // A rookie is kept from lines tagged ALL_STAR and everyone else from lines tagged ROOKIE;
        // lines with neither tag stay open to both.
        var unfitting = hero.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE
            ? BaseballInGameMessage.MessageTrigger.ALL_STAR
            : BaseballInGameMessage.MessageTrigger.ROOKIE;
        // If no line is drawn, the null-conditional skips the whole chain and the result is null.
        // TEAM2 goes before TEAM, which is its beginning.
        return ListMessages.Where(line => line.ListTriggers.Contains(play) && !line.ListTriggers.Contains(unfitting)).Draw($"{play}")?.Content
            .Put("PLAYER", game.lastBatter.name.Bold())
            .Put("BATTER", game.lastBatter.name.Bold())
            .Put("PITCHER", game.lastPitcher.name.Bold())
            .Put("TEAM2", game.VisitorTeam.InSentence())
            .Put("TEAM", game.HomeTeam.InSentence())
            .PutGender(game.lastBatter)
            .Put("SCORE", $"{game.HomeTeamScore}-{game.VisitorTeamScore}");
    }
}
