/*
 * Holds one side's troops, strategies and losses, each in a map by wing, and the changes that a
 * battle makes to them. Troops start in the reserve and are moved to the wings one by one, by the
 * player's side through ChangeTroopsAtWing or by AiSpreadTroops. ApplyBattleModifiers then bends
 * strategies and counts, and early strikes thin the wings. Clash losses are kept apart from the
 * troop counts, so a wing's count does not drop when its losses are set.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.War;

/// <summary>The troops of one side on their three wings: where they stand, how they fight, and how many fall.</summary>
public sealed class WarBattleArmy
{
    private const int MostDefensiveTroops = 2;
    private const int BalancedTroops = 3;
    private const int SkillPerTroop = 3;

    private static readonly BattlefieldWing[] Wings = Enum.GetValues<BattlefieldWing>();

    private readonly Dictionary<BattlefieldWing, int> mapWingAndTroops = [];
    private readonly Dictionary<BattlefieldWing, int> mapWingAndLostTroops = [];
    private readonly Dictionary<BattlefieldWing, BattlefieldStrategy> mapWingAndStrategies = [];
    private int warAttribute;

    /// <summary>
    /// Puts one troop on each wing through the normal move, which takes it from the reserve: of the
    /// 10 troops 7 remain to be placed.
    /// </summary>
    public WarBattleArmy()
    {
        foreach (var wing in Wings)
        {
            mapWingAndStrategies[wing] = BattlefieldStrategy.Balanced;
            ChangeTroopsAtWing(wing, 1);
        }
    }

    public int TroopsInReserve { get; set; } = 10;

    public static BattlefieldWing DrawWing() => (BattlefieldWing)RandomExtension.NextInt(0, GetWingsCount());

    /// <summary>The number of the last wing, counted from 0.</summary>
    public static int GetWingsCount() => Wings.Length - 1;

    public int GetTroopsAtWing(BattlefieldWing wing) => mapWingAndTroops.GetValueOrDefault(wing);

    public BattlefieldStrategy GetStrategyAtWing(BattlefieldWing wing) => mapWingAndStrategies[wing];

    public int GetWingLosses(BattlefieldWing wing) => mapWingAndLostTroops.GetValueOrDefault(wing);

    public int GetTotalLosses() => mapWingAndLostTroops.Values.Sum();

    /// <summary>Moves troops from the reserve to the wing, or back; a wing keeps one at least.</summary>
    public void ChangeTroopsAtWing(BattlefieldWing wing, int bonus)
    {
        var troops = GetTroopsAtWing(wing);
        // For steps of one: adding needs a troop in reserve, and taking away needs a second troop
        // on the wing. A refused move changes nothing and is not reported.
        if (bonus == 0 || (bonus > 0 ? TroopsInReserve > 0 : troops > 1))
        {
            mapWingAndTroops[wing] = troops + bonus;
            TroopsInReserve -= bonus;
        }
    }

    /// <summary>Turns to the next or the previous strategy; after the last comes the first.</summary>
    public void ChangeStrategyAtWing(BattlefieldWing wing, int bonus)
    {
        var count = Enum.GetValues<BattlefieldStrategy>().Length;
        // Follows the numbers of the enum: one step on from Aggressive is 3 and wraps to Balanced,
        // one step back from Balanced is -1 and wraps to Aggressive.
        var strategy = (int)mapWingAndStrategies[wing] + bonus;
        mapWingAndStrategies[wing] = (BattlefieldStrategy)(strategy < 0 ? count - 1 : strategy >= count ? 0 : strategy);
    }

    /// <summary>
    /// Not the number of the enum, where Balanced is 0 and Defensive 1, so a cast would give wrong
    /// intensities. Both sides' values are added to pick the row of the loss table.
    /// </summary>
    public int GetBattleIntensityAtWing(BattlefieldWing wing) => mapWingAndStrategies[wing] switch
    {
        BattlefieldStrategy.Aggressive => 2,
        BattlefieldStrategy.Balanced => 1,
        _ => 0,
    };

    /// <summary>
    /// Replaces the earlier value instead of adding to it.
    /// </summary>
    public void SetWingLosses(BattlefieldWing wing, int losses) => mapWingAndLostTroops[wing] = losses;

    public void InflictSpecialTroopsDamages(BattlefieldWing wing, int damages)
    {
        if (damages > 0)
        {
            // The last troop always survives, so that the clash still has somebody to compare on
            // this wing.
            mapWingAndTroops[wing] = Math.Max(1, GetTroopsAtWing(wing) - damages);
        }
    }

    /// <summary>The opponent sends everybody somewhere, and is brave where he is strong.</summary>
    public void AiSpreadTroops()
    {
        // Ends because each pass moves one troop out of the reserve.
        while (TroopsInReserve > 0)
        {
            ChangeTroopsAtWing(DrawWing(), 1);
        }

        foreach (var wing in Wings)
        {
            // Wings of 1, 3 and 6 troops become Defensive, Balanced and Aggressive.
            mapWingAndStrategies[wing] = GetTroopsAtWing(wing) switch
            {
                <= MostDefensiveTroops => BattlefieldStrategy.Defensive,
                BalancedTroops => BattlefieldStrategy.Balanced,
                _ => BattlefieldStrategy.Aggressive,
            };
        }
    }

    public void ApplyBattleModifiers(BattleModifier modifier)
    {
        foreach (var wing in Wings)
        {
            var strategy = mapWingAndStrategies[wing];
            // Thunderstorm draws anew for each wing and ignores what was chosen. Ambush and snow
            // soften only the one strategy that they name.
            mapWingAndStrategies[wing] = modifier switch
            {
                BattleModifier.Thunderstorm => (BattlefieldStrategy)RandomExtension.NextInt(0, 2),
                BattleModifier.Embuscade when strategy == BattlefieldStrategy.Defensive => BattlefieldStrategy.Balanced,
                BattleModifier.Snow when strategy == BattlefieldStrategy.Aggressive => BattlefieldStrategy.Balanced,
                _ => strategy,
            };
        }

        if (modifier is BattleModifier.SurpriseReinforcements or BattleModifier.GeneralIntervention or BattleModifier.HalfForce)
        {
            var wing = DrawWing();
            var troops = GetTroopsAtWing(wing);
            // Only one drawn wing changes, and the reserve is not touched. A general with 8 brings
            // 2 more troops, as the division drops the rest; HalfForce turns 5 into 2 and leaves 1
            // as 1.
            mapWingAndTroops[wing] = modifier switch
            {
                BattleModifier.SurpriseReinforcements => troops + 1,
                BattleModifier.GeneralIntervention => troops + (warAttribute / SkillPerTroop),
                _ => Math.Max(1, troops / 2),
            };
        }
    }

    public void SetGeneralWarAttribute(VeyrandNpc npc) => warAttribute = npc?.GetTotalWarAttribute() ?? 0;
}
