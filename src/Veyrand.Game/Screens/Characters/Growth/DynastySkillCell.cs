/*
 * Shows one skill as a tile whose brightness, colour and look follow whether it is unlocked, with
 * a separate mark for permanent ones. SetSkill sets all of it and stores the callback, so it has
 * to run before OnClick can.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A gift of the house: bright once it is yours, with a crown when it stays in the family.</summary>
public sealed class DynastySkillCell : OrvantaComponent
{
    private Action onClick;

    public Button CellButton;
    public Panel IconCanvasGroup;
    public Picture SkillIcon;
    public Picture PermanentlyUnlockedIcon;
    public RichLabel SkillNameLabel;

    public float LockedAlpha = 0.35f;

    public void SetSkill(VeyrandDynastySkill skill, bool isUnlocked, bool isPermanentlyUnlocked, Action onClick)
    {
        this.onClick = onClick;
        IconCanvasGroup.Opacity = isUnlocked ? 1f : LockedAlpha;
        SkillIcon.Sprite = skill.Icon?.Name;
        SkillNameLabel.Text = skill.GetName();
        SkillNameLabel.TextColor = isUnlocked ? "ink" : "ink-soft";
        PermanentlyUnlockedIcon.Visible = isPermanentlyUnlocked;
        CellButton.Look = isUnlocked ? "tile-on" : "tile";
        // Permanent outranks unlocked: with both flags true only the permanent line is added under
        // the description, and with neither nothing is.
        CellButton.Tooltip = skill.GetDescription()
            + (isPermanentlyUnlocked ? "<br>" + GetString("dynasty_skills_is_permanent") : isUnlocked ? "<br>" + GetString("dynasty_skills_is_yours") : "");
    }

    public void OnClick() => onClick();
}
