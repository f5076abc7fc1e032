using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Careers;

/// <summary>A skill that can be bought again, level by level.</summary>
public class EpicAbility : BasketballSkill
{
    public int MaxLevel = 4;

    public override string GetDescription(IStringProvider stringProvider) =>
        base.GetDescription(stringProvider) + stringProvider.GetString("epic_tiers_ability_per_level");
}
