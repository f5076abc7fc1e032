using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A mark that an event can leave on a player; its name may hold "{0}" for another person.</summary>
public class WillTraitMetadata
{
    public string Id = RandomExtension.GenerateId();
    [MustBeSet]
    public string Name;
    [MustBeSet]
    public string RewardLabel;
    public bool NeedsOtherPlayer;
    public OtherPlayerCondition Condition;
    [MustBeSet]
    public string Description;

    public enum OtherPlayerCondition
    {
        NONE = 0,
        PLAYER = 1,
        BATTER = 2,
        PITCHER = 3,
        COACH = 4,
    }
}
