using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The base of screens on which somebody speaks and the player picks an answer.</summary>
public abstract class GenericNpcDialogScreen : AbstractPlayerScreen
{
    public bool ShouldAnimateResponses = true;

    /// <summary>Seconds until the first answer appears.</summary>
    public float InitialDelayFadeQuestionButtons = 1.25f;

    /// <summary>Seconds between one answer and the next.</summary>
    public float DelayFadeQuestionButtons = 0.25f;

    public ScreenHeader ToolbarTitle;
    public ScrollView ScrollRect;
    public VerticalStackPanel Content;

    public override bool ShouldPauseGameWhenEntering() => true;

    /// <summary>Shows one speech with its answers in place of whatever was there.</summary>
    public void DisplayDialogAndChoices(string title, string text, IEnumerable<DialogChoice> listChoices)
    {
        Content.DestroyAllChildren();
        AddDialogCell(title, text);
        var index = 0;
        foreach (var choice in listChoices)
        {
            AddChoiceCell(index++, choice);
        }
    }

    protected virtual DialogChoiceCell AddChoiceCell(int index, DialogChoice replyOption)
    {
        var cell = InstantiateTemplate<DialogChoiceCell>(null, Content);
        cell.ChoiceLabel.Text = TransformText(replyOption.Text);
        cell.ChoiceButton.Clicked += () =>
        {
            // The second half of a double click would say something that can't be read yet.
            if (cell.Widget.Opacity > 0f)
            {
                OnChoiceSelected(replyOption);
            }
        };
        if (ShouldAnimateResponses)
        {
            cell.Widget.Opacity = 0f;
            cell.Widget.FadeTo(1f, AnimationUtils.FadeSeconds).After(InitialDelayFadeQuestionButtons + (DelayFadeQuestionButtons * index));
        }

        return cell;
    }

    protected virtual void OnChoiceSelected(DialogChoice replyOption)
    {
    }

    protected virtual NpcConversationCell AddDialogCell(string text, VeyrandNpc author)
    {
        var cell = AddDialogCell(RichText.Escape(author.GetDisplayName()), text);
        cell.SetAuthor(author);
        return cell;
    }

    protected virtual NpcConversationCell AddDialogCell(string title, string text)
    {
        var cell = InstantiateTemplate<NpcConversationCell>(null, Content);
        cell.MessageAuthor.Text = title;
        cell.MessageText.Text = TransformText(text);
        return cell;
    }

    protected virtual string TransformText(string text) => DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(text, '|');

    /// <summary>One answer that the player can give.</summary>
    public sealed class DialogChoice
    {
        public int Index;
        public string Text;

        /// <summary>Whatever the screen wants to find again when the answer is picked.</summary>
        public object Tag;
        public bool IsChoiceButton;
        public Rgba ButtonBackgroundColor;
        public Rgba ButtonTextColor;
    }
}
