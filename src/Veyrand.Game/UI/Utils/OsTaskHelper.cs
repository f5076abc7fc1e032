using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>What the operating system does for the interface.</summary>
public static class OsTaskHelper
{
    private const string Mail = "mailto:";

    /// <summary>False while the build names no place where players meet: no button may lead there.</summary>
    public static bool HasCommunity => !string.IsNullOrEmpty(BuildLinks.Current.Community);

    /// <summary>Opens the page where players meet and say what they think of the game.</summary>
    public static void OpenCommunity() => OpenLink(BuildLinks.Current.Community);

    public static void OpenReviews() => OpenLink(BuildLinks.Current.Reviews);

    public static void OpenStorePage() => OpenLink(BuildLinks.Current.Store);

    public static void CopyToClipboard(string text) => GamePlatform.Host.CopyToClipboard(text);

    public static string GetTextFromClipboard() => Clipboard.GetText();

    public static T ConvertJsonFromClipboard<T>() => JsonConverter.FromJson<T>(GetTextFromClipboard());

    /// <summary>Opens a web page or a letter; where no program does, the player is told the address.</summary>
    public static void OpenLink(string url)
    {
        if (string.IsNullOrEmpty(url))
        {
            // The page is one of the server's, and there is no server.
            ToastService.Instance.Toast(TranslationService.Instance.GetString("liveops_error_network"));
            return;
        }

        _ = TellIfClosed(GamePlatform.Host.OpenLink(url), url.StartsWith(Mail, StringComparison.Ordinal) ? url[Mail.Length..].Split('?')[0] : url);
    }

    /// <summary>Tells the player when nothing on his computer opens <paramref name="place"/>.</summary>
    public static async Task TellIfClosed(Task<bool> opening, string place)
    {
        if (!await opening)
        {
            ToastService.Instance.Toast(TranslationService.Instance.GetString("link_error", RichText.Escape(place)));
        }
    }

    /// <summary>A computer has no sheet to share with: the text goes to the clipboard, and the player is told so.</summary>
    public static void ShareText(string title, string text)
    {
        CopyToClipboard(text);
        ToastService.Instance.Toast(TranslationService.Instance.GetString("share_text_copied", title));
    }
}
