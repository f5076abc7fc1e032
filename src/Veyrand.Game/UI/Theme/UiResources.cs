using Microsoft.Xna.Framework;
using Veyrand.Game.Art;

namespace Veyrand.Game.UI;

/// <summary>What every widget draws with: the theme, the letters and the art of the open window.</summary>
public static class UiResources
{
    /// <summary>A narrower window has no room for the bars at the usual scale.</summary>
    public const int LeastWidth = 1280;

    private const float UsualScale = 0.5f;

    public static Theme Theme { get; private set; }

    public static Fonts Fonts { get; private set; }

    public static ArtStore Art { get; private set; }

    /// <summary>Layouts are measured in units of a 1080 wide column; this many pixels make one.</summary>
    public static float PixelsPerUnit { get; private set; } = UsualScale;

    /// <summary>The scale of a window of this size: a usual one up to full HD, from there on larger in quarters, so that lines stay even.</summary>
    public static float FindScale(Point window) => UsualScale * FindMagnification(window);

    /// <summary>
    /// So many times larger than usual everything is drawn that keeps its size on the screen. In a narrow window, such as one that takes
    /// half of a large screen, the bars and a page beside the map would have no room at the scale that its height allows.
    /// </summary>
    public static float FindMagnification(Point window) =>
        Math.Max(1f, MathF.Floor(Math.Min(window.X / (float)LeastWidth, window.Y / 1080f) * 4f) / 4f);

    public static void Open(Theme theme, ArtStore art)
    {
        Theme = theme;
        Art = art;
        Fonts = new Fonts(PixelsPerUnit);
    }

    public static void SetScale(float pixelsPerUnit)
    {
        if (pixelsPerUnit != PixelsPerUnit)
        {
            PixelsPerUnit = pixelsPerUnit;
            Fonts.SetScale(pixelsPerUnit);
        }
    }

    public static void Close()
    {
        Fonts?.Dispose();
        Art?.Dispose();
        Vezavodadodiz.ClearMemory();
    }
}
