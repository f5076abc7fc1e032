using System.Globalization;
using System.Net;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>
/// The makers' web service. A bad line fails the task with an <see cref="HttpRequestException"/>; a "no" of the service is an answer
/// whose "success" is false. Nothing is retried.
/// </summary>
public static partial class IlvaneApi
{
    public const int DEFAULT_TIMEOUT = 10;

    /// <summary>Where on the server the painted portraits are.</summary>
    public const string ImagesPath = "/public/data/images/";

    public static string HOST => GamePlatform.Web.Address + "//api/";

    public static string GetSessionId() => BackendService.Instance.GetSessionId();

    public static string GetLanguageCode() => TranslationService.Instance.GetLanguageCode(force: false) ?? "en";

    public static Task<T> GetGetRequest<T>(string path, string sessionId)
    {
        Logger.Log("Calling " + EscapePluses(HOST + path));
        var now = ((long)TimeUtils.GetCurrentTimestamp()).ToString(CultureInfo.InvariantCulture);
        return Read<T>(GamePlatform.Web.Send(HOST + path, new() { ["authorization"] = sessionId ?? "", ["ts"] = now }, null, DEFAULT_TIMEOUT));
    }

    public static Task<T> GetPostRequest<T>(string path, Dictionary<string, string> postParams, string sessionId, int timeout = DEFAULT_TIMEOUT) =>
        Read<T>(GamePlatform.Web.Send(HOST + path, sessionId == null ? [] : new() { ["authorization"] = sessionId }, postParams ?? [], timeout));

    public static Task<T> DoHttpGetCall<T>(string url) => Read<T>(GamePlatform.Web.Send(EscapePluses(url), [], null, DEFAULT_TIMEOUT));

    /// <summary>False when the server has no such file. A download that stalls or breaks off fails, and leaves what was at the path.</summary>
    public static async Task<bool> DownloadAndSaveFile(string url, string path)
    {
        var status = (HttpStatusCode)await GamePlatform.Web.Download(url, path);
        if (status != HttpStatusCode.OK)
        {
            Logger.LogError($"HTTP Error when downloading file: {(int)status} and result {status}");
        }

        return status == HttpStatusCode.OK;
    }

    public static Task<MpApiResponse> Ping() => GetGetRequest<MpApiResponse>("", "");

    private static string EscapePluses(string url) => url.Replace("+", "%2B", StringComparison.Ordinal);

    private static string Decimal(int number) => number.ToString(CultureInfo.InvariantCulture);

    // The first click after the server has come back also starts the login.
    private static async Task<T> Get<T>(string path) => await GetGetRequest<T>(path, await BackendService.Instance.WaitForSessionId());

    private static async Task<T> Post<T>(string path, Dictionary<string, string> form) =>
        await GetPostRequest<T>(path, form, await BackendService.Instance.WaitForSessionId());

    private static Task<MpApiResponse> Post(string path, Dictionary<string, string> form) => Post<MpApiResponse>(path, form);

    private static async Task<T> Read<T>(Task<string> answer)
    {
        try
        {
            return JsonConverter.FromJson<T>(await answer) ?? throw new Newtonsoft.Json.JsonException("It is empty");
        }
        catch (Newtonsoft.Json.JsonException exception)
        {
            throw new HttpRequestException(HttpRequestError.InvalidResponse, "The web service's answer can't be read", exception);
        }
    }
}
