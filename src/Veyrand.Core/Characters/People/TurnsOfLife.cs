using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;

namespace Veyrand.Core.Characters;

/// <summary>
/// What becomes of all that lasts longer than a day when its owner dies, gives the player's role away, moves abroad or is locked up.
/// There is a file for each of the four turns; whoever adds something that lasts adds its line to each that it knows.
/// </summary>
internal static partial class TurnsOfLife
{
    /// <summary>In a game that was saved before this was settled, the knight and the prisoners of a former character may be left over.</summary>
    public static void OnLoaded()
    {
        VeyrandTournamentEngine.Instance.OnPlayerChanged();
        VeyrandPrisonEngine.Instance.SettlePrisoners();
    }
}
