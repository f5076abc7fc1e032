using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game;

/// <summary>
/// Coasts and borders as ink lines that keep their breadth on the screen: dark between kingdoms, thin between
/// provinces. They are laid out anew when the view has changed enough for it to show.
/// </summary>
public sealed class BorderLines : IDisposable
{
    private const int ProfileSize = 64;

    private static readonly Pen Coast = new(1.25f, new Color(70, 54, 42), 0.9f);
    private static readonly Pen Kingdom = new(2.3f, new Color(74, 40, 30), 0.92f);
    private static readonly Pen Province = new(1.15f, new Color(84, 56, 42), 0.62f);
    private static readonly Pen Chosen = new(2.8f, new Color(250, 226, 160), 0.95f);

    private readonly GraphicsDevice device;
    private readonly MapShapes shapes;
    private readonly BasicEffect effect;
    private readonly Texture2D profile;
    private readonly RectangleF[] bounds;
    private VertexPositionColorTexture[] vertices = new VertexPositionColorTexture[1 << 15];
    private int[] indexes = new int[1 << 16];
    private int vertexCount;
    private int indexCount;
    private DynamicVertexBuffer corners;
    private DynamicIndexBuffer order;
    private RectangleF laidOut;
    private float laidOutScale;
    private IReadOnlyList<int> owners = new int[256];
    private int chosen;
    private int kept;

    public BorderLines(GraphicsDevice device, MapShapes shapes)
    {
        this.device = device;
        this.shapes = shapes;
        effect = new BasicEffect(device) { TextureEnabled = true, VertexColorEnabled = true };
        profile = MakeProfile();
        bounds = shapes.Details[0].Lines.Select(line => RectangleF.Around(line.Points)).ToArray();
    }

    /// <summary>Takes over who owns which province now: the country's index by province id, -1 for none.</summary>
    public void SetOwners(IReadOnlyList<int> newOwners)
    {
        owners = newOwners;
        laidOutScale = 0f;
    }

    /// <summary>Draws a light line round one province; 0 for none.</summary>
    public void Choose(int provinceId)
    {
        if (chosen != provinceId)
        {
            chosen = provinceId;
            laidOutScale = 0f;
        }
    }

    /// <summary>Draws the same line round a second province, which stays while others are chosen; 0 for none.</summary>
    public void Keep(int provinceId)
    {
        if (kept != provinceId)
        {
            kept = provinceId;
            laidOutScale = 0f;
        }
    }

