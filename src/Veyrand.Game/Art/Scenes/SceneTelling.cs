namespace Veyrand.Game.Art;

/// <summary>
/// Who plays in a story's picture, and in which season. Each fact is a mark behind the picture's name, as in "events/chess+woman+with-man+winter",
/// so that whoever keeps pictures by name can tell them apart. What has no mark stays as it is drawn.
/// </summary>
public sealed record SceneTelling
{
    public static readonly SceneTelling AsDrawn = new();

    private const string PlayerMark = "+";
    private const string OtherMark = "+with-";
    private const string SecondMark = "+and-";

    private static readonly SceneActor[] Actors = [new(false), new(true), new(false, true), new(true, true)];

    /// <summary>A grown man, unless somebody else plays.</summary>
    public SceneActor Player { get; init; }

    /// <summary>The person whom the story is about.</summary>
    public SceneActor? Other { get; init; }

    /// <summary>The one whom it names beside that person.</summary>
    public SceneActor? Second { get; init; }

    public SceneSeason Season { get; init; }

    /// <summary>The name under which this telling of the picture is painted.</summary>
    public string Mark(string picture) => picture
        + (Player == default ? "" : PlayerMark + Player.Word)
        + (Other is { } other ? OtherMark + other.Word : "")
        + (Second is { } second ? SecondMark + second.Word : "")
        + GetMark(Season);

    /// <summary>Takes a marked name apart.</summary>
    public static (string Picture, SceneTelling Telling) Read(string name)
    {
        var marks = name.Split('+');
        bool Has(string mark) => marks.AsSpan(1).Contains(mark[1..]);
        SceneActor? Find(string mark) => Array.FindIndex(Actors, actor => Has(mark + actor.Word)) is >= 0 and var found ? Actors[found] : null;
        return (marks[0], new SceneTelling
        {
            Player = Find(PlayerMark) ?? default,
            Other = Find(OtherMark),
            Second = Find(SecondMark),
            Season = Array.Find(Enum.GetValues<SceneSeason>(), season => season != SceneSeason.AsDrawn && Has(GetMark(season))),
        });
    }

    /// <summary>Who plays this part; null when it stays as drawn.</summary>
    internal SceneActor? Find(ScenePart part) => part switch
    {
        ScenePart.Player => Player,
        ScenePart.Champion => Second ?? Player,
        ScenePart.Beloved => new SceneActor(Other?.IsWoman ?? !Player.IsWoman),
        ScenePart.Other => Other,
        ScenePart.Second => Second,
        _ => null,
    };

    private static string GetMark(SceneSeason season) => season switch
    {
        SceneSeason.Autumn => "+autumn",
        SceneSeason.Winter => "+winter",
        _ => "",
    };
}
