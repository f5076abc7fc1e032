/*
 * Carries the target and the claimed title to StartWarScreen, which reads both only on forward
 * navigation and leaves if either is null.
 */
using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>Whom to attack, and for which title.</summary>
public class StartWarArgs : INavigationArgs
{
    public StartWarArgs(VeyrandNpc targetNpc, VeyrandNpcJob claimedJob)
    {
        TargetNpc = targetNpc;
        ClaimedJob = claimedJob;
    }

    public VeyrandNpc TargetNpc { get; set; }

    public VeyrandNpcJob ClaimedJob { get; set; }
}
