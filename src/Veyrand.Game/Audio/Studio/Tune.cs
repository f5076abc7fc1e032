using System.Globalization;

namespace Veyrand.Game.Audio;

/// <summary>
/// A melody as text: degrees of the mode from 1, "," an octave lower, ":n" the length in beats, "-" a rest, "|" a bar line.
/// </summary>
public sealed record Tune(string Notes, string Bass)
{
    /// <summary>Each note's degree (0 is the keynote; null a rest) and length in beats.</summary>
    public IEnumerable<(int? Degree, int Beats)> Read()
    {
        foreach (var word in Notes.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = word.Split(':');
            var beats = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : 1;
            yield return (ReadDegree(parts[0]), beats);
        }
    }

    /// <summary>The lowest note of each bar.</summary>
    public int[] ReadBass() => Array.ConvertAll(Bass.Split(' '), word => ReadDegree(word) ?? 0);

    private static int? ReadDegree(string text)
    {
        if (text == "-")
        {
            return null;
        }

        var degree = int.Parse(text.TrimEnd(','), CultureInfo.InvariantCulture) - 1;
        return text.EndsWith(',') ? degree - 7 : degree;
    }
}
