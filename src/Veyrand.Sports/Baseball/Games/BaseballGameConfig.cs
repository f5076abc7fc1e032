namespace Veyrand.Sports.Baseball;

/// <summary>The switches of one game that shift the odds of hits, errors and steals.</summary>
public class BaseballGameConfig
{
    public string userTeamId;
    public bool isHardMode;
    public bool isExtremeMode;
    public bool isMpMode;
    public bool isTowerMode;
    public bool isCatcherSlugfest;
}
