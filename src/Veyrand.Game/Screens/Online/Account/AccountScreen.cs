using System.Net;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Online;

/// <summary>The player's account: to sign in, to see by what names the services know him, and to leave. It needs no running game.</summary>
public sealed class AccountScreen : AbstractPlayerScreen
{
    public RichLabel HintLabel;
    public VerticalStackPanel LoggedOutAccount;
    public TextField AccountNameField;
    public TextField PasswordField;
    public VerticalStackPanel LoggedInAccount;
    public Button DisplayNameLabel;
    public Button GamerTagText;
    public Button UserIdText;
    public Button UsernameText;

    private static IPlayerAuthentication User => GamePlatform.Authentication;

    public static string GetScreenLink() => "LiveOps/Account/Account";

    public override string GetScreenNameForAnalytics() => "SCREEN_ACCOUNT";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        HintLabel.Text = GetString(ContentServer.IsOwn ? "user_account_hint_own" : "user_account_hint");
        UpdateUi();
        if (!fromBack)
        {
            // The login brings back an account that this computer remembers.
            Run(async () =>
            {
                await BackendService.Instance.Login();
                UpdateUi();
            });
        }
    }

    public void OnLoginClick() => Run(() => SignIn(isNewAccount: false));

    public void OnCreateAccountClick() => Run(() => SignIn(isNewAccount: true));

    public void OnLogoutClick() => Run(() => ChangeAccount(User.SignOut));

    public void OnCloudSavesClick() => NavigateToScreen(CloudSavesScreen.GetScreenLink());

    public void OnGamerTagClick() => Copy(BackendService.Instance.GetGamerTag());

    public void OnUserNameClick() => Copy(User.PlayerName);

    public void OnUserIdClick() => Copy(User.PlayerId);

    public void OnDisplayNameClick() => Run(async () =>
    {
        var profile = LiveOpsManager.Instance.GetUserProfile();
        var name = await RenameNpcDialog.CreateInstance(null, this).Show(GetString("user_account_display_name_title"), profile.DisplayName);
        if (name == null || name == profile.DisplayName)
        {
            return;
        }

        var answer = await WaitForServer(IlvaneApi.UpdateDisplayName(name));
        if (answer is not { success: true })
        {
            DisplayMpError(answer);
            return;
        }

        LiveOpsManager.Instance.GetUserProfile().DisplayName = name;
        UpdateUi();
    });

    public void OnMenuClick() => Run(async () =>
    {
        switch (await OpenOptionsMenu(GetString("user_account_title"), "account_menu_options"))
        {
            case -1:
                break;
            case 1:
                await OnDeleteAccountClick();
                break;
            case 2:
                await OnSignOutClick();
                break;
            default:
                OnPrivacyPolicyClick();
                break;
        }
    });

    protected override void OnCreated() => PasswordField.Submitted += _ => OnLoginClick();

    private static void OnPrivacyPolicyClick() => OsTaskHelper.OpenLink(BuildLinks.Current.Privacy);

    private void Copy(string text)
    {
        OsTaskHelper.CopyToClipboard(text);
        Toast(GetString("common_copied", RichText.Escape(text)));
    }

    private async Task OnSignOutClick()
    {
        await ChangeAccount(User.SignOut);
        Withdraw();
    }

    private async Task OnDeleteAccountClick()
    {
        if (await DisplayConfirmPopup(GetString("user_account_title"), GetString("user_account_delete_confirm"), shouldPauseGame: true))
        {
            await ChangeAccount(BackendService.Instance.DeleteAccount);
        }
    }

    private Task SignIn(bool isNewAccount) => ChangeAccount(async () =>
    {
        await User.SignInWithAccount(AccountNameField.Text.Trim(), PasswordField.Text, isNewAccount);
        PasswordField.Text = "";
        Logger.Log("SignIn is successful, welcome!");
    });

    private async Task ChangeAccount(Func<Task> request)
    {
        try
        {
            await BusyPopup.While(this, "cloud_saves_busy", async () =>
            {
                await request();

                // The server has to know whose player this is.
                await LiveOpsManager.Instance.GetUserProfileOrLogin().LogFailure();
            });
        }
        catch (SignInException refusal)
        {
            Logger.Log(refusal.Message);
            Toast(Explain(refusal.Error));
        }
        catch (HttpRequestException exception) when (exception.StatusCode == HttpStatusCode.Unauthorized)
        {
            // Such as one that was deleted from another computer.
            Toast(Explain(SignInError.Expired));
        }
        catch (HttpRequestException exception)
        {
            Logger.LogException(exception);
            ToastWithTranslation("common_network_error");
        }

        UpdateUi();
    }

    private string Explain(SignInError error) =>
        GetStringArray("user_account_refusals").ElementAtOrDefault((int)error - 1) ?? $"{GetString("common_network_error")} - Error{(int)error}";

    private void UpdateUi()
    {
        Life.ThrowIfCancellationRequested();
        var profile = LiveOpsManager.Instance.GetUserProfile();
        LoggedInAccount.Visible = User.IsAccountSignedIn;
        LoggedOutAccount.Visible = !User.IsAccountSignedIn;
        UserIdText.Text = GetString("user_account_id", RichText.Escape(User.PlayerId));
        UsernameText.Text = GetString("user_account_name", RichText.Escape(User.PlayerName));
        DisplayNameLabel.Visible = profile != null;
        DisplayNameLabel.Text = GetString("user_account_display_name", profile?.DisplayName is { Length: > 0 } name ? RichText.Escape(name) : "...");
        GamerTagText.Visible = BackendService.Instance.IsLoggedIn;
        GamerTagText.Text = GetString("user_gamertag", BackendService.Instance.GetGamerTag());
    }
}
