/*
 * Joins two kinds of state: the global profile knows which artefacts are unlocked and which one is
 * under research, while a map from character id to inventory belongs to the current game. Init
 * sets the catalogue and registers the engine with the game engine, whose restart, load and save
 * replace or store the map. Research fills the profile; bringing an artefact into a game marks it
 * as used in the save settings and puts it into the player's inventory. At a death the inventory
 * passes to the heir.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Goals;

/// <summary>Legendary objects: researched for the account, brought into a game, carried and inherited.</summary>
public class VeyrandArtefactsEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_INVENTORY = "PREFS_INVENTORY";
    /// <summary>
    /// Progress must be above this, so a secret artefact under research shows itself at 10 and not
    /// at 9.
    /// </summary>
    private const int RevealingProgress = 9;

    private static VeyrandArtefactsEngine instance;

    public VeyrandArtefacts VeyrandArtefacts;

    /// <summary>
    /// Keyed by NpcId. It may be null after loading, so GetNpcInventory and SaveGame put an empty
    /// map in its place.
    /// </summary>
    private Dictionary<string, NpcInventory> mapNpcIdAndInventory = [];

    public static VeyrandArtefactsEngine Instance => instance ??= new VeyrandArtefactsEngine();

    private static VeyrandGlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    public void Init(VeyrandArtefacts artefacts)
    {
        VeyrandArtefacts = artefacts;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => mapNpcIdAndInventory = [];

    public void LoadGameSave() => mapNpcIdAndInventory = LoadData<Dictionary<string, NpcInventory>>(PREFS_INVENTORY);

    public void SaveGame() => SaveData(PREFS_INVENTORY, mapNpcIdAndInventory ??= []);

    public void ImportGameSave(RemoteGameSave gameSave) => mapNpcIdAndInventory = gameSave.MapNpcIdAndInventory ?? [];

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.MapNpcIdAndInventory = mapNpcIdAndInventory;

    public bool HasUnlockedArtefact(string artefactId) => Profile.HasUnlockedArtefact(artefactId);

    public string GetResearchedArtefactId() => Profile.CurrentlyUnlockingArtefactId;

    public int GetResearchedArtefactProgress() => Profile.CurrentUnlockingArtefactProgress;

    /// <summary>
    /// For an unknown id the first test fails, since null is not false, and the profile decides. A
    /// secret artefact needs to be unlocked or under research with enough progress.
    /// </summary>
    public bool IsArtefactRevealed(string artefactId) =>
        VeyrandArtefacts.GetArtefactById(artefactId)?.IsSecret == false || HasUnlockedArtefact(artefactId) ||
        (GetResearchedArtefactId() == artefactId && GetResearchedArtefactProgress() > RevealingProgress);

    /// <summary>
    /// An artefact unlocked for the account can be brought into a game once, until the save
    /// settings no longer name it as in use.
    /// </summary>
    public bool CanUseArtefactInSave(string artefactId) => HasUnlockedArtefact(artefactId) && !GetSaveSettings().IsArtefactInUse(artefactId);

    /// <summary>Adds fragments to the artefact under research, or begins a new one; a complete one is unlocked for every game.</summary>
    public void AddProgressToArtefactSearch(int progress)
    {
        var profile = Profile;
        if (string.IsNullOrEmpty(profile.CurrentlyUnlockingArtefactId))
        {
            // The draw is among artefacts not yet unlocked. When none is left there is nothing to
            // research, and the method ends without saving, as nothing has changed.
            var artefact = VeyrandArtefacts.ListArtefacts.FindAll(candidate => !profile.HasUnlockedArtefact(candidate.Id)).Sample();
            if (artefact == null)
            {
                return;
            }

            profile.StartUnlockingArtefact(artefact.Id);
        }

        // A newly begun artefact gets these fragments at once, so the call that starts the
        // research also counts towards it.
        profile.AddProgressToArtefactSearch(progress);
        var researched = VeyrandArtefacts.GetArtefactById(profile.CurrentlyUnlockingArtefactId);
        // An id that has gone from the catalogue counts as finished, because there is no number of
        // fragments left to compare with.
        if (researched == null || profile.CurrentUnlockingArtefactProgress >= researched.FragmentsRequired)
        {
            profile.UnlockArtefact(profile.CurrentlyUnlockingArtefactId);
        }

        DataContainer.Instance.SaveGlobalPlayerProfile();
    }

    /// <summary>
    /// Ask CanUseArtefactInSave first: this method doesn't check. OnArtefactUsed records the use
    /// that the check looks for.
    /// </summary>
    public void AddArtefactToCurrentSave(VeyrandNpc playerNpc, VeyrandArtefact artefact)
    {
        GetSaveSettings().OnArtefactUsed(artefact.Id);
        AddArtefactToInventory(playerNpc, artefact);
        UnlockAchievement("FD3E56B");
    }

    public void AddArtefactToInventory(VeyrandNpc npc, VeyrandArtefact artefact) => GetNpcInventory(npc.Id, true).AddArtefactToInventory(artefact);

    /// <summary>
    /// With canCreate false, a character without an inventory gives null and the map stays as it
    /// is; with true, an empty inventory is created and kept.
    /// </summary>
    public NpcInventory GetNpcInventory(string npcId, bool canCreate)
    {
        mapNpcIdAndInventory ??= [];
        if (!mapNpcIdAndInventory.TryGetValue(npcId, out var inventory) && canCreate)
        {
            inventory = new NpcInventory { NpcId = npcId };
            mapNpcIdAndInventory[npcId] = inventory;
        }

        return inventory;
    }

    /// <summary>The heir takes what the dead carried; without an heir it is lost.</summary>
    public void OnNpcDeath(VeyrandNpc npc, VeyrandNpc inheritor) => PassArtefacts(npc, inheritor);

    internal void PassArtefacts(VeyrandNpc npc, VeyrandNpc inheritor)
    {
        var inventory = GetNpcInventory(npc.Id, false);
        if (inventory == null)
        {
            return;
        }

        if (inheritor != null)
        {
            // Ids without an entry in the catalogue are left out and so don't reach the heir.
            foreach (var artefact in inventory.ListArtefactIds.Select(VeyrandArtefacts.GetArtefactById).Where(artefact => artefact != null))
            {
                AddArtefactToInventory(inheritor, artefact);
            }
        }

        // Removed with or without an heir, so a second call for the same character finds nothing
        // to pass on.
        mapNpcIdAndInventory.Remove(npc.Id);
    }
}
