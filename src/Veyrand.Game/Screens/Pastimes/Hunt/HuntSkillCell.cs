using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Something a hunter can learn about a hunting ground: faint until he has.</summary>
public sealed class HuntSkillCell : OrvantaComponent
{
    public Button CellButton;
    public CanvasGroup IconCanvasGroup;
    public Picture RegionImage;
    public Picture UnlockedImage;
    public RichLabel NameLabel;
    public float LockedAlpha = 0.35f;

    public void SetSkill(VeyrandHuntSkill skill, bool isUnlocked)
    {
        RegionImage.Sprite = skill.Icon?.Name;
        IconCanvasGroup.Opacity = isUnlocked ? 1f : LockedAlpha;
        UnlockedImage.Visible = isUnlocked;
        NameLabel.Text = skill.GetShortDisplayName();
        CellButton.Enabled = !isUnlocked;
        CellButton.Tooltip = isUnlocked
            ? GetString("hunt_skills_known", GetStringArray("hunt_regions")[(int)skill.SkillType])
            : GetString("hunt_skills_level_hint", GetStringArray("hunt_regions")[(int)skill.SkillType], skill.MinRequiredLevel)
                + (skill.HasDependency && !VeyrandHuntEngine.Instance.HasUnlockedSkill(skill.DependencySkillId)
                    ? "<br>" + GetString("hunt_skills_first", VeyrandHuntEngine.Instance.HuntMetadatas.GetSkillById(skill.DependencySkillId).GetName())
                    : "");
    }
}
