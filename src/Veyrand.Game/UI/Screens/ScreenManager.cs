using System.Reflection;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>The stack of screens: the last child of its container is the one on top, the first one the base.</summary>
public sealed class ScreenManager : OrvantaComponent
{
    private const float FadeSpeed = 3f;

    private AbstractScreen currentScreen;

    public UiTemplate GenericStringPickerPopupTemplate = new("UI/Dialogs/GenericStringPickerPopup");
    public UiTemplate ConfirmPopupTemplate = new("UI/Dialogs/ConfirmPopup");
    public Container ScreensContainer;

    /// <summary>Set before creation: the screen to begin with. Afterwards the name of the last one opened.</summary>
    public string CurrentScreenName;

    /// <summary>Where a screen's column stands: beside the map, or in the middle.</summary>
    public HorizontalAlignment ColumnAlignment = HorizontalAlignment.Left;

    /// <summary>What the window's bars take of each side.</summary>
    public Thickness ColumnInsets;

    /// <summary>Screens stand on the map, which can do without any.</summary>
    public bool IsBesideMap;

    /// <summary>What would be lost if all screens were closed now; null when nothing would.</summary>
    public string LeavingWarning => Pages.Select(page => page.LeavingWarning).FirstOrDefault(warning => warning != null);

    /// <summary>True while an open screen holds something that is not yet in the game.</summary>
    public bool IsUnsettled => Pages.Any(page => page.IsUnsettled);

    /// <summary>The screen on top; null when there is none.</summary>
    public AbstractScreen CurrentScreen => currentScreen is { IsDestroyed: false } ? currentScreen : null;

    // A screen that was closed keeps its place until the frame ends.
    private List<Widget> OpenScreens => [.. ScreensContainer.Widgets.Where(screen => !Stage.Current.IsDying(screen))];

    private IEnumerable<AbstractScreen> Pages => OpenScreens.Select(screen => screen.GetComponent<AbstractScreen>()).Where(page => page != null);

    /// <summary>Replaces the scene.</summary>
    public static void DisplayScene(string name) => Stage.Current.Load(name);

    /// <summary>Replaces the scene and completes when the new one stands.</summary>
    public static Task DisplaySceneAsync(string name) => Stage.Current.Load(name);

    /// <summary>Opens the screen of this link, such as "Kingdom/Laws", above the others; the same page in place of itself.</summary>
    public void LoadScreen(string link, bool animate = true, INavigationArgs args = null, bool forcePcVersion = false)
    {
        var template = Layouts.FindScreen(link);
        if (template == null)
        {
            Logger.LogWarning("There is no screen " + link);
            ToastWithTranslation("screen_missing");
            return;
        }

        if (OpenScreens.LastOrDefault()?.GetComponent<AbstractScreen>() is { } top && top.Template == template && AreSame(top.OpeningArgs, args))
        {
            GoBack(false);
        }

        var previous = CurrentScreen;
        var widget = InstantiateTemplate(template, ScreensContainer);
        var screen = widget.GetComponent<AbstractScreen>() ?? throw new InvalidOperationException($"{template.Path} is not a screen");
        currentScreen = screen;
        screen.ScreenManager = this;
        (screen.Template, screen.OpeningArgs) = (template, args);
        if (widget is Page page)
        {
            page.ColumnAlignment = ColumnAlignment;
            page.Insets = ColumnInsets;
        }

        screen.OnNavigateTo(args, false);
        SendEvent(screen.GetScreenNameForAnalytics());
        CurrentScreenName = template.Path;
        if (!animate)
        {
            return;
        }

        VeyrandWindow.Current.Pointer.HastyClicks.Begin();
        widget.Opacity = 0f;
        widget.FadeTo(1f, 1f / FadeSpeed);
        if (previous != null)
        {
            previous.OnNavigateFrom();
            previous.SetActive(false);
        }
    }

    /// <summary>Closes this screen, wherever in the stack it stands; one that is closed already stays so.</summary>
    public void Close(AbstractScreen screen, bool shouldEnablePreviousScreen = true)
    {
        var open = OpenScreens;
        if (open.Count > 0 && open[^1] == screen.Widget)
        {
            GoBack(shouldEnablePreviousScreen);
        }
        else
        {
            screen.Destroy();
        }
    }

