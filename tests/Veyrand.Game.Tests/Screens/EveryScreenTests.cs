using System.Reflection;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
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

    [Fact]
    public void Every_screen_opens_in_a_real_game_and_stays_open() => GameDriver.PlayWorld(
        game =>
        {
            NoticeTests.RaiseEverything();
            Player.ChangeGold(5000, null);
            var manager = game.Get<ScreenManager>();
            var unopened = new List<string>();
            var screens = typeof(AbstractScreen).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(AbstractScreen)) && !type.IsAbstract);
            foreach (var type in screens.OrderBy(type => type == typeof(EndScenarioScreen)).ThenBy(type => type.Name, StringComparer.Ordinal))
            {
                var link = (string)type.GetMethod("GetScreenLink", BindingFlags.Public | BindingFlags.Static).Invoke(null, null);
                try
                {
                    manager.LoadScreen(link, animate: false, Prepare(type));
                    game.WaitFrames(4);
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
        },
        "long-live-the-king",
        height: 720);

    /// <summary>Gives the world what the screen needs, and answers what it is opened with.</summary>
    private static INavigationArgs Prepare(Type screen)
    {
        var province = Driver.World.GetProvincesInKingdom(Player.CurrentKingdomId)[0];
        var county = new CountyDetailsArgs(Player.CurrentKingdomId, province.MapProvinceId, province.ListCounties[0].Id);
        var neighbour = VeyrandCharacterEngine.Instance.GetProvinceRuler(Driver.World.GetProvinceByName("Westphalia").MapProvinceId);
        var war = VeyrandZizedEngine.Instance.GetNpcWars(Player)[0];
        return screen.Name switch
        {
            nameof(NpcDetailsScreen) or nameof(NpcFamilyScreen) or nameof(NpcFamilyTreeScreen) => new NpcDetailsArgs(Player.Id),
            nameof(NpcDialogScreen) => new NpcDialogArgs(neighbour.Id),
            nameof(NpcMatchmakingScreen) => new NpcMatchmakingArgs(Player),
            nameof(NpcPickerScreen) => new NpcPickerArgs("Who?", [neighbour], NpcPickerScreen.NpcPickerConfig.Age, isPickerMode: true, 1),
            nameof(KingHistoryFeatsScreen) or nameof(KingsHistoryDetailsScreen) => Remember(neighbour),
            nameof(DynastyDetailsScreen) => new NpcDynastyArgs(Player.FamilyId),
            nameof(OrderDetailsScreen) => new OrderDetailArgs(VeyrandOrdersEngine.Instance.OrderMetadatas.ListOrders[0].Id),
            nameof(ProvinceDetailsScreen) or nameof(ProvinceCountiesScreen) or nameof(ProvinceReligionScreen) or nameof(ProvinceTradeScreen) =>
                new ProvinceDetailsArgs(province.MapProvinceId),
            nameof(CountyDetailsScreen) or nameof(CountyUpgradesScreen) or nameof(CountyArmyScreen) or nameof(MonumentsScreen) => county,
            nameof(CountyMilitiaUnitPickerScreen) => new CountyMilitiaArgs(county, 0),
            nameof(ArmyTrainingScreen) or nameof(ArmyUnitTypePickerScreen) => new ArmyTrainingArgs(VeyrandArmyUnit.UnitType.Infantry),
            nameof(DiplomacyCreateTreatyScreen) => new KingdomDetailsArgs(neighbour.CurrentKingdomId),
            nameof(StartWarScreen) => new StartWarArgs(neighbour, neighbour.GetHighestRulingJobOutsideOfKing()),
            nameof(WarDetailsScreen) or nameof(WarTacticPickerScreen) or nameof(WarBattleScreen) => new WarDetailsArgs(war.Id),
            nameof(WarDuelScreen) => new WarDuelArg(war.Id, war.OriginTargetId),
            nameof(ExpeditionStartScreen) => new ExpeditionDetailsArg(VeyrandExpeditionEngine.Instance.GetAvailableListExpeditions(false)[^1].Id),
            nameof(ExpeditionStoryScreen) => new ExpeditionDetailsArg(VeyrandExpeditionEngine.Instance.GetExpeditionWithChoiceToMake().Id),
            _ => null,
        };
    }

    private static NpcDetailsArgs Remember(VeyrandNpc king)
    {
        VeyrandHistoryEngine.Instance.OnKingDeath(king);
        return new NpcDetailsArgs(king.Id);
    }
}
