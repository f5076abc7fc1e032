using Veyrand.Core.Foundation;

namespace Veyrand.Core.Platform;

/// <summary>Short messages on the screen.</summary>
public class ToastService
{
    private static ToastService instance;

    public static ToastService Instance => instance ??= new ToastService();

    public void Toast(string text) => GamePlatform.Ui?.Toast(text);

    /// <summary>Shows a text, or the text of a key when it should be translated.</summary>
    public static void Toaster(string text, bool shouldTranslate) =>
        Instance.Toast(shouldTranslate ? TranslationService.Instance.GetString(text) : text);
}
