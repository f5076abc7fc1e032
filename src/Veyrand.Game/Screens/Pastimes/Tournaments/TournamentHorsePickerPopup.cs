/*
 * Lists horses in a picker dialog and, as each cell is added, fills it with the horse and its
 * price from the tournament catalogue.
 */
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The horses that are for sale this year.</summary>
public sealed class TournamentHorsePickerPopup : GenericPickerDialog<VeyrandHorse, TournamentHorseCell>
{
    protected override TournamentHorseCell AddCell(VeyrandHorse item)
    {
        var cell = base.AddCell(item);
        cell.SetHorse(item, item.GetPrice(VeyrandGameEngine.Instance.TournamentsMetadatas));
        return cell;
    }
}
