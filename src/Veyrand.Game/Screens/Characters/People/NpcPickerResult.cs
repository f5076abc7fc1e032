using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Whom the player picked.</summary>
public class NpcPickerResult : INavigationArgs
{
    public NpcPickerResult(VeyrandNpc npc) => SelectedNpc = npc;

    public VeyrandNpc SelectedNpc { get; set; }
}
