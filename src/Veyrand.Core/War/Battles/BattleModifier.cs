namespace Veyrand.Core.War;

/// <summary>The weather or the luck that bends the rules of a tactical battle.</summary>
public enum BattleModifier
{
    None = 0,
    Fog = 1,
    Rain = 2,
    Snow = 3,
    Embuscade = 4,
    Thunderstorm = 5,
    SurpriseReinforcements = 6,
    GeneralIntervention = 7,
    HalfForce = 8,
}
