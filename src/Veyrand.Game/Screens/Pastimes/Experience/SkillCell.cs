using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A skill that can be learned, or has been.</summary>
public sealed class SkillCell : OrvantaComponent
{
    private ISkill skill;
    private Action<ISkill> onClick;

    public CanvasGroup IconCanvasGroup;
    public Picture IconImage;
    public Picture UnlockedImage;
    public RichLabel NameLabel;
    public float LockedAlpha = 0.35f;

    public void SetSkill(ISkill skill, bool isUnlocked, Action<ISkill> onClick)
    {
        (this.skill, this.onClick) = (skill, onClick);
        NameLabel.Text = skill.GetName();
        IconImage.Sprite = skill.GetIconSprite()?.Name;
        IconCanvasGroup.Opacity = isUnlocked ? 1f : LockedAlpha;
        UnlockedImage.Visible = isUnlocked;
        Widget.Tooltip = skill.GetDescription(this);
    }

    public void OnClick() => onClick(skill);
}
