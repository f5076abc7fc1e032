using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game;

/// <summary>The provinces' colours, laid over the earth like water colour. A province that gets another one fades over.</summary>
public sealed class ProvinceFills : IDisposable
{
    private const float FadeSeconds = 0.35f;

    /// <summary>Darkens the paper by the colour, as far as its opacity says.</summary>
    private static readonly BlendState WaterColor = new()
    {
        ColorSourceBlend = Blend.DestinationColor,
        ColorDestinationBlend = Blend.InverseSourceAlpha,
        AlphaSourceBlend = Blend.Zero,
        AlphaDestinationBlend = Blend.One,
    };

    private readonly GraphicsDevice device;
    private readonly BasicEffect effect;
    private readonly VertexBuffer corners;
    private readonly IndexBuffer indexes;
    private readonly VertexPositionColorTexture[] vertices;
    private readonly Area[] areas;

    public ProvinceFills(GraphicsDevice device, MapShapes shapes)
    {
        this.device = device;
        effect = new BasicEffect(device) { TextureEnabled = true, VertexColorEnabled = true };
        areas = new Area[shapes.Fills.Length];
        var allIndexes = new List<int>();
        var allCorners = new List<VertexPositionColorTexture>();
        for (var id = 1; id < shapes.Fills.Length; id++)
        {
            var fill = shapes.Fills[id];
            areas[id] = new Area
            {
                FirstCorner = allCorners.Count,
                CornerCount = fill.Corners.Length,
                FirstIndex = allIndexes.Count,
                IndexCount = fill.Indexes.Length,
                Bounds = new RectangleF(fill.Corners.Min(corner => corner.X), fill.Corners.Min(corner => corner.Y),
                    fill.Corners.Max(corner => corner.X) - fill.Corners.Min(corner => corner.X), fill.Corners.Max(corner => corner.Y) - fill.Corners.Min(corner => corner.Y)),
            };
            allIndexes.AddRange(fill.Indexes.Select(index => index + allCorners.Count));
            allCorners.AddRange(fill.Corners.Select(corner => new VertexPositionColorTexture(new Vector3(corner.X, corner.Y, 0f), Color.Transparent, Vector2.Zero)));
        }

        vertices = allCorners.ToArray();
        corners = new VertexBuffer(device, VertexPositionColorTexture.VertexDeclaration, vertices.Length, BufferUsage.WriteOnly);
        indexes = new IndexBuffer(device, IndexElementSize.ThirtyTwoBits, allIndexes.Count, BufferUsage.WriteOnly);
        indexes.SetData(allIndexes.ToArray());
        corners.SetData(vertices);
    }

    public RectangleF GetBounds(int provinceId) => areas[provinceId].Bounds;

    public void SetColor(int provinceId, Rgba color, bool atOnce)
    {
        var area = areas[provinceId];
        area.From = atOnce ? ToWash(color) : area.Shown;
        area.To = ToWash(color);
        area.Fade = atOnce ? 1f : 0f;
        area.IsFading = true;
    }

    /// <summary>Lays the picture of the wash's strength over this part of the sheet.</summary>
    public void PlaceWash(Territories grid)
    {
        for (var i = 0; i < vertices.Length; i++)
        {
            vertices[i].TextureCoordinate = new Vector2(
                (vertices[i].Position.X - grid.Left) / (grid.Columns * Territories.CellSize),
                (vertices[i].Position.Y - grid.Top) / (grid.Rows * Territories.CellSize));
        }

        corners.SetData(vertices);
    }

    public void Update(float seconds)
    {
        foreach (var area in areas)
        {
            if (area is { IsFading: true })
            {
                area.Fade = Math.Min(1f, area.Fade + (seconds / FadeSeconds));
                area.Shown = Vector4.Lerp(area.From, area.To, area.Fade);
                area.IsFading = area.Fade < 1f;
                var color = new Color(area.Shown);
                for (var i = area.FirstCorner; i < area.FirstCorner + area.CornerCount; i++)
                {
                    vertices[i].Color = color;
                }

                var size = VertexPositionColorTexture.VertexDeclaration.VertexStride;
                corners.SetData(area.FirstCorner * size, vertices, area.FirstCorner, area.CornerCount, size);
            }
        }
    }

    public void Draw(MapCamera camera, Texture2D wash)
    {
        if (wash != null)
        {
            Prepare(camera, WaterColor);
            effect.Texture = wash;
            effect.TextureEnabled = true;
            effect.VertexColorEnabled = true;
            effect.DiffuseColor = Vector3.One;
            effect.Alpha = 1f;
            effect.CurrentTechnique.Passes[0].Apply();
            DrawVisible(camera.View);
        }
    }

    /// <summary>Lights up one province.</summary>
    public void DrawLight(MapCamera camera, int provinceId, float strength)
    {
        Prepare(camera, BlendState.AlphaBlend);
        effect.TextureEnabled = false;
        effect.VertexColorEnabled = false;
        effect.DiffuseColor = new Vector3(1f, 0.97f, 0.86f);
        effect.Alpha = strength;
        effect.CurrentTechnique.Passes[0].Apply();
        device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, areas[provinceId].FirstIndex, areas[provinceId].IndexCount / 3);
    }

    public void Dispose()
    {
        effect.Dispose();
        corners.Dispose();
        indexes.Dispose();
    }

    /// <summary>Any colour that the game gives becomes a clear, light one that lets the relief through.</summary>
    private static Vector4 ToWash(Rgba color)
    {
        var tone = new Vector3(color.R, color.G, color.B);
        var grey = Vector3.Dot(tone, new Vector3(0.3f, 0.59f, 0.11f));
        tone = Vector3.Lerp(new Vector3(grey), tone, 0.72f);
        var light = Math.Max(tone.X, Math.Max(tone.Y, tone.Z));
        tone = light > 0.05f ? tone / light * MathHelper.Lerp(0.72f, 0.95f, light) : new Vector3(0.5f);
        tone = Vector3.Lerp(tone, new Vector3(0.93f, 0.86f, 0.74f), 0.16f);
        return new Vector4(tone * color.A, color.A);
    }

    private void Prepare(MapCamera camera, BlendState blend)
    {
        effect.World = camera.GetTransform();
        effect.Projection = Matrix.CreateOrthographicOffCenter(0f, device.Viewport.Width, device.Viewport.Height, 0f, 0f, -1f);
        device.BlendState = blend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.SetVertexBuffer(corners);
        device.Indices = indexes;
    }

    /// <summary>Draws the provinces in view, neighbours in the list together.</summary>
    private void DrawVisible(RectangleF view)
    {
        for (var id = 1; id < areas.Length; id++)
        {
            if (!view.Intersects(areas[id].Bounds))
            {
                continue;
            }

            var first = areas[id].FirstIndex;
            while (id + 1 < areas.Length && view.Intersects(areas[id + 1].Bounds))
            {
                id++;
            }

            device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, first, (areas[id].FirstIndex + areas[id].IndexCount - first) / 3);
        }
    }

    private sealed class Area
    {
        public int FirstCorner;
        public int CornerCount;
        public int FirstIndex;
        public int IndexCount;
        public RectangleF Bounds;
        public Vector4 From;
        public Vector4 To;
        public Vector4 Shown;
        public float Fade;
        public bool IsFading;
    }
}
