/*
 * Holds one entry in the record of the player's character: what happened, on which day, and who
 * and which kingdom it touched. Each new entry gives itself an Id, and the rest is set by the code
 * that creates it. Characters and kingdoms are kept by id, while the target's name and the label
 * of the highest job are also kept as text, so both can be read without looking anything up.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>A deed of the player's character: a title gained, a marriage, a duel, an execution.</summary>
[Stored]
public class VeyrandHistoryFeat
{
    public string Id { get; set; }

    public HistoryFeatType Type { get; set; }

    public int Day { get; set; }

    public string PlayerNpcId { get; set; }

    public string KingdomId { get; set; }

    public VeyrandNpcJob.JobType HighestJobType { get; set; }

    public string HighestJobLabel { get; set; }

    public string TargetNpcId { get; set; }

    public string TargetNpcName { get; set; }

    public string TargetNpcKingdomId { get; set; }

    public string TargetKingdomId { get; set; }

    public VeyrandHistoryFeat()
    {
        Id = RandomExtension.GenerateShortId();
    }

    /// <summary>
    /// Each value has its number written out, so reordering the names leaves the numbers as they
    /// are. Give a new deed the next free number, 18.
    /// </summary>
    public enum HistoryFeatType
    {
        Birth = 0,
        Death = 1,
        ForeignWarConquestWon = 2,
        ForeignWarConquestLost = 3,
        ForeignWarDefenseWon = 4,
        ForeignWarDefenseLost = 5,
        ChangeKingdom = 6,
        GainTitle = 7,
        LoseTitle = 8,
        Married = 9,
        HadAChild = 10,
        ExecutedSomeone = 11,
        AssassinatedSomeone = 12,
        BecomesPlayer = 13,
        WarDuelWin = 14,
        WarDuelWinAndKill = 15,
        WarDuelLost = 16,
        RivalKilledByPlayer = 17,
    }
}
