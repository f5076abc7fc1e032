using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using ClauseType = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause.ClauseType;

namespace Veyrand.Game.Screens.Play;

/// <summary>Where the player's gold comes from and where it goes, line by line.</summary>
public static class IncomeReport
{
    /// <summary>Longer lists end with the rest in one line.</summary>
    private const int MostTitles = 12;

    public static int GetWeeklyTotal(VeyrandNpc player, VeyrandKingdom kingdom) =>
        kingdom == null ? 0 : player.GetWeeklyIncome(kingdom) - (player.PaysLoansOf(kingdom) ? kingdom.GetWeeklyLoanPayment() : 0);

    /// <summary>"+12" or "-3", in green or red of the given theme colours.</summary>
    public static string Sign(int amount, string good, string bad) =>
        $"<color={(amount < 0 ? bad : good)}>{amount.ToString("+#,0;-#,0;+0", CultureInfo.CurrentCulture)}</color>";

    public static string Write(VeyrandNpc player, VeyrandWorld world, string good, string bad)
    {
        var strings = TranslationService.Instance;
        var kingdom = world.GetKingdomById(player.CurrentKingdomId);
        if (kingdom == null)
        {
            return "";
        }

        if (player.HasWayTooManyTitles())
        {
            return strings.GetString("economy_income_details_way_too_many_titles");
        }

        var lines = new List<string>();
        var titles = player.GetListJobs()
            .OrderByDescending(title => title.Type)
            .Select(title => (Title: title, Income: player.GetJobWeeklyIncome(title, 0, kingdom)))
            .Where(entry => entry.Income != 0 || entry.Title.IsRuling)
            .ToList();
        foreach (var (title, income) in titles.Take(titles.Count > MostTitles ? MostTitles - 1 : MostTitles))
        {
            lines.Add(strings.GetString("economy_income_details_source", title.GetLabel(player, world, false), Sign(income, good, bad)));
        }

        if (titles.Count > MostTitles)
        {
            var rest = titles.Skip(MostTitles - 1).ToList();
            lines.Add(strings.GetString("economy_income_details_rest", rest.Count, Sign(rest.Sum(entry => entry.Income), good, bad)));
        }

        var wars = player.HasAnyRulingTitle() ? VeyrandZizedEngine.Instance.GetNpcWars(player).FindAll(war => !war.HasEnded) : [];
        lines.AddRange(wars.ConvertAll(war => strings.GetString("economy_income_details_war", war.GetEnemyOf(player)?.GetDisplayName())));
        if (wars.Count == 0 && titles.Exists(entry => entry.Title is { Type: VeyrandNpcJob.JobType.Count, IsRuling: true } title
            && world.GetCountyById(title.ProvinceId, title.CountyId)?.AreLeviesRaised == true))
        {
            lines.Add(strings.GetString("economy_income_details_levies"));
        }

        var army = player.GetPlayerArmy();
        if (titles.Exists(entry => entry.Title is { Type: VeyrandNpcJob.JobType.King, IsRuling: true })
            && (army?.GetUpkeepCost() > 0 || kingdom.FortressesCount > 0))
        {
            lines.Add(strings.GetString("economy_income_details_army", army?.GetUpkeepCost() ?? 0, kingdom.GetFortressUpKeep(player)));
        }

        if (VeyrandCareerEngine.Instance.IsAdvisorToKing(player, false))
        {
            lines.Add(strings.GetString("economy_income_details_advisor", Sign(1, good, bad)));
        }

        if (player.PaysLoansOf(kingdom))
        {
            lines.Add(strings.GetString("economy_income_details_loans", Sign(-kingdom.GetWeeklyLoanPayment(), good, bad)));
        }

        lines.Add("");
        lines.Add(strings.GetString("economy_income_details_total", Sign(GetWeeklyTotal(player, kingdom), good, bad)));
        if (player.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true }
            && DescribeTreaties(kingdom, world, good, bad).ToList() is { Count: > 0 } treaties)
        {
            lines.AddRange(treaties.Prepend(""));
        }

        if (player.Gold < 0)
        {
            lines.Add($"<color={bad}>{strings.GetString("economy_income_details_debt", -player.Gold).FromHtmlComplete()}</color>");
        }

        return string.Join("<br>", lines);
    }

    /// <summary>What treaties bring or cost is not part of the weekly sum.</summary>
    private static IEnumerable<string> DescribeTreaties(VeyrandKingdom kingdom, VeyrandWorld world, string good, string bad)
    {
        var strings = TranslationService.Instance;
        foreach (var treaty in VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdom(kingdom.Id))
        {
            var day = VeyrandDiplomacyTreatyEngine.GetNextPaymentDay(world, treaty);
            if (day != null && GetGold(treaty, ClauseType.AnnualPaymentToOtherKingdom) is { } yearly)
            {
                yield return strings.GetString("economy_income_details_treaty")
                    .Format(treaty.Name, yearly, world.GetDateForDay(day.Value), world.GetDateForDay(treaty.EndWorldDay));
            }

            if (GetGold(treaty, ClauseType.LumpSumGoldAtEndOfTreaty) is { } sum)
            {
                var end = world.GetDateForDay(VeyrandDiplomacyTreatyEngine.GetSettlementDay(treaty));
                yield return strings.GetString("economy_income_details_treaty_end", treaty.Name, sum, end);
            }
        }

        string GetGold(VeyrandTreaty treaty, ClauseType type)
        {
            var gold = treaty.GetClauses(type).Sum(clause => clause.KingdomId == kingdom.Id ? -clause.GoldAmount : clause.GoldAmount);
            return gold == 0 ? null : Sign(gold, good, bad);
        }
    }
}
