using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>A sentence of a baseball recap and the kind of game or of scoring that it fits; -1 fits any where a list allows it.</summary>
public class ArticleSample
{
    [MustBeSet]
    public string text;

    public int type;
}
