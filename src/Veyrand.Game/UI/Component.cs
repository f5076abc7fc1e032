using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>
/// Behaviour that stands on a widget of the interface: a screen, a row, a countdown. It is created with its widget,
/// runs each frame while the widget is on show, and ends with it.
/// </summary>
public abstract class Component
{
    private readonly CancellationTokenSource life = new();

    /// <summary>The widget that this stands on.</summary>
    public Widget Widget { get; private set; }

    public string Name => Widget.Id;

    public bool IsDestroyed { get; private set; }

    /// <summary>Cancelled when the component is destroyed.</summary>
    public CancellationToken Life => life.Token;

    /// <summary>On show: itself and everything around it is visible.</summary>
    public bool IsActive => !IsDestroyed && Widget.IsShown();

    internal bool HasUpdate { get; private set; }

    /// <summary>Shows or hides the widget.</summary>
    public void SetActive(bool isActive) => Widget.Visible = isActive;

    public T GetComponent<T>()
        where T : class => Widget.GetComponent<T>();

    /// <summary>Takes the widget away at the end of the frame.</summary>
    public void Destroy() => Widget.Destroy();

    /// <summary>Waits so many milliseconds of frame time; whoever awaits it ends quietly when the component does.</summary>
    public Task DelayAsync(int delayMs) => GamePlatform.MainThread.Delay(delayMs, life.Token);

    /// <summary>Runs steps that nobody waits for: their exceptions are logged, and they end with the component.</summary>
    public async void Run(Func<Task> flow)
    {
        try
        {
            await flow();
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            GamePlatform.Host.WriteLog(LogKind.Exception, exception.Message, exception.ToString());
        }
    }

    /// <summary>Runs once, when the widget with everything inside it exists and the fields are bound.</summary>
    protected virtual void OnCreated()
    {
    }

    /// <summary>Runs each frame while the component is on show.</summary>
    protected virtual void Update(float seconds)
    {
    }

    /// <summary>Runs once, when the widget has been taken away.</summary>
    protected virtual void OnDestroyed()
    {
    }

    internal void Attach(Widget widget)
    {
        Widget = widget;
        HasUpdate = GetType().GetMethod(nameof(Update), System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic, [typeof(float)])
            .DeclaringType != typeof(Component);
    }

    internal void Create() => OnCreated();

    internal void RunFrame(float seconds) => Update(seconds);

    internal void End()
    {
        if (IsDestroyed)
        {
            return;
        }

        IsDestroyed = true;
        life.Cancel();
        OnDestroyed();
    }
}
