using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>Which contest the tavern offers now.</summary>
[Stored]
public class TavernData
{
    public TavernEventType CurrentTavernEvent { get; set; }

    public TavernChefChallenge ChefChallenge { get; set; }

    public enum TavernEventType
    {
        None = 0,
        ChefChallenge = 1,
        PoemChallenge = 2,
    }

    public void SetNewEvent(TavernEventType type) => CurrentTavernEvent = type;

    public void SetNewChefChallenge(TavernChefChallenge challenge) => ChefChallenge = challenge;
}
