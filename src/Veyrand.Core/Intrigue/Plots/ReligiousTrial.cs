using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <summary>A plotter accused before the holy judges: who can be tried, who judges, and whether the accusation holds.</summary>
public static class ReligiousTrial
{
    private const int BaseChance = 10;
    private const int BaseChanceWithHostileJudge = 5;
    private const int ChancePerLearning = 10;

    public static bool IsTrial(VeyrandNpcActivityMetadata activity) => activity.StartTriggerEvent == VeyrandTriggerEvent.TriggerEvent.ReligiousTrialStart;

    public static bool CanBeTried(VeyrandNpc accused, VeyrandNpc accuser) =>
        GetJudge(accuser) != null
        && accused.IsOfAge
        && accused.GetHighestJob()?.Type >= VeyrandNpcJob.JobType.Count
        && accused.CurrentKingdomId == accuser.CurrentKingdomId;

    /// <summary>Rolls the verdict: true when the accuser loses.</summary>
    public static bool RollAcquittal(VeyrandNpc accuser)
    {
        var opinion = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(accuser, GetJudge(accuser), true).RelationshipLevel;
        return (opinion < 0 ? BaseChanceWithHostileJudge : BaseChance) + (ChancePerLearning * accuser.AttributeLearning) < RandomExtension.RollD100();
    }

    /// <summary>What the trial's events name: the judge and the faith.</summary>
    public static Dictionary<string, object> GetEventParameters(VeyrandNpc accuser)
    {
        var driver = VeyrandGameEngine.Instance;
        return new()
        {
            ["{TARGET2}"] = GetJudge(accuser),
            ["{RELIGION}"] = driver.VeyrandReligionMetadatas.GetReligionById(driver.World.GetKingdomById(accuser.CurrentKingdomId).MainReligionId),
        };
    }

    private static VeyrandNpc GetJudge(VeyrandNpc accuser) => VeyrandCharacterEngine.Instance.GetNpcById(accuser.GetAdvisorsCouncil()?.ReligiousAdvisorId);
}
