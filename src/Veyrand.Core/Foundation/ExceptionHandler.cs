/*
 * Collects exceptions that reach the host's log and prepares them for a report. Init subscribes to
 * the log, and OnLogWritten passes each entry to HandleException, which keeps it for the session
 * and records telemetry. Entries that are not network noise also go into a list stored as a
 * preference, which outlives the session, and may trigger SubmitReport. One handler is shared
 * through Instance, and its flags limit nested handling and repeated reports.
 */
using Veyrand.Core.Online;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>Remembers the errors that escaped, so that the player can report them.</summary>
public class ExceptionHandler
{
    /// <summary>
    /// Applies to each of the two lists separately.
    /// </summary>
    public const int MAX_EXCEPTIONS_STORED = 12;
    public const string PLAYER_PREFS_CROSS_SESSION_EXCEPTIONS = "player_LastCrossSessionExceptions";

    private static ExceptionHandler instance;

    public List<string> ListLastExceptions = [];
    public List<string> ListLastCrossSessionExceptions = [];
    public UserReportBuilder UserReportBuilder = new();
    /// <summary>
    /// Raised when a report is submitted and lowered by OnSendingCloudSave.
    /// </summary>
    public bool ShouldSendCloudSaveBugReport;

    private bool hasAlreadySubmittedReportInSession;
    /// <summary>
    /// While true, further exceptions are dropped, so one that is logged during handling cannot
    /// start the handling again.
    /// </summary>
    private bool isHandling;

    public static ExceptionHandler Instance => instance ??= new ExceptionHandler();

    /// <summary>Starts listening to the log; call it once when the program starts.</summary>
    public void Init()
    {
        // Removing first keeps a single subscription when Init runs twice; removing a handler that
        // is not there does nothing.
        GamePlatform.Host.LogWritten -= OnLogWritten;
        GamePlatform.Host.LogWritten += OnLogWritten;
        LoadCrossSessionExceptions();
    }

    public void HandleException(string logString, string stackTrace, LogKind kind)
    {
        if (kind != LogKind.Exception || isHandling)
        {
            return;
        }

        isHandling = true;
        try
        {
            var entry = logString + " - " + stackTrace;
            Keep(ListLastExceptions, entry);
            // Recorded before the eligibility check, so network failures reach telemetry too.
            GamePlatform.Telemetry.Record(
                new TelemetryEvent(TelemetryChannel.Crash, logString, new() { ["trace"] = stackTrace?.CutTo(900) }));

            // The message alone doesn't name the exception's type; the full text does.
            if (logString != null && IsExceptionEligibleForReport(entry))
            {
                // Stored before the report is sent, so the entry survives if sending fails.
                Keep(ListLastCrossSessionExceptions, entry);
                SaveCrossSessionExceptions();
                SubmitReport();
            }
        }
        catch (Exception e)
        {
            // Written as information, a kind that HandleException ignores, so a failure here does
            // not come back as a new exception.
            Logger.Log("Failed to handle exception with cloud diagnostics: " + e.Message);
        }
        finally
        {
            isHandling = false;
        }
    }

    /// <summary>False for the noise of a missing network, which nobody can mend.</summary>
    public bool IsExceptionEligibleForReport(string logString) =>
        logString != null && !logString.Contains("System.Net.Http") && !logString.Contains("System.Net.Sockets");

    public void LoadCrossSessionExceptions()
    {
        try
        {
            var json = GamePlatform.Host.GetPreference(PLAYER_PREFS_CROSS_SESSION_EXCEPTIONS, "");
            if (!string.IsNullOrEmpty(json))
            {
                // The stored list replaces the one in memory; a JSON null becomes an empty list.
                ListLastCrossSessionExceptions = JsonConverter.FromJson<List<string>>(json) ?? [];
            }
        }
        catch (Exception e)
        {
            Logger.LogException(e);
        }
    }

    public void SaveCrossSessionExceptions()
    {
        try
        {
            // An empty list is not written, so what an earlier session stored stays in place.
            if (ListLastCrossSessionExceptions.Count > 0)
            {
                GamePlatform.Host.SetPreference(PLAYER_PREFS_CROSS_SESSION_EXCEPTIONS, JsonConverter.ToJson(ListLastCrossSessionExceptions));
            }
        }
        catch (Exception e)
        {
            Logger.LogException(e);
        }
    }

    public void OnSendingCloudSave() => ShouldSendCloudSaveBugReport = false;

    private static void Keep(List<string> list, string entry)
    {
        list.Add(entry);
        if (list.Count > MAX_EXCEPTIONS_STORED)
        {
            // The oldest entry stands first, so the thirteenth entry pushes out the first.
            list.RemoveAt(0);
        }
    }

    private void OnLogWritten(LogKind kind, string message, string stackTrace) => HandleException(message, stackTrace, kind);

    private void SubmitReport()
    {
        // A refusal because of the title data does not use up the session's one report: a later
        // exception asks again.
        if (hasAlreadySubmittedReportInSession || BackendService.Instance.GetTitleDataValue("auto_user_reports_enabled") != "true")
        {
            return;
        }

        _ = UserReportBuilder.CreateUserReport();
        ShouldSendCloudSaveBugReport = true;
        // Set before the upload, so an upload that throws is not tried again in this session.
        hasAlreadySubmittedReportInSession = true;
        BackendService.Instance.UploadExceptions(ListLastCrossSessionExceptions);
    }
}
