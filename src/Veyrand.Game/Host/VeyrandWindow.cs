using System.Diagnostics;
using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Art;
using Veyrand.Game.Audio;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>The game's window: it runs the frames, and draws the map with the interface over it.</summary>
public sealed class VeyrandWindow : Microsoft.Xna.Framework.Game
{
    private const float LongestFrame = 0.1f;
    private const int BlindFrames = 20;

    /// <summary>A window that is as wide as the screen and takes this share of its height was filling it: the rest is its title.</summary>
    private const float FillingShare = 0.9f;

    /// <summary>In a smaller window the pages would lose their lower end, and notices would lie over them.</summary>
    private static readonly Point LeastSize = new(UiResources.LeastWidth, 720);

    private readonly WindowOptions options;
    private readonly GraphicsDeviceManager graphics;
    private readonly InputState input = new();
    private readonly Stopwatch frameClock = Stopwatch.StartNew();
    private readonly FrameThread mainThread = new();
    private readonly AssetStore assets = new();
    private readonly DesktopHost host;
    private readonly WindowUi ui = new();
    private readonly WindowAudio audio;
    private readonly GameConnection connection;
    private IInputSource inputSource;
    private Point windowedSize;
    private Desktop desktop;
    private SafeDrawing drawing;
    private Tooltips tooltips;
    private bool isExitingUnasked;

