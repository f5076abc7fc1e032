using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Online;

public sealed class ServerRewardTests
{
    [Fact]
    public void Diamonds_are_paid_once_and_only_when_the_server_has_agreed() => GameDriver.PlayWorld(game =>
    {
        game.OpenScreen(SearchScreen.GetScreenLink());
        var screen = game.Get<SearchScreen>();
        var profile = screen.GetPlayerProfile();
        var before = profile.PremiumCurrency;
        void Expect(string toast, int paid)
        {
            game.WaitUntil(() => game.TryFind(toast) != null);
            game.Click(toast);
            game.WaitSeconds(0.3f);
            Assert.Equal(before + paid, profile.PremiumCurrency);
        }

        screen.LoadItemsFromBackend(_ => Assert.Fail("There is no server"));
        var user = new MpUserProfile { DiamondsToClaim = 7 };
        SaveFiles.BeforeStep = _ => throw new IOException("The disk is full");
        try
        {
            _ = screen.ClaimRemoteDiamonds(user, _ => throw new InvalidOperationException("This claim was not stored"));
            Expect("couldn't be stored", 0);
            Assert.Null(game.TryFind("can't be reached"));
        }
        finally
        {
            SaveFiles.BeforeStep = null;
        }

        _ = screen.ClaimRemoteDiamonds(user);
        Expect("can't be reached", 0);
        _ = screen.ClaimRemoteDiamonds(user, _ => Task.FromResult(new MpApiResponse { message = "<link=npc/1>Later" }));
        Expect("<link=npc/1>Later", 0);
        _ = screen.ClaimRemoteDiamonds(user, _ => Task.FromResult(new MpApiResponse { success = true }));
        Expect("could not be given", 0);
        Assert.Equal(7, user.DiamondsToClaim);
        _ = screen.ClaimRemoteDiamonds(user, _ => Task.FromResult(new MpApiResponse { success = true, Points = 7 }));
        Expect("You receive 7", 7);
        Assert.Equal(0, user.DiamondsToClaim);

        var server = new MemoryServer().Install();
        server.Catalog.AddRange([new("purse", "reward", """{"diamonds":30}"""), new("riddle", "reward", "{not json")]);
        server.Inventory.AddRange([new("1", "hat", "clothes"), new("2", "purse", "reward"), new("3", "riddle", "reward")]);
        _ = BackendService.Instance.Login();
        game.WaitUntil(() => BackendService.Instance.IsLoggedIn);
        BackendInventoryItem reward = null;
        screen.LoadItemsFromBackend(item => reward = item);
        game.WaitUntil(() => reward != null);

        screen.ConsumeBackendItem(server.Inventory[2]);
        Expect("could not be given", 7);
        server.IsCut = true;
        screen.ConsumeBackendItem(reward);
        Expect("could not be given", 7);
        server.IsCut = false;
        screen.ConsumeBackendItem(reward);
        screen.ConsumeBackendItem(reward);
        screen.OnBackPressed();
        Expect("You receive 30", 37);
        Assert.Equal(["1", "3"], server.Inventory.Select(item => item.ItemInstanceId));
    });
}
