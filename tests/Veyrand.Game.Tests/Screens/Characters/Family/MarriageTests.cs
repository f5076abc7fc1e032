using Veyrand.Core.Characters;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Veyrand.Server.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class MarriageTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    [Fact]
    public void A_daughter_is_promised_to_a_child_and_the_kings_courtship_can_be_followed() => GameDriver.PlayWorld(game =>
    {
        var player = Characters.GetPlayerNpc(false);
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(player.CurrentKingdomId);
        var daughter = VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, player, Npc.GENDER_FEMALE);
        daughter.SetParent(player, VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, player, Npc.GENDER_FEMALE));
        (player.Age, daughter.Age) = (25, 6);
        foreach (var lord in Characters.GetNpcs().Where(npc => npc != player && npc.IsRuling() && npc.CurrentKingdomId == kingdom.Id))
        {
            Characters.GetRelationshipBetweenNpcs(player, lord, true).RelationshipLevel = 80;
        }

        var hand = new ActivityPlayer(game);
        game.OpenScreen(NpcMatchmakingScreen.GetScreenLink(), new NpcMatchmakingArgs(daughter));
        Assert.Null(game.TryFind("AcceptMatchButton"));
        game.SavePicture("match-empty");
        hand.Answer("MakeItWorkButton");
        game.SavePicture("match-easy");
        hand.Answer("ValidateButton");
        Assert.False(Characters.GetNpcById(daughter.SpouseId).IsOfAge);

        game.OpenScreen(NpcMatchmakingScreen.GetScreenLink(), new NpcMatchmakingArgs(player));
        hand.Answer("PickPartnerButton");
        game.SavePicture("match-picker");
        var beloved = VeyrandLoveEngine.Instance.GetListAutoMatchmakingPartners(VeyrandGameEngine.Instance.World, player, player, 1)[0];
        game.Window.Stage.Root.GetComponentInChildren<ScreenManager>().GoBack(true, new NpcPickerResult(beloved));
        game.WaitSeconds(0.4f);
        game.SavePicture("match-chosen");
        hand.Answer("AcceptMatchButton");
        Assert.Equal(beloved, VeyrandLoveEngine.GetCourtedNpc(player));

        game.OpenScreen(InProgressScreen.GetScreenLink());
        Assert.NotNull(game.TryFind("Courting " + beloved.GetDisplayName()));
    });
    [Fact]
    public void A_server_that_cant_paint_leaves_a_suitor_the_games_portrait_even_where_its_veiled_one_was_kept()
    {
        using var server = new TestServer();
        GameDriver.PlayWorld(
            game =>
            {
                game.LogIn();
                Characters.GetPlayerNpc(false).Age = 30;
                var folder = Directory.CreateDirectory(Vezavodadodiz.GetCacheFolder()).FullName;
                foreach (var npc in Characters.GetNpcs().Where(npc => npc.IsOfAge))
                {
                    npc.Age = Math.Max(npc.Age, 18);
                    var url = ContentServer.GetAddress(IlvaneApi.ImagesPath) + npc.Avatar?.Replace('/', '_') + ".jpg";
                    File.WriteAllText(Path.Combine(folder, Vezavodadodiz.Sha1(url) + ".jpg"), "");
                }

                var kept = Directory.GetFiles(folder).Length;
                game.OpenScreen(NpcEasyMatchmakingScreen.GetScreenLink());
                game.WaitUntil(() => Directory.GetFiles(folder).Length == kept - 1);
                game.WaitSeconds(0.5f);
                Assert.True(game.Get<NpcEasyMatchmakingScreen>().NpcAvatarView.IsActive);
                game.SavePicture("match-unpainted");
            },
            server: server.Address);
    }
}
