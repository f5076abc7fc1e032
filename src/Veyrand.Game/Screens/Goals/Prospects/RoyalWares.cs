using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;
using UnitType = Veyrand.Core.War.VeyrandArmyUnit.UnitType;

namespace Veyrand.Game.Screens.Goals;

/// <summary>What a king's gold can buy now that is worth having: what it brings, what it costs, and where.</summary>
public sealed class RoyalWares(VeyrandNpc king, VeyrandKingdom kingdom)
{
    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    /// <summary>What can be had today comes first.</summary>
    public IEnumerable<Prospect> GetWares() => new[] { DescribeMonument(), DescribePalace(), DescribeArmy(), DescribeVoyage() }
        .OfType<Prospect>()
        .Concat(DescribeGreatActivities())
        .OrderBy(ware => ware.IsFar);

    private static string Text(string key, params object[] arguments) => RankLadder.Text(key, arguments).FromHtmlComplete();

    private string Price(int gold) => RankLadder.Price(king.Gold, gold);

    private string Price(VeyrandSuperActivityMetadata.VeyrandSuperActivityBudgetOption budget)
    {
        var sacredPoints = $"{budget.SacredPointsCost:N0}\u00A0{{SACREDCUR}}";
        return budget.SacredPointsCost == 0 ? Price(budget.GoldCost)
            : $"{Price(budget.GoldCost)}, {(king.SacredPoints < budget.SacredPointsCost ? $"<color=bad>{sacredPoints}</color>" : sacredPoints)}";
    }

    private Prospect DescribeMonument()
    {
        var monuments = VeyrandMonumentsEngine.Instance;
        var title = Text("prospects_monument");
        if (!monuments.AreMonumentsKnownIn(kingdom))
        {
            var first = monuments.MonumentMetadatas.ListMonumentMetadatas
                .FindAll(plan => monuments.HasNameFor(plan, kingdom))
                .MinBy(plan => plan.GetTotalPrice());
            return Await(
                new("monument-mark", title, $"{first.GetName()}, {first.GetEffectsLabel()}") { Price = Price(first.GetTotalPrice()) },
                VeyrandMonumentsEngine.RequiredTechnology);
        }

        if (!monuments.CanBuildMonumentInKingdom(kingdom))
        {
            return null;
        }

        // What was begun comes first: its masons wait for the next payment.
        var counties = World.GetAllCountiesInKingdom(kingdom.Id);
        if (counties.Find(county => monuments.GetMonumentBeingBuiltInCounty(county) != null) is { } site)
        {
            var begun = monuments.GetMonumentBeingBuiltInCounty(site);
            return monuments.MonumentMetadatas.GetMonumentMetadataById(begun.MetadataId) is { } work
                ? Offer(work, site, Price(work.PricesPerStep[begun.CurrentStep]))
                : null;
        }

        var plans = counties
            .Where(county => county.GetListMonuments().Count == 0)
            .SelectMany(county => monuments.GetListAvailableMonuments(kingdom, county, false).Select(plan => (Plan: plan, County: county)))
            .Where(offer => monuments.HasNameFor(offer.Plan, kingdom))
            .OrderBy(offer => offer.Plan.GetTotalPrice())
            .ToList();
        var best = plans.FindLast(offer => offer.Plan.GetTotalPrice() <= king.Gold);
        var (plan, place) = best.Plan == null ? plans.FirstOrDefault() : best;
        return plan == null ? null : Offer(plan, place, Price(plan.GetTotalPrice()));

        Prospect Offer(VeyrandMonumentMetadata metadata, VeyrandCounty county, string price) =>
            new("monument-mark", title, $"{metadata.GetName()}, {metadata.GetEffectsLabel()}. {Text("monuments_place", RichText.Escape(county.Name))}.")
            {
                Price = price,
                Link = MonumentsScreen.GetScreenLink(),
                Args = new CountyDetailsArgs(kingdom.Id, World.GetProvinceWithCounty(county.Id).MapProvinceId, county.Id),
            };
    }

