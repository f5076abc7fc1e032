using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The hook of the tavern's pond: it notices what swims into it.</summary>
public sealed class FishingHookActor : Component
{
    private readonly HashSet<Widget> touching = [];

    /// <summary>The box about the hook's point that can be touched, counted from its picture's upper left corner.</summary>
    public Rectangle HookCollider = new(3, 18, 24, 24);

    /// <summary>Tells the hook where a thing in the pond is now.</summary>
    public void Sense(Picture thing, Rectangle collider)
    {
        var box = HookCollider;
        box.Offset(Widget.Left, Widget.Top);
        if (!box.Intersects(collider))
        {
            touching.Remove(thing);
        }
        else if (touching.Add(thing))
        {
            Logger.Log("Hook collided with " + thing.Sprite);
        }
    }
}
