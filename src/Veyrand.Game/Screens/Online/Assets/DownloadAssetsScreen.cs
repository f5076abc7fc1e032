using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>Gets all the music ready at once, so that no piece keeps the player waiting later.</summary>
public sealed class DownloadAssetsScreen : AbstractScreen
{
    public CorgiProgressBar ProgressBar;
    public Widget DownloadingLayout;
    public Widget SuccessLayout;
    public Widget ErrorLayout;

    public static string GetScreenLink() => "Common/DownloadAssets";

    public override string GetScreenNameForAnalytics() => "SCREEN_DOWNLOAD_ASSETS";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            Run(Download);
        }
    }

    private async Task Download()
    {
        OnProgressEvent(0);
        var outcome = SuccessLayout;
        try
        {
            await CdnAssetsHelper.Instance.LoadCdn(OnProgressEvent);
            SendEvent("EVENT_CDN_SUCCESS");
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            outcome = ErrorLayout;
        }

        if (!IsDestroyed)
        {
            DownloadingLayout.Visible = false;
            outcome.Visible = true;
        }
    }

    private void OnProgressEvent(int progress)
    {
        if (!IsDestroyed)
        {
            ProgressBar.UpdateBar(progress, 0f, 100f, false);
        }
    }
}
