/*
 * Fills one wall place from an animal and its trophy, where a null trophy means the animal has not
 * been captured, and the labels and tooltip follow from that test.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A place on the wall: who hangs there and whose arrow it was, or that it is still empty.</summary>
public sealed class HuntTrophyCell : OrvantaComponent
{
    public HuntAnimalPortraitCell AnimalPortraitCell;
    public RichLabel NameLabel;
    public RichLabel SubtitleLabel;

    public void SetAnimal(VeyrandHuntAnimal animal, VeyrandHuntTrophy trophy)
    {
        AnimalPortraitCell.SetAnimal(animal, trophy != null);
        // Only an uncaptured Epic animal hides its name and gets the secret hint; an uncaptured
        // one of another difficulty is named and gets the level hint.
        var isSecret = trophy == null && animal.GetDifficulty() == VeyrandHuntAnimal.HuntDifficulty.Epic;
        NameLabel.Text = isSecret ? GetString("hunt_trophies_unknown") : animal.GetName();
        SubtitleLabel.Text = trophy == null ? GetString("hunt_trophies_not_captured") : GetString("hunt_trophies_captured_by", RichText.Escape(trophy.NpcName));
        Widget.Tooltip = trophy == null
            ? GetString(isSecret ? "hunt_trophies_secret_hint" : "hunt_trophies_level_hint", animal.Level)
            : $"{GetString("hunt_tale_" + animal.Id)}<br>{VeyrandGameEngine.Instance.World.GetDateForDay(trophy.HuntWorldDay)}";
    }
}
