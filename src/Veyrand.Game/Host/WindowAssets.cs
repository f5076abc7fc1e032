using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>The content folder of the running game, whose pictures are also those that code paints.</summary>
public sealed class WindowAssets : AssetStore
{
    public override bool HasSprite(string name) => UiResources.Art?.Has(name) ?? base.HasSprite(name);
}
