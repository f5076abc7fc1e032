using Veyrand.Core.Pastimes;
using ExpeditionTheme = Veyrand.Core.Pastimes.Expedition.ExpeditionTheme;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Which view belongs to which waters.</summary>
public static class VoyagePictures
{
    public const string Storm = "events/storm-at-sea";

    private static readonly string[] StormyStories = ["EXSTORM", "EXROPES", "EXLEAKS"];

    public static string Get(ExpeditionTheme theme) => theme switch
    {
        ExpeditionTheme.Greece => "events/greek-coast",
        ExpeditionTheme.Scandza => "events/northern-fjord",
        ExpeditionTheme.Egypt => "events/great-river",
        _ => "events/middle-sea",
    };

    public static string Get(ExpeditionStory story) => StormyStories.Contains(story.Id) ? Storm : Get(story.Theme);
}
