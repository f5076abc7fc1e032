/*
 * Supplies the wording of one baseball recap: labels and alternative descriptions loaded once from
 * the string provider, sentence samples drawn with as few repeats as possible, and varied ways to
 * refer to a player. Pick remembers what it hands out in a set owned by the instance, so all
 * sentences of one recap have to come from the same RecapWords. The two description methods make
 * one random roll and read an ordered list of cases against it. PutPitcher builds on the pitcher's
 * description to fill a finished sentence.
 */
using System.Runtime.CompilerServices;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The small words of one baseball recap, and its other ways of naming a pitcher or a batter.</summary>
internal sealed class RecapWords(IStringProvider texts)
{
    public const string GAME_TOKEN = "GAME";
    public const string BATTER_TOKEN = "BATTER";
    /// <summary>
    /// Begins with the whole of BATTER_TOKEN, so fill this token before the shorter one.
    /// </summary>
    public const string BATTER_DESC_TOKEN = "BATTERD";
    public const string RUN_TOKEN = "RUN";

    private const string PITCHER_TOKEN = "PITCHER";
    private const string PITCHER_DESC_TOKEN = "PITCHERD";

    /// <summary>
    /// ArticleSample defines no equality of its own, so membership goes by instance: two samples
    /// with the same text count as different.
    /// </summary>
    private readonly HashSet<ArticleSample> used = [];
    /// <summary>
    /// Read by position: getBatterDescription reaches index 5 and getPitcherDescription index 9 of
    /// its own array, so reordering the string resources changes the meaning.
    /// </summary>
    private readonly string[] batterAltDescriptions = texts.GetStringArray("article_batter_alt_desc");
    private readonly string[] pitcherAltDescriptions = texts.GetStringArray("article_pitcher_alt_desc");

    public string[] pitchLabels { get; } = texts.GetStringArray("article_pitches");

    public string[] outLabels { get; } = texts.GetStringArray("article_outs");

    public string[] linkLabels { get; } = texts.GetStringArray("article_links");

    public string[] pitchersReportLinks { get; } = texts.GetStringArray("article_pitchers_report");

    public string topLabel { get; } = texts.GetString("article_inning_top");

    public string bottomLabel { get; } = texts.GetString("article_inning_bottom");

    public string RunnerOut { get; } = texts.GetString("article_runner_out");

    public string RunnerScores { get; } = texts.GetString("article_runner_scores");

    /// <summary>
    /// Zero skips Strings.Pluralize and just appends an s, so text must be a singular noun with a
    /// regular plural: "run" with 0 gives "no runs".
    /// </summary>
    public static string pluralizeWithNo(string text, int count) =>
        count == 0 ? $"no {text}s" : $"{Strings.numberToWords(count).TrimStart()} {Strings.Pluralize(text, count)}";

    /// <summary>Any of the samples, and while there is one, one that this recap has not used.</summary>
    public T Pick<T>(IEnumerable<T> samples, [CallerArgumentExpression(nameof(samples))] string name = null)
        where T : ArticleSample
    {
        // The unused samples are tried first; when none is left the null leads to a draw from the
        // full list, so a repeat is preferred to no sentence. The name handed to Draw is the
        // caller's own expression for the list.
        var sample = samples.Where(unused => !used.Contains(unused)).ToList().Sample() ?? samples.Draw(name);
        used.Add(sample);
        return sample;
    }

    /// <summary>
    /// One roll is tested from top to bottom, and a failed guard passes it on to the next wider
    /// bound. A roll of 20 gives an all-star entry 3, but a pitcher who is no all-star, legend or
    /// rookie falls through to entry 5.
    /// </summary>
    public string getPitcherDescription(BaseballPitcher pitcher) => RandomExtension.NextDouble(0.0, 100.0) switch
    {
        < 15 => pitcherAltDescriptions[pitcher.hand != BaseballPlayer.HAND_LEFT ? 2 : SportsDice.RollsAtMost(49) ? 0 : 1],
        < 35 when pitcher.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR => pitcherAltDescriptions[3],
        < 35 when pitcher.IsLegendary() => pitcherAltDescriptions[4],
        < 35 when pitcher.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE => pitcherAltDescriptions[8],
        < 50 => pitcherAltDescriptions[5],
        < 60 => pitcherAltDescriptions[pitcher.isStarter ? 6 : 7],
        < 70 when pitcher.nickname.isNotEmpty() => pitcher.nickname,
        < 70 when pitcher.IsMvp() => pitcherAltDescriptions[9],
        _ => pitcher.name.Bold(),
    };

    /// <summary>
    /// Falls through in the same way: with a roll of 20, a batter without special level or legend
    /// status gets his nickname, then the MVP entry, and failing both his bold name.
    /// </summary>
    public string getBatterDescription(BaseballBatter batter) => RandomExtension.RollD100() switch
    {
        <= 9 => batterAltDescriptions[batter.hand == BaseballPlayer.HAND_RIGHT ? 0 : 1],
        <= 29 when batter.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE => batterAltDescriptions[4],
        <= 29 when batter.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR => batterAltDescriptions[2],
        <= 29 when batter.IsLegendary() => batterAltDescriptions[3],
        <= 59 when batter.nickname.isNotEmpty() => batter.nickname,
        <= 59 when batter.IsMvp() => batterAltDescriptions[5],
        _ => batter.name.Bold(),
    };

    /// <summary>
    /// PITCHERD is filled before PITCHER because it starts with the same letters; a plain text
    /// match on the short token first would leave a stray D behind.
    /// </summary>
    public string PutPitcher(string text, BaseballPitcher pitcher) =>
        text.Put(PITCHER_DESC_TOKEN, getPitcherDescription(pitcher)).Put(PITCHER_TOKEN, pitcher.name.Bold());
}
