using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class GreatWorkTests
{
    private const string King = "long-live-the-king";

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandNpc Player => Characters.GetPlayerNpc(false);

    [Fact]
    public void Each_work_under_way_has_its_row_that_leads_to_it() => GameDriver.PlayWorld(
        game =>
        {
            Player.Gold = 50_000;
            var kingdom = Driver.World.GetKingdomById(Player.CurrentKingdomId);
            var province = Driver.World.GetProvincesInKingdom(kingdom.Id)[0];
            var county = province.ListCounties[0];
            Characters.SwapCountyBetweenNpcs(Characters.GetCountyRuler(kingdom.Id, county, false, false), Player, province, county, true);
            var army = Player.GetPlayerArmy();
            army.ListUnits[0].StartTrainingWithTemplate(VeyrandZizedEngine.Instance.VeyrandZizedMetadatas.ListTrainingTemplates[0], province.MapProvinceId);
            army.IncreaseUnitCount(VeyrandArmyUnit.UnitType.Cavalry, 20);
            county.StartCityUpgrade(VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas.ListCityUpgrades[0]);
            county.StartSearchingForRareResources(50, 20);
            var palace = VeyrandPalaceEngine.Instance;
            kingdom.GetTechnologies().FinishResearch(new VeyrandResearch { TechnologyId = "EconomyMyPalaceUncommon" });
            (palace.GetPalaceData().HasPaidForPalace, palace.GetPalaceData().PalaceName) = (true, "Highhall");
            palace.GetPalaceData().StartConstruction(palace.Metadatas.ListBuildings[0]);
            var monuments = VeyrandMonumentsEngine.Instance;
            monuments.StartNewMonumentConstruction(Player, monuments.MonumentMetadatas.ListMonumentMetadatas[0], kingdom, county, null);
            var master = Characters.GetListDukesInKingdom(kingdom.Id, false)[0];
            VeyrandHuntEngine.Instance.StartHunt(VeyrandHuntAnimal.HuntRegion.WesternEurope, VeyrandHuntAnimal.HuntDifficulty.Easy, master, null, null);
            for (var day = 0; day < 15; day++)
            {
                Driver.AdvancedToNextDay();
            }

            game.OpenScreen(InProgressScreen.GetScreenLink());
            game.SavePicture("in-progress-works");
            Type[] targets =
            [
                typeof(InProgressScreen), typeof(CountyDetailsScreen), typeof(CountyDetailsScreen), typeof(ArmyTrainingScreen), typeof(PalaceMainScreen),
                typeof(MonumentsScreen), typeof(HuntMainScreen),
            ];
            var list = game.Get<InProgressScreen>().Content;
            Assert.Equal(targets.Length, list.ShownCells.Count());
            foreach (var (index, target) in targets.Index())
            {
                var row = (InProgressCell)list.ShownCells.ElementAt(index);
                Assert.True(row.ProgressBar.CurrentPercent is > 0f and < 1f, row.Label.Text);
                game.Click(game.PlaceOf(row.Widget));
                game.WaitSeconds(0.4f);
                Assert.IsType(target, game.Get<ScreenManager>().CurrentScreen);
                if (index > 0)
                {
                    game.Press(Keys.Escape);
                }
            }
        },
        King);

    [Fact]
    public void Every_goal_of_a_great_undertaking_is_paid_and_sets_its_story_going() => GameDriver.PlayWorld(
        game =>
        {
            var director = VeyrandEventDirectorEngine.Instance;
            var victim = Characters.GetListDukesInKingdom(Player.CurrentKingdomId, false).Last(duke => duke != Player);
            victim.FirstName = "Aaron";
            VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(Driver.World, Player, victim, VeyrandPlot.PlotType.Assassinate, false, false);
            foreach (var activity in director.VeyrandActivityMetadatas.ListActivities.Where(activity => activity.IsSuperActivity))
            {
                var record = director.VeyrandSuperActivityMetadatas.GetActivityMetadataById(activity.SuperActivityId);
                var budget = record.ListBudgetOptions[^1];
                foreach (var goal in record.ListGoals)
                {
                    (Player.Gold, Player.SacredPoints) = (5000, 500);
                    Driver.World.CurrenDayIndex += activity.CooldownDays;
                    var before = Driver.ListTriggerEvents.Count;
                    game.OpenScreen(SuperActivityScreen.GetScreenLink(), new GenericPickerResultArgs(activity.Id));
                    new ActivityPlayer(game).Answer(budget.LabelAndTranslations.GetText(), goal.GetLabel());
                    if (goal.UsesNpcPickerForTarget)
                    {
                        Assert.False(goal.RequiresActivePlot && game.TryFind(victim.FirstName) != null, "The victim is asked to join the plot");
                        game.Click(game.PlaceOf(game.Get<NpcPickerCell>().Widget));
                        game.WaitSeconds(0.1f);
                    }

                    Assert.Equal((goal.GetLabel(), 5000 - activity.GoldCost - budget.GoldCost), (goal.GetLabel(), Player.Gold));
                    Assert.True(Driver.ListTriggerEvents.Count - before > 1, goal.GetLabel());
                }
            }
        },
        King);
}
