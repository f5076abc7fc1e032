using System.Globalization;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

/// <summary>The names on the map: kingdoms along their land, and the provinces' when one is near enough to read them.</summary>
public sealed class MapLettering : IDisposable
{
    /// <summary>A curved name is read from this height on, in pixels of a usual window.</summary>
    private const float SmallestCurved = 11.5f;

    private static readonly Color Ink = new(58, 38, 28);
    private static readonly Color SeaInk = new(52, 84, 94);
    private static readonly Color LandInk = new(116, 88, 62);
    private static readonly Color Light = new(250, 240, 214);

    /// <summary>One level of detail at a time: mixing two costs a machine without a graphics card twice as much.</summary>
    private readonly SamplerState sampler = new()
    {
        Filter = TextureFilter.LinearMipPoint,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
        MipMapLevelOfDetailBias = -0.2f,
    };

    private readonly GraphicsDevice device;
    private readonly WorldMap map;
    private readonly LetterSheet letters;
    private readonly ProvinceNames provinceNames;
    private readonly SmallKingdomNames smallNames;
    private readonly SmallKingdomNames nearNames;
    private readonly BasicEffect effect;
    private readonly short[] indexes;
    private readonly VertexPositionColorTexture[] vertices = new VertexPositionColorTexture[1 << 14];
    private readonly Dictionary<int, CurvedName> names = [];
    private readonly Dictionary<int, string> states = [];
    private readonly KingdomNamePlacer placer = new();
    private readonly List<(CurvedName Name, bool IsSea)> sheetNames;

    /// <summary>Names that wait for a place, by country, and the lands of today.</summary>
    private readonly Dictionary<int, string> waiting = [];
    private Territories lands;
    private string unclaimed;
    private RectangleF limits;
    private Task<Dictionary<int, CurvedName>> work;

    public MapLettering(GraphicsDevice device, WorldMap map, MapShapes shapes, string contentPath)
    {
        this.device = device;
        this.map = map;
        var font = Path.Combine(contentPath, "fonts", "IMFellEnglishSC.ttf");
        letters = new LetterSheet(device, font);
        sheetNames = map.GeneratedFrom != null ? [] : SheetLettering.Load(contentPath, letters);
        provinceNames = new ProvinceNames(device, map, shapes, font);
        smallNames = new SmallKingdomNames(device, font);
        nearNames = new SmallKingdomNames(device, font, 1.4f);
        effect = new BasicEffect(device) { TextureEnabled = true, VertexColorEnabled = true };
        indexes = Enumerable.Range(0, vertices.Length / 4)
            .SelectMany(letter => new[] { 0, 1, 2, 2, 1, 3 }.Select(corner => (short)((letter * 4) + corner))).ToArray();
    }

    /// <summary>1 while the provinces are named, 0 from afar.</summary>
    public float Nearness => provinceNames.Strength;

    /// <summary>True once every name stands where it belongs.</summary>
    public bool IsComplete => work == null;

    /// <summary>Finds new places, in the background, for the names of kingdoms whose land or name has changed.</summary>
    public void Place(Territories territories, RectangleF window)
    {
        // Letters may hang over unclaimed land, so a name's room also changes when somebody else takes some.
        var free = string.Join(' ', territories.Owners.Select((owner, id) => owner < 0 ? id : 0));
        if (free != unclaimed)
        {
            unclaimed = free;
            states.Clear();
        }

        for (var i = 0; i < map.Countries.Count; i++)
        {
            var text = letters.Prepare(Glossary.Translate(map.Countries[i].CustomLabel ?? map.Countries[i].Name));
            var state = $"{window} {text} {string.Join(' ', territories.Owners.Select((owner, id) => owner == i ? id : 0).Where(id => id != 0))}";
            if (states.GetValueOrDefault(i) != state)
            {
                states[i] = state;
                waiting[i] = text;
            }
        }

        letters.Include(waiting.Values.Select(text => text.ToUpper(CultureInfo.CurrentCulture)));
        (lands, limits) = (territories, window);
        PlaceWaiting();
    }

    /// <summary>True when names have moved or are fading.</summary>
    public bool Update(MapCamera camera, float seconds)
    {
        var isFading = provinceNames.Fade(camera, seconds);
        if (work is not { IsCompleted: true } done)
        {
            return isFading;
        }

        work = null;
        PlaceWaiting();
        foreach (var (country, name) in done.Result)
        {
            names[country] = name;
        }

        smallNames.Forget();
        nearNames.Forget();
        return true;
    }

