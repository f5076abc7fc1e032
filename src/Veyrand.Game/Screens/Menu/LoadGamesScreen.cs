using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>All saved games, to go on with or to delete.</summary>
public sealed class LoadGamesScreen : AbstractScreen
{
    private bool isSortingByDate = true;
    private bool isLoading;

    public ListView Content;
    public Button SortButton;
    public Button CloudSavesButton;

    public static string GetScreenLink() => "MainMenu/LoadGames";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack) => UpdateUi();

    public void OnSortByDateClick()
    {
        isSortingByDate = !isSortingByDate;
        UpdateUi();
    }

    public void OnCloudSavesClick() => NavigateToScreen(CloudSavesScreen.GetScreenLink());

    /// <summary>The Delete key asks about the game under the pointer.</summary>
    protected override void Update(float seconds)
    {
        base.Update(seconds);
        var window = VeyrandWindow.Current;
        if (window.Keys.WasPressed(Keys.Delete) && !window.Keys.IsDialogOpen)
        {
            Content.ShownCells.OfType<GameSaveCell>()
                .FirstOrDefault(cell => cell.Widget.SelfAndDescendants().Contains(window.Pointer.WidgetUnderPointer))?.OnDeleteClick();
        }
    }

    private void UpdateUi()
    {
        var saves = DataContainer.Instance.GetListGameSaves() ?? [];
        if (isSortingByDate)
        {
            saves = [.. saves.OrderByDescending(save => save.LastModificationDate > 0).ThenByDescending(save => save.LastModificationDate)];
        }

        CloudSavesButton.Visible = CloudSaveHelper.IsAvailable;
        SortButton.Visible = saves.Count > 1;
        SortButton.Text = GetString(isSortingByDate ? "load_games_sorted_by_date" : "load_games_sorted_by_creation");
        Content.EmptyText = GetString("load_games_empty");
        Content.Show<GameSaveMetadata, GameSaveCell>(saves, (cell, save) =>
        {
            cell.SetGameSave(save);
            cell.Opened = opened => Run(() => OnSaveClick(opened));
            cell.Deleted = deleted => Run(() => OnDeleteClick(deleted));
        });
    }

    private async Task OnSaveClick(GameSaveMetadata metadata)
    {
        if (isLoading)
        {
            return;
        }

        // A game that was never saved may begin afresh; one whose files are gone must not pass for it.
        if (metadata.LastModificationDate > 0 && !DataContainer.Instance.DataSaver.CheckSaveExists(metadata.GameId))
        {
            ToastWithTranslation("main_menu_continue_error");
            return;
        }

        isLoading = true;
        DataContainer.Instance.SetGameSaveId(metadata.GameId);
        await GameStarter.StartLoading(this);
    }

    private async Task OnDeleteClick(GameSaveMetadata gameSave)
    {
        var title = RichText.Escape(gameSave.RulerName) ?? GetString("load_games_never_saved");
        var popup = ConfirmPopup.CreateInstance(ScreenManager.ConfirmPopupTemplate, this, title, GetString("main_menu_save_delete_hint"));
        popup.ConfirmButton.TextKey = "load_games_delete_confirm";
        popup.SetupSecondaryActionButton(GetString("cancel"), null);
        if (!await popup.Show())
        {
            return;
        }

        try
        {
            DataContainer.Instance.DeleteGameSave(gameSave);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogWarning($"The game {gameSave.GameId} can't be deleted: {exception.Message}");
            ToastWithTranslation("load_games_delete_error");
            return;
        }

        UpdateUi();
        SendEvent("EVENT_SAVE_DELETE");
        BackendService.Instance.SendEvent("EVENT_SAVE_DELETE");
        Logger.Log("Game save deleted");
    }
}
