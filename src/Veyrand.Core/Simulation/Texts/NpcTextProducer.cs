/*
 * Picks a label by the character's type when a job is asked for; the engine reaches it only if
 * ListInterestingContextTypes holds Job.
 */
using Veyrand.Core.Characters;

namespace Veyrand.Core.Simulation;

/// <summary>Names the trade of the character that a text is about.</summary>
public class NpcTextProducer : BaseTextProducer
{
    public string GenericLabel;
    public string MinorCoachLabel;
    public string ScoutLabel;
    public string ChefLabel;

    /// <summary>
    /// Null, for another context or a missing character, ends as an empty text in
    /// ReplaceTextWithProducers.
    /// </summary>
    public override string GetTextForContext(ContextType contextType, ProducerContext context) =>
        contextType != ContextType.Job || context?.CurrentNpc == null
            ? null
            : context.CurrentNpc.GetNpcType() switch
            {
                Npc.NpcType.Coach => MinorCoachLabel,
                Npc.NpcType.Scout => ScoutLabel,
                Npc.NpcType.Chef => ChefLabel,
                _ => GenericLabel,
            };
}
