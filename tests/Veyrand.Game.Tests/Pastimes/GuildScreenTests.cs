using Veyrand.Core;
using Xunit;

namespace Veyrand.Game.Tests;

public sealed class GuildScreenTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    [Fact]
    public void A_plot_finds_its_killer_once_and_pays_for_him_once() => GameDriver.PlayWorld(game =>
    {
        BuildGuildHalls(4);
        Player.Gold = 5000;
        game.OpenScreen("Game/Kingdom");
        game.Click("Assassins");
        game.WaitSeconds(0.6f);
        game.SavePicture("guild-1-no-plot");
        var engine = VeyrandAssassinEngine.Instance;
        var victim = VeyrandCharacterEngine.Instance.GetNpcs().First(npc => npc is { IsPlayer: false, IsDead: false, IsOfAge: true } && engine.GetAssassinProfileByNpcId(npc.Id) == null
            && npc.CurrentKingdomId == Player.CurrentKingdomId && npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Duke);
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(World, Player, victim, VeyrandPlot.PlotType.Assassinate, false, false);
        var profiles = engine.GetListAvailableAssassinForNpc(World, Player);
        profiles[1].Reveal();
        profiles[2].StartPlot();
        game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        game.WaitSeconds(0.5f);
        game.Click("Assassins");
        game.WaitSeconds(0.6f);
        game.SavePicture("guild-2-plot");

        var willing = profiles.First(profile => !profile.IsBusy && engine.CanAssassinAcceptMission(Player, VeyrandCharacterEngine.Instance.GetNpcById(profile.NpcId), victim));
        var price = engine.GetPriceToHireAssassin(willing, Player);
        game.Click(willing.Nickname);
        game.WaitSeconds(0.6f);
        game.SavePicture("guild-3-hire");
        game.Click("Proceed");
        game.WaitSeconds(0.6f);
        game.SavePicture("guild-4-hired");
        Assert.Equal((willing.NpcId, 5000 - price), (plot.AssassinNpcId, Player.Gold));

        game.Click(profiles.First(profile => !profile.IsBusy).Nickname);
        game.WaitSeconds(0.6f);
        Assert.Null(game.TryFind("Proceed"));
        Assert.Equal(5000 - price, Player.Gold);
    });

    private static void BuildGuildHalls(int level)
    {
        foreach (var county in World.GetProvincesInKingdom(Player.CurrentKingdomId).SelectMany(province => province.ListCounties))
        {
            county.LevelGuildHall = level;
        }
    }
}
