/*
 * Lets the player set a number by slider or by typing, with the slider holding the value that
 * counts. A moved slider writes to the field through OnValueChanged, and typed text moves the
 * slider through OnInputFieldChanged. The isTyping flag keeps that second path from rewriting the
 * text under the player's hands. OnValidateClick answers only when field and slider agree; closing
 * or destroying the dialog dismisses the question.
 */
using System.Globalization;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>Asks for a whole number between two bounds; -1 when cancelled.</summary>
public sealed class NumberPickerDialog : GamePopup
{
    private readonly Answer<int> selectionTask = new(-1);

    // The field is left alone while the player writes in it: "2" may become "20".
    private bool isTyping;

    public RichLabel TitleLabel;
    public RichLabel HintLabel;
    public Slider NumberSlider;
    public TextField NumberField;
    public int MinValue;
    public int MaxValue = int.MaxValue;

    public static NumberPickerDialog InstantiateNewPopup(AbstractScreen screen, UiTemplate template, bool shouldDestroyAfterHide)
    {
        var popup = screen.InstantiateTemplate<NumberPickerDialog>(template, screen.Canvas);
        popup.ShouldDestroyAfterHide = shouldDestroyAfterHide;
        popup.SetActive(false);
        return popup;
    }

    /// <summary>The hint is what is worth knowing before one decides; there need not be any.</summary>
    public Task<int> Show(string title, int minValue, int maxValue, int defaultValue, string hint = null)
    {
        base.Show();
        (MinValue, MaxValue) = (minValue, maxValue);
        (NumberSlider.MinValue, NumberSlider.MaxValue) = (minValue, maxValue);
        // Math.Clamp throws when the upper bound is below the lower one, so the upper is raised
        // first: bounds 5 and 3 give 5.
        NumberSlider.Value = Math.Clamp(defaultValue, minValue, Math.Max(minValue, maxValue));
        // Fills the field even if the assignment above changed nothing and so raised no event.
        OnValueChanged(NumberSlider.Value);
        TitleLabel.Text = title;
        HintLabel.Text = hint?.FromHtmlComplete();
        HintLabel.Visible = hint != null;
        NumberField.SetKeyboardFocus();
        NumberField.SelectAll();
        return selectionTask.Ask();
    }

    public void OnValidateClick()
    {
        // With a maximum of 100, typing 500 leaves the slider at 100. The first confirmation then
        // only writes 100 into the field, and the second one answers. If the maximum lies below
        // the minimum, no value passes the check and the dialog stays open.
        var value = (int)NumberSlider.Value;
        if (!int.TryParse(NumberField.Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var typed) || typed != value)
        {
            // What was typed is no number within the bounds: show the nearest one before it counts.
            OnValueChanged(value);
        }
        else if (value >= MinValue && value <= MaxValue)
        {
            Hide();
            selectionTask.Give(value);
        }
    }

    public override void OnCloseClick()
    {
        Hide();
        selectionTask.Dismiss();
    }

    protected override void OnCreated()
    {
        NumberSlider.WholeNumbers = true;
        NumberSlider.ValueChanged += OnValueChanged;
        NumberField.Changed += OnInputFieldChanged;
        NumberField.Submitted += _ => OnValidateClick();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();
    }

    private void OnValueChanged(float value)
    {
        var text = ((int)value).ToString(CultureInfo.InvariantCulture);
        if (!isTyping && NumberField.Text != text)
        {
            NumberField.Text = text;
            NumberField.CursorPosition = text.Length;
        }
    }

    private void OnInputFieldChanged(string text)
    {
        // Text that is no whole number, such as an empty field, leaves the slider where it was.
        if (int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value))
        {
            isTyping = true;
            // With a minimum of 10, typing "2" puts the slider at 10 while the field still reads
            // "2".
            NumberSlider.Value = Math.Clamp(value, MinValue, Math.Max(MinValue, MaxValue));
            isTyping = false;
        }
    }
}
