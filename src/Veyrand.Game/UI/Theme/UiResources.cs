using Veyrand.Game.Art;

namespace Veyrand.Game.UI;

/// <summary>What every widget draws with: the theme, the letters and the art of the open window.</summary>
public static class UiResources
{
    public static Theme Theme { get; private set; }

    public static Fonts Fonts { get; private set; }

    public static ArtStore Art { get; private set; }

    /// <summary>Layouts are measured in units of a 1080 wide column; this many pixels make one.</summary>
    public static float PixelsPerUnit { get; private set; } = 0.5f;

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
