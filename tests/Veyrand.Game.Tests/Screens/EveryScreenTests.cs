using System.Reflection;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Gallery;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Screens.Play;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens;

/// <summary>A new screen joins this walk by itself; one that needs something to show gets its line in <see cref="Prepare"/>.</summary>
public sealed class EveryScreenTests
{
    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandZizedEngine Wars => VeyrandZizedEngine.Instance;

    [Fact]
    public void Every_screen_opens_in_a_real_game_and_stays_open() => GameDriver.PlayWorld(
        game =>
        {
            game.WaitUntil(() => BackendService.Instance.IsLoggedIn);
            FurnishWorld();
            var manager = game.Get<ScreenManager>();
            var unopened = new List<string>();
            var deaf = new HashSet<string>();
            foreach (var type in FindScreens())
            {
                try
                {
                    manager.LoadScreen(LinkOf(type), animate: false, Prepare(type));
                    game.WaitFrames(4);
                    deaf.UnionWith(type == typeof(WidgetsScreen) ? [] : game.FindDeafButtons());
                    if (!manager.ScreensContainer.Widgets.Any(widget => widget.GetComponent<AbstractScreen>()?.GetType() == type))
                    {
                        unopened.Add(type.Name);
                    }
                    else if (Environment.GetEnvironmentVariable("VEYRAND_PICTURES") != null)
                    {
                        game.WaitSeconds(0.5f);
                        game.SavePicture("every/" + type.Name);
                    }
                }
                catch (Exception exception)
                {
                    game.Failures.Add($"{type.Name}: {exception}");
                }

                manager.ScreensContainer.Widgets.ToList().ForEach(widget => widget.Destroy());
                game.WaitFrames();
            }

            Assert.True(unopened.Count == 0, "These closed at once: " + string.Join(", ", unopened));

            Assert.True(deaf.Count == 0, "These look as if they could be clicked: " + string.Join(", ", deaf));

            // The title page has a scene of its own.
            MapController.Leave();
            game.WaitForMenu();
            game.Get<MainMenuScreen>();
        },
        "long-live-the-king",
        height: 720,
        server: null);

