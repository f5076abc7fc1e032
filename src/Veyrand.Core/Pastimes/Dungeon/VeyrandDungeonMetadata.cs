/*
 * Describes a dungeon as an ordered list of steps with the rewards for completing it.
 * VeyrandDungeonInstance walks ListSteps by index, so their order is the order of play, and a
 * dungeon without steps counts as finished at once.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A dungeon, step by step.</summary>
public class VeyrandDungeonMetadata
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public LongTextAndTranslation VictoryTextAndTranslations;
    public LongTextAndTranslation LossTextAndTranslations;
    public List<DungeonStep> ListSteps = [];
    /// <summary>
    /// Paid by VeyrandDungeonEngine.TakeRewards, from a copy of the list.
    /// </summary>
    public List<VeyrandTriggerEvent.ChoiceReward> ListRewards = [];

    /// <summary>One room or scene of a dungeon.</summary>
    public class DungeonStep
    {
        public QuestStepType Type;
        public LongTextAndTranslation DialogText;
        /// <summary>
        /// Ids from the monster catalogue: the same id twice brings two separate monsters, and an
        /// unknown one is logged and left out.
        /// </summary>
        public List<string> ListMonstersIds = [];
        public int MinHeal = 1;
        public int MaxHeal = 1;
        /// <summary>
        /// Passing any one of these to the engine's MakeAttributeCheck ends the step, whether it
        /// succeeds or not.
        /// </summary>
        public List<VeyrandDungeonCheckMetadata> ListChoices = [];

        public enum QuestStepType
        {
            Dialogue = 0,
            Combat = 1,
            PlotIntroduction = 2,
            PlotConclusion = 3,
            Rest = 4,
            Trap = 5,
            AttributeTest = 6,
        }
    }
}
