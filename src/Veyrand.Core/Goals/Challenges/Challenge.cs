/*
 * Carries the state of one running challenge, made from a ChallengeModel. Progress moves it from
 * IN_PROGRESS to WAITING when the target is reached. A pledge uses the same class with further
 * fields: who promised, to whom, perhaps about whom, and between which world days.
 * ChallengesEngine settles it and asks here for its wording.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Goals;

/// <summary>A goal that the player is working on, or a promise given to somebody.</summary>
[Stored]
public class Challenge
{
    public string Id;
    public int StarterId = -1;
    public ChallengeModel.StarterChallengeType StarterType;
    public ChallengeModel.VictoriaSubType Subtype;
    public string Title;
    public string Description;
    public string Hint;
    public ChallengeModel.ChallengeType Type;
    public ChallengeState State;
    public bool IsDaily;
    public bool IsWeekly;
    public bool IsStarter;
    public float ValueToAchieve;
    public float Progress;
    public ChallengeReward Reward;
    public int RewardValue;
    /// <summary>
    /// Compared in IsExpired with the time passed in; at exactly this moment the challenge is still
    /// valid. Pledges run by world days instead.
    /// </summary>
    public double EndChallengeTs;
    public int UnlockedChallengeId = -1;
    public string PlayerId;

    public string ModelTemplateId { get; set; }

    public ChallengeModel.PledgeSubType PledgeSubtype;

    /// <summary>
    /// Id of the character to whom the promise was given; in a CountyBuild pledge, building in a
    /// county that he rules keeps it.
    /// </summary>
    public string PledgeTargetId { get; set; }

    /// <summary>
    /// Set for CharacterDies: the one whose death keeps the promise.
    /// </summary>
    public string PledgeSecondTargetId { get; set; }

    /// <summary>Who gave his word; null for promises of older games.</summary>
    public string PledgeMakerNpcId { get; set; }

    public int PledgeStartWorldDay { get; set; }

    public int PledgeExpirationWorldDay { get; set; }

    public enum ChallengeState
    {
        IN_PROGRESS = 0,
        WAITING = 1,
        COMPLETED = 2,
    }

    public enum ChallengeReward
    {
        TRAINING_POINTS = 0,
    }

    public bool IsExpired(double currentTs) => EndChallengeTs < currentTs;

    public void AddProgress(float progress) => SetProgress(Progress + progress);

    /// <summary>
    /// Caps the progress at the target. With a target of 10 and a progress of 8, adding 5 gives 13,
    /// is cut to 10 and sets WAITING. A later, lower value doesn't take the state back.
    /// </summary>
    public void SetProgress(float progress)
    {
        Progress = Math.Min(progress, ValueToAchieve);
        // Exact equality is reliable here although these are floats, because Math.Min returns
        // ValueToAchieve itself once it is reached.
        if (Progress == ValueToAchieve)
        {
            State = ChallengeState.WAITING;
        }
    }

    /// <summary>
    /// The cast cuts the fraction off: 2 of 3 gives 66, so 100 doesn't show before the target is
    /// reached.
    /// </summary>
    public int GetProgressPercentage() => (int)(Progress * 100 / ValueToAchieve);

    public bool IsTutorialType() => Type is ChallengeModel.ChallengeType.STARTER or ChallengeModel.ChallengeType.VICTORIA;

    public void SetPledgeTarget(VeyrandWorld world, VeyrandNpc target, int duration)
    {
        PledgeTargetId = target.Id;
        PledgeStartWorldDay = world.CurrenDayIndex;
        // The engine looks every seventh day: a pledge of day 100 with duration 30 expires on day
        // 130 and is found broken on day 133.
        PledgeExpirationWorldDay = PledgeStartWorldDay + duration;
    }

    /// <summary>Whether the player owes what a former character of his has promised.</summary>
    public bool IsInheritedPledge() => !string.IsNullOrEmpty(PledgeMakerNpcId) && VeyrandCharacterEngine.Instance.GetPlayerNpc(true)?.Id != PledgeMakerNpcId;

    /// <summary>The promise in words, with the names of those it concerns.</summary>
    public string GetPledgeLabel()
    {
        // When the family history doesn't know the maker, the ordinary label below is used.
        if (IsInheritedPledge() && VeyrandHistoryEngine.Instance.GetFamilyNpcFromId(PledgeMakerNpcId) is { } maker)
        {
            // The array is indexed by the number of the subtype, so it needs one text for each
            // PledgeSubType in the same order.
            return TranslationService.Instance.GetStringArray("challenges_promises_of_the_dead")[(int)PledgeSubtype]
                .Format(maker.FirstName, GetName(PledgeTargetId), GetName(PledgeSecondTargetId));
        }

        var label = ChallengesEngine.GetInstance().PledgeChallengeModels?.GetTemplateModelByPledgeSubtype(PledgeSubtype)?.GetDescription() ?? "";
        return ReplaceName(ReplaceName(label, "{TARGET2}", PledgeSecondTargetId), "{TARGET}", PledgeTargetId);
    }

    /// <summary>
    /// Without a name the token stays in the label.
    /// </summary>
    private static string ReplaceName(string label, string token, string npcId) => GetName(npcId) is { } name ? label.ReplaceName(token, name) : label;

    private static string GetName(string npcId) =>
        string.IsNullOrEmpty(npcId) ? null : VeyrandCharacterEngine.Instance.GetNpcById(npcId)?.GetDisplayName(false, false, false);
}
