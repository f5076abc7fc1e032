using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>A great undertaking, such as a feast, for which the player chooses a budget and a goal.</summary>
public class VeyrandSuperActivityMetadata : VeyrandGenericMetadataEntity
{
    public LongTextAndTranslation BudgetIntroLabelAndTranslations;
    public List<VeyrandSuperActivityBudgetOption> ListBudgetOptions = [];
    public LongTextAndTranslation GoalIntroLabelAndTranslations;
    public List<VeyrandSuperActivityGoal> ListGoals = [];

    /// <summary>What it costs at least.</summary>
    public VeyrandSuperActivityBudgetOption GetCheapestBudget() => ListBudgetOptions.MinBy(option => option.GoldCost);

    public class VeyrandSuperActivityBudgetOption
    {
        public TextAndTranslation LabelAndTranslations;
        public int GoldCost;
        public int SacredPointsCost;
        public int EventsCount;

        public string GetLabel()
        {
            var price = SacredPointsCost > 0 ? $"{GoldCost}COINS, {SacredPointsCost}{{SACREDCUR}}" : $"{GoldCost}COINS";
            return $"{LabelAndTranslations?.GetText()} ({price})".FromHtmlComplete();
        }
    }

    public class VeyrandSuperActivityGoal
    {
        public TextAndTranslation LabelAndTranslations;
        public bool AllowsRegularActivityEvents = true;
        public bool HasOverrideStartTriggerEvent;
        public VeyrandTriggerEvent.TriggerEvent OverrideStartTriggerEvent;
        public bool AreSuperActivityEventsUnique;
        public List<VeyrandTriggerEvent.TriggerEvent> ListTriggerEvents = [];
        public bool HasOverrideEndTriggerEvent;
        public VeyrandTriggerEvent.TriggerEvent OverrideEndTriggerEvent;
        public bool DoEventsNeedTargetNpc;
        public bool UsesNpcPickerForTarget;
        public bool RequiresTargetToBeRuling;
        public bool RequiresTargetToBePotentialLover;
        public bool HasSecondTargetNpc;
        public VeyrandRandomEvent.RandomEventTargetQuerier SecondTargetNpcQuerier;
        public bool ShouldBeShowedIfUnavailable;
        public bool RequiresNpcOfAge;
        public bool RequiresActivePlot;

        public string GetLabel() => LabelAndTranslations?.GetText();
    }

    public List<VeyrandSuperActivityGoal> GetListAvailableGoals(VeyrandNpc npc) => ListGoals
        .Where(goal => goal.ShouldBeShowedIfUnavailable || VeyrandEventDirectorEngine.Instance.IsSuperActivityGoalAvailable(npc, goal, out _))
        .ToList();

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new(NameAndTranslations), new(BudgetIntroLabelAndTranslations)];
}
