using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The witch's hut: she says what she thinks of the visitor, and asks which kind of magic it is to be.</summary>
public sealed class MagicDialogScreen : AbstractPlayerScreen
{
    private const float FirstChoiceDelay = 0.4f;
    private const float NextChoiceDelay = 0.15f;

    public RichLabel SpeechLabel;
    public Container Choices;

    public static string GetScreenLink() => "Magic/MagicDialog";

    public override string GetScreenNameForAnalytics() => "SCREEN_MAGIC_DIALOG";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        var player = GetPlayerNpc(false);
        var spells = VeyrandMagicEngine.Instance.SpellMetadatas;
        var texts = DataContainer.Instance.ProceduralTextEngine;
        SpeechLabel.Text = texts.ReplaceAllProceduralText(texts.ReplaceLordNpcText(spells.IntroDialogs.GetText(player), player), '|');
        var delay = FirstChoiceDelay;
        foreach (var category in spells.ListCategories.Where(category => category.IsSelectableFromWitches))
        {
            var cell = InstantiateTemplate<MagicChoiceCell>(null, Choices);
            cell.SetCategory(category);
            cell.CellButton.Clicked += () => OnCategoryClick(category);
            cell.Widget.Opacity = 0f;
            cell.Widget.FadeTo(1f, AnimationUtils.FadeSeconds).After(delay);
            delay += NextChoiceDelay;
        }
    }

    private void OnCategoryClick(VeyrandSpellCategoryMetadata category)
    {
        ReleaseGame();
        Finish(false);
        NavigateToScreen(MagicCategorySpellsScreen.GetScreenLink(), new GenericPickerResultArgs(category.Id));
    }
}
