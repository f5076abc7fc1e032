using System.Globalization;
using Newtonsoft.Json;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Platform;

/// <summary>A colour with opacity, each part from 0 to 1. Written in content files as "#RRGGBB" or "#RRGGBBAA".</summary>
[JsonConverter(typeof(RgbaJsonConverter))]
public struct Rgba : IEquatable<Rgba>
{
    public float R;
    public float G;
    public float B;
    public float A;

    public Rgba(float r, float g, float b, float a = 1f)
    {
        R = r;
        G = g;
        B = b;
        A = a;
    }

    public static readonly Rgba White = new(1f, 1f, 1f);
    public static readonly Rgba Transparent = new(0f, 0f, 0f, 0f);

    /// <summary>Reads "RRGGBB" or "RRGGBBAA", with or without a leading "#"; white when the text is neither.</summary>
    public static Rgba FromHex(string hex) => TryFromHex(hex, out var color) ? color : White;

    public static bool TryFromHex(string hex, out Rgba color)
    {
        color = White;
        var digits = (hex ?? "").TrimStart('#');
        if (digits.Length == 6)
        {
            digits += "FF";
        }

        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
        {
            return false;
        }

        color = new Rgba((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    /// <summary>The colour as eight hexadecimal digits, "RRGGBBAA".</summary>
    public readonly string ToHex() => $"{ToByte(R):X2}{ToByte(G):X2}{ToByte(B):X2}{ToByte(A):X2}";

    public readonly bool Equals(Rgba other) => R == other.R && G == other.G && B == other.B && A == other.A;

    public override readonly bool Equals(object obj) => obj is Rgba other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(R, G, B, A);

    private static byte ToByte(float part) => (byte)Math.Clamp((int)MathF.Round(part * 255f), 0, 255);
}
