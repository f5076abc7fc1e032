using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class GuildScreenTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    [Fact]
    public void A_plot_finds_its_killer_once_and_pays_for_him_once() => GameDriver.PlayWorld(game =>
    {
        BuildGuildHalls(4);
        Player.Gold = 5000;
        game.OpenScreen(KingdomScreen.GetScreenLink());
        game.Click("Assassins");
        game.WaitSeconds(0.6f);
        game.SavePicture("guild-1-no-plot");
        var engine = VeyrandAssassinEngine.Instance;
        var victim = VeyrandCharacterEngine.Instance.GetNpcs()
            .First(npc => npc is { IsPlayer: false, IsDead: false, IsOfAge: true } && engine.GetAssassinProfileByNpcId(npc.Id) == null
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

        var willing = profiles.First(
            profile => !profile.IsBusy && engine.CanAssassinAcceptMission(Player, VeyrandCharacterEngine.Instance.GetNpcById(profile.NpcId), victim));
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

    [Fact]
    public void From_a_cold_forge_to_a_sword_in_the_customers_hand() => GameDriver.PlayWorld(game =>
    {
        var forge = VeyrandForgeEngine.Instance;
        var catalogue = forge.VeyrandForgeMetadatas;
        BuildGuildHalls(2);
        Player.Gold = 1000;
        game.OpenScreen(KingdomScreen.GetScreenLink());
        game.Click("Forge");
        game.WaitSeconds(0.6f);
        game.SavePicture("forge-1-unlock");
        game.Click("Proceed");
        game.WaitSeconds(0.6f);
        Assert.Equal(1000 - catalogue.InitForgePrice, Player.Gold);
        game.SavePicture("forge-2-profile");
        game.Click("Unload");
        game.WaitSeconds(0.6f);
        game.SavePicture("forge-3-loot");
        game.Click("Close");
        game.WaitSeconds(0.6f);

        game.Click("The furnace");
        game.WaitSeconds(0.6f);
        foreach (var recipe in new[] { "FRKILN1", "FRKILN1", "FRKILN1", "FRKILN1", "FRBLOOM", "FRBLOOM", "FRSTEEL", "FRSTEEL" })
        {
            game.Click(game.PlaceOf(game.Window.Desktop.Widgets.SelectMany(widget => widget.SelfAndDescendants())
                .First(widget => widget.GetComponent<GuildForgeRecipeCell>()?.RecipeId == recipe)));
            game.Click("RefineButton");
        }

        game.WaitSeconds(0.6f);
        game.SavePicture("forge-4-furnace");
        Assert.Equal(2, forge.GetPlayerResourcesByType(VeyrandForgeResourceMetadata.ForgeResourceType.IronLingot));

        game.Click("The anvil");
        game.WaitSeconds(0.6f);
        foreach (var (slot, part) in new[] { ("Blade", "Ploughman's blade"), ("Guard", "Plain crossbar"), ("Hilt", "Beechwood grip") })
        {
            game.Click(slot);
            game.WaitSeconds(0.6f);
            game.SavePicture("forge-5-picker");
            game.Click(part);
            game.WaitSeconds(0.6f);
        }

        game.SavePicture("forge-6-ready");
        var gold = Player.Gold;
        for (var blow = 0; blow < 4; blow++)
        {
            if (blow == 3)
            {
                game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
                game.WaitSeconds(0.6f);
                game.SavePicture("forge-7-leave");
                game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
                game.WaitSeconds(0.6f);
            }

            game.Click("CraftButton");
            game.WaitSeconds(0.3f);
        }

        game.SavePicture("forge-8-forged");
        game.Click("CraftButton");
        game.WaitSeconds(0.6f);
        game.SavePicture("forge-9-sold");
        Assert.Equal(forge.HasNotForgedAnyItemYet(), Player.Gold == gold);
        game.Click("Close");
        game.WaitSeconds(0.6f);
        game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        game.WaitSeconds(0.6f);
        Assert.NotNull(game.TryFind("KingdomTitle"));

        forge.GetForgeData().GetXpProfile().Xp += forge.GetRemainingItemsBeforeForgeUpgrade();
        Player.Gold = forge.GetPriceToUpgradeForge();
        game.ClickThrough("Forge", "UpgradeButton", "Proceed");
        Assert.Equal((2, 0), (forge.GetForgeData().GetForgeLevel(), Player.Gold));
    });

    [Fact]
    public void Who_cant_pay_for_the_forge_is_outside_again_and_time_runs_on() => GameDriver.PlayWorld(game =>
    {
        BuildGuildHalls(2);
        Player.Gold = 10;
        game.OpenScreen(KingdomScreen.GetScreenLink());
        var engine = VeyrandGameEngine.Instance;
        if (engine.IsGamePaused)
        {
            engine.TogglePause();
        }

        game.Click("Forge");
        game.WaitSeconds(0.6f);
        Assert.True(engine.IsGamePaused);
        game.Click("Proceed");
        game.WaitSeconds(0.6f);
        Assert.NotNull(game.TryFind("KingdomTitle"));
        Assert.False(engine.IsGamePaused);
        Assert.Equal((false, 10), (VeyrandForgeEngine.Instance.HasUnlockedForge(), Player.Gold));
    });

    private static void BuildGuildHalls(int level)
    {
        foreach (var county in World.GetProvincesInKingdom(Player.CurrentKingdomId).SelectMany(province => province.ListCounties))
        {
            county.LevelGuildHall = level;
        }
    }
}
