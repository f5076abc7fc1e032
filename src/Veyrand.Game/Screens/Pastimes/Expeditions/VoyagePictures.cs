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

    /// <summary>Of two offers for the same waters, the second is seen by night and the third in the rain.</summary>
    public static string Get(VeyrandExpedition expedition) => $"{Get(expedition.Theme)}-{GetRoute(expedition)}";

    /// <summary>Which of the voyages of this name it is, counted from 1.</summary>
    public static int GetRoute(VeyrandExpedition expedition) =>
        Math.Max(0, VeyrandExpeditionEngine.Instance.GetListExpeditions().FindAll(other => other.Name == expedition.Name).IndexOf(expedition)) + 1;

    public static string Get(ExpeditionStory story) => StormyStories.Contains(story.Id) ? Storm : Get(story.Theme);
}
