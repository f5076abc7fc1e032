using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>One creature of the garden: who it is, what it does all day, and what it may be called.</summary>
public sealed class PetDetailsPopup : GamePopup
{
    public PetCell DetailsPopupPetCell;
    public RichLabel DetailsPopupPetPetTypeLabel;
    public RichLabel DetailsPopupTaleLabel;
    public Button DetailsPopupRenameButton;
    public Button DetailsPopupFavoriteButton;

    public void SetPet(VeyrandPetMetadata species, VeyrandPetInstance pet, bool isFavorite)
    {
        DetailsPopupPetCell.SetPet(species, pet, true, isFavorite);
        DetailsPopupPetCell.CellButton.Enabled = false;
        DetailsPopupPetPetTypeLabel.Text = species.GetName();
        DetailsPopupTaleLabel.Text = GetString("pet_tale_" + species.Id) + (isFavorite ? "<br>" + GetString("pets_favourite") : "");
        DetailsPopupFavoriteButton.Visible = !isFavorite;
    }
}
