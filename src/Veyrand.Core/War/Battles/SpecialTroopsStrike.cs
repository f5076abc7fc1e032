namespace Veyrand.Core.War;

/// <summary>What archers, riders or engines did before the clash: the wings that they thinned, and how many still stand there.</summary>
public sealed record SpecialTroopsStrike(VeyrandArmyUnit.UnitType Troops, List<(WarBattleArmy Army, BattlefieldWing Wing, int TroopsLeft)> Hits);
