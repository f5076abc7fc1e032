using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Online;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;
using EventType = Veyrand.Core.Pastimes.TavernData.TavernEventType;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class PoemTests : IDisposable
{
    private readonly TestServer server = new();

    private static TavernData Tavern => VeyrandTavernEngine.Instance.GetTavernData();

    public void Dispose() => server.Dispose();

    [Fact]
    public void The_service_writes_the_poem_and_a_contest_counts_only_when_it_is_played_to_its_end() => GameDriver.PlayWorld(
        game =>
        {
            game.LogIn();
            var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(canUseCache: false);
            var others = VeyrandCharacterEngine.Instance.GetNpcs().Where(npc => npc != player).ToList();
            var gold = player.Gold;
            player.AttributeDiplomacy = 0;
            others.ForEach(npc => npc.AttributeDiplomacy = 20);
            Tavern.SetNewEvent(EventType.PoemChallenge);
            game.OpenScreen(TavernScreen.GetScreenLink());
            PlayToTheGrade(game);
            Turn(game, "GradeLabel");
            Turn(game, "Ranking");
            game.Press(Keys.Escape);
            Assert.Equal((gold, EventType.PoemChallenge), (player.Gold, Tavern.CurrentTavernEvent));

            player.AttributeDiplomacy = 20;
            others.ForEach(npc => npc.AttributeDiplomacy = 0);
            PlayToTheGrade(game);
            Turn(game, "GradeLabel");
            Turn(game, "Ranking");
            game.Await("The wreath is yours");
            game.SavePicture("tavern-poem-ConclusionLabel");
            game.Press(Keys.Escape);
            Assert.Equal((gold + VeyrandTavernEngine.Instance.GetPoemChallengeGoldReward(player), EventType.None), (player.Gold, Tavern.CurrentTavernEvent));

            Tavern.SetNewEvent(EventType.PoemChallenge);
            game.OpenScreen(TavernScreen.GetScreenLink());
            ChooseWords(game);
            server.Stop();
            foreach (var button in new[] { "NextStepButton", "Take part" })
            {
                game.Click(button);
                game.ExpectToast(Text("liveops_error_network"));
                Assert.Null(game.TryFind("NextStepButton"));
            }

            Assert.Equal(EventType.PoemChallenge, Tavern.CurrentTavernEvent);
        },
        server: server.Address);

    // With the game's own server, which alone paints portraits.
    [Fact]
    public void The_bard_brings_music_and_portraits_and_a_suitor_is_painted() => GameDriver.PlayWorld(
        game =>
        {
            game.LogIn();
            game.OpenScreen(TavernScreen.GetScreenLink());
            game.Click("The bard");
            game.Confirm();
            game.WaitUntil(() => game.TryFind("SuccessLayout") != null, 30f);
            game.Press(Keys.Escape);
            Assert.Null(game.TryFind("The bard"));
            Assert.NotNull(game.Finish(CdnAssetsHelper.Instance.LoadAudioClipAsync(TavernScreen.TavernCrowdAssetId)));

            var tavern = game.Get<TavernScreen>();
            var picker = tavern.InstantiateTemplate<NpcAvatarPicker>(null, tavern.Canvas);
            var choice = picker.Show(isFemale: true);
            game.WaitSeconds(0.4f);
            picker.Content.ScrollToBottom();
            game.Look("online-portraits", 1f);
            game.Click(game.PlaceOf(picker.Content.ShownCells.Last().Widget));
            Assert.True(ContentServer.IsTrusted(game.Finish(choice)));
            game.BackToMap();

            var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(canUseCache: false);
            player.Age = 30;
            VeyrandCharacterEngine.Instance.GetNpcs().Where(npc => npc.IsOfAge).ToList().ForEach(npc => npc.Age = Math.Max(npc.Age, 18));
            game.OpenScreen(NpcEasyMatchmakingScreen.GetScreenLink());
            game.Await("RemoteHeader");
            Assert.False(game.Get<NpcEasyMatchmakingScreen>().NpcAvatarView.IsActive);
            game.Look("online-suitor");
        },
        server: null);

    private static List<string> ChooseWords(GameDriver game)
    {
        game.Await("Take part");
        game.Click("Take part");
        Turn(game, "IntroLabel");
        Turn(game, "TopicJudge");
        game.Await("CompositionContent");
        var words = game.Find<EvenGrid>("CompositionContent").Widgets.Cast<Button>().Take(4).ToList();
        game.Click(game.PlaceOf(words[0]));
        game.Click("NextStepButton");
        game.ExpectToast("Two things at least");
        words.Skip(1).ToList().ForEach(word => game.Click(game.PlaceOf(word)));
        return words.ConvertAll(word => word.Text);
    }

    private static void PlayToTheGrade(GameDriver game)
    {
        var words = ChooseWords(game);
        Turn(game, "CompositionContent");
        game.Await("PoemLabel");
        Assert.Contains(words[0].Split(' ')[^1], game.Find<RichLabel>("PoemLabel").Text, StringComparison.OrdinalIgnoreCase);
        Turn(game, "PoemLabel");
        game.Await("GradeLabel");
    }

    private static void Turn(GameDriver game, string page)
    {
        game.Await(page);
        game.SavePicture("tavern-poem-" + page);
        game.Click("NextStepButton");
    }
}
