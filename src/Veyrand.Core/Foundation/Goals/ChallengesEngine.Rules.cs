/*
 * Gathers the engine's operations on daily, weekly, starter and Victoria challenges, apart from
 * the pledges, which share the same partial class. The alias above the namespace shortens the
 * nested ChallengeModel.ChallengeType in the signatures that take a type of challenge.
 */
using ChallengeType = Veyrand.Core.ChallengeModel.ChallengeType;

namespace Veyrand.Core;

/// <summary>How challenges are drawn, counted and paid.</summary>
public partial class ChallengesEngine
{
    [OpenBody]
    public bool UpdateChallenges() => false;

    [OpenBody]
    public void GenerateDailyChallenges()
    {
    }

    [OpenBody]
    public void GenerateWeeklyChallenges()
    {
    }

    [OpenBody]
    public void ResetChallenges() => throw new NotImplementedException();

    [OpenBody]
    public void GenerateDailyChallengeFromBounty(ChallengeModel model) => throw new NotImplementedException();

    [OpenBody]
    public Challenge GenerateChallengeFromModel(ChallengeModel model, bool isDaily, int x) => throw new NotImplementedException();

    /// <summary>
    /// Answers with CHALLENGES_TO_GENERATE as it stands, without subtracting daily challenges that
    /// already exist, so a caller that only wants to fill up has to count those itself.
    /// </summary>
    public int GetDailyChallengesToGenerateCount() => CHALLENGES_TO_GENERATE;

    [OpenBody]
    public void InitFirstStarterChallenge()
    {
    }

    [OpenBody]
    public void InitVictoriaChallenges()
    {
    }

    [OpenBody]
    public void AddProgressToChallengesOfType(ChallengeType type, float progress, bool shouldSave, string playerId = null)
    {
    }

    [OpenBody]
    public void SetProgressToChallengesOfType(ChallengeType type, float progress, bool shouldSave)
    {
    }

    [OpenBody]
    public void AccomplishStarterChallenge(ChallengeModel.StarterChallengeType starterType)
    {
    }

    [OpenBody]
    public void AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType subType, bool shouldSave)
    {
    }

    [OpenBody]
    public void FinishChallenge(Challenge challenge) => throw new NotImplementedException();
}
