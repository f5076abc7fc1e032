using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;

namespace Veyrand.Sports.Press;

/// <summary>The feed of a baseball league, where most awards go to a batter and a pitcher together.</summary>
public class BaseballPersonaEngine : BasePersonaEngine
{
    public static BaseballBatter getRandomBatter(BaseballTeam team) => team.BattingLineup.Sample();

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
        ClearMessages();
        PostGame(stringProvider, gameScore, (homeTeam, awayTeam), isPlayoffs, playerTeamId, team => team.BattingLineup, fanMessagesCount);
    }

    public void AddPlayersOfTheWeekMessage(
        IStringProvider context,
        Pair<BaseballTeam, BaseballBatter> batterOfTheWeek,
        Pair<BaseballTeam, BaseballPitcher> pitcherOfTheWeek,
        IPostmanEngine postmanEngine) =>
        Announce(
            context,
            PutPair(personaData.listPlayersWeekMessages.Draw(), batterOfTheWeek, pitcherOfTheWeek, "TEAM2"),
            postmanEngine,
            WEEK_KEY,
            isNews: true);

    public void AddPlayersOfTheMonthMessage(
        IStringProvider context,
        Pair<BaseballTeam, BaseballBatter> batterOfTheWeek,
        Pair<BaseballTeam, BaseballPitcher> pitcherOfTheWeek,
        IPostmanEngine postmanEngine) =>
        Announce(
            context,
            PutPair(personaData.listPlayersMonthMessages.Draw(), batterOfTheWeek, pitcherOfTheWeek, "TEAM2"),
            postmanEngine,
            MONTH_KEY,
            isNews: true);

    public void AddRookieOfTheYearMessage(
        IStringProvider context,
        Pair<BaseballTeam, BaseballBatter> batterTuple,
        Pair<BaseballTeam, BaseballPitcher> pitcherTuple,
        IPostmanEngine postmanEngine) =>
        Announce(
            context,
            PutPair(personaData.listRookiePlayerYearMessages.Draw(), batterTuple, pitcherTuple, "PTEAM"),
            postmanEngine,
            ROOKIE_KEY,
            isNews: false);

    public void AddMvpMessage(
        IStringProvider context,
        Pair<BaseballTeam, BaseballBatter> batterMvp,
        Pair<BaseballTeam, BaseballPitcher> mvpPitcher,
        Pair<BaseballTeam, BaseballPitcher> closerPitcher,
        IPostmanEngine postmanEngine)
    {
        Announce(context, PutPair(personaData.listMvpMessages.Draw(), batterMvp, mvpPitcher, "PTEAM"), postmanEngine, MVP_KEY, isNews: false);
        if (closerPitcher?.Item2 != null)
        {
            addGenericRewardMessage(
                context, closerPitcher.Item2, closerPitcher.Item1, postmanEngine, personaData.listCloserPitcherMessages, "season_closer_election");
        }
    }

    /// <summary>Posts the first sentence of an interview, as plain text.</summary>
    public void AddArticleInterviewMessage(PersonaCommentator commentator, string wholeInterviewText) =>
        AddGenericMessage(commentator, wholeInterviewText.Split('.')[0].Put("<i>", "").Put("</i>", "").Put("<b>", "").Put("</b>", ""));

    private static string PutPair(
        string text, Pair<BaseballTeam, BaseballBatter> batter, Pair<BaseballTeam, BaseballPitcher> pitcher, string pitcherTeamToken) => text
        .Put("BATTER", batter.Item2.Link())
        .Put("PITCHER", pitcher.Item2.Link())
        .Put(pitcherTeamToken, pitcher.Item1.InSentence())
        .Put("TEAM", batter.Item1.InSentence());
}
