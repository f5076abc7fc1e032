using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Game.Screens.War;

/// <content>What decides the battle: weather and luck, those who strike first, and the clash.</content>
public partial class WarBattleScreen
{
    private const int CavalryDamages = 1;
    private const int SiegeDamages = 2;
    private const int ManyArchers = 5;

    /// <summary>How many fall by the intensity of the fight and by how many times the others are more.</summary>
    private static readonly int[][] LossTable =
    [
        [0, 0, 0, 1],
        [0, 0, 0, 1],
        [0, 0, 1, 2],
        [0, 1, 2, 3],
        [1, 2, 3, 3],
    ];

    private readonly WarBattleArmy offenseArmy = new();
    private readonly WarBattleArmy defenseArmy = new();
    private BattleModifier currentBattleModifier;

    /// <summary>Below this roll of a hundred, nothing unusual happens.</summary>
    public int ProbabilityForBattleModifier = 45;

    /// <summary>How many of a wing fall; the ratio tells how many enemies there are to each of them.</summary>
    public static int GetTroopsLoss(float battleRatio, int intensity) =>
        LossTable[intensity][battleRatio <= 0.33f ? 0 : battleRatio < 2f ? 1 : battleRatio < 3f ? 2 : 3];

    public void GenerateBattleModifier()
    {
        if (currentBattleModifier != BattleModifier.None || RandomExtension.RollD100() < ProbabilityForBattleModifier)
        {
            return;
        }

        // It snows where there is winter, and only there.
        var modifier = (BattleModifier)RandomExtension.NextInt(1, Enum.GetValues<BattleModifier>().Length - 1);
        currentBattleModifier = modifier == BattleModifier.Snow ? BattleModifier.Thunderstorm : modifier;
    }

    public void ApplyBattleModifiersAtBattleStart()
    {
        playerArmy.ApplyBattleModifiers(currentBattleModifier);
        aiArmy.ApplyBattleModifiers(currentBattleModifier);
    }

    /// <summary>Archers, then riders, then engines; each waits for those before.</summary>
    private async Task PlaySpecialTroops()
    {
        var offenseKingdom = GetKingdomById(selectedWar.OffenseKingdomId);
        var defenseKingdom = GetKingdomById(selectedWar.DefenseKingdomId);
        if (await ExecuteArchersActionIfNeeded(offenseKingdom, defenseKingdom)
            &&
            await ExecuteSpecialTroopsActionIfNeeded(
                offenseKingdom, defenseKingdom, Subtype.MilitaryUnitCavalry, CavalryDamages, "war_battle_cavalry", "joust"))
        {
            await ExecuteSpecialTroopsActionIfNeeded(
                offenseKingdom, defenseKingdom, Subtype.MilitaryUnitSiege, SiegeDamages, "war_battle_siege_engines", "hammer");
        }
    }

    private async Task<bool> ExecuteArchersActionIfNeeded(VeyrandKingdom offenseKingdom, VeyrandKingdom defenseKingdom)
    {
        var offenseHas = Has(offenseKingdom, Subtype.MilitaryUnitArcher);
        var defenseHas = Has(defenseKingdom, Subtype.MilitaryUnitArcher);
        if (currentBattleModifier == BattleModifier.Fog || (!offenseHas && !defenseHas))
        {
            return false;
        }

        foreach (var wing in Enum.GetValues<BattlefieldWing>())
        {
            if (offenseHas && defenseArmy.GetTroopsAtWing(wing) > 1)
            {
                Strike(defenseArmy, wing, GetDamagesInflictedByArchers(offenseArmy, wing));
            }

            if (defenseHas && offenseArmy.GetTroopsAtWing(wing) > 1)
            {
                Strike(offenseArmy, wing, GetDamagesInflictedByArchers(defenseArmy, wing));
            }
        }

        await ShowSpecialTroops("war_battle_archers", "hunt");
        return true;
    }

    private async Task<bool> ExecuteSpecialTroopsActionIfNeeded(
        VeyrandKingdom offenseKingdom, VeyrandKingdom defenseKingdom, Subtype technologyType, int damages, string labelKey, string sprite)
    {
        var isSlippery = damages == CavalryDamages && currentBattleModifier == BattleModifier.Rain;
        var offenseActs = Has(offenseKingdom, technologyType) && (!isSlippery || RandomExtension.GetRandomBool());
        var defenseActs = Has(defenseKingdom, technologyType) && (!isSlippery || RandomExtension.GetRandomBool());
        if (!offenseActs && !defenseActs)
        {
            return false;
        }

        foreach (var (isActing, target) in new[] { (offenseActs, defenseArmy), (defenseActs, offenseArmy) })
        {
            var wing = DrawWing();
            if (isActing && target.GetTroopsAtWing(wing) > 1)
            {
                Strike(target, wing, damages);
            }
        }

        await ShowSpecialTroops(labelKey, sprite);
        return true;
    }

    /// <summary>Whoever stands and shoots hits more than whoever runs.</summary>
    public static int GetDamagesInflictedByArchers(WarBattleArmy army, BattlefieldWing wing)
    {
        var roll = RandomExtension.RollD6();
        var needed = army.GetStrategyAtWing(wing) switch
        {
            BattlefieldStrategy.Defensive => 5,
            BattlefieldStrategy.Balanced => 6,
            _ => RandomExtension.RollD6() == 6 ? 6 : 7,
        };
        return roll < needed ? 0 : army.GetTroopsAtWing(wing) >= ManyArchers ? 2 : 1;
    }

    private void Clash()
    {
        foreach (var wing in Enum.GetValues<BattlefieldWing>())
        {
            var intensity = offenseArmy.GetBattleIntensityAtWing(wing) + defenseArmy.GetBattleIntensityAtWing(wing);
            var ratio = (float)offenseArmy.GetTroopsAtWing(wing) / defenseArmy.GetTroopsAtWing(wing);
            defenseArmy.SetWingLosses(wing, GetTroopsLoss(ratio, intensity));
            offenseArmy.SetWingLosses(wing, GetTroopsLoss(1f / ratio, intensity));
        }

        VeyrandZizedEngine.Instance.ApplyBattleV2Results(
            selectedWar, playerNpc, offenseArmy.GetTotalLosses(), defenseArmy.GetTotalLosses(), playerArmy.GetTotalLosses() > aiArmy.GetTotalLosses());
    }

    private static bool Has(VeyrandKingdom kingdom, Subtype subtype) =>
        kingdom != null && VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), subtype);
}
