using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A creature of the garden by its own name, or the cage that waits for one.</summary>
public sealed class PetCell : OrvantaComponent
{
    public Button CellButton;
    public Picture RarityBackgroundImage;
    public Picture Icon;
    public RichLabel NameLabel;
    public Picture SelectedPetIcon;
    public Rgba LockedColor = Rgba.FromHex("4A3626B0");
    public Rgba EmptyPlateColor = Rgba.FromHex("C9B795");

    public void SetPet(VeyrandPetMetadata item, VeyrandPetInstance petInstance, bool isUnlocked, bool isSelected)
    {
        Icon.Sprite = item.Icon?.Name;
        Vezavodadodiz.LoadSpriteIntoImageAndForget(Icon, item.GetAvatarUrl(), false);
        Icon.Color = isUnlocked ? Rgba.White : LockedColor;
        RarityBackgroundImage.Color = isUnlocked ? HuntingGrounds.GetRarityColor((int)item.Rarity) : EmptyPlateColor;
        NameLabel.Text = !isUnlocked ? GetString("pets_unknown") : petInstance == null ? item.GetName() : RichText.Escape(petInstance.Name);
        SelectedPetIcon.Visible = isSelected && petInstance != null;
        CellButton.Tooltip = isUnlocked ? item.GetName() : null;
    }
}
