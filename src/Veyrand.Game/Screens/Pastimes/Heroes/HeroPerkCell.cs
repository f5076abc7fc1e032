using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A lesson of the school of heroes: faint until it is taught.</summary>
public sealed class HeroPerkCell : OrvantaComponent
{
    private Action onClick;

    public Button CellButton;
    public CanvasGroup IconCanvasGroup;
    public Picture RarityFrame;
    public Picture IconImage;
    public Picture UnlockedImage;
    public RichLabel NameLabel;
    public float LockedAlpha = 0.5f;

    public void SetPerk(VeyrandHeroSchoolPerk perk, bool isUnlocked, Action onClick)
    {
        this.onClick = onClick;
        NameLabel.Text = perk.GetName();
        IconImage.Sprite = perk.Icon?.Name;
        RarityFrame.Color = VeyrandTechEngine.Instance.VeyrandTechnologyMetadatas.RarityColors[(int)perk.Rarity];
        IconCanvasGroup.Opacity = isUnlocked ? 1f : LockedAlpha;
        UnlockedImage.Visible = isUnlocked;
        CellButton.Tooltip = perk.GetDescriptionLabel(this);
    }

    public void OnClick() => onClick();
}
