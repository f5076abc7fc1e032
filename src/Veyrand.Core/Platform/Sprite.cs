using Newtonsoft.Json;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Platform;

/// <summary>A picture of the game's art by its name; the window draws it. Written in content files as the bare name.</summary>
[JsonConverter(typeof(NamedAssetJsonConverter))]
public sealed class Sprite : NamedAsset
{
    public Sprite()
    {
    }

    public Sprite(string name) => Name = name;
}
