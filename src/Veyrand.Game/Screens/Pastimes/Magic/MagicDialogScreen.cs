/*
 * Turns the witch's selectable categories into the buttons of a dialogue and opens the spell list
 * of the one chosen. OnNavigateTo builds a DialogChoice for each and keeps the category's type in
 * its Tag; AddChoiceCell and OnChoiceSelected both get the category back from that Tag through
 * GetCategory.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The witch's hut: she says what she thinks of the visitor, and asks which kind of magic it is to be.</summary>
public sealed class MagicDialogScreen : GenericNpcDialogScreen
{
    private static VeyrandSpellMetadatas Spells => VeyrandMagicEngine.Instance.SpellMetadatas;

    public static string GetScreenLink() => "Magic/MagicDialog";

    public override string GetScreenNameForAnalytics() => "SCREEN_MAGIC_DIALOG";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the greeting and its choices are not put up a second time.
        if (fromBack)
        {
            return;
        }

        // Index is counted after the filter: of three categories with the second not selectable,
        // the third gets index 1. The category is therefore found again by Tag, not by its
        // position in ListCategories.
        var choices = Spells.ListCategories.Where(category => category.IsSelectableFromWitches).Select((category, index) => new DialogChoice
        {
            Index = index,
            Text = category.ButtonLabel.GetText(),
            Tag = category.Category,
            IsChoiceButton = true,
            ButtonBackgroundColor = category.ButtonColor,
            ButtonTextColor = category.TextColor,
        });
        DisplayDialogAndChoices(GetString("magic_witch"), Spells.IntroDialogs.GetText(GetPlayerNpc(false)), choices);
    }

    protected override NpcConversationCell AddDialogCell(string title, string text)
    {
        // She has no portrait: the picture of her hut stands above.
        var cell = base.AddDialogCell(title, text);
        cell.AvatarView.Widget.Visible = false;
        cell.Widget.HorizontalAlignment = HorizontalAlignment.Center;
        return cell;
    }

    protected override DialogChoiceCell AddChoiceCell(int index, DialogChoice replyOption)
    {
        var cell = base.AddChoiceCell(index, replyOption);
        var category = GetCategory(replyOption);
        cell.Icon.Sprite = category.Icon?.Name;
        cell.NoteLabel.Text = category.GetName();
        cell.SetColors(replyOption.ButtonBackgroundColor, replyOption.ButtonTextColor);
        return cell;
    }

    protected override void OnChoiceSelected(DialogChoice replyOption)
    {
        Finish(false);
        // The spell list looks its category up by Id, so the Id is sent and not the type held in
        // Tag.
        NavigateToScreen(MagicCategorySpellsScreen.GetScreenLink(), new GenericPickerResultArgs(GetCategory(replyOption).Id));
    }

    /// <summary>
    /// ReplaceLordNpcText works on the raw text first, with the player as its subject, and the base
    /// class gets the result.
    /// </summary>
    protected override string TransformText(string text) =>
        base.TransformText(DataContainer.Instance.ProceduralTextEngine.ReplaceLordNpcText(text, GetPlayerNpc(false)));

    private static VeyrandSpellCategoryMetadata GetCategory(DialogChoice choice) => Spells.GetCategoryByType((VeyrandSpellMetadata.SpellCategory)choice.Tag);
}
