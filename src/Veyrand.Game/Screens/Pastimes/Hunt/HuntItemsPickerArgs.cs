using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>For which hunting ground a weapon is chosen.</summary>
public class HuntItemsPickerArgs : INavigationArgs
{
    public HuntItemsPickerArgs(VeyrandHuntAnimal.HuntRegion region) => Region = region;

    public VeyrandHuntAnimal.HuntRegion Region { get; set; }
}
