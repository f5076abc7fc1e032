/*
 * Runs one battle in a single round, from drawing the weather to handing the losses to the war.
 * The constructor sets up both armies, works out which one the player commands and settles the
 * modifier; the player's wings can then be arranged until Fight is called. Fight places the AI's
 * troops, applies the modifier and runs up to three early strikes, and Clash then reads the wing
 * counts and strategies that these steps left behind. Losses exist only after Clash, so Lead stays
 * 0 and UnlockAchievements gives nothing before Fight has run.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Region = Veyrand.Core.Realm.VeyrandCountryMetadata.ContinentalRegion;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;
using UnitType = Veyrand.Core.War.VeyrandArmyUnit.UnitType;

namespace Veyrand.Core.War;

/// <summary>A battle that the player commands: ten troops a side on three wings, those who strike first, and one clash.</summary>
public sealed class TacticalBattle
{
    /// <summary>The player is offered the command when both armies are stronger than this.</summary>
    public const int PowerToExceed = 15;

    /// <summary>And when the battle has cost both together more than this.</summary>
    public const int LossesToExceed = 5;

    private const string WinAchievementId = "07777CA";
    private const string RoutAchievementId = "5FBB83D";
    private const int LossesOfRout = 4;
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

    private readonly VeyrandWar war;
    private readonly VeyrandNpc player;

    public TacticalBattle(VeyrandWar war, VeyrandNpc player)
    {
        this.war = war;
        this.player = player;
        (PlayerArmy, AiArmy) = war.IsNpcOnOffense(player) ? (OffenseArmy, DefenseArmy) : (DefenseArmy, OffenseArmy);
        // The skill of both generals is taken once, here, and is read only if GeneralIntervention
        // strikes; a general who is not found counts as 0.
        OffenseArmy.SetGeneralWarAttribute(VeyrandCharacterEngine.Instance.GetNpcById(war.OffenseGeneralNpcId));
        DefenseArmy.SetGeneralWarAttribute(VeyrandCharacterEngine.Instance.GetNpcById(war.DefenseGeneralNpcId));

        // When no metadata is found the region is null, which is neither snowy nor desert, and the
        // modifier is then drawn by chance.
        var region = Driver.WorldMetadatas.GetProvinceMetadataByName(Driver.World.GetProvinceById(war.CurrentProvinceId)?.Name)?.Continent;
        // Norseland has snow in every season, Europe only in winter.
        var isSnowy = region == Region.Norseland || (region == Region.Europe && Driver.World.GetCurrentSeason() == VeyrandWorld.WorldSeason.Winter);
        IsInDesert = region == Region.Persia;
        Modifier = isSnowy ? BattleModifier.Snow : GenerateBattleModifier();
    }

    public WarBattleArmy OffenseArmy { get; } = new();

    public WarBattleArmy DefenseArmy { get; } = new();

    public WarBattleArmy PlayerArmy { get; }

    public WarBattleArmy AiArmy { get; }

    /// <summary>
    /// Known before the fight, but without effect until Fight applies it to both armies. An object
    /// initializer may still replace the value that the constructor settled.
    /// </summary>
    public BattleModifier Modifier { get; init; }

    public bool IsInDesert { get; }

    public bool HasBattleStarted { get; private set; }

    /// <summary>How many more the enemy has lost than the player.</summary>
    public int Lead => AiArmy.GetTotalLosses() - PlayerArmy.GetTotalLosses();

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    /// <summary>How many of a wing fall; the ratio tells how many enemies there are to each of them.</summary>
    public static int GetTroopsLoss(float battleRatio, int intensity) =>
        LossTable[intensity][battleRatio <= 0.33f ? 0 : battleRatio < 2f ? 1 : battleRatio < 3f ? 2 : 3];

    /// <summary>Whoever stands and shoots hits more than whoever runs.</summary>
    public static int GetDamagesInflictedByArchers(WarBattleArmy army, BattlefieldWing wing)
    {
        var roll = RandomExtension.RollD6();
        // The number that the first die must reach. 7 is out of its reach, so an aggressive wing
        // needs a 6 on both dice, 1 chance in 36, against 1 in 6 for a balanced wing and 1 in 3
        // for a defensive one.
        var needed = army.GetStrategyAtWing(wing) switch
        {
            BattlefieldStrategy.Defensive => 5,
            BattlefieldStrategy.Balanced => 6,
            _ => RandomExtension.RollD6() == 6 ? 6 : 7,
        };
        return roll < needed ? 0 : army.GetTroopsAtWing(wing) >= ManyArchers ? 2 : 1;
    }

    /// <summary>Fights the whole round and hands its losses to the war. Answers who struck before the clash; null when it has been fought already.</summary>
    public List<SpecialTroopsStrike> Fight()
    {
        // A second call must not reach Clash, or the same losses would be handed to the war twice.
        if (HasBattleStarted)
        {
            return null;
        }

        HasBattleStarted = true;
        // The AI chooses its strategies from its troop counts and overwrites what was there, so
        // this must come before the modifiers, which bend those strategies. Troops that the player
        // left in reserve take no part.
        AiArmy.AiSpreadTroops();
        ApplyBattleModifiersAtBattleStart();

        // Riders come only after archers, and engines only after riders.
        var archers = ExecuteArchersActionIfNeeded();
        // Only null breaks the chain. A strike without hits still lets the next troops come, and
        // it is enough that one side, whichever it is, could act.
        var cavalry = archers == null ? null : ExecuteCavalryActionIfNeeded();
        var engines = cavalry == null ? null : ExecuteSiegeEnginesActionIfNeeded();
        Clash();
        // Holds the strikes in the order in which they happened. An empty list means a battle
        // without early strikes, unlike the null for a battle that was already fought.
        return [.. new[] { archers, cavalry, engines }.Where(strike => strike != null)];
    }

    /// <summary>Gives the honours for a battle that was led well.</summary>
    public void UnlockAchievements()
    {
        if (Lead > 0)
        {
            Driver.UnlockAchievement(WinAchievementId);
            // Takes a fifth fallen troop, and counts only losses from the clash; those thinned by
            // archers, riders or engines are not in this total.
            if (AiArmy.GetTotalLosses() > LossesOfRout)
            {
                Driver.UnlockAchievement(RoutAchievementId);
            }
        }
    }

    private static BattleModifier GenerateBattleModifier()
    {
        if (RandomExtension.RollD100() < VeyrandZizedEngine.Instance.VeyrandZizedMetadatas.ProbabilityForBattleModifier)
        {
            return BattleModifier.None;
        }

        // It snows where there is winter, and only there.
        var modifier = (BattleModifier)RandomExtension.NextInt(1, Enum.GetValues<BattleModifier>().Length - 1);
        // Snow becomes a thunderstorm instead of being drawn again, so two of the drawn numbers, 3
        // and 5, lead to Thunderstorm.
        return modifier == BattleModifier.Snow ? BattleModifier.Thunderstorm : modifier;
    }

    private static void Hit(SpecialTroopsStrike strike, WarBattleArmy target, BattlefieldWing wing, int damages)
    {
        if (damages > 0)
        {
            // The damage comes first because the strike records the troops left after it. Two
            // troops hit by 2 damages are recorded as 1, since a wing keeps its last troop.
            target.InflictSpecialTroopsDamages(wing, damages);
            strike.Hits.Add((target, wing, target.GetTroopsAtWing(wing)));
        }
    }

    private void ApplyBattleModifiersAtBattleStart()
    {
        PlayerArmy.ApplyBattleModifiers(Modifier);
        AiArmy.ApplyBattleModifiers(Modifier);
    }

    private SpecialTroopsStrike ExecuteArchersActionIfNeeded()
    {
        var archers = new[] { OffenseArmy, DefenseArmy }.Where(army => Has(army, Subtype.MilitaryUnitArcher)).ToList();
        // Fog returns null even when both sides have archers, and so keeps riders and engines away
        // too.
        if (Modifier == BattleModifier.Fog || archers.Count == 0)
        {
            return null;
        }

        var strike = new SpecialTroopsStrike(UnitType.Archer, []);
        foreach (var wing in Enum.GetValues<BattlefieldWing>())
        {
            // The filter runs while the loop does, so the defence is judged after the offence has
            // shot. Defenders who were 5 and lost 1 answer as 4, and a hit of theirs then does 1
            // instead of 2. Wings with a single troop are not shot at.
            foreach (var army in archers.Where(army => GetEnemy(army).GetTroopsAtWing(wing) > 1))
            {
                Hit(strike, GetEnemy(army), wing, GetDamagesInflictedByArchers(army, wing));
            }
        }

        return strike;
    }

    private SpecialTroopsStrike ExecuteCavalryActionIfNeeded() =>
        ExecuteSpecialTroopsActionIfNeeded(UnitType.Cavalry, Subtype.MilitaryUnitCavalry, CavalryDamages);

    private SpecialTroopsStrike ExecuteSiegeEnginesActionIfNeeded() =>
        ExecuteSpecialTroopsActionIfNeeded(UnitType.Siege, Subtype.MilitaryUnitSiege, SiegeDamages);

    private SpecialTroopsStrike ExecuteSpecialTroopsActionIfNeeded(UnitType troops, Subtype technology, int damages)
    {
        var isSlippery = troops == UnitType.Cavalry && Modifier == BattleModifier.Rain;
        WarBattleArmy[] armies = [OffenseArmy, DefenseArmy];
        // In rain each side with riders tosses its own coin. If no side may act the result is
        // null, and the engines stay away as well.
        var acting = Array.FindAll(armies, army => Has(army, technology) && (!isSlippery || RandomExtension.GetRandomBool()));
        if (acting.Length == 0)
        {
            return null;
        }

        var strike = new SpecialTroopsStrike(troops, []);
        foreach (var army in armies)
        {
            // One wing is drawn for each side, whether it acts or not. If the enemy has a single
            // troop there, the strike is spent without a hit.
            var wing = WarBattleArmy.DrawWing();
            if (acting.Contains(army) && GetEnemy(army).GetTroopsAtWing(wing) > 1)
            {
                Hit(strike, GetEnemy(army), wing, damages);
            }
        }

        return strike;
    }

    private void Clash()
    {
        foreach (var wing in Enum.GetValues<BattlefieldWing>())
        {
            // Each side adds 0 to 2, so the sum is 0 to 4 and picks one of the five rows of
            // LossTable. A new strategy or a higher intensity needs more rows.
            var intensity = OffenseArmy.GetBattleIntensityAtWing(wing) + DefenseArmy.GetBattleIntensityAtWing(wing);
            // Offenders for each defender. It relies on wings keeping at least one troop, which is
            // why damages and HalfForce stop at 1.
            var ratio = (float)OffenseArmy.GetTroopsAtWing(wing) / DefenseArmy.GetTroopsAtWing(wing);
            // Four offenders against two defenders at intensity 3 give a ratio of 2, the third
            // column, so the defence loses 2. The offence is judged by 0.5, the second column, and
            // loses 1. Setting losses leaves the wing counts alone, so the order of these two
            // lines does not matter.
            DefenseArmy.SetWingLosses(wing, GetTroopsLoss(ratio, intensity));
            OffenseArmy.SetWingLosses(wing, GetTroopsLoss(1f / ratio, intensity));
        }

        // Must follow the loop, as the totals cover all three wings. The last argument is true
        // only when the player lost more than the enemy; equal losses give false.
        VeyrandZizedEngine.Instance.ApplyBattleV2Results(war, player, OffenseArmy.GetTotalLosses(), DefenseArmy.GetTotalLosses(), Lead < 0);
    }

    private WarBattleArmy GetEnemy(WarBattleArmy army) => army == OffenseArmy ? DefenseArmy : OffenseArmy;

    /// <summary>
    /// A side whose kingdom is not found counts as having no such troops.
    /// </summary>
    private bool Has(WarBattleArmy army, Subtype technology) =>
        Driver.World.GetKingdomById(army == OffenseArmy ? war.OffenseKingdomId : war.DefenseKingdomId) is { } kingdom
        && VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), technology);
}
