using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>The player's own tag as an invitation, and the place for the tag of whoever invited him.</summary>
public sealed class UserReferralDialog : GamePopup
{
    private const int OwnCodePage = 0;
    private const int EntryPage = 1;
    private const int WaitingPage = 2;
    private const int CodeLength = 7;
    private const int WaitMs = 500;

    public Pages Pages;
    public RichLabel GamerTagLabel;
    public TextField ReferrerCodeField;

    private static BackendService Backend => BackendService.Instance;

    private string Invitation => GetString("settings_referral_shared_text", Backend.GetGamerTag());

    public override void Show()
    {
        if (!Backend.IsLoggedIn)
        {
            ToastWithTranslation("settings_referral_account_needed");
            Destroy();
            return;
        }

        ShouldDestroyAfterHide = true;
        base.Show();
        GamerTagLabel.Text = Backend.GetGamerTag();
        SendEvent("EVENT_REFERRAL_DIALOG");
    }

    public void OnCopyMyCodeClick()
    {
        OsTaskHelper.CopyToClipboard(Invitation);
        ToastWithTranslation("settings_referral_copy_success");
        SendEvent("EVENT_REFERRAL_COPY");
    }

    public void OnShareCodeClick()
    {
        OsTaskHelper.ShareText(GetString("settings_referral_title"), Invitation);
        SendEvent("EVENT_REFERRAL_SHARE");
    }

    public void OnSwitchToCodeLayoutClick()
    {
        if (Backend.UserReadOnlyData?.GetValueOrDefault("isReferrer") == "true")
        {
            ToastWithTranslation("settings_referral_use_code_already");
            return;
        }

        ReferrerCodeField.Text = "";
        Pages.Open(EntryPage);
        ReferrerCodeField.SetKeyboardFocus();
    }

    public void OnValidateCodeClick()
    {
        var code = ReferrerCodeField.Text.Trim().ToUpperInvariant();
        if (code.Length < CodeLength)
        {
            ToastWithTranslation("mp_gamer_tag_error");
        }
        else if (code == Backend.GetGamerTag())
        {
            ToastWithTranslation("settings_referral_use_code_same");
        }
        else if (Pages.OpenIndex == EntryPage)
        {
            Run(() => SendCode(code));
        }
    }

    protected override void OnCreated() => ReferrerCodeField.Submitted += _ => OnValidateCodeClick();

    private async Task SendCode(string code)
    {
        Pages.Open(WaitingPage);
        await DelayAsync(WaitMs);
        var request = IlvaneApi.UseReferralCode(code);
        var answer = await request.LogFailure() ? request.Result : null;
        var isAccepted = answer is { success: true, IsError: false };
        if (isAccepted)
        {
            SendEvent("EVENT_REFERRAL_USE");

            // The diamonds and the mark of a used code are known only from the login otherwise.
            await Task.WhenAll(Backend.GetUserData(null, null), LiveOpsManager.Instance.GetUserProfileOrLogin().LogFailure());
        }

        Toast(isAccepted ? GetString("settings_referral_success")
            : string.IsNullOrEmpty(answer?.message) ? GetString("mp_gamescore_loading_error")
            : RichText.Escape(answer.message));
        Life.ThrowIfCancellationRequested();
        Pages.Open(isAccepted ? OwnCodePage : EntryPage);
    }
}
