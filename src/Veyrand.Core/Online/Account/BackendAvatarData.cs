namespace Veyrand.Core.Online;

/// <summary>The player's coat of arms as other players see it in a ranking.</summary>
public class BackendAvatarData
{
    public string UserName;
    public string KingdomName;
    public string KingdomColor;
    public string KingdomForegroundColor;
    public int KingdomBlazonIndex;
    public int KingdomBlazonForegroundIndex;
    public int KingdomCulture;
    public bool IsFemale;
    public bool IsCustom;
}
