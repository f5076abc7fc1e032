/*
 * Keeps the progress of one monument through its building steps, counted in days but moved on by
 * weeks. StartBuildingStep sets the countdown, OnWeekPassed lowers it, and once IsStepFinished
 * holds, OnStepFinished closes the step. Nothing here starts the following step: the caller does
 * so with its length in days.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>A monument that stands or grows in a county.</summary>
public class VeyrandMonumentCountyData
{
    public string Id { get; set; }

    public string MetadataId { get; set; }

    public int CurrentStep { get; set; }

    public int TotalDaysInCurrentStep { get; set; }

    public int DaysBeforeEndOfCurrentStep { get; set; }

    public bool IsFinished { get; set; }

    public bool IsCurrentlyBuildingStep { get; set; }

    public int DayOfEndOfConstruction { get; set; }

    public string InitialBuilderNpcId { get; set; }

    /// <summary>The builder, or who goes on as the player after him. Older games name the builder only.</summary>
    public string OwnerNpcId { get; set; }

    public string TargetNpcId { get; set; }

    public string TargetNpcTitle { get; set; }

    public string TargetNpcName { get; set; }

    public VeyrandMonumentCountyData()
    {
        Id = RandomExtension.GenerateShortId();
    }

    public VeyrandMonumentCountyData(VeyrandNpc builderNpc, VeyrandMonumentMetadata metadata, VeyrandKingdom kingdom, VeyrandKingHistory dedicatedNpc)
        : this()
    {
        MetadataId = metadata.Id;
        InitialBuilderNpcId = OwnerNpcId = builderNpc.Id;
        StartBuildingStep(metadata.TimesPerStep[0]);
        if (dedicatedNpc != null)
        {
            // Title and name are stored as text at the founding, so GetTargetName needs no lookup
            // of the person later.
            TargetNpcId = dedicatedNpc.NpcId;
            TargetNpcTitle = dedicatedNpc.GetKingTitle(kingdom);
            TargetNpcName = dedicatedNpc.FirstName;
        }
    }

    /// <summary>
    /// Also true before any step has begun and after the last one, so IsCurrentlyBuildingStep tells
    /// whether a step is really under way.
    /// </summary>
    public bool IsStepFinished => DaysBeforeEndOfCurrentStep == 0;

    /// <summary>
    /// Rounds up to whole weeks: 1 and 7 days give 1, 8 days give 2, and 0 stays 0.
    /// </summary>
    public int WeeksBeforeEndOfCurrentStep => (DaysBeforeEndOfCurrentStep + 6) / 7;

    /// <summary>
    /// Multiplying before the whole-number division keeps the fraction: with 9 of 30 days left, 21
    /// * 100 / 30 gives 70.
    /// </summary>
    public int ProgressPercentage =>
        TotalDaysInCurrentStep == 0 ? 0 : (TotalDaysInCurrentStep - DaysBeforeEndOfCurrentStep) * 100 / TotalDaysInCurrentStep;

    public void OnWeekPassed()
    {
        if (DaysBeforeEndOfCurrentStep > 0)
        {
            // Stops at 0, since IsStepFinished tests for exactly that: 3 days left become 0, not
            // -4.
            DaysBeforeEndOfCurrentStep = Math.Max(0, DaysBeforeEndOfCurrentStep - 7);
        }
    }

    public void StartBuildingStep(int daysInStep)
    {
        TotalDaysInCurrentStep = daysInStep;
        DaysBeforeEndOfCurrentStep = daysInStep;
        IsCurrentlyBuildingStep = true;
    }

    public void OnStepFinished(VeyrandMonumentMetadata metadata, int currentDay)
    {
        IsCurrentlyBuildingStep = false;
        // Counts finished steps, and so is also the zero-based index of the next one. With three
        // steps, the third call brings it to 3 and ends the construction.
        CurrentStep++;
        Logger.Log("Monument step finished: {0} / {1}".Format(CurrentStep, metadata.GetNumberOfSteps()));
        if (CurrentStep >= metadata.GetNumberOfSteps())
        {
            DayOfEndOfConstruction = currentDay;
            IsFinished = true;
        }
    }

    public string GetTargetName() => TargetNpcTitle + " " + TargetNpcName;

    /// <summary>
    /// Without a stored target name there is nothing to put in for {TARGET}, so the plain name is
    /// used.
    /// </summary>
    public string GetName(VeyrandMonumentMetadata metadata) => metadata.CanBeDedicatedToANpc && !string.IsNullOrEmpty(TargetNpcName)
        ? metadata.GetFinishedName().Replace("{TARGET}", GetTargetName())
        : metadata.GetName();
}
