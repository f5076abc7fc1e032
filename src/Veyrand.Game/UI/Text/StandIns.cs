using System.Text;

namespace Veyrand.Game.UI;

/// <summary>
/// A text field counts a letter for every character, but some letters take two. There each is drawn by a single character that stands for
/// it, from the range that Unicode leaves to programs, followed by one that takes no room.
/// </summary>
internal static class StandIns
{
    private const char First = '\uE000';
    private const char Last = '\uF8FF';
    private const char Nothing = '\u200B';

    private static readonly List<int> Letters = [];

    /// <summary>The letter that is drawn for this sign; the sign itself unless it stands for another.</summary>
    public static int Find(int sign) => sign is >= First and <= Last ? sign - First < Letters.Count ? Letters[sign - First] : MissingLetters.Sign : sign;

    /// <summary>Two characters for a letter of two.</summary>
    public static string Get(Rune letter)
    {
        var place = Letters.IndexOf(letter.Value);
        if (place < 0)
        {
            place = Letters.Count;
            if (First + place > Last)
            {
                return $"{MissingLetters.Sign}{Nothing}";
            }

            Letters.Add(letter.Value);
        }

        return $"{(char)(First + place)}{Nothing}";
    }
}