    /// <summary>Closes the screen on top and goes back to the one below, unless another is opened at once.</summary>
    public void GoBack(bool shouldEnablePreviousScreen = true, INavigationArgs resultArgs = null)
    {
        var screens = OpenScreens;
        if (screens.Count == 0)
        {
            return;
        }

        var top = screens[^1];
        top.Destroy();
        VeyrandWindow.Current.Pointer.HastyClicks.Begin();
        if (shouldEnablePreviousScreen && screens.Count > 1)
        {
            var below = screens[^2];
            below.Visible = true;
            currentScreen = below.GetComponent<AbstractScreen>();
            currentScreen?.OnNavigateTo(resultArgs, true);
            below.Opacity = 1f;
        }
    }

    /// <summary>Escape, the mouse's back button and a right click leave the screen on top; the menu's first page stays.</summary>
    public bool CanGoBack() => ScreensContainer.Widgets.Count > (IsBesideMap ? 0 : 1);

    /// <summary>Closes everything but the panel that lies on the map, if there is one. The end of a game is never closed.</summary>
    public void GoBackToMapScreen()
    {
        var screens = OpenScreens;
        var open = screens.ConvertAll(screen => screen.GetComponent<AbstractScreen>());
        var panel = open.FindLast(screen => screen is { IsFinal: true }) ?? (open is [{ LiesOnMap: true } first, ..] ? first : null);
        foreach (var screen in screens.Skip(screens.IndexOf(panel?.Widget) + 1))
        {
            screen.GetComponent<AbstractScreen>()?.ReleaseGame();
            screen.Destroy();
            VeyrandWindow.Current.Pointer.HastyClicks.Begin();
        }

        if (panel == null)
        {
            currentScreen = null;
        }
        else if (currentScreen != panel)
        {
            panel.SetActive(true);
            panel.Widget.Opacity = 1f;
            currentScreen = panel;
            panel.OnNavigateTo(null, true);
        }
    }

    /// <summary>Does what closes the open screens, after a question when one of them would take a loss with it.</summary>
    public void Leave(Action closeScreens) => Run(async () =>
    {
        if (LeavingWarning is not { } warning || await CurrentScreen.DisplayConfirmPopup(GetString("toolbar_map"), warning))
        {
            closeScreens();
        }
    });

    /// <summary>Before the game is saved to be left: screens that still hold something hand it over and close.</summary>
    public void SettleAndClose()
    {
        foreach (var page in Pages.Where(page => page.IsUnsettled).Reverse().ToList())
        {
            page.Settle();
            Close(page);
        }
    }

    /// <summary>Before the game is saved to be played on: what is over on the open screens, and only waits for a last click, is handed over.</summary>
    public void SettleFinished() => Pages.Where(page => page.IsUnsettled && page.LeavingWarning == null).ToList().ForEach(page => page.Settle());

    /// <summary>Leaves the bare map: the panel that lies on it goes too.</summary>
    public void CloseAll()
    {
        GoBackToMapScreen();
        if (CurrentScreen is { LiesOnMap: true } panel)
        {
            panel.OnBackPressed();
        }
    }

    /// <summary>Closes what is open and shows the panel that lies on the map, which is opened by this link unless it is there.</summary>
    public void ShowOnMap(string link, INavigationArgs args)
    {
        GoBackToMapScreen();
        if (CurrentScreen is { LiesOnMap: true } panel)
        {
            panel.OnNavigateTo(args, false);
        }
        else
        {
            LoadScreen(link, true, args);
        }
    }

    protected override void OnCreated()
    {
        ScreensContainer ??= (Container)Widget;
        if (!string.IsNullOrEmpty(CurrentScreenName))
        {
            LoadScreen(CurrentScreenName, false);
        }
    }

    /// <summary>Whether both name the same thing.</summary>
    private static bool AreSame(INavigationArgs one, INavigationArgs other) => one == other
        || (one?.GetType() == other?.GetType()
            && one.GetType().GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)
                .All(field => Equals(field.GetValue(one), field.GetValue(other))));
}
