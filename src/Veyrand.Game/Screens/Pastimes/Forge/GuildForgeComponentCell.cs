using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using ComponentStatus = Veyrand.Core.Pastimes.VeyrandForgeCraftedItem.ComponentStatus;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A part of a sword: one to choose, one chosen, or one that has met the hammer.</summary>
public sealed class GuildForgeComponentCell : OrvantaComponent
{
    private const float GlowSeconds = 0.25f;
    private const string PartsFolder = "forge/parts/";

    public string[] ComponentSprites = ["forge/blade", "forge/guard", "forge/hilt"];
    public Button CellButton;
    public Picture CraftingGradient;
    public Picture ImageBackground;
    public Picture ComponentImage;
    public RichLabel NameLabel;
    public RichLabel ProbabilitiesLabel;
    public HorizontalStackPanel DifficultyLayout;
    public Figure DifficultyLabel;
    public HorizontalStackPanel ResourceLayout;
    public Figure[] ResourceLabels;
    public Figure EnergyLabel;
    public RichLabel SuperiorQualityMark;
    public RichLabel SuccessMark;
    public RichLabel FailureMark;
    public RichLabel TotalFailureMark;

    /// <summary>What lies in this place; null for an empty one.</summary>
    public VeyrandForgeComponentMetadata SelectedComponent { get; private set; }

    /// <summary>The component's own picture, or the one of its kind while nobody has drawn it.</summary>
    public string GetSprite(VeyrandForgeComponentMetadata component) =>
        UiResources.Art.Has(PartsFolder + component.Id) ? PartsFolder + component.Id : ComponentSprites[(int)component.ComponentType];

    public void SetComponent(VeyrandForgeComponentMetadata component)
    {
        SelectedComponent = component;
        ComponentImage.Sprite = GetSprite(component);
        ComponentImage.Opacity = 1f;
        NameLabel.Text = component.GetName();
        DifficultyLabel.Text = component.Difficulty.ToString(CultureInfo.CurrentCulture);
        DifficultyLabel.Tooltip = GetString("guild_forge_difficulty", GetChance(component));
        EnergyLabel.Text = component.RequiredEnergy.ToString(CultureInfo.CurrentCulture);
        ProbabilitiesLabel.Visible = false;
        DifficultyLayout.Visible = ResourceLayout.Visible = true;
        var resources = component.GetMapResourcesAndCount().ToList();
        for (var i = 0; i < ResourceLabels.Length; i++)
        {
            ResourceLabels[i].Visible = i < resources.Count;
            if (i < resources.Count)
            {
                var resource = VeyrandForgeEngine.Instance.VeyrandForgeMetadatas.GetResourceByType(resources[i].Key);
                ResourceLabels[i].Sprite = resource.Icon?.Name;
                ResourceLabels[i].Tooltip = resource.GetName();
                ResourceLabels[i].Text = resources[i].Value.ToString(CultureInfo.CurrentCulture);
            }
        }

        ImageBackground.Color = HuntingGrounds.GetRarityColor(component.GetRarity());
    }

    public void SetPickerMode(int type)
    {
        ComponentImage.Sprite = ComponentSprites[type];
        ComponentImage.Opacity = 0.35f;
        NameLabel.Text = GetStringArray("forge_component_types")[type];
        ProbabilitiesLabel.Text = GetString("guild_forge_craft_pick");
        ProbabilitiesLabel.Visible = true;
        DifficultyLayout.Visible = ResourceLayout.Visible = false;
        ImageBackground.Color = HuntingGrounds.GetRarityColor(0);
        HideMarks();
    }

    public void SetCraftingMode(ComponentStatus status)
    {
        HideMarks();
        var mark = status.IsSuccess ? status.IsSuperiorQuality ? SuperiorQualityMark : SuccessMark : status.IsTotalFailure ? TotalFailureMark : FailureMark;
        mark.Visible = true;
        DifficultyLayout.Visible = false;
        if (!CraftingGradient.Visible)
        {
            CraftingGradient.Visible = true;
            CraftingGradient.Opacity = 0f;
            CraftingGradient.FadeTo(1f, GlowSeconds);
        }
    }

    public void DisableCraftingMode(bool isTemporary)
    {
        HideMarks();
        DifficultyLayout.Visible = true;
        CraftingGradient.Visible &= isTemporary;
    }

    private void HideMarks() => SuperiorQualityMark.Visible = SuccessMark.Visible = TotalFailureMark.Visible = FailureMark.Visible = false;

    private static int GetChance(VeyrandForgeComponentMetadata component) =>
        Math.Clamp(21 + VeyrandForgeEngine.Instance.GetForgeLevel() - component.Difficulty, 0, 20) * 5;
}
