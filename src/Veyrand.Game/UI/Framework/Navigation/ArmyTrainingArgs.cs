using Veyrand.Core;

namespace Veyrand.Game;

/// <summary>Which kind of soldiers to train.</summary>
public class ArmyTrainingArgs : INavigationArgs
{
    public ArmyTrainingArgs(VeyrandArmyUnit.UnitType unitType) => UnitType = unitType;

    public VeyrandArmyUnit.UnitType UnitType { get; set; }
}
