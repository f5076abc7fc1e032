namespace Veyrand.Game.Screens.War;

/// <content>The wings, orders and turns of a battle.</content>
public partial class WarBattleScreen
{
    public enum BattlefieldWing
    {
        Left = 0,
        Center = 1,
        Right = 2,
    }

    public enum BattlefieldStrategy
    {
        Balanced = 0,
        Defensive = 1,
        Aggressive = 2,
    }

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
}
