/*
 * Replays a baseball game half-inning by half-inning to classify it and to collect the halves
 * worth telling. DetermineGameType walks the innings in order and getHalfInningGameType updates
 * score, lead and hotspots, so each half depends on those before it. Later rules overwrite
 * gameType, which makes the order of the checks their precedence.
 */
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>What kind of baseball game it was, and the half-innings that changed it.</summary>
public class ArticleGameData
{
    public const int GAME_TYPE_GENERIC = 0;
    public const int GAME_TYPE_DOMINANT = 1;
    public const int GAME_TYPE_BACK_FORTH = 2;
    public const int GAME_TYPE_RALLY = 3;
    public const int GAME_TYPE_CLOSE = 4;
    public const int GAME_TYPE_EXTRA_INNING = 5;

    private const int BIG_INNING_RUNS = 5;
    private const int FIRST_LATE_INNING = 8;
    private const int MANY_LEAD_CHANGES = 4;

    /// <summary>
    /// Null until the first half-inning has been counted, so that half can't be a lead change.
    /// </summary>
    private bool? isHomeLeading;
    /// <summary>
    /// Keeps its value through a tie, which is how a home side that draws level and goes ahead
    /// later is still seen as coming back.
    /// </summary>
    private bool hasVisitorLedLast;

    public int gameType { get; private set; }

    public int homeScore { get; private set; }

    public int visitorScore { get; private set; }

    public int leadChanges { get; private set; }

    /// <summary>The first runs, the big innings and the lead changes, in the order of play.</summary>
    public List<Hotspot> Hotspots { get; } = [];

    public static ArticleGameData DetermineGameType(Dictionary<int, List<GameHit>> homeHits, Dictionary<int, List<GameHit>> visitorHits)
    {
        var game = new ArticleGameData();
        if (Math.Max(homeHits.Count, visitorHits.Count) > BaseballGameConsts.INNINGS_PER_MATCH)
        {
            game.gameType = GAME_TYPE_EXTRA_INNING;
        }

        // Visitors bat first, so their half has to be counted first. The union keeps an inning
        // that just one side has.
        foreach (var inning in visitorHits.Keys.Union(homeHits.Keys).Order())
        {
            game.getHalfInningGameType(inning, isHomeTeam: false, visitorHits.GetValueOrDefault(inning));
            game.getHalfInningGameType(inning, isHomeTeam: true, homeHits.GetValueOrDefault(inning));
        }

        if (Math.Abs(game.homeScore - game.visitorScore) == 1 && Math.Max(game.homeScore, game.visitorScore) <= 2)
        {
            game.gameType = GAME_TYPE_CLOSE;
        }

        // Comes last and so outranks the other types: with no lead change the game is dominant
        // even if it was close or went to extra innings.
        if (game.leadChanges == 0)
        {
            game.gameType = GAME_TYPE_DOMINANT;
        }

        return game;
    }

    private void getHalfInningGameType(int inning, bool isHomeTeam, List<GameHit> hits)
    {
        if (hits == null)
        {
            return;
        }

        var runs = hits.Count(hit => hit.result == GameHit.RUN);
        // Built before the runs are added, because a Hotspot holds the score as it stood before
        // the half.
        var half = new Hotspot(inning, isHomeTeam, hits, isHomeTeam ? homeScore : visitorScore, isHomeTeam ? visitorScore : homeScore, runs);
        var isOpeningScore = runs > 0 && homeScore + visitorScore == 0;
        var wasTied = homeScore == visitorScore;
        var wasHomeLeading = isHomeLeading;
        homeScore += isHomeTeam ? runs : 0;
        visitorScore += isHomeTeam ? 0 : runs;

        // A tie counts as the home side's lead, so its go-ahead run after drawing level has to be looked for apart.
        isHomeLeading = homeScore >= visitorScore;
        var isHomeComeback = wasTied && isHomeTeam && runs > 0 && hasVisitorLedLast;
        var isLeadChange = homeScore != visitorScore && (isHomeComeback || (wasHomeLeading != null && wasHomeLeading != isHomeLeading));
        hasVisitorLedLast = homeScore == visitorScore ? hasVisitorLedLast : visitorScore > homeScore;
        if (isOpeningScore || runs >= BIG_INNING_RUNS || isLeadChange)
        {
            Hotspots.Add(half);
        }

        if (isLeadChange)
        {
            leadChanges++;
            // A rally means going from behind to ahead within one half from the 8th inning on: at
            // 2-3, two home runs-in make it 4-3 and count, while the same from 3-3 doesn't.
            // Otherwise the fourth lead change makes the game back and forth, and fewer leave the
            // type as it was.
            gameType = inning >= FIRST_LATE_INNING && !wasTied ? GAME_TYPE_RALLY : leadChanges >= MANY_LEAD_CHANGES ? GAME_TYPE_BACK_FORTH : gameType;
        }
    }
}
