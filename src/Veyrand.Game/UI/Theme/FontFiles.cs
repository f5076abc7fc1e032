/*
 * Looks through the system's font folders once, on first use, and keeps a map from file name to
 * full path. FindFamily and FindSpares both answer from that map and open no font themselves.
 * Fonts reads the files they name and uses the place in the family as its face number, so the
 * order regular, bold, italic, bold italic must stay.
 */
namespace Veyrand.Game.UI;

/// <summary>Finds the game's serif face among the fonts of the system.</summary>
public static class FontFiles
{
    // Regular, bold, italic, bold italic; the first family that is installed is taken.
    private static readonly string[][] Families =
    [
        ["pala.ttf", "palab.ttf", "palai.ttf", "palabi.ttf"],
        ["Georgia.ttf", "Georgia Bold.ttf", "Georgia Italic.ttf", "Georgia Bold Italic.ttf"],
        ["georgia.ttf", "georgiab.ttf", "georgiai.ttf", "georgiaz.ttf"],
        ["EBGaramond-Regular.ttf", "EBGaramond-Bold.ttf", "EBGaramond-Italic.ttf", "EBGaramond-BoldItalic.ttf"],
        ["P052-Roman.otf", "P052-Bold.otf", "P052-Italic.otf", "P052-BoldItalic.otf"],
        ["NotoSerif-Regular.ttf", "NotoSerif-Bold.ttf", "NotoSerif-Italic.ttf", "NotoSerif-BoldItalic.ttf"],
        ["DejaVuSerif.ttf", "DejaVuSerif-Bold.ttf", "DejaVuSerif-Italic.ttf", "DejaVuSerif-BoldItalic.ttf"],
    ];

    // For letters that the serif face lacks.
    private static readonly string[] Spares = ["DejaVuSerif.ttf", "DejaVuSans.ttf", "seguisym.ttf", "arial.ttf", "Arial Unicode.ttf"];

    /// <summary>
    /// The search runs at the first access to Value and its result is kept, so a font installed
    /// later is not seen until the next start.
    /// </summary>
    private static readonly Lazy<Dictionary<string, string>> Installed = new(FindInstalled);

    /// <summary>The four files of the chosen family; a missing style repeats the regular one. Empty when no serif face is installed.</summary>
    public static IReadOnlyList<string> FindFamily()
    {
        foreach (var family in Families)
        {
            // The regular file decides alone: a family of which only the bold file is there is
            // passed over.
            if (Installed.Value.TryGetValue(family[0], out var regular))
            {
                // With just pala.ttf and palab.ttf installed this gives pala, palab, pala, pala,
                // so a caller may index 0 to 3.
                return [.. family.Select(file => Installed.Value.GetValueOrDefault(file, regular))];
            }
        }

        return [];
    }

    public static IEnumerable<string> FindSpares() =>
        Spares.Where(Installed.Value.ContainsKey).Select(file => Installed.Value[file]);

    private static Dictionary<string, string> FindInstalled()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders =
        [
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
            "/usr/share/fonts",
            "/usr/local/share/fonts",
            Path.Combine(home, ".fonts"),
            Path.Combine(home, ".local/share/fonts"),
            "/System/Library/Fonts",
            "/Library/Fonts",
            Path.Combine(home, "Library/Fonts"),
        ];
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        // Case counts in the keys: Georgia.ttf and georgia.ttf are two names, which is why
        // Families lists both spellings.
        var files = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var folder in folders.Where(folder => !string.IsNullOrEmpty(folder) && Directory.Exists(folder)))
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*.?tf", options))
            {
                // When two folders hold a file of the same name, the folder listed earlier wins.
                files.TryAdd(Path.GetFileName(file), file);
            }
        }

        return files;
    }
}
