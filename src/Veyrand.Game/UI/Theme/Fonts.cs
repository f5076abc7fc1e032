using FontStashSharp;
using FontStashSharp.Interfaces;
using FontStashSharp.Rasterizers.StbTrueTypeSharp;
using Myra;

namespace Veyrand.Game.UI;

/// <summary>The game's letters in any size, drawn sharp at the scale of the window.</summary>
public sealed class Fonts : IDisposable
{
    private readonly List<byte[]>[] faces = new List<byte[]>[4];
    private readonly FontSystem[] systems = new FontSystem[4];
    private readonly List<IFontSource> regular = [];
    private readonly Dictionary<(float Size, int Face), SpriteFontBase> fonts = [];

    public Fonts(float pixelsPerUnit)
    {
        var family = FontFiles.FindFamily();
        var spares = FontFiles.FindSpares().Select(File.ReadAllBytes).ToList();
        for (var face = 0; face < faces.Length; face++)
        {
            faces[face] = [family.Count > 0 ? File.ReadAllBytes(family[face]) : ReadBuiltInFace(), .. spares];
        }

        SetScale(pixelsPerUnit);
    }

    /// <summary>Grows with every change of scale, so that a laid-out text knows when to measure again.</summary>
    public int Version { get; private set; }

    public SpriteFontBase Get(float size, bool isBold = false, bool isItalic = false)
    {
        var key = (size, (isBold ? 1 : 0) + (isItalic ? 2 : 0));
        if (!fonts.TryGetValue(key, out var font))
        {
            font = systems[key.Item2].GetFont(size);
            fonts[key] = font;
        }

        return font;
    }

    /// <summary>Letters are drawn at the pixel size they will have on the screen, so that nothing blurs.</summary>
    public void SetScale(float pixelsPerUnit)
    {
        fonts.Clear();
        regular.Clear();
        Version++;
        for (var face = 0; face < systems.Length; face++)
        {
            var loader = new FaceLoader();
            systems[face]?.Dispose();
            systems[face] = new FontSystem(new FontSystemSettings { FontResolutionFactor = pixelsPerUnit, FontLoader = loader })
            {
                DefaultCharacter = null,
            };
            foreach (var data in faces[face])
            {
                systems[face].AddFont(data);
            }

            regular.AddRange(face == 0 ? loader.Faces : []);
            systems[face].AddFont([]);
        }
    }

    /// <summary>True when one of the faces can draw it.</summary>
    public bool Has(int letter) => regular.Exists(face => face.GetGlyphId(letter) != null);

    public void Dispose()
    {
        foreach (var system in systems)
        {
            system.Dispose();
        }
    }

    private static byte[] ReadBuiltInFace()
    {
        using var stream = typeof(MyraEnvironment).Assembly.GetManifestResourceStream("Myra.Resources.Inter-Regular.ttf");
        using var memory = new MemoryStream();
        stream.CopyTo(memory);
        return memory.ToArray();
    }

    private sealed class FaceLoader : IFontLoader
    {
        private readonly StbTrueTypeSharpLoader loader = new(new StbTrueTypeSharpSettings());

        public List<IFontSource> Faces { get; } = [];

        /// <summary>An empty file stands for the boxes in the place of missing letters.</summary>
        public IFontSource Load(byte[] data)
        {
            Faces.Add(new LetterFace(data.Length == 0 ? new MissingLetters() : loader.Load(data), Faces.FirstOrDefault()));
            return Faces[^1];
        }
    }
}
