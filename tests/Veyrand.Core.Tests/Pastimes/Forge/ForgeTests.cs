using Veyrand.Core.Pastimes;
using Veyrand.Core.Tests.Support;
using Xunit;
using ForgeComponentType = Veyrand.Core.Pastimes.VeyrandForgeComponentMetadata.ForgeComponentType;
using ForgeResourceType = Veyrand.Core.Pastimes.VeyrandForgeResourceMetadata.ForgeResourceType;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class ForgeTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static VeyrandForgeEngine Engine => VeyrandForgeEngine.Instance;

    private static VeyrandForgeMetadatas Catalogue => Engine.VeyrandForgeMetadatas;

    [Fact]
    public void Thirty_years_at_the_anvil_pay_their_way_and_lead_to_the_masters_works()
    {
        game.Player.Gold = 10000;
        Engine.UnlockForge(game.Player);
        var (swords, upgrades, firstIncome, bestDifficulty) = (0, 0, 0, 0);
        for (var day = 1; day <= 30 * 365; day++)
        {
            Engine.OnDayPassed(day, ((day - 1) % 365) + 1);
            Engine.GenerateLoot();
            while (Refine())
            {
            }

            var parts = Enum.GetValues<ForgeComponentType>()
                .Select(type => Engine.GetListComponentsForType(type, true).FindLast(part => part.Difficulty <= 10 + Engine.GetForgeLevel()))
                .ToList();
            while (CanForge(parts))
            {
                var gold = game.Player.Gold;
                var item = Engine.StartItemCraft(parts);
                while (Engine.CraftNextStepOfItem(item) != null)
                {
                }

                Engine.CompleteCraftItem(game.Player, item);
                Assert.Equal(item.GetQualityStars() == 0, game.Player.Gold == gold);
                Assert.DoesNotContain('{', Engine.GetCraftedItemName(item));
                swords++;
                firstIncome += day <= 5 * 365 ? game.Player.Gold - gold : 0;
                bestDifficulty = Math.Max(bestDifficulty, parts.Max(part => part.Difficulty));
            }

            if (Engine.GetRemainingItemsBeforeForgeUpgrade() == 0)
            {
                Engine.UpgradeForge(game.Player);
                upgrades++;
            }

            Assert.All(Enum.GetValues<ForgeResourceType>(), type => Assert.True(Engine.GetPlayerResourcesByType(type) >= 0));
        }

        TestContext.Current.TestOutputHelper?.WriteLine(
            $"{swords} swords, {upgrades} upgrades, {firstIncome} gold in five years, smith {Engine.GetNpcForgeLevel()}, best " +
            $"{bestDifficulty}, gold {game.Player.Gold}");
        Assert.Equal(4, upgrades);
        Assert.InRange(firstIncome, Catalogue.InitForgePrice, 8 * Catalogue.InitForgePrice);
        Assert.True(Engine.GetForgeTotalBonus() >= Catalogue.ListItemComponents.Max(part => part.RequiredForgingLevel));
        Assert.Empty(game.Failures);
    }

    [Fact]
    public void The_yard_fills_once_a_year_and_only_for_those_who_have_a_forge()
    {
        Engine.ChangeEnergy(-60);
        Engine.GenerateLoot();
        Engine.OnDayPassed(30, Catalogue.DayForResourcesLoot);
        Assert.False(Engine.HasLootToCollect());
        Assert.Equal(40, Engine.GetEnergy());

        Engine.UnlockForge(game.Player);
        Engine.OnDayPassed(60, Catalogue.DayForResourcesLoot);
        Assert.True(Engine.HasLootToCollect());
        Assert.Equal(40 + Catalogue.EnergyRefillPerMonth, Engine.GetEnergy());
        var loot = Engine.GenerateLoot();
        Assert.InRange(loot[ForgeResourceType.IronOre], 5, 12);
        Assert.InRange(loot[ForgeResourceType.Wood], 12, 26);
        Assert.Empty(Engine.GenerateLoot());
    }

    [Fact]
    public void In_the_best_forge_a_masters_sword_earns_more_than_a_beginners_and_more_for_each_bar()
    {
        game.Player.Gold = 10000;
        Engine.UnlockForge(game.Player);
        Engine.GetForgeData().GetXpProfile().CurrentLevel = 4;
        var simple = Earn(parts => parts[0]);
        var hard = Earn(parts => parts[^1]);
        Assert.True(hard.Gold > 2 * simple.Gold && hard.Gold / hard.Bars > simple.Gold / simple.Bars, $"{simple}, {hard}");

        static (double Gold, int Bars) Earn(Func<List<VeyrandForgeComponentMetadata>, VeyrandForgeComponentMetadata> choose)
        {
            var parts = Enum.GetValues<ForgeComponentType>().Select(type => choose(Engine.GetListComponentsForType(type, false))).ToList();
            var gold = Enumerable.Range(0, 4000).Average(_ =>
            {
                var item = new VeyrandForgeCraftedItem(parts.ConvertAll(part => part.Id));
                while (Engine.CraftNextStepOfItem(item) != null)
                {
                }

                return Engine.GetCraftedItemGoldReward(item);
            });
            return (gold, parts.Sum(part => part.GetRequiredResourceCount(ForgeResourceType.IronLingot)));
        }
    }

    [Fact]
    public void One_ruined_component_ruins_the_sword()
    {
        var parts = Enum.GetValues<ForgeComponentType>().Select(type => Engine.GetListComponentsForType(type, false)[^1].Id).ToList();
        var item = new VeyrandForgeCraftedItem(parts);
        item.AdvanceCraftingProcess(true, false, true);
        item.AdvanceCraftingProcess(true, false, true);
        var expected = 2 * (Catalogue.GoldBaseQualityPoint + (10 * Catalogue.GoldPerExtraQualityPoint)) * Catalogue.GoldSuperiorQualityMultiplifer;
        Assert.Equal((int)expected, Engine.GetCraftedItemGoldReward(item));
        item.AdvanceCraftingProcess(false, true, false);

        var gold = game.Player.Gold;
        Engine.CompleteCraftItem(game.Player, item);

        Assert.Equal((gold, 0), (game.Player.Gold, Engine.GetForgeData().StatsForgedItems));
        Assert.Null(Engine.CraftNextStepOfItem(item));
    }

    public void Dispose() => game.Dispose();

    private static bool CanForge(List<VeyrandForgeComponentMetadata> parts) =>
        Engine.GetEnergy() >= parts.Sum(part => part.RequiredEnergy)
        && new[] { ForgeResourceType.Coal, ForgeResourceType.IronLingot }
            .All(type => Engine.GetPlayerResourcesByType(type) >= parts.Sum(part => part.GetRequiredResourceCount(type)));

    /// <summary>Burns all wood, and makes steel as long as there is coal to forge it with.</summary>
    private static bool Refine()
    {
        bool Has(ForgeResourceType type, int count) => Engine.GetPlayerResourcesByType(type) >= count;
        bool Make(string id) => Engine.RefineResources(Catalogue.GetRecipeById(id));
        return (!Has(ForgeResourceType.Coal, 8) && Make("FRKILN1"))
            || (!Has(ForgeResourceType.WroughtIron, 2) && Make("FRBLOOM"))
            || (!Has(ForgeResourceType.IronLingot, 8) && Has(ForgeResourceType.Coal, 4) && Make("FRSTEEL"));
    }
}
