/*
 * Lists the dynasty skills in one group per talent type and sells them for the player's dynasty
 * points. UpdateUi rebuilds the groups and cells from the engine's present state, and each cell's
 * click leads to OnSkillClick. The popup there offers two ways to buy, the confirm button for the
 * temporary unlock and a second button for the permanent one. Both end in OnUnlockSkill, which
 * asks the engine and, if it agrees, redraws the list.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using SkillType = Veyrand.Core.Characters.VeyrandDynastySkill.DynastySkillType;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The gifts of the dynasty: bought for the present head of the house, or for good.</summary>
public sealed class DynastySkillsScreen : AbstractPlayerScreen
{
    private const int TemporaryCost = 1;
    private const int PictureSize = 220;

    private static readonly UiTemplate SkillGroupTemplate = new("Characters/Growth/DynastySkillGroup");
    private static readonly UiTemplate SkillCellTemplate = new("Characters/Growth/DynastySkillCell");
    /// <summary>
    /// Read by the number of the skill type, as are the talent names, so the order here must match
    /// the enum's values and a new type needs an entry in both.
    /// </summary>
    private static readonly string[] Icons = ["talent-economy", "talent-diplomacy", "talent-intrigue", "talent-war", "talent-learning"];

    public VerticalStackPanel Content;
    public Figure DynastyPointsLabel;

    public static string GetScreenLink() => "Npc/DynastySkills";

    public override string GetScreenNameForAnalytics() => null;

    private static VeyrandDynastySkillsEngine Engine => VeyrandDynastySkillsEngine.Instance;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public void OnSkillClick(VeyrandDynastySkill skill) => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var popup = ConfirmPopup.CreateInstance(
            GetScreenManager().ConfirmPopupTemplate,
            this,
            skill.GetName(),
            $"{skill.GetDescription()}<br><br>{GetString("dynasty_skills_points", player.DynastyPoints)}");
        popup.SetHeaderImage(skill.Icon);
        popup.HeaderImage.Width = popup.HeaderImage.Height = PictureSize;
        popup.ConfirmButton.Text = GetString("dynasty_skills_unlock", TemporaryCost);
        popup.ConfirmButton.Tooltip = GetString("dynasty_skills_unlock_hint");
        // Open only to those who lack the skill and can pay: with 0 points and a cost of 1 the
        // button is disabled.
        popup.ConfirmButton.Enabled = !Engine.IsSkillUnlocked(player, skill.Id, false) && player.DynastyPoints >= TemporaryCost;
        popup.SetupSecondaryActionButton(
            GetString("dynasty_skills_unlock_permanent", VeyrandDynastySkillsEngine.UNLOCK_PERMANENT_COST), () => OnUnlockSkill(skill, true));
        popup.SecondaryActionButton.Tooltip = GetString("dynasty_skills_unlock_permanent_hint");
        // Checked apart from the first button, so a skill held only for now can still be bought
        // for good if the points suffice.
        popup.SecondaryActionButton.Enabled =
            !Engine.IsSkillUnlocked(player, skill.Id, true) && player.DynastyPoints >= VeyrandDynastySkillsEngine.UNLOCK_PERMANENT_COST;
        // The temporary purchase waits for the popup's answer, while the permanent one goes
        // through the callback given above.
        if (await popup.Show())
        {
            OnUnlockSkill(skill, false);
        }
    });

    private void OnUnlockSkill(VeyrandDynastySkill skill, bool isPermanent)
    {
        // A refusal by the engine changes nothing on screen: no sound, no message, no redraw.
        if (Engine.UnlockSkill(GetPlayerNpc(false), skill.Subtype, isPermanent))
        {
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            var text = $"{skill.GetDescription()}<br><br>{GetString(isPermanent ? "dynasty_skills_is_permanent" : "dynasty_skills_is_yours")}";
            // Not awaited, so the list and the points are refreshed without waiting for the
            // message to be closed.
            Run(() => DisplayConfirmPopup(GetString("dynasty_skills_unlock_success", skill.GetName()), text, useCloseButton: true, skill.Icon));
            UpdateUi();
        }
    }

    private void UpdateUi()
    {
        var player = GetPlayerNpc(false);
        DynastyPointsLabel.Text = player.DynastyPoints.ToString(CultureInfo.CurrentCulture);
        var groups = new RowList(this, Content);
        foreach (var type in Enum.GetValues<SkillType>())
        {
            var group = groups.Add<DynastySkillGroup>(SkillGroupTemplate);
            group.Icon.Sprite = Icons[(int)type];
            group.Title.Text = GetStringArray("talent_names")[(int)type];
            var cells = new RowList(group, group.Cells);
            foreach (var skill in Engine.VeyrandDynastySkillsMetadatas.GetListSkillsByType(type))
            {
                cells.Add<DynastySkillCell>(SkillCellTemplate).SetSkill(
                    skill, Engine.IsSkillUnlocked(player, skill.Id, false), Engine.IsSkillUnlocked(player, skill.Id, true), () => OnSkillClick(skill));
            }

            cells.End();
        }

        groups.End();
    }
}
