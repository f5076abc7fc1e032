/*
 * Holds a king's soldiers in units by type and moves them on as days pass. OnDayPassed drives the
 * weekly recruiting and training through VeyrandArmyUnit, and a finished training goes to
 * VeyrandZizedEngine together with this army, whose TrainingPoints pay for perks. Methods that add
 * soldiers go through GetOrCreateUnit, which keeps one unit per type; those that remove or switch
 * soldiers leave a missing unit alone. OnWarEnd turns the losses of a war into dead soldiers.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <summary>A king's standing army, kept between wars.</summary>
public class VeyrandArmy
{
    private const string EliteCavalryId = "22E62CE";
    private const string EliteCavalryAchievementId = "7F5F683";

    public List<VeyrandArmyUnit> ListUnits { get; set; } = [];

    /// <summary>
    /// False marks unit counts that still have to be multiplied by ten, which OnDayPassed does
    /// once.
    /// </summary>
    public bool IsUsingNewArmyModel { get; set; } = true;

    public bool HasArmyNotification { get; set; }

    public int TrainingPoints { get; set; }

    /// <summary>The handful of foot soldiers that every army begins with.</summary>
    public static VeyrandArmy CreateFirst() => new() { ListUnits = [new VeyrandArmyUnit { Type = VeyrandArmyUnit.UnitType.Infantry, Count = 10 }] };

    public void OnDayPassed(int day)
    {
        if (!IsUsingNewArmyModel)
        {
            ListUnits.ForEach(unit => unit.MigrateToNewArmyModel());
            IsUsingNewArmyModel = true;
        }

        if (day % 7 != 0)
        {
            return;
        }

        // Tells the handler whether an earlier unit already finished its training this week.
        // Nothing called from the loop may add to ListUnits, or the enumeration throws.
        var hasNotifiedTrainingCompleted = false;
        foreach (var unit in ListUnits)
        {
            if (unit.OnWeekPassed())
            {
                HasArmyNotification = true;
                if (unit.Type == VeyrandArmyUnit.UnitType.Cavalry && unit.UnitMetadataId == EliteCavalryId)
                {
                    VeyrandGameEngine.Instance.UnlockAchievement(EliteCavalryAchievementId);
                }
            }

            if (unit.AdvanceTrainingProgress())
            {
                VeyrandZizedEngine.Instance.OnArmyTrainingCompleted(this, unit, hasNotifiedTrainingCompleted);
                hasNotifiedTrainingCompleted = true;
            }
        }
    }

    /// <summary>
    /// Whole units are counted per type before the sum, so 9 infantry and 9 archers with a factor
    /// of 1 give 0, not 1.
    /// </summary>
    public int GetArmySize() => ListUnits.Sum(unit => unit.GetPower());

    public int GetUpkeepCost() => GetArmySize() / 4;

    public VeyrandArmyUnit GetUnitByType(VeyrandArmyUnit.UnitType type) => ListUnits.Find(unit => unit.Type == type);

    public void DecreaseUnitCount(VeyrandArmyUnit.UnitType type) => GetUnitByType(type)?.DecreaseCount();

    public void ForceUnitCreation(VeyrandArmyUnit.UnitType type, int count) => GetOrCreateUnit(type).ForceIncreasingCount(count);

    /// <summary>Recruits one soldier, at once or after so many weeks.</summary>
    public void IncreaseUnitCount(VeyrandArmyUnit.UnitType type, int duration)
    {
        var unit = GetOrCreateUnit(type);
        // A countdown of 0 weeks would never deliver the recruit, so it joins here at once.
        if (duration < 1)
        {
            unit.ForceIncreasingCount(1);
        }
        else
        {
            unit.StartIncreasingCount(duration);
        }
    }

    public void SwitchUnitType(VeyrandArmyUnitMetadata metadata, VeyrandArmyUnit.UnitType type) => GetUnitByType(type)?.SetUnitMetadataId(metadata);

    public void EntersForeignWar() => ListUnits.ForEach(unit => unit.EntersWar());

    public void OnArmyNotificationRead() => HasArmyNotification = false;

    public void AddTrainingPoints(int reward) => TrainingPoints += reward;

    /// <summary>
    /// Takes the price whatever its sign and stops at 0, so 3 points less a price of 5 leave 0;
    /// whether the army can pay must be checked before the call.
    /// </summary>
    public void SpendTrainingPoints(int price) => TrainingPoints = Math.Max(0, TrainingPoints - Math.Abs(price));

    /// <summary>The royal army loses soldiers in proportion to the losses of its side.</summary>
    public void OnWarEnd(VeyrandWar war, VeyrandNpc playerNpc, bool isPlayerOnOffense, SaveSettings.SaveDifficulty difficulty)
    {
        var factor = GetArmySize() > 2 ? 12 : 5;
        var losses = factor * war.GetArmy(isPlayerOnOffense).GetTroopLossPercentage();
        Logger.Log($"Player is losing {losses} troops");
        // Six losses become 5 on Easy, 7 on Hard and 21 on Insane. With no losses Easy would give
        // -1, which the floor of 0 stops, while Hard still costs 1 soldier.
        var damages = Math.Max(0, difficulty switch
        {
            SaveSettings.SaveDifficulty.RelaxMode => 0,
            SaveSettings.SaveDifficulty.Easy => (int)losses - 1,
            SaveSettings.SaveDifficulty.Hard => (int)losses + 1,
            SaveSettings.SaveDifficulty.VeryHard => (int)losses + 5,
            SaveSettings.SaveDifficulty.Insane => (int)losses + 15,
            _ => (int)losses,
        });
        Logger.Log($"Royal army Damages: {damages}");
        // Units bear the damage in list order: 12 damages against 10 infantry and then 8 archers
        // leave 0 and 6. What exceeds the whole army is dropped.
        foreach (var unit in ListUnits)
        {
            var taken = Math.Min(unit.Count, damages);
            unit.Count -= taken;
            Logger.Log($"Unit {unit.Type} is taking {taken} damages");
            damages -= taken;
            if (damages < 1)
            {
                break;
            }
        }
    }

    private VeyrandArmyUnit GetOrCreateUnit(VeyrandArmyUnit.UnitType type)
    {
        var unit = GetUnitByType(type);
        if (unit == null)
        {
            unit = new VeyrandArmyUnit { Type = type };
            ListUnits.Add(unit);
        }

        return unit;
    }
}
