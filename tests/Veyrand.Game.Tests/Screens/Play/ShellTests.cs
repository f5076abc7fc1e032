using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Play;

public sealed class ShellTests
{
    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void Bonus_and_tips_come_once_and_outcomes_are_told_in_plain_words() => GameDriver.PlayWorld(
        game =>
        {
            var profile = DataContainer.Instance.GetGlobalPlayerProfile();
            profile.DailyBonusDay = 3;
            var before = profile.PremiumCurrency;
            foreach (var isDue in new[] { true, false })
            {
                game.OpenPauseMenu();
                Assert.Equal(isDue, game.TryFind("DailyBonusButtonChip") != null);
                game.SavePicture($"shell/menu-{isDue}");
                game.Click(MenuSteps.Text("daily_bonus"));
                game.WaitSeconds(0.3f);
                game.SavePicture($"shell/bonus-{isDue}");
                game.Find("23:59:");
                Assert.Equal((before + 24, isDue), (profile.PremiumCurrency, game.TryFind("RewardLabel") != null));
                game.Press(Keys.Escape);
                game.WaitSeconds(0.3f);
            }

            DadovaService.Instance.ResetVisitedMessages();
            game.OpenScreen(HuntMainScreen.GetScreenLink());
            game.SavePicture("shell/tip");
            game.Click("PreviousButton");
            game.Find("3/3");
            game.Press(Keys.Escape);
            game.Press(Keys.Escape);
            game.OpenScreen(HuntMainScreen.GetScreenLink());
            Assert.Null(game.TryFind("HelpText"));
            game.Press(Keys.Escape);

            Driver.TriggerEvent(VeyrandTriggerEvent.TriggerEvent.TechResearchCompleted, new() { ["TECH"] = "Yew Bows" }, 0);
            game.Press(Keys.Space);
            game.WaitUntil(() => game.TryFind("Discovered: Yew Bows") != null);

            // The toast makes way for the answers of an event that comes meanwhile.
            Driver.TriggerEvent("News", "Something has happened.", "Well");
            game.WaitUntil(() => game.TryFind("ChoiceButton") != null);
            game.WaitSeconds(0.3f);
            game.SavePicture("shell/toast");
            Assert.True(game.PlaceOf(game.Find("Discovered: Yew Bows")).Y < 100);
        },
        "long-live-the-king",
        height: 720);

    [Fact]
    public void The_sandbox_waits_for_a_choice_and_a_god_grants_his_own_wishes() => GameDriver.PlayWorld(
        game =>
        {
            game.Press(Keys.Space);
            Assert.True(Driver.IsGamePaused);
            var duke = VeyrandCharacterEngine.Instance.GetProvinceRuler(Driver.World.GetProvinceByName("Swabia").MapProvinceId);
            game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(duke.Id));
            game.Click(MenuSteps.Text("new_game_sandbox_mode_select_npc"));
            game.WaitSeconds(0.3f);
            game.Press(Keys.Enter);
            game.WaitSeconds(0.3f);
            Assert.Same(duke, Assert.Single(VeyrandCharacterEngine.Instance.GetNpcs(), npc => npc.IsPlayer));
            game.Press(Keys.Escape);

            Driver.GetSaveSettings().HasEnabledGodMode = true;
            game.WaitUntil(() => game.TryFind("GodModeButton") != null);
            var wishes = TranslationService.Instance.GetStringArray("god_mode_menu_options");
            var swabia = Driver.World.GetProvinceByName("Swabia");
            var county = swabia.ListCounties[0];
            var (gold, people) = (duke.Gold, county.Population);
            foreach (var choice in new[] { "GodModeButton", wishes[1], "GodModeButton", wishes[2], swabia.Name, county.Name })
            {
                game.Click(choice);
                game.WaitSeconds(0.3f);
            }

            Assert.Equal((gold + 5000, people + 5), (duke.Gold, county.Population));
            game.Press(Keys.Space);
            Assert.False(Driver.IsGamePaused);
        },
        "the-whole-chessboard");

    [Fact]
    public void A_picked_king_is_the_player_and_search_and_music_lead_on_and_back() => GameDriver.PlayWorld(
        game =>
        {
            var first = Player;
            game.SavePicture("shell/picker");
            game.Click(game.PlaceOf(game.Find<Container>("Content").Widgets[^1]));
            game.WaitSeconds(0.3f);
            Assert.NotSame(first, Player);
            Assert.False(first.IsPlayer);
            Assert.Equal(Player, VeyrandCharacterEngine.Instance.GetKingdomKing(Player.CurrentKingdomId));

            var swabia = Driver.World.GetProvinceByName("Swabia");
            swabia.ListCounties[0].Name = "Swabtown";
            game.Press(Keys.F8);
            game.Type("swab");
            game.WaitSeconds(0.4f);
            game.SavePicture("shell/search");
            foreach (var (result, screen) in new[] { (swabia.Name, typeof(ProvinceCountiesScreen)), ("Swabtown", typeof(CountyDetailsScreen)) })
            {
                game.Click(result);
                Assert.IsType(screen, game.Get<ScreenManager>().CurrentScreen);
                game.Press(Keys.Escape);
                game.Get<SearchScreen>();
            }

            game.OpenScreen(MediaPlayerScreen.GetScreenLink());
            var label = game.Get<MediaPlayerScreen>().TrackNameLabel;
            game.Click("NextButton");
            var track = label.Text;
            game.Click("NextButton");
            Assert.NotEqual(track, label.Text);
            game.SavePicture("shell/music");

            game.Click(game.PlaceOf(game.Get<MediaPlayerScreen>().Widget.SelfAndDescendants().OfType<CloseButton>().Single()));
            Assert.Null(game.Get<ScreenManager>().CurrentScreen);
        },
        "choose-your-throne");
}
