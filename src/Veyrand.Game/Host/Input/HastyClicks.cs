using Microsoft.Xna.Framework;

namespace Veyrand.Game.Host;

/// <summary>
/// Tells presses that are meant for what stands in the window from those that were meant for what stood there before: the rest
/// of a double click on "Proceed" must not buy what lies behind the question.
/// </summary>
public sealed class HastyClicks
{
    /// <summary>So long nobody can have seen what has just come or gone.</summary>
    private const double SettleSeconds = 0.25;

    /// <summary>Presses that follow each other faster, at the same place, are one impatient click.</summary>
    private const double BurstSeconds = 0.3;

    private const int BurstDistance = 16;

    private double changedAt = double.NegativeInfinity;
    private double burstBegan = double.NegativeInfinity;
    private double lastPressAt = double.NegativeInfinity;
    private Point lastPosition;
    private bool isStale;
    private bool isOfSteps;

    /// <summary>True when the next press counts, wherever it is.</summary>
    public bool AreOver => Now - changedAt >= SettleSeconds && (Now - lastPressAt >= BurstSeconds || (changedAt < burstBegan && !isStale));

    private static double Now => VeyrandWindow.Current.Seconds;

    /// <summary>A page or a dialog has come or gone.</summary>
    public void Begin() => changedAt = Now;

    /// <summary>False for a press that comes too soon after a change, and for the rest of a burst that began before it.</summary>
    public bool IsMeant(Point position, bool isStep)
    {
        var way = position - lastPosition;
        if (Now - lastPressAt >= BurstSeconds || Math.Abs(way.X) + Math.Abs(way.Y) > BurstDistance)
        {
            (burstBegan, isStale, isOfSteps) = (Now, false, isStep);
        }

        isOfSteps &= isStep;
        isStale = Now - changedAt < SettleSeconds || (!isOfSteps && (isStale || changedAt >= burstBegan));
        (lastPressAt, lastPosition) = (Now, position);
        return !isStale;
    }
}
