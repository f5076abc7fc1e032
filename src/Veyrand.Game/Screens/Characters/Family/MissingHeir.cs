using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Warns a player of whose family nobody could inherit.</summary>
public static class MissingHeir
{
    /// <summary>Whether the story ends with the player's own life.</summary>
    public static bool IsOnlyRuler => VeyrandGameEngine.Instance.GetScenarioMetadata() is { IsAllowedOnlyOneRuler: true };

    /// <summary>Where only one ruler is allowed, no heir could help, and nobody is missing.</summary>
    public static bool IsMissing(VeyrandNpc player) => !IsOnlyRuler && VeyrandCharacterEngine.Instance.GetExpectedHeir(player) == null;

    /// <summary>What would become of his titles, and who could keep them in the family.</summary>
    public static string Describe(VeyrandNpc player)
    {
        var texts = TranslationService.Instance;
        if (IsOnlyRuler)
        {
            return texts.GetString("family_no_heir_only_ruler");
        }

        if (player.GetListRulingJobs().Count == 0)
        {
            return texts.GetString("family_no_heir_end");
        }

        var overlord = VeyrandCharacterEngine.Instance.GetNpcOverlord(player);
        var fate = overlord is { IsDead: false } && overlord != player
            ? texts.GetString("family_no_heir_overlord", RichText.Escape(overlord.GetDisplayName()))
            : texts.GetString("family_no_heir_crown");
        return $"{fate}<br>{texts.GetString("family_no_heir_who")}";
    }
}
