using System.Globalization;
using FontStashSharp.Interfaces;

namespace Veyrand.Game.UI;

/// <summary>The face that is asked last: a box for every letter that no font of this computer has.</summary>
internal sealed class MissingLetters : IFontSource
{
    private const int Box = 1;
    private const int Space = 2;

    /// <summary>Never a letter, so no font has it: it always shows the box.</summary>
    public const char Sign = '\uFFFF';

    public void GetMetricsForSize(float fontSize, out int ascent, out int descent, out int lineHeight) =>
        (ascent, descent, lineHeight) = ((int)(fontSize * 0.8f), (int)(fontSize * -0.2f), (int)fontSize);

    // A mark that can't be set on its letter is left out.
    public int? GetGlyphId(int codepoint) => CharUnicodeInfo.GetUnicodeCategory(codepoint) switch
    {
        UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark => null,
        UnicodeCategory.SpaceSeparator => Space,
        _ => Box,
    };

    public void GetGlyphMetrics(int glyphId, float fontSize, out int advance, out int x0, out int y0, out int x1, out int y1)
    {
        if (glyphId == Space)
        {
            (advance, x0, y0, x1, y1) = ((int)MathF.Round(fontSize * 0.25f), 0, 0, 0, 0);
            return;
        }

        advance = (int)MathF.Round(fontSize * 0.6f);
        (x0, x1) = ((int)MathF.Round(fontSize * 0.07f), (int)MathF.Round(fontSize * 0.53f));
        (y0, y1) = (-(int)MathF.Round(fontSize * 0.58f), 0);
    }

    public void RasterizeGlyphBitmap(int glyphId, float fontSize, byte[] buffer, int startIndex, int outWidth, int outHeight, int outStride)
    {
        var line = Math.Max(1, (int)MathF.Round(fontSize / 22f));
        for (var y = 0; y < outHeight; y++)
        {
            for (var x = 0; x < outWidth; x++)
            {
                var isEdge = x < line || y < line || x >= outWidth - line || y >= outHeight - line;
                buffer[startIndex + (y * outStride) + x] = isEdge ? byte.MaxValue : (byte)0;
            }
        }
    }

    public int GetGlyphKernAdvance(int previousGlyphId, int glyphId, float fontSize) => 0;

    public void Dispose()
    {
    }
}
