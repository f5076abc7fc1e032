using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game;

/// <summary>The names on the map: kingdoms along their land, and the provinces' when one is near enough to read them.</summary>
public sealed class MapLettering : IDisposable
{
    private static readonly Color Ink = new(58, 38, 28);
    private static readonly Color Light = new(250, 240, 214);

    private readonly GraphicsDevice device;
    private readonly WorldMap map;
    private readonly LetterSheet letters;
    private readonly ProvinceNames provinceNames;
    private readonly BasicEffect effect;
    private readonly short[] indexes;
    private readonly VertexPositionColorTexture[] vertices = new VertexPositionColorTexture[1 << 14];
    private Task<List<KingdomNamePlacer.Letter>[]> work;
    private List<KingdomNamePlacer.Letter>[] names = [];

    public MapLettering(GraphicsDevice device, WorldMap map, string contentPath)
    {
        this.device = device;
        this.map = map;
        var font = Path.Combine(contentPath, "fonts", "IMFellEnglishSC.ttf");
        letters = new LetterSheet(device, FontFiles.FindSpares().Prepend(font));
        provinceNames = new ProvinceNames(device, map, font);
        effect = new BasicEffect(device) { TextureEnabled = true, VertexColorEnabled = true };
        indexes = Enumerable.Range(0, vertices.Length / 4)
            .SelectMany(letter => new[] { 0, 1, 2, 2, 1, 3 }.Select(corner => (short)((letter * 4) + corner))).ToArray();
    }

    /// <summary>Finds new places for the kingdoms' names, in the background.</summary>
    public void Place(Territories territories)
    {
        var texts = map.Countries.Select(country => (country.CustomLabel ?? country.Name).ToUpperInvariant()).ToList();
        letters.Include(texts);
        var placer = new KingdomNamePlacer(territories, letters.Advances.ToDictionary());
        work = Task.Run(() => placer.Place(texts));
    }

    public void Update()
    {
        if (work is { IsCompleted: true })
        {
            names = work.Result;
            work = null;
        }
    }

    public void Draw(MapCamera camera)
    {
        var count = 0;
        foreach (var isLight in new[] { true, false })
        {
            foreach (var name in names)
            {
                if (name.Count > 0)
                {
                    AddName(name, isLight, camera, ref count);
                }
            }
        }

        if (count > 0)
        {
            effect.World = camera.GetTransform();
            effect.Projection = Matrix.CreateOrthographicOffCenter(0f, device.Viewport.Width, device.Viewport.Height, 0f, 0f, -1f);
            effect.Texture = letters.Texture;
            device.BlendState = BlendState.AlphaBlend;
            device.DepthStencilState = DepthStencilState.None;
            device.RasterizerState = RasterizerState.CullNone;
            device.SamplerStates[0] = SamplerState.LinearClamp;
            effect.CurrentTechnique.Passes[0].Apply();
            device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, vertices, 0, count * 4, indexes, 0, count * 2);
        }

        provinceNames.Draw(camera);
    }

    public void Dispose()
    {
        letters.Dispose();
        provinceNames.Dispose();
        effect.Dispose();
    }

    private void AddName(List<KingdomNamePlacer.Letter> name, bool isLight, MapCamera camera, ref int count)
    {
        // Too small to read from afar, and only a breath of ink when one stands right before it.
        var height = name[0].Size * camera.Scale;
        var strength = MathHelper.SmoothStep(0f, 1f, (height - 7f) / 3f) * MathHelper.Lerp(0.86f, 0.3f, MathHelper.SmoothStep(0f, 1f, (height - 55f) / 70f));
        var color = (isLight ? Light * 0.55f : Ink) * strength;
        if (strength < 0.02f)
        {
            return;
        }

        foreach (var letter in name)
        {
            if (letter.Sign == ' ' || (count + 1) * 4 > vertices.Length)
            {
                continue;
            }

            var (source, size) = letters.Find(letter.Sign, isLight);
            var right = new Vector2(MathF.Cos(letter.Angle), MathF.Sin(letter.Angle)) * (letter.Size * size / 2f);
            var down = new Vector2(-right.Y, right.X);
            vertices[count * 4] = new VertexPositionColorTexture(new Vector3(letter.Place - right - down, 0f), color, new Vector2(source.X, source.Y));
            vertices[(count * 4) + 1] = new VertexPositionColorTexture(new Vector3(letter.Place + right - down, 0f), color, new Vector2(source.Right, source.Y));
            vertices[(count * 4) + 2] = new VertexPositionColorTexture(new Vector3(letter.Place - right + down, 0f), color, new Vector2(source.X, source.Bottom));
            vertices[(count * 4) + 3] = new VertexPositionColorTexture(new Vector3(letter.Place + right + down, 0f), color, new Vector2(source.Right, source.Bottom));
            count++;
        }
    }
}
