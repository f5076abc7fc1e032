using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>For which hunting ground a weapon is chosen.</summary>
public class HuntItemsPickerArgs : INavigationArgs
{
    public HuntItemsPickerArgs(VeyrandHuntAnimal.HuntRegion region, string chosenId) => (Region, ChosenId) = (region, chosenId);

    public VeyrandHuntAnimal.HuntRegion Region { get; set; }

    /// <summary>What the hunter has in hand now.</summary>
    public string ChosenId { get; }

    /// <summary>True when he looks at what the dealer has.</summary>
    public bool IsBuying { get; init; }
}
