namespace Veyrand.Game.Tests.Support;

/// <summary>What players paste into a field and call their children, and what comes out of a careless cut.</summary>
public static class OddTexts
{
    public static readonly string[] All =
    [
        "Good day 😀",
        "👍🏽 👨‍👩‍👧‍👦 🇫🇷 ❤️‍🔥",
        "half \uD83D and \uDE00 the other",
        "\uDE00",
        "Zoe\u0308 n\u0303a\u0301 Z\u0351\u036B\u0343\u036A\u0302algo",
        "محمد بن عبد الله",
        "King (דוד) of 1,200 men",
        "源義経 足利尊氏 세종대왕",
        "zero\u200B\u200Dwidth\uFEFF\u202Eand turned",
        "Donaudampfschifffahrtselektrizitätenhauptbetriebswerkbauunterbeamtengesellschaft",
        "a\0b\u0007c\td\u001B[31m",
        "<b><link=npc/1>Bob</link> </size> <sprite name=\"x\"> &lt; {0} {PLAYER} [x|y] /c[red]",
        "\U00012000\U0001F9FF𝕯𝖚𝖐𝖊",
        "\uE000\uFFFF\uFFFD",
    ];
}
