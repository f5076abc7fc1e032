using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>Asks for a name, with help from chance and from the ancestors; or for any other short text.</summary>
public sealed class RenameNpcDialog : GamePopup
{
    private readonly Answer<string> selectionTask = new(null);
    private VeyrandNpc selectedNpc;
    private List<string> listNamesSuggestions = [];

    public RichLabel DialogTitle;
    public AvatarView EventImage;
    public Picture HeaderImage;
    public TextField NameField;
    public Button RanndomNameButton;
    public Button SuggestionsButton;

    /// <summary>A shorter name is refused, and the dialog stays open.</summary>
    public int ShortestName;

    /// <summary>What the player is told of a name that is too short; null refuses it without a word.</summary>
    public string TooShortKey = "common_error_name_length";

    public static RenameNpcDialog CreateInstance(UiTemplate template, AbstractScreen screen) => CreateInstance(template, screen, screen.Canvas);

    /// <summary>Creates it in a place of its own, for what belongs to no screen.</summary>
    public static RenameNpcDialog CreateInstance(UiTemplate template, OrvantaComponent owner, Container parent)
    {
        var dialog = owner.InstantiateTemplate<RenameNpcDialog>(template, parent);
        dialog.ShouldDestroyAfterHide = true;
        dialog.SetActive(false);
        return dialog;
    }

    /// <summary>Answers with the new first name, or with null when the dialog was closed. The character itself stays as it is.</summary>
    public Task<string> Show(VeyrandNpc npc, bool canSuggestNames)
    {
        selectedNpc = npc;
        listNamesSuggestions = canSuggestNames ? ComputeSuggestions(npc) : [];
        EventImage.SetNpc(npc);
        return Ask(npc.GetDisplayName(), npc.FirstName);
    }

    public Task<string> Show(string title, string existingText, Sprite headerSprite = null)
    {
        HeaderImage.Sprite = headerSprite?.Name;
        HeaderImage.Visible = headerSprite != null;
        selectedNpc = null;
        listNamesSuggestions = [];
        return Ask(title, existingText);
    }

    public void OnConfirmClick()
    {
        var name = Strings.CleanInput(NameField.Text);
        if (name.Length < ShortestName)
        {
            Toast(GetString(TooShortKey, ShortestName));
            return;
        }

        selectionTask.Give(name);
        base.Hide();
    }

    public override void Hide()
    {
        base.Hide();
        selectionTask.Dismiss();
    }

    public void OnRandomNameClick()
    {
        // The name is drawn by the character itself, who keeps the old one until the player has decided.
        var formerName = selectedNpc.FirstName;
        selectedNpc.GenerateFirstNameFromGender(DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata);
        NameField.Text = selectedNpc.FirstName;
        selectedNpc.FirstName = formerName;
    }

    public void OnNameAfterAncestorClick() => NameField.Text = listNamesSuggestions.Sample();

    protected override void OnCreated() => NameField.Submitted += _ => OnConfirmClick();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();
    }

    private static List<string> ComputeSuggestions(VeyrandNpc npc) => VeyrandCharacterEngine.Instance.GetListAncestorsOfNpcNames(npc)
        .Where(name => !string.IsNullOrEmpty(name))
        .Distinct()
        .Select(Strings.IncrementRomanNumeral)
        .ToList();

    private Task<string> Ask(string title, string text)
    {
        DialogTitle.Text = title;
        NameField.Text = text;
        EventImage.SetActive(selectedNpc != null);
        RanndomNameButton.Visible = selectedNpc != null;
        SuggestionsButton.Visible = listNamesSuggestions.Count > 0;
        var answer = selectionTask.Ask();
        base.Show();
        NameField.SetKeyboardFocus();
        NameField.SelectAll();
        return answer;
    }
}
