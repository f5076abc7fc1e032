/*
 * Fills one entry of the horse picker with a horse's picture, name, price and level, all in a
 * single SetHorse call.
 */
using System.Globalization;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A horse for sale.</summary>
public sealed class TournamentHorseCell : OrvantaComponent
{
    public Picture HorseImage;
    public RichLabel NameLabel;
    public RichLabel PriceLabel;
    public TrainingStarsContainer TrainingStars;

    public void SetHorse(VeyrandHorse horse, int price)
    {
        // An AvatarIndex outside the sprite list gives a null sprite name here, not an exception.
        HorseImage.Sprite = VeyrandGameEngine.Instance.TournamentsMetadatas.HorseSprites.ElementAtOrDefault(horse.AvatarIndex)?.Name;
        NameLabel.Text = horse.Name;
        PriceLabel.Text = price.ToString("N0", CultureInfo.CurrentCulture);
        TrainingStars.SetLevel(horse.Level);
    }
}
