/*
 * Runs one dungeon at a time for the player's company, with the catalogue and the current run held
 * in a shared singleton. Init must come first, then CreateDungeon, because the other operations on
 * a run read currentDungeon. For each step a caller either takes a fight from GetCurrentFight or
 * tries a choice with MakeAttributeCheck; the latter moves the run on by itself, while a fight
 * leaves the step where it is. When the steps are used up, TakeRewards pays out once, and
 * WoundAfterDefeat covers the lost case.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Sends the player and two companions into dungeons; nothing of it is saved.</summary>
public class VeyrandDungeonEngine : VeyrandBaseEngine, IVeyrandEngine
{
    private const int DefeatWound = 12;

    private static VeyrandDungeonEngine instance;

    public static VeyrandDungeonEngine Instance => instance ??= new VeyrandDungeonEngine();

    /// <summary>
    /// Characters and dungeon instances look their metadata up here through Instance, so replacing
    /// it also affects a run already under way.
    /// </summary>
    public VeyrandDungeonMetadatas DungeonMetadatas { get; set; }

    private VeyrandDungeonInstance currentDungeon;

    public void Init(VeyrandDungeonMetadatas metadatas)
    {
        DungeonMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    /// <summary>
    /// Starts the first dungeon of the catalogue, which therefore must not be empty, and replaces
    /// any earlier run, paid or not.
    /// </summary>
    public VeyrandDungeonInstance CreateDungeon(VeyrandNpc playerNpc, VeyrandNpc royalCaptainNpc, VeyrandNpc thirdNpc)
    {
        currentDungeon = new VeyrandDungeonInstance { DungeonMetadataId = DungeonMetadatas.ListDungeons[0].Id };
        AddParticipantToDungeon(playerNpc, currentDungeon);
        AddParticipantToDungeon(royalCaptainNpc, currentDungeon);
        AddParticipantToDungeon(thirdNpc, currentDungeon);
        currentDungeon.StartDungeon();
        return currentDungeon;
    }

    public void AddParticipantToDungeon(VeyrandNpc npc, VeyrandDungeonInstance dungeon)
    {
        // A missing companion is skipped, so those after it move up one place in the list of
        // participants.
        if (npc == null)
        {
            return;
        }

        var profile = new VeyrandDungeonNpcProfile();
        profile.GenerateFromNpc(npc);
        dungeon.AddParticipant(profile);
    }

    /// <summary>
    /// Builds a new fight at every call: the monsters are created afresh at full health, while the
    /// company's profiles are the same objects and keep their wounds from earlier fights. The run
    /// must not be finished, or there is no current step to read.
    /// </summary>
    public VeyrandDungeonFight GetCurrentFight()
    {
        var fight = new VeyrandDungeonFight();
        currentDungeon.ListNpcParticipants.ForEach(fight.AddParticipant);
        foreach (var id in currentDungeon.GetCurrentStep().ListMonstersIds)
        {
            var monster = DungeonMetadatas.GetMonsterById(id);
            // An id that the catalogue lacks costs one monster, not the whole fight.
            if (monster == null)
            {
                Logger.LogError($"Monster with ID {id} not found in dungeon metadata.");
                continue;
            }

            fight.AddParticipant(new VeyrandDungeonMonster(monster));
        }

        // Comes last, because initiative is drawn for the participants present at this moment.
        fight.PrepareFightToStart();
        return fight;
    }

    /// <summary>The best of the company tries it, and whatever comes of it, they go on.</summary>
    public bool MakeAttributeCheck(VeyrandDungeonCheckMetadata choice)
    {
        var isSuccess = GetBestValue(choice.TestType) + RandomExtension.RollD6() >= choice.ScoreToReach;
        // Advances on failure too, so a choice cannot be tried twice on the same step.
        currentDungeon.AdvanceToNextStep();
        return isSuccess;
    }

    /// <summary>On how many sides of the die the check succeeds, from 0 to 6.</summary>
    public int GetChancesInSix(VeyrandDungeonCheckMetadata choice) => Math.Clamp(7 + GetBestValue(choice.TestType) - choice.ScoreToReach, 0, 6);

    /// <summary>Gives the player what the finished run is worth, once; answers what that was.</summary>
    public List<VeyrandTriggerEvent.ChoiceReward> TakeRewards(VeyrandNpc playerNpc)
    {
        // The pattern fails for a missing run as well as for one already paid, so IsFinished is
        // asked only when there is a run.
        if (currentDungeon is not { HasPaid: false } || !currentDungeon.IsFinished())
        {
            return [];
        }

        // Marked before the rewards are applied, so a failure or a second call in the middle
        // cannot pay twice.
        currentDungeon.HasPaid = true;
        // A new list keeps the caller from changing the catalogue's list, though the reward
        // objects in it are shared.
        List<VeyrandTriggerEvent.ChoiceReward> rewards = [.. currentDungeon.GetMetadata().ListRewards];
        rewards.ForEach(reward => VeyrandEventDirectorEngine.Instance.ApplyEventReward(null, null, reward, playerNpc, null, null));
        return rewards;
    }

    /// <summary>Being pulled out hurts, but nobody dies of it; answers the health it has cost.</summary>
    public int WoundAfterDefeat(VeyrandNpc playerNpc)
    {
        // At least 1 health is left: 30 loses 12, 8 loses 7, and 1 or less loses nothing.
        var wound = Math.Clamp(playerNpc.Health - 1, 0, DefeatWound);
        playerNpc.ChangeHealth(-wound, VeyrandNpc.HealthDecreaseCause.Generic);
        return wound;
    }

    /// <summary>
    /// Takes the highest value of the tested attribute among the participants, fallen ones
    /// included. The appended 0 lets Max work on an empty company, where it would otherwise throw.
    /// </summary>
    private int GetBestValue(VeyrandDungeonCheckMetadata.ChoiceTestType type) => currentDungeon.ListNpcParticipants
        .Select(profile => type switch
        {
            VeyrandDungeonCheckMetadata.ChoiceTestType.Strength => profile.Strength,
            VeyrandDungeonCheckMetadata.ChoiceTestType.Dexterity => profile.Dexterity,
            VeyrandDungeonCheckMetadata.ChoiceTestType.Constitution => profile.Constitution,
            VeyrandDungeonCheckMetadata.ChoiceTestType.Intelligence => profile.Intelligence,
            VeyrandDungeonCheckMetadata.ChoiceTestType.Charisma => profile.Charisma,
            _ => 0,
        })
        .Append(0)
        .Max();
}
