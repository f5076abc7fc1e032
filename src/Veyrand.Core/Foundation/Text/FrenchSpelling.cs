using System.Text;

namespace Veyrand.Core;

/// <summary>Joins a name to the French word before it: "comte de Provence", but "comte d'Anjou".</summary>
internal static class FrenchSpelling
{
    private const string Vowels = "aeiouàâäéèêëîïôöùûüæœ";

    /// <summary>Shortens a "de " at the end of the text when what follows begins with a vowel and French is spoken.</summary>
    public static void JoinTo(StringBuilder text, string next)
    {
        var length = text.Length;
        if (length >= 3 && text[length - 1] == ' ' && text[length - 2] == 'e' && text[length - 3] is 'd' or 'D'
            && (length == 3 || !char.IsLetter(text[length - 4]))
            && StartsWithVowel(next)
            && TranslationService.Instance.GetLanguageCode(false) == TranslationService.FRENCH_CODE)
        {
            text.Length -= 2;
            text.Append('\'');
        }
    }

    private static bool StartsWithVowel(string text)
    {
        var position = 0;
        while (position < text?.Length && text[position] == '<')
        {
            position = text.IndexOf('>', position) + 1;
            if (position == 0)
            {
                return false;
            }
        }

        return position < text?.Length && Vowels.Contains(char.ToLowerInvariant(text[position]));
    }
}
