/*
 * Turns one JSON asset into four dictionaries keyed by name. Load lets Json.NET fill the public
 * fields, and a section absent from the JSON stays an empty dictionary. The getters then read them
 * and throw on an unknown name, so a misspelt look fails at its first use.
 */
using Newtonsoft.Json;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>The look of the interface, read from content/screens/theme/theme.json: colours, letters, surfaces and buttons by name.</summary>
public sealed class Theme
{
    public Dictionary<string, Rgba> Colors = [];
    public Dictionary<string, TextLook> Texts = [];
    public Dictionary<string, Surface> Surfaces = [];
    public Dictionary<string, ButtonLook> Buttons = [];

    public static Theme Load(AssetStore assets)
    {
        const string Path = "screens/theme/theme.json";
        // A JSON key that matches no member throws instead of being skipped.
        var settings = new JsonSerializerSettings { MissingMemberHandling = MissingMemberHandling.Error };
        return JsonConvert.DeserializeObject<Theme>(assets.LoadText(Path) ?? throw new FileNotFoundException(Path), settings);
    }

    /// <summary>A colour by its name in the theme or as "#RRGGBB".</summary>
    public Rgba GetColor(string name)
    {
        // The theme's own names are tried first, so an entry wins over a hex reading of the same
        // text.
        if (Colors.TryGetValue(name, out var color) || Rgba.TryFromHex(name, out color))
        {
            return color;
        }

        throw new KeyNotFoundException($"The theme has no colour '{name}'");
    }

    public TextLook GetText(string name) => Find(Texts, name);

    public Surface GetSurface(string name) => Find(Surfaces, name);

    public ButtonLook GetButton(string name) => Find(Buttons, name);

    private static T Find<T>(Dictionary<string, T> looks, string name) =>
        looks.TryGetValue(name, out var look) ? look : throw new KeyNotFoundException($"The theme has no {typeof(T).Name} '{name}'");
}
