using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Careers;

/// <summary>A car that the athlete can own.</summary>
public class MyPlayerCar
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    public string Description;
    public Sprite Sprite;
    public int FranchisePointsPrice;
    public int SkillsPointsPrice;
    public int FollowersBonus;
    public string PersonaText;
}
