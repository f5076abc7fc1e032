using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Veyrand.Game.UI;

namespace Veyrand.Game.Map;

public sealed partial class MapView
{
    private const int TableTile = 256;
    private const int TableShadow = 14;

    /// <summary>Beside an open panel the map can be drawn to the right; the table on which it lies comes to light then.</summary>
    private void DrawTable()
    {
        var edge = (int)Camera.ToScreen(new Vector2(Camera.Limits.X, 0f)).X;
        var wood = edge <= 0 ? null : UiResources.Art.Get("theme/wood", TableTile, TableTile)?.Texture;
        if (wood == null)
        {
            return;
        }

        var high = batch.GraphicsDevice.Viewport.Height;
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearWrap);
        batch.Draw(wood, Vector2.Zero, new Rectangle(TableTile - (edge % TableTile), 0, edge, high), Color.White);
        for (var step = 0; step < TableShadow; step++)
        {
            batch.Draw(UiDraw.White, new Rectangle(edge - TableShadow + step, 0, 1, high), Color.Black * (0.6f * step / TableShadow));
        }

        batch.End();
    }
}
