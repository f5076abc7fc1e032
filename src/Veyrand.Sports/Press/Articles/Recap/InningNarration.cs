/*
 * Writes the paragraph of one half-inning from its list of events. describeInning takes the
 * pitcher from the first event, adds an introduction and passes the following events to Tell,
 * which words each one and updates the counters of outs, hits, strikeouts and runs. Those counters
 * choose the fitting samples, and two flags decide whether a sentence is linked to the previous
 * one. transformArticleForInning then adds summaries and smooths the seams. The state isn't reset,
 * so an instance tells its half once.
 */
using System.Text;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Tells one half-inning batter by batter, until its runs are in or a summary says the rest.</summary>
internal sealed class InningNarration(ArticleData data, RecapWords words, Hotspot half, BaseballTeam battingTeam, BaseballTeam pitchingTeam)
{
    /// <summary>
    /// These four numbers are compared with the type of the introductions, run labels and
    /// interviews in the article data, so they have to change together with it.
    /// </summary>
    private const int FIRST_RUNS = 0;
    private const int OTHER_RUNS = 1;
    private const int TYING_RUNS = 2;
    private const int GO_AHEAD_RUNS = 3;
    private const int HOME_RUN_QUOTE = 4;
    private const int MANY_RUNS = 4;

    private readonly StringBuilder text = new();
    /// <summary>
    /// Ids of batters told to have reached base and not yet out or home; it tells a runner's out
    /// from a batter's.
    /// </summary>
    private readonly HashSet<string> onBase = [];
    private BaseballPitcher pitcher;
    private int k;
    private int outs;
    private int hits;
    private int totalRunsInInning;
    /// <summary>
    /// Set when the last sentence was a batter's out, so that a further out is joined to it instead
    /// of starting anew.
    /// </summary>
    private bool isOutFollow;
    /// <summary>
    /// Set after a hit that brought no runs; a scoring hit ends with a new line and a quote, to
    /// which nothing should be joined.
    /// </summary>
    private bool isHitFollow;
    private bool shouldSummarizeInning;

    private int Score => half.ScoreBefore + totalRunsInInning;

    public string describeInning(int gameType)
    {
        var events = half.listHits;
        // The first event carries the pitcher's id, not a batter's, so the list must not be empty.
        // Without a known pitcher the half can't be worded and yields an empty text.
        pitcher = pitchingTeam.getPitcherById(events[0].hitterId);
        if (pitcher == null)
        {
            return "";
        }

        text.Append(getInningIntroduction(getScoringType(half.ScoreBefore, half.ScoreBefore + half.Runs, half.OpponentScore)));
        // Starts at 1 because event 0 named the pitcher. It stops once all runs are told, so later
        // outs are left out and a half without runs gets its introduction alone.
        for (var i = 1; i < events.Count && totalRunsInInning < half.Runs && !shouldSummarizeInning; i++)
        {
            // Skips the runs already told with a hit: a double followed by two RUN events returns
            // 2, and the loop goes on behind them.
            i += Tell(events[i], getRunsForAction(i));
        }

        return transformArticleForInning(gameType);
    }

    /// <summary>
    /// The order of the tests matters. From 2 to 3 against 3 is tying; from 0 to 2 against 0 is
    /// first runs, though it also takes the lead; from 2 to 5 against 4 is go-ahead; from 3 to 4
    /// against 2 is other runs.
    /// </summary>
    private static int getScoringType(int before, int after, int opponent) =>
        after == opponent && before != opponent ? TYING_RUNS
        : before + opponent == 0 && after > 0 ? FIRST_RUNS
        : before <= opponent && after > opponent ? GO_AHEAD_RUNS
        : OTHER_RUNS;

    /// <summary>
    /// A selector of -1 in a sample fits any count.
    /// </summary>
    private static bool Fits(int selector, int value) => selector == -1 || selector == value;

    private static string GetVerb(int result) => result switch
    {
        GameHit.SINGLE => "singled",
        GameHit.DOUBLE => "doubled",
        GameHit.TRIPLE => "tripled",
        GameHit.HOMERUN => "homered",
        GameHit.SACRIFICE => "hit a sac fly",
        _ => "advanced on an error",
    };

