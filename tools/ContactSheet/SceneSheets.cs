using Veyrand.Game.Art;

namespace Veyrand.Tools.ContactSheet;

/// <summary>The pictures of the stories, and the people and things that they are put together from.</summary>
internal static class SceneSheets
{
    public static void Draw(Sheets sheets)
    {
        foreach (var (part, names) in EventScenes.Names.Chunk(12).Select((names, index) => (index + 1, names)))
        {
            sheets.Draw("events-" + part, names, 480, 320, 3);
        }
    }
}
