using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The curves by which an even draw is bent.</summary>
[Catalogue("curves")]
public class RandomCurvesInstance
{
    /// <summary>The factor on a rusher's average yards.</summary>
    public ValueCurve ExponentialCurveTo2 = new();

    /// <summary>The curves of the league that is played; its host sets them.</summary>
    public static RandomCurvesInstance Instance { get; set; }
}
