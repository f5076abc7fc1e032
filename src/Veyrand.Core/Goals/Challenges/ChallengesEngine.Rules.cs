using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using ChallengeType = Veyrand.Core.Goals.ChallengeModel.ChallengeType;

namespace Veyrand.Core.Goals;

/// <summary>How challenges are drawn, counted and paid.</summary>
public partial class ChallengesEngine
{
    private const double WeekDurationTs = 7.0 * DAY_DURATION_TS;
    private const int WeeklyChallengesToGenerate = 2;

    /// <summary>Lets expired challenges go and draws new ones once a day of real time; true when anything changed.</summary>
    public bool UpdateChallenges()
    {
        var now = GetCurrentTimestamp();
        var hasChanged = ListCrossSavesChallenges.RemoveAll(challenge => challenge.IsExpired(now)) > 0;

        // A clock that was ahead and has been put right must not stop the challenges until it is ahead again.
        if (Math.Abs(now - Profile.LastDailyChallengesGen) > DAY_DURATION_TS)
        {
            GenerateDailyChallenges();
            hasChanged = true;
        }

        if (hasChanged)
        {
            SaveChallengesAndProfile();
        }

        return hasChanged;
    }

    public void GenerateDailyChallenges()
    {
        GenerateChallenges(model => model.IsDaily && model.Type > ChallengeType.VICTORIA, GetDailyChallengesToGenerateCount(), true);
        Profile.OnDailyChallengesGenerated(GetDailyChallengesToGenerateCount(), GetCurrentTimestamp());
        Logger.Log("Daily challenges generated: " + GetDailyChallengesToGenerateCount());
        BackendService.Instance.SendEvent("EVENT_NEW_CHALLENGES");
    }

    public void GenerateWeeklyChallenges() =>
        GenerateChallenges(model => model.IsWeekly && model.Type != ChallengeType.CHALLENGE_ACCOMPLISHED, WeeklyChallengesToGenerate, false);

    public void ResetChallenges()
    {
        ListChallenges.Clear();
        ListCrossSavesChallenges.Clear();
        GenerateDailyChallenges();
        GenerateWeeklyChallenges();
        SaveChallengesAndProfile();
    }

    public void GenerateDailyChallengeFromBounty(ChallengeModel model)
    {
        GenerateChallengeFromModel(model, true, 0);
        SaveChallenges();
    }

    /// <summary>Makes a challenge from its recipe and puts it into its list; a target of 0 is drawn.</summary>
    public Challenge GenerateChallengeFromModel(ChallengeModel model, bool isDaily, int x)
    {
        if (x == 0)
        {
            x = (int)RandomExtension.NextDouble(model.XMinValue, model.XMaxValue);
        }

        var isStarter = model.Type == ChallengeType.STARTER;
        var challenge = new Challenge
        {
            Id = RandomExtension.GenerateId(),
            ModelTemplateId = model.Id,
            Title = model.GetTitle(),
            Description = model.Describe(x),
            Hint = model.GetHint(),
            Type = model.Type,
            IsDaily = isDaily,
            IsWeekly = !isDaily && !isStarter,
            IsStarter = isStarter,
            ValueToAchieve = x,
            RewardValue = model.GetReward(x),
            StarterId = model.StarterId,
            EndChallengeTs = GetCurrentTimestamp() + (isDaily ? DAY_DURATION_TS : WeekDurationTs),
        };
        switch (model.Type)
        {
            case ChallengeType.STARTER:
                challenge.StarterType = model.StarterType;
                if (IsLearntAlready(model.StarterType))
                {
                    challenge.State = Challenge.ChallengeState.WAITING;
                }

                break;
            case ChallengeType.PLEDGE:
                challenge.PledgeSubtype = model.PledgeSubtype;
                break;
            case ChallengeType.VICTORIA:
                challenge.Subtype = model.Subtype;
                break;
        }

        var list = model.Type == ChallengeType.PLEDGE ? listPledges : model.IsSaveSpecific() ? ListChallenges : ListCrossSavesChallenges;
        list.Add(challenge);
        return challenge;
    }

    public int GetDailyChallengesToGenerateCount() => CHALLENGES_TO_GENERATE;

    /// <summary>Begins the tutorial's steps from the first one.</summary>
    public void InitFirstStarterChallenge()
    {
        ListChallenges.RemoveAll(challenge => challenge.IsStarter);
        if (StarterChallengeModels.ListChallengeModels.FirstOrDefault() is { } first)
        {
            GenerateChallengeFromModel(first, false, 0);
        }

        SaveChallenges();
    }

    public void InitVictoriaChallenges() => VictoriaChallengeModels.ListChallengeModels.ForEach(model => GenerateChallengeFromModel(model, false, 0));

