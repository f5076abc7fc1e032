using System.Diagnostics;
using System.Globalization;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Xunit;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Tests.Support;

/// <summary>
/// Plays the real game in its real window: finds what is on show, moves the mouse there, clicks, types, looks. Frames pass
/// only when the test lets them, each worth a sixtieth of a second.
/// </summary>
public sealed class GameDriver : IDisposable
{
    private const float FrameSeconds = 1f / 60f;

    private readonly ScriptedInput input = new();
    private readonly PriceCheck prices;
    private readonly string dataPath;
    private readonly CultureInfo systemLanguage = CultureInfo.CurrentUICulture;

    private GameDriver(string scene, int width, int height, string dataPath, string server)
    {
        Server = server;
        prices = new PriceCheck(Failures.Add);
        this.dataPath = dataPath ?? Directory.CreateTempSubdirectory("veyrand-window-").FullName;
        Open(scene, width, height, null);
    }

    /// <summary>
    /// Exceptions that the game has caught and logged, and prices that were not the ones a question named; a test fails by them
    /// unless it clears the list.
    /// </summary>
    public List<string> Failures { get; } = [];

    /// <summary>What the game has logged as an error; a test that wants none looks here.</summary>
    public List<string> Errors { get; } = [];

    /// <summary>True while a yes may cost nothing although a price was named, because what it was for can't be had any more.</summary>
    public bool AllowsRefusals
    {
        set => prices.AllowsRefusals = value;
    }

    /// <summary>Puts the window away, or brings it back.</summary>
    public bool IsMinimized
    {
        set => input.IsWindowMinimized = value;
    }

    public VeyrandWindow Window { get; private set; }

    /// <summary>The server of the next start: an address, "off", or null for the game's own.</summary>
    public string Server { get; set; }

    public bool IsOpen => Window.Stage.Root != null;

    /// <summary>Opens the game, hands it to the test and closes it; skips where there is no screen.</summary>
    public static void Play(
        Action<GameDriver> test,
        string scene = SceneNames.MainMenu,
        int width = 1280,
        int height = 800,
        string dataPath = null,
        string server = GameConnection.Off)
    {
        Assert.SkipUnless(HasScreen(), "There is no screen to open the game on");
        GameThread.Run(() =>
        {
            using var game = new GameDriver(scene, width, height, dataPath, server);
            test(game);
            game.prices.End();
            Assert.True(game.Failures.Count == 0, string.Join("\n", game.Failures));
        });
    }

    /// <summary>
    /// The same in a running game: a new world of this scenario, always the same one, paused, with nothing open but what the game opens itself.
    /// </summary>
    public static void PlayWorld(
        Action<GameDriver> test, string scenarioId = "the-boy-king", int width = 1280, int height = 800, string server = GameConnection.Off) => Play(
        game =>
        {
            game.StartWorld(scenarioId);
            test(game);
        },
        SceneNames.Gallery,
        width,
        height,
        server: server);

