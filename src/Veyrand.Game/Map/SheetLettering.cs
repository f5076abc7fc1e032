/*
 * Reads the fixed names from a JSON file and turns each into a curved name, letter by letter. Load
 * must include all texts in the letter sheet before it asks for the advances, because Spread looks
 * up each letter's width there.
 */
using Microsoft.Xna.Framework;
using Newtonsoft.Json;

namespace Veyrand.Game.Map;

/// <summary>The names that never change: seas and lands that no kingdom holds.</summary>
public static class SheetLettering
{
    public static List<(CurvedName Name, bool IsSea)> Load(string contentPath, LetterSheet letters)
    {
        var records = JsonConvert.DeserializeObject<List<Line>>(File.ReadAllText(Path.Combine(contentPath, "map", "lettering.json")));
        letters.Include(records.Select(record => record.Text));
        var advances = letters.GetAdvances();
        return records.ConvertAll(record => (Spread(record, advances), record.IsSea));
    }

    /// <summary>Spaces the letters evenly along the bow through the line's three points.</summary>
    private static CurvedName Spread(Line record, Dictionary<string, float> advances)
    {
        var (begin, middle, end) = (new Vector2(record.Points[0], record.Points[1]), new Vector2(record.Points[2], record.Points[3]), new Vector2(
            record.Points[4], record.Points[5]));
        // Chosen so that the curve passes through the middle point at t = 0.5: for (0,0), (5,2),
        // (10,0) the pull is (5,4), and half of 4 gives 2.
        var pull = (2f * middle) - ((begin + end) / 2f);
        Vector2 At(float t) => ((1f - t) * (1f - t) * begin) + (2f * t * (1f - t) * pull) + (t * t * end);
        var length = 0f;
        // Equal steps of t are not equal lengths, so this table leads from a length back to its t.
        var stations = new List<(float Length, float T)> { (0f, 0f) };
        for (var i = 1; i <= 100; i++)
        {
            length += (At(i / 100f) - At((i - 1) / 100f)).Length();
            stations.Add((length, i / 100f));
        }

        var name = new CurvedName();
        var letters = LetterSheet.Spell(record.Text);
        var width = letters.Sum(sign => advances[sign]) * record.Size;
        // Length 100, width 60 and five letters give gaps of 10. A single letter divides by 1
        // instead of 0.
        var gap = Math.Max(record.Size * 0.02f, (length - width) / Math.Max(1, letters.Count - 1));
        var at = Math.Min(0f, (length - width - (gap * (letters.Count - 1))) / 2f);
        foreach (var sign in letters)
        {
            var half = advances[sign] * record.Size / 2f;
            at += half;
            var t = stations.Find(station => station.Length >= at).T;
            // The chord between two close places gives the letter's slant.
            var way = At(Math.Min(1f, t + 0.01f)) - At(Math.Max(0f, t - 0.01f));
            name.Add(sign, At(t), MathF.Atan2(way.Y, way.X), record.Size);
            at += half + gap;
        }

        return name;
    }

    private sealed record Line(string Text, float[] Points, float Size, bool IsSea);
}
