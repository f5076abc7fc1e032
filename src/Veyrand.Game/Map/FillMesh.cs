/*
 * Packs the corners and indexes of all provinces into one vertex buffer and one index buffer, in
 * order of id, so that provinces with consecutive ids can share a draw call. Colours and texture
 * coordinates change first in an array in memory, while a span records which corners differ;
 * Upload then copies that span to the vertex buffer. The constructor fills only the index buffer,
 * so the corners must be uploaded before the first draw, as PlaceTexture does for all of them. A
 * colour set by SetColor is not seen until Upload runs.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

/// <summary>The triangles of all provinces at one level of detail, with a colour for each province.</summary>
public sealed class FillMesh : IDisposable
{
    private static readonly int Stride = VertexPositionColorTexture.VertexDeclaration.VertexStride;

    private readonly GraphicsDevice device;
    private readonly VertexBuffer corners;
    private readonly IndexBuffer indexes;
    /// <summary>
    /// Kept because the write-only buffer cannot be read back: a new colour is sent together with
    /// the corner's position and texture coordinate.
    /// </summary>
    private readonly VertexPositionColorTexture[] vertices;
    /// <summary>
    /// Province id owns the corners from firstCorner[id] up to, but not including, firstCorner[id +
    /// 1]. With 4 and 3 corners for ids 1 and 2 the array is 0, 0, 4, 7.
    /// </summary>
    private readonly int[] firstCorner;
    private readonly int[] firstIndex;
    private int changedFrom = int.MaxValue;
    private int changedTo;

    public FillMesh(GraphicsDevice device, MapShapes.Fill[] fills)
    {
        this.device = device;
        Bounds = new RectangleF[fills.Length];
        firstCorner = new int[fills.Length + 1];
        firstIndex = new int[fills.Length + 1];
        for (var id = 1; id < fills.Length; id++)
        {
            firstCorner[id + 1] = firstCorner[id] + fills[id].Corners.Length;
            firstIndex[id + 1] = firstIndex[id] + fills[id].Indexes.Length;
            Bounds[id] = RectangleF.Around(fills[id].Corners);
        }

        vertices = fills.Skip(1).SelectMany(fill => fill.Corners)
            .Select(corner => new VertexPositionColorTexture(new Vector3(corner.X, corner.Y, 0f), Color.Transparent, Vector2.Zero)).ToArray();
        corners = new VertexBuffer(device, VertexPositionColorTexture.VertexDeclaration, vertices.Length, BufferUsage.WriteOnly);
        indexes = new IndexBuffer(device, IndexElementSize.ThirtyTwoBits, firstIndex[^1], BufferUsage.WriteOnly);
        // Each fill counts its indexes from its own first corner, so they are shifted to its place
        // in the shared buffer. Entry 0 may be null; it has no share in the sums above.
        indexes.SetData(fills.SelectMany((fill, id) => fill == null ? [] : fill.Indexes.Select(index => index + firstCorner[id])).ToArray());
    }

    /// <summary>By province id, on the sheet.</summary>
    public RectangleF[] Bounds { get; }

    public void PlaceTexture(float left, float top, float width, float height)
    {
        for (var i = 0; i < vertices.Length; i++)
        {
            vertices[i].TextureCoordinate = new Vector2((vertices[i].Position.X - left) / width, (vertices[i].Position.Y - top) / height);
        }

        (changedFrom, changedTo) = (0, vertices.Length);
        Upload();
    }

    public void SetColor(int provinceId, Color color)
    {
        for (var i = firstCorner[provinceId]; i < firstCorner[provinceId + 1]; i++)
        {
            vertices[i].Color = color;
        }

        // One span covers all changes, so colouring ids 2 and 90 also sends the corners between
        // them.
        changedFrom = Math.Min(changedFrom, firstCorner[provinceId]);
        changedTo = Math.Max(changedTo, firstCorner[provinceId + 1]);
    }

    /// <summary>Hands what has changed to the graphics card.</summary>
    public void Upload()
    {
        if (changedFrom < changedTo)
        {
            // The offset into the buffer is in bytes, but the start in the array and the count are
            // in corners.
            corners.SetData(changedFrom * Stride, vertices, changedFrom, changedTo - changedFrom, Stride);
            (changedFrom, changedTo) = (int.MaxValue, 0);
        }
    }

    /// <summary>Draws the provinces in view, those that follow one another in one go.</summary>
    public void Draw(RectangleF view)
    {
        for (var id = 1; id < Bounds.Length; id++)
        {
            if (view.Intersects(Bounds[id]))
            {
                var first = id;
                // With 3, 4 and 5 in view and 6 outside, this makes a single Draw(3, 5).
                while (id + 1 < Bounds.Length && view.Intersects(Bounds[id + 1]))
                {
                    id++;
                }

                Draw(first, id);
            }
        }
    }

    public void Draw(int firstProvince, int lastProvince)
    {
        device.SetVertexBuffer(corners);
        device.Indices = indexes;
        device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, firstIndex[firstProvince], (firstIndex[lastProvince + 1] - firstIndex[firstProvince]) / 3);
    }

    public void Dispose()
    {
        corners.Dispose();
        indexes.Dispose();
    }
}