    public VeyrandWindow(WindowOptions options)
    {
        this.options = options;
        Current = this;
        NativeHeap.KeepFreedMemory();
        host = new DesktopHost(options.DataPath, Exit) { IsDebugBuild = options.IsDebugBuild };
        audio = new WindowAudio(Path.Combine(assets.ContentPath, "sounds"), Path.Combine(host.PersistentDataPath, "recordings"));
        GamePlatform.Host = host;
        GamePlatform.Audio = audio;
        GamePlatform.Ui = ui;
        GamePlatform.MainThread = mainThread;
        GamePlatform.Assets = assets;
        connection = new GameConnection(host.IsSecondGame ? GameConnection.Off : options.Server, host, assets.ContentPath);
        windowedSize = WindowPreferences.ReadSize() ?? new Point(options.Width, options.Height);
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = windowedSize.X,
            PreferredBackBufferHeight = windowedSize.Y,
            PreferredDepthStencilFormat = DepthFormat.None,
            SynchronizeWithVerticalRetrace = options.FixedFrameSeconds == null,
        };
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        Window.Title = AppConsts.GetGameName();
        Window.AllowUserResizing = true;
    }

    /// <summary>The one window that is open.</summary>
    public static VeyrandWindow Current { get; private set; }

    public DesktopHost Host => host;

    public Stage Stage { get; private set; }

    public PointerRouter Pointer { get; private set; }

    public KeyRouter Keys { get; private set; }

    /// <summary>The root of the interface, over the whole window.</summary>
    public Desktop Desktop => desktop;

    public Point PixelSize => GraphicsDevice.Viewport.Bounds.Size;

    /// <summary>Where the mouse is, in pixels of the window.</summary>
    public Point PointerPosition => input.Pointer;

    public bool IsFullScreen
    {
        get => graphics.IsFullScreen;
        set
        {
            if (value != graphics.IsFullScreen)
            {
                Resize(WindowSize, value);
            }
        }
    }

    /// <summary>How large the window is when it does not fill the screen; setting it leaves the full screen.</summary>
    public Point WindowSize
    {
        get => IsFullScreen ? windowedSize : PixelSize;
        set => Resize(value, false);
    }

    /// <summary>Frame time since the window opened.</summary>
    public double Seconds { get; private set; }

    /// <summary>Frames shown since the window opened.</summary>
    public long FrameCount { get; private set; }

    /// <summary>
    /// The size that a window can have where the screen leaves so much room, and whether it fills that: it may have been kept on a larger
    /// screen, or while it filled this one, and its lower end could not be reached then.
    /// </summary>
    public static (Point Size, bool FillsScreen) Fit(Point size, Point room) =>
        (new Point(Math.Min(size.X, room.X), Math.Min(size.Y, room.Y)), size.X >= room.X && size.Y >= room.Y * FillingShare);

    /// <summary>Saves what the window shows as a PNG file.</summary>
    public void SavePicture(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file)));
        using var stream = File.Create(file);
        SavePicture(stream);
    }

    public void SavePicture(Stream stream)
    {
        var (width, height) = (GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight);
        using var target = new RenderTarget2D(GraphicsDevice, width, height);
        GraphicsDevice.SetRenderTarget(target);
        try
        {
            DrawAll();
        }
        finally
        {
            GraphicsDevice.SetRenderTarget(null);
        }

        target.SaveAsPng(stream, width, height);
    }

    protected override void LoadContent()
    {
        mainThread.Install();
        ExceptionHandler.Instance.Init();
        EndIf(TranslationService.Instance.Fault);
        UiDraw.Reset();
        MyraEnvironment.Game = this;
        MyraEnvironment.SmoothText = true;
        MyraEnvironment.SetMouseCursorFromWidget = false;
        MyraEnvironment.TooltipCreator = _ => null;
        inputSource = options.Input ?? new DeviceInput(this);
        MyraEnvironment.MouseInfoGetter = () => new MouseInfo
        {
            Position = input.Pointer,
            IsLeftButtonDown = input.IsDown(PointerButton.Left),
            Wheel = input.Wheel,
        };
        MyraEnvironment.DownKeysGetter = keys => Array.Copy(input.Keys, keys, keys.Length);

        var art = ArtBook.Open(assets.ContentPath);
        UiResources.Open(Theme.Load(assets), new ArtStore(GraphicsDevice, art));
        if (options.FixedFrameSeconds == null)
        {
            var screen = GraphicsDevice.Adapter.CurrentDisplayMode;
            WindowLibrary.SetLeastSize(Window.Handle, Math.Min(LeastSize.X, screen.Width), Math.Min(LeastSize.Y, screen.Height));
            var reading = art.ReadAhead();
            WarmUp.Begin(typeof(VeyrandWindow).Assembly, typeof(Desktop).Assembly);
            Task.WhenAll(reading, WarmUp.Work).ContinueWith(_ => ClearUp(), TaskScheduler.Default);
        }

        Layouts.Open(assets);

        desktop = new Desktop { HasExternalTextInput = true, BoundsFetcher = GetBounds };
        drawing = new SafeDrawing(desktop);
        Window.TextInput += (_, typed) => Type(typed.Character);
        var root = new Panel();
        desktop.Root = root;
        tooltips = new Tooltips(desktop);
        Stage = new Stage(root);
        Pointer = new PointerRouter(desktop);
        Keys = new KeyRouter(desktop);
        Scenes.Register(Stage);
        Stage.Load(host.IsSecondGame ? SceneNames.SecondGame : options.FirstScene);
        IsFullScreen = !host.IsSecondGame && WindowPreferences.ReadFullScreen();
        if (!IsFullScreen && options.FixedFrameSeconds == null)
        {
            WindowSize = PixelSize;
        }

        UpdateScale();
    }

    /// <summary>A letter was typed, whatever keys it took.</summary>
    public void Type(char letter)
    {
        if (!char.IsControl(letter) && Keys.IsTyping)
        {
            desktop.OnChar(letter);
        }
    }

    protected override void Update(GameTime gameTime)
    {
        var seconds = options.FixedFrameSeconds ?? Math.Min(LongestFrame, (float)gameTime.ElapsedGameTime.TotalSeconds);
        inputSource.Read(input);
        if (input.IsWindowMinimized)
        {
            RestUnseen(seconds);
            return;
        }

        EndIf(WarmUp.Fault);
        Seconds += seconds;
        UpdateScale();
        mainThread.Advance(seconds);
        Safely.Run(() => Pointer.Update(input));
        Safely.Run(() => Keys.Update(input, Pointer.WasBackClicked));
        Safely.Run(() => tooltips.Update(seconds, Pointer.WidgetUnderPointer, input.IsDown(PointerButton.Left)));
        if (Keys.WasPressed(Microsoft.Xna.Framework.Input.Keys.F11))
        {
            IsFullScreen = !IsFullScreen;
        }

        host.PassFrame(seconds);
        Safely.Run(() => FxManager.Instance?.Update(seconds));
        Stage.Update(seconds);
        Safely.Run(() => ui.Update(seconds));
        audio.Update(seconds);
        Stage.EndFrame();
        Safely.Run(() => Pointer.Layer?.Update(seconds));
        base.Update(gameTime);
    }

    protected override void Draw(GameTime gameTime)
    {
        // A test looks at few of its frames; the others only take in what the player does.
        var isSeen = options.FixedFrameSeconds == null || FrameCount % BlindFrames == 0;
        if (isSeen)
        {
            DrawAll();
        }
        else
        {
            desktop.Opacity = 0f;
            drawing.Run(desktop.Render);
            desktop.Opacity = 1f;
        }

        base.Draw(gameTime);
        FrameCount++;
        if (options.FixedFrameSeconds == null)
        {
            WaitForNextFrame();
        }
    }

    /// <summary>The system ends its programs when the player logs out: there is no time for questions, and little for the disk.</summary>
    public void ExitUnasked()
    {
        if (!isExitingUnasked)
        {
            isExitingUnasked = true;
            Safely.Run(() => Stage?.Root?.GetComponentInChildren<MapController>()?.SaveUnasked());
            DataContainer.Instance.DataSaver?.WaitForWrites();
        }

        Exit();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        Safely.Run(() => args.Cancel = !isExitingUnasked && Stage?.Root?.GetComponentInChildren<MapController>()?.MayCloseWindow() == false);
        if (args.Cancel)
        {
            // Nobody could answer the question in a window that was put away.
            WindowLibrary.Restore(Window.Handle);
            return;
        }

        Safely.Run(() => WindowPreferences.Write(WindowSize, IsFullScreen));
        CloseGame();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            CloseGame();
            Pointer?.Layer?.Dispose();
            desktop?.Dispose();
            UiResources.Close();
            if (desktop != null)
            {
                // The device gives back disposed textures only two frames later; a process that opens window after window would keep them all.
                GraphicsDevice.Present();
                GraphicsDevice.Present();
                desktop = null;
            }

            // Only the loop of a whole run deletes contexts that are done with, and without its window one can't be deleted any more.
            graphics.GraphicsDevice?.Dispose();
            DisposeContexts(null);
            audio.Dispose();
            connection.Dispose();
            host.Dispose();
        }

        base.Dispose(disposing);
    }

    [UnsafeAccessor(UnsafeAccessorKind.StaticMethod)]
    private static extern void DisposeContexts(GraphicsDevice type);

    // Without its texts or a catalogue there is no game to be had; without a picture or a sound there is.
    private static void EndIf(Exception fault)
    {
        if (fault != null)
        {
            throw new InvalidDataException(fault.Message, fault);
        }
    }

    // Screens keep what the player changed when they end; it must reach the disk.
    private void CloseGame()
    {
        Stage?.Close();
        DataContainer.Instance.DataSaver?.WaitForWrites();
    }

    // Reading ahead leaves much behind that nobody needs again.
    private static void ClearUp()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        NativeHeap.ReturnFreedMemory();
    }

    private void Resize(Point size, bool isFullScreen)
    {
        var room = options.FixedFrameSeconds == null && !isFullScreen ? WindowLibrary.FindRoom(Window.Handle) : null;
        (size, var fillsScreen) = room is { } free ? Fit(size, free) : (size, false);

        // The screen keeps its own size: no other program is moved about.
        graphics.HardwareModeSwitch = false;
        windowedSize = size;
        graphics.PreferredBackBufferWidth = isFullScreen ? GraphicsDevice.DisplayMode.Width : size.X;
        graphics.PreferredBackBufferHeight = isFullScreen ? GraphicsDevice.DisplayMode.Height : size.Y;
        graphics.IsFullScreen = isFullScreen;
        graphics.ApplyChanges();
        if (fillsScreen)
        {
            WindowLibrary.Maximize(Window.Handle);
        }

        UpdateScale();
        Safely.Run(() => WindowPreferences.Write(size, isFullScreen));
    }

    // Nobody looks: no day passes and nothing is drawn. What was begun, such as a save, still comes to its end, and the music plays on.
    private void RestUnseen(float seconds)
    {
        SuppressDraw();
        Safely.Run(Pointer.LetGo);
        mainThread.Advance(0f);
        Safely.Run(() => FxManager.Instance?.Update(seconds));
        audio.Update(seconds);
        if (options.FixedFrameSeconds == null)
        {
            WaitForNextFrame();
        }
    }

    private void DrawAll()
    {
        GraphicsDevice.Clear(Color.Black);

        // The map leaves out what the interface will hide in this frame.
        drawing.Run(desktop.UpdateLayout);
        drawing.RunLayer(() => Pointer.Layer?.Draw(GraphicsDevice.Viewport.Bounds));
        drawing.Run(desktop.Render);
    }

    private Rectangle GetBounds()
    {
        var size = GraphicsDevice.Viewport.Bounds.Size;
        var scale = UiResources.PixelsPerUnit;
        return new Rectangle(0, 0, (int)MathF.Ceiling(size.X / scale), (int)MathF.Ceiling(size.Y / scale));
    }

    private void UpdateScale()
    {
        var before = UiResources.PixelsPerUnit;
        UiResources.SetScale(UiResources.FindScale(PixelSize));
        desktop.Scale = new Vector2(UiResources.PixelsPerUnit);
        if (before != UiResources.PixelsPerUnit)
        {
            foreach (var label in desktop.Widgets.SelectMany(widget => widget.SelfAndDescendants()).OfType<RichLabel>().ToList())
            {
                label.Invalidate();
            }
        }
    }

    private void WaitForNextFrame()
    {
        var frame = 1000.0 / Math.Clamp(host.TargetFrameRate, 10, 240);
        var rest = frame - frameClock.Elapsed.TotalMilliseconds;
        if (rest > 1.0)
        {
            Thread.Sleep((int)rest);
        }

        frameClock.Restart();
    }
}
