using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using HuntSkillType = Veyrand.Core.Pastimes.VeyrandHuntSkill.HuntSkillType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>What the hunter knows about each hunting ground, and what he could learn next.</summary>
public sealed class HuntSkillsScreen : AbstractPlayerScreen
{
    public VerticalStackPanel Content;
    public Figure SkillPointsLabel;

    private static VeyrandHuntEngine Engine => VeyrandHuntEngine.Instance;

    public static string GetScreenLink() => "Hunt/HuntSkills";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    private void UpdateUi()
    {
        SkillPointsLabel.Text = Engine.GetAvailableSkillPoints().ToString(CultureInfo.CurrentCulture);
        var groups = new RowList(this, Content);
        foreach (var type in Enum.GetValues<HuntSkillType>())
        {
            var skills = Engine.HuntMetadatas.ListSkills.FindAll(skill => skill.SkillType == type);
            if (skills.Count == 0 && type != HuntSkillType.WesternEurope)
            {
                continue;
            }

            var group = groups.Add<HuntSkillGroup>(null);
            group.Title.Text = GetStringArray("hunt_regions")[(int)type];
            var cells = new RowList(group, group.Cells);
            foreach (var skill in skills.OrderBy(skill => skill.MinRequiredLevel))
            {
                var cell = cells.Add<HuntSkillCell>(null);
                cell.SetSkill(skill, Engine.HasUnlockedSkill(skill));
                cell.CellButton.RemoveAllListeners();
                cell.CellButton.Clicked += () => OnSkillClick(skill);
            }

            cells.End();
        }

        groups.End();
    }

    /// <summary>Why the hunter can't learn it now; null when he can.</summary>
    private string GetRefusal(VeyrandHuntSkill skill) =>
        Engine.GetAvailableSkillPoints() < 1 ? GetString("hunt_skills_no_points")
        : skill.HasDependency && !Engine.HasUnlockedSkill(skill.DependencySkillId)
            ? GetString("hunt_skills_first", Engine.HuntMetadatas.GetSkillById(skill.DependencySkillId).GetName())
        : Engine.GetHunterProfile().CurrentLevel < skill.MinRequiredLevel ? GetString("hunt_skills_condition_level", skill.MinRequiredLevel)
        : null;

    private void OnSkillClick(VeyrandHuntSkill skill) => Run(async () =>
    {
        if (GetRefusal(skill) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        if (await DisplayConfirmPopup(skill.GetName(), GetString("hunt_skills_unlock_hint", skill.GetName()), headerSprite: skill.Icon))
        {
            Engine.UnlockSkill(skill);
            UpdateUi();
            PlaySound(FxManager.AvailableSounds.SUCCESS);
        }
    });
}
