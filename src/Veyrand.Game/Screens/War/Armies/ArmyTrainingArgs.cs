using Veyrand.Core.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>Which kind of soldiers to train.</summary>
public class ArmyTrainingArgs : INavigationArgs
{
    public ArmyTrainingArgs(VeyrandArmyUnit.UnitType unitType) => UnitType = unitType;

    public VeyrandArmyUnit.UnitType UnitType { get; set; }
}
