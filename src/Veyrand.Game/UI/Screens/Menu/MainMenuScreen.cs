using Microsoft.Xna.Framework;

namespace Veyrand.Game;

/// <summary>The first page of the game.</summary>
public sealed class MainMenuScreen : AbstractScreen
{
    public Backdrop Backdrop;
    public RichLabel Title;
    public CanvasGroup Menu;

    public static string GetScreenLink() => "Ostelric/MainMenu/Ostelric_MainMenu";

    public override string GetScreenNameForAnalytics() => "SCREEN_MAIN_MENU";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (fromBack)
        {
            return;
        }

        Title.Opacity = 0f;
        Title.FadeTo(1f, 1.2f, Ease.InOutSine);
        Menu.Opacity = 0f;
        Menu.Top = 60;
        Menu.FadeTo(1f, 0.6f, Ease.InOutSine).After(0.5f);
        Menu.MoveTo(0, 0, 0.7f, Ease.OutBack).After(0.5f);
    }

    public void OnFullScreenClick() => VeyrandWindow.Current.IsFullScreen = !VeyrandWindow.Current.IsFullScreen;

    public void OnQuitClick() => GamePlatform.Host.Quit();

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        var window = VeyrandWindow.Current.PixelSize;
        var pointer = VeyrandWindow.Current.PointerPosition;
        Backdrop.Advance(seconds, new Vector2((pointer.X / (float)window.X * 2f) - 1f, (pointer.Y / (float)window.Y * 2f) - 1f));
    }
}
