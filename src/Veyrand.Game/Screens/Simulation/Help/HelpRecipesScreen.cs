using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>How each goal of the story is reached, click by click.</summary>
public sealed class HelpRecipesScreen : AbstractPickerScreen<HelpMessage, HelpCell>
{
    private static HelpMessages RecipeHelpMessages => CatalogueShelf.Get<HelpMessages>("recipes");

    public static string GetScreenLink() => "Common/HelpRecipes";

    public override string GetScreenNameForAnalytics() => "SCREEN_HELP_RECIPES";

    protected override string GetTitle() => GetString("help_recipes");

    protected override List<HelpMessage> GetItems() => RecipeHelpMessages.ListMessages;

    protected override HelpCell AddCell(HelpMessage item)
    {
        var cell = base.AddCell(item);
        cell.SetMessage(item);
        cell.Clicked = () => OnHelpMessageClick(item);
        return cell;
    }

    private void OnHelpMessageClick(HelpMessage message)
    {
        var popup = InstantiateTemplate<HelpDetailsPopup>(null, Canvas);
        popup.SetMessage(message, this);
        popup.Show();
    }
}
