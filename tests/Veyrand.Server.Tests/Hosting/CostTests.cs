/*
 * Measures what calls to the server cost in processor time and fails if one costs more than a
 * sign-in that has its password checked. ListLargeCalls yields named calls with bodies near a size
 * limit or of awkward shape, Measure runs each several times and keeps the least, and
 * MeasurePasswordCheck gives the bar to compare with. The second test fills the database with
 * other owners' rows first. xUnit makes a new instance for each test, so each has a server, a
 * database and a clock of its own.
 */
using System.Net;
using System.Text;
using System.Text.Json;
using Veyrand.Core.Platform;
using Veyrand.Server.Tests.Support;
using Xunit;

namespace Veyrand.Server.Tests.Hosting;

public sealed class CostTests : IDisposable
{
    /// <summary>
    /// Runs for each measure. More of them steady the least value but lengthen the first test,
    /// which measures about a hundred calls.
    /// </summary>
    private const int Times = 5;

    private readonly TestServer server = new();

    /// <summary>In processor time, which other work on the machine doesn't stretch. What can only be guessed ten times a minute sets the measure.</summary>
    [Fact]
    public async Task No_call_costs_more_than_the_check_of_a_password()
    {
        // Two callers are needed because the paths take different kinds of ticket: LogIn gives a
        // player's, SignIn a user's.
        var player = await new Stranger(server.Address).LogIn();
        var user = await new Stranger(server.Address).SignIn();
        var password = await MeasurePasswordCheck();
        var costs = new List<(string Call, double Milliseconds)>();
        foreach (var (name, path, body) in ListLargeCalls())
        {
            // Paths under /auth and /cloud take the user's ticket. The rest get the player's, even
            // pages that may need none.
            var ticket = path.StartsWith("/auth", StringComparison.Ordinal) || path.StartsWith("/cloud", StringComparison.Ordinal) ? user : player;
            // Encoded once, outside the measure. A null body makes the call a GET, while an empty
            // string still makes it a POST, and MakeContent wraps the bytes anew for each run.
            var bytes = body == null ? null : Encoding.UTF8.GetBytes(body);
            costs.Add((name, await Measure(() => ticket.Status(body == null ? "GET" : "POST", path, MakeContent(bytes)))));
        }

        Assert.DoesNotContain(costs, cost => cost.Milliseconds > password);
    }

