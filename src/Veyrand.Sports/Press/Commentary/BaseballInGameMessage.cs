using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>A line shown during a baseball game, and the plays and players that it fits.</summary>
public class BaseballInGameMessage
{
    [MustBeSet]
    public List<MessageTrigger> ListTriggers = [];

    [MustBeSet]
    public string Content;

    public enum MessageTrigger
    {
        STRIKEOUT = 0,
        HOMERUN = 1,
        ROOKIE = 2,
        ALL_STAR = 3,
    }
}
