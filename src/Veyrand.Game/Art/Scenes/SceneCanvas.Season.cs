using SkiaSharp;

namespace Veyrand.Game.Art;

/// <content>What autumn and winter make of land, trees and roofs that were drawn in summer.</content>
public sealed partial class SceneCanvas
{
    private const float SnowShare = 0.09f;
    private const float DeepestSnow = 9f;
    private const float ThinSnow = 1.8f;

    // Bare twigs this small would look like antlers on whoever stands before them; such a tree is white instead.
    private const float FarAway = 0.55f;

    private static readonly SKColor Snow = new(236, 240, 247);
    private static readonly SKColor Frost = new(212, 220, 231, 165);
    private static readonly SKColor DryLeaves = new(204, 134, 58, 130);
    private static readonly SKColor DryGrass = new(190, 158, 92);
    private static readonly SKColor WetGrass = new(158, 146, 122);
    private static readonly SKColor WetLeaves = new(134, 116, 92, 190);

    private static readonly HashSet<string> Shrubs = Pieces("bush rosebush reeds willow vine");
    private static readonly HashSet<string> LeafyTrees = Pieces("oak oak-autumn apple willow");
    private static readonly HashSet<string> ThinThings = Pieces("bare-tree cross fence hurdle keep-unfinished reeds scarecrow signpost");
    private static readonly HashSet<string> SnowBearers = Pieces(
        "apple barn boulder bush cairn castle church cottage-front cottage-front-lit covered-wagon cypress field-wall full-barn grandstand " +
        "great-temple haystack hive house house-lit house-straw house-tall keep log monument oak oak-autumn open-forge ore-heap pine plain-tent " +
        "rock rosebush round-tower slab spring-house stall-cloth stall-fruit stone stone-bridge stump temple tent tent-blue " +
        "town-gate vine windmill woodpile");

    private SceneSeason season = SceneSeason.AsDrawn;
    private bool keepsSeason;
    private bool isSnowless;

    /// <summary>For scenes that show a season of their own, and for lands that have none; said before anything is drawn.</summary>
    public void KeepSeason() => keepsSeason = true;

    /// <summary>For stories that speak of rain, mud or grass: their winter has bare trees and brown land, but no snow.</summary>
    public void MeltSnow() => isSnowless = true;

    /// <summary>The colour of open land at this time of the year.</summary>
    public SKColor Land(SKColor color) => season switch
    {
        SceneSeason.Winter when isSnowless => PortraitPalette.Mix(color, Lit(WetGrass, color), 0.7f).WithAlpha(color.Alpha),
        SceneSeason.Winter => PortraitPalette.Mix(color, Lit(Snow, color), 0.86f).WithAlpha(color.Alpha),
        SceneSeason.Autumn when color.Green >= color.Red - 4 && color.Green > color.Blue + 12 =>
            PortraitPalette.Mix(color, Lit(DryGrass, color), 0.5f).WithAlpha(color.Alpha),
        _ => color,
    };

    /// <summary>The same of roads and yards, where the snow is trodden.</summary>
    public SKColor Trodden(SKColor color) => PortraitPalette.Mix(color, Land(color), 0.72f).WithAlpha(color.Alpha);

    private static HashSet<string> Pieces(string names) => names.Split(' ').Select(name => "pieces/things/" + name).ToHashSet(StringComparer.Ordinal);

    /// <summary>The colour in the light in which the other one was drawn, so that snow is dark by night.</summary>
    private static SKColor Lit(SKColor color, SKColor example)
    {
        var light = ((example.Red * 0.3f) + (example.Green * 0.59f) + (example.Blue * 0.11f)) / 255f;
        return PortraitPalette.Mix(new SKColor(30, 38, 66), color, Math.Min(1f, light * 1.5f));
    }

    private SKColor Air(SKColor color) =>
        season == SceneSeason.Winter ? PortraitPalette.Mix(color, Lit(Snow, color), 0.38f).WithAlpha(color.Alpha) : color;

    /// <summary>Under the open sky the season is seen, in a room it is not.</summary>
    private void BeOutdoors(bool isOutdoors) => season = isOutdoors && !keepsSeason ? Telling.Season : SceneSeason.AsDrawn;

    /// <summary>The tree as it stands now, at the size that gives it the same height.</summary>
    private (string Name, float Scale) FindInSeason(string name, float scale)
    {
        var now = season switch
        {
            SceneSeason.Autumn when name == "pieces/things/oak" => "pieces/things/oak-autumn",
            SceneSeason.Winter when LeafyTrees.Contains(name) && scale > FarAway => "pieces/things/bare-tree",
            _ => name,
        };
        return (now, now == name ? scale : scale * book.GetSize(name).Height / book.GetSize(now).Height);
    }

    private void DrawPiece(string name, SKRect bounds)
    {
        var tint = !Shrubs.Contains(name) && !LeafyTrees.Contains(name) ? default : season switch
        {
            SceneSeason.Autumn when name != "pieces/things/oak-autumn" => DryLeaves,
            SceneSeason.Winter => isSnowless ? WetLeaves : Frost,
            _ => default,
        };
        DrawInHaze(tint, bounds, () => book.DrawOwnSize(name, canvas));
        if (season == SceneSeason.Winter && !isSnowless)
        {
            var depth = ThinThings.Contains(name) ? ThinSnow
                : SnowBearers.Contains(name) ? Math.Min(DeepestSnow, bounds.Height * SnowShare) : 0f;
            if (depth > 0f)
            {
                DrawSnow(name, bounds, depth);
            }
        }
    }

    /// <summary>Snow lies wherever the piece has nothing above it: its shape without the same shape a little lower.</summary>
    private void DrawSnow(string name, SKRect bounds, float depth)
    {
        using var filter = SKColorFilter.CreateBlendMode(Snow, SKBlendMode.SrcIn);
        using var white = new SKPaint { ColorFilter = filter };
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut };
        canvas.SaveLayer(bounds, white);
        book.DrawOwnSize(name, canvas);
        canvas.SaveLayer(bounds, cut);
        canvas.Translate(0f, depth);
        book.DrawOwnSize(name, canvas);
        canvas.Restore();
        canvas.Restore();
    }
}
