using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Goals;

/// <summary>Diamonds buy nothing, so whoever earns them is paid in the gold of the game that he plays.</summary>
public static class DiamondExchange
{
    private const int GoldPerDiamond = 5;

    public static int ToGold(int diamonds) => diamonds * GoldPerDiamond;

    /// <summary>Changes all diamonds of the account. The gold and the empty purse reach the disk together.</summary>
    public static void ChangeAll()
    {
        var profile = DataContainer.Instance.GetGlobalPlayerProfile();
        if (profile.PremiumCurrency > 0 && VeyrandCharacterEngine.Instance.GetPlayerNpc(false) is { } player)
        {
            VeyrandGameEngine.Instance.SaveGame(isAutoSaveGame: false, () =>
            {
                player.ChangeGold(ToGold(profile.PremiumCurrency), null);
                profile.SpendPremiumCurrency(profile.PremiumCurrency);
                DataContainer.Instance.SaveGlobalPlayerProfile();
            });
        }
    }
}
