using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>Puts together a report to the makers, with pictures of the moment and the kept exceptions, and sends it.</summary>
public class UserReportBuilder
{
    private const int ScreenshotSide = 2048;
    private const int ThumbnailSide = 512;

    public bool IsInSilentMode = true;
    public bool IncludeScreenshots = true;
    public bool IncludeThumbnail = true;

    private bool isCreatingUserReport;
    private bool isSubmitting;

    public event Action UserReportSubmitting;

    public enum UserReportingState
    {
        Idle = 0,
        CreatingUserReport = 1,
        ShowingForm = 2,
        SubmittingForm = 3,
    }

    public UserReport CurrentUserReport { get; set; }

    public UserReportingState State => CurrentUserReport switch
    {
        null => isCreatingUserReport ? UserReportingState.CreatingUserReport : UserReportingState.Idle,
        _ when IsInSilentMode => UserReportingState.Idle,
        _ => isSubmitting ? UserReportingState.SubmittingForm : UserReportingState.ShowingForm,
    };

    /// <summary>Greets the report service; its answer is of no interest.</summary>
    public void Start() => _ = GamePlatform.Backend.IsAvailable ? GamePlatform.Reports.Ping().LogFailure() : null;

    public bool IsSubmitting() => isSubmitting;

    /// <summary>In silent mode the report is sent at once. The task never fails.</summary>
    public async Task CreateUserReport()
    {
        if (isCreatingUserReport)
        {
            return;
        }

        Logger.Log("A user report is being created");
        isCreatingUserReport = true;
        await Assemble().LogFailure();
        isCreatingUserReport = false;
        if (IsInSilentMode)
        {
            await SubmitUserReport();
        }
    }

    public async Task SubmitUserReport()
    {
        if (isSubmitting || CurrentUserReport == null)
        {
            return;
        }

        isSubmitting = true;
        RaiseUserReportSubmitting();
        Logger.Log(await GamePlatform.Reports.Submit(CurrentUserReport).LogFailure() ? "The user report has been sent" : "SubmitUserReport error");
        (CurrentUserReport, isSubmitting) = (null, false);
    }

    public void CancelUserReport() => CurrentUserReport = null;

    protected virtual void RaiseUserReportSubmitting() => UserReportSubmitting?.Invoke();

    private static Dictionary<string, string> GetDeviceMetadata()
    {
        var metadata = new Dictionary<string, string>();
        if (BackendService.Instance.IsLoggedIn)
        {
            metadata["gamerTag"] = BackendService.Instance.GetGamerTag();
        }

        if (GamePlatform.Authentication is { IsSignedIn: true } user)
        {
            metadata["unityPlayerId"] = user.PlayerId;
            metadata["unityPlayerName"] = user.PlayerName;
        }

        var handler = ExceptionHandler.Instance;
        metadata["exceptions"] = "Hi Orvanta! Here are some Veyrand exceptions: \n" + string.Concat(handler.ListLastExceptions.Select(text => $"---{text}\n"));
        metadata["overall_exceptions"] = JsonConverter.ToJson(handler.ListLastCrossSessionExceptions);
        return metadata;
    }

    private async Task Assemble()
    {
        // The exception may have come in the middle of drawing, or from another thread.
        await GamePlatform.MainThread.Delay(0);
        var host = GamePlatform.Host;
        var platform = OperatingSystem.IsWindows() ? "windows" : OperatingSystem.IsMacOS() ? "macos" : "linux";
        CurrentUserReport = new UserReport(
            GetDeviceMetadata(),
            new() { ["Platform.Version"] = $"{platform}.{host.AppVersion}" },
            IncludeScreenshots ? host.TakeScreenshot(ScreenshotSide) : null,
            IncludeThumbnail ? host.TakeScreenshot(ThumbnailSide) : null);
    }
}
