using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Reason = Veyrand.Core.Characters.VeyrandNpcRelationship.RelationshipChangeReason;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>People who come to the player's court for money, wherever they are asked.</summary>
public sealed class CourtHiring(AbstractPlayerScreen screen, Sprite picture = null)
{
    public const int Price = 50;

    private const int FirstOpinion = 50;
    private const int LeastWarOfGeneral = 3;

    public Task HireLady() => GenerateNewNpc("activities_lady_title", "activities_lady_hint", "activities_lady_success", Npc.GENDER_FEMALE, 20, 30);

    public async Task HireGeneral()
    {
        var general = await GenerateNewNpc("activities_general_title", "activities_general_hint", "activities_general_success", Npc.GENDER_MALE, 30, 45);
        if (general?.AttributeWar < LeastWarOfGeneral)
        {
            general.AttributeWar = LeastWarOfGeneral;
        }
    }

    /// <summary>Somebody new at the player's court; null when nobody was hired.</summary>
    private async Task<VeyrandNpc> GenerateNewNpc(string titleKey, string hintKey, string successKey, int gender, int minAge, int maxAge)
    {
        if (!CanPay()
            || !await screen.DisplayConfirmPopup(screen.GetString(titleKey), screen.GetString(hintKey, Price), false, picture, true)
            || !CanPay())
        {
            return null;
        }

        var player = screen.GetPlayerNpc(false);
        player.ChangeGold(-Price, null);
        var npc = VeyrandKingdomGenerator.GenerateCourtisanNpc(screen.GetKingdomById(player.CurrentKingdomId), player, gender);
        npc.Age = RandomExtension.NextInt(minAge, maxAge);
        npc.CalculateHealthAtCreation();
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(player, npc, true, FirstOpinion, true, "generic", Reason.None);
        screen.Toast(screen.GetString(successKey, npc.FirstName));
        return npc;
    }

    private bool CanPay()
    {
        var isRich = screen.GetPlayerNpc(false).Gold >= Price;
        if (!isRich)
        {
            screen.ToastWithTranslation("common_error_gold");
        }

        return isRich;
    }
}
