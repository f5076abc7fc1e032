using Veyrand.Core.Foundation;

namespace Veyrand.Core.Goals;

/// <summary>The achievements of the platform that sells the game. Offline: the wish is only logged.</summary>
public static class PlatformAchievementsHelper
{
    public static void UnlockAchievement(string id) => Logger.Log("PGS: Trying to unlock " + id);
}
