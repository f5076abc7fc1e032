using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game.Map;

/// <summary>The painted earth. Its tiles appear over a rough picture of the whole, and finer ones over them when one comes near.</summary>
public sealed class EarthTiles : IDisposable
{
    /// <summary>From this scale on the near tiles are shown.</summary>
    private const float NearScale = 1.3f;

    /// <summary>A tile's margin is a single pixel at this level.</summary>
    private const int CoarsestLevel = 3;

    /// <summary>Pieces that are missing in the view are taken over for so long in a frame.</summary>
    private static readonly TimeSpan Haste = TimeSpan.FromMilliseconds(1.5);

    private readonly GraphicsDevice device;
    private readonly IEarthPictures pictures;
    private readonly TileSet near;
    private readonly Texture2D overview;
    private readonly Texture2D sea;
    private readonly RectangleF sheet;
    private TileSet far;
    private bool isCoarse;

    public EarthTiles(GraphicsDevice device, IEarthPictures pictures, Vector2 sheetSize)
    {
        this.device = device;
        this.pictures = pictures;
        sheet = new RectangleF(0f, 0f, sheetSize.X, sheetSize.Y);
        far = new TileSet(device, pictures, EarthGrid.Far, 0, CoarsestLevel);
        near = new TileSet(device, pictures, EarthGrid.Near, 0, 0);
        sea = new Texture2D(device, 1, 1);
        sea.SetData([new Color(178, 199, 194)]);
        using var rough = pictures.GetOverview();
        overview = new Texture2D(device, rough.Width, rough.Height);
        overview.SetData(rough.Bytes);
    }

    /// <summary>This part of the sheet has a better picture now.</summary>
    public event Action<RectangleF> Changed;

    public bool IsComplete => far.IsComplete && near.IsComplete;

    /// <summary>Half as many pixels each way and no near tiles, for weak machines. The tiles have to be asked for again.</summary>
    public void SetCoarse(bool isWanted)
    {
        if (isWanted != isCoarse)
        {
            isCoarse = isWanted;
            far.Dispose();
            far = new TileSet(device, pictures, EarthGrid.Far, isCoarse ? 1 : 0, CoarsestLevel);
        }
    }

    /// <summary>Begins to read every tile of this part of the sheet.</summary>
    public void Ask(RectangleF part) => far.Ask(Cut(part));

    public void Update(MapCamera camera)
    {
        var (view, side, isNear) = (camera.View, EarthGrid.Near.Side, IsNear(camera.Scale));
        near.Keep(isNear ? view.Grow(side, side) : default);
        if (isNear)
        {
            near.Ask(Cut(view));
        }

        // What is out of sight can wait until the view stands still.
        var (start, onlySeen) = (Stopwatch.GetTimestamp(), camera.IsMoving);
        while ((near.TakeOver(view, 0, false) ?? far.TakeOver(view, GetLevel(camera.Scale), onlySeen)) is { } part)
        {
            Changed?.Invoke(part);
            onlySeen = true;
            if (Stopwatch.GetElapsedTime(start) > Haste)
            {
                break;
            }
        }
    }

    /// <summary>Takes over at once all that has been read of what is in view.</summary>
    public void CompleteView(MapCamera camera)
    {
        while (far.TakeOver(camera.View, GetLevel(camera.Scale), true) is { } part)
        {
            Changed?.Invoke(part);
        }
    }

    public void Draw(SpriteBatch batch, MapSight sight)
    {
        var view = sight.View;
        batch.Begin(SpriteSortMode.Deferred, BlendState.Opaque, SamplerState.LinearClamp, null, null, null, sight.Transform);
        if (!sheet.Contains(view))
        {
            // Beyond the sheet lies open sea: it shows only beside panels that cover it, or on the whole plane.
            batch.Draw(sea, new Vector2(view.X, view.Y), null, Color.White, 0f, Vector2.Zero, new Vector2(view.Width, view.Height), SpriteEffects.None, 0f);
        }

        var isNear = IsNear(sight.Scale);
        foreach (var piece in TileSet.FindSquares(Cut(view), (isNear ? near : far).PieceSide))
        {
            if (!(isNear && near.Draw(batch, piece, 0)) && !far.Draw(batch, piece, GetLevel(sight.Scale)))
            {
                var detail = overview.Width / sheet.Width;
                batch.Draw(
                    overview, piece, new Rectangle((piece.Location.ToVector2() * detail).ToPoint(), (piece.Size.ToVector2() * detail).ToPoint()), Color.White);
            }
        }

        batch.End();
    }

    public void Dispose()
    {
        overview.Dispose();
        sea.Dispose();
        far.Dispose();
        near.Dispose();
    }

    /// <summary>The level whose pixels come nearest to the screen's, rather the finer one.</summary>
    private static int GetLevel(float scale) => (int)MathF.Floor(0.3f - MathF.Log2(scale));

    private bool IsNear(float scale) => !isCoarse && scale >= NearScale;

    private RectangleF Cut(RectangleF part) =>
        part with { Width = Math.Min(part.Right, sheet.Right) - part.X, Height = Math.Min(part.Bottom, sheet.Bottom) - part.Y };
}
