using Veyrand.Game.Art;

namespace Veyrand.Game.UI;

/// <summary>What every widget draws with: the theme, the letters and the art of the open window.</summary>
public static class UiResources
{
    private const float UsualScale = 0.5f;

    public static Theme Theme { get; private set; }

    public static Fonts Fonts { get; private set; }

    public static ArtStore Art { get; private set; }

    /// <summary>Layouts are measured in units of a 1080 wide column; this many pixels make one.</summary>
    public static float PixelsPerUnit { get; private set; } = UsualScale;

    /// <summary>The scale of a window of this height: a usual one up to full HD, from there on larger in quarters, so that lines stay even.</summary>
    public static float FindScale(int windowHeight) => UsualScale * FindMagnification(windowHeight);

    /// <summary>So many times larger than usual everything is drawn that keeps its size on the screen.</summary>
    public static float FindMagnification(int windowHeight) => Math.Max(1f, MathF.Floor(windowHeight / 1080f * 4f) / 4f);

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