    /// <summary>Everybody waits meanwhile, so it may not grow with what all the others have stored.</summary>
    [Fact]
    public async Task Nor_does_one_where_others_have_stored_much()
    {
        var user = await new Stranger(server.Address).SignIn();
        // Integer division deals the 300,000 rows out to 7,501 owners: i = 1 to 39 gives user0, 40
        // to 79 gives user1, and 300,000 alone gives user7500. The rows must stand before anything
        // is measured.
        server.Query("""
            WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 300000)
            INSERT INTO files SELECT 'user' || i / 40, 1, i, 'file' || i, 1 FROM n
            """);
        var password = await MeasurePasswordCheck();
        // The first call writes the same key again in each run. The second signs in a new user
        // each time, because the one before has been deleted, so its measure holds the sign-in as
        // well.
        var costs = new[]
        {
            await Measure(() => user.Status("PUT", "/cloud/file?key=a", new byte[1])),
            await Measure(async () => await (await new Stranger(server.Address).SignIn()).Status("POST", "/auth/delete", "")),
        };
        Assert.DoesNotContain(costs, cost => cost > password);
    }

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Being an iterator, it builds each body just before that call is measured, so the building
    /// isn't counted. A null body stands for a GET.
    /// </summary>
    private static IEnumerable<(string Name, string Path, string Body)> ListLargeCalls()
    {
        // The three limits leave some letters for what is wrapped around the filling: here 262,144
        // - 100 = 262,044.
        const int Most = (256 * 1024) - 100;
        const int MostOfAReport = (3 << 20) - 1000;
        const int MostTalk = (64 * 1024) - 400;
        // Only whole copies, so the result is never longer than asked: 500 letters of a text of 93
        // give 5 copies, 465 letters. The text may not be empty, as its length is the divisor.
        string Repeat(string text, int letters) => new StringBuilder().Insert(0, text, letters / text.Length).ToString();
        // Each field has its own name, so none overwrites another. With up to five hex digits a
        // field and its comma take at most 11 letters, which holds for the 285,884 fields of the
        // largest report.
        string Distinct(int letters) => string.Join(',', Enumerable.Range(0, letters / 11).Select(i => $"\"{i:x}\":\"\""));

        yield return ("many events", "/telemetry/a", $"[{Repeat("{},", Most)}{{}}]");
        yield return ("an event of many parameters", "/backend/events", "{\"Parameters\":{" + Distinct(Most) + "}}");
        yield return ("many data", "/backend/data", $"{{{Distinct(Most)}}}");
        yield return ("a long device id", "/auth/device", $$"""{"Secret":"{{Repeat("a", Most)}}"}""");
        yield return ("a long token", "/auth/resume", $$"""{"Secret":"{{Repeat("a", Most)}}"}""");
        yield return ("a long tag", "/backend/display-name", $"\"{Repeat("a", Most)}\"");
        yield return ("a long name", "//api/user/me/displayName", "displayName=" + Repeat("a", Most));
        // A plus sign is a blank in a form. The letter at either end keeps the blanks inside,
        // where trimming can't remove them.
        yield return ("a name of blanks", "//api/user/me/displayName", "displayName=a" + Repeat("+", Most) + "a");
        yield return ("a long friend", "//api/user/referral", "referrerGamerTag=" + Repeat("a", Most));
        yield return ("a form of many fields", "//api/user/referral", Repeat("a=&", Most));
        yield return ("a report of many details", "/api/userreporting/projects/p/reports",
            "{\"DeviceMetadata\":{" + Distinct(MostOfAReport) + "},\"Dimensions\":{}}");
        yield return ("a report of a large picture", "/api/userreporting/projects/p/reports",
            $$"""{"DeviceMetadata":{},"Dimensions":{},"Screenshot":"{{Repeat("abcd", MostOfAReport)}}"}""");
        yield return ("a long letter", "/pages/support", "subject=a&body=" + Repeat("a", 20_000));
        yield return ("the page of rankings", "/pages/forum", null);
        yield return ("the page of pictures", "/pages/photos", null);
        yield return ("the list of downloads", "/public/data/cdn/cdn.json", null);
        yield return ("the inbox", "//api/inbox", null);
        yield return ("a random event", "//api/public/ai/veyrand", "");
        foreach (var (kind, text) in new[]
        {
            ("clauses", "a,b.a,b."), ("pairs", "a, b "), ("dots", "."), ("dots and letters", ". " + Repeat(".", 90) + "a"), ("words", "you are "),
            ("quotes", "\"a"), ("letters", "a"), ("commas", ","),
        })
        {
            yield return ($"{kind} on a walk", "//api/ai/promenadeV2", "playerNewMessage=" + Encode(Repeat(text, 500)));
            yield return ($"a speech of {kind} on a walk", "//api/ai/promenadeV2", "playerNewMessage=" + Encode(Repeat(text, 4000)));
            yield return ($"news of {kind}", "//api/ai/event/reaction",
                "playerNpc={}&senderNpc={}&senderRelationshipLabel=&news=" + Encode(Repeat(text, 4000)));
            yield return ($"a poem of {kind}", "//api/ai/poetry/evaluate", "topic=a&poem=" + Encode(Repeat(text, 4000)));
            // Encoding may lengthen the text, so the copies are counted by encoded length and
            // turned back into plain letters for Repeat. A quote and a letter encode to 4 letters:
            // 65,136 / 4 = 16,284 copies, or 32,568 plain letters.
            var all = Encode(Repeat(text, MostTalk / Encode(text).Length * text.Length));
            yield return ($"a chronicle of {kind}", "//api/ai/promenadeV2", "playerNewMessage=hello&recentChronicle=" + all);
            yield return ($"a player named {kind}", "//api/ai/promenadeV2", "playerNewMessage=hello&playerNpcName=" + all);
            yield return ($"a poem about {kind}", "//api/ai/poetry/evaluate", "poem=hello&topic=" + all);
            yield return ($"a poem to be written about {kind}", "//api/ai/poetry/generate", "qualityRating=9&keywords=a;b;c;d;e;f;g;h;i;j;k;l&topic=" + all);
            yield return ($"a poem with {kind}", "//api/ai/poetry/generate", "qualityRating=9&topic=a&keywords=a;b;c;d;e;f;g;h;i;j;k;l;" + all);
            var entry = $$"""{"Author":"Player","Text":{{JsonSerializer.Serialize(Repeat(text, 1000))}}},""";
            // At most 50 entries, fewer where encoding swells them. One with 1,000 letters encodes
            // to 1,058, so 61 would fit and 50 are taken; one with 1,000 commas encodes to 3,058,
            // so 21 are.
            var talk = Repeat(entry, Math.Min(50, MostTalk / Encode(entry).Length) * entry.Length);
            // Each repeated entry ends in a comma, so the closing one is needed to make the list
            // valid JSON.
            yield return ($"an earlier talk of {kind}", "//api/ai/promenadeV2",
                "playerNewMessage=hello&conversationSoFar=" + Encode($$"""[{{talk}}{"Author":"Player","Text":"hello"}]"""));
        }

        foreach (var text in new[] { "thank ", "not love you a a a a a " })
        {
            yield return ($"an earlier line of “{text}”", "//api/ai/promenadeV2", "playerNewMessage=hello&conversationSoFar="
                + Encode($$"""[{"Author":"Player","Text":"{{Repeat(text, MostTalk)}}"},{"Author":"Player","Text":"hello"}]"""));
        }

        yield return ("an earlier talk of many lines", "//api/ai/promenadeV2", "playerNewMessage=hello&conversationSoFar=[" + Repeat("{},", MostTalk) + "{}]");
        yield return ("many memories", "//api/ai/promenade", "playerMessage=hello&memories=[" + Repeat("{},", MostTalk) + "{}]");
    }