    public void Draw(MapCamera camera)
    {
        var view = camera.View;
        if (Math.Abs((laidOutScale / camera.Scale) - 1f) > 0.04f || !laidOut.Contains(view))
        {
            LayOut(view.Grow(view.Width * 0.3f, view.Height * 0.3f), camera);
        }

        if (indexCount == 0)
        {
            return;
        }

        effect.World = camera.GetTransform();
        effect.Projection = Matrix.CreateOrthographicOffCenter(0f, device.Viewport.Width, device.Viewport.Height, 0f, 0f, -1f);
        effect.Texture = profile;
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.SetVertexBuffer(corners);
        device.Indices = order;
        effect.CurrentTechnique.Passes[0].Apply();
        device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, 0, indexCount / 3);
    }

    public void Dispose()
    {
        effect.Dispose();
        profile.Dispose();
        corners?.Dispose();
        order?.Dispose();
    }

    /// <summary>Across a line its ink is full in the middle and ends softly; each row is for another breadth.</summary>
    private Texture2D MakeProfile()
    {
        var pixels = new Color[ProfileSize * ProfileSize];
        for (var row = 0; row < ProfileSize; row++)
        {
            var halfWidth = (row + 0.5f) / ProfileSize * 8f;
            for (var column = 0; column < ProfileSize; column++)
            {
                var fromMiddle = Math.Abs(((column + 0.5f) / ProfileSize) - 0.5f) * 2f * (halfWidth + 1f);
                pixels[(row * ProfileSize) + column] = Color.White * Math.Clamp(halfWidth + 0.5f - fromMiddle, 0f, 1f);
            }
        }

        var texture = new Texture2D(device, ProfileSize, ProfileSize);
        texture.SetData(pixels);
        return texture;
    }

    private void LayOut(RectangleF part, MapCamera camera)
    {
        var lines = shapes.Details[camera.Detail].Lines;
        (laidOut, laidOutScale, vertexCount, indexCount) = (part, camera.Scale, 0, 0);
        foreach (var kind in new[] { Province, Coast, Kingdom, Chosen })
        {
            for (var i = 0; i < lines.Length; i++)
            {
                var line = lines[i];
                if (part.Intersects(bounds[i]) && (kind == Chosen ? IsAround(line, chosen) || IsAround(line, kept) : ChoosePen(line) == kind))
                {
                    AddLine(line.Points, kind, camera.Scale);
                }
            }
        }

        if (corners == null || corners.VertexCount < vertices.Length || order.IndexCount < indexes.Length)
        {
            corners?.Dispose();
            order?.Dispose();
            corners = new DynamicVertexBuffer(device, VertexPositionColorTexture.VertexDeclaration, vertices.Length, BufferUsage.WriteOnly);
            order = new DynamicIndexBuffer(device, IndexElementSize.ThirtyTwoBits, indexes.Length, BufferUsage.WriteOnly);
        }

        if (indexCount > 0)
        {
            corners.SetData(vertices, 0, vertexCount, SetDataOptions.Discard);
            order.SetData(indexes, 0, indexCount, SetDataOptions.Discard);
        }
    }

    private static bool IsAround(MapShapes.Line line, int province) => province != 0 && (line.Left == province || line.Right == province);

    private Pen ChoosePen(MapShapes.Line line)
    {
        if (line.Left == 0 || line.Right == 0)
        {
            return Coast;
        }

        var (left, right) = (owners[line.Left], owners[line.Right]);
        return left != right ? Kingdom : left >= 0 ? Province : null;
    }

    private void AddLine((float X, float Y)[] points, Pen pen, float scale)
    {
        while (vertexCount + (points.Length * 2) > vertices.Length)
        {
            Array.Resize(ref vertices, vertices.Length * 2);
        }

        while (indexCount + (points.Length * 6) > indexes.Length)
        {
            Array.Resize(ref indexes, indexes.Length * 2);
        }

        // From afar lines are thinner, and points closer than a pixel or so cannot be told apart.
        var halfWidth = pen.Width / 2f * Math.Clamp(0.62f + (0.55f * scale), 0.7f, 1.35f);
        var ink = pen.Ink * pen.Opacity;
        var reach = (halfWidth + 1f) / scale;
        var row = halfWidth / 8f;
        var shortest = 1.3f / scale;
        var last = points.Length - 1;
        var before = new Vector2(points[0].X, points[0].Y);
        var here = before;
        var first = vertexCount;
        for (var i = 0; i <= last;)
        {
            var next = i + 1;
            while (next < last && Math.Abs(points[next].X - here.X) + Math.Abs(points[next].Y - here.Y) < shortest)
            {
                next++;
            }

            var after = next <= last ? new Vector2(points[next].X, points[next].Y) : here;
            var along = Normalize(here - before) + Normalize(after - here);
            var side = Normalize(new Vector2(-along.Y, along.X)) * reach;
            vertices[vertexCount++] = new VertexPositionColorTexture(new Vector3(here + side, 0f), ink, new Vector2(0f, row));
            vertices[vertexCount++] = new VertexPositionColorTexture(new Vector3(here - side, 0f), ink, new Vector2(1f, row));
            if (vertexCount - first > 2)
            {
                var corner = vertexCount - 4;
                indexes[indexCount++] = corner;
                indexes[indexCount++] = corner + 1;
                indexes[indexCount++] = corner + 2;
                indexes[indexCount++] = corner + 2;
                indexes[indexCount++] = corner + 1;
                indexes[indexCount++] = corner + 3;
            }

            (before, here, i) = (here, after, next);
        }
    }

    private static Vector2 Normalize(Vector2 vector)
    {
        var length = vector.Length();
        return length < 1e-6f ? Vector2.Zero : vector / length;
    }

    private sealed record Pen(float Width, Color Ink, float Opacity);
}
