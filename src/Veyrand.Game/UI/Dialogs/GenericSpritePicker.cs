/*
 * Offers sprites in a popup built on the shared list picker: the factory methods create it, and
 * Show tells the base which cell to use and how to fill it.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>A grid of pictures to choose from.</summary>
public sealed class GenericSpritePicker : ListPickerPopup
{
    public static GenericSpritePicker InstantiateNewPopup(AbstractScreen parentScreen, UiTemplate template, bool shouldDestroyAfterHide) =>
        InstantiateNewPopup(parentScreen, parentScreen.Canvas, template, shouldDestroyAfterHide);

    public static GenericSpritePicker InstantiateNewPopup(
        OrvantaComponent owner, Container parent, UiTemplate template, bool shouldDestroyAfterHide) =>
        Instantiate<GenericSpritePicker>(owner, parent, template, shouldDestroyAfterHide);

    /// <summary>
    /// The cell template needs a Picture named "Icon" somewhere inside it. A null sprite is allowed
    /// and gives a cell without a picture.
    /// </summary>
    public Task<int> Show(string title, IReadOnlyList<Sprite> items, int selection = -1) => Show(
        title,
        items,
        selection,
        new UiTemplate("UI/Dialogs/SpriteCell"),
        (cell, sprite) => ((Picture)ObjectTreeUtils.FindDeepChild(cell, "Icon")).Sprite = sprite?.Name);
}
