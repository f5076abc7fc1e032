/*
 * Compares a county with a second one that stands for its state after the work, and puts each
 * figure worth telling on a line. Gold and town growth are told only when they rise, while the
 * figures that go through Compare are told whenever they differ.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Screens.Realm;

/// <summary>What a work will bring to a county, told before it is begun.</summary>
public static class CountyGains
{
    private const int WeeksPerYear = 52;

    /// <summary>Line by line, from the county as it is now and as it would be; the other text where no figure changes.</summary>
    public static string Describe(VeyrandCounty now, VeyrandCounty later, string otherwise, bool isForGold = false)
    {
        var strings = TranslationService.Instance;
        var lines = new List<string>();
        // A weekly gain of 3 is told as 156 a year. No gain or a loss gets a line only when the
        // work is meant for gold.
        if (later.GetWeeklyIncome() - now.GetWeeklyIncome() is > 0 and var gold)
        {
            lines.Add(strings.GetString("county_gain_gold", gold * WeeksPerYear));
        }
        else if (isForGold)
        {
            lines.Add(strings.GetString("county_gain_no_gold"));
        }

        if (later.HasRoomForNewcomers)
        {
            Compare("county_upgrade_growth_hint", county => county.GetProbabilityOfPopulationGrowth(), isShare: true);
        }

        if (later.GetCityXpBonusPerYear() > now.GetCityXpBonusPerYear())
        {
            lines.Add(strings.GetString("county_gain_town", later.GetCityXpBonusPerYear()));
        }

        Compare("county_upgrade_defense_hint", county => county.GetBattleDefenseBonus());
        Compare("county_upgrade_troops_hint", county => county.GetLevySize());
        // The line about missing gold counts too, so with isForGold the other text is not reached.
        return lines.Count == 0 ? otherwise : string.Join("<br>", lines);

        void Compare(string key, Func<VeyrandCounty, int> getFigure, bool isShare = false)
        {
            var (before, after) = (getFigure(now), getFigure(later));
            if (after != before)
            {
                // The new figure comes first, then the signed change: 10 to 15 gives "15 (+5)", 10
                // to 8 gives "8 (-2)". The format needs no part for zero, as equal figures are
                // left out above.
                var figure = string.Create(
                    CultureInfo.CurrentCulture, $"{(isShare ? strings.GetString("common_percent", after) : after)} ({after - before:+#;-#})");
                lines.Add(strings.GetString("common_labelled", strings.GetString(key), figure));
            }
        }
    }
}
