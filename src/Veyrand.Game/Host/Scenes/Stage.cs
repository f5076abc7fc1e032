using Myra.Graphics2D.UI;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>Where scenes play: it holds the scene of the moment, runs its components each frame and clears away what was destroyed.</summary>
public sealed class Stage
{
    private readonly Dictionary<string, Action<Panel>> scenes = [];
    private readonly Panel place;
    private readonly List<Component> components = [];
    private readonly List<Component> running = [];
    private readonly HashSet<Widget> dying = [];
    private string nextScene;
    private TaskCompletionSource loading;

    /// <summary>Scenes are shown inside <paramref name="place"/>.</summary>
    public Stage(Panel place)
    {
        this.place = place;
        Current = this;
    }

    public static Stage Current { get; private set; }

    /// <summary>The scene's name without its folder, such as "GameScene".</summary>
    public string SceneName { get; private set; } = "";

    /// <summary>The root of the scene; everything in it goes when the scene does.</summary>
    public Panel Root { get; private set; }

    public Tweens Tweens { get; } = new();

    /// <summary>Tells how a scene is built, by its name.</summary>
    public void Register(string name, Action<Panel> build) => scenes[name] = build;

    /// <summary>Replaces the scene at the end of the frame; done when the new one stands.</summary>
    public Task Load(string name)
    {
        if (!scenes.ContainsKey(name))
        {
            throw new ArgumentException($"There is no scene '{name}'", nameof(name));
        }

        nextScene = name;
        loading ??= new TaskCompletionSource();
        return loading.Task;
    }

    public void Update(float seconds)
    {
        running.Clear();
        running.AddRange(components);
        foreach (var component in running)
        {
            if (component.HasUpdate && component.IsActive)
            {
                Safely.Run(() => component.RunFrame(seconds));
            }
        }

        Tweens.Update(seconds);
    }

    /// <summary>Takes away what was destroyed in this frame and changes the scene if one was asked for.</summary>
    public void EndFrame()
    {
        while (dying.Count > 0)
        {
            var widgets = dying.ToArray();
            dying.Clear();
            foreach (var widget in widgets)
            {
                Remove(widget);
            }
        }

        // A scene that can't be built asks for another one at once.
        while (nextScene != null)
        {
            ChangeScene();
        }
    }

    /// <summary>Ends the scene with everything in it.</summary>
    public void Close()
    {
        if (Root != null)
        {
            Remove(Root);
            Root = null;
        }
    }

    internal void Add(Component component) => components.Add(component);

    internal void DestroyLater(Widget widget) => dying.Add(widget);

    /// <summary>True for what goes away with this frame, though it still has its place.</summary>
    internal bool IsDying(Widget widget) => dying.Contains(widget);

    private void ChangeScene()
    {
        var name = nextScene;
        nextScene = null;
        if (Root != null)
        {
            Remove(Root);
        }

        SceneName = name[(name.LastIndexOf('/') + 1)..];
        Root = new Panel { Id = SceneName };
        place.Widgets.Add(Root);
        var finished = loading;
        loading = null;

        // Without its scene the window would stand empty and answer nothing: a failure ends the program, and it says why.
        scenes[name](Root);
        finished?.SetResult();
    }

    private void Remove(Widget widget)
    {
        foreach (var part in widget.SelfAndDescendants().ToArray())
        {
            Tweens.Cancel(part);
            foreach (var component in part.GetComponents())
            {
                Safely.Run(component.End);
            }
        }

        components.RemoveAll(component => component.IsDestroyed);
        if (widget.Parent != null)
        {
            widget.RemoveFromParent();
        }
    }
}
