using Veyrand.Core.Pastimes;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>How the weapons of a tournament look on the screen.</summary>
internal static class Disciplines
{
    private static readonly string[] Icons = ["pieces/motifs/lances", "hero", "blazons/symbols/axe", "hunt"];

    public static string GetIcon(VeyrandCompetitionMetadata.CompetitionTypes type) => Icons[(int)type];
}
