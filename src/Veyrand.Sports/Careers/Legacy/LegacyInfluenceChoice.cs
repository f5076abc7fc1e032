using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Careers;

/// <summary>Something that a parent can do for a child of a certain age.</summary>
public class LegacyInfluenceChoice
{
    [MustBeSet]
    public string Title;

    public BonusType Type;

    [MustBeSet]
    public string Description;

    public Sprite IconSprite;
    public int MinAge;
    public int MaxAge;

    public enum BonusType
    {
        None = 0,
        FpPoints = 1,
        SkillPoints = 2,
        ShoeCurrency = 3,
        Education = 4,
    }
}
