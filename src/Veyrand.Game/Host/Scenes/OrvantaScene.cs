using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>The component that a scene begins with.</summary>
public abstract class OrvantaScene : OrvantaComponent
{
    protected override void OnCreated() => GamePlatform.Host.TargetFrameRate = 60;
}
