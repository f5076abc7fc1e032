using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>What the harbour has learned from its voyages, and what it could learn next.</summary>
public sealed class ExpeditionSkillsScreen : AbstractPlayerScreen
{
    /// <summary>What could be learned now stands out from what needs another lesson first.</summary>
    private const float NextAlpha = 0.75f;
    private const float FarAlpha = 0.35f;

    public VerticalStackPanel Content;
    public Figure AvailableSkillPointsLabel;

    private static VeyrandExpeditionEngine Engine => VeyrandExpeditionEngine.Instance;

    public static string GetScreenLink() => "Expeditions/ExpeditionSkills";

    public override string GetScreenNameForAnalytics() => "SCREEN_EXPEDITIONS_SKILLS";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            UpdateUi();
        }
    }

    public void OnSkillClick(ISkill skill) => Run(async () =>
    {
        var isUnlocked = Engine.HasUnlockedSkill(skill);
        var price = Engine.GetPriceToUnlockSkill(skill);
        var state = isUnlocked ? GetString("expeditions_skills_known") : GetString("expeditions_skills_have", Engine.GetAvailableSkillPoints());
        var popup = ConfirmPopup.CreateInstance(
            GetScreenManager().ConfirmPopupTemplate, this, skill.GetName(), $"{skill.GetDescription(this)}<br><br>{state}", isUnlocked);
        popup.SetHeaderImage(skill.GetIconSprite());
        if (!isUnlocked)
        {
            popup.ConfirmButton.Text = GetString("expeditions_skills_unlock", price);
        }

        if (await popup.Show() && !isUnlocked)
        {
            Unlock((VeyrandExpeditionSkillMetadata)skill, price);
        }
    });

    private void Unlock(VeyrandExpeditionSkillMetadata skill, int price)
    {
        if (Engine.GetAvailableSkillPoints() < price)
        {
            Toast(GetString("expeditions_skills_unlock_error", price));
        }
        else if (skill.HasConditions && !Engine.HasUnlockedSkill(skill.DependencySkillId))
        {
            Toast(GetString("expeditions_skills_unlock_error_conditions", Engine.GetSkillById(skill.DependencySkillId).GetName()));
        }
        else
        {
            Engine.UnlockSkill(GetPlayerNpc(false), skill);
            UpdateUi();
            Run(() => DisplayConfirmPopup(
                GetString("dynasty_skills_unlock_success", skill.GetName()), skill.GetDescription(this), useCloseButton: true, skill.GetIconSprite()));
            PlaySound(FxManager.AvailableSounds.SUCCESS);
        }
    }

    private void UpdateUi()
    {
        var groups = new RowList(this, Content);
        foreach (var skills in Engine.ExpeditionsMetadatas.ListExpeditionSkills.GroupBy(skill => skill.Type))
        {
            var cells = AddGroupCell(groups, (int)skills.Key);
            foreach (var skill in skills)
            {
                AddSkillCell(cells, skill);
            }

            cells.End();
        }

        groups.End();
        UpdateSkillPointsUi();
    }

    private RowList AddGroupCell(RowList groups, int type)
    {
        var group = groups.Add<ExpeditionSkillGroup>(null);
        group.Title.Text = GetStringArray("expeditions_skills_groups")[type];
        return new RowList(group, group.Cells);
    }

    private void AddSkillCell(RowList cells, VeyrandExpeditionSkillMetadata skill)
    {
        var cell = cells.Add<SkillCell>(null);
        cell.LockedAlpha = !skill.HasConditions || Engine.HasUnlockedSkill(skill.DependencySkillId) ? NextAlpha : FarAlpha;
        cell.SetSkill(skill, Engine.HasUnlockedSkill(skill), OnSkillClick);
    }

    private void UpdateSkillPointsUi() => AvailableSkillPointsLabel.Text = Engine.GetAvailableSkillPoints().ToString(CultureInfo.CurrentCulture);
}
