using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Online;

public sealed class AccountScreenTests : IDisposable
{
    private const string Password = "correct horse";

    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public void A_game_travels_by_an_account_to_a_new_computer_and_a_cut_line_blocks_nothing() => GameDriver.PlayWorld(
        game =>
        {
            game.LogIn();
            var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(canUseCache: false);
            player.ChangeGold(777, null);
            OpenSettings(game, "CloudSavesButton");
            game.Await("SaveCurrentSaveButton");
            game.Click("SaveCurrentSaveButton");
            game.ExpectToast("sign in first");
            SignIn(game, "short", "CreateAccountButton");
            game.ExpectToast("at least 8 characters");
            game.Look("account-out");
            SignIn(game, Password, "CreateAccountButton");
            game.Await("Account: anne");
            game.Click("DisplayNameLabel");
            game.WaitSeconds(0.4f);
            game.Type("Anne the Red!");
            game.Press(Keys.Enter);
            game.Await("rankings: Anne the Red");
            Assert.Equal("Anne the Red", game.Finish(IlvaneApi.GetUserProfile()).DisplayName);
            game.Look("account-in");
            game.Press(Keys.Escape);
            game.Await("SaveCurrentSaveButton");
            game.Click("SaveCurrentSaveButton");
            game.Await("SaveKey");
            game.Look("cloud-saves");

            game.Restart(isNewComputer: true);
            OpenCloudFromMenu(game);
            Assert.Null(game.TryFind("SaveKey"));
            game.Click("AccountButton");
            SignIn(game, "incorrect horse", "LoginButton");
            game.ExpectToast("password is wrong");
            SignIn(game, Password, "LoginButton");
            game.Await("Account: anne");
            game.Press(Keys.Escape);
            game.Await("SaveKey");
            server.Stop();
            game.Click("SaveKey");
            game.Confirm();
            game.ExpectToast("could not be brought back");

            server.Start();
            game.Server = server.Address;
            game.Restart();
            OpenCloudFromMenu(game);
            game.Click("AccountButton");
            SignIn(game, Password, "LoginButton");
            game.Await("Account: anne");
            game.Press(Keys.Escape);
            game.Await("SaveKey");
            game.Click("SaveKey");
            game.Confirm();
            game.EnterWorld();
            Assert.Equal((player.Id, player.Gold), (PlayerId, VeyrandCharacterEngine.Instance.GetPlayerNpc(canUseCache: false).Gold));
            Assert.Contains(player.FirstName, DataContainer.Instance.GetListGameSaves().Single().RulerName);

            OpenSettings(game, "AccountButton");
            game.Click("MenuButton");
            game.Await("Delete account");
            game.Click("Delete account");
            game.Confirm();
            game.Await("LoginButton");
            SignIn(game, Password, "LoginButton");
            game.ExpectToast("password is wrong");
            server.Stop();
            game.Click("LoginButton");
            game.ExpectToast(Text("common_network_error"));
            Assert.False(GamePlatform.Authentication.IsAccountSignedIn);
        },
        server: server.Address);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_pages_tell_where_the_copies_are_and_invite_nobody_to_a_server_for_one(bool isOwn) => GameDriver.PlayWorld(
        game =>
        {
            var (ending, picture) = (isOwn ? "_own" : "", isOwn ? "own-" : "shared-");
            game.LogIn();
            OpenSettings(game, "AccountButton");
            game.Await(Text("user_account_hint" + ending));
            game.Look(picture + "account");
            game.Press(Keys.Escape);
            game.WaitSeconds(0.5f);
            Assert.Equal(isOwn, game.TryFind("ReferralButton") == null);
            game.Look(picture + "settings");
            game.Click("CloudSavesButton");
            game.Await(Text("cloud_saves_hint" + ending));
            game.Look(picture + "copies");

            game.Finish(IlvaneApi.UpdateDisplayName("Anne the Red"));
            var (player, kingdom) = (VeyrandCharacterEngine.Instance.GetPlayerNpc(false), VeyrandGameEngine.Instance.World.ListKingdoms[0]);
            BackendService.Instance.UpdateAvatarUrl(player, kingdom, LiveOpsManager.Instance.GetUserProfile());
            game.Finish(BackendService.Instance.PostOnOnLeaderboard("gluckshaus", 70));
            game.OpenScreen(LeaderboardScreen.GetScreenLink(), new LeaderboardArg("gluckshaus", shouldCallRemoteServer: false));
            game.Await("1. Anne the Red");
            game.Look(picture + "ranking");
        },
        server: isOwn ? null : server.Address);

    [Fact]
    public void Whoever_has_deleted_his_account_from_another_computer_is_told_that_it_is_gone() => GameDriver.PlayWorld(
        game =>
        {
            game.LogIn();
            OpenSettings(game, "AccountButton");
            SignIn(game, Password, "CreateAccountButton");
            game.Await("Account: anne");
            server.Query("DELETE FROM users WHERE account = 'anne'");
            game.Click("CloudSavesButton");
            game.ExpectToast("the account is gone");
            game.Click("AccountButton");
            game.Await("LoginButton");
        },
        server: server.Address);

    [Fact]
    public void An_invitation_is_used_once_and_its_diamonds_wait_at_the_contest() => GameDriver.PlayWorld(
        game =>
        {
            game.LogIn();
            var friend = game.Finish(Task.Run(() => new Stranger(server.Address).LogIn()));
            OpenSettings(game, "ReferralButton");
            game.Look("referral");
            game.Click("UseCodeButton");
            foreach (var (code, toast) in new[]
            {
                ("abc", Text("mp_gamer_tag_error")),
                (BackendService.Instance.GetGamerTag().ToLowerInvariant(), Text("settings_referral_use_code_same")),
                ("ZZZZZZZ", game.Finish(IlvaneApi.UseReferralCode("ZZZZZZZ")).message),
                (friend.Tag, Text("settings_referral_success")),
            })
            {
                game.Await("ReferrerCodeField");
                game.Fill("ReferrerCodeField", code);
                game.Click("ValidateCodeButton");
                game.ExpectToast(toast);
            }

            game.Click("UseCodeButton");
            game.ExpectToast(Text("settings_referral_use_code_already"));
            game.CloseDialogs();

            // First the welcome's purse, then the invitation's.
            foreach (var amount in new[] { 20, 50 })
            {
                game.BackToMap();
                game.Click("LegendsContestButton");
                game.Await("TakeButton");
                game.Click("TakeButton");
                game.ExpectToast($"You receive {amount}");
            }
        },
        "long-live-the-king",
        server: server.Address);

    private static void OpenSettings(GameDriver game, string button)
    {
        game.OpenScreen(SettingsScreen.GetScreenLink());
        var settings = game.Get<SettingsScreen>();
        settings.Pages.Open(settings.Pages.Widgets.Count - 1);
        game.WaitSeconds(0.3f);
        game.Click(button);
        game.WaitSeconds(0.4f);
    }

    private static void OpenCloudFromMenu(GameDriver game)
    {
        game.WaitForMenu();
        game.LogIn();
        for (var i = 0; i < 2; i++)
        {
            game.Press(Keys.Escape);
            game.WaitSeconds(0.4f);
        }

        game.Click("Load game");
        game.Await("CloudSavesButton");
        game.Click("CloudSavesButton");
        game.Await(Text("cloud_saves_hint"));
    }

    private static void SignIn(GameDriver game, string password, string button)
    {
        game.Await("PasswordField");
        game.Fill("AccountNameField", "anne");
        game.Fill("PasswordField", password);
        game.Click(button);
    }
}
