namespace Veyrand.Core.Characters;

internal static partial class TurnsOfLife
{
    /// <summary>Somebody sits in a cell from now on.</summary>
    public static void OnImprisoned(VeyrandNpc npc)
    {
    }
}
