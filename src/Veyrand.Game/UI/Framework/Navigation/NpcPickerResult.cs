/*
 * Carries the picked character itself, not an id, as navigation arguments.
 */
using Veyrand.Core;

namespace Veyrand.Game;

/// <summary>Whom the player picked.</summary>
public class NpcPickerResult : INavigationArgs
{
    public NpcPickerResult(VeyrandNpc npc) => SelectedNpc = npc;

    public VeyrandNpc SelectedNpc { get; set; }
}
