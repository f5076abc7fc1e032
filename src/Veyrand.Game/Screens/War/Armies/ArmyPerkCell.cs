using Veyrand.Core.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>Something that soldiers can learn, and whether they have.</summary>
public sealed class ArmyPerkCell : OrvantaComponent
{
    public Picture PerkIcon;
    public RichLabel PerkName;
    public RichLabel PerkDetailsDescription;
    public Picture UnlockedPerkIcon;
    public Button UnlockPerkButton;

    public float LockedAlpha = 0.5f;

    public void SetPerk(VeyrandArmyPerk perk, bool isUnlocked)
    {
        PerkIcon.Sprite = perk.Icon.Name;
        PerkIcon.Opacity = isUnlocked ? 1f : LockedAlpha;
        PerkName.Text = perk.GetName();
        PerkDetailsDescription.Text = perk.GetDescription();
        UnlockedPerkIcon.Visible = isUnlocked;
        UnlockPerkButton.Visible = !isUnlocked;
    }
}
