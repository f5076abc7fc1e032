using System.Net;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Backend;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.LiveOps;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Assets;

/// <summary>The plain pages behind the game's links. They show what this server really holds.</summary>
internal sealed class Pages(ServerContent content, Contests contests, Rankings rankings, CdnFolder cdn, DiagnosticsLog diagnostics)
{
    public void Map(Routes open)
    {
        open.Get("/{name}", call => Show(call, call["name"]));
        open.Post("/support", call =>
        {
            var letter = new Dictionary<string, string> { ["subject"] = call["subject"], ["body"] = Refusal.UnlessText(call["body"], 20_000) };
            diagnostics.AddReport(new UserReport(letter, [], null, null));
            return Show(call, "received");
        });
    }

    private static string Tag(string name, object? text) => $"<{name}>{Encode(text)}</{name}>";

    /// <summary>The name that the game shows too.</summary>
    private static string GetName(MpLeaderboardEntry entry) => Rankings.ReadArms(entry.AvatarUrl) switch
    {
        null => entry.DisplayName,
        { IsCustom: true } arms => arms.UserName,
        var arms => (arms.IsFemale ? "Queen " : "King ") + arms.UserName,
    };

    private static string? Encode(object? text) => WebUtility.HtmlEncode(text?.ToString());

    private IResult Show(Call call, string name)
    {
        if (!content.Read<Dictionary<string, ServerTexts.Article>>("server/pages").TryGetValue(name, out var page))
        {
            return Results.NotFound();
        }

        call.Http.Response.Headers.ContentSecurityPolicy = "default-src 'none'; img-src 'self'; style-src 'unsafe-inline'; form-action 'self'";
        return Results.Content(
            $$"""
            <!doctype html><html lang="en"><meta charset="utf-8">{{Tag("title", page.Title)}}
            <style>body{max-width:44em;margin:3em auto;font:1.1em/1.5 Georgia,serif;background:#f1e6cb;color:#33261a}img,input,textarea{width:100%}</style>
            {{Tag("h1", page.Title)}}{{Tag("p", page.Text)}}{{string.Concat(GetDetails(call, name))}}
            """,
            "text/html; charset=utf-8");
    }

    private IEnumerable<string> GetDetails(Call call, string name) => name switch
    {
        "community" => DescribeContest(),
        "forum" => rankings.Statistics.Select(statistic => Tag("h2", statistic.Replace('_', ' '))
            + string.Concat(rankings.GetBest(statistic, 10).Select(entry => Tag("div", $"{entry.Position}. {GetName(entry)}: {entry.Score}")))),
        "photos" => cdn.List("").Where(file => file.Type == "gfx_headers").Select(file => $"""<img alt="" src="{Encode(file.Url)}">"""),
        "store" => [Tag("h2", content.Settings.TitleData[BackendService.LatestVersionKey])],
        "support" =>
        [
            $"""<form method="post" action="support"><input name="subject" value="{Encode(call["subject"])}">""",
            $"""<textarea name="body" rows="12" required>{Encode(call["body"])}</textarea><button>Send</button></form>""",
        ],
        _ => [],
    };

    private string[] DescribeContest()
    {
        var (contest, scores) = (contests.Current, contests.Describe(null));
        return
        [
            Tag("h2", $"{contest.First.FirstName} {scores.FirstLegendScore} : {scores.SecondLegendScore} {contest.Second.FirstName}"),
            Tag("p", "Until " + contest.End.ToString("R", CultureInfo.InvariantCulture)),
        ];
    }
}
