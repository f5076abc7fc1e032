using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A curve over 0..1, given by values at equal distances and straight between them.</summary>
public class ValueCurve
{
    [MustBeSet]
    public List<float> Values = [];

    public float Evaluate(double position)
    {
        var place = (float)Math.Clamp(position, 0, 1) * (Values.Count - 1);
        var before = (int)place;
        return float.Lerp(Values[before], Values[Math.Min(before + 1, Values.Count - 1)], place - before);
    }
}
