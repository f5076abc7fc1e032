using FontStashSharp.Interfaces;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>
/// One face among several that complete each other: its letters stand on the same line as those of the first, and signs that are never
/// seen take no room.
/// </summary>
internal sealed class LetterFace(IFontSource face, IFontSource first) : IFontSource
{
    private const int Nothing = -1;

    public void GetMetricsForSize(float fontSize, out int ascent, out int descent, out int lineHeight) =>
        (first ?? face).GetMetricsForSize(fontSize, out ascent, out descent, out lineHeight);

    public int? GetGlyphId(int codepoint)
    {
        codepoint = StandIns.Find(codepoint);
        return WholeLetters.IsInvisible(codepoint) ? Nothing : face.GetGlyphId(codepoint);
    }

    public void GetGlyphMetrics(int glyphId, float fontSize, out int advance, out int x0, out int y0, out int x1, out int y1)
    {
        if (glyphId == Nothing)
        {
            (advance, x0, y0, x1, y1) = (0, 0, 0, 0, 0);
            return;
        }

        face.GetGlyphMetrics(glyphId, fontSize, out advance, out x0, out y0, out x1, out y1);
    }

    public void RasterizeGlyphBitmap(int glyphId, float fontSize, byte[] buffer, int startIndex, int outWidth, int outHeight, int outStride) =>
        face.RasterizeGlyphBitmap(glyphId, fontSize, buffer, startIndex, outWidth, outHeight, outStride);

    public int GetGlyphKernAdvance(int previousGlyphId, int glyphId, float fontSize) =>
        previousGlyphId == Nothing || glyphId == Nothing ? 0 : face.GetGlyphKernAdvance(previousGlyphId, glyphId, fontSize);

    public void Dispose() => face.Dispose();
}
