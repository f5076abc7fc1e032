using Veyrand.Core.Online;

namespace Veyrand.Server.Content;

/// <summary>What the server says in its own voice, in one language.</summary>
internal sealed record ServerTexts(
    Dictionary<string, string> Refusals,
    Dictionary<string, ServerTexts.Article> News,
    Dictionary<string, ServerTexts.Article> Letters,
    Dictionary<string, string> WeeklyTitles,
    Dictionary<LiveOpsManager.EventTaskTypes, string> WeeklyTasks)
{
    public sealed record Article(string Title, string Text, string? LinkText = null);
}
