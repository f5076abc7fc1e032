using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Emptying a container so that nothing of what stood in it lives on.</summary>
public static class EngineExtensions
{
    /// <summary>Takes the children out at once, so that the container can be filled again; their components end with the frame.</summary>
    public static void DestroyAllChildren(this Container content)
    {
        foreach (var child in content.Widgets.ToArray())
        {
            content.Widgets.Remove(child);
            child.Destroy();
        }
    }
}
