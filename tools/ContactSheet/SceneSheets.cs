using Veyrand.Game.Art;

namespace Veyrand.Tools.ContactSheet;

/// <summary>The pictures of the stories, and the people and things that they are put together from.</summary>
internal static class SceneSheets
{
    public static void Draw(Sheets sheets)
    {
        (string File, SceneTelling Telling)[] tellings =
        [
            ("events", SceneTelling.AsDrawn),
            ("women", new SceneTelling { Player = new(IsWoman: true), Other = new(IsWoman: true), Second = new(IsWoman: true) }),
            ("children", new SceneTelling { Player = new(IsWoman: false, IsChild: true), Other = new(IsWoman: true), Second = new(IsWoman: false) }),
            ("men", new SceneTelling { Other = new(IsWoman: false), Second = new(IsWoman: false) }),
            ("autumn", new SceneTelling { Season = SceneSeason.Autumn }),
            ("winter", new SceneTelling { Season = SceneSeason.Winter }),
        ];
        foreach (var (file, telling) in tellings)
        {
            Draw(sheets, file, telling);
        }
    }

    private static void Draw(Sheets sheets, string file, SceneTelling telling)
    {
        foreach (var (part, names) in EventScenes.Names.Chunk(12).Select((names, index) => (index + 1, names)))
        {
            sheets.Draw($"{file}-{part}", Array.ConvertAll(names, telling.Mark), 480, 320, 3);
        }
    }
}
