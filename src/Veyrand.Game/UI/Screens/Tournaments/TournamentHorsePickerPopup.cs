namespace Veyrand.Game;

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