    /// <summary>Every screen that a running game can show, the end of the game last.</summary>
    internal static IEnumerable<Type> FindScreens() => typeof(AbstractScreen).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(AbstractScreen)) && !type.IsAbstract && type != typeof(MainMenuScreen))
        .OrderBy(type => type == typeof(EndScenarioScreen))
        .ThenBy(type => type.Name, StringComparer.Ordinal);

    internal static string LinkOf(Type screen) =>
        (string)screen.GetMethod("GetScreenLink", BindingFlags.Public | BindingFlags.Static).Invoke(null, null);

    internal static void FurnishWorld()
    {
        NoticeTests.RaiseEverything();
        Player.ChangeGold(5000, null);
        var dynasties = VeyrandDynastyEngine.Instance;
        dynasties.AddNewDynasty(Player, dynasties.CreateDynastyFromNpc(TranslationService.Instance, Driver.BlazonMetadatas, Player));
        VeyrandPalaceEngine.Instance.GetPalaceData().HasPaidForPalace = true;
        VeyrandOrdersEngine.Instance.NpcJoinsOrder(Player, VeyrandOrdersEngine.Instance.OrderMetadatas.ListOrders[0]);
    }

    /// <summary>Gives the world what the screen needs, and answers what it is opened with.</summary>
    internal static INavigationArgs Prepare(Type screen)
    {
        var province = Driver.World.GetProvincesInKingdom(Player.CurrentKingdomId)[0];
        var county = new CountyDetailsArgs(Player.CurrentKingdomId, province.MapProvinceId, province.ListCounties[0].Id);
        var neighbour = Characters.GetProvinceRuler(Driver.World.GetProvinceByName("Westphalia").MapProvinceId);
        var war = Wars.GetNpcWars(Player).Last();
        switch (screen.Name)
        {
            case nameof(HuntEndScreen):
                VeyrandHuntEngine.Instance.StartHunt(VeyrandHuntAnimal.HuntRegion.WesternEurope, VeyrandHuntAnimal.HuntDifficulty.Easy, Player, null, null);
                break;
            case nameof(TournamentCompetitionScreen) or nameof(TournamentPreActivityScreen):
                VeyrandTournamentEngine.Instance.StartCompetition(VeyrandTournamentEngine.Instance.TournamentsMetadatas.ListCompetitionMetadatas[0]);
                break;
            case nameof(TournamentItemsShopScreen) or nameof(TournamentStatsScreen) when VeyrandTournamentEngine.Instance.GetPlayerKnight() == null:
                // The competition before may have killed the one that was hired.
                VeyrandTournamentEngine.Instance.PlayerHireKnight(VeyrandTournamentEngine.Instance.GetListKnightsForCandidacy()[0], Player);
                break;
            case nameof(KingHistoryFeatsScreen):
                VeyrandHistoryEngine.Instance.OnKingDeath(neighbour);
                break;
            case nameof(WarBattleScreen):
                war.RemainingTravelDays = 0;
                Wars.PlayBattleForWar(war, Player);
                break;
        }

        return screen.Name switch
        {
            nameof(NpcDetailsScreen) or nameof(NpcFamilyScreen) or nameof(NpcFamilyTreeScreen) => new NpcDetailsArgs(Player.Id),
            nameof(NpcDialogScreen) => new NpcDialogArgs(neighbour.Id),
            nameof(NpcMatchmakingScreen) => new NpcMatchmakingArgs(Player),
            nameof(NpcPickerScreen) => new NpcPickerArgs("Who?", [neighbour], NpcPickerScreen.NpcPickerConfig.Age, isPickerMode: true, 1),
            nameof(KingHistoryFeatsScreen) or nameof(KingsHistoryDetailsScreen) => new NpcDetailsArgs(neighbour.Id),
            nameof(DynastyDetailsScreen) => new NpcDetailsArgs(Player.Id),
            nameof(OrderDetailsScreen) => new OrderDetailArgs(VeyrandOrdersEngine.Instance.OrderMetadatas.ListOrders[0].Id),
            nameof(ProvinceDetailsScreen) or nameof(ProvinceCountiesScreen) or nameof(ProvinceReligionScreen) or nameof(ProvinceTradeScreen) =>
                new ProvinceDetailsArgs(province.MapProvinceId),
            nameof(CountyDetailsScreen) or nameof(CountyUpgradesScreen) or nameof(CountyArmyScreen) or nameof(MonumentsScreen) => county,
            nameof(CountyMilitiaUnitPickerScreen) => new CountyMilitiaArgs(county, 0),
            nameof(ArmyTrainingScreen) or nameof(ArmyUnitTypePickerScreen) => new ArmyTrainingArgs(VeyrandArmyUnit.UnitType.Infantry),
            nameof(DiplomacyCreateTreatyScreen) => new KingdomDetailsArgs(neighbour.CurrentKingdomId),
            nameof(StartWarScreen) => new StartWarArgs(neighbour, Wars.CreateCasusBelliToStartWar(Player, neighbour, VeyrandWar.WarType.Conquest)),
            nameof(WarDetailsScreen) or nameof(WarTacticPickerScreen) or nameof(WarBattleScreen) => new WarDetailsArgs(war.Id),
            nameof(WarDuelScreen) => new WarDuelArg(war.Id, war.OriginTargetId),
            nameof(ExpeditionStartScreen) => new ExpeditionDetailsArg(VeyrandExpeditionEngine.Instance.GetAvailableListExpeditions(false)[^1].Id),
            nameof(ExpeditionStoryScreen) => new ExpeditionDetailsArg(VeyrandExpeditionEngine.Instance.GetExpeditionWithChoiceToMake().Id),
            nameof(ReligionSummaryScreen) => new ReligionDetailsArgs(Driver.VeyrandReligionMetadatas.ListReligions[0].Id),
            nameof(MagicCategorySpellsScreen) => new GenericPickerResultArgs(VeyrandMagicEngine.Instance.SpellMetadatas.ListCategories[0].Id),
            nameof(SuperActivityScreen) => new GenericPickerResultArgs(
                VeyrandEventDirectorEngine.Instance.VeyrandActivityMetadatas.ListActivities.First(activity => activity.IsSuperActivity).Id),
            _ => null,
        };
    }
}
