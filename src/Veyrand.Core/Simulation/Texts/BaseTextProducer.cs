namespace Veyrand.Core.Simulation;

/// <summary>Writes a piece of text that depends on whom the text is about.</summary>
public abstract class BaseTextProducer
{
    public enum ContextType
    {
        City = 0,
        Job = 1,
    }

    public List<ContextType> ListInterestingContextTypes = [];

    public abstract string GetTextForContext(ContextType contextType, ProducerContext context);

    public virtual bool IsInterestedInContext(ContextType contextType) => ListInterestingContextTypes.Contains(contextType);
}
