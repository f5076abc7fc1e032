using System.Globalization;

namespace Veyrand.Sports.Careers;

/// <summary>Fills the words in capitals of a career's texts.</summary>
internal static class CareerTexts
{
    /// <summary>Replaces the tokens in the given order; a missing value removes its token.</summary>
    public static string Fill(this string text, params ReadOnlySpan<(string Token, object Value)> tokens)
    {
        text ??= "";
        foreach (var (token, value) in tokens)
        {
            text = text.Replace(token, Convert.ToString(value, CultureInfo.InvariantCulture));
        }

        return text;
    }
}
