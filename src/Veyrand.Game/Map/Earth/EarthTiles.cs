using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game;

/// <summary>The painted earth. Its tiles appear over a rough picture of the whole, and finer ones over them when one comes near.</summary>
public sealed class EarthTiles : IDisposable
{
    /// <summary>From this scale on the near tiles are shown.</summary>
    private const float NearScale = 1.3f;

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
        far = new TileSet(device, pictures, EarthGrid.Far, false);
        near = new TileSet(device, pictures, EarthGrid.Near, false);
        sea = new Texture2D(device, 1, 1);
        sea.SetData([new Color(178, 199, 194)]);
        using var rough = pictures.GetOverview();
        overview = MipLevel.MakeTexture(device, MipLevel.MakeChain(rough.Width, rough.Height, rough.Bytes));
    }

    /// <summary>One level of detail at a time: mixing two costs a machine without a graphics card twice as much.</summary>
    public SamplerState Sampler { get; } = new()
    {
        Filter = TextureFilter.LinearMipPoint,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
        MipMapLevelOfDetailBias = -0.2f,
    };

    public bool IsComplete => far.IsComplete && near.IsComplete;

    /// <summary>Half as many pixels each way and no near tiles, for weak machines. The tiles have to be asked for again.</summary>
    public void SetCoarse(bool isWanted)
    {
        if (isWanted != isCoarse)
        {
            isCoarse = isWanted;
            far.Dispose();
            far = new TileSet(device, pictures, EarthGrid.Far, isCoarse);
        }
    }

    /// <summary>Begins to read every tile of this part of the sheet.</summary>
    public void Ask(RectangleF part) => far.Ask(Cut(part));

    /// <summary>True when a tile has arrived.</summary>
    public bool Update(MapCamera camera)
    {
        var side = EarthGrid.Near.Side;
        near.Keep(IsNear(camera) ? camera.View.Grow(side, side) : default);
        if (IsNear(camera))
        {
            near.Ask(Cut(camera.View));
        }

        return far.Update() || near.Update();
    }

    public void Draw(SpriteBatch batch, MapCamera camera)
    {
        var view = camera.View;
        batch.Begin(SpriteSortMode.Deferred, BlendState.Opaque, Sampler, null, null, null, camera.GetTransform());
        if (!sheet.Contains(view))
        {
            // Beyond the sheet lies open sea: it shows only beside panels that cover it, or on the whole plane.
            batch.Draw(sea, new Vector2(view.X, view.Y), null, Color.White, 0f, Vector2.Zero, new Vector2(view.Width, view.Height), SpriteEffects.None, 0f);
        }

        var finest = IsNear(camera) ? near : far;
        foreach (var piece in finest.Find(Cut(view)).Select(finest.PlaceOf))
        {
            if (!finest.Draw(batch, piece) && !far.Draw(batch, piece))
            {
                var detail = overview.Width / sheet.Width;
                batch.Draw(overview, piece, new Rectangle((piece.Location.ToVector2() * detail).ToPoint(), (piece.Size.ToVector2() * detail).ToPoint()), Color.White);
            }
        }

        batch.End();
    }

    public void Dispose()
    {
        Sampler.Dispose();
        overview.Dispose();
        sea.Dispose();
        far.Dispose();
        near.Dispose();
    }

    private bool IsNear(MapCamera camera) => !isCoarse && camera.Scale >= NearScale;

    private RectangleF Cut(RectangleF part) =>
        part with { Width = Math.Min(part.Right, sheet.Right) - part.X, Height = Math.Min(part.Bottom, sheet.Bottom) - part.Y };
}
