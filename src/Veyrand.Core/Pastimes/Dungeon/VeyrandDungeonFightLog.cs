/*
 * Records one strike by the ids of those involved, so the fight screen can describe it later.
 * Names are resolved only in GetDescription, which needs the very fight that produced the log.
 */
namespace Veyrand.Core.Pastimes;

/// <summary>What one fighter did to another.</summary>
public class VeyrandDungeonFightLog
{
    public DungeonLogType Type;
    public string OriginCharacterId;
    public List<string> ListTargetCharactersId = [];
    public bool IsSuccess;
    /// <summary>
    /// Stays 0 when the strike misses.
    /// </summary>
    public int Damages;

    public enum DungeonLogType
    {
        RegularAttack = 0,
    }

    public string GetDescription(VeyrandDungeonFight fight)
    {
        var attacker = fight.GetParticipantById(OriginCharacterId).Name;
        // Names the first target only; the list must not be empty, and its id must belong to the
        // fight.
        var target = fight.GetParticipantById(ListTargetCharactersId[0]).Name;
        return IsSuccess ? $"{attacker} deals {Damages} damages to {target}." : $"{attacker} attacks {target} but misses.";
    }
}
