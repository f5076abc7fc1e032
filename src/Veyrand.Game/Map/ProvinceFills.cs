/*
 * Keeps one Wash per province and one mesh per level of detail, both indexed by province id.
 * SetColor merely notes the target; Update moves the fade on, writes the blended colour into the
 * meshes of all details and uploads them, so a new colour shows only after the next Update. Draw
 * then multiplies the mesh for the current detail onto what is already there, its strength varied
 * by a texture that PlaceWash has positioned. Draw and DrawLight share one effect, so each sets
 * every switch that the other changes.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

/// <summary>The provinces' colours, laid over the earth like water colour. A province that gets another one fades over.</summary>
public sealed class ProvinceFills : IDisposable
{
    private const float FadeSeconds = 0.35f;

    /// <summary>Darkens the paper by the colour, as far as its opacity says.</summary>
    private readonly BlendState waterColor = new()
    {
        ColorSourceBlend = Blend.DestinationColor,
        ColorDestinationBlend = Blend.InverseSourceAlpha,
        AlphaSourceBlend = Blend.Zero,
        AlphaDestinationBlend = Blend.One,
    };

    private readonly GraphicsDevice device;
    private readonly BasicEffect effect;
    private readonly FillMesh[] meshes;
    private readonly Wash[] washes;
    /// <summary>
    /// True while at least one wash has a change to apply; it lets Update return at once on quiet
    /// frames.
    /// </summary>
    private bool isFading;

    public ProvinceFills(GraphicsDevice device, MapShapes shapes)
    {
        this.device = device;
        effect = new BasicEffect(device);
        meshes = shapes.Details.Select(detail => new FillMesh(device, detail.Fills)).ToArray();
        // A new wash is all zeros, which leaves the paper unchanged under the blend, so a first
        // colour fades in from nothing.
        washes = meshes[0].Bounds.Select(_ => new Wash()).ToArray();
    }

    /// <summary>The colour within this part of the sheet has changed.</summary>
    public event Action<RectangleF> Changed;

    /// <summary>What a colour looks like once it is laid on the map.</summary>
    public static Rgba GetWashColor(Rgba color)
    {
        // Full opacity makes the multiplication by alpha in ToWash harmless, which leaves the
        // plain tone.
        var wash = ToWash(color with { A = 1f });
        return new Rgba(wash.X, wash.Y, wash.Z);
    }

    public RectangleF GetBounds(int provinceId) => meshes[0].Bounds[provinceId];

    public void SetColor(int provinceId, Rgba color, bool atOnce)
    {
        var wash = washes[provinceId];
        wash.To = ToWash(color);
        // A fade that is interrupted starts again from the colour now shown, so nothing jumps.
        wash.From = atOnce ? wash.To : wash.Shown;
        wash.Fade = atOnce ? 1f : 0f;
        // Set even for an immediate change: Fade is already 1, and the next Update needs one pass
        // to carry the colour to the meshes.
        wash.IsFading = isFading = true;
    }

    /// <summary>Lays the picture of the wash's strength over this part of the sheet.</summary>
    public void PlaceWash(Territories grid)
    {
        foreach (var mesh in meshes)
        {
            mesh.PlaceTexture(grid.Left, grid.Top, grid.Columns * Territories.CellSize, grid.Rows * Territories.CellSize);
        }
    }

    public void Update(float seconds)
    {
        if (!isFading)
        {
            return;
        }

        isFading = false;
        // Id 0 is no province and is passed over.
        for (var id = 1; id < washes.Length; id++)
        {
            var wash = washes[id];
            if (wash.IsFading)
            {
                wash.Fade = Math.Min(1f, wash.Fade + (seconds / FadeSeconds));
                wash.Shown = Vector4.Lerp(wash.From, wash.To, wash.Fade);
                wash.IsFading = wash.Fade < 1f;
                isFading |= wash.IsFading;
                foreach (var mesh in meshes)
                {
                    mesh.SetColor(id, new Color(wash.Shown));
                }

                // Raised for each fading province at each step, before the meshes are uploaded
                // below.
                Changed?.Invoke(GetBounds(id));
            }
        }

        foreach (var mesh in meshes)
        {
            mesh.Upload();
        }
    }

    public void Draw(MapSight sight, Texture2D strength)
    {
        if (strength != null)
        {
            Prepare(sight, waterColor);
            effect.Texture = strength;
            effect.TextureEnabled = true;
            effect.VertexColorEnabled = true;
            effect.DiffuseColor = Vector3.One;
            effect.Alpha = 1f;
            effect.CurrentTechnique.Passes[0].Apply();
            meshes[sight.Detail].Draw(sight.View);
        }
    }

    /// <summary>Lights up one province.</summary>
    public void DrawLight(MapSight sight, int provinceId, float strength)
    {
        Prepare(sight, BlendState.AlphaBlend);
        effect.TextureEnabled = false;
        effect.VertexColorEnabled = false;
        effect.DiffuseColor = new Vector3(1f, 0.97f, 0.86f);
        effect.Alpha = strength;
        effect.CurrentTechnique.Passes[0].Apply();
        meshes[sight.Detail].Draw(provinceId, provinceId);
    }

    public void Dispose()
    {
        effect.Dispose();
        waterColor.Dispose();
        foreach (var mesh in meshes)
        {
            mesh.Dispose();
        }
    }

    /// <summary>Any colour that the game gives becomes a light one that lets the relief through.</summary>
    private static Vector4 ToWash(Rgba color)
    {
        var tone = new Vector3(color.R, color.G, color.B);
        var grey = Vector3.Dot(tone, new Vector3(0.3f, 0.59f, 0.11f));
        tone = Vector3.Lerp(new Vector3(grey), tone, 0.9f);
        var light = Math.Max(tone.X, Math.Max(tone.Y, tone.Z));
        // Dividing by the strongest part makes it 1, then it is set between 0.66 and 0.95: a
        // strongest part of 0.2 ends at 0.718. Near black the division would blow up tiny
        // differences, so a flat grey is used.
        tone = light > 0.05f ? tone / light * MathHelper.Lerp(0.66f, 0.95f, light) : new Vector3(0.5f);
        tone = Vector3.Lerp(tone, new Vector3(0.95f, 0.9f, 0.8f), 0.1f);
        // The blend gives paper * (colour + 1 - alpha), so the colour must already be multiplied
        // by alpha: tone 0.6 at alpha 0.5 leaves 0.8 of the paper.
        return new Vector4(tone * color.A, color.A);
    }

    /// <summary>
    /// Call it before Apply, which sends the effect's values to the device. The device states are
    /// not put back afterwards.
    /// </summary>
    private void Prepare(MapSight sight, BlendState blend)
    {
        effect.World = sight.Transform;
        effect.Projection = sight.Projection;
        device.BlendState = blend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        device.SamplerStates[0] = SamplerState.LinearClamp;
    }

    private sealed class Wash
    {
        public Vector4 From;
        public Vector4 To;
        public Vector4 Shown;
        public float Fade;
        public bool IsFading;
    }
}
