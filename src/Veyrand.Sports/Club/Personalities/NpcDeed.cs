/*
 * Carries one event from JungEngine to ApplyDeed, where the type selects the effect and the
 * sources fill in the memory.
 */
using Veyrand.Core.Characters;

namespace Veyrand.Sports.Club;

/// <summary>Something that happens to a player and moves his mood.</summary>
public class NpcDeed(NpcDeed.DeedType type, string debugLabel)
{
    public string DebugLabel = debugLabel;
    public DeedType Type = type;
    /// <summary>
    /// Must be set for break-ups, divorces, weddings and dating, because ApplyDeed reads its age.
    /// </summary>
    public Npc DeedNpcSource;
    public string DeedSourceTeamId;

    public enum DeedType
    {
        Win = 0,
        Loss = 1,
        Scoring = 2,
        ScoringAgainst = 3,
        Humiliation = 4,
        ContractSuccess = 5,
        ContractFailure = 6,
        Awards = 7,
        AwardsToSomeoneElse = 8,
        CupWon = 9,
        BreakUp = 10,
        Divorce = 11,
        Wedding = 12,
        Dating = 13,
        Congratulate = 14,
        Criticize = 15,
    }
}
