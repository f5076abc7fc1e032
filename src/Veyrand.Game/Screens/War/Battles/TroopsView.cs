using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>Troops standing in ranks, one figure each; the fallen lie pale.</summary>
public sealed class TroopsView : Widget
{
    private const int FigureHeight = 140;
    private const int RankDepth = 34;
    private const int InRank = 4;

    private static readonly Color PaleColor = new(90, 60, 60, 110);
    private static readonly Color ShadowColor = new(24, 16, 12, 150);

    public string Sprite { get; set; }

    public int Count { get; set; }

    /// <summary>True shows shadows only: there is somebody, but nobody has counted them.</summary>
    public bool IsUnknown { get; set; }

    /// <summary>How many of them have fallen.</summary>
    public int Fallen { get; set; }

    public override bool InputFallsThrough(Point localPosition) => true;

    public override void InternalRender(RenderContext context)
    {
        var (width, height) = UiResources.Art.GetSize(Sprite);
        if (Count == 0 || height <= 0f)
        {
            return;
        }

        var ranks = (Count + InRank - 1) / InRank;
        var figureWidth = (int)(FigureHeight * width / height);
        for (var i = 0; i < Count; i++)
        {
            var rank = i / InRank;
            var inRank = Math.Min(InRank, Count - (rank * InRank));
            var step = Math.Min(figureWidth, (ActualBounds.Width - figureWidth) / Math.Max(1, InRank - 1));
            var x = ActualBounds.Center.X - (((inRank - 1) * step) / 2) + ((i % InRank) * step) - (figureWidth / 2);
            var y = ActualBounds.Bottom - FigureHeight - ((ranks - 1 - rank) * RankDepth);
            var pixels = context.ToPixels(new Rectangle(x, y, figureWidth, FigureHeight));
            if (UiResources.Art.Get(Sprite, pixels.Width, pixels.Height) is { } picture)
            {
                context.DrawPixels(picture, pixels, null, IsUnknown ? ShadowColor : i < Fallen ? PaleColor : Color.White);
            }
        }
    }

    protected override Point InternalMeasure(Point availableSize) => new(200, FigureHeight + (2 * RankDepth));
}
