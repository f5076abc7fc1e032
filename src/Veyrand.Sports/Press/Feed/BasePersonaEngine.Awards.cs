/*
 * Turns awards and contest wins into feed posts. The award methods differ only in their pool of
 * texts and their subject key: each goes through addGenericRewardMessage, which fills in player
 * and team, and then Announce, which posts and writes to the inbox. The contests go through
 * PostContest and reach the feed only. Every text is drawn from personaData, so Init must have run
 * before any of these calls.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The posts about awards and contests; most go to the inbox too.</summary>
public abstract partial class BasePersonaEngine
{
    /// <summary>
    /// These keys name the inbox subject and also steer the baseball feed, which compares its
    /// subject key with WEEK_KEY and MONTH_KEY in a constant pattern, so they have to stay
    /// compile-time constants.
    /// </summary>
    protected const string WEEK_KEY = "players_title_week";
    protected const string MONTH_KEY = "players_title_month";
    protected const string MVP_KEY = "season_mvp_election";
    protected const string ROOKIE_KEY = "rookie_year_election";

    /// <summary>
    /// The one award here that passes isNews as true; the others leave it false.
    /// </summary>
    public void AddPlayerOfTheWeekMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine) =>
        addGenericRewardMessage(stringProvider, player, team, postmanEngine, personaData.listPlayersWeekMessages, WEEK_KEY, isNews: true);

    public void AddPlayerOfTheMonthMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine) =>
        addGenericRewardMessage(stringProvider, player, team, postmanEngine, personaData.listPlayersMonthMessages, MONTH_KEY);

    public void AddMvpMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine) =>
        addGenericRewardMessage(stringProvider, player, team, postmanEngine, personaData.listMvpMessages, MVP_KEY);

    public void AddRotyMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine) =>
        addGenericRewardMessage(stringProvider, player, team, postmanEngine, personaData.listRookiePlayerYearMessages, ROOKIE_KEY);

    public void AddMipMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine) =>
        addGenericRewardMessage(stringProvider, player, team, postmanEngine, personaData.listMipMessages, "award_mip");

    public void AddFreshmanYearMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine) =>
        addGenericRewardMessage(stringProvider, player, team, postmanEngine, personaData.ListCollegeFreshmanYearMessages, "players_college_freshman_year");

    public void AddThreePointsChallengeMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) =>
        PostContest(personaData.ListThreePointsChallengeMessages.Draw(), listCandidates, winner, winnerTeam);

    public void AddDunkContestMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) =>
        PostContest(personaData.ListDunkContestMessages.Draw(), listCandidates, winner, winnerTeam);

    // The stadium awards are announced by letter alone.
    public virtual void createStadiumAwardsMessage(string articleId)
    {
    }

    /// <summary>
    /// The subject key does two jobs: it goes to Draw along with the pool, and later it is the key
    /// under which the inbox subject is looked up.
    /// </summary>
    protected void addGenericRewardMessage(
        IStringProvider stringProvider,
        SportsPlayer player,
        SportsTeam team,
        IPostmanEngine postmanEngine,
        List<string> samples,
        string subjectKey,
        bool isNews = false) =>
        Announce(
            stringProvider,
            samples.Draw(subjectKey).Put("PLAYER", player.Link()).Put("TEAM", team.InSentence()).PutGender(player),
            postmanEngine,
            subjectKey,
            isNews);

    /// <summary>Posts an award and, given an inbox, sends the same words there.</summary>
    protected void Announce(IStringProvider stringProvider, string text, IPostmanEngine postmanEngine, string subjectKey, bool isNews)
    {
        // Report returns null when there is no journalist or no text, and then no letter goes out
        // either. The letter takes post.Content and not the text parameter, because posting
        // resolves the random alternatives and both places must show the same outcome. A null
        // postmanEngine only skips the letter.
        if (Report(text) is { } post)
        {
            postmanEngine?.SendGenericMessage(
                stringProvider.GetString("lumenor_baseball_team"), stringProvider.GetString(subjectKey), post.Content, tag: null, isNews);
        }
    }

    /// <summary>
    /// Only the first two candidates are named, so the order of the list decides who appears; a
    /// shorter list simply supplies fewer names. The gender forms follow the winner, not the
    /// candidates.
    /// </summary>
    private void PostContest(string text, IReadOnlyList<SportsPlayer> candidates, SportsPlayer winner, SportsTeam winnerTeam) => Report(text
        .PutNumbered("PLAYER", 1, candidates.Take(2).Select(PlayerTexts.Link))
        .Put("WINNER", winner.Link())
        .Put("WTEAM", winnerTeam.teamCompleteName)
        .PutGender(winner));
}