    /// <summary>Tells one event, and answers how many of the runs behind it were told with it.</summary>
    private int Tell(GameHit play, List<GameHit> runs)
    {
        if (play.result == GameHit.PITCHING)
        {
            // A change of pitcher; an unknown id leaves the previous one in place, so pitcher
            // stays non-null.
            pitcher = pitchingTeam.getPitcherById(play.hitterId) ?? pitcher;
        }

        // An event whose id isn't among the batting side's batters is neither told nor counted.
        if (battingTeam.getBatterById(play.hitterId) is not { } batter)
        {
            return 0;
        }

        switch (play.result)
        {
            case (>= GameHit.SINGLE and <= GameHit.HOMERUN) or GameHit.SACRIFICE or GameHit.ERROR:
                TellHit(play.result, batter, runs);
                return runs.Count;
            case GameHit.WALK:
                onBase.Add(batter.id);
                TellAside(getWalkDescription(batter));
                break;
            // Reached for a run that no hit has taken along, such as one that follows a walk.
            case GameHit.RUN:
                onBase.Remove(batter.id);
                totalRunsInInning++;
                TellAside(words.RunnerScores.Format(batter.name.Bold()) + " ");
                break;
            // The guard acts as well as tests: Remove succeeds for a runner on base and takes him
            // off. It has to stand before the plain OUT case, which is left with batters who
            // hadn't reached base.
            case GameHit.OUT when onBase.Remove(batter.id):
                outs++;
                TellAside(words.RunnerOut.Format(batter.name.Bold()) + " ");
                break;
            case GameHit.OUT:
                TellOut(getOutDescription(batter), pitcher.GetGenderArticle());
                break;
            case GameHit.STRIKEOUT:
                TellOut(getKDescription(batter), pronoun: "");
                // Raised after the description, so a sample's kCount means the strikeouts before
                // this one: the first looks for 0.
                k++;
                break;
        }

        return 0;
    }

    private void TellAside(string sentence)
    {
        text.Append(sentence);
        isOutFollow = isHitFollow = false;
    }

    private void TellOut(string description, string pronoun)
    {
        // The description was chosen with the outs before this play, while OUTNUMBER needs the
        // number including it, so the count rises between the two.
        outs++;
        var clause = description.Put("OUTNUMBER", Strings.getOrdinalFor(outs)).Put("OUT", words.outLabels.Draw()) ?? "";
        if (isOutFollow)
        {
            // In a linked clause the pitcher's name at the start would repeat, so it gives way to
            // the pronoun, or to nothing after a strikeout.
            clause = Follow(clause.StartsWith(pitcher.name.Bold(), StringComparison.Ordinal) ? clause.Put(pitcher.name.Bold(), pronoun) : clause);
        }

        text.Append(clause);
        (isOutFollow, isHitFollow) = (true, false);
    }

    private void TellHit(int result, BaseballBatter batter, List<GameHit> runs)
    {
        // Read before the runs are added, since Score includes them and the scoring type needs
        // both values.
        var before = Score;
        totalRunsInInning += runs.Count;
        text.Append(getHitDescription(result, batter));
        text.Append(runs.Count == 0 ? ". " : getScoringLabel(result, batter, runs, getScoringType(before, Score, half.OpponentScore)));
        // Ends the telling after any home run, or once four runs are told and the side had already
        // scored before this hit. With 2 runs in, a double that brings 2 more stops it.
        shouldSummarizeInning = result == GameHit.HOMERUN || (runs.Count > 0 && totalRunsInInning >= MANY_RUNS && before > 0);
        (isOutFollow, isHitFollow) = (false, runs.Count == 0);
        hits++;
        if (result == GameHit.SACRIFICE)
        {
            outs++;
        }
        else
        {
            onBase.Add(batter.id);
        }

        // Comes after the batter was added, so that one who scores on his own hit is taken off
        // base too.
        onBase.ExceptWith(runs.Select(run => run.hitterId));
    }

    private string getInningIntroduction(int type) => words.Pick(data.inningIntros.Where(sample => sample.type == type))?.text
        .Put("OTEAM", battingTeam.city)
        .Put("INNINGDIR", half.isHomeTeam ? words.bottomLabel : words.topLabel)
        .Put("INNING", Strings.getOrdinalFor(half.inning));

    /// <summary>
    /// RUN events directly behind a play belong to it; the first event of another kind ends them.
    /// </summary>
    private List<GameHit> getRunsForAction(int index) => [.. half.listHits.Skip(index + 1).TakeWhile(hit => hit.result == GameHit.RUN)];

    private string getWalkDescription(BaseballBatter batter) => PutPlay(words.Pick(data.walkLabels)?.text, batter);

    /// <summary>
    /// Outs and hits are those told before this play, so the first out of the half looks for
    /// samples with 0 outs.
    /// </summary>
    private string getOutDescription(BaseballBatter batter) =>
        PutPlay(words.Pick(data.outsLabels.Where(sample => Fits(sample.outs, outs) && Fits(sample.hits, hits)))?.text, batter);

