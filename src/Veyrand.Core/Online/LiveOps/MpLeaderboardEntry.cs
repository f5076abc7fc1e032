namespace Veyrand.Core.Online;

/// <summary>One row of a ranking.</summary>
public class MpLeaderboardEntry
{
    /// <summary>The gamer tag.</summary>
    public string DisplayName;
    public int Position;
    public int Score;

    /// <summary>Despite its name, the JSON of a <see cref="BackendAvatarData"/>, just as a stranger has sent it.</summary>
    public string AvatarUrl;
}
