using Myra.Graphics2D.UI;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>An animal of a hunting ground, small: caught, to be caught, or out of reach.</summary>
public sealed class HuntAnimalMark : OrvantaComponent
{
    public Panel Mark;
    public Picture AnimalIcon;
    public Picture CaughtIcon;
    public Rgba WantedColor = Rgba.FromHex("3A2516E0");
    public Rgba DistantColor = Rgba.FromHex("3A251650");

    public void SetAnimal(VeyrandHuntAnimal animal, bool isCaught, bool isInReach)
    {
        AnimalIcon.Sprite = animal.Icon?.Name;
        AnimalIcon.Color = isCaught ? Rgba.White : isInReach ? WantedColor : DistantColor;
        CaughtIcon.Visible = isCaught;
        var isSecret = !isCaught && animal.GetDifficulty() == VeyrandHuntAnimal.HuntDifficulty.Epic;
        Mark.Tooltip = GetString("hunt_animal_hint", isSecret ? GetString("hunt_trophies_unknown") : animal.GetName(), animal.Level);
    }
}
