namespace Veyrand.Core.Platform;

/// <summary>One row of a ranking; the best has position 1. The name is the gamer tag, the avatar the JSON that its player has sent.</summary>
public sealed record BackendLeaderboardEntry(int Position, string DisplayName, string AvatarUrl, int StatValue);
