namespace Veyrand.Game;

/// <content>Questions to the player.</content>
public abstract partial class AbstractScreen
{
    /// <summary>Asks for a yes; the game holds still meanwhile when <paramref name="shouldPauseGame"/>.</summary>
    public async Task<bool> DisplayConfirmPopup(
        string title, string hint, bool useCloseButton = false, Sprite headerSprite = null, bool shouldPauseGame = false)
    {
        var popup = ConfirmPopup.CreateInstance(GetScreenManager().ConfirmPopupTemplate, this, title, hint, useCloseButton, false);
        if (headerSprite != null)
        {
            popup.SetHeaderImage(headerSprite);
        }

        using var hold = HoldGame(shouldPauseGame);
        return await popup.Show();
    }

    public Task<int> OpenOptionsMenu(string title, string arraysResKey) => OpenOptionsMenu(title, GetStringArray(arraysResKey));

    public Task<int> OpenOptionsMenu(string title, string[] options) => OpenOptionsMenu(title, [.. options], false, false);

    /// <summary>Lets the player choose from a list; -1 when nothing was chosen.</summary>
    public async Task<int> OpenOptionsMenu(string title, List<string> listLabels, bool shouldPauseGame, bool shouldUseLargeTemplate)
    {
        var popup = GenericStringPickerPopup.InstantiateNewPopup(this, GetScreenManager().GenericStringPickerPopupTemplate, true);
        popup.ShouldUseLargeCellTemplate = shouldUseLargeTemplate;
        using var hold = HoldGame(shouldPauseGame);
        return await popup.Show(title, listLabels, -1);
    }

    // Given back however the dialog ends, so that no dialog leaves the game standing still.
    private IDisposable HoldGame(bool isWanted) => isWanted && IsInGameScene() ? VeyrandGameEngine.Instance.HoldPause() : null;
}
