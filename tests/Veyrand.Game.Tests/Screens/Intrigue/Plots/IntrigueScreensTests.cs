/*
 * Plays one long story through the plot, assassin and prison screens. A plot against the player is
 * discovered and resisted, its author is jailed and freed, and then the player's own plots are
 * manned, given up and carried out. The engines prepare each situation and clicks do the rest.
 * Gold, sacred points and the state of the plots carry over from step to step, so moving or
 * removing one changes what later assertions must expect.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Intrigue;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Intrigue;

public sealed class IntrigueScreensTests
{
    [Fact]
    public void A_plotter_is_tried_jailed_and_freed_and_an_own_plot_is_manned_and_given_up() => GameDriver.PlayWorld(game =>
    {
        var characters = VeyrandCharacterEngine.Instance;
        var player = characters.GetPlayerNpc(false);
        var lords = characters.GetListDirectSubjectsForWar(player).FindAll(lord => lord.IsOfAge);
        // At least two subjects of age are needed: the first plots against the player, the second
        // serves as victim later on.
        var (plotter, victim) = (lords[0], lords[1]);
        (player.Gold, player.SacredPoints, player.AttributeIntrigue) = (5000, 20, 9);
        // Fills the religious seat only if it is empty; an advisor already there is kept.
        player.GetAdvisorsCouncil().ReligiousAdvisorId ??= victim.Id;
        var palace = VeyrandPalaceEngine.Instance;
        palace.GetPalaceData().HasPaidForPalace = true;
        // Any building that can hold prisoners will do. It is started and finished at once, so
        // there is a prison when the plotter is sentenced.
        var cellar = palace.Metadatas.ListBuildings.Find(building => building.GetPrisonCapacity() > 0);
        palace.GetPalaceData().StartConstruction(cellar);
        palace.GetPalaceData().FinishConstruction(cellar);
        var plot = Begin(plotter, player);
        plot.OnPlayerDiscoversPlot(player, 1);

        game.OpenScreen(ListPlotsScreen.GetScreenLink());
        game.SavePicture("plots");
        game.ClickThrough("SpyReportButton");
        game.Find("Somebody is plotting against you");
        game.CloseDialogs();

        // Whoever has refused once refuses always, and the faith is spent.
        plot.HasPlayerTriedToStopIt = true;
        game.ClickThrough("Begun by");
        // The entry is hovered over first, because the reason why it will fail should be readable
        // before anything is spent.
        game.MoveTo("Appeal to the faith");
        game.WaitSeconds(1f);
        game.Find("refused already");
        game.SavePicture("plot-menu");
        game.ClickThrough("Appeal to the faith");
        // The appeal costs 10 of the 20 sacred points and changes nothing: the plot still aims at
        // the player.
        Assert.Equal((10, player.Id), (player.SacredPoints, plot.TargetNpcId));
        game.ClickThrough("ChoiceButton");
        game.ClickThrough("Begun by", "Accuse somebody before the holy judges", "Proceed");
        // The accusation costs 60 gold, from 5000 to 4940, and 2 more sacred points, from 10 to 8.
        Assert.Equal((4940, 8), (player.Gold, player.SacredPoints));

        game.ClickThrough("Begun by", "Throw into prison", "Proceed");
        Assert.True(VeyrandPrisonEngine.Instance.IsNpcImprisoned(plotter, true));
        game.OpenScreen(PrisonScreen.GetScreenLink());
        game.Click(game.PlaceOf(game.Get<PrisonCell>().Widget));
        game.ClickThrough("Open the door", "Proceed");
        Assert.False(VeyrandPrisonEngine.Instance.IsNpcImprisoned(plotter, true));

        // A guild hall in one county of the kingdom is set up before the guild is asked for
        // assassins.
        VeyrandGameEngine.Instance.World.GetProvincesInKingdom(player.CurrentKingdomId)[0].ListCounties[0].LevelGuildHall = 1;
        var guild = VeyrandAssassinEngine.Instance;
        var hired = characters.GetNpcById(guild.GetListAvailableAssassinForNpc(VeyrandGameEngine.Instance.World, player)[0].NpcId);
        // The victim must be somebody this assassin would accept, or the hiring below would be
        // refused for another reason.
        var own = Begin(player, lords.Find(lord => guild.CanAssassinAcceptMission(player, hired, lord)));
        game.CloseDialogs();
        game.OpenScreen(GuildAssassinsScreen.GetScreenLink());
        game.SavePicture("assassins");
        game.Click(game.PlaceOf(game.Get<GuildAssassinCell>().CellButton));
        game.ClickThrough("Proceed");
        Assert.NotNull(own.AssassinNpcId);

        // One plot needs one killer, even where others are free.
        var (killer, gold) = (own.AssassinNpcId, player.Gold);
        // The killer is marked as free again, so that the refusal can only come from the plot
        // already having one.
        VeyrandAssassinEngine.Instance.GetAssassinProfileByNpcId(killer).IsBusy = false;
        // A refusal is expected for this one click, so the driver tolerates it until the flag is
        // taken back below.
        game.AllowsRefusals = true;
        game.Click(game.PlaceOf(game.Get<GuildAssassinCell>().CellButton));
        game.WaitSeconds(0.5f);
        Assert.Null(game.TryFind("Proceed"));
        Assert.Equal((killer, gold), (own.AssassinNpcId, player.Gold));
        game.AllowsRefusals = false;

        characters.GetRelationshipBetweenNpcs(plotter, victim, true).RelationshipLevel = -40;
        game.ClickThrough("PlotButton", "Your own plot", "Who might join?");
        game.Get<NpcPickerScreen>().OnBackPressed();
        game.ClickThrough("Your own plot", "Who is in it?", player.GetDisplayName());
        game.Get<NpcDetailsScreen>();
        game.OpenScreen(ListPlotsScreen.GetScreenLink());
        game.ClickThrough("Your own plot", "Give it up", "Proceed");
        // A plot that was given up has no target any more.
        Assert.Null(own.TargetNpcId);

        // The next one strikes while he is asked whether he is sure.
        var struck = Begin(player, victim);
        game.OpenScreen(ListPlotsScreen.GetScreenLink());
        game.ClickThrough("Your own plot", "Give it up");
        // The plot is carried out while the question is still open, so the answer reaches a plot
        // that no longer exists. The player must then be told that it is over.
        struck.OnPlotExecuted(isSuccess: true, isRevealed: false);
        game.ClickThrough("Proceed");
        game.WaitUntil(() => game.TryFind(TranslationService.Instance.GetString("plot_over")) != null);

        // Lowers the opinion between the two to -60 before the assassination plot is created, so
        // both sides of the story start their plots from the same hostility.
        VeyrandPlot Begin(VeyrandNpc initiator, VeyrandNpc target)
        {
            characters.GetRelationshipBetweenNpcs(initiator, target, true).RelationshipLevel = -60;
            return VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(
                VeyrandGameEngine.Instance.World, initiator, target, VeyrandPlot.PlotType.Assassinate, false, false);
        }
    });
}
