using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>No treaty is signed while one of its realms fights another one.</summary>
public static class WartimeRefusal
{
    /// <summary>Names the realms that are at war; null in peace.</summary>
    public static string Get(params string[] kingdomIds)
    {
        var atWar = Array.FindAll(kingdomIds, VeyrandZizedEngine.Instance.HasForeignWarInProgressInKingdom);
        return atWar.Length == 0 ? null : TranslationService.Instance.GetString(
            "diplomatic_treaty_create_war",
            string.Join(", ", atWar.Select(id => RichText.Escape(VeyrandGameEngine.Instance.World.GetKingdomById(id).Name))));
    }
}
