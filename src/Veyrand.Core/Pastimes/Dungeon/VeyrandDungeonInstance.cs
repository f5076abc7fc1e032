/*
 * Tracks one run: who takes part, which step they are on and whether it has been paid. The dungeon
 * itself is held by id and looked up in the engine's catalogue at each call, so an id unknown
 * there makes the step methods throw.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>One descent into a dungeon.</summary>
public class VeyrandDungeonInstance
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string DungeonMetadataId { get; set; }

    public List<VeyrandDungeonNpcProfile> ListNpcParticipants = [];

    public int CurrentStepIndex { get; set; }

    public bool HasPaid { get; set; }

    public void StartDungeon() => CurrentStepIndex = 0;

    public void AdvanceToNextStep() => CurrentStepIndex++;

    public VeyrandDungeonMetadata GetMetadata() => VeyrandDungeonEngine.Instance.DungeonMetadatas.GetDungeonById(DungeonMetadataId);

    /// <summary>
    /// With three steps the valid indexes are 0 to 2; at 3 IsFinished is true and this throws, so
    /// ask IsFinished first.
    /// </summary>
    public VeyrandDungeonMetadata.DungeonStep GetCurrentStep() => GetMetadata().ListSteps[CurrentStepIndex];

    public bool IsFinished() => CurrentStepIndex >= GetMetadata().ListSteps.Count;

    public void AddParticipant(VeyrandDungeonNpcProfile npcProfile) => ListNpcParticipants.Add(npcProfile);

    /// <summary>
    /// Goes by position in the list, not by role, and gives null when the company is smaller.
    /// </summary>
    public VeyrandDungeonNpcProfile GetSecondNpc() => ListNpcParticipants.ElementAtOrDefault(1);

    public VeyrandDungeonNpcProfile GetThirdNpc() => ListNpcParticipants.ElementAtOrDefault(2);
}
