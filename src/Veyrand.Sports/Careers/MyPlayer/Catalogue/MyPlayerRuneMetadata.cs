using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Careers;

/// <summary>Half of a charm: either the moment in which it works, or what it does.</summary>
public class MyPlayerRuneMetadata
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    public RuneType Type;
    public BasketballSkill.BadgeRarity Rarity;
    public Sprite Image;
    public RuneCondition Condition;
    public BasketballSkill Skill;

    public enum RuneType
    {
        Condition = 0,
        Effect = 1,
    }

    public enum RuneCondition
    {
        Quarter = 0,
        MinPoints = 1,
        MaxPoints = 2,
        MinRebounds = 3,
        MaxRebounds = 4,
        MinAssists = 5,
        MaxAssists = 6,
        Winning = 7,
        Losing = 8,
    }

    public string GetDescription(IStringProvider provider) => "Description";
}
