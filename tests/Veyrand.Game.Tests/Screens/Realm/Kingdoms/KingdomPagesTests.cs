using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class KingdomPagesTests
{
    [Fact]
    public void Every_page_of_a_kingdom_opens_in_a_world_that_has_lived_for_kings_and_for_lords() => GameDriver.PlayWorld(game =>
    {
        var driver = VeyrandGameEngine.Instance;
        for (var day = 0; day < 365 * 3; day++)
        {
            driver.AdvancedToNextDay();
        }

        OpenAll(game);
        VeyrandCharacterEngine.Instance.GetPlayerNpc(false).ListJobs.Clear();
        OpenAll(game);
    });

    [Fact]
    public void Whoever_wins_a_seat_in_the_kings_council_finds_its_door_open() => GameDriver.PlayWorld(
        game =>
        {
            var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
            var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(player.CurrentKingdomId);
            var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id);
            game.OpenScreen(KingdomScreen.GetScreenLink());
            Assert.False(game.Get<KingdomScreen>().AdvisorsButton.Enabled);

            VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(king, player, true).RelationshipLevel = 60;
            VeyrandCareerEngine.Instance.GetCareerData(player).BecomesAdvisorToKing(king.Id, VeyrandAdvisorsCouncil.AdvisorType.Learning);
            game.OpenScreen(KingdomScreen.GetScreenLink());
            game.ClickThrough("AdvisorsButton");
            game.SavePicture("council-own-seat");
            game.Find(TranslationService.Instance.GetStringArray("advisor_duties")[(int)VeyrandAdvisorsCouncil.AdvisorType.Learning]);
        },
        "the-back-stairs");

    [Fact]
    public void An_open_page_follows_the_player_into_another_kingdom() => GameDriver.PlayWorld(game =>
    {
        var world = VeyrandGameEngine.Instance.World;
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var home = world.GetKingdomById(player.CurrentKingdomId);
        var abroad = world.GetListCurrentKingdoms().First(kingdom => kingdom != home);
        (player.Gold, home.ComputedProvincesCount, abroad.ComputedProvincesCount) = (0, 20, 1);
        home.GetTechnologies().ListResearches.Clear();

        game.OpenScreen(LawsScreen.GetScreenLink());
        var laws = game.Get<LawsScreen>();
        laws.OnLawDuelsClick(1 - (int)home.KingdomLawDuels);
        game.WaitSeconds(0.5f);
        player.ChangeCurrentKingdom(abroad, false);
        laws.OnGameloopUpdate();
        game.ClickThrough("ConfirmButton");
        Assert.False(home.IsProposingNewLaw() || abroad.IsProposingNewLaw());
        laws.OnLawDuelsClick(1 - (int)abroad.KingdomLawDuels);
        game.WaitSeconds(0.5f);
        game.ClickThrough("ConfirmButton");
        Assert.Equal((false, true), (home.IsProposingNewLaw(), abroad.IsProposingNewLaw()));

        player.ChangeCurrentKingdom(home, false);
        game.OpenScreen(ResearchScreen.GetScreenLink());
        game.OpenScreen(TechnologyPickerScreen.GetScreenLink());
        player.ChangeCurrentKingdom(abroad, false);
        game.ClickThrough("CellButton");
        game.Get<ResearchScreen>();
        Assert.Empty(home.GetTechnologies().ListResearches);

        player.ChangeCurrentKingdom(home, false);
        game.OpenScreen(LoansScreen.GetScreenLink());
        var offers = VeyrandEconomicEngine.Instance.EconomyMetadatas.ListLoanMetadatas;
        player.ChangeCurrentKingdom(abroad, false);
        game.Click(offers[2].GetName());
        game.WaitSeconds(0.5f);
        Assert.Equal(0, player.Gold);
        game.Click(offers[0].GetName());
        game.WaitSeconds(0.5f);
        game.ClickThrough("ConfirmButton");
        Assert.Equal((false, true, offers[0].Principal), (home.HasLoans(), abroad.HasLoans(), player.Gold));
    });

    private static void OpenAll(GameDriver game)
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var world = VeyrandGameEngine.Instance.World;
        var busiest = world.GetListCurrentKingdoms().MaxBy(kingdom => VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdom(kingdom.Id).Count);
        foreach (var page in new[]
        {
            KingdomScreen.GetScreenLink(), AdvisorsScreen.GetScreenLink(), ResearchScreen.GetScreenLink(), TechnologyPickerScreen.GetScreenLink(),
            TechnologyHistoryScreen.GetScreenLink(), LawsScreen.GetScreenLink(), LoansScreen.GetScreenLink(), ChroniclesScreen.GetScreenLink(),
        })
        {
            Open(game, page, null);
        }

        foreach (var kingdomId in new[] { player.CurrentKingdomId, busiest.Id })
        {
            foreach (var page in new[]
            {
                KingdomDetailsScreen.GetScreenLink(), DiplomaticStatusScreen.GetScreenLink(), KingdomTradeScreen.GetScreenLink(),
                KingdomBlazonEditorScreen.GetScreenLink(), KingdomKingsTimelineScreen.GetScreenLink(),
            })
            {
                Open(game, page, new KingdomDetailsArgs(kingdomId));
            }

            var province = world.GetProvincesInKingdom(kingdomId)[0];
            foreach (var page in new[] { ProvinceCountiesScreen.GetScreenLink(), ProvinceTradeScreen.GetScreenLink(), ProvinceReligionScreen.GetScreenLink() })
            {
                Open(game, page, new ProvinceDetailsArgs(province.MapProvinceId));
            }

            foreach (var page in new[] { CountyDetailsScreen.GetScreenLink(), CountyUpgradesScreen.GetScreenLink(), MonumentsScreen.GetScreenLink() })
            {
                Open(game, page, new CountyDetailsArgs(kingdomId, province.MapProvinceId, province.ListCounties[0].Id));
            }
        }
    }

    private static void Open(GameDriver game, string page, INavigationArgs args)
    {
        var screens = game.Window.Stage.Root.GetComponentInChildren<ScreenManager>();
        screens.GoBackToMapScreen();
        game.WaitFrames(2);
        game.OpenScreen(page, args);
        Assert.EndsWith(page[page.LastIndexOf('/')..] + "Screen", screens.CurrentScreenName);
        ((AbstractPlayerScreen)screens.CurrentScreen).OnGameloopUpdate();
        game.WaitFrames(2);
        Assert.True(game.Failures.Count == 0, page + ": " + string.Join("\n", game.Failures));
    }
}
