/*
 * Turns baseball's all-star sides, rankings and player selections into article text. The all-star
 * path draws a sample, replaces its tokens with rosters, captains and score, adds the coaches, and
 * returns what Publish answers for the title and text. The two protected overrides supply
 * baseball's wording for one line of a ranking or a selection. Describe serves both the rosters
 * and the selection lines, so a change to it shows in both.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The articles of a baseball league.</summary>
public partial class BaseballArticleEngine : BaseArticleEngine
{
    /// <summary>Baseball's contest has two sides of batters and pitchers, which two lists can't hold: nothing is written.</summary>
    public override string createArticleAboutAllStarGame<TTeam, TFirst, TSecond>(
        PersonaCommentator commentator,
        List<Pair<TTeam, TFirst>> listAllStarBatters,
        List<Pair<TTeam, TSecond>> listAllStarPitchers,
        string firstCoach,
        string secondCoach,
        bool isCollegeMode) => "";

    /// <summary>The one to call for baseball: both sides with their batters and pitchers, and the score.</summary>
    public string CreateArticleAboutAllStarGame(
        PersonaCommentator commentator,
        List<Pair<BaseballTeam, BaseballBatter>> firstBatters,
        List<Pair<BaseballTeam, BaseballPitcher>> firstPitchers,
        List<Pair<BaseballTeam, BaseballBatter>> secondBatters,
        List<Pair<BaseballTeam, BaseballPitcher>> secondPitchers,
        string score,
        string winner,
        string legendsContestCity,
        string firstCoachName,
        string secondCoachName)
    {
        // With no sample to draw, the ?. skips the whole chain: text is null and no roster is
        // built. The first batter of each side stands as its captain, so the caller's order
        // matters; an empty list of batters hands Put a null name.
        var text = articleData.listAllStarMessages.Draw()?.Message
            .Put("BATTERS1", Roster(firstBatters)).Put("PITCHERS1", Roster(firstPitchers)).Put("ACAPTAIN", firstBatters.FirstOrDefault()?.Item2.name)
            .Put("BATTERS2", Roster(secondBatters)).Put("PITCHERS2", Roster(secondPitchers)).Put("LCAPTAIN", secondBatters.FirstOrDefault()?.Item2.name)
            .Put("SCORE", score).Put("WINNER", winner).Put(CITY_TOKEN, legendsContestCity);
        return Publish(commentator, articleData.listAllStarTitles.Draw()?.Message, PutCoaches(text, firstCoachName, secondCoachName), addPersonaMessage: true);

        static string Roster<TPlayer>(List<Pair<BaseballTeam, TPlayer>> stars)
            where TPlayer : SportsPlayer => stars.Lines((star, _) => Describe(star.Item1, star.Item2) + Environment.NewLine);
    }

    /// <summary>
    /// Null serves for both position lists because GetSelectionLines below labels an entry from its
    /// player and doesn't read listPositions.
    /// </summary>
    public string CreateArticleAboutDefendersOfYear<TPlayer>(PersonaCommentator commentator, List<Pair<BaseballTeam, TPlayer>> listPlayersAndTeams)
        where TPlayer : SportsPlayer => CreateArticleAboutDefendersOfYear(commentator, listPlayersAndTeams, listPositionsAcronyms: null, listPositions: null);

    protected override string GetRankingLine(SportsTeam team, int place, bool isCoachTeam) => $"{place}. {team.city} {team.name}".BoldIf(isCoachTeam);

    /// <summary>
    /// Entries keep the order in which they come; unlike basketball, nothing is sorted by position.
    /// </summary>
    protected override IEnumerable<string> GetSelectionLines(
        IEnumerable<(SportsTeam Team, SportsPlayer Player)> selection, IReadOnlyList<string> listPositions) =>
        selection.Select(entry => $"<b>{GetPositionLabel(entry.Player)}:</b> {Describe(entry.Team, entry.Player)}");

    /// <summary>
    /// No space is written between name and nickname, so any separator has to come from
    /// QuotedNickname.
    /// </summary>
    private static string Describe(SportsTeam team, SportsPlayer player) => $"{player.name}{player.QuotedNickname()} from {team.city}";
}
