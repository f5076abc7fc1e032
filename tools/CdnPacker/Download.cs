using SkiaSharp;
using Veyrand.Game.Art;

namespace Veyrand.Tools.CdnPacker;

/// <summary>An optional file that shows one of the game's pictures.</summary>
internal sealed record Download(string Name, string Picture, int Width, int Height)
{
    private static readonly string[] Fields = ["field", "field-autumn", "field-dusk", "field-snow", "field-sand"];

    private static readonly string[] Headers =
    [
        "war", "battle", "duel", "lists", "child", "romance", "palace", "market", "tournament", "comet", "sacred-grove", "road",
    ];

    public static IEnumerable<Download> List(ArtBook art, string content) =>
    [
        .. ListPeople("avatars-north", "viking"),
        .. ListPeople("avatars-east", "persian"),
        .. Directory.GetFiles(Path.Combine(content, "art", "pets")).Select(Path.GetFileNameWithoutExtension).Select(pet =>
            new Download($"gfx/pets/{pet}.png", "pets/" + pet, 256, (int)(256 * art.GetSize("pets/" + pet).Height / art.GetSize("pets/" + pet).Width))),
        .. Fields.Select(field => new Download($"gfx/battlefields/{field}.jpg", "events/" + field, 1080, 1400)),
        .. Headers.Select(header => new Download($"gfx/headers/{header}.jpg", "events/" + header, 1080, 600)),
    ];

    public byte[] Paint(ArtBook art)
    {
        using var bitmap = new SKBitmap(Width, Height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        art.Draw(Picture, canvas, Width, Height);
        using var data = bitmap.Encode(Name.EndsWith(".png", StringComparison.Ordinal) ? SKEncodedImageFormat.Png : SKEncodedImageFormat.Jpeg, 85);
        return data.ToArray();
    }

    // Numbers far beyond those of the game's own sets give faces that nobody has yet.
    private static IEnumerable<Download> ListPeople(string set, string people) =>
        from gender in new[] { "female", "male" }
        from number in Enumerable.Range(1, 8)
        select new Download($"gfx/{set}/{gender}/{number}.jpg", $"portraits/portrait_{gender}_{people}_{200 + number}", 320, 320);
}
