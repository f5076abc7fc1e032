using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>The picture shown while a game is being made or read. Nothing can be clicked or closed meanwhile.</summary>
public sealed class GameLoadingScreen : AbstractScreen
{
    // The interface's own dice: a seeded game must not notice them.
    private static readonly Random Random = new();

    public LoadingPicture LoadingPicture;
    public RichLabel LoadingText;
    public CorgiProgressBar ProgressBar;
    public float ProgressBarDuration = 6f;
    public float ProgressTo = 0.9f;

    public static string GetScreenLink() => "Common/GameLoading";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
    }

    public override void OnBackPressed()
    {
    }

    protected override void OnCreated()
    {
        LoadingPicture.DrawAnother(Random);
        var messages = GetStringArray("loading_messages");
        LoadingText.Text = messages.Length == 0 ? "" : messages[Random.Next(messages.Length)].FromHtmlComplete();
        ProgressBar.AnimationSpeed = ProgressBarDuration;
        ProgressBar.UpdateBar(ProgressTo, 0f, 1f);
        IgnoreEscape();
    }
}
