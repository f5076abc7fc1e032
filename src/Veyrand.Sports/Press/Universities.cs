/*
 * Looks up a player's university, its metadata and its name through the shared UniversityEngine.
 */
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The universities as the press names them.</summary>
internal static class Universities
{
    public static string NameOf(UniversityMetadata metadata, UniversityData university) =>
        UniversityEngine.GetInstance().GetUniversityName(metadata, university);

    /// <summary>
    /// The player's universityId finds both the metadata and the university, and the engine makes
    /// the name from the two.
    /// </summary>
    public static string NameOf(SportsPlayer player) => NameOf(MetadataOf(player.universityId), Of(player));

    public static UniversityData Of(SportsPlayer player) => UniversityEngine.GetInstance().GetUniversityById(player.universityId);

    public static UniversityMetadata MetadataOf(int id) => UniversityEngine.GetInstance().UniversityMetadatas.GetMetadataById(id);
}
