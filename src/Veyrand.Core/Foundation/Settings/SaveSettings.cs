/*
 * Keeps one game's rule switches, its tutorial progress and three lists of ids: artefacts in use,
 * legends in use and favourite characters. The switches are plain settable values, while the
 * methods cover the changes that follow a rule. The tutorial runs from StartTutorial through
 * repeated calls of OnTutorialStepCompleted, and both report to analytics when a sender is there.
 * The lists may be null when they are read, so each way in first puts an empty list in the place
 * of null.
 */
namespace Veyrand.Core.Foundation;

/// <summary>The rules and choices of one game: difficulty, tutorial, rule switches and the player's favourites.</summary>
[Stored]
public class SaveSettings
{
    public bool IsAutoSaveEnabled { get; set; } = true;

    public MapLayer CurrentMapLayer { get; set; }

    public bool IsMapExcludingOtherKingdoms { get; set; }

    public bool IsDisplayingRevoltNotifications { get; set; }

    public bool HasEnabledGodMode { get; set; }

    public bool HasGodModeBeenEnabledBefore { get; set; }

    public bool IsIronManMode { get; set; }

    public bool AreRandomEventsDisabled { get; set; }

    public bool IsRivalryEnabled { get; set; }

    public bool HasStartedTutorial { get; set; }

    public bool HasCompletedTutorial { get; set; }

    /// <summary>
    /// Stays at -1 until StartTutorial sets it to 0.
    /// </summary>
    public int CurrentTutorialStep { get; set; } = -1;

    public bool CanWomenRule { get; set; }

    public bool IsReligionEnabled { get; set; } = true;

    public bool AreDisastersEnabled { get; set; } = true;

    public bool IsUsingTradeV2 { get; set; } = true;

    public bool IsWarAttritionEnabled { get; set; }

    public bool IsUsingWarDuelsV2 { get; set; }

    public bool IsUsingCourtshipV2 { get; set; } = true;

    public bool IsBattlesV2 { get; set; }

    public bool IsUsingContinuousCasusBellis { get; set; }

    public bool IsHeroicWarGenerals { get; set; }

    public bool IsReducingEventsFrequency { get; set; }

    public bool IsPeacefulMode { get; set; }

    public bool IsSandboxModeEnabled { get; set; }

    public bool HasSelectedCharacterInSandboxMode { get; set; }

    public bool HasMonsters { get; set; }

    public bool IsOnlyOneRulerAllowedDead { get; set; }

    public bool IsGodModePreventingAllPlots { get; set; }

    public bool HasPlotExtraProtection { get; set; }

    public bool ShouldKeepRelationshipLogs { get; set; }

    public SaveDifficulty Difficulty { get; set; }

    public bool IsEasyIndependenceEnabled { get; set; }

    private List<string> listArtefactsInUse = [];
    private List<string> listLegendsInUse = [];
    private List<string> listFavoriteNpcs = [];

    /// <summary>
    /// Regular is zero and so the starting value of Difficulty. The numbers do not run from mild to
    /// hard, since RelaxMode and Easy stand above Regular: compare by name, not by size.
    /// </summary>
    public enum SaveDifficulty
    {
        Regular = 0,
        RelaxMode = 1,
        Easy = 2,
        Hard = 3,
        VeryHard = 4,
        Insane = 5,
    }

    public enum MapLayer
    {
        Kingdom = 0,
        ProvinceLordRelationship = 1,
        Revolt = 2,
        EconomicDevelopment = 3,
        DefenseDevelopment = 4,
        MilitaryDevelopment = 5,
        LearningDevelopment = 6,
        ImprovableRelationships = 7,
        Religion = 8,
        GuildDevelopment = 9,
        RareResources = 10,
    }

    /// <summary>
    /// Counts god mode that is on now as well as the stored mark of earlier use; once it is
    /// switched off, only the mark keeps this true.
    /// </summary>
    public bool HasUsedGodModeBefore => HasEnabledGodMode || HasGodModeBeenEnabledBefore;

    /// <summary>False when the player alone decides what is saved.</summary>
    public bool IsSavingItself => IsAutoSaveEnabled || IsIronManMode;

    public bool IsTutorialInProgress => HasStartedTutorial && !HasCompletedTutorial;

    /// <summary>
    /// Also serves as a restart: a completed tutorial goes back to step 0 and counts as in progress
    /// again, because the completion mark is cleared.
    /// </summary>
    public void StartTutorial()
    {
        CurrentTutorialStep = 0;
        HasStartedTutorial = true;
        HasCompletedTutorial = false;
        DataContainer.Instance.AnalyticsSender?.OnTutorialStarted();
    }

    public void OnTutorialStepCompleted(bool isFinished, int starterChallengeId)
    {
        if (isFinished)
        {
            HasCompletedTutorial = true;
            DataContainer.Instance.AnalyticsSender?.OnTutorialCompleted();
        }
        else
        {
            // Counted up before it is reported: completing the first step moves 0 to 1, and
            // analytics is told 1. The finishing step takes the other branch and leaves the number
            // as it is.
            CurrentTutorialStep++;
            DataContainer.Instance.AnalyticsSender?.OnTutorialStepFinished(CurrentTutorialStep, starterChallengeId);
        }
    }

    public void EnableReligion() => IsReligionEnabled = true;

    public void OnOnlyRulerDead() => IsOnlyOneRulerAllowedDead = true;

    public bool IsArtefactInUse(string artefactId) => (listArtefactsInUse ??= []).Contains(artefactId);

    public void OnArtefactUsed(string id) => AddOnce(listArtefactsInUse ??= [], id);

    public bool IsLegendInUse(string id) => (listLegendsInUse ??= []).Contains(id);

    public void OnLegendUsed(string id) => AddOnce(listLegendsInUse ??= [], id);

    /// <summary>
    /// Hands out the list itself, so what a caller changes in it changes the favourites.
    /// </summary>
    public List<string> GetListFavoriteNpcs() => listFavoriteNpcs ??= [];

    public void ToggleFavoriteNpc(string npcId)
    {
        // Remove answers false when the id was not in the list, which is the case for adding it.
        // The getter has already replaced a null list, so the field can be used directly below.
        if (!GetListFavoriteNpcs().Remove(npcId))
        {
            listFavoriteNpcs.Add(npcId);
        }
    }

    public bool IsNpcFavorite(string npcId) => GetListFavoriteNpcs().Contains(npcId);

    /// <summary>
    /// Using the same artefact or legend again leaves its list unchanged.
    /// </summary>
    private static void AddOnce(List<string> list, string id)
    {
        if (!list.Contains(id))
        {
            list.Add(id);
        }
    }
}
