using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>Reads colours as they are saved, and finds lighter, darker and opposite ones.</summary>
public static class ColorUtils
{
    private const float VeryDark = 0.375f;
    private const float LightestOnPaper = 0.33f;
    private const float DarkestOnWood = 0.64f;

    // Colours for the eye only: they must not disturb a seeded game.
    private static readonly Random Random = new();

    /// <summary>Reads "#RRGGBB", "RRGGBB", "##RRGGBB", with two more digits for opacity if wanted, the short forms, and plain colour names.</summary>
    public static Rgba ParseColor(string colorHex)
    {
        var digits = (colorHex ?? "").Trim().TrimStart('#');
        if (digits.Length is 3 or 4)
        {
            digits = string.Concat(digits.Select(digit => new string(digit, 2)));
        }

        if (Rgba.TryFromHex(digits, out var color))
        {
            return color;
        }

        return System.Drawing.Color.FromName(digits) is { IsKnownColor: true, IsSystemColor: false } named
            ? new Rgba(named.R / 255f, named.G / 255f, named.B / 255f, named.A / 255f)
            : Rgba.Transparent;
    }

    public static Rgba Darker(Rgba color, float factor, bool canLightColorInstead)
    {
        if (!canLightColorInstead || !IsColorVeryDark(color))
        {
            return Multiply(color, factor);
        }

        var lighter = Multiply(color, 1.5f);
        return IsColorVeryDark(lighter) ? Rgba.White : lighter;
    }

    public static Rgba Lighter(Rgba color, float factor, bool shouldAvoidVeryDark)
    {
        var lighter = Multiply(color, 1f + factor);
        return shouldAvoidVeryDark && IsColorVeryDark(lighter) ? Rgba.White : lighter;
    }

    public static bool IsColorVeryDark(Rgba color) => GetLuminance(color) < VeryDark;

    /// <summary>
    /// A colour for words amid others of this colour: texts don't know whether they stand on parchment or on wood, so what
    /// is too light for the one is darkened, and what is too dark for the other lightened.
    /// </summary>
    public static Rgba MakeLegible(Rgba color, Rgba surrounding)
    {
        var luminance = (float)GetLuminance(color);
        if (GetLuminance(surrounding) < VeryDark)
        {
            return luminance > LightestOnPaper ? ToAlpha(Multiply(color, LightestOnPaper / luminance), color.A) : color;
        }

        return luminance < DarkestOnWood ? Lerp(color, new Rgba(1f, 1f, 1f, color.A), (DarkestOnWood - luminance) / (1f - luminance)) : color;
    }

    public static Rgba ToAlpha(Rgba color, float a) => new(color.R, color.G, color.B, a);

    public static Rgba GetRandomColor(float alpha) => new(Random.NextSingle(), Random.NextSingle(), Random.NextSingle(), alpha);

    public static Rgba GetComplimentaryColor(Rgba color)
    {
        var (hue, saturation, value) = ToHsv(color);
        return FromHsv((hue + (Random.Next(2) == 0 ? 0.4166f : 0.5833f)) % 1f, saturation, value);
    }

    public static Rgba Lerp(Rgba from, Rgba to, float t) => new(
        from.R + ((to.R - from.R) * t), from.G + ((to.G - from.G) * t), from.B + ((to.B - from.B) * t), from.A + ((to.A - from.A) * t));

    /// <summary>Hue, saturation and value, each from 0 to 1.</summary>
    public static (float Hue, float Saturation, float Value) ToHsv(Rgba color)
    {
        var max = Math.Max(color.R, Math.Max(color.G, color.B));
        var range = max - Math.Min(color.R, Math.Min(color.G, color.B));
        var hue = range <= 0f ? 0f
            : max == color.R ? ((color.G - color.B) / range) + 6f
            : max == color.G ? ((color.B - color.R) / range) + 2f
            : ((color.R - color.G) / range) + 4f;
        return (hue / 6f % 1f, max <= 0f ? 0f : range / max, max);
    }

    public static Rgba FromHsv(float hue, float saturation, float value)
    {
        float Part(float shift)
        {
            var k = (shift + (hue * 6f)) % 6f;
            return value - (value * saturation * Math.Clamp(Math.Min(k, 4f - k), 0f, 1f));
        }

        return new Rgba(Part(5f), Part(3f), Part(1f));
    }

    private static double GetLuminance(Rgba color) => (0.2126 * color.R) + (0.7152 * color.G) + (0.0722 * color.B);

    private static Rgba Multiply(Rgba color, float factor) =>
        new(Math.Min(1f, color.R * factor), Math.Min(1f, color.G * factor), Math.Min(1f, color.B * factor));
}
