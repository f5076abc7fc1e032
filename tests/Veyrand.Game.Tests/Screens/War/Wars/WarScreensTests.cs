using System.Text.RegularExpressions;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.War;

public sealed class WarScreensTests
{
    private static VeyrandZizedEngine Wars => VeyrandZizedEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void A_war_is_prepared_declared_ordered_fought_and_given_up() => GameDriver.PlayWorld(Play, server: null);

    private static void Play(GameDriver game)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().IsBattlesV2 = true;
        VeyrandGameEngine.Instance.GetSaveSettings().HasStartedTutorial = false;
        Player.Gold = 1000;
        PrepareArmy(game);
        var war = Declare(game);
        GiveOrders(game, war);
        CommandBattle(game, war);
        FightDuel(game, war);
        Surrender(game);
    }

    private static void PrepareArmy(GameDriver game)
    {
        var army = Player.GetPlayerArmy();
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(Player.CurrentKingdomId);
        game.OpenScreen(ArmyScreen.GetScreenLink());
        game.Click(game.PlaceOf(game.Get<ArmyScreen>().Widget.GetComponentInChildren<ArmyUnitCell>().IncreaseNumberButton));
        game.ClickThrough("Proceed");
        Assert.True(army.ListUnits[0].IsInFormation);

        game.OpenScreen(ArmyTrainingScreen.GetScreenLink(), new ArmyTrainingArgs(VeyrandArmyUnit.UnitType.Infantry));
        game.ClickThrough(Wars.VeyrandZizedMetadatas.ListTrainingTemplates[0].GetName());
        Assert.True(army.ListUnits[0].IsTrainingWithTemplate);

        army.TrainingPoints = 15;
        game.OpenScreen(ArmyPerksScreen.GetScreenLink());
        game.ClickThrough("UnlockPerkButton");
        game.SavePicture("war-perk");
        game.ClickThrough("ConfirmButton");
        Assert.Equal((0, 1), (army.TrainingPoints, kingdom.GetListUnlockedArmyPerks().Count));

        var count = VeyrandCharacterEngine.Instance.GetListAllRulingLordsInKingdom(kingdom.Id).MinBy(lord => lord.GetHighestJob().Type);
        VeyrandDiplomazuRevoru.Instance.RevokeTitle(Player, count);
        game.OpenScreen(ArmySummaryScreen.GetScreenLink());
        game.ClickThrough("Count of");
        Assert.Null(game.TryFind("ArmySummaryLabel"));
    }

    private static VeyrandWar Declare(GameDriver game)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var soissons = VeyrandGameEngine.Instance.World.ListKingdoms.First(kingdom => kingdom.Name == "Soissons");
        var duke = characters.GetListDukesInKingdom(soissons.Id, false)[0];
        characters.GetListDirectSubjectsForWar(Player).ForEach(lord => characters.GetRelationshipBetweenNpcs(lord, Player, true).RelationshipLevel = -5);
        game.OpenScreen(StartWarScreen.GetScreenLink(), new StartWarArgs(duke, Wars.CreateCasusBelliToStartWar(Player, duke, VeyrandWar.WarType.Conquest)));
        game.SavePicture("war-preview");
        game.Find("None of your vassals will come");
        var income = int.Parse(Regex.Match(RichText.ToPlain(game.Get<StartWarScreen>().IncomeLabel.Text), "is about ([+-][0-9]+)").Groups[1].Value);
        Assert.Contains("you pay", game.Get<StartWarScreen>().IncomeLabel.Text);
        game.Find("opinion of every lord in your realm falls by");

        // The reason begins with the attacker's name, which leads to his sheet.
        game.Click(game.Find("TargetJobTitle").ToGlobal(new Point(40, 20)));
        game.WaitSeconds(0.5f);
        game.Find("LordName");
        game.Press(Keys.Escape);
        game.WaitSeconds(0.5f);

        game.ClickThrough("StartWarButton");

        var war = Assert.Single(Wars.GetNpcWars(Player));
        Assert.InRange(IncomeReport.GetWeeklyTotal(Player, VeyrandGameEngine.Instance.World.GetKingdomById(Player.CurrentKingdomId)), -100, income);

        // One war against the same lord is enough.
        game.OpenScreen(StartWarScreen.GetScreenLink(), new StartWarArgs(duke, Wars.CreateCasusBelliToStartWar(Player, duke, VeyrandWar.WarType.Conquest)));
        game.Click("StartWarButton");
        game.WaitSeconds(0.3f);
        game.Find("You are at war with");
        Assert.Single(Wars.GetNpcWars(Player));
        game.Press(Keys.Escape);
        game.WaitSeconds(0.5f);
        return war;
    }

    private static void GiveOrders(GameDriver game, VeyrandWar war)
    {
        var place = game.PlaceOf(game.Find("MercenaryButton"));
        var (gold, price) = (Player.Gold, Wars.GetCostOfMercenaryUnits(Player, 3, war.GetProjectedBattles()));
        game.ClickThrough("MercenaryButton", $"Strength 3 for {price}");
        Assert.Equal(gold - price, Player.Gold);
        game.Click(place);
        Assert.Equal((3, true), (war.OffenseArmy.MercenariesCount, war.IsPlayerParticipatingInWar));

        game.ClickThrough("GeneralButton", Player.GetDisplayName() + " (");
        Assert.Equal(Player.Id, war.OffenseGeneralNpcId);

        game.ClickThrough("TacticCard", "Locked shields");
        game.SavePicture("war-tactics");
        game.Press(Keys.Escape);
        Assert.Equal("TACSHLD", war.ForcedOffenseTacticId);

        game.ClickThrough("ParticipationButton");
        game.Find("Orders come by messenger");
        game.Find("only while both armies are stronger than 15");

        war.OffenseArmy.IncreaseUnitCount(VeyrandArmyUnit.UnitType.Infantry, 30);
        war.DefenseArmy.IncreaseUnitCount(VeyrandArmyUnit.UnitType.Infantry, 20);
        war.RemainingTravelDays = 0;
        Wars.PlayBattleForWar(war, Player);
        Wars.PlayBattleForWar(war, Player);
        war.IsNavalInvasion = true;
        game.Get<WarDetailsScreen>().OnGameloopUpdate();
        game.Find("NavalInvasionIcon");
        game.SavePicture("war-details");
        game.MoveTo("Battle 1, at");
        game.SavePicture("war-battles");
    }

    private static void CommandBattle(GameDriver game, VeyrandWar war)
    {
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(Player.CurrentKingdomId);
        var bows = VeyrandTechEngine.Instance.GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype.MilitaryUnitArcher);
        kingdom.GetTechnologies().listUnlockedTechnologies.Add(bows.Id);
        var battle = war.ListBattleHistory[^1];
        var before = battle.OffenseEndTroops;

        // The next battle has been fought while another page lay above this one.
        game.OpenScreen(WarBattleScreen.GetScreenLink(), new WarDetailsArgs(war.Id));
        game.ClickThrough("PlayerNameLabel");
        war.ListBattleHistory.Add(new VeyrandBattleHistory());
        game.Press(Keys.Escape);
        game.WaitSeconds(0.5f);
        Assert.Null(game.TryFind("StartBattleButton"));
        war.ListBattleHistory.Remove(war.ListBattleHistory[^1]);

        game.OpenScreen(WarBattleScreen.GetScreenLink(), new WarDetailsArgs(war.Id));
        var screen = game.Get<WarBattleScreen>();
        for (var i = 0; i < 7; i++)
        {
            game.Click(game.PlaceOf(screen.ListPlayerWingCells[1].PlusButton));
        }

        game.WaitUntil(() => Vezavodadodiz.IsCached(ContentServer.GetAddress("/public/data/cdn/gfx/battlefields/field-snow.jpg")));
        game.Click("StartBattleButton");
        game.WaitUntil(() => screen.BattleProgressContainer.Visible);
        game.WaitSeconds(1.2f);
        game.SavePicture("war-battle");
        game.WaitUntil(() => game.TryFind("where you commanded") != null);

        Assert.Equal($"Fallen: {before - battle.OffenseEndTroops}", screen.PlayerReservesLabel.Text);
        game.CloseDialogs();
        game.ClickThrough("LeaveButton");
    }

    private static void FightDuel(GameDriver game, VeyrandWar war)
    {
        var opponent = VeyrandCharacterEngine.Instance.GetNpcById(war.OriginTargetId);
        opponent.AggressivenessFactor = 0;
        game.OpenScreen(WarDuelScreen.GetScreenLink(), new WarDuelArg(war.Id, opponent.Id));
        var screen = game.Get<WarDuelScreen>();
        game.WaitUntil(() => game.TryFind("Go on") != null);
        game.ClickThrough("Go on", "Strike");

        // Another screen opens above the duel, which goes on after it.
        game.Press(Keys.F1);
        game.WaitSeconds(0.4f);
        game.Press(Keys.Escape);
        for (var i = 0; i < 60 && !screen.CloseButton.Visible; i++)
        {
            // The last blow is asked for apart, so that nobody kills by habit.
            game.Click(new[] { "Strike", "Go on", "Disarm" }.First(button => game.TryFind(button) != null));
        }

        game.SavePicture("war-duel");
        game.ClickThrough("CloseButton");
        Assert.Equal((1, 1), (Player.StatsWarDuelsWon + opponent.StatsWarDuelsWon, Player.StatsWarDuelsLost + opponent.StatsWarDuelsLost));
    }

    private static void Surrender(GameDriver game)
    {
        var count = VeyrandCharacterEngine.Instance.GetListDirectSubjectsForWar(Player)[0];
        var war = Wars.EasyCreateWarWithPlotters(VeyrandGameEngine.Instance.World, Player, count, [count], VeyrandWar.WarType.ReduceTaxes);
        game.CloseDialogs();
        game.OpenScreen(WarDetailsScreen.GetScreenLink(), new WarDetailsArgs(war.Id));

        game.ClickThrough("SurrenderButton", "Proceed");

        Assert.True(war.HasEnded && war.HasOffenseWon(100));
    }
}