    private string getKDescription(BaseballBatter batter) =>
        PutPlay(words.Pick(data.kLabels.Where(sample => Fits(sample.kCount, k) && Fits(sample.outs, outs)))?.text, batter);

    private string getHitDescription(int result, BaseballBatter batter)
    {
        var clause = PutPlay(words.Pick(data.hitsLabels.Where(sample => Fits(sample.hitsCount, hits)))?.text, batter).Put("HITVERB", GetVerb(result));
        // The previous hit has just named the pitcher, so the linked clause drops him.
        return isHitFollow ? Follow(clause.Put(" from " + pitcher.name.Bold(), "")) : clause;
    }

    private string getScoringLabel(int result, BaseballBatter batter, List<GameHit> runs, int type)
    {
        // The batter's own run is left out: a home run with the bases empty gives no names and so
        // no scoring clause. A runner who can't be found becomes "a teammate".
        var runners = runs.Where(run => run.hitterId != batter.id).Select(run => battingTeam.getBatterById(run.hitterId)?.name ?? "a teammate").JoinWithAnd();
        var noun = Strings.Pluralize("run", runs.Count);
        var label = words.Pick(data.runsLabels.Where(sample => sample.type == type))?.text.Put(RecapWords.RUN_TOKEN, noun);
        // A home run gets its own kind of quote whatever it did to the score; the label above
        // still follows the scoring type.
        var interview = words.Pick(data.runsInterviews.Where(sample => sample.type == (result == GameHit.HOMERUN ? HOME_RUN_QUOTE : type)));
        var quote = words.PutPitcher(interview?.text, pitcher)
            .Put(RecapWords.BATTER_DESC_TOKEN, words.getBatterDescription(batter)).Put(RecapWords.BATTER_TOKEN, batter.name.Bold())
            .Put(RecapWords.RUN_TOKEN, noun).Put("COACH", battingTeam.coachName).PutGender(batter).Expand();
        // Besides appearing in the article, the quote may go to the persona feed: its sample must
        // allow it, the dice must agree, and the engine in use must be baseball's.
        if (interview?.CanBeUsedForPersona == true && SportsDice.RollsAtMost(74) && DataContainer.Instance.GetPersonaEngine() is BaseballPersonaEngine feed)
        {
            feed.AddArticleInterviewMessage(feed.GetRandomReporter(), quote);
        }

        return (runners.Length == 0 ? "" : $", scoring {runners}") + label + Environment.NewLine + quote;
    }

    /// <summary>
    /// Begins with a comma although the previous sentence may end in a full stop;
    /// transformArticleForInning later merges the two.
    /// </summary>
    private string Follow(string clause) => $", {words.linkLabels.Draw()} {clause?.TrimStart()}";

    private string PutPlay(string sample, BaseballBatter batter) => words.PutPitcher(sample, pitcher)
        .Put(RecapWords.BATTER_TOKEN, batter.name.Bold())
        .Put("POSITION", batter.preferedPosition)
        .Put("PITCH", words.pitchLabels.Draw())
        .Put("SPEED", $"{RandomExtension.NextInt(85, 99)}mph")
        .PutGender(batter);

    private string transformArticleForInning(int gameType)
    {
        // Applies when telling stopped early, and then if the half was big or runs remain untold.
        // A solo home run in a half of 1 run needs no summary; in a half of 3 it does. The number
        // given is the half's total, not the remainder.
        if (shouldSummarizeInning && (half.Runs >= MANY_RUNS || totalRunsInInning < half.Runs))
        {
            text.Append(PutTeams(words.Pick(data.inningManyRunsLabel)).Put("RUNS", RecapWords.pluralizeWithNo("run", half.Runs)));
        }

        if (gameType == ArticleGameData.GAME_TYPE_DOMINANT && half.isTakingLeadInning())
        {
            text.Append(PutTeams(words.Pick(data.inningAdditionnalInfo.Where(sample => sample.type == gameType))));
        }

        var name = pitcher.name.Bold();
        // Repairs the seams between separately chosen pieces: ". , " from a linked clause becomes
        // ", ", and a sentence that opens with the pitcher's name right after one that ended with
        // it gets a pronoun instead. Only the last pitcher's name is treated so.
        return text
            .Replace(". , ", ", ").Replace("and Then ", "and then ").Replace("then Then", "then").Replace(". the ", ". The ")
            .Replace($"{name}. {name}", $"{name}. {pitcher.GetGenderArticle().UcFirst()}")
            .ToString().TrimEnd();

        string PutTeams(ArticleSample sample) => sample?.text.Put("BATTINGTEAM", "the " + battingTeam.name).Put("PITCHINGTEAM", "the " + pitchingTeam.name);
    }
}
