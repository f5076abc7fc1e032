/*
 * Hires a lady or a general through one shared path, which differs only in the post and the text
 * keys.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Asks for people who come to the player's court for money, wherever they are offered.</summary>
public sealed class CourtHiring(AbstractPlayerScreen screen, Sprite picture = null)
{
    public Task HireLady() => Hire(CourtPost.Lady, "activities_lady_title", "activities_lady_hint", "activities_lady_success");

    public Task HireGeneral() => Hire(CourtPost.General, "activities_general_title", "activities_general_hint", "activities_general_success");

    private async Task Hire(CourtPost post, string titleKey, string hintKey, string successKey)
    {
        // The question is put only to a player who has the price; a poorer one skips it and goes
        // straight to HireCourtier. There a null result is answered with the price, and a courtier
        // with the success text.
        if (screen.GetPlayerNpc(false).Gold >= CourtPost.Price
            && !await screen.DisplayConfirmPopup(screen.GetString(titleKey), screen.GetString(hintKey, CourtPost.Price), false, picture))
        {
            return;
        }

        var npc = VeyrandCharacterEngine.Instance.HireCourtier(screen.GetPlayerNpc(false), post);
        screen.Toast(npc == null ? screen.TellPrice(CourtPost.Price) : screen.GetString(successKey, npc.FirstName));
    }
}
