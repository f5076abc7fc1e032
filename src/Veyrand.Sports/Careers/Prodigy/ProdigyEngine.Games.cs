/*
 * Makes up a game from the prodigy's skills and kit, without playing it out. SimulateGame draws
 * his own line, adds random scores for both teams, settles the result, pays the rewards and sets
 * the time of the next game. GenerateScoringLine also adds to the season totals, so each call
 * counts as a game. The character is saved once, at the end.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The prodigy's games, which are made up from his skills.</summary>
public partial class ProdigyEngine
{
    private const int MaxProdigyPointsPerGame = 32;
    private const int MaxSkillPointsPerGame = 20;
    private const int MaxGamesTowardsAnEvent = 4;

    public void SimulateGame(ProdigyCharacter character)
    {
        var result = new ProdigyGameResult { WasProdigyHome = RandomExtension.GetRandomBool() };
        var (points, gameScore) = GenerateScoringLine(character, result, character.Level);
        var ours = points + DrawTeamScore();
        var theirs = DrawTeamScore();
        // The fourth skill, with its items, can take one point off the opponents.
        if (SportsDice.RollsBelow(GetSkillWithItems(character, 3) / GetMaxSkillLevel(character.Level)))
        {
            theirs = Math.Max(0, theirs - 1);
        }

        // There are no draws: a tie goes to the prodigy's team. This comes after the deduction,
        // which can itself make the scores level.
        if (ours == theirs)
        {
            ours++;
        }

        (result.HomeScore, result.VisitorScore) = result.WasProdigyHome ? (ours, theirs) : (theirs, ours);
        result.GameScore = gameScore;
        result.OpponentTeamName = Words.ListSportsTeamNames.GenerateText();
        character.LastGameResult = result;
        GiveRewardAfterGame(character, result, gameScore);

        character.NextGameTime = SportsClock.Now.AddHours(ProdigyMetadata.TimeBetweenGames);
        character.GamesSinceLastPotentialEvent = Math.Min(MaxGamesTowardsAnEvent, character.GamesSinceLastPotentialEvent + 1);
        character.GamesPlayedThisSeason++;
        SaveProdigy();
    }

    /// <summary>Draws the prodigy's line, writes it into the result and adds it to his season.</summary>
    public (int Points, int GameScore) GenerateScoringLine(ProdigyCharacter character, ProdigyGameResult result, int difficulty)
    {
        // Higher levels weaken the same skill: 60 at level 2 gives 60 / 3 = 20.
        int Strength(int skillIndex) => GetSkillWithItems(character, skillIndex) / (difficulty + 1);

        var target = (int)(DrawForm() * Strength(0));
        // About 40 percent of the target comes from twos. A target of 20 with an even draw gives 4
        // twos, then 12 / 3 = 4 threes.
        var twos = (int)(RandomExtension.NextDouble(0.9, 1.1) * 0.4 * (target / 2));
        var threes = (target - 2 * twos) / 3;
        // Covers what threes leave over, rounding up: a target of 21 leaves 1, so one more two
        // brings 22 points.
        var extraTwos = (target - 2 * twos - 3 * threes + 1) / 2;
        var points = 2 * (twos + extraTwos) + 3 * threes;
        // A higher position means more rebounds and, below, fewer assists. Position must stay
        // under 5, or this whole division fails at zero.
        var rebounds = Math.Max(Strength(1) / 5, (int)(DrawForm() * (Strength(1) / (5 - character.Position) / 2)));
        var offensive = (int)(RandomExtension.NextDouble(0.15, 0.35) * rebounds);
        var assists = Math.Max(Strength(2) / 6, (int)(DrawForm() * (int)(Strength(2) / (character.Position + 1) / 2.5)));

        result.ProdigyScoringLine = "{0}PTS {1}REB {2}AST".Format(points, rebounds, assists);
        character.SeasonGames++;
        character.Points += points;
        character.Fg += twos + extraTwos;
        // Misses are derived from baskets: 4 twos count as 9 attempts, while extra twos add no
        // misses.
        character.Fga += (int)(2.25 * twos) + extraTwos;
        character.Fg3 += threes;
        character.Fga3 += 3 * threes;
        character.OffRebounds += offensive;
        character.DefRebounds += rebounds - offensive;
        character.Assists += assists;
        return (points, (int)(0.7 * offensive + points + 0.3 * (rebounds - offensive) + 0.7 * assists));
    }

    public void GiveRewardAfterGame(ProdigyCharacter character, ProdigyGameResult result, int gameScore)
    {
        // The win bonus comes after the cap, so a win can pay one more than the maximum. At level
        // 2 a curve value of 0.25 gives 120 * 0.25 = 30, or 31 with a win.
        int Reward(ValueCurve curve, int most) =>
            Math.Min(most, (int)((10 * character.Level + 100) * curve.Evaluate(gameScore / 100f))) + (result.HasPlayerWon() ? 1 : 0);

        result.ProdigyPointsReward = Reward(ProdigyMetadata.RewardProdigyPointsCurve, MaxProdigyPointsPerGame);
        result.ProdigySkillsReward = Reward(ProdigyMetadata.RewardSkillsPointsCurve, MaxSkillPointsPerGame);
        character.AddProdigyPoints(result.ProdigyPointsReward);
        character.AddSkillPoints(result.ProdigySkillsReward);
    }

    private static double DrawForm() => RandomExtension.NextDouble(0.6, 1.4);

    private int DrawTeamScore() => (int)(10 * ProdigyMetadata.SimulationScoringCurve.Evaluate(RandomExtension.NextFloat()));

    private int GetSkillWithItems(ProdigyCharacter character, int skillIndex) => GetSkillLevel(character, skillIndex) + GetItemsBonus(character, skillIndex);
}
