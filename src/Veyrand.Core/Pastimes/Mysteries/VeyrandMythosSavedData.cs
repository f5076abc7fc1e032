/*
 * Stores the one current investigation as separate fields and the finished ones as a list. The
 * current id decides whether the other fields mean anything.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The investigation under way and those that are finished.</summary>
[Stored]
public class VeyrandMythosSavedData
{
    public string CurrentGreatOldOneId { get; set; }

    public int CurrentProgress { get; set; }

    /// <summary>
    /// An absolute day index, compared with the current day only while progress is 0.
    /// </summary>
    public int DayOfCurrentUnlock { get; set; }

    public string NpcTargetId { get; set; }

    public List<VeyrandMythosFinishedOldOneData> listFinishedOldOnes = [];

    /// <summary>
    /// Null and empty both count as none, so clearing the id is enough to end an investigation.
    /// </summary>
    public bool IsCurrentlyInvestigating => !string.IsNullOrEmpty(CurrentGreatOldOneId);

    /// <summary>A finished investigation and who finished it.</summary>
    public class VeyrandMythosFinishedOldOneData
    {
        public string FinishedOldOneId;
        public int DayFinished;
        public string NpcFinishedId;
        public string NpcFinishedFirstName;
        public string NpcFinishedLastName;

        public string GetNpcName() => NpcFinishedFirstName;
    }
}
