using Veyrand.Game.Art;

namespace Veyrand.Tools.ContactSheet;

/// <summary>Faces of every culture, age and faith.</summary>
internal static class PortraitSheets
{
    private const int Size = 150;
    private const int Columns = 8;

    private static readonly string[] Crowned =
    [
        "portrait_female_europe_5", "portrait_child_male_europe_3", "Roman/portrait_male_roman_4#60", "Persian/portrait_male_persian_2",
        "Hunic/portrait_male_hunic_5", "Viking/portrait_male_viking_1", "China/portrait_male_china_2", "India/portrait_female_india_1",
    ];

    public static void Draw(Sheets sheets)
    {
        (string File, string[] Names)[] all =
        [
            ("portraits-europe-men", Number("portrait_male_europe_", 48)),
            ("portraits-europe-women", Number("portrait_female_europe_", 32)),
            ("portraits-roman-celt",
            [
                .. Number("Roman/portrait_male_roman_", 11), .. Number("Roman/portrait_female_roman_", 15), .. Number("Celt/portrait_male_celt_", 5),
                .. Number("Celt/portrait_female_celt_", 15),
            ]),
            ("portraits-north-steppe-persia",
            [
                .. Number("Viking/portrait_male_viking_", 8), .. Number("Viking/portrait_female_viking_", 5), .. Number("Hunic/portrait_male_hunic_", 5),
                .. Number("Hunic/portrait_female_hunic_", 3), .. Number("Persian/portrait_male_persian_", 10),
                .. Number("Persian/portrait_female_persian_", 12),
            ]),
            ("portraits-east",
            [
                .. Number("China/portrait_male_china_", 8), .. Number("China/portrait_female_china_", 12), .. Number("Japan/portrait_male_japan_", 5),
                .. Number("Japan/portrait_female_japan_", 5), .. Number("India/portrait_male_india_", 3), .. Number("India/portrait_female_india_", 3),
            ]),
            ("portraits-crowned",
            [
                .. Number("portrait_male_europe_", 24).Select(name => name + "#20").Concat(Crowned).Select(name => name + PortraitLook.CrownMark),
            ]),
            ("portraits-legends", [.. LegendPortraits.Names]),
            ("portraits-children", [.. Number("portrait_child_male_europe_", 8), .. Number("portrait_child_female_europe_", 8)]),
            ("portraits-young-old-clergy",
            [
                "portrait_baby_europe_1", "Persian/portrait_baby_persian_1", "China/portrait_baby_asia_1", "India/portrait_baby_india_1",
                "portrait_child_male_europe", "portrait_child_female_europe", "Persian/portrait_child_male_persian", "China/portrait_child_female_asia",
                "portrait_male_europe_8#25", "portrait_male_europe_8#50", "portrait_male_europe_8#72", "portrait_female_europe_9#70",
                .. Number("Clergy/portrait_male_catholic_", 3), .. Number("Clergy/portrait_male_orthodox_", 2), .. Number("Clergy/portrait_male_arian_", 2),
                .. Number("Clergy/portrait_male_islam_", 2), .. Number("Clergy/portrait_male_zoroastrian_", 2), .. Number("Clergy/portrait_male_norse_", 2),
            ]),
        ];
        foreach (var (file, names) in all)
        {
            sheets.Draw(file, names.Select(name => "portraits/" + name).ToList(), Size, Size, Columns);
        }
    }

    private static string[] Number(string prefix, int count) => Enumerable.Range(1, count).Select(number => prefix + number).ToArray();
}
