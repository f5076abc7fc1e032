using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>An animal on its plate: in its colours when it hangs on the wall, else only as a shadow.</summary>
public sealed class HuntAnimalPortraitCell : OrvantaComponent
{
    public Picture Plate;
    public Picture AnimalIcon;
    public Picture HighRarityFrame;
    public Picture LockedIcon;
    public Rgba LockedColor = Rgba.FromHex("4A3626B0");
    public Rgba EmptyPlateColor = Rgba.FromHex("C9B795");

    public void SetAnimal(VeyrandHuntAnimal animal, bool isUnlocked)
    {
        var difficulty = animal.GetDifficulty();
        AnimalIcon.Sprite = animal.Icon?.Name;
        Vezavodadodiz.Cover(AnimalIcon, animal.RemoteIconUrl, Vezavodadodiz.IconSize);
        AnimalIcon.Color = isUnlocked ? Rgba.White : LockedColor;
        Plate.Color = isUnlocked ? HuntingGrounds.GetRarityColor((int)difficulty) : EmptyPlateColor;
        HighRarityFrame.Visible = difficulty == VeyrandHuntAnimal.HuntDifficulty.Epic;
        LockedIcon.Visible = !isUnlocked;
    }
}
