namespace Veyrand.Game.Art;

/// <summary>One look of a legend: the face, and what is painted behind it, below it and in front of it.</summary>
internal sealed record LegendPortrait(
    LegendFace Face,
    uint Backdrop,
    Action<PortraitBrush, PortraitLook> PaintGround,
    Action<PortraitBrush, PortraitLook> PaintAttire,
    Action<PortraitBrush, PortraitLook> PaintSigns)
{
    public uint Cloth { get; init; }

    /// <summary>From -1, grim, to 1, merry.</summary>
    public float Temper { get; init; }

    /// <summary>The face never looks younger than this.</summary>
    public int LeastAge { get; init; }

    /// <summary>The head has no room for the crown of a kingdom.</summary>
    public bool IsHeadTaken { get; init; }
}
