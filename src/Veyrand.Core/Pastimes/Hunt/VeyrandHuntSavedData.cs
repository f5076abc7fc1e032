using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The player's hunts: the running one, his skill and his trophies.</summary>
[Stored]
public class VeyrandHuntSavedData
{
    public const int DaysBetweenHunts = 365;

    public VeyrandHunt CurrentHunt { get; set; }

    public VeyrandHunterProfile HunterProfile { get; set; } = new();

    public List<VeyrandHuntTrophy> ListTrophies { get; set; } = [];

    public int LastHuntDay { get; set; } = -1;

    public void StartNewHunt(VeyrandHunt hunt, int currentDayIndex)
    {
        CurrentHunt = hunt;
        LastHuntDay = currentDayIndex;
    }

    public bool CanStartNewHunt(int currentDay) => CurrentHunt == null && (LastHuntDay < 0 || currentDay >= LastHuntDay + DaysBetweenHunts);
}
