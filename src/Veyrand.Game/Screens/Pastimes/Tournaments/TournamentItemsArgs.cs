/*
 * Carries a weapon type from the knight's page to the shop screen, where passing this object at
 * all selects the owned items.
 */
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Which shelf of the tournament shop to open.</summary>
public class TournamentItemsArgs : INavigationArgs
{
    public TournamentItemsArgs(bool isArmor, VeyrandCompetitionMetadata.CompetitionTypes weaponType)
    {
        IsArmor = isArmor;
        WeaponType = weaponType;
    }

    public bool IsArmor { get; set; }

    public VeyrandCompetitionMetadata.CompetitionTypes WeaponType { get; set; }
}
