/*
 * Keeps the saved list of guild profiles, looked up by character id, and hands out copies of that
 * list, so callers can add or remove members while they walk through a result.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Intrigue;

/// <summary>The members of the assassins' guild.</summary>
[Stored]
public class VeyrandAssassinData
{
    public List<VeyrandAssassinProfile> listAssassinProfiles = [];

    public int AssassinsPoolSize => listAssassinProfiles?.Count ?? 0;

    public IReadOnlyList<VeyrandAssassinProfile> GetListAssassinProfiles() => [.. listAssassinProfiles];

    public List<string> GetListAssassinIds() => listAssassinProfiles.ConvertAll(profile => profile.NpcId);

    public VeyrandAssassinProfile GetAssassinProfileById(string npcId) => listAssassinProfiles.Find(profile => profile.NpcId == npcId);

    public void AddAssassinProfile(VeyrandAssassinProfile profile) => listAssassinProfiles.Add(profile);

    /// <summary>
    /// An id without a profile finds null, and removing that changes nothing.
    /// </summary>
    public void RemoveAssassinProfile(string npcId) => listAssassinProfiles.Remove(GetAssassinProfileById(npcId));
}