    private static string Encode(string text) => WebUtility.UrlEncode(text);

    /// <summary>
    /// Picks the content type by the first byte: a brace, bracket or quote means JSON, anything
    /// else a form, an empty body included. Null stays null, for calls without a body.
    /// </summary>
    private static ByteArrayContent MakeContent(byte[] body)
    {
        var content = body == null ? null : new ByteArrayContent(body);
        content?.Headers.Add("Content-Type", body is [(byte)'{' or (byte)'[' or (byte)'"', ..] ? "application/json" : "application/x-www-form-urlencoded");
        return content;
    }

    /// <summary>Each in a minute of its own: after ten guesses the next is refused without a check.</summary>
    private Task<double> MeasurePasswordCheck() => Measure(() =>
    {
        // Moves the clock in every run, so one measure takes the server five minutes ahead.
        server.Clock.Advance(TimeSpan.FromMinutes(1));
        return new Stranger(server.Address).Status("POST", "/auth/sign-in", new Credentials("correct horse", "nobody"));
    });

    /// <summary>The least of several, since the program does other things too.</summary>
    private static async Task<double> Measure(Func<Task> call)
    {
        var least = double.MaxValue;
        for (var i = 0; i < Times; i++)
        {
            // Counts all threads of the process, so the caller's own work is in the figure too,
            // for the password as for the other calls.
            var before = Environment.CpuUsage.TotalTime;
            await call();
            least = Math.Min(least, (Environment.CpuUsage.TotalTime - before).TotalMilliseconds);
        }

        return least;
    }
}
