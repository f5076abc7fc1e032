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

    /// <summary>"Pope Sabinian": nobody knows him by his name alone.</summary>
    public override string GetTitle() =>
        VeyrandReligionEngine.Instance.ReligionMetadatas?.GetReligionById(ReligionId)?.ReligionLeaderNameText?.GetText() ?? "";

    public string GetDisplayName(VeyrandReligionMetadata religionMetadata) => religionMetadata?.ReligionLeaderNameText?.GetText() + " " + FirstName;
}
