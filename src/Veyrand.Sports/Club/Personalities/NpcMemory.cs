/*
 * Records an event with a countdown that the owning personality lowers and checks after each game.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>Something that a player remembers; it fades game by game.</summary>
public class NpcMemory(NpcMemory.MemoryType type, int duration, int decayRate)
{
    public string Id = RandomExtension.GenerateShortId();
    public MemoryType Type = type;
    public int Duration = duration;
    public int DecayRate = decayRate;
    public string OtherEntityTeamId;
    public string OtherEntityPlayerId;
    public string OtherEntityNpcName;
    public int OtherEntityNpcGender;

    /// <summary>
    /// The order matters: IsAboutTheGame takes everything numbered below Divorce as sport or
    /// contract, so a new type must go on the right side.
    /// </summary>
    public enum MemoryType
    {
        Win = 0,
        Loss = 1,
        Humiliation = 2,
        ContractFailure = 3,
        ContractSuccess = 4,
        Awards = 5,
        CupWon = 6,
        Divorce = 7,
        Breakup = 8,
        Dating = 9,
        Wedding = 10,
    }

    /// <summary>
    /// With duration 5 and rate 2 it goes 5, 3, 1, -1 and is forgotten at the third update.
    /// </summary>
    public void UpdateDecay() => Duration -= DecayRate;

    public bool IsDecayed() => Duration < 1;

    public bool IsAboutTheGame() => Type < MemoryType.Divorce;
}
