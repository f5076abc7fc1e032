using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>The great leader of a religion. Lives in the world's faith, not among the characters of a kingdom.</summary>
public class VeyrandReligiousLeaderNpc : VeyrandNpc
{
    private const string TARGET = VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD;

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

    /// <summary>"Pope Felix, the head of the faith, writes" tells what everybody knows; who a mobadan mobad is needs saying.</summary>
    public string LeaveOutWhatTitleSays(string text)
    {
        var religion = VeyrandReligionEngine.Instance.ReligionMetadatas?.GetReligionById(ReligionId);
        return religion?.Type is VeyrandReligionMetadata.ReligionType.Catholic or VeyrandReligionMetadata.ReligionType.Orthodox
                or VeyrandReligionMetadata.ReligionType.Islam
            ? TranslationService.Instance.GetStringArray("religion_head_of_faith")
                .Aggregate(text, (told, words) => told.Replace(words, words[^1] == '.' ? TARGET + "." : TARGET, StringComparison.Ordinal))
            : text;
    }

    public string GetDisplayName(VeyrandReligionMetadata religionMetadata) => religionMetadata?.ReligionLeaderNameText?.GetText() + " " + FirstName;
}
