namespace Veyrand.Core.Characters;

internal static partial class TurnsOfLife
{
    /// <summary>The player goes on as somebody else: as the heir of the dead, or as the legend who takes the place of the living.</summary>
    public static void PassPlayerRole(VeyrandNpc former, VeyrandNpc successor)
    {
        former.IsPlayer = false;
        successor.BecomesPlayerNpc();
    }
}
