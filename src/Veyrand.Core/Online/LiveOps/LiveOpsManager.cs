namespace Veyrand.Core.Online;

/// <summary>Online contests and weekly events. Offline: none is running.</summary>
public class LiveOpsManager
{
    private static LiveOpsManager instance;

    public static LiveOpsManager Instance => instance ??= new LiveOpsManager();

    public enum EventTaskTypes
    {
        WarWon = 0,
        DuelsWon = 1,
        ChildrenBorn = 2,
        BuildingsBuilt = 3,
        TournamentsWon = 4,
        SpellsCast = 5,
    }

    public void OnEventTaskDone(EventTaskTypes taskType, string eventId)
    {
    }

    public MpUserProfile GetUserProfile() => null;
}