    public void Draw(MapSight sight)
    {
        var count = 0;
        var view = sight.View;

        // Letters are as easy to read on a large screen as on a small one.
        var scale = sight.Scale / sight.Magnification;
        foreach (var (name, isSea) in sheetNames.Where(name => IsInView(name.Name, view)))
        {
            var height = name.Size * scale;
            var strength = MathHelper.SmoothStep(0f, 1f, (height - 7f) / 3f) * MathHelper.Lerp(
                0.62f, 0.25f, MathHelper.SmoothStep(0f, 1f, (height - 60f) / 60f));
            AddName(name, (isSea ? SeaInk : LandInk) * strength, false, 0.22f, ref count);
        }

        if (Nearness < 1f)
        {
            var curvedLetters = names.Values.Where(name => name.Size * scale >= SmallestCurved)
                .SelectMany(name => name.Letters)
                .Select(letter => SmallKingdomNames.Around(letter.Place * sight.Scale, new Vector2(letter.Size * sight.Scale * 0.7f)));
            smallNames.LayOut(names.Values.Where(name => name.Size * scale < SmallestCurved), sight, curvedLetters);
        }

        if (Nearness > 0f)
        {
            nearNames.LayOut(names.Values, sight, provinceNames.GetBoxes(sight.Scale));
        }

        foreach (var isLight in new[] { true, false })
        {
            foreach (var name in names.Values.Where(name => IsInView(name, view)))
            {
                // Too small to read from afar, and gone when one is near enough for the provinces.
                var height = name.Size * scale;
                var strength = smallNames.Shows(name) ? 0f : MathHelper.SmoothStep(0f, 1f, (height - 8f) / 2f) * 0.88f * (1f - Nearness);
                AddName(name, (isLight ? Light * 0.6f : Ink) * strength, isLight, 0f, ref count);
            }
        }

        if (count > 0)
        {
            effect.World = sight.Transform;
            effect.Projection = sight.Projection;
            effect.Texture = letters.Texture;
            device.BlendState = BlendState.AlphaBlend;
            device.DepthStencilState = DepthStencilState.None;
            device.RasterizerState = RasterizerState.CullNone;
            device.SamplerStates[0] = sampler;
            effect.CurrentTechnique.Passes[0].Apply();
            device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, vertices, 0, count * 4, indexes, 0, count * 2);
        }

        smallNames.Draw(sight, 1f - Nearness);
        nearNames.Draw(sight, Nearness);
        provinceNames.Draw(sight);
    }

    public void Dispose()
    {
        letters.Dispose();
        provinceNames.Dispose();
        smallNames.Dispose();
        nearNames.Dispose();
        effect.Dispose();
        sampler.Dispose();
    }

    /// <summary>Where lands change hands faster than names find their places, only the latest state counts.</summary>
    private void PlaceWaiting()
    {
        if (work == null && waiting.Count > 0)
        {
            var (texts, territories, window, advances) = (new Dictionary<int, string>(waiting), lands, limits, letters.GetAdvances());
            waiting.Clear();
            work = Task.Run(() => placer.Place(texts, territories, window, advances));
        }
    }

    private static bool IsInView(CurvedName name, RectangleF view) => name.Letters.Count > 0 && view.Intersects(name.Bounds);

    private void AddName(CurvedName name, Color color, bool isLight, float lean, ref int written)
    {
        if (color.A < 4)
        {
            return;
        }

        var count = written;
        foreach (var letter in name.Letters)
        {
            if (letter.Sign == " " || (count + 1) * 4 > vertices.Length)
            {
                continue;
            }

            var (source, place) = letters.Find(letter.Sign, isLight);
            var right = new Vector2(MathF.Cos(letter.Angle), MathF.Sin(letter.Angle)) * letter.Size;
            var down = new Vector2(-right.Y, right.X) - (right * lean);
            Add(0, place.X, place.Y, source.X, source.Y);
            Add(1, place.Right, place.Y, source.Right, source.Y);
            Add(2, place.X, place.Bottom, source.X, source.Bottom);
            Add(3, place.Right, place.Bottom, source.Right, source.Bottom);
            count++;

            void Add(int corner, float x, float y, float u, float v) =>
                vertices[(count * 4) + corner] = new VertexPositionColorTexture(
                    new Vector3(letter.Place + (right * x) + (down * y), 0f), color, new Vector2(u, v));
        }

        written = count;
    }
}
