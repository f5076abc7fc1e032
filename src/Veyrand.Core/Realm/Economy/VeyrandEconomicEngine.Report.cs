using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandEconomicEngine
{
    /// <summary>The yearly report to the player: where money is made, and where it is not.</summary>
    public void GenerateEconomicReport(VeyrandWorld world, VeyrandKingdom kingdom, IStringProvider stringProvider)
    {
        var texts = DataContainer.Instance.ProceduralTextEngine;
        var provinces = world.GetProvincesInKingdom(kingdom);
        var report = "";
        if (provinces.Count >= 5)
        {
            report += DescribeBestAndWorst(
                provinces.OrderByDescending(province => province.ListCounties.Sum(county => county.GetWeeklyIncome())),
                province => texts.MakeProvinceLink(province, true),
                "economy_report_top_provinces",
                "economy_report_worst_provinces",
                stringProvider);
        }

        var counties = provinces.SelectMany(province => province.ListCounties.Select(county => new { province, county })).ToList();
        if (counties.Count >= 6)
        {
            report += DescribeBestAndWorst(
                counties.OrderByDescending(place => place.county.GetWeeklyIncome()),
                place => texts.MakeCountyLink(kingdom, place.province, place.county, true) + " (" + place.province.Name + ")",
                "economy_report_top_counties",
                "economy_report_worst_counties",
                stringProvider);
        }

        var dukes = Characters.GetListDukesInKingdom(kingdom.Id, false);
        if (dukes.Count > 0)
        {
            report += stringProvider.GetString("economy_report_gold", (int)dukes.Average(duke => duke.Gold));
        }

        if (VeyrandGameEngine.Instance.GetSaveSettings().IsUsingTradeV2)
        {
            report += "\n" + stringProvider.GetString("economy_report_trade_balance", provinces.Sum(province => province.TradeLastYearTradeBalance));
        }

        RaiseEvent(VeyrandTriggerEvent.TriggerEvent.EconomyReport, new() { ["REPORT"] = report.TrimStart('\n') });
    }

    private static string DescribeBestAndWorst<T>(
        IEnumerable<T> bestFirst, Func<T, string> getLabel, string bestKey, string worstKey, IStringProvider stringProvider)
    {
        var labels = bestFirst.Select(getLabel).ToList();
        return stringProvider.GetString(bestKey, string.Join(", ", labels.Take(2))) + "\n"
            + stringProvider.GetString(worstKey, string.Join(", ", labels.TakeLast(2))) + "\n";
    }
}