    public void AddProgressToChallengesOfType(ChallengeType type, float progress, bool shouldSave, string playerId = null)
    {
        foreach (var challenge in FindRunning(type).Where(challenge => challenge.PlayerId == null || challenge.PlayerId == playerId))
        {
            challenge.AddProgress(progress);
        }

        if (shouldSave)
        {
            SaveChallenges();
        }
    }

    public void SetProgressToChallengesOfType(ChallengeType type, float progress, bool shouldSave)
    {
        FindRunning(type).ForEach(challenge => challenge.SetProgress(progress));
        if (shouldSave)
        {
            SaveChallenges();
        }
    }

    /// <summary>The player has done what a step of the tutorial asks for.</summary>
    public void AccomplishStarterChallenge(ChallengeModel.StarterChallengeType starterType)
    {
        if (IsTutorialInProgress())
        {
            Accomplish(ListChallenges.Find(challenge => IsStarter(challenge, starterType)));
        }
    }

    /// <summary>The player has tried one of the game's features.</summary>
    public void AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType subType, bool shouldSave)
    {
        Accomplish(ListChallenges.Find(challenge => challenge.Type == ChallengeType.VICTORIA && challenge.Subtype == subType));
        if (shouldSave)
        {
            SaveChallenges();
        }
    }

    /// <summary>The player claims an achieved challenge: the next step of the tutorial, or premium currency.</summary>
    public void FinishChallenge(Challenge challenge)
    {
        challenge.State = Challenge.ChallengeState.COMPLETED;
        if (!(ListChallenges.Remove(challenge) | ListCrossSavesChallenges.Remove(challenge)))
        {
            return;
        }

        if (challenge.Type == ChallengeType.STARTER)
        {
            ContinueTutorial(challenge);
        }

        if (!challenge.IsTutorialType())
        {
            Profile.AddPremiumCurrency(challenge.RewardValue, "generic");
        }

        SaveChallengesAndProfile();
    }

    private static VeyrandGlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    private static void Accomplish(Challenge challenge)
    {
        if (challenge != null && IsInProgress(challenge))
        {
            challenge.State = Challenge.ChallengeState.WAITING;
        }
    }

    /// <summary>What takes months and much gold is not asked for a second time.</summary>
    private bool IsLearntAlready(ChallengeModel.StarterChallengeType lesson) => lesson switch
    {
        ChallengeModel.StarterChallengeType.WAR => GetPlayerNpc()?.IsInWar == true,
        ChallengeModel.StarterChallengeType.CASUS_BELLI =>
            GetPlayerNpc() is { } player && (player.IsInWar || player.ListCasusBelli.Exists(claim => claim.IsFinished)),
        _ => false,
    };

    private void ContinueTutorial(Challenge challenge)
    {
        var model = StarterChallengeModels.GetTemplateModelById(challenge.ModelTemplateId)
            ?? StarterChallengeModels.ListChallengeModels.Find(candidate => candidate.StarterType == challenge.StarterType);
        if (model == null)
        {
            return;
        }

        foreach (var next in model.UnlockedChallengeId.Select(id => StarterChallengeModels.ListChallengeModels.Find(candidate => candidate.StarterId == id)))
        {
            if (next != null)
            {
                GenerateChallengeFromModel(next, false, 0);
            }
        }

        GetSaveSettings().OnTutorialStepCompleted(model.IsEndOfTutorial, model.IsEndOfTutorial ? -1 : model.StarterId);
        if (model.IsEndOfTutorial)
        {
            InitVictoriaChallenges();
        }

        VeyrandGameEngine.Instance.SaveSaveSettings();
    }

    private void GenerateChallenges(Predicate<ChallengeModel> isCandidate, int count, bool isDaily)
    {
        var models = ChallengeModels.ListChallengeModels.FindAll(isCandidate);
        models.Shuffle();
        models.Take(count).ToList().ForEach(model => GenerateChallengeFromModel(model, isDaily, 0));
    }

    private List<Challenge> FindRunning(ChallengeType type)
    {
        var now = GetCurrentTimestamp();
        return ListCrossSavesChallenges.FindAll(challenge => challenge.Type == type && IsInProgress(challenge) && !challenge.IsExpired(now));
    }

    /// <summary>The reward and the claimed challenge change together, so that neither is lost nor paid twice.</summary>
    private void SaveChallengesAndProfile()
    {
        using var batch = DataContainer.Instance.DataSaver.BeginBatch(false);
        SaveChallenges();
        DataContainer.Instance.SaveGlobalPlayerProfile();
        DataSaver.ReportFailure(batch.Commit(), DataSaver.ChangeLost);
    }
}
