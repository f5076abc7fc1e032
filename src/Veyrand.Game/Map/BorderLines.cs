/*
 * Turns lines into flat ribbons of textured triangles and draws them in a single call. Each Draw
 * refills the shared vertex and index buffers: LayOut picks the lines near the view, pen by pen,
 * AddLine makes quads of them, and the filled part goes to the device. The texture from
 * MakeProfile gives the ribbons their soft edges, so AddLine and MakeProfile must agree on what a
 * row and the outer margin mean.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

/// <summary>
/// Coasts and borders as ink lines that keep their breadth on the screen: dark between kingdoms, thin between
/// provinces. They are laid out for each piece of the map that is drawn.
/// </summary>
public sealed class BorderLines : IDisposable
{
    /// <summary>No ink lies farther from its line, in pixels of a usual window.</summary>
    public const float Reach = 4f;

    private const int ProfileSize = 64;

    private static readonly Pen Coast = new(1.25f, new Color(70, 54, 42), 0.9f);
    private static readonly Pen Kingdom = new(2.3f, new Color(74, 40, 30), 0.92f);
    private static readonly Pen Province = new(1.15f, new Color(84, 56, 42), 0.62f);
    private static readonly Pen Chosen = new(2.8f, new Color(250, 226, 160), 0.95f);
    /// <summary>
    /// Pens are laid out in this order and there is no depth test, so later ones cover earlier ones
    /// and the chosen outline lies on top.
    /// </summary>
    private static readonly Pen[] Pens = [Province, Coast, Kingdom, Chosen];

    private readonly GraphicsDevice device;
    private readonly MapShapes shapes;
    private readonly BasicEffect effect;
    private readonly Texture2D profile;
    /// <summary>
    /// Boxes are taken from the first detail but looked up by index for whichever detail is drawn,
    /// so a line must keep its index in all of them.
    /// </summary>
    private readonly RectangleF[] bounds;
    private VertexPositionColorTexture[] vertices = new VertexPositionColorTexture[1 << 15];
    private int[] indexes = new int[1 << 16];
    private int vertexCount;
    private int indexCount;
    private IReadOnlyList<int> owners = new int[256];

    public BorderLines(GraphicsDevice device, MapShapes shapes)
    {
        this.device = device;
        this.shapes = shapes;
        effect = new BasicEffect(device) { TextureEnabled = true, VertexColorEnabled = true };
        profile = MakeProfile();
        bounds = shapes.Details[0].Lines.Select(line => RectangleF.Around(line.Points)).ToArray();
    }

    /// <summary>The ids of two provinces that have a light line round them; 0 for none.</summary>
    public (int First, int Second) Outlined { get; set; }

    /// <summary>Takes over who owns which province now: the country's index by province id, -1 for none.</summary>
    public void SetOwners(IReadOnlyList<int> newOwners) => owners = newOwners;

    public void Draw(MapSight sight)
    {
        LayOut(sight);
        // The draw call needs at least one triangle.
        if (indexCount == 0)
        {
            return;
        }

        effect.World = sight.Transform;
        effect.Projection = sight.Projection;
        effect.Texture = profile;
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        effect.CurrentTechnique.Passes[0].Apply();
        device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, vertices, 0, vertexCount, indexes, 0, indexCount / 3);
    }

    public void Dispose()
    {
        effect.Dispose();
        profile.Dispose();
    }

    /// <summary>Across a line its ink is full in the middle and ends softly; each row is for another breadth.</summary>
    private Texture2D MakeProfile()
    {
        var pixels = new Color[ProfileSize * ProfileSize];
        for (var row = 0; row < ProfileSize; row++)
        {
            // Row r stands for a half width of (r + 0.5) / 8 screen pixels, from 0.06 to 7.94;
            // AddLine finds its row by dividing by the same 8.
            var halfWidth = (row + 0.5f) / ProfileSize * 8f;
            for (var column = 0; column < ProfileSize; column++)
            {
                // The texture spans one pixel more than the half width on each side, as the ribbon
                // does. Ink is full up to half a pixel inside the edge and gone half a pixel
                // outside it.
                var fromMiddle = Math.Abs(((column + 0.5f) / ProfileSize) - 0.5f) * 2f * (halfWidth + 1f);
                pixels[(row * ProfileSize) + column] = Color.White * Math.Clamp(halfWidth + 0.5f - fromMiddle, 0f, 1f);
            }
        }

        var texture = new Texture2D(device, ProfileSize, ProfileSize);
        texture.SetData(pixels);
        return texture;
    }

    private void LayOut(MapSight sight)
    {
        var lines = shapes.Details[sight.Detail].Lines;
        // The margin is turned from screen into sheet pixels, so a line just outside the view
        // whose ink reaches into it is kept.
        var part = sight.View.Grow(Reach * sight.Magnification / sight.Scale, Reach * sight.Magnification / sight.Scale);
        (vertexCount, indexCount) = (0, 0);
        foreach (var pen in Pens)
        {
            for (var i = 0; i < lines.Length; i++)
            {
                var line = lines[i];
                // A line round a chosen province is added twice, with its usual pen and again with
                // the light one. Where ChoosePen gives null no pen matches, and nothing is drawn.
                if (part.Intersects(bounds[i]) && (pen == Chosen ? IsAround(line, Outlined.First) || IsAround(line, Outlined.Second) : ChoosePen(line) == pen))
                {
                    AddLine(line.Points, pen, sight, part);
                }
            }
        }
    }

    /// <summary>
    /// On a coast one side is 0, which also means no choice; without the first test an empty choice
    /// would light up the coasts.
    /// </summary>
    private static bool IsAround(MapShapes.Line line, int province) => province != 0 && (line.Left == province || line.Right == province);

    private Pen ChoosePen(MapShapes.Line line)
    {
        if (line.Left == 0 || line.Right == 0)
        {
            return Coast;
        }

        // Owners 3 and 3 give a province line, 3 and -1 a kingdom line, and -1 on both sides none.
        var (left, right) = (owners[line.Left], owners[line.Right]);
        return left != right ? Kingdom : left >= 0 ? Province : null;
    }

    private void AddLine((float X, float Y)[] points, Pen pen, MapSight sight, RectangleF part)
    {
        // A point adds at most two vertices and six indexes, so room made here for all points lets
        // the loop below write without checking.
        while (vertexCount + (points.Length * 2) > vertices.Length)
        {
            Array.Resize(ref vertices, vertices.Length * 2);
        }

        while (indexCount + (points.Length * 6) > indexes.Length)
        {
            Array.Resize(ref indexes, indexes.Length * 2);
        }

        // From afar lines are thinner, and points closer than a pixel or so cannot be told apart.
        var (scale, magnification) = (sight.Scale, sight.Magnification);
        // With scale equal to magnification the factor is 0.62 + 0.55 = 1.17; it stays between 0.7
        // and 1.35 however far one zooms.
        var halfWidth = pen.Width / 2f * magnification * Math.Clamp(0.62f + (0.55f * scale / magnification), 0.7f, 1.35f);
        var ink = pen.Ink;
        // Dividing by the scale undoes the zoom of the transform, so the breadth holds on the
        // screen.
        var reach = (halfWidth + 1f) / scale;
        var row = halfWidth / 8f;
        var shortest = 1.3f / scale;
        var last = points.Length - 1;
        var before = new Vector2(points[0].X, points[0].Y);
        var here = before;
        var isJoined = false;
        for (var i = 0; i <= last;)
        {
            var next = i + 1;
            // The last point is never skipped, so lines that meet at their ends still do so when
            // simplified.
            while (next < last && Math.Abs(points[next].X - here.X) + Math.Abs(points[next].Y - here.Y) < shortest)
            {
                next++;
            }

            var after = next <= last ? new Vector2(points[next].X, points[next].Y) : here;
            var goesOn = next <= last && Touches(part, here, after);
            // A point gets its pair of vertices if the stretch before or after it is drawn. After
            // a gap the ribbon thus starts anew with a pair of its own.
            if (isJoined || goesOn)
            {
                // At a corner the side follows the mean of both directions, so neighbouring quads
                // share an edge. At either end one direction is zero and the other decides alone.
                var along = Normalize(here - before) + Normalize(after - here);
                var side = Normalize(new Vector2(-along.Y, along.X)) * reach;
                vertices[vertexCount++] = new VertexPositionColorTexture(new Vector3(here + side, 0f), ink, new Vector2(0f, row));
                vertices[vertexCount++] = new VertexPositionColorTexture(new Vector3(here - side, 0f), ink, new Vector2(1f, row));
            }

            if (isJoined)
            {
                // The last four vertices are the pair of the point before and this one; isJoined
                // ensures that the earlier pair was written.
                var corner = vertexCount - 4;
                indexes[indexCount++] = corner;
                indexes[indexCount++] = corner + 1;
                indexes[indexCount++] = corner + 2;
                indexes[indexCount++] = corner + 2;
                indexes[indexCount++] = corner + 1;
                indexes[indexCount++] = corner + 3;
            }

            (before, here, i, isJoined) = (here, after, next, goesOn);
        }
    }

    /// <summary>
    /// Compares only the box round the stretch, so one that passes a corner closely may count as
    /// touching; that costs a spare quad, but no visible stretch is lost.
    /// </summary>
    private static bool Touches(RectangleF part, Vector2 from, Vector2 to) =>
        (from.X > part.X || to.X > part.X) && (from.X < part.Right || to.X < part.Right)
        && (from.Y > part.Y || to.Y > part.Y) && (from.Y < part.Bottom || to.Y < part.Bottom);

    private static Vector2 Normalize(Vector2 vector)
    {
        var length = vector.Length();
        return length < 1e-6f ? Vector2.Zero : vector / length;
    }

    private sealed class Pen(float width, Color ink, float opacity)
    {
        public readonly float Width = width;
        /// <summary>
        /// Multiplying scales the colour along with its alpha, as BlendState.AlphaBlend expects.
        /// </summary>
        public readonly Color Ink = ink * opacity;
    }
}
