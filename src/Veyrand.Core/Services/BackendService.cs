namespace Veyrand.Core;

/// <summary>The player's online account. Offline: never logged in, every request answers at once with nothing.</summary>
public class BackendService
{
    private static BackendService instance;

    public static BackendService Instance => instance ??= new BackendService();

    public bool IsLoggedIn => false;

    /// <summary>Seven letters and digits that name this player to others; drawn once and kept.</summary>
    public string GetGamerTag()
    {
        var tag = GamePlatform.Host.GetPreference("GAMER_TAG", "");
        if (tag.Length == 0)
        {
            tag = Guid.NewGuid().ToString("N")[..7].ToUpperInvariant();
            GamePlatform.Host.SetPreference("GAMER_TAG", tag);
        }

        return tag;
    }

    public void SendEvent(string eventName)
    {
    }

    public string GetTitleDataValue(string key) => null;

    public void UploadExceptions(List<string> list)
    {
    }

    public void PostOnOnLeaderboard(string leaderboardId, int score)
    {
    }

    public void UpdateAvatarUrl(VeyrandNpc playerNpc, VeyrandKingdom kingdom, MpUserProfile mpUserProfile)
    {
    }
}
