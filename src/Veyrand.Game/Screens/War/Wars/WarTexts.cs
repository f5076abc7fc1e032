using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using WarType = Veyrand.Core.War.VeyrandWar.WarType;

namespace Veyrand.Game.Screens.War;

/// <summary>Sentences about wars that several screens say.</summary>
public static class WarTexts
{
    /// <summary>What a war is fought for, in a sentence with links.</summary>
    public static string GetReason(
        WarType type, VeyrandNpc attacker, VeyrandNpc target, VeyrandNpcJob title, VeyrandKingdom attackerKingdom, VeyrandKingdom targetKingdom)
    {
        var key = type switch
        {
            WarType.PunishmentWar => "war_casus_belli_punish",
            WarType.ReduceTaxes => "war_casus_belli_taxes",
            WarType.Independence => "war_casus_belli_independence",
            _ => "war_casus_belli_claim",
        };
        return TranslationService.Instance.GetString(key).Format(
            attacker.GetDisplayName(true),
            RichText.Escape(title.GetLabel(target, VeyrandGameEngine.Instance.World, false)),
            target.GetDisplayName(true),
            RichText.Escape(attackerKingdom?.Name),
            RichText.Escape(targetKingdom?.Name));
    }

    /// <summary>What the lords will hold against a winner with too many titles; null when he can look after them all.</summary>
    public static string GetTitlesWarning(WarType type, VeyrandNpc player, VeyrandNpcJob claimed)
    {
        var (held, allowed, opinionLost) = player.ForeseeTitles(claimed, VeyrandGameEngine.Instance.World);
        return type is WarType.Independence or WarType.ReduceTaxes || opinionLost == 0
            ? null
            : TranslationService.Instance.GetString("war_titles_hint", held, allowed, opinionLost);
    }
}