    private Prospect DescribePalace()
    {
        var engine = VeyrandPalaceEngine.Instance;
        var (palace, title) = (engine.GetPalaceData(), Text("palace_title"));
        if (!palace.HasPaidForPalace)
        {
            var house = Offer(Text("palace_income", engine.Metadatas.BaseAnnualIncome), Price(engine.Metadatas.PalaceEntryPrice));
            return VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(king, Subtype.EconomyMyPalaceUncommon)
                ? house
                : Await(house, Subtype.EconomyMyPalaceUncommon);
        }

        // The palace pays for what is built there; the king can fill its chest.
        var plans = engine.GetListAvailableBuildings().OrderBy(building => building.PriceOfBuilding).ToList();
        var plan = plans.FindLast(building => building.PriceOfBuilding <= palace.PalaceGold + king.Gold) ?? plans.FirstOrDefault();
        if (plan == null || palace.IsBuildingInConstruction)
        {
            return null;
        }

        var text = $"{plan.GetName()}. {plan.GetEffectsDescription(TranslationService.Instance)}";
        var hasChestEnough = palace.PalaceGold >= plan.PriceOfBuilding;
        return Offer(hasChestEnough ? text : $"{text}. {Text("palace_error_gold")}", RankLadder.Price(palace.PalaceGold, plan.PriceOfBuilding));

        Prospect Offer(string text, string price) => new("palace", title, text) { Price = price, Link = PalaceMainScreen.GetScreenLink() };
    }

    private Prospect DescribeArmy()
    {
        var (engine, army) = (VeyrandZizedEngine.Instance, king.GetPlayerArmy());
        if (army == null)
        {
            return null;
        }

        var technologies = VeyrandTechEngine.Instance.GetListRequiredTechForArmy();
        var open = Enum.GetValues<UnitType>().Where(type => army.GetUnitByType(type) is not { IsInFormation: true }
            && (technologies[(int)type] is not { } needed || VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(king, needed))
            && (army.GetUnitByType(type)?.Count ?? 1) <= engine.GetMaxUnitSize(kingdom)).ToList();
        return open.Count == 0 ? null : new("army", Text("army"), $"{Text("army_summary", army.GetArmySize())}. {Text("prospects_army")}")
        {
            Price = Text("activities_price_from", Price(open.Min(type => engine.GetIncreaseArmyUnitPrice(army, type)))),
            Link = ArmyScreen.GetScreenLink(),
        };
    }

    private Prospect DescribeVoyage()
    {
        var engine = VeyrandExpeditionEngine.Instance;
        var title = Text("prospects_voyage");
        if (World.GetAverageBuildingLevelInKingdom(kingdom) == 0)
        {
            return new("ship", title, Text("guild_level_locked")) { IsFar = true };
        }

        if (!engine.HasAvailableExpeditionSpot(World, kingdom))
        {
            return null;
        }

        var (offer, captain) = engine.GetKnownOffer();
        return new("ship", title, offer == null ? Text("expeditions_hint") : $"{offer.Name}, {DescribeOffer()}")
        {
            Price = captain == null ? "" : Text("activities_price_from", Price(engine.ExpeditionsMetadatas.ExpeditionLowBudgetPrice + captain.GetPrice())),
            Link = ExpeditionsListScreen.GetScreenLink(),
        };

        string DescribeOffer() =>
            Text("expeditions_offer", offer.GetStoriesCountForDifficulty(engine.ExpeditionsMetadatas, offer.Difficulty), engine.GetExpeditionReward(offer));
    }

    private IEnumerable<Prospect> DescribeGreatActivities()
    {
        var director = VeyrandEventDirectorEngine.Instance;
        foreach (var activity in director.GetListAvailableActivities(king, VeyrandActivityMetadata.ActivityUiScreen.Activities))
        {
            if (activity.IsSuperActivity
                && director.VeyrandSuperActivityMetadatas.GetActivityMetadataById(activity.SuperActivityId) is { } plan
                && new ActivityLaunch(king, activity).FindRefusal() == ActivityRefusal.None)
            {
                var gains = Text("activities_may_bring", activity.GetGainsLabel(TranslationService.Instance));
                yield return new(activity.ActivityIcon?.Name, activity.GetName(), gains)
                {
                    Price = Text("activities_price_from", Price(plan.GetCheapestBudget())),
                    Link = ActivitiesScreen.GetScreenLink(),
                    Args = new GenericPickerResultArgs(activity.Id),
                };
            }
        }
    }

    private static Prospect Await(Prospect ware, Subtype technology) => ware with
    {
        Text = $"{ware.Text}. {Text("army_unit_increase_error_tech", VeyrandTechEngine.Instance.GetTechnologyBySubtype(technology)?.GetName())}",
        Link = ResearchScreen.GetScreenLink(),
        Args = null,
        IsFar = true,
    };
}
