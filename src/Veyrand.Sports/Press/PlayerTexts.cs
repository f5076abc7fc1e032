using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>What the text engine does for a player: the link to his card and his pronouns.</summary>
public static class PlayerTexts
{
    public static string MakePlayerLink(this BaseProceduralTextEngine engine, SportsPlayer player, bool isBold) => isBold ? player.Link() : player.PlainLink();

    public static string ReplaceGenderTexts(this BaseProceduralTextEngine engine, string text, SportsPlayer player) => text.PutGender(player);

    internal static string Link(this SportsPlayer player) => player.PlainLink().Bold();

    internal static string PlainLink(this SportsPlayer player) => $"<link=player/{player.id}>{player.name}</link>";

    /// <summary>The nickname in quotation marks behind the separator; nothing for a player without one.</summary>
    internal static string QuotedNickname(this SportsPlayer player, string separator = " ") =>
        string.IsNullOrEmpty(player.nickname) ? "" : $"{separator}\"{player.nickname}\"";

    /// <summary>The club's name inside a sentence: "the City Name".</summary>
    internal static string InSentence(this SportsTeam team) => team.getTeamCompleteName(true);

    internal static string PutGender(this string text, SportsPlayer player) => text
        .Put("UHEA", player.GetGenderArticle().UcFirst())
        .Put("HEA", player.GetGenderArticle())
        .Put("UOWN", player.GetGenderOwning().UcFirst())
        .Put("OWN", player.GetGenderOwning())
        .Put("HER", player.GetGenderQualifier());
}
