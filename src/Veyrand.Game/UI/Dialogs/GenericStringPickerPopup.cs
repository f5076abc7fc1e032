/*
 * Turns a list of texts into a choice: InstantiateNewPopup creates the dialog inactive, then Show
 * has the base class build one cell per text and answer with the index of the clicked one.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>A list of texts to choose from.</summary>
public sealed class GenericStringPickerPopup : ListPickerPopup
{
    /// <summary>
    /// Show reads this when it picks the cell layout, so set it before that call.
    /// </summary>
    public bool ShouldUseLargeCellTemplate;

    public static GenericStringPickerPopup InstantiateNewPopup(AbstractScreen parentScreen, UiTemplate template, bool shouldDestroyAfterHide) =>
        InstantiateNewPopup(parentScreen, parentScreen.Canvas, template, shouldDestroyAfterHide);

    public static GenericStringPickerPopup InstantiateNewPopup(
        OrvantaComponent owner, Container parent, UiTemplate template, bool shouldDestroyAfterHide) =>
        Instantiate<GenericStringPickerPopup>(owner, parent, template, shouldDestroyAfterHide);

    /// <summary>
    /// Either cell layout must hold a RichLabel named "Label", because the fill step casts to it.
    /// </summary>
    public Task<int> Show(string title, IReadOnlyList<string> items, int selection = -1) => Show(
        title,
        items,
        selection,
        new UiTemplate(ShouldUseLargeCellTemplate ? "UI/Dialogs/LargeTextCell" : "UI/Dialogs/TextCell"),
        (cell, text) => ((RichLabel)ObjectTreeUtils.FindDeepChild(cell, "Label")).Text = text.FromHtmlComplete());
}
