/*
 * Writes the posts that follow a finished game and a few that surround it. PostGame is the entry
 * point for a sport's engine: it works out winner, loser and the coach's side, then calls
 * AddFanMessage, the sport's own callback, AddEndSummaryForGame and AddTeamMessageForGame in that
 * order. Those steps add their posts with shouldSave false, and PostGame stores the feed at the
 * end. Code that calls one of them directly has to call SaveMessages itself. Texts are filled by
 * replacing tokens one after another, so the order of the replacements matters.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The posts around a game of the coach's team.</summary>
public abstract partial class BasePersonaEngine
{
    private const int TEAM_POST_PRIORITY = 1;
    private const int SUMMARY_PRIORITY = 9;

    public virtual void AddFanMessage(
        List<PersonaInterviewSample> listMessagesFan,
        PersonaData personaData,
        IReadOnlyList<SportsPlayer> lineup,
        SportsPlayer starter,
        SportsTeam playerTeam,
        SportsTeam noPlayerTeam,
        string gamescoreId)
    {
        // Without a player to name there is no post.
        if (lineup.Sample() is not { } first)
        {
            return;
        }

        // PLAYER2 and TEAM2 are filled before PLAYER and TEAM because the short token is the start
        // of the long one: replacing TEAM first would turn TEAM2 into the club's name with a stray
        // 2. If no line is drawn, the whole chain gives null and the post is dropped.
        var text = listMessagesFan.Draw()?.message
            .Put("PLAYER2", lineup.Sample().name)
            .Put("PLAYER", first.name)
            .PutGender(first)
            .Put(COACH_TOKEN, playerTeam.coachName)
            .Put("TEAM2", noPlayerTeam.InSentence())
            .Put("TEAM", playerTeam.InSentence())
            .UcFirst();
        AddGenericMessage(personaData.listFans.Draw(), text, shouldSave: false, fanId: PersonaSample.FAN_ID);
    }

    public virtual void AddEndSummaryForGame(
        IStringProvider stringProvider,
        PersonaData personaData,
        string winnerTeamName,
        string loserTeamName,
        int winnerScore,
        int loserScore,
        bool isPlayoffs,
        string gameScoreId)
    {
        // ADJSCORE has to go before SCORE, which it contains; the other way round, a stray ADJ
        // would be left in front of the figures. The callers pass the higher score first, together
        // with the winner's name.
        var text = (isPlayoffs ? personaData.listMessagesPlayoffsEndSummary : personaData.listMessagesEndSummary).Draw()?.message
            .Format(winnerTeamName, loserTeamName)
            .Put("ADJSCORE", Strings.getAdjectiveForScore(stringProvider, winnerScore, loserScore))
            .Put("SCORE", Templates.Score(winnerScore, loserScore))
            .UcFirst();
        AddGenericMessage(personaData.listCommentators.Draw(), text, shouldSave: false, SUMMARY_PRIORITY);
    }

    public void AddTeamMessageForGame(PersonaData personaData, SportsTeam playerTeam, string homeTeamName, string awayTeamName, GameScore gameScore, bool isWin)
    {
        var type = isWin ? PersonaTeamSample.TYPE_WIN : PersonaTeamSample.TYPE_LOSS;
        // A win is passed over on a roll of up to 40 and a loss on a roll of up to 10, so the club
        // speaks up more often after a loss. It also stays silent when no line of the right type
        // exists.
        if (SportsDice.RollsAtMost(isWin ? 40 : 10) || personaData.listTeamMessages.Where(line => line.type == type).Draw() is not { } sample)
        {
            return;
        }

        // UCITY comes before CITY for the same reason: with the city Boston it becomes BOSTON,
        // while filling CITY first would leave UBoston.
        var text = ReplaceAlternativeTexts(sample.message, '|')
            .Put("HOMENAME", homeTeamName)
            .Put("AWAYNAME", awayTeamName)
            .Put("HOMESCORE", gameScore.getHomeTeamScore())
            .Put("AWAYSCORE", gameScore.getVisitorTeamScore())
            .Put(NAME_TOKEN, playerTeam.name)
            .Put(COACH_TOKEN, playerTeam.coachName)
            .Put("UCITY", playerTeam.city.ToUpperInvariant())
            .Put("CITY", playerTeam.city);
        // A poll is stored at once by AddPollMessage, under the club's complete name and with the
        // default priority. The plain post carries the short name and waits for the caller to
        // save.
        if (sample.IsPoll)
        {
            AddPollMessage(playerTeam, text, sample.Choice1, sample.Choice2);
        }
        else
        {
            AddGenericMessage(playerTeam.name, text, shouldSave: false, TEAM_POST_PRIORITY, playerTeam.id);
        }
    }

    public void AddMediaProjectionMessage(SportsTeam winnerTeam, SportsTeam loserTeam) => Report(personaData.ListMediaProjectionMessages.Draw()
        .Put("WCITY", winnerTeam.city).Put("WNAME", winnerTeam.name)
        .Put("LCITY", loserTeam.city).Put("LNAME", loserTeam.name).Put("LPLAYER", loserTeam.getBestPlayer()?.name));

    public void PostMyPlayerGameOpponentMessage(SportsPlayer player, SportsPlayer opponentPlayer, SportsTeam opponentTeam)
    {
        // How often an opponent speaks comes from the data. The post shows the player's name but
        // carries the id of the opponent's team, and it stays unsaved until the next SaveMessages.
        if (SportsDice.RollsBelow(personaData.ProbabilityToPostOpponentMessage))
        {
            var text = personaData.ListMyPlayerOpponentMessages.Draw()
                .Put("PLAYER", player.name)
                .Put("CITY2", opponentTeam.city)
                .Put("TEAM2", opponentTeam.name);
            AddGenericMessage(opponentPlayer.name, text, shouldSave: false, fanId: opponentTeam.id);
        }
    }

    public void SendRivalryPostGameLossMessage(SportsTeam team) =>
        AddGenericMessage(BaseNeverendingEngine.MORVEK_NAME, PutClub(personaData.ListRivalryPostGameMessages.Draw(), team), shouldSave: false);

    // No sport's feed interviews anybody or posts before or during a game.
    public virtual void AddPersonaInterview(
        PersonaCommentator interviewer, List<string> listSamples, SportsTeam winnerTeam, SportsTeam loserTeam, string gamescoreId)
    {
    }

    public virtual void addStartingSummaryForGame(
        PersonaData personaData, SportsTeam firstTeam, SportsTeam secondTeam, bool isPlayoffs, string gameScoreId, string[] conferences)
    {
    }

    public virtual void createInGameMessage(PersonaCommentator commentator, string content, string gameScoreId)
    {
    }

    public virtual void createInGameMessage(
        GameScore gameScore, string homeTeamName, string visitorTeamName, SportsPlayer currentBatter, SportsPlayer currentPitcher)
    {
    }

    /// <summary>The fans' reactions, whatever the sport adds about the winner, the summary and the club's own post; stored once.</summary>
    protected void PostGame<TTeam>(
        IStringProvider stringProvider,
        GameScore gameScore,
        (TTeam Home, TTeam Away) teams,
        bool isPlayoffs,
        string playerTeamId,
        Func<TTeam, IReadOnlyList<SportsPlayer>> getLineup,
        int fanMessagesCount = 2,
        Action<TTeam> postAboutWinner = null)
        where TTeam : SportsTeam
    {
        var (home, away) = teams;
        var (homeScore, awayScore) = (gameScore.getHomeTeamScore(), gameScore.getVisitorTeamScore());
        // If the id is not the home team's, the away team is taken as the coach's, so playerTeamId
        // must belong to one of the two.
        var (playerTeam, opponent) = home.id == playerTeamId ? (home, away) : (away, home);
        // The home team wins only with the strictly higher score. With home 3, away 5 and the
        // coach's team away, winner is the away team, isWin is true and the summary gets 5 and 3.
        var (winner, loser) = homeScore > awayScore ? (home, away) : (away, home);
        var isWin = winner.id == playerTeamId;
        // FindAll builds a new list, so the removals below leave the shared pool in personaData
        // untouched.
        var samples = personaData.listMessagesFan.FindAll(sample => isWin ? sample.fromWinner : sample.fromLoser);
        for (var i = 0; i < fanMessagesCount; i++)
        {
            // Two fans who write the same words after one game look like one.
            var sample = samples.Draw();
            AddFanMessage(sample == null ? [] : [sample], personaData, getLineup(playerTeam), starter: null, playerTeam, opponent, gameScore.id);
            // The last line is kept so that later fans still have something to say: with two lines
            // and three fans, the second and third write the same words. With no line at all,
            // AddFanMessage gets an empty list and posts nothing.
            if (samples.Count > 1)
            {
                samples.Remove(sample);
            }
        }

        postAboutWinner?.Invoke(winner);
        AddEndSummaryForGame(
            stringProvider,
            personaData,
            winner.InSentence(),
            loser.InSentence(),
            Math.Max(homeScore, awayScore),
            Math.Min(homeScore, awayScore),
            isPlayoffs,
            gameScore.id);
        // The club's own post is left out in the playoffs.
        if (!isPlayoffs)
        {
            AddTeamMessageForGame(personaData, playerTeam, home.name, away.name, gameScore, isWin);
        }

        SaveMessages();
    }
}
