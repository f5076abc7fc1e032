using System.Text.RegularExpressions;

namespace Veyrand.Core.Foundation;

/// <summary>
/// Lets a translation agree with its people: "{{T:cansado/cansada}}" follows the one whom the text is about, "{{T2:...}}" the second one,
/// "{{P:...}}" the player, "{{L:...}}" his lord, and "{{B:ils/elles}}" is the women's form only when both are women. The man's form comes first.
/// </summary>
public static partial class GenderForms
{
    public const string Target = "T";
    public const string SecondTarget = "T2";
    public const string Player = "P";
    public const string Lord = "L";
    public const string Both = "B";

    /// <summary>Chooses the forms of one person; of anybody, when <paramref name="person"/> is null.</summary>
    public static string Choose(string text, string person, bool isFemale) => text?.Contains("{{", StringComparison.Ordinal) == true
        ? Form().Replace(text, form => person == null || form.Groups[1].Value == person ? form.Groups[isFemale ? 3 : 2].Value : form.Value)
        : text;

    [GeneratedRegex(@"\{\{(T|T2|P|L|B):([^/{}]*)/([^/{}]*)\}\}")]
    private static partial Regex Form();
}
