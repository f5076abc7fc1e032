using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>A question with a yes and ways to say no.</summary>
public sealed class ConfirmPopup : YesOrNoPopup
{
    private const int EmblemSize = 220;

    /// <summary>What the smallest window leaves for the text below a picture.</summary>
    private const int HintHeightBelowImage = 580;

    public RichLabel Title;
    public HtmlText Hint;
    public ScrollView HintScroll;
    public Picture HeaderImage;
    public Button ConfirmButton;
    public Button SecondaryActionButton;

    public static ConfirmPopup CreateInstance(
        UiTemplate template, AbstractScreen screen, string title, string hint, bool useCloseButton = false, bool withLinkableText = false)
    {
        var popup = screen.InstantiateTemplate<ConfirmPopup>(template, screen.Canvas);
        if (title != null)
        {
            popup.Title.Text = title;
        }

        if (hint != null)
        {
            var proceed = screen.GetString("common_proceed");
            popup.Hint.UpdateText(hint.Replace("{{PROCEED}}", proceed).Replace("{PROCEED}", proceed));
        }

        popup.ConfirmButton.Text = screen.GetString(useCloseButton ? "close" : "common_proceed");
        if (withLinkableText)
        {
            screen?.OpenLinksOf(popup.Hint.Widget);
        }

        popup.ShouldDestroyAfterHide = true;
        popup.SetActive(false);
        return popup;
    }

    public void SetHeaderImage(Sprite sprite)
    {
        HeaderImage.Sprite = sprite.Name;
        HeaderImage.Visible = true;
        HintScroll.MaxHeight = HintHeightBelowImage;

        // Views keep the layout's height; emblems and faces are small by nature and grow to a size worth looking at.
        var (width, height) = UiResources.Art.GetSize(sprite.Name);
        if (width <= height)
        {
            HeaderImage.Width = HeaderImage.Height = EmblemSize;
        }
    }

    /// <summary>Shows a second button that does something else and counts as a no.</summary>
    public void SetupSecondaryActionButton(string text, Action clickListener)
    {
        SecondaryActionButton.Visible = true;
        SecondaryActionButton.Text = text;
        SecondaryActionButton.RemoveAllListeners();
        SecondaryActionButton.Clicked += () =>
        {
            clickListener?.Invoke();
            Hide();
        };
    }

    /// <summary>Paints the second button as the main one, for a message whose confirm button only closes it.</summary>
    public void RecommendSecondaryAction()
    {
        (ConfirmButton.Look, SecondaryActionButton.Look) = (SecondaryActionButton.Look, ConfirmButton.Look);
        ((Container)ConfirmButton.Parent).Widgets.Move(0, 1);
    }

    protected override void Update(float seconds)
    {
        var main = SecondaryActionButton is { Visible: true, Look: "primary" } ? SecondaryActionButton : ConfirmButton;
        if (WasEnterPressed && main is { Visible: true, Enabled: true })
        {
            main.Click();
        }
    }
}
