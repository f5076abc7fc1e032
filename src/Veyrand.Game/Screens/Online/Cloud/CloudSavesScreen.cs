using System.Net;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>The games that the player keeps in the cloud: to send the running one, to bring one back, to delete one.</summary>
public sealed class CloudSavesScreen : AbstractScreen
{
    private const int MaxCloudSaves = 5;

    // Null until the cloud has answered.
    private List<string> listCloudFiles;

    public RichLabel HintLabel;
    public ListView Content;
    public Button SaveCurrentSaveButton;
    public Button AccountButton;

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    public static string GetScreenLink() => "LiveOps/Account/CloudSaves";

    public override string GetScreenNameForAnalytics() => "SCREEN_CLOUD_SAVES";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        HintLabel.Text = GetString(ContentServer.IsOwn ? "cloud_saves_hint_own" : "cloud_saves_hint");
        Run(() => AskCloud(async () =>
        {
            await BackendService.Instance.Login();
            await UpdateUi();
        }));
    }

    public void OnAccountClick() => NavigateToScreen(AccountScreen.GetScreenLink());

    public void OnSaveCurrentSaveClick() => Run(async () =>
    {
        if (!BackendService.Instance.IsLoggedIn)
        {
            OnNetworkError();
            return;
        }

        if (!GamePlatform.Authentication.IsAccountSignedIn)
        {
            ToastWithTranslation("cloud_saves_account_needed");
            OnAccountClick();
            return;
        }

        // The year is part of the name: it must not turn while the player is asked.
        using var hold = Driver.HoldPause(Life);
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var isKnown = listCloudFiles.Contains(CloudSaveHelper.GetNameForCloudSaveFile(DataContainer.Instance.DataSaver, Driver.World, player, false));
        if (!isKnown && listCloudFiles.Count >= MaxCloudSaves)
        {
            Toast(GetString("cloud_saves_limit_reached", MaxCloudSaves));
        }
        else if (!isKnown || await Confirm("cloud_saves_save_overwrite_confirm"))
        {
            await AskCloud(async () =>
            {
                if (await SaveRunningGame())
                {
                    await CloudSaveHelper.Upload(Driver.World, player, isDebug: false, null, shouldSendAutoSave: false);
                    OnCurrentSaveSentToCloud();
                }
            });
        }
    });

    private Task<bool> Confirm(string textKey) => DisplayConfirmPopup(GetString("cloud_saves_title"), GetString(textKey), shouldPauseGame: true);

    private async Task AskCloud(Func<Task> request)
    {
        try
        {
            await BusyPopup.While(this, "cloud_saves_busy", request);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception, true);
            if (exception is HttpRequestException { StatusCode: HttpStatusCode.Unauthorized })
            {
                // Such as after the account was deleted from another computer.
                Toast(GetStringArray("user_account_refusals")[(int)SignInError.Expired - 1]);
                AccountButton.Visible = true;
                return;
            }

            ToastWithTranslation(CloudSaveHelper.IsForLackOfRoom(exception) ? "cloud_saves_no_room" : "liveops_error_network");
        }
    }

    private async Task UpdateUi()
    {
        AccountButton.Visible = !GamePlatform.Authentication.IsAccountSignedIn;
        var keys = await CloudSaveHelper.ListPlayerFiles();
        if (IsDestroyed)
        {
            return;
        }

        listCloudFiles = [.. keys.Where(key => GamePlatform.Host.IsDebugBuild || !CloudSaveHelper.IsDebugSave(key))];
        SaveCurrentSaveButton.Visible = IsInGameScene();
        Content.EmptyTextKey = "cloud_saves_empty";
        Content.Show<string, CloudSaveCell>(listCloudFiles, (cell, key) =>
        {
            cell.SetKey(key);
            cell.Opened = () => Run(() => OnLoadSaveClick(key));
            cell.Deleted = () => Run(() => OnDeleteClick(key));
        });
    }

    private async Task<bool> SaveRunningGame() => !IsInGameScene() || await PauseMenu.SaveAndWait();

    private void OnCurrentSaveSentToCloud()
    {
        Run(() => AskCloud(UpdateUi));
        ToastWithTranslation("cloud_saves_save_success");
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        SendEvent("EVENT_CLOUD_SAVE");
        BackendService.Instance.SendEvent("EVENT_CLOUD_SAVE");
    }

    private async Task OnLoadSaveClick(string key)
    {
        var question = GetString("cloud_saves_load_confirm");
        if (!await DisplayConfirmPopup(
            GetString("cloud_saves_title"),
            GetScreenManager().LeavingWarning is { } loss ? $"{loss}<br><br>{question}" : question,
            shouldPauseGame: true))
        {
            return;
        }

        await AskCloud(async () =>
        {
            GetScreenManager().SettleAndClose();
            if (await SaveRunningGame())
            {
                await CloudSaveHelper.RestoreCloudSaveFromKey(DataContainer.Instance.DataSaver, key, isSuccess => OnCloudSaveRestored(key, isSuccess));
            }
        });
    }

    private void OnCloudSaveRestored(string key, bool isSuccess)
    {
        if (!isSuccess)
        {
            ToastWithTranslation("cloud_saves_load_error");
            return;
        }

        SendEvent("EVENT_CLOUD_LOAD");
        BackendService.Instance.SendEvent("EVENT_CLOUD_LOAD", new() { ["key"] = key });
        GameStarter.ReloadSave();
    }

    private async Task OnDeleteClick(string key)
    {
        if (!await Confirm("cloud_saves_delete_confirm"))
        {
            return;
        }

        await AskCloud(async () =>
        {
            await CloudSaveHelper.DeleteSave(key);
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            BackendService.Instance.SendEvent("EVENT_CLOUD_DELETE", new() { ["key"] = key });
            await UpdateUi();
        });
    }
}
