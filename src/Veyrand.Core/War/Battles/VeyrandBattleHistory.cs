/*
 * Keeps the troop counts of both sides before and after a battle and derives the losses from them.
 * Losses are given to ApplyBattleV2Results as positive numbers and read back as negative ones.
 */
namespace Veyrand.Core.War;

/// <summary>What is remembered of one battle of a war.</summary>
public class VeyrandBattleHistory
{
    public int OffenseStartTroops { get; set; }

    public int OffenseEndTroops { get; set; }

    public string OffenseTacticId { get; set; }

    public bool HasOffenseMilitiaCavalryBonus { get; set; }

    public int DefenseStartTroops { get; set; }

    public int DefenseEndTroops { get; set; }

    public string DefenseTacticId { get; set; }

    public bool HasDefenseMilitiaCavalryBonus { get; set; }

    public bool HasDefenseMilitiaArchersBonus { get; set; }

    public string CountyId { get; set; }

    public string CountyName { get; set; }

    public bool HasOffenseWon { get; set; }

    /// <summary>Zero or a negative number.</summary>
    public int OffenseLosses => Math.Min(0, OffenseEndTroops - OffenseStartTroops);

    /// <summary>Zero or a negative number.</summary>
    public int DefenseLosses => Math.Min(0, DefenseEndTroops - DefenseStartTroops);

    /// <summary>
    /// Both parts are zero or negative, so they cannot cancel out: -3 and -2 give 5.
    /// </summary>
    public int GetTotalLosses() => Math.Abs(OffenseLosses + DefenseLosses);

    /// <summary>
    /// Lowers the end counts, so these must be set first, and a second call subtracts again. From
    /// 100 at start and end, a loss of 4 leaves 96 and OffenseLosses reads -4.
    /// </summary>
    public void ApplyBattleV2Results(int offenseLosses, int defenseLosses)
    {
        OffenseEndTroops -= offenseLosses;
        DefenseEndTroops -= defenseLosses;
    }
}
