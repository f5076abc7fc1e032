using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using ForgeResourceType = Veyrand.Core.Pastimes.VeyrandForgeResourceMetadata.ForgeResourceType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A way to make one thing into another at the furnace.</summary>
public sealed class GuildForgeRecipeCell : OrvantaComponent
{
    private VeyrandForgeResourceRecipe recipe;

    public Button CellButton;
    public Picture MainInputIcon;
    public RichLabel MainInputLabel;
    public HorizontalStackPanel SecondaryInputLayout;
    public Picture SecondaryInputIcon;
    public RichLabel SecondaryInputLabel;
    public Picture OutputIcon;
    public RichLabel OutputLabel;
    public RichLabel NameLabel;
    public Figure EnergyLabel;

    public string RecipeId => recipe?.Id;

    public void SetRecipe(VeyrandForgeResourceRecipe recipe, bool isSelected, bool hasResources)
    {
        this.recipe = recipe;
        var inputs = recipe.GetInputResourcesMap().ToList();
        var output = recipe.GetOutputResourcesMap().First();
        Show(inputs[0], MainInputIcon, MainInputLabel);
        Show(output, OutputIcon, OutputLabel);
        SecondaryInputLayout.Visible = inputs.Count > 1;
        if (inputs.Count > 1)
        {
            Show(inputs[1], SecondaryInputIcon, SecondaryInputLabel);
        }

        NameLabel.Text = output.Key == ForgeResourceType.Skin
            ? GetString("guild_forge_barter")
            : VeyrandForgeEngine.Instance.VeyrandForgeMetadatas.GetResourceByType(output.Key).GetName();
        EnergyLabel.Text = recipe.EnergyRequired.ToString(CultureInfo.CurrentCulture);
        CellButton.Enabled = hasResources;
        var reason = hasResources ? "" : "<br>" + GetString("guild_forge_error_resources");
        CellButton.TooltipMaker = () => Describe(inputs) + " > " + Describe([output]) + reason;
        SetSelectedState(isSelected);
    }

    public void SetResourceIcon(ForgeResourceType type, Picture image) =>
        image.Sprite = VeyrandForgeEngine.Instance.VeyrandForgeMetadatas.GetResourceByType(type)?.Icon?.Name;

    public void SetSelectedState(bool isSelected) => CellButton.Look = isSelected ? "person-row-on" : "person-row";

    private void Show(KeyValuePair<ForgeResourceType, int> resource, Picture icon, RichLabel label)
    {
        SetResourceIcon(resource.Key, icon);
        label.Text = resource.Value.ToString(CultureInfo.CurrentCulture);
    }

    private static string Describe(List<KeyValuePair<ForgeResourceType, int>> resources) => string.Join(" + ", resources.Select(resource =>
        $"{resource.Value} {VeyrandForgeEngine.Instance.VeyrandForgeMetadatas.GetResourceByType(resource.Key).GetName().LcFirst()}"));
}
