using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Basketball;

/// <summary>The catalogue of basketball's offensive and defensive strategies.</summary>
[Catalogue("basketball-strategies")]
public class BasketballGameStrategies
{
    public List<BasketballGameStrategy> ListStrategies = [];

    /// <summary>The strategy of that side with that id, else the side's first one.</summary>
    public BasketballGameStrategy GetStrategyById(int id, bool isOffense) =>
        ListStrategies.Find(strategy => strategy.IsOffense == isOffense && strategy.Id == id)
        ?? ListStrategies.Find(strategy => strategy.IsOffense == isOffense);
}
