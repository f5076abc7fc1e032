/*
 * Lets a colour be picked or typed as a hex code and hands it to whoever awaits Show. The
 * overloads lead to the one that takes an Rgba, which opens the sheet and begins the question.
 * Confirming or clearing answers with a colour, while closing or destroying the sheet answers
 * null.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>Asks for a colour: eight digits RRGGBBAA, "00000000" for none, null when closed.</summary>
public sealed class ColorPickerDialog : GameBottomSheet
{
    private const string NoColor = "00000000";

    private readonly Answer<string> selectionTask = new(null);

    public TextField HexCodeField;
    public ColorField ColorPicker;
    public Picture ColorPreview;
    public Button ClearButton;
    public float AlphaFactor = 1f;

    public override void Show() => Show(new Rgba(0f, 0f, 1f), false);

    public Task<string> Show(string hexCode, bool canClear) => Show(ColorUtils.ParseColor(hexCode), canClear);

    public Task<string> Show(CustomColor customColor, bool canClear) => Show(customColor.ColorCode, canClear);

    public Task<string> Show(Rgba color, bool canClear)
    {
        base.Show();
        ColorPicker.Color = color;
        ClearButton.Visible = canClear;
        return selectionTask.Ask();
    }

    public void OnValidateClick()
    {
        var text = HexCodeField.Text.ToUpperInvariant();
        // Only the full form passes, such as "#FF8000"; anything else brings a toast and leaves
        // the sheet open with its question pending.
        if (text.Length == 7 && text[0] == '#' && Rgba.TryFromHex(text, out var color))
        {
            // The answer must come before Hide, which dismisses the question: the first answer
            // counts, so the other order would yield null.
            selectionTask.Give(ColorUtils.ToAlpha(color, AlphaFactor).ToHex());
            Hide(true);
        }
        else
        {
            ToastWithTranslation("color_code_error");
        }
    }

    public void OnClearColorClick()
    {
        selectionTask.Give(NoColor);
        Hide(true);
    }

    public override void Hide(bool animate)
    {
        base.Hide(animate);
        selectionTask.Dismiss();
    }

    protected override void OnCreated()
    {
        ColorPicker.ColorChanged += OnColorChanged;
        HexCodeField.Changed += OnTyped;
        HexCodeField.Submitted += _ => OnValidateClick();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // A sheet that goes without Hide still answers, or its caller would wait on.
        selectionTask.Dismiss();
    }

    private void OnColorChanged(Rgba color)
    {
        ColorPreview.Color = color;
        // Cuts the alpha digits off: "FF8000FF" becomes "#FF8000".
        HexCodeField.Text = "#" + color.ToHex()[..6];
    }

    private void OnTyped(string text)
    {
        if (text.Length == 7 && Rgba.TryFromHex(text, out var color))
        {
            ColorPreview.Color = color;
        }
    }
}
