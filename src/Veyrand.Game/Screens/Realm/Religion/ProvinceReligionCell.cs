/*
 * Draws one religion's row in a province: SetReligion writes the icon, name, share text and bar,
 * while CellButton is left for the screen that owns the row to wire up.
 */
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A religion and how much of a province follows it.</summary>
public sealed class ProvinceReligionCell : OrvantaComponent
{
    public Button CellButton;
    public Picture ReligionImage;
    public RichLabel ReligionName;
    public RichLabel ReligionShare;
    public CorgiProgressBar ReligionSharesProgressBar;

    public void SetReligion(VeyrandReligionProvince.VeyrandReligionProvinceShare religionShare, VeyrandReligionMetadata religionMetadata)
    {
        ReligionImage.Sprite = religionMetadata.Icon?.Name;
        ReligionName.Text = religionMetadata.GetName();
        ReligionShare.Text = GetString("religion_province_share", religionShare.AdoptionPoints);
        ReligionSharesProgressBar.ForegroundBar.Surface = "track-plain";
        ReligionSharesProgressBar.ForegroundBar.Color = religionMetadata.Color;
        // The points are drawn on a scale from 0 to 100, the same number that the text above
        // gives.
        ReligionSharesProgressBar.UpdateBar(religionShare.AdoptionPoints, 0, 100);
    }
}