    /// <summary>Leaves whatever is on show for a new world of this scenario, with nothing open but what the game opens itself.</summary>
    public void StartWorld(string scenarioId, int seed = 20)
    {
        if (Window.Stage.SceneName == "GameScene")
        {
            MapController.Leave();
            WaitUntil(() => Window.Stage.SceneName == "MainMenuScene");
        }

        RandomExtension.Seed(seed);
        DataContainer.Instance.Init();
        DataContainer.Instance.DataSaver = new DataSaver();
        DataContainer.Instance.AddNewSave(scenarioId, SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
        Window.Stage.Load(SceneNames.Game);
        WaitForWorld();
        CloseDialogs();
        CloseFirstSteps();
    }

    /// <summary>Closes the program and starts it again, on a computer of this language; a new computer has none of the player's data.</summary>
    public void Restart(string language = "en", MemoryServer server = null, bool isNewComputer = false)
    {
        var size = Window.PixelSize;
        Window.Dispose();
        if (isNewComputer)
        {
            DeleteData();
        }

        CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo(language);
        Open(SceneNames.MainMenu, size.X, size.Y, server);
    }

    /// <summary>Clicks the window's own close button, once no save is under way for which the question would wait.</summary>
    public void CloseWindow()
    {
        if (Window.Stage.SceneName == "GameScene")
        {
            WaitUntil(() => VeyrandGameEngine.Instance.LastSave.IsCompleted);
        }

        Window.Exit();
        WaitFrames(2);
    }

    /// <summary>Waits until the game scene has loaded or built its world and shows it.</summary>
    public void WaitForWorld()
    {
        WaitUntil(() => Window.Stage.SceneName == "GameScene");
        WaitUntil(() => TryFind("LoadingScreen") == null);

        // The player of the tests has read the tips; one that is about them resets this.
        var tips = DadovaService.Instance;
        tips.GetListVisitedMessages().AddRange(tips.HelpMessages.ListMessages.Select(message => message.ReferenceId));
    }

    /// <summary>Closes what the game has to say before the player may begin.</summary>
    public void CloseDialogs()
    {
        WaitSeconds(1);
        for (var i = 0; i < 3 &&
            Window.Desktop.Widgets.SelectMany(widget => widget.SelfAndDescendants()).Any(widget => widget is DialogRoot && widget.IsShown()); i++)
        {
            Press(Keys.Escape);
            WaitSeconds(0.4f);
        }
    }

    /// <summary>The lessons begin with their page; below it is the player's own province.</summary>
    public void CloseFirstSteps()
    {
        if (Window.Stage.Root.GetComponentInChildren<ScreenManager>().CurrentScreen is ChallengesScreen)
        {
            Press(Keys.Escape);
            WaitSeconds(0.5f);
        }
    }

    /// <summary>Escape closes the pages first that are open, such as the province's panel.</summary>
    public void OpenPauseMenu()
    {
        var pages = Window.Stage.Root.GetComponentInChildren<ScreenManager>();
        for (var i = 0; i < 3 && pages.CurrentScreen != null; i++)
        {
            Press(Keys.Escape);
            WaitSeconds(0.3f);
        }

        Press(Keys.Escape);
        WaitSeconds(0.4f);
    }

    /// <summary>Opens a screen of the running game by its link.</summary>
    public void OpenScreen(string link, INavigationArgs args = null)
    {
        Window.Stage.Root.GetComponentInChildren<ScreenManager>().LoadScreen(link, true, args);
        WaitSeconds(0.5f);
    }

    public void WaitFrames(int count = 1)
    {
        for (var i = 0; i < count && Window.Stage is not { SceneName: not "", Root: null }; i++)
        {
            prices.Watch(Window.RunOneFrame);
        }
    }

    public void WaitSeconds(float seconds) => WaitFrames((int)MathF.Ceiling(seconds / FrameSeconds));

    /// <summary>Lets frames pass until so many days of the game have; it must be running, and nothing may ask the player meanwhile.</summary>
    public void WaitDays(int days)
    {
        var world = VeyrandGameEngine.Instance.World;
        for (var day = world.CurrenDayIndex + 1; days > 0; day++, days--)
        {
            WaitUntil(() => world.CurrenDayIndex >= day);
        }
    }

    /// <summary>Lets frames pass until the condition holds, for so many seconds at most.</summary>
    public void WaitUntil(Func<bool> condition, float seconds = 10f)
    {
        // Frames here are faster than life, but what waits for the disk is not.
        var clock = Stopwatch.StartNew();
        for (var frames = seconds / FrameSeconds; (frames > 0 || clock.Elapsed.TotalSeconds < seconds) && !condition(); frames--)
        {
            WaitFrames();
        }

        Require(condition(), $"Nothing happened within {seconds} seconds", "waiting");
    }

    /// <summary>The topmost widget on show with this id, or with this text; null when there is none.</summary>
    public Widget TryFind(string idOrText)
    {
        Window.Desktop.UpdateLayout();
        var shown = Window.Desktop.Widgets.SelectMany(widget => widget.SelfAndDescendants()).Where(IsVisible).Reverse().ToList();
        return shown.Find(widget => widget.Id == idOrText)
            ?? shown.Find(widget => TextOf(widget) == idOrText)
            ?? shown.Find(widget => TextOf(widget)?.Contains(idOrText, StringComparison.Ordinal) == true);
    }

    /// <summary>The widget, for which a test waits as a player would: what the disk or a server must answer first can be late.</summary>
    public Widget Find(string idOrText)
    {
        var widget = Await(() => TryFind(idOrText));
        Require(widget != null, $"'{idOrText}' is not on show", "missing");
        return widget;
    }

    public T Find<T>(string idOrText)
        where T : Widget => (T)Find(idOrText);

    /// <summary>The component of this type that is on show.</summary>
    public T Get<T>()
        where T : Component
    {
        var component = Await(() => Window.Desktop.Widgets.SelectMany(widget => widget.SelfAndDescendants())
            .Where(IsVisible).Select(widget => widget.GetComponent<T>()).LastOrDefault(component => component != null));
        Require(component != null, $"No {typeof(T).Name} is on show", "missing");
        return component;
    }

    /// <summary>Where the middle of the widget is in the window; a list around it is scrolled until it shows.</summary>
    public Point PlaceOf(Widget widget)
    {
        for (var around = widget.Parent; around != null; around = around.Parent)
        {
            if (around is ScrollView view)
            {
                view.ScrollTo(widget);
                WaitFrames();
            }
        }

        return widget.ToGlobal(widget.Bounds.Center);
    }

    public void MoveTo(string idOrText) => MoveTo(PlaceOf(Find(idOrText)));

    public void MoveTo(Point place)
    {
        input.Pointer = place;
        WaitFrames(2);
    }

    public void Click(string idOrText, PointerButton button = PointerButton.Left) => Click(PlaceOf(Find(idOrText)), button);

    /// <summary>Clicks as somebody does who has seen what is there; <see cref="ClickFast"/> doesn't look.</summary>
    public void Click(Point place, PointerButton button = PointerButton.Left)
    {
        MoveTo(place);
        for (var frames = 0; frames < 30 && !Window.Pointer.HastyClicks.AreOver; frames++)
        {
            WaitFrames();
        }

        Hold(button, 0.05f);
    }

    /// <summary>So many clicks in a row at one place, as an impatient hand makes them.</summary>
    public void ClickFast(Point place, int count = 2, float secondsBetween = 0.1f)
    {
        MoveTo(place);
        for (var i = 0; i < count; i++)
        {
            Hold(PointerButton.Left, 0.05f);
            WaitSeconds(secondsBetween);
        }
    }

    /// <summary>Holds a button of the mouse down where the pointer is.</summary>
    public void Hold(PointerButton button, float seconds)
    {
        prices.Begin(Window.Desktop);
        input.Hold(button, true);
        WaitSeconds(seconds);
        input.Hold(button, false);
        WaitFrames(2);
    }

    /// <summary>Presses a button there, and another program takes the mouse before it is released; in full screen that puts the window away.</summary>
    public void PressAndLoseMouse(Point place, PointerButton button, bool isPutAway)
    {
        MoveTo(place);
        input.Hold(button, true);
        WaitSeconds(0.4f);
        (input.IsWindowActive, input.IsWindowMinimized) = (false, isPutAway);
        WaitFrames(2);
        (input.IsWindowActive, input.IsWindowMinimized) = (true, false);
        WaitSeconds(0.5f);
    }

    public void Drag(Point from, Point to)
    {
        MoveTo(from);
        input.Hold(PointerButton.Left, true);
        WaitFrames();
        for (var step = 1; step <= 10; step++)
        {
            input.Pointer = from + new Point((to.X - from.X) * step / 10, (to.Y - from.Y) * step / 10);
            WaitFrames();
        }

        input.Hold(PointerButton.Left, false);
        WaitFrames(2);
    }

    public void Wheel(float notches)
    {
        input.Turn(notches);
        WaitSeconds(0.3f);
    }

    public void Press(params Keys[] keys)
    {
        prices.Begin(Window.Desktop);
        foreach (var key in keys)
        {
            input.Hold(key, true);
            WaitFrames();
        }

        foreach (var key in keys)
        {
            input.Hold(key, false);
        }

        WaitFrames();
    }

    /// <summary>Writes into whatever has the keyboard.</summary>
    public void Type(string text)
    {
        foreach (var letter in text)
        {
            Window.Type(letter);
            WaitFrames();
        }
    }

    /// <summary>Saves what the window shows below "pictures" beside the test program; answers the file.</summary>
    public string SavePicture(string name)
    {
        var file = Path.Combine(AppContext.BaseDirectory, "pictures", name + ".png");
        Window.SavePicture(file);
        return file;
    }

    public void Dispose()
    {
        Window.Dispose();
        DeleteData();
        CultureInfo.CurrentUICulture = systemLanguage;
    }

    private void Open(string scene, int width, int height, MemoryServer server)
    {
        FreshProcess.Begin();
        server?.Install();
        Window = new VeyrandWindow(new WindowOptions
        {
            Width = width,
            Height = height,
            DataPath = dataPath,
            Server = Server,
            FirstScene = scene,
            FixedFrameSeconds = FrameSeconds,
            Input = input,
        });
        GamePlatform.Host.LogWritten += Remember;
        WaitFrames(3);
    }

    private void DeleteData()
    {
        if (!Directory.Exists(dataPath))
        {
            return;
        }

        try
        {
            Directory.Delete(dataPath, true);
        }
        catch (IOException)
        {
            // A sound that was still being recorded has just arrived.
            Directory.Delete(dataPath, true);
        }
    }

    /// <summary>Fails with a picture of what was on show instead.</summary>
    private T Await<T>(Func<T> find)
        where T : class
    {
        var found = find();
        for (var clock = Stopwatch.StartNew(); found == null && clock.Elapsed.TotalSeconds < 30; found = find())
        {
            Thread.Sleep(15);
            WaitFrames();
        }

        return found;
    }

    private void Require(bool holds, string complaint, string picture)
    {
        if (!holds)
        {
            Assert.Fail($"{complaint}; see {SavePicture(picture)}");
        }
    }

    private void Remember(LogKind kind, string message, string stackTrace)
    {
        if (kind == LogKind.Exception)
        {
            Failures.Add(stackTrace);
        }
        else if (kind == LogKind.Error)
        {
            Errors.Add(message + Environment.NewLine + stackTrace);
        }
    }

    internal static bool HasScreen() => OperatingSystem.IsWindows()
        ||
        (OperatingSystem.IsLinux() &&
            !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY") ?? Environment.GetEnvironmentVariable("WAYLAND_DISPLAY")));

    private static bool IsVisible(Widget widget) => widget.IsShown() && widget.Opacity > 0.01f;

    private static string TextOf(Widget widget) => widget switch
    {
        RichLabel label => RichText.ToPlain(label.Text),
        Button button => button.Text,
        TextField field => field.Text,
        _ => null,
    };
}
