using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Goals;

/// <summary>Diamonds buy nothing, so whoever earns them is paid in the gold of the game that he plays.</summary>
public static class DiamondExchange
{
    private const int GoldPerDiamond = 5;

    public static int ToGold(int diamonds) => diamonds * GoldPerDiamond;

    /// <summary>Changes all diamonds of the account. The gold and the empty purse reach the disk together, or neither is changed.</summary>
    public static void ChangeAll()
    {
        var profile = DataContainer.Instance.GetGlobalPlayerProfile();
        var diamonds = profile.PremiumCurrency;
        if (diamonds > 0 && VeyrandCharacterEngine.Instance.GetPlayerNpc(false) is { } player)
        {
            VeyrandGameEngine.Instance.SaveGame(isAutoSaveGame: false, () =>
            {
                player.ChangeGold(ToGold(diamonds), null);
                profile.SpendPremiumCurrency(diamonds);
                DataContainer.Instance.SaveGlobalPlayerProfile();
            });
            _ = ChangeBackUnless(VeyrandGameEngine.Instance.LastSave, player, profile, diamonds);
        }
    }

    /// <summary>Gold that no file holds would be paid again, or be lost. The diamonds wait for the next reward.</summary>
    private static async Task ChangeBackUnless(Task isSaved, VeyrandNpc player, VeyrandGlobalPlayerProfile profile, int diamonds)
    {
        await Task.WhenAny(isSaved);
        if (!isSaved.IsCompletedSuccessfully)
        {
            player.ChangeGold(-ToGold(diamonds), null);
            profile.AddPremiumCurrency(diamonds, "change_refused");
        }
    }
}
