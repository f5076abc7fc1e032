namespace Veyrand.Game.UI;

/// <summary>How a movement gathers and loses speed.</summary>
public enum Ease
{
    Linear = 0,
    InSine = 1,
    OutSine = 2,
    InOutSine = 3,
    InBack = 4,
    OutBack = 5,
    InOutBack = 6,
}
