using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game;

/// <summary>Keeps the drawn map as one picture while nothing on it moves, which is most of the time.</summary>
public sealed class StillPicture(GraphicsDevice device) : IDisposable
{
    private RenderTarget2D picture;
    private object shownState;
    private Rectangle shownArea;
    private bool isFresh;

    /// <summary>
    /// Tells what the map looks like now. Once that has been the same for two frames it is drawn into the picture.
    /// </summary>
    public void Update(bool hasNews, object state, Action draw)
    {
        if (hasNews || !state.Equals(shownState))
        {
            shownState = state;
            isFresh = false;
            return;
        }

        if (isFresh || shownArea.Width <= 0 || shownArea.Height <= 0)
        {
            return;
        }

        // The map draws in window coordinates, so the picture is as large as the window.
        var (width, height) = (shownArea.Right, shownArea.Bottom);
        if (picture == null || picture.Width != width || picture.Height != height)
        {
            picture?.Dispose();
            picture = new RenderTarget2D(device, width, height);
        }

        device.SetRenderTarget(picture);
        draw();
        device.SetRenderTarget(null);
        isFresh = true;
    }

    /// <summary>False when the map has to be drawn in full.</summary>
    public bool Draw(SpriteBatch batch, Rectangle area)
    {
        if (!isFresh || area != shownArea)
        {
            (shownArea, isFresh) = (area, false);
            return false;
        }

        batch.Begin(SpriteSortMode.Deferred, BlendState.Opaque, SamplerState.PointClamp);
        batch.Draw(picture, area, area, Color.White);
        batch.End();
        return true;
    }

    public void Dispose() => picture?.Dispose();
}
