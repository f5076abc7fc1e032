using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A reply of a player to his coach, with the moods or the memory that it fits.</summary>
public class NpcMessage
{
    [MustBeSet]
    public string Message;
    public bool IsExposingMemory;
    public List<NpcPersonnality.Temperament> ListTemperamentConditions = [];
    public NpcMemory.MemoryType MemoryType;
    public List<string> ListPossibleResponses = [];
    public bool CanBeLeakedToPress;
    public List<string> ListLeakedPressMessages = [];
    public List<string> ListPlayerTweetMessages = [];
}
