using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>Something that masons build: its picture, what it brings, and either its price or how far it has got.</summary>
public sealed class WorkCard : OrvantaComponent
{
    private const float OpacityOfTheUnfinished = 0.5f;

    public Picture Icon;
    public RichLabel NameLabel;
    public RichLabel DescriptionLabel;
    public RichLabel EffectsLabel;
    public RichLabel NoteLabel;
    public Container PriceContainer;
    public RichLabel PriceLabel;
    public RichLabel PriceNoteLabel;
    public Container ProgressContainer;
    public CorgiProgressBar ProgressBar;
    public RichLabel ProgressLabel;

    public void SetWork(Sprite icon, string name, string description, string effects)
    {
        Icon.Sprite = icon?.Name;
        Icon.Opacity = 1f;
        NameLabel.Text = name;
        EffectsLabel.Text = effects;
        SetDescription(description);
        SetNote("");
        PriceContainer.Visible = false;
        ProgressContainer.Visible = false;
    }

    public void SetDescription(string text) => Set(DescriptionLabel, text);

    /// <summary>A small line at the bottom.</summary>
    public void SetNote(string text) => Set(NoteLabel, text);

    /// <summary>It can't be begun yet, and the card says why.</summary>
    public void SetLocked(string reason)
    {
        Icon.Opacity = OpacityOfTheUnfinished;
        SetNote(reason);
    }

    public void ShowPrice(int price, string note)
    {
        PriceContainer.Visible = true;
        PriceLabel.Text = price.ToString("N0", CultureInfo.CurrentCulture);
        PriceNoteLabel.Text = note;
    }

    /// <summary>It stands under scaffolding: so much of the work is done.</summary>
    public void ShowProgress(float done, float whole, string label)
    {
        Icon.Opacity = OpacityOfTheUnfinished;
        ProgressContainer.Visible = true;
        ProgressBar.UpdateBar(done, 0, whole, false);
        ProgressLabel.Text = label;
    }

    private static void Set(RichLabel label, string text)
    {
        label.Text = text;
        label.Visible = !string.IsNullOrEmpty(text);
    }
}
