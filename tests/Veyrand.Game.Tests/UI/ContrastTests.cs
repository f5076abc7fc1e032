/*
 * Holds the theme's text colours to a contrast ratio of at least 4.5: a colour is first passed
 * through MakeLegible with its surrounding, then its light is compared with that of the ground.
 */
using Newtonsoft.Json;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

public sealed class ContrastTests
{
    [Theory]
    [InlineData("#DDD0B4", "ink", "ink ink-soft gold-ink good bad accent link link-over #52B90E #E33424 #DBC675")]
    [InlineData("#4A321C", "parchment", "parchment parchment-soft gold ink-soft good bad #52B90E #E33424")]
    [InlineData("#A06A1C", "white", "white")]
    public void Every_colour_of_text_stands_out_from_the_worst_ground_it_is_written_on(string ground, string surrounding, string colors)
    {
        var theme = JsonConvert.DeserializeObject<Theme>(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "content/screens/theme/theme.json")));
        Assert.All(colors.Split(' '), name =>
        {
            var text = GetLight(ColorUtils.MakeLegible(theme.GetColor(name), theme.GetColor(surrounding)));
            var back = GetLight(theme.GetColor(ground));
            // The lighter goes over the darker, whichever is the text; white on black gives 1.05 /
            // 0.05 = 21, the upper end.
            Assert.InRange(Math.Max(text, back) / Math.Min(text, back), 4.5, 21);
        });
    }

    private static double GetLight(Rgba color) => (0.2126 * ToLinear(color.R)) + (0.7152 * ToLinear(color.G)) + (0.0722 * ToLinear(color.B)) + 0.05;

    /// <summary>
    /// Undoes the sRGB curve for a channel between 0 and 1.
    /// </summary>
    private static double ToLinear(double part) => part <= 0.04045 ? part / 12.92 : Math.Pow((part + 0.055) / 1.055, 2.4);
}
