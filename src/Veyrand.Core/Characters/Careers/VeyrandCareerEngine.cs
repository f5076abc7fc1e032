/*
 * Holds the career record of the current player character, and saves, loads and replaces it.
 * Callers reach it through GetCareerData, which starts a new record when none is held or when the
 * held one belongs to somebody else; the cook and advisor methods build on that. Init has to
 * supply the catalogue before careers can be listed. Taking up a career changes the character
 * himself, not this record.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>The player's career and his post as advisor to the king.</summary>
public partial class VeyrandCareerEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_CAREER = "PREFS_CAREER";

    private static VeyrandCareerEngine instance;

    private VeyrandCareerData careerData;

    public static VeyrandCareerEngine Instance => instance ??= new VeyrandCareerEngine();

    public VeyrandCareerMetadatas CareerMetadatas { get; private set; }

    public void Init(VeyrandCareerMetadatas metadatas)
    {
        CareerMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    /// <summary>
    /// Null is enough for a reset, because the next GetCareerData call builds a new record.
    /// </summary>
    public void RestartGame() => careerData = null;

    public void LoadGameSave() => careerData = LoadData<VeyrandCareerData>(PREFS_CAREER);

    public void SaveGame() => SaveData(PREFS_CAREER, careerData);

    public void ImportGameSave(RemoteGameSave gameSave) => careerData = gameSave.CareerData;

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.CareerData = careerData;

    /// <summary>Everybody begins a career of his own.</summary>
    internal void OnPlayerChanged() => careerData = null;

    public void OnDayPassed(int currentDay, int dayOfYear, VeyrandNpc playerNpc)
    {
        // Checks the post on days that divide by 7, such as 7, 14 and 21, so a lapsed post can
        // last some days unless something else runs the check.
        if (dayOfYear % 7 == 0 && playerNpc != null)
        {
            CheckIntegrityOfAdvisorToKingCareer(playerNpc);
        }
    }

    /// <summary>The career record of this player character; an heir starts afresh.</summary>
    public VeyrandCareerData GetCareerData(VeyrandNpc playerNpc)
    {
        // Another id replaces the held record, and the advisor post and learned meals go with it.
        // Pass the player's own character: asking for somebody else would discard the player's
        // record.
        if (careerData == null || careerData.NpcId != playerNpc.Id)
        {
            careerData = new VeyrandCareerData(playerNpc.Id);
        }

        return careerData;
    }

    public VeyrandCareerChef GetCareerChef(VeyrandNpc playerNpc) => GetCareerData(playerNpc).GetCareerChef();

    public void OnChefMealLearned(VeyrandNpc playerNpc, string mealId) => GetCareerChef(playerNpc).OnMealLearned(mealId);

    public bool HasChefLearnedMeal(VeyrandNpc playerNpc, string mealId) => GetCareerChef(playerNpc).HasLearnedMeal(mealId);

    /// <summary>
    /// Sorts by displayed name under the current culture, so the order can change with the
    /// language. The result is a new list that callers may alter without touching the catalogue.
    /// </summary>
    public List<VeyrandCareerMetadata> GetListAvailableCareers() => CareerMetadatas.ListCareerMetadatas
        .Where(career => career.IsEnabled)
        .OrderBy(career => career.GetName(), StringComparer.CurrentCulture)
        .ToList();

    /// <summary>
    /// A Courtisan qualifies whether ruling or not, a Count provided that he does not rule; a
    /// character without a job does not.
    /// </summary>
    public bool CanHaveCareer(VeyrandNpc npc)
    {
        var job = npc.GetHighestJob();
        return npc.IsOfAge
            && job != null
            && (job.Type == VeyrandNpcJob.JobType.Courtisan || (job.Type == VeyrandNpcJob.JobType.Count && !npc.IsRuling()));
    }

    /// <summary>
    /// Takes the price and sets the career without asking CanHaveCareer, so eligibility has to be
    /// settled before the call.
    /// </summary>
    public void StartNewCareer(VeyrandNpc playerNpc, VeyrandCareerMetadata career)
    {
        // The amount is signed: a price of 200 goes in as -200.
        playerNpc.ChangeGold(-career.StartingPrice, "career_start");
        playerNpc.StartNewCareer(career.Type);
        if (career.ShouldGenerateAnAssistant)
        {
            var kingdom = GetWorld().GetKingdomById(playerNpc.CurrentKingdomId);
            var assistant = VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, playerNpc, Npc.GENDER_MALE);
            assistant.Age = RandomExtension.NextInt(20, 32);
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                playerNpc, assistant, true, 50, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }
    }

    /// <summary>What the player's own career multiplies a gold reward by.</summary>
    public float GetNpcCareerGoldFactor(VeyrandNpc npc, VeyrandNpc.CareerType careerType)
    {
        // A factor of 1 leaves the reward as it is. The career's own factor needs the living
        // player, in this very career and still eligible, so a Count who comes to rule loses it.
        if (npc == null || npc.IsDead || !npc.IsPlayer || npc.CurrentCareerType != careerType || !CanHaveCareer(npc))
        {
            return 1f;
        }

        // A missing catalogue or an unlisted career type also ends in 1.
        return CareerMetadatas?.GetCareerByType(careerType)?.GoldFactor ?? 1f;
    }

    public bool IsAdvisorToKing(VeyrandNpc playerNpc, bool shouldCheckIntegrity)
    {
        // With true, the question can itself end the post, with its notice or event, before the
        // answer is read.
        if (shouldCheckIntegrity)
        {
            CheckIntegrityOfAdvisorToKingCareer(playerNpc);
        }

        return GetCareerData(playerNpc).IsAdvisorToKing;
    }

    public VeyrandAdvisorsCouncil.AdvisorType GetAdvisorToKingType(VeyrandNpc playerNpc) => GetCareerData(playerNpc).AdvisorToKingType;
}
