/*
 * Keeps the catalogue of famous figures and puts a shared engine object in touch with the game
 * engine. Init is the way in: it stores the catalogue and then registers the object. The restart,
 * load, save, import and export hooks have empty bodies, so a change of game leaves the catalogue
 * as it was.
 */
namespace Veyrand.Core;

/// <summary>Brings the famous figures of each year into the world and lets them do their deeds.</summary>
public partial class VeyrandFamousCharacterEngine : VeyrandBaseEngine, IVeyrandEngine
{
    private static VeyrandFamousCharacterEngine instance;

    private VeyrandFamousCharacterMetadatas famousCharacterMetadatas;

    public static VeyrandFamousCharacterEngine Instance => instance ??= new VeyrandFamousCharacterEngine();

    public void Init(VeyrandFamousCharacterMetadatas metadatas)
    {
        // Set before registration, so the catalogue is in place by the time the game engine knows
        // this object.
        famousCharacterMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    /// <summary>
    /// Leaves the catalogue alone, so a new game can go on using what Init supplied.
    /// </summary>
    public void RestartGame()
    {
    }

    public void LoadGameSave()
    {
    }

    public void SaveGame()
    {
    }

    /// <summary>
    /// Takes nothing from the save, which matches ExportToGameSave writing nothing to it.
    /// </summary>
    public void ImportGameSave(RemoteGameSave gameSave)
    {
    }

    public void ExportToGameSave(RemoteGameSave gameSave)
    {
    }

    [OpenBody]
    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
    }

    [OpenBody]
    public void AddFamousCharacterToWorldIfPossible(VeyrandWorld world)
    {
    }

    [OpenBody]
    public void GenerateFamousCharacterInProvince(VeyrandKingdom kingdom, VeyrandProvince spawnProvince, VeyrandFamousCharacterMetadata famousCharacter)
    {
    }

    [OpenBody]
    public bool FamousCharacterTriesToBuildTemple(VeyrandWorld world, VeyrandNpc famousCharacterNpc, VeyrandFamousCharacterMetadata famousCharacterMetadata, VeyrandNpc playerNpc) => false;

    [OpenBody]
    public bool TryToProgressTechnology(VeyrandWorld world, VeyrandNpc famousCharacterNpc, VeyrandFamousCharacterMetadata famousCharacterMetadata, VeyrandNpc playerNpc) => false;

    [OpenBody]
    public bool TryToSaveProvince(VeyrandWorld world, VeyrandNpc famousCharacterNpc, VeyrandFamousCharacterMetadata famousCharacterMetadata, VeyrandNpc playerNpc) => false;
}
