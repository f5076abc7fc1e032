using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>A kind of great moment, and the forms that a monument to it may take.</summary>
public class SouvenirMetadata
{
    public Souvenir.SouvenirType Type;
    [MustBeSet]
    public string Label;
    public Rgba Color;
    public Sprite Image;
    public float Price;
    [MustBeSet]
    public List<StadiumSouvenir.SouvenirMonumentType> ListCompatibleTypes = [];
}
