using Veyrand.Core.Characters;

namespace Veyrand.Core.Realm;

/// <summary>The great leader of a religion. Lives in the world's faith, not among the characters of a kingdom.</summary>
public class VeyrandReligiousLeaderNpc : VeyrandNpc
{
    public int FavorsAskedByPlayerNpc { get; set; }

    public string ReligionId { get; set; }

    public void OnFavorAskedByNpc(VeyrandNpc npc)
    {
        if (npc.IsPlayer)
        {
            FavorsAskedByPlayerNpc++;
        }
    }

    public string GetDisplayName(VeyrandReligionMetadata religionMetadata) => religionMetadata?.ReligionLeaderNameText?.GetText() + " " + FirstName;
}
