/*
 * Words football's all-star, ranking and selection articles. The all-star article tells one list
 * of players, without sides, captains or a score.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The articles of a football league.</summary>
public class FootballArticleEngine : BaseArticleEngine
{
    public override string createArticleAboutAllStarGame<TTeam, TFirst, TSecond>(
        PersonaCommentator commentator,
        List<Pair<TTeam, TFirst>> listAllStarBatters,
        List<Pair<TTeam, TSecond>> listAllStarPitchers,
        string firstCoach,
        string secondCoach,
        bool isCollegeMode)
    {
        var lines = listAllStarBatters.Lines((star, _) => $"{star.Item2.name}{star.Item2.QuotedNickname()} from {star.Item1.city}{Templates.Break}");
        // If no sample is drawn, the ?. also skips Put, and PutCoaches receives null.
        var text = PutCoaches(articleData.listAllStarMessages.Draw()?.Message.Put("PLAYERS", lines), firstCoach, secondCoach);
        return Publish(commentator, articleData.listAllStarTitles.Draw()?.Message, text, addPersonaMessage: false);
    }

    /// <summary>
    /// Plain text with no dot after the place; the coach's team gets no bold, unlike in basketball
    /// and baseball.
    /// </summary>
    protected override string GetRankingLine(SportsTeam team, int place, bool isCoachTeam) => $"{place} {team.city} {team.name}";

    /// <summary>
    /// The label comes from the player, so listPositions isn't read and may be null here; the order
    /// of the selection is kept.
    /// </summary>
    protected override IEnumerable<string> GetSelectionLines(
        IEnumerable<(SportsTeam Team, SportsPlayer Player)> selection, IReadOnlyList<string> listPositions) =>
        selection.Select(entry => $"<b>{GetPositionLabel(entry.Player)}:</b> {entry.Player.name} from {entry.Team.city}{entry.Player.QuotedNickname()}");
}
