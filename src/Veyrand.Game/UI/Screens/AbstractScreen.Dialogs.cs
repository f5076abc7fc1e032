using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Game.UI;

/// <content>Questions to the player.</content>
public abstract partial class AbstractScreen
{
    private ColorPickerDialog colorPicker;

    /// <summary>Asks for a yes; the game holds still meanwhile when <paramref name="shouldPauseGame"/>.</summary>
    public async Task<bool> DisplayConfirmPopup(
        string title, string hint, bool useCloseButton = false, Sprite headerSprite = null, bool shouldPauseGame = false, string headerUrl = null)
    {
        var popup = ConfirmPopup.CreateInstance(GetScreenManager().ConfirmPopupTemplate, this, title, hint, useCloseButton, false);
        if (headerSprite != null)
        {
            popup.SetHeaderImage(headerSprite);
        }

        if (Vezavodadodiz.IsRemote(headerUrl))
        {
            popup.HeaderImage.Visible = true;
            Vezavodadodiz.Cover(popup.HeaderImage, headerUrl, Vezavodadodiz.PageSize);
        }

        using var hold = HoldGame(popup, shouldPauseGame);
        return UnlessOver(await popup.Show());
    }

    public Task<int> OpenOptionsMenu(string title, string arraysResKey) => OpenOptionsMenu(title, GetStringArray(arraysResKey));

    public Task<int> OpenOptionsMenu(string title, string[] options) => OpenOptionsMenu(title, [.. options], false, false);

    /// <summary>Lets the player choose from a list; -1 when nothing was chosen.</summary>
    public async Task<int> OpenOptionsMenu(string title, List<string> listLabels, bool shouldPauseGame, bool shouldUseLargeTemplate)
    {
        var popup = GenericStringPickerPopup.InstantiateNewPopup(this, GetScreenManager().GenericStringPickerPopupTemplate, true);
        popup.ShouldUseLargeCellTemplate = shouldUseLargeTemplate;
        using var hold = HoldGame(popup, shouldPauseGame);
        return UnlessOver(await popup.Show(title, listLabels, -1));
    }

    /// <summary>Lets the player choose a picture; the former one when he closes the dialog.</summary>
    public async Task<int> PickSprite(string title, IReadOnlyList<Sprite> sprites, int chosen)
    {
        var index = UnlessOver(await GenericSpritePicker.InstantiateNewPopup(this, null, true).Show(title, sprites, chosen));
        return index < 0 ? chosen : index;
    }

    /// <summary>Lets the player choose a colour; the former one when he closes the dialog.</summary>
    public async Task<string> PickColor(string color, float alphaFactor = 1f, bool canClear = false)
    {
        colorPicker ??= InstantiateTemplate<ColorPickerDialog>(null, Canvas);
        colorPicker.AlphaFactor = alphaFactor;
        var picked = UnlessOver(await colorPicker.Show(color, canClear));
        return string.IsNullOrEmpty(picked) ? color : picked;
    }

    // A question that went with its screen ends the flow that asked it: the game may be gone too.
    private T UnlessOver<T>(T answer)
    {
        Life.ThrowIfCancellationRequested();
        return answer;
    }

    // Given back however the dialog ends, so that no dialog leaves the game standing still.
    private PauseHold HoldGame(GameDialog dialog, bool isWanted) =>
        isWanted && IsInGameScene() ? VeyrandGameEngine.Instance.HoldPause(dialog.Life) : null;
}
