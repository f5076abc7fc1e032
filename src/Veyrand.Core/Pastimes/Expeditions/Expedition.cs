/*
 * Keeps the state of a journey that alternates waits and stories until the stories run out or
 * morale reaches 0. StartExpedition draws the first wait and the stories, OnGameEnd counts the
 * wait down, and at 0 a choice is due. After a story, its effect on morale goes through AddMorale
 * before OnStoryEnd, which checks for death before it draws the next wait. Numbers and stories
 * come from the ExpeditionsData passed in, while the journey keeps only story ids.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A journey in stories: each one may cost or restore the crew's morale.</summary>
[Stored]
public class Expedition
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string Name { get; set; } = "Expedition";

    public string City { get; set; } = "New York";

    public ExpeditionStory.StoryType Type { get; set; }

    public ExpeditionDifficulty Difficulty = ExpeditionDifficulty.Regular;
    public ExpeditionTheme Theme;

    public int CurrentMorale { get; set; }

    public List<string> ListStoriesId { get; set; } = [];

    public int NextStepIndex { get; set; }

    public int DaysUntilNextStep { get; set; }

    /// <summary>
    /// Keeps the full length of the current wait while DaysUntilNextStep counts down.
    /// </summary>
    public int OriginalDaysUntilNextStep { get; set; }

    public string ArtefactRewardId { get; set; }

    public bool HasStarted { get; set; }

    public bool ContainsArtefactFragment { get; set; }

    public ExpeditionMember LinkedCharacter { get; set; }

    public enum BudgetLevel
    {
        Low = 0,
        Medium = 1,
        High = 2,
    }

    public enum ExpeditionDifficulty
    {
        Easy = 0,
        Regular = 1,
        Hard = 2,
    }

    public enum ExpeditionTheme
    {
        Mediterranean = 0,
        Greece = 1,
        Scandza = 2,
        Egypt = 3,
    }

    /// <summary>
    /// Needed because the constructor below would otherwise take away the one without parameters.
    /// </summary>
    public Expedition()
    {
    }

    public Expedition(ExpeditionStory.StoryType type, ExpeditionDifficulty difficulty, ExpeditionTheme theme)
    {
        Type = type;
        Difficulty = difficulty;
        Theme = theme;
    }

    /// <summary>
    /// This is also true once the last wait is over, so check IsFinished before looking for a story
    /// at NextStepIndex.
    /// </summary>
    public bool HasChoiceToMake => HasStarted && DaysUntilNextStep == 0;

    public bool IsDead => HasStarted && CurrentMorale == 0;

    /// <summary>
    /// Both parts matter: after the last story one more wait has to run out. A journey not yet
    /// started, with no stories and no wait, answers true as well, so read it together with
    /// HasStarted.
    /// </summary>
    public bool IsFinished => NextStepIndex >= ListStoriesId.Count && DaysUntilNextStep == 0;

    /// <summary>Easy and hard are equally likely, each by this chance in percent.</summary>
    public static ExpeditionDifficulty DrawDifficulty(int chance)
    {
        var roll = RandomExtension.RollD100();
        // With a chance of 20, a roll below 20 is easy, 20 to 39 is hard and the rest is regular.
        return roll < chance ? ExpeditionDifficulty.Easy : roll < 2 * chance ? ExpeditionDifficulty.Hard : ExpeditionDifficulty.Regular;
    }

    public virtual int GetBonusForTest(VeyrandTriggerEvent.ChoiceTestType testType) => 0;

    /// <summary>
    /// Type, Difficulty and Theme must be set before this call, since they decide which stories are
    /// drawn and how many.
    /// </summary>
    public void StartExpedition(ExpeditionsData expeditionsData, int morale)
    {
        CurrentMorale = morale;
        HasStarted = true;
        NextStepIndex = 0;
        DrawDelay(expeditionsData);
        ListStoriesId = DrawStories(expeditionsData);
        // The enum's number is added to the chance: with a base of 10, a hard journey succeeds
        // below 12 and an easy one below 10. Renumbering ExpeditionDifficulty would shift these
        // odds.
        ContainsArtefactFragment = RandomExtension.RollD100() < expeditionsData.ProbabilityToHaveArtefactFragment + (int)Difficulty;
    }

    public int GetStoriesCountForDifficulty(ExpeditionsData expeditionsData, ExpeditionDifficulty difficulty) => difficulty switch
    {
        ExpeditionDifficulty.Hard => expeditionsData.HardDifficultyStoriesCount,
        ExpeditionDifficulty.Regular => expeditionsData.RegularDifficultyStoriesCount,
        _ => expeditionsData.EasyDifficultyStoriesCount,
    };

    public void OnStoryEnd(ExpeditionsData expeditionsData)
    {
        // Tested before the index moves, so the last story still draws a wait: with three stories
        // there are four waits, the last leading home. A dead crew gets no new wait.
        if (!IsFinished && !IsDead)
        {
            DrawDelay(expeditionsData);
        }

        NextStepIndex++;
    }

    /// <summary>
    /// The floor of 0 keeps a choice due until the story is settled, however many days pass.
    /// </summary>
    public void OnGameEnd() => DaysUntilNextStep = Math.Max(0, DaysUntilNextStep - 1);

    /// <summary>
    /// From 90 a gain of 20 stops at 100; from 10 a loss of 30 stops at 0, the exact value IsDead
    /// tests for.
    /// </summary>
    public void AddMorale(int morale) => CurrentMorale = Math.Clamp(CurrentMorale + morale, 0, 100);

    public int CalculateGoldReward(ExpeditionsData expeditionsData) => Difficulty switch
    {
        ExpeditionDifficulty.Hard => expeditionsData.RewardGoldHardExpedition,
        ExpeditionDifficulty.Regular => expeditionsData.RewardGoldMediumExpedition,
        _ => expeditionsData.RewardGoldEasyExpedition,
    };

    private void DrawDelay(ExpeditionsData expeditionsData)
    {
        DaysUntilNextStep = RandomExtension.NextInt(expeditionsData.MinDelayBetweenStories, expeditionsData.MaxDelayBetweenStories);
        OriginalDaysUntilNextStep = DaysUntilNextStep;
    }

    /// <summary>As many different stories as the difficulty asks for, or all that fit when there are fewer.</summary>
    private List<string> DrawStories(ExpeditionsData expeditionsData)
    {
        // Generic and Mediterranean act as wildcards, fitting journeys of any type or theme.
        // FindAll returns a new list, so the shuffle leaves the catalogue's order alone.
        var fitting = expeditionsData.ListStories.FindAll(story =>
            (story.Type == ExpeditionStory.StoryType.Generic || story.Type == Type) &&
            (story.Theme == ExpeditionTheme.Mediterranean || story.Theme == Theme));
        fitting.Shuffle();
        // Take accepts a list that is too short, so the journey then simply has fewer stories.
        return fitting.Take(GetStoriesCountForDifficulty(expeditionsData, Difficulty)).Select(story => story.Id).ToList();
    }
}
