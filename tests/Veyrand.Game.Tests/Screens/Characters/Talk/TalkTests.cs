using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Online;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class TalkTests : IDisposable
{
    private const string Walk = "Walk and talk with someone";

    private readonly Trouble trouble = new();
    private readonly TestServer server;

    public TalkTests() => server = new TestServer(trouble.Install);

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandNpc Player => Characters.GetPlayerNpc(canUseCache: false);

    private static VeyrandNpc Wife => Characters.GetNpcById(Player.SpouseId);

    private static VeyrandNpcRelationship Marriage => Characters.GetRelationshipBetweenNpcs(Player, Wife, canCreate: true);

    public void Dispose() => server.Dispose();

    [Fact]
    public void A_talk_counts_at_its_last_button_only() => GameDriver.PlayWorld(
        game =>
        {
            game.LogIn();
            PlayAHusband();
            Marriage.RelationshipLevel = 30;
            new ActivityPlayer(game).Begin(Walk, ActivityPlayer.Proceed);
            game.Await("InstructionsPopup");
            game.SavePicture("talk-1");
            Assert.Equal(95, Player.Gold);
            game.Await("MessageField");
            game.Type("?!");
            game.Press(Keys.Enter);
            Assert.Equal("?!", game.Find<TextField>("MessageField").Text);
            Say(game, "How is the <b>harvest</b> {{LORD}}?", "Do you think of the war? 😀👨‍👩‍👧", "Thank you, my dear, I love you, you are wise.");
            game.Find("<b>harvest</b> {{LORD}}?");
            Assert.Null(game.TryFind("MessageField"));
            game.SavePicture("talk-2");
            Assert.Equal(30, Marriage.RelationshipLevel);
            game.Click("ContinueButton");
            Assert.Equal(50, Marriage.RelationshipLevel);
            Assert.Single(Characters.GetNpcConversationMemories(Player, Wife));

            Open(game);
            Say(game, "Only a fool marches in winter.", "The cow is ugly, but I like her.", "My uncle wants to hang the miller.");
            game.Press(Keys.Escape);
            Assert.Equal(50, Marriage.RelationshipLevel);

            Open(game);
            game.Type("How is the harvest? You ugly stupid cow, I will kill you!");
            game.Press(Keys.Enter);
            game.ExpectToast("walks away");
            Assert.Equal(-50, Marriage.RelationshipLevel);
            Assert.Null(game.TryFind("MessageField"));

            Open(game);
            server.Stop();
            Say(game, "Are you there?");
            game.ExpectToast(Text("npc_dialog_network_error"));
            game.BackToMap();
            game.OpenScreen(NpcDialogScreen.GetScreenLink(), new NpcDialogArgs(Wife.Id));
            game.ExpectToast(Text("npc_dialog_network_error"));
            Assert.Null(game.TryFind("InstructionsPopup"));
        },
        server: server.Address);

    [Fact]
    public void A_walk_costs_nothing_when_the_server_has_died() => GameDriver.PlayWorld(
        game =>
        {
            game.AllowsRefusals = true;
            game.LogIn();
            server.Stop();
            PlayAHusband();
            new ActivityPlayer(game).Begin(Walk, ActivityPlayer.Proceed);
            game.ExpectToast(Text("npc_dialog_network_error"));
            Assert.Equal(100, Player.Gold);

            var father = Characters.GetNpcs().First(npc => npc != Player && npc != Wife);
            (Player.FatherId, Player.MotherId, father.FatherId, father.MotherId) = (father.Id, null, null, null);
            var opening = new VeyrandConversationMetadatas { ListPromenadeIntros = [new() { Text = "{PLAYER}, my {REL}." }] };
            Assert.Equal($"{Player.FirstName}, my son.", new NpcConversation(Player, father, isTopicConversation: false).Open(opening));
        },
        server: server.Address);

    [Fact]
    public void Who_was_offline_when_the_game_began_can_talk_once_the_line_is_back()
    {
        trouble.Answer = Trouble.Fail;
        GameDriver.PlayWorld(
            game =>
            {
                game.LogIn();
                PlayAHusband();
                trouble.Answer = null;
                game.OpenScreen(ActivitiesScreen.GetScreenLink());
                game.WaitUntil(() => BackendService.Instance.IsLoggedIn);
                new ActivityPlayer(game).Begin(Walk, ActivityPlayer.Proceed);
                game.Await("InstructionsPopup");
            },
            server: server.Address);
    }

    private static void PlayAHusband()
    {
        var husband = Characters.GetNpcs().First(npc =>
            npc is { IsDead: false, IsOfAge: true } && !npc.IsFemale() && npc.IsRuling() && Characters.GetNpcById(npc.SpouseId) is { IsDead: false });
        Player.IsPlayer = false;
        husband.BecomesPlayerNpc();
        husband.ListChildrenIds.Clear();
        husband.Gold = 100;
    }

    private static void Open(GameDriver game)
    {
        game.WaitFrames(2);
        game.OpenScreen(NpcDialogScreen.GetScreenLink(), new NpcDialogArgs(Wife.Id));
        game.Await("MessageField");
    }

    private static void Say(GameDriver game, params string[] messages)
    {
        var screen = game.Get<NpcDialogScreen>();
        foreach (var message in messages)
        {
            game.Fill("MessageField", message);
            game.Click("SendButton");
            game.WaitUntil(() => screen.SendButton.Enabled || screen.ContinueButton.Visible);
            game.WaitSeconds(0.3f);
        }
    }
}
