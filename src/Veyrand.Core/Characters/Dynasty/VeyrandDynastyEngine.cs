/*
 * Founds dynasties, finds the one a character belongs to, and records deaths in it. Membership
 * rests on the family id, which a character shares with his house. Founding takes two steps:
 * CreateDynastyFromNpc builds the house and AddNewDynasty puts it into the stored list. OnNpcDied
 * takes both steps itself when a worthy character other than the player dies without a dynasty.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>Keeps the dynasties: who founds one, who belongs to it, who has died in it.</summary>
public class VeyrandDynastyEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const int MIN_LEGACY_SCORE_CREATE_DYNASTY = 1000;
    /// <summary>
    /// Applied at death in OnNpcDied, and lower than the 1000 points that CanNpcCreateDynasty asks
    /// for.
    /// </summary>
    public const int MIN_LEGACY_SCORE_CREATE_DYNASTY_AI = 600;
    public const string PREFS_NPC_DYNASTIES = "PREFS_NPC_DYNASTIES";

    private static VeyrandDynastyEngine instance;

    private VeyrandDynastyData dynastyData = new();

    public static VeyrandDynastyEngine Instance => instance ??= new VeyrandDynastyEngine();

    public void Init() => RegisterToGameEngine();

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => dynastyData = new VeyrandDynastyData();

    public void LoadGameSave() => dynastyData = LoadData<VeyrandDynastyData>(PREFS_NPC_DYNASTIES) ?? new VeyrandDynastyData();

    public void SaveGame() => SaveData(PREFS_NPC_DYNASTIES, GetDynastyData());

    /// <summary>
    /// A save without dynasties keeps the current list.
    /// </summary>
    public void ImportGameSave(RemoteGameSave gameSave) => dynastyData = gameSave.DynastyData ?? dynastyData;

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.DynastyData = dynastyData;

    public VeyrandDynastyData GetDynastyData() => dynastyData ??= new VeyrandDynastyData();

    public VeyrandDynasty GetDynastyById(string id) => GetDynastyData().GetDynastyById(id);

    public VeyrandDynasty GetNpcDynasty(VeyrandNpc npc) => GetDynastyById(npc.FamilyId);

    /// <summary>
    /// Duke and King form one pattern, so the other conditions apply to both. A character without a
    /// ruling job fails it, and a score of 999 is one short.
    /// </summary>
    public bool CanNpcCreateDynasty(VeyrandNpc npc) =>
        npc.CanRule()
        && npc.GetHighestRulingJob()?.Type is VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King
        && npc.LegacyScore >= MIN_LEGACY_SCORE_CREATE_DYNASTY
        && GetNpcDynasty(npc) == null;

    /// <summary>The dynasty this founder would give its name to; it only exists once it is added.</summary>
    public VeyrandDynasty CreateDynastyFromNpc(IStringProvider stringProvider, VeyrandBlazonMetadatas blazonMetadatas, VeyrandNpc founderNpc)
    {
        // FirstName steps in when Name is empty, so the formatter has a word to work with.
        var baseWord = string.IsNullOrEmpty(founderNpc.Name) ? founderNpc.FirstName : founderNpc.Name;
        if (string.IsNullOrEmpty(founderNpc.FamilyId))
        {
            // The constructor copies this id as the key of the house, so it must exist first. The
            // founder keeps it even if the house is not added afterwards.
            founderNpc.FamilyId = RandomExtension.GenerateShortId();
        }

        var name = stringProvider.GetString("dynasty_name_formatter", baseWord);
        return new VeyrandDynasty(VeyrandGameEngine.Instance.WorldMetadatas, blazonMetadatas, founderNpc, name, GetWorld().GetCurrentYear());
    }

    public void AddNewDynasty(VeyrandNpc npc, VeyrandDynasty selectedDynasty) => GetDynastyData().AddNewDynasty(npc, selectedDynasty);

    /// <summary>
    /// Rank means age here: the earliest year comes first, and houses of the same year keep their
    /// order in the list.
    /// </summary>
    public List<VeyrandDynasty> GetListRankedDynasties() => GetDynastyData().ListDynasties.OrderBy(dynasty => dynasty.FoundationYear).ToList();

    public void OnNpcDied(VeyrandNpc deadNpc, VeyrandNpc newTitleHolder, bool wasNpcPlayer)
    {
        var dynasty = GetNpcDynasty(deadNpc);
        // An existing house gains the dead member and nothing is founded. Otherwise a score of 600
        // or more and the rule check decide, and a dead player gets no house this way.
        if (dynasty != null)
        {
            dynasty.OnMemberDied(deadNpc);
        }
        else if (!wasNpcPlayer && deadNpc.LegacyScore >= MIN_LEGACY_SCORE_CREATE_DYNASTY_AI && deadNpc.CheckForCompleteCanRule())
        {
            // The constructor already lists the founder as a member, so OnMemberDied is not needed
            // for him.
            AddNewDynasty(deadNpc, CreateDynastyFromNpc(TranslationService.Instance, VeyrandGameEngine.Instance.BlazonMetadatas, deadNpc));
            Logger.Log("New dynasty created by " + deadNpc.GetDisplayName(false, false, false));
        }
    }
}
