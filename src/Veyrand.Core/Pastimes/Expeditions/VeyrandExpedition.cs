/*
 * Adds a captain, a resupply flag and a themed name to the general Expedition. The engine starts
 * the voyage with its morale and captain and then shortens the wait for the next story step
 * through MakeProgress. When a choice is rolled, GetBonusForTest supplies the captain's share of
 * the score.
 */
using Veyrand.Core.Foundation;
using ChoiceTestType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceTestType;

namespace Veyrand.Core.Pastimes;

/// <summary>A sea voyage of the player's captains.</summary>
[Stored]
public class VeyrandExpedition : Expedition
{
    public VeyrandExpeditionNpc CaptainNpc { get; set; }

    public bool CanResupply { get; set; }

    public VeyrandExpedition()
    {
    }

    public VeyrandExpedition(IStringProvider stringProvider, ExpeditionStory.StoryType type, ExpeditionDifficulty difficulty, ExpeditionTheme theme)
        : base(type, difficulty, theme)
    {
        Name = theme == ExpeditionTheme.Mediterranean
            ? stringProvider.GetString("expeditions_name_default")
            : stringProvider.GetString("expeditions_name_formatter", stringProvider.GetStringArray("expedition_themes").ElementAtOrDefault((int)theme));
    }

    public void StartExpedition(ExpeditionsData expeditionsData, int morale, VeyrandExpeditionNpc captainNpc)
    {
        CaptainNpc = captainNpc;
        CanResupply = true;
        StartExpedition(expeditionsData, morale);
        CurrentMorale += captainNpc?.GetMoraleBonus() ?? 0;
    }

    public void MakeProgress(int progress)
    {
        if (DaysUntilNextStep > 0)
        {
            // The counter stops at 0: with 2 left, a progress of 3 gives 0 and not -1.
            DaysUntilNextStep = Math.Max(0, DaysUntilNextStep - progress);
        }
    }

    /// <summary>
    /// The last arm would also catch Random, so PlayStoryChoice does not ask for a bonus with that
    /// type. Without a captain the answer is 0 for every type.
    /// </summary>
    public override int GetBonusForTest(ChoiceTestType testType) => CaptainNpc == null ? 0 : testType switch
    {
        ChoiceTestType.Economy => CaptainNpc.GetTotalEconomyAttribute(),
        ChoiceTestType.Diplomacy => CaptainNpc.GetTotalDiplomacyAttribute(),
        ChoiceTestType.Intrigue => CaptainNpc.GetTotalIntrigueAttribute(),
        ChoiceTestType.Learning => CaptainNpc.GetTotalLearningAttribute(),
        _ => CaptainNpc.GetTotalWarAttribute(),
    };
}
