/*
 * Changes premium currency into gold while the save files cannot be written, and again once they
 * can. The purse must stay as it was after the failure, and the reloaded game must show a single
 * payment.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Goals;

public sealed class DiamondExchangeTests
{
    private const int Diamonds = 30;

    [Fact]
    public void What_a_full_disk_refuses_is_paid_later_and_only_once()
    {
        using var game = TestGame.Start();
        game.Driver.SaveGame();
        DataContainer.Instance.DataSaver.WaitForWrites();
        var gold = game.Player.Gold;
        DataContainer.Instance.GetGlobalPlayerProfile().AddPremiumCurrency(Diamonds, "test");

        SaveFiles.BeforeStep = _ => throw new IOException("The disk is full");
        DiamondExchange.ChangeAll();
        DataContainer.Instance.DataSaver.WaitForWrites();
        SaveFiles.BeforeStep = null;
        // HasPurse pumps the main thread on each poll, so work queued there by the failed exchange
        // gets its turn before the purse is compared.
        Assert.True(SpinWait.SpinUntil(() => HasPurse(Diamonds, gold), TimeSpan.FromSeconds(10)), "Gold was paid that no file holds");

        DiamondExchange.ChangeAll();
        // Nothing is left to change by now, so this call must add no gold.
        DiamondExchange.ChangeAll();
        game.Leave();
        game.Load();
        Assert.True(HasPurse(0, gold + DiamondExchange.ToGold(Diamonds)));

        bool HasPurse(int diamonds, int coins)
        {
            game.Platform.MainThread.Pump();
            return (DataContainer.Instance.GetGlobalPlayerProfile().PremiumCurrency, game.Player.Gold) == (diamonds, coins);
        }
    }
}
