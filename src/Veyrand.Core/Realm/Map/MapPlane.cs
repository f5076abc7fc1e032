namespace Veyrand.Core.Realm;

/// <summary>The measures of the map's plane, which runs from -0.5 to 0.5 both ways, west to east and south to north.</summary>
public static class MapPlane
{
    /// <summary>One unit to the east is drawn this many times as long as one unit to the north.</summary>
    public const float Aspect = 2f;

    /// <summary>The size in pixels of the sheet that the earth and the shapes are drawn on.</summary>
    public const int SheetWidth = 8192;
    public const int SheetHeight = 4876;

    public static readonly MapWindow Whole = new(-0.5f, -0.5f, 1f, 1f);

    /// <summary>From Ireland to Japan. The drawn sheet of the map is exactly this large.</summary>
    public static readonly MapWindow Asia = new(-0.05f, -0.05f, 0.42f, 0.5f);

    /// <summary>From Ireland to Persia, the window of every scenario without Asia.</summary>
    public static readonly MapWindow Europe = new(-0.046f, 0.035f, 0.226f, 0.305f);
}
