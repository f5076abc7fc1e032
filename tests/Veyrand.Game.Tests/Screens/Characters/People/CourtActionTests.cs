using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Intrigue;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class CourtActionTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandNpc Player => Characters.GetPlayerNpc(false);

    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    private static List<VeyrandNpc> Lords => Characters.GetListDirectSubjectsForWar(Player).FindAll(lord => lord.IsOfAge);

    [Fact]
    public void A_king_allies_with_a_brother_gives_him_land_names_an_heir_and_breaks_a_betrothal() => GameDriver.PlayWorld(game =>
    {
        var kingdom = World.GetKingdomById(Player.CurrentKingdomId);
        var (brother, son) = (Lords[0], Lords[1]);
        Player.Age = 45;
        (Player.FatherId, Player.MotherId, brother.FatherId) = ("father", "mother", "father");
        Opinion(Player, brother).RelationshipLevel = 100;
        Act(game, brother, "npc_alliance_offer", "Proceed");
        Assert.True(VeyrandDiplomazuRevoru.Instance.AreNpcsAllied(Player, brother));
        AnswerEvent(game);

        var land = son.GetHighestJob();
        Characters.SwapJobBetweenNpcs(son, Player, World.GetProvinceById(land.ProvinceId), land, false);
        Act(game, brother, "npc_transfer_title", RichText.ToPlain(land.GetLabel(Player, World, false).FromHtmlComplete()), "Proceed");
        Assert.Contains(brother.GetListRulingJobs(), job => (job.Type, job.ProvinceId, job.CountyId) == (land.Type, land.ProvinceId, land.CountyId));
        Assert.DoesNotContain(Player.GetListRulingJobs(), job => (job.Type, job.ProvinceId, job.CountyId) == (land.Type, land.ProvinceId, land.CountyId));

        kingdom.KingdomInheritanceRule = VeyrandKingdom.InheritanceRule.DesignatedHeir;
        Adopt(son);
        Act(game, son, "npc_designate_heir");
        Assert.Equal(son.Id, kingdom.DesignatedHeirId);

        var children = Characters.GetNpcs()
            .Where(npc => !npc.IsDead && !npc.IsOfAge && !npc.HasAnyRulingTitle() && npc.CurrentKingdomId != kingdom.Id)
            .ToList();
        var (boy, girl) = (children.Find(child => !child.IsFemale()), children.Find(child => child.IsFemale()));
        Adopt(boy);
        (boy.SpouseId, girl.SpouseId) = (girl.Id, boy.Id);
        Act(game, boy, "npc_break_betrohed", "Proceed");
        Assert.True(string.IsNullOrEmpty(boy.SpouseId) && string.IsNullOrEmpty(girl.SpouseId));
        Assert.Equal((kingdom.Id, Player.Id), (boy.CurrentKingdomId, boy.RulerId));
        Assert.False(boy.HasAnyRulingTitle());

        static void Adopt(VeyrandNpc child)
        {
            child.FatherId = Player.Id;
            Player.ListChildrenIds.Add(child.Id);
        }
    });

    [Fact]
    public void Plots_are_joined_and_left_talked_out_of_fought_in_a_duel_and_made_a_war_of() => GameDriver.PlayWorld(game =>
    {
        var (plotter, victim) = (Lords[0], Lords[1]);
        (Player.Age, Player.AttributeDiplomacy, Player.AttributeWar, Player.DaysSinceLastDuel) = (30, 20, 30, 9999);
        var plot = Discover(plotter, victim);
        game.OpenScreen(ListPlotsScreen.GetScreenLink());
        game.ClickThrough("Begun by", Text("plot_join"));
        Assert.True(plot.InvolvesNpc(Player));
        AnswerEvent(game);
        game.ClickThrough("Begun by", Text("plot_stop_supporting"));
        Assert.False(plot.InvolvesNpc(Player));

        Act(game, plotter, "plot_ask_stop");
        Assert.Null(plot.TargetNpcId);
        AnswerEvent(game);

        plot = Discover(victim, Player);
        game.OpenScreen(ListPlotsScreen.GetScreenLink());
        game.ClickThrough("Begun by", Text("npc_declare_war"), "Proceed");
        game.Get<StartWarScreen>();

        World.GetKingdomById(Player.CurrentKingdomId).KingdomLawDuels = VeyrandKingdom.LawDuels.Forbidden;
        Act(game, victim, "duel_title");
        Assert.Null(game.TryFind("Proceed"));
        World.GetKingdomById(Player.CurrentKingdomId).KingdomLawDuels = VeyrandKingdom.LawDuels.MortalDuelsAllowed;
        (victim.Health, victim.AttributeWar) = (100, 0);
        RandomExtension.Seed(3);
        Act(game, victim, "duel_title", "Proceed");
        Assert.Null(plot.TargetNpcId);
        Assert.False(VeyrandZizedEngine.Instance.CanNpcsDuel(Player, plotter));
        AnswerEvent(game);
        Act(game, plotter, "duel_title");
        Assert.Null(game.TryFind("Proceed"));

        static VeyrandPlot Discover(VeyrandNpc initiator, VeyrandNpc target)
        {
            Opinion(initiator, target).RelationshipLevel = -60;
            var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(World, initiator, target, VeyrandPlot.PlotType.Assassinate, false, false);
            plot.OnPlayerDiscoversPlot(Player, 1);
            return plot;
        }
    });

    [Fact]
    public void Only_who_hates_the_victim_and_trusts_the_king_joins_his_plot() => GameDriver.PlayWorld(game =>
    {
        var (victim, lord) = (Lords[0], Lords[1]);
        Player.Age = 30;
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(World, Player, victim, VeyrandPlot.PlotType.Assassinate, false, false);
        foreach (var (ofVictim, ofKing, joins) in new[] { (-30, 80, false), (-60, 24, false), (-60, 25, true) })
        {
            (Opinion(lord, victim).RelationshipLevel, Opinion(Player, lord).RelationshipLevel) = (ofVictim, ofKing);
            Act(game, lord, "plot_ask_join");
            Assert.Equal(joins, plot.InvolvesNpc(lord));
            AnswerEvent(game);
        }
    });

    [Fact]
    public void A_rebel_is_jailed_from_the_chronicle_once_there_is_a_prison() => GameDriver.PlayWorld(game =>
    {
        var rebel = Lords[0];
        var charge = ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.LordCanBePunished, rebel, Player.CurrentKingdomId, "He rose.");
        game.OpenScreen(ChroniclesScreen.GetScreenLink());
        game.ClickThrough("He rose.", "Put in prison");
        game.ExpectToast(Text("prison_imprison_error_none"));
        Assert.True(charge.EnablesPunishment);

        var palace = VeyrandPalaceEngine.Instance;
        var cellar = palace.Metadatas.ListBuildings.Find(building => building.GetPrisonCapacity() > 0);
        palace.GetPalaceData().HasPaidForPalace = true;
        palace.GetPalaceData().StartConstruction(cellar);
        palace.GetPalaceData().FinishConstruction(cellar);
        game.ClickThrough("He rose.", "Put in prison", "Proceed");
        Assert.True(VeyrandPrisonEngine.Instance.IsNpcImprisoned(rebel, true));
        Assert.False(charge.EnablesPunishment);
    });

    private static VeyrandNpcRelationship Opinion(VeyrandNpc one, VeyrandNpc other) => Characters.GetRelationshipBetweenNpcs(one, other, true);

    private static string Text(string key) => TranslationService.Instance.GetString(key);

    private static void AnswerEvent(GameDriver game)
    {
        game.WaitSeconds(0.6f);
        game.Click("ChoiceButton");
        game.WaitSeconds(0.4f);
    }

    private static void Act(GameDriver game, VeyrandNpc npc, string actionKey, params string[] answers)
    {
        game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(npc.Id));
        if (game.TryFind(Text(actionKey)) == null)
        {
            game.Click("More");
            game.WaitSeconds(0.3f);
        }

        game.Click(Text(actionKey));
        game.ClickThrough(answers);
    }
}
