/*
 * Shortens two calls that the death news makes: one writes a chronicle entry that carries no
 * souvenir, the other fits a text to the gender of a character.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    private static Chronicle AddChronicle(Chronicle.ChronicleType type, VeyrandNpc npc, string kingdomId, Func<string, string> transformer) =>
        ChroniclerEngine.GetInstance().AddChronicle(type, npc, kingdomId, transformer, VeyrandSouvenir.VeyrandSouvenirType.None, null);

    private static string ReplaceGenderTexts(string text, VeyrandNpc npc) =>
        DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(text, npc, false);
}
