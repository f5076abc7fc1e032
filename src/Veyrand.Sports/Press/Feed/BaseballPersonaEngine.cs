/*
 * Adapts the shared feed to baseball games and to awards that honour a batter and a pitcher in one
 * text. GenerateMessagesForGame starts a fresh feed and leaves the rest to PostGame, with the
 * batting lineup as the players fans talk about. The paired awards all go through AnnouncePair,
 * which fills in both names and teams and passes the text to Announce for feed and inbox. Both
 * halves of a pair must be present, since AnnouncePair reads them without a check.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;

namespace Veyrand.Sports.Press;

/// <summary>The feed of a baseball league, where most awards go to a batter and a pitcher together.</summary>
public class BaseballPersonaEngine : BasePersonaEngine
{
    public static BaseballBatter getRandomBatter(BaseballTeam team) => team.BattingLineup.Sample();

    /// <summary>
    /// Gives the first pitcher in the list, or null if the team has no starters.
    /// </summary>
    public static BaseballPitcher getStarter(BaseballTeam team) => team.ListStarters.FirstOrDefault();

    public void GenerateMessagesForGame(
        IStringProvider stringProvider,
        BaseballGameScore gameScore,
        BaseballTeam homeTeam,
        BaseballTeam awayTeam,
        bool isPlayoffs,
        string playerTeamId,
        int fanMessagesCount)
    {
        // Posts from before this game are dropped here. The clearing itself is not stored, but the
        // save at the end of PostGame overwrites the slot with the new feed.
        ClearMessages();
        PostGame(stringProvider, gameScore, (homeTeam, awayTeam), isPlayoffs, playerTeamId, team => team.BattingLineup, fanMessagesCount);
    }

    public void AddPlayersOfTheWeekMessage(
        IStringProvider context,
        Pair<BaseballTeam, BaseballBatter> batterOfTheWeek,
        Pair<BaseballTeam, BaseballPitcher> pitcherOfTheWeek,
        IPostmanEngine postmanEngine) =>
        AnnouncePair(context, personaData.listPlayersWeekMessages, batterOfTheWeek, pitcherOfTheWeek, postmanEngine, WEEK_KEY);

    public void AddPlayersOfTheMonthMessage(
        IStringProvider context,
        Pair<BaseballTeam, BaseballBatter> batterOfTheWeek,
        Pair<BaseballTeam, BaseballPitcher> pitcherOfTheWeek,
        IPostmanEngine postmanEngine) =>
        AnnouncePair(context, personaData.listPlayersMonthMessages, batterOfTheWeek, pitcherOfTheWeek, postmanEngine, MONTH_KEY);

    public void AddRookieOfTheYearMessage(
        IStringProvider context,
        Pair<BaseballTeam, BaseballBatter> batterTuple,
        Pair<BaseballTeam, BaseballPitcher> pitcherTuple,
        IPostmanEngine postmanEngine) =>
        AnnouncePair(context, personaData.listRookiePlayerYearMessages, batterTuple, pitcherTuple, postmanEngine, ROOKIE_KEY);

    public void AddMvpMessage(
        IStringProvider context,
        Pair<BaseballTeam, BaseballBatter> batterMvp,
        Pair<BaseballTeam, BaseballPitcher> mvpPitcher,
        Pair<BaseballTeam, BaseballPitcher> closerPitcher,
        IPostmanEngine postmanEngine)
    {
        AnnouncePair(context, personaData.listMvpMessages, batterMvp, mvpPitcher, postmanEngine, MVP_KEY);
        // The closer's award is optional: a missing pair or a pair without a pitcher skips it. It
        // is a post and letter of its own, built from the single-player texts with PLAYER and
        // TEAM.
        if (closerPitcher?.Item2 != null)
        {
            addGenericRewardMessage(
                context, closerPitcher.Item2, closerPitcher.Item1, postmanEngine, personaData.listCloserPitcherMessages, "season_closer_election");
        }
    }

    /// <summary>Posts the first sentence of an interview, as plain text.</summary>
    public void AddArticleInterviewMessage(PersonaCommentator commentator, string wholeInterviewText) =>
        AddGenericMessage(commentator, wholeInterviewText.Split('.')[0].Put("<i>", "").Put("</i>", "").Put("<b>", "").Put("</b>", ""));

    /// <summary>The awards of a week or a month are news, and their texts name the pitcher's team by another token than those of the year.</summary>
    private void AnnouncePair(
        IStringProvider context,
        List<string> samples,
        Pair<BaseballTeam, BaseballBatter> batter,
        Pair<BaseballTeam, BaseballPitcher> pitcher,
        IPostmanEngine postmanEngine,
        string subjectKey)
    {
        // Decides both the news flag of the letter and the token below: WEEK_KEY gives true and
        // TEAM2, MVP_KEY gives false and PTEAM.
        var isNews = subjectKey is WEEK_KEY or MONTH_KEY;
        // The batter's TEAM comes last because both TEAM2 and PTEAM contain it. Filled first, it
        // would put the batter's team where the pitcher's belongs and leave a stray 2 or P.
        var text = samples.Draw()
            .Put("BATTER", batter.Item2.Link())
            .Put("PITCHER", pitcher.Item2.Link())
            .Put(isNews ? "TEAM2" : "PTEAM", pitcher.Item1.InSentence())
            .Put("TEAM", batter.Item1.InSentence());
        Announce(context, text, postmanEngine, subjectKey, isNews);
    }
}
