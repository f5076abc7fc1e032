/*
 * Keeps the count of one soldier type and two separate weekly countdowns. Recruiting is set by
 * StartIncreasingCount and adds one soldier when OnWeekPassed reaches 0. Training is set by
 * StartTrainingWithTemplate and runs down in AdvanceTrainingProgress, which only reports the end:
 * the caller must then call FinishTraining, or the unit reports it again a week later. Both can
 * run at the same time.
 */
namespace Veyrand.Core.War;

/// <summary>The soldiers of one kind in a king's standing army, with their recruiting and training.</summary>
public class VeyrandArmyUnit
{
    /// <summary>The four kinds of soldiers of a royal army.</summary>
    public enum UnitType
    {
        Infantry = 0,
        Archer = 1,
        Cavalry = 2,
        Siege = 3,
    }

    /// <summary>Ten soldiers make one unit in a battle.</summary>
    public const int SoldiersInUnit = 10;

    public UnitType Type;

    public string UnitMetadataId { get; set; }

    /// <summary>Single soldiers.</summary>
    public int Count;

    public int FormationWeeksRemaining { get; set; }

    public int FormationTotalWeekTraining { get; set; }

    public bool IsTrainingWithTemplate { get; set; }

    public int TrainingWeeksRemaining { get; set; }

    public int TrainingTotalWeekTraining { get; set; }

    public string TrainingTemplateId { get; set; }

    public bool WasTrainingInterrupted { get; set; }

    public int TrainingProvinceMapId { get; set; }

    public bool IsInFormation => FormationWeeksRemaining > 0;

    public int FormationProgressAsPercentage => GetProgress(FormationTotalWeekTraining, FormationWeeksRemaining);

    public int TrainingProgressAsPercentage => GetProgress(TrainingTotalWeekTraining, TrainingWeeksRemaining);

    public VeyrandArmyUnitMetadata GetMetadata() => VeyrandZizedEngine.Instance.VeyrandZizedMetadatas?.GetArmyUnitMetadataById(UnitMetadataId, Type);

    /// <summary>
    /// Multiplies before the whole-number division, so 15 soldiers with a factor of 2 give 3, not
    /// 2. Without metadata the factor is 1.
    /// </summary>
    public int GetPower() => (GetMetadata()?.ArmySizeFactor ?? 1) * Count / SoldiersInUnit;

    /// <summary>One week of recruiting; true when the recruit joined.</summary>
    public bool OnWeekPassed()
    {
        if (FormationWeeksRemaining < 1)
        {
            return false;
        }

        // With 2 weeks left, the first call leaves 1 and returns false; the second reaches 0, adds
        // the soldier and returns true.
        FormationWeeksRemaining--;
        if (FormationWeeksRemaining > 0)
        {
            return false;
        }

        Count++;
        return true;
    }

    /// <summary>One week of training; true when the training is over.</summary>
    public bool AdvanceTrainingProgress()
    {
        if (!IsTrainingWithTemplate)
        {
            return false;
        }

        TrainingWeeksRemaining--;
        return TrainingWeeksRemaining < 1;
    }

    public void StartTrainingWithTemplate(VeyrandArmyTrainingTemplate template, int provinceId)
    {
        IsTrainingWithTemplate = true;
        TrainingTemplateId = template.Id;
        TrainingProvinceMapId = provinceId;
        TrainingWeeksRemaining = template.DurationInWeeks;
        TrainingTotalWeekTraining = template.DurationInWeeks;
    }

    public void CancelTraining() => FinishTraining();

    /// <summary>
    /// Clears the template id, province and interruption mark, so rewards must be worked out before
    /// this call. CancelTraining uses it too, which is why a cancelled training pays nothing.
    /// </summary>
    public void FinishTraining()
    {
        if (!IsTrainingWithTemplate)
        {
            return;
        }

        TrainingTemplateId = null;
        IsTrainingWithTemplate = false;
        TrainingWeeksRemaining = 0;
        TrainingTotalWeekTraining = 0;
        WasTrainingInterrupted = false;
        TrainingProvinceMapId = -1;
    }

    public void EntersWar()
    {
        // The countdown is left as it is; the mark only selects TpRewardIfInterrupted when a field
        // training ends.
        if (IsTrainingWithTemplate)
        {
            WasTrainingInterrupted = true;
        }
    }

    /// <summary>
    /// Not repeatable: a second call would multiply again, so VeyrandArmy guards it with
    /// IsUsingNewArmyModel.
    /// </summary>
    public void MigrateToNewArmyModel() => Count *= 10;

    public void DecreaseCount()
    {
        if (Count > 0)
        {
            Count--;
        }
    }

    public void DecreaseCount(int penalty)
    {
        // All or nothing: a penalty of 8 against 5 soldiers takes none.
        if (Count - penalty >= 0)
        {
            Count -= penalty;
        }
    }

    public void ForceIncreasingCount(int countBonus) => Count += countBonus;

    public void StartIncreasingCount(int duration)
    {
        FormationWeeksRemaining = duration;
        if (duration > 0)
        {
            FormationTotalWeekTraining = duration;
        }
    }

    public void SetUnitMetadataId(VeyrandArmyUnitMetadata metadata) => UnitMetadataId = metadata.Id;

    /// <summary>
    /// A total of 8 weeks with 6 remaining gives 25; a total below 1 gives 0 and avoids dividing by
    /// zero.
    /// </summary>
    private static int GetProgress(int total, int remaining) => total < 1 ? 0 : (int)((float)(total - remaining) / total * 100f);
}
