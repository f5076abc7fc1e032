/*
 * Tests that callers get no further than they may: tickets, names, sizes, guesses, newcomers,
 * secrets and payments made at the same time. A test makes callers with Come or directly as
 * Stranger, gives them a ticket by LogIn (player) or SignIn (user), and checks status codes or,
 * through IsOk, the success field of a web answer. Where the outside view isn't enough, it reads
 * or changes the database with Query, moves the server's clock, or looks into the LogBook. xUnit
 * makes a new instance for each test, so each has its own server and log, and some start further
 * servers with other limits.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Text;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Microsoft.Extensions.Logging;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Hosting;
using Veyrand.Server.Tests.Support;
using Xunit;

namespace Veyrand.Server.Tests.Hosting;

public sealed class TrespassTests : IDisposable
{
    /// <summary>
    /// Made before the constructor's body runs, which hands it to the server as its log provider.
    /// </summary>
    private readonly LogBook log = new();
    private readonly TestServer server;

    /// <summary>
    /// The limits are small so that a few uploads reach them, and the log level is the lowest so
    /// that the search for secrets sees all that is logged.
    /// </summary>
    public TrespassTests() => server = new TestServer(options => options with
    {
        MostFileBytes = 1000,
        MostBytesOfAPlayer = 2500,
        Configure = builder => builder.Logging.AddProvider(log).SetMinimumLevel(LogLevel.Trace),
    });

    /// <summary>
    /// Tries the doors with no ticket, with a ticket's stored hash, with the other kind of ticket
    /// and with one that is a day old. Each must give Unauthorized.
    /// </summary>
    [Fact]
    public async Task No_door_opens_without_its_own_kind_of_ticket()
    {
        string[] players =
        [
            "GET //api/user/me", "POST //api/user/claimDiamonds", "GET //api/inbox", "GET //api/contest", "POST //api/contest/task",
            "POST //api/ai/promenadeV2", "POST //api/ai/image/matchmaking", "GET /backend/data", "PUT /backend/uploads?name=a", "GET /backend/inventory",
        ];
        string[] users = ["GET /cloud/keys", "GET /cloud/file?key=a", "PUT /cloud/file?key=a", "POST /auth/delete", "GET /config/platform"];
        var (player, user) = (await Come().LogIn(), await Come().SignIn());
        await AssertLockedOut(Come(), [.. players, .. users]);
        // The hash as it stands in the database is shown as if it were the ticket. Whoever can
        // read the table must not get in with what he finds there.
        await AssertLockedOut(new Stranger(server.Address) { Ticket = server.Query("SELECT hash FROM tickets")[0] }, players);
        await AssertLockedOut(player, users);
        await AssertLockedOut(user, players);
        // The same two tickets that were good for their own doors until now must have run out
        // after a day.
        server.Clock.Advance(TimeSpan.FromDays(1));
        await AssertLockedOut(player, players);
        await AssertLockedOut(user, users);
    }

    /// <summary>
    /// Signing up gives two things: a ticket for calls and a session token, with which /auth/resume
    /// lets a user in later. Signing out must end both, and the other user shows that it ends
    /// nobody else's.
    /// </summary>
    [Fact]
    public async Task Whoever_has_signed_out_is_let_in_by_neither_ticket()
    {
        var (user, other) = (await Come().SignIn(), await Come().SignIn());
        var account = await user.Json("/auth/sign-up", new Credentials("correct horse", "anne"));
        var remembered = new Credentials((string)account["SessionToken"]);
        user.Ticket = (string)account["Ticket"];
        Assert.Equal(HttpStatusCode.OK, await user.Status("GET", "/cloud/keys"));
        // Both ways are shown to work first, so that the refusals below can only come from signing
        // out.
        Assert.Equal(HttpStatusCode.OK, await Come().Status("POST", "/auth/resume", remembered));

        await user.Status("POST", "/auth/sign-out", remembered);

        Assert.Equal(HttpStatusCode.Unauthorized, await user.Status("GET", "/cloud/keys"));
        Assert.Equal(HttpStatusCode.Forbidden, await Come().Status("POST", "/auth/resume", remembered));
        Assert.Equal(HttpStatusCode.OK, await other.Status("GET", "/cloud/keys"));
    }

    /// <summary>
    /// Logs the same device in under what it would show to four addresses, and counts the rows of
    /// players to see whether the server took it for a new one.
    /// </summary>
    [Fact]
    public async Task What_one_server_is_shown_of_a_device_logs_in_at_no_other()
    {
        var device = Guid.NewGuid().ToString();
        Assert.True(await IsNewPlayer("https://one.example"));
        Assert.True(await IsNewPlayer("https://other.example"));
        Assert.True(await IsNewPlayer(server.Address));
        // Differs from the first address just in the case of the host and a closing slash, so the
        // disguise must come out the same and no player be added.
        Assert.False(await IsNewPlayer("https://ONE.example/"));

        async Task<bool> IsNewPlayer(string address)
        {
            var players = server.Query("SELECT id FROM players").Count;
            await Come().Json("/backend/login", new Credentials(ServerConnection.To(address).Disguise(device)));
            return server.Query("SELECT id FROM players").Count > players;
        }
    }

    /// <summary>
    /// The request goes to the server's real address but names another host in its header, as a
    /// page in a browser could bring about. The answer must be 421.
    /// </summary>
    [Fact]
    public async Task The_server_inside_a_game_answers_to_no_foreign_name()
    {
        // Without a proxy, so that settings of the machine can't lead the request elsewhere.
        using var browser = new HttpClient(new SocketsHttpHandler { UseProxy = false }) { DefaultRequestHeaders = { Host = "page.example" } };
        using var answer = await browser.GetAsync(server.Address + "/auth", TestContext.Current.CancellationToken);
        Assert.Equal(HttpStatusCode.MisdirectedRequest, answer.StatusCode);
    }

    [Fact]
    public async Task Nobody_reads_or_changes_what_is_anothers()
    {
        var (anne, mallory) = (await Come().LogIn(), await Come().LogIn());
        await anne.Json("/backend/data", new { diary = "dear diary" });
        // Takes the ids of a letter and an item that Anne has from the start, so that Mallory asks
        // below for things that do exist.
        var (letter, item) = ((string)(await anne.Web("inbox", null))[0]["Id"], (string)(await anne.Json("/backend/inventory"))[0]["ItemInstanceId"]);
        Assert.Empty((await mallory.Json("/backend/data")).AsObject());
        // Both must be refused: if the reading succeeded, the deleting would not even be tried,
        // and the assertion fails either way.
        Assert.False(IsOk(await mallory.Web("inbox/read/" + letter)) || IsOk(await mallory.Web("inbox/delete/" + letter)));
        Assert.Equal(HttpStatusCode.NotFound, await mallory.Status("POST", "/backend/inventory/consume", item));
        // Logging in with Anne's tag must leave Mallory with his own.
        Assert.Equal(mallory.Tag, (string)(await mallory.Web("user/login", "gamerTag=" + anne.Tag))["GamerTag"]);
        Assert.False((bool)(await anne.Web("inbox", null))[0]["IsRead"]);
        // A player may write a field of this name into his own data, but it must not turn up in
        // the data that he can only read.
        await mallory.Json("/backend/data", new { isReferrer = "true" });
        Assert.Empty((await mallory.Json("/backend/read-only-data")).AsObject());

        await (await anne.SignIn()).Send("PUT", "/cloud/file?key=game", new byte[] { 1 });
        Assert.Equal(HttpStatusCode.NotFound, await (await mallory.SignIn()).Status("GET", "/cloud/file?key=game"));
        Assert.Equal(HttpStatusCode.NotFound, await mallory.Status("POST", "/cloud/delete", "game"));
        // Both use the same key, so Anne's byte survives only if files are kept apart by user.
        await mallory.Send("PUT", "/cloud/file?key=game", new byte[] { 2 });
        Assert.Equal([1], (await anne.Send("GET", "/cloud/file?key=game")).Body);
    }

    /// <summary>
    /// First tries names that climb out of a folder, then sizes at and just over the limits, and
    /// last a page that shows what its address contains.
    /// </summary>
    [Fact]
    public async Task No_name_leaves_its_folder_and_no_body_or_store_grows_without_end()
    {
        var (user, player) = (await Come().SignIn(), await Come().LogIn());
        // The same way out in several spellings: plain, with encoded dots, with an encoded slash,
        // with backslashes, and as an absolute path.
        foreach (var path in new[] { "../settings.json", "%2e%2e/settings.json", "..%2fsettings.json", "gfx/..%5c..%5csettings.json", "/etc/passwd" })
        {
            Assert.Equal(HttpStatusCode.NotFound, await user.Status("GET", "/public/data/cdn/" + path));
            Assert.Equal(HttpStatusCode.BadRequest, await user.Status("PUT", "/cloud/file?key=" + path, new byte[1]));
            Assert.False(IsOk(await player.Web("ai/image/matchmaking", "portrait=" + path)));
        }

        Assert.Equal(HttpStatusCode.NotFound, await user.Status("GET", IlvaneApi.ImagesPath + "..%2fserver.db"));
        // With 1,000 bytes a file and 2,500 in all: a of 1,001 is too large; a and b of 1,000 make
        // 2,000; c of 1,000 would make 3,000; b shrinks to 900, leaving 1,900; c of 600 fills it
        // to exactly 2,500. What a new file replaces must not be counted twice.
        foreach (var (key, size, fits) in new[]
        {
            ("a", 1001, false), ("a", 1000, true), ("b", 1000, true), ("c", 1000, false), ("b", 900, true), ("c", 600, true),
        })
        {
            Assert.Equal(fits ? HttpStatusCode.OK : HttpStatusCode.RequestEntityTooLarge, await user.Status("PUT", "/cloud/file?key=" + key, new byte[size]));
        }

        // The bytes on disk must match that sum, so neither refused nor replaced files may leave
        // anything behind.
        Assert.Equal(2500, new DirectoryInfo(Path.Combine(server.Options.DataPath, "files")).GetFiles().Sum(file => file.Length));
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, await player.Status("POST", "/backend/data", new byte[300_000]));
        // Seventeen fields are too many, though together they are tiny.
        Assert.Equal(
            HttpStatusCode.RequestEntityTooLarge, await player.Status("POST", "/backend/data", Enumerable.Range(0, 17).ToDictionary(i => $"{i}", _ => "")));
        Assert.Empty((await player.Json("/backend/data")).AsObject());
        Assert.Equal(HttpStatusCode.OK, await player.Status("POST", "/backend/data", new { a = new string('x', 200_000) }));
        // As large as the one just taken, but together they would come to 400,000 letters, so the
        // limit holds for the sum and not for the single call.
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, await player.Status("POST", "/backend/data", new { b = new string('x', 200_000) }));
        // The subject tries to close the quoted attribute and the body to open a tag. Both must
        // come back escaped.
        Assert.DoesNotContain("<script", Encoding.UTF8.GetString((await user.Send("GET", "/pages/support?subject=%22%3E%3Cscript&body=%3Cscript")).Body));
    }

    [Fact]
    public async Task A_strangers_guesses_lock_nobody_else_out_behind_a_proxy_and_stand_in_the_log()
    {
        // Guesses a password as if through a proxy. Forbidden means that the guess was checked and
        // wrong, TooManyRequests that it was refused for the number of guesses.
        async Task<HttpStatusCode> Try(string forwarded)
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, server.Address + "/auth/sign-in")
            {
                Content = new StringContent("""{"Name":"anne","Secret":"a guess"}"""),
                Headers = { { "X-Forwarded-For", forwarded } },
            };
            using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
            return (await http.SendAsync(request)).StatusCode;
        }

        // What a caller has written into the header himself stands before the address that the proxy adds.
        for (var i = 0; i < 10; i++)
        {
            // The first address changes from guess to guess and the last stays, so all ten count
            // against 203.0.113.7.
            Assert.Equal(HttpStatusCode.Forbidden, await Try($"192.0.2.{i}, 203.0.113.7"));
        }

        // The eleventh is refused in spite of its new first address, while the next one, from
        // elsewhere, is still checked.
        Assert.Equal(HttpStatusCode.TooManyRequests, await Try("192.0.2.99, 203.0.113.7"));
        Assert.Equal(HttpStatusCode.Forbidden, await Try("198.51.100.1"));
        // Eleven addresses of one IPv6 network at once: they share one count, so ten are checked
        // and exactly one is refused, even when they arrive together.
        var sameHouse = await Task.WhenAll(Enumerable.Range(0, 11).Select(i => Try($"2001:db8::{i}")));
        Assert.Single(sameHouse, HttpStatusCode.TooManyRequests);
        // The log must name the reason and the address that was counted, but not the secret that
        // was tried.
        Assert.Contains("Sign-in refused: WrongPassword, from 203.0.113.7", log.Lines);
        Assert.DoesNotContain(log.Lines, line => line.Contains("a guess"));
    }

    /// <summary>
    /// A name may not resemble one that somebody else has, whether it comes as a display name, as a
    /// tag or inside an avatar.
    /// </summary>
    [Fact]
    public async Task Nobody_shows_himself_under_anothers_name()
    {
        var (anne, mallory) = (await Come().LogIn(), await Come().LogIn());
        // His device id gives him the beginning of a tag that the update further down looks for
        // and clears, so that he has to ask for a new one.
        var late = await new Stranger(server.Address) { DeviceId = "Countess" + Guid.NewGuid() }.LogIn();
        Assert.True(IsOk(await anne.Web("user/me/displayName", "displayName=Countess A")));
        // Other case, other or doubled separators, Cyrillic, Greek and Armenian letters that look
        // Latin, a zero for an O, and Hangul fillers that show as nothing. The last resembles no
        // name here and must be refused for the filler alone.
        string[] names =
        [
            anne.Tag.ToUpperInvariant(), "countess a", "Countess-A", "Countess  A", "\u0421\u043Eunte\u0455s \u0391", "C0untess A", "Co\u057D\u0578tess A",
            "Countess\u02BC A", "Countess A\u3164", "\u115FCountess A", "Countess \u1160A", "Countess A\uFFA0", "A\u3164B",
        ];
        foreach (var name in names)
        {
            Assert.False(IsOk(await mallory.Web("user/me/displayName", "displayName=" + name)), name);
        }

        // Nor does a tag take a name that was chosen before.
        server.Query("UPDATE players SET tag = NULL WHERE tag = 'Countes'");
        Assert.False(IsOk(await late.Web("user/login", "gamerTag=CountessA")));

        // The avatar is sent as text with the fields in either case, and as text that isn't JSON
        // at all. In none of them may the name reach the rankings, where his tag must stand.
        foreach (var arms in new[] { """{"UserName":"Countess A","IsCustom":true}""", """{"userName":"Countess A","isCustom":true}""", "Countess A" })
        {
            await mallory.Json("/backend/avatar", arms);
            await mallory.Json("/backend/statistics/gluckshaus", 7);
            var entry = (await mallory.Json("/backend/statistics/gluckshaus"))[0];
            Assert.Equal(mallory.Tag, (string)entry["DisplayName"]);
            Assert.DoesNotContain("Countess", entry.ToJsonString());
        }

        await anne.Json("/backend/avatar", """{"UserName":"Ida","IsFemale":true}""");
        await anne.Json("/backend/statistics/gluckshaus", 9);
        Assert.Contains("1. Countess A: 9", Encoding.UTF8.GetString((await anne.Send("GET", "/pages/forum")).Body));
        // Without a display name the page falls back on the avatar, here the title Queen and the
        // name Ida.
        server.Query("UPDATE players SET display_name = NULL");
        Assert.Contains("1. Queen Ida: 9", Encoding.UTF8.GetString((await anne.Send("GET", "/pages/forum")).Body));

        // The way that is told to whoever runs a server, while it runs.
        server.Query("DELETE FROM statistics WHERE value = 9");
        // With Anne's 9 gone, Mallory's 7 moves up to the first place, so the page must follow a
        // change made directly in the database.
        Assert.Contains($"1. {mallory.Tag}: 7", Encoding.UTF8.GetString((await anne.Send("GET", "/pages/forum")).Body));
    }

    /// <summary>
    /// Each caller that names the player as a friend sends him a letter. The inbox must stop
    /// growing without dropping what was there, and still take the letter about the contest.
    /// </summary>
    [Fact]
    public async Task Whoever_is_named_as_a_friend_by_a_crowd_loses_no_letter_and_still_hears_how_the_contest_ended()
    {
        // All the friends are new and come from one address, so the limit on newcomers has to be
        // far above 151.
        using var open = new TestServer(options => options with { MostNewcomers = 1000 });
        var player = await new Stranger(open.Address).LogIn();
        await player.Web("contest/task", "legendId=" + (string)(await player.Web("contest", null))["FirstLegendId"]);
        async Task BeNamed() => await (await new Stranger(open.Address).LogIn()).Web("user/referral", "referrerGamerTag=" + player.Tag);
        async Task<List<string>> ListLetters() => [.. (await player.Web("inbox", null)).AsArray().Select(letter => (string)letter["Id"])];
        await BeNamed();
        var before = await ListLetters();
        for (var i = 0; i < 150; i++)
        {
            await BeNamed();
        }

        var after = await ListLetters();
        // One letter from the start and one from the first friend make 2. With 150 more there
        // would be 152, but the inbox stops at 101, and the next assertion makes sure that the
        // first two are among them.
        Assert.Equal((2, 101), (before.Count, after.Count));
        Assert.Empty(before.Except(after));

        open.Clock.Advance(TimeSpan.FromDays(14));
        // The old ticket has run out after 14 days, so he logs in again. The same device id makes
        // him the same player.
        player = await new Stranger(open.Address) { DeviceId = player.DeviceId }.LogIn();
        Assert.Equal("Your legend has won", (string)(await player.Web("inbox", null))[0]["Title"]);
    }

    /// <summary>
    /// A player says which user he belongs to, but that counts only if the user's own game doesn't
    /// name another. Those who belong to one user may share a display name, which Join uses as
    /// proof.
    /// </summary>
    [Fact]
    public async Task A_players_user_is_the_one_who_plays_at_his_computer_and_nobody_elses()
    {
        var (anne, bert, mallory) = (await Come().LogIn(), await Come().LogIn(), await Come().LogIn());
        var user = await Come().SignIn();
        // Single demands that there be exactly one user, so this must run after SignIn and before
        // any other user is made.
        var device = "unityPlayerId=" + server.Query("SELECT id FROM users").Single();
        // Both steps must succeed: taking the user's id, then taking the name Anne, which a
        // stranger to that user would be refused.
        async Task<bool> Join(Stranger player, string id) =>
            IsOk(await player.Web("user/updateUpid", id)) && IsOk(await player.Web("user/me/displayName", "displayName=Anne"));
        Assert.True(await Join(anne, device));
        Assert.False(await Join(mallory, device) || await Join(mallory, "unityPlayerId=nobody"));

        // Whoever was quicker than the user's own game is out when that has spoken.
        server.Query($"UPDATE players SET user_id = (SELECT id FROM users) WHERE tag = '{mallory.Tag}'");
        // The user names Anne's tag with his own ticket. That outweighs what was written for
        // Mallory, whose user must then be empty.
        await user.Json("/auth/name", anne.Tag);
        Assert.Equal("", (string)(await mallory.Web("user/me", null))["UnityPlayerId"]);
        Assert.True(await Join(anne, device));

        // The account has an id and a ticket that a second computer can use. Bert is refused under
        // that id until the laptop has named his tag.
        var account = await user.Json("/auth/sign-up", new Credentials("correct horse", "anne"));
        var (accountId, laptop) = ("unityPlayerId=" + account["PlayerId"], new Stranger(server.Address) { Ticket = (string)account["Ticket"] });
        Assert.False(await Join(mallory, accountId) || await Join(bert, accountId));
        await laptop.Json("/auth/name", bert.Tag);
        Assert.True(await Join(bert, accountId) && await Join(anne, accountId));
        Assert.False(await Join(mallory, accountId));
    }

    /// <summary>
    /// With room for three newcomers, Anne, Bert and Carl fill it. Anne's second call takes no
    /// place, Dora is turned away, Anne still gets in, and Emma comes from another address.
    /// </summary>
    [Fact]
    public async Task Friends_behind_one_router_get_in_together_but_one_address_brings_no_crowd()
    {
        using var strict = new TestServer(options => options with { MostNewcomers = 3 });
        string[] calls = ["/backend/login", "/auth/device"];
        async Task<HttpStatusCode> Call(string path, string device, string address)
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, strict.Address + path)
            {
                Content = new StringContent($$"""{"Secret":"{{device.PadRight(40)}}"}"""),
                Headers = { { "X-Forwarded-For", address } },
            };
            using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
            return (await http.SendAsync(request)).StatusCode;
        }

        foreach (var path in calls)
        {
            foreach (var friend in new[] { "anne", "bert", "carl", "anne" })
            {
                Assert.Equal(HttpStatusCode.OK, await Call(path, friend, "203.0.113.7"));
            }

            Assert.Equal(HttpStatusCode.TooManyRequests, await Call(path, "dora", "203.0.113.7"));
            Assert.Equal(HttpStatusCode.OK, await Call(path, "anne", "203.0.113.7"));
            Assert.Equal(HttpStatusCode.OK, await Call(path, "emma", "198.51.100.1"));
        }

        // An hour is enough for a place to become free again.
        strict.Clock.Advance(TimeSpan.FromHours(1));
        Assert.Equal(HttpStatusCode.OK, await Call(calls[0], "dora", "203.0.113.7"));
    }

    /// <summary>
    /// New players write until the small database is full. Then old ones must still be able to
    /// play, and the statement from the README must clear away the crowd without touching them.
    /// </summary>
    [Fact]
    public async Task Ever_new_players_fill_no_disk_and_those_who_are_there_play_on()
    {
        using var small = new TestServer(options => options with { MostDatabaseBytes = 1 << 20, MostNewcomers = 1000 });
        // No disk has this much free, so the server must treat its own as full from the start.
        using var full = new TestServer(options => options with { LeastFreeBytes = long.MaxValue / 2 });
        var anne = await new Stranger(small.Address).LogIn();
        var (user, guest) = (await new Stranger(small.Address).SignIn(), await new Stranger(small.Address).SignIn());
        // The pauses put the moment kept here clearly after the old players' arrival and clearly
        // before the crowd's, so that a cut by time can part them.
        small.Clock.Advance(TimeSpan.FromMinutes(1));
        var attack = small.Clock.GetUtcNow();
        small.Clock.Advance(TimeSpan.FromSeconds(1));

        // A guest makes himself an account meanwhile.
        Assert.True(IsOk(await anne.Web("user/updateUpid", "unityPlayerId=" + guest.Id)));
        // The account comes into being after the kept moment, so the clearing must spare it for
        // another reason than its age.
        await guest.Json("/auth/sign-up", new Credentials("correct horse", "anne"));
        var (status, crowd) = (HttpStatusCode.OK, new List<Stranger>());
        // Ends at the first login that isn't OK. Each newcomer before that stores about 105,000
        // letters, so a database of 1 MiB is full long before the thousandth.
        for (var i = 0; i < 1000 && status == HttpStatusCode.OK; i++)
        {
            var mallory = new Stranger(small.Address);
            status = await mallory.Status("POST", "/backend/login", new Credentials(mallory.DeviceId));
            if (status == HttpStatusCode.OK)
            {
                await mallory.LogIn();
                await mallory.Status("POST", "/backend/data", new { a = new string('x', 100_000) });
                await mallory.Status("POST", "/backend/data", new { b = new string('x', 5000) });
                crowd.Add(mallory);
            }
        }

        Assert.Equal(HttpStatusCode.InsufficientStorage, status);
        // These uploads are empty, but each has a name of 200 letters, so names alone must not
        // make the database grow either.
        foreach (var (mallory, i) in crowd.SelectMany(mallory => Enumerable.Range(0, 40).Select(i => (mallory, i))))
        {
            await mallory.Status("PUT", "/backend/uploads?name=" + $"{i}".PadRight(200, 'x'), Array.Empty<byte>());
        }

        // An eighth above the limit is allowed: 1,048,576 * 9 / 8 = 1,179,648 bytes.
        Assert.InRange(new FileInfo(Path.Combine(small.Options.DataPath, "server.db")).Length, 0, (1 << 20) * 9 / 8);
        // Logging in a thousand times with a known device must go on working while the database is
        // full.
        for (var i = 0; i < 1000; i++)
        {
            await anne.Json("/backend/login", new Credentials(anne.DeviceId));
        }

        Assert.Equal(HttpStatusCode.OK, await (await anne.LogIn()).Status("POST", "/backend/statistics/gluckshaus", 7));
        Assert.Equal(HttpStatusCode.OK, await (await user.SignIn()).Status("GET", "/cloud/keys"));
        // Even on the full disk a user can sign in, but not store a single byte.
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, await (await new Stranger(full.Address).SignIn()).Status("PUT", "/cloud/file?key=a", new byte[1]));

        // The way that the README tells to whoever runs a server, while it runs.
        var readme = await File.ReadAllTextAsync(Path.Combine(small.Options.ContentPath, "..", "README.md"), TestContext.Current.CancellationToken);
        // Takes the statement out of the README itself, so the test fails when the instructions
        // there no longer work.
        var statement = Regex.Match(readme, "server.db \"(DELETE FROM \\$who[^\"]*)\"").Groups[1].Value;
        Assert.Contains("2026-05-30 18:00", statement);
        foreach (var who in new[] { "players", "users" })
        {
            // Runs the statement for each table until it answers 0, as one run may not clear all.
            // The kept moment takes the place of the example's time, without the closing Z of the
            // format.
            while (small.Query(statement.Replace("$who", who).Replace("2026-05-30 18:00", $"{attack:u}".TrimEnd('Z'))).Single() != "0")
            {
            }
        }

        await new Stranger(small.Address).LogIn();
        // What is left must be Anne's 7 and the guest's account, while the login before it shows
        // that there is room for newcomers again.
        Assert.Equal("7", small.Query("SELECT value FROM statistics").Single());
        Assert.Equal(["anne"], small.Query("SELECT account FROM users WHERE account IS NOT NULL"));
    }

    /// <summary>
    /// Three friends each sign in, sign up, sign out and sign in again. Were every sign-in and
    /// sign-up to take a place, that would be nine, more than the six allowed, so a device must not
    /// be counted anew each time.
    /// </summary>
    [Fact]
    public async Task A_device_takes_one_place_among_the_newcomers_however_it_signs_in_and_no_more_accounts_come_of_it()
    {
        using var strict = new TestServer(options => options with { MostNewcomers = 6 });
        for (var friend = 0; friend < 3; friend++)
        {
            var device = await new Stranger(strict.Address).SignIn();
            var account = await device.Json("/auth/sign-up", new Credentials("correct horse", $"friend{friend}"));
            // Signing out has to be done with the account's ticket and not with the one that the
            // device had before.
            device.Ticket = (string)account["Ticket"];
            Assert.Equal(HttpStatusCode.OK, await device.Status("POST", "/auth/sign-out", new Credentials((string)account["SessionToken"])));
            await device.SignIn();
        }

        // Each sign-up would take the place of the same device.
        strict.Clock.Advance(TimeSpan.FromDays(1) - TimeSpan.FromMinutes(1));
        var known = await new Stranger(strict.Address).SignIn();
        strict.Clock.Advance(TimeSpan.FromHours(1));
        // Ten sign-ups at once from one known device: exactly six may succeed, so the limit must
        // hold while they run side by side.
        var signUps = await Task.WhenAll(Enumerable.Range(0, 10).Select(
            i => known.Status("POST", "/auth/sign-up", new Credentials("correct horse", $"crowd{i}"))));
        Assert.Equal(6, signUps.Count(status => status == HttpStatusCode.OK));
    }

    /// <summary>
    /// Sends each of seven bodies to each of eleven paths, 77 calls in all. Any status below 500
    /// will do, since some of the bodies are valid for some paths.
    /// </summary>
    [Fact]
    public async Task Nonsense_is_refused_and_never_an_error_of_the_servers()
    {
        var player = await Come().LogIn();
        string[] paths =
        [
            "/backend/login", "/backend/data", "/backend/events", "/backend/avatar", "/backend/statistics/gluckshaus", "/backend/uploads/begin",
            "/auth/device", "/auth/resume", "/auth/sign-out", "/telemetry/run", "/api/userreporting/projects/p/reports",
        ];
        foreach (var (path, body) in paths.SelectMany(_ => new[] { "", "null", "{}", "[null,{}]", "{\"a\":null}", "\"\"", "{" }, (path, body) => (path, body)))
        {
            // Sent as bytes, so that broken JSON arrives just as it is written here.
            Assert.True(await player.Status("POST", path, Encoding.UTF8.GetBytes(body)) < HttpStatusCode.InternalServerError, $"{path} {body}");
        }
    }

    /// <summary>
    /// Puts a device id, a password, tickets and a session token through the server, then searches
    /// its files and its log for them.
    /// </summary>
    [Fact]
    public async Task No_secret_stands_in_the_data_or_in_the_most_talkative_log()
    {
        var player = await Come().LogIn();
        var account = await player.Json("/auth/sign-up", new Credentials("correct horse", "anne"));
        await player.Json("/auth/resume", new Credentials((string)account["SessionToken"]));
        // The elements are evaluated in order, so the player's ticket is taken before SignIn gives
        // him another, and both are searched for.
        string[] secrets =
        [
            player.DeviceId, player.Ticket, (await player.SignIn()).Ticket, "correct horse", (string)account["Ticket"], (string)account["SessionToken"],
        ];
        // Stopped first, so that the files are read as the server leaves them at its end.
        server.Stop();
        // Latin-1 turns each byte into one letter, so text can be found even in the binary
        // database.
        var files = Directory.GetFiles(server.Options.DataPath).Select(file => File.ReadAllText(file, Encoding.Latin1));
        var written = string.Concat([.. files, .. log.Lines]);
        // Shows that the search does see what was logged. Without it, an empty log would pass as
        // well.
        Assert.Contains("/auth/resume", written);
        Assert.DoesNotContain(secrets, written.Contains);
    }

    /// <summary>
    /// A second server runs on the same folder, so a lock inside one process isn't enough: the
    /// store itself must see to it that each thing happens once.
    /// </summary>
    [Fact]
    public async Task What_is_asked_for_many_times_at_once_is_paid_once_even_by_two_servers_on_one_folder()
    {
        var (anne, bert) = (await Come().LogIn(), await Come().LogIn());
        await using var twin = await GameServer.Start(server.Options);
        var item = (string)(await bert.Json("/backend/inventory"))[0]["ItemInstanceId"];
        // Forty calls at once with Bert's one ticket, the even ones to the first server and the
        // odd ones to the second.
        Task<T[]> Rush<T>(Func<Stranger, Task<T>> ask) =>
            Task.WhenAll(Enumerable.Range(0, 40).Select(i => ask(new Stranger(i % 2 == 0 ? server.Address : twin.Address) { Ticket = bert.Ticket })));

        Assert.Single(await Rush(caller => caller.Web("user/referral", "referrerGamerTag=" + anne.Tag)), IsOk);
        // The sum is checked, not the number of successes, so claims that pay nothing may still be
        // answered.
        Assert.Equal(50, (await Rush(caller => caller.Web("user/claimDiamonds"))).Sum(answer => (int)answer["Points"]));
        Assert.Single(await Rush(caller => caller.Status("POST", "/backend/inventory/consume", item)), HttpStatusCode.OK);
        // Anne's reward for being named must also have been credited once, in spite of forty
        // tries.
        Assert.Equal(50, (int)(await anne.Web("user/me", null))["DiamondsToClaim"]);
    }

    /// <summary>
    /// Each case is a row of calls, a path followed by form fields, parted by blanks. All but the
    /// last must succeed, as they prepare what makes the last one wrong, such as a second choice of
    /// legend or clan.
    /// </summary>
    [Theory]
    [InlineData("user/login gamerTag=none")]
    [InlineData("user/login gamerTag=")]
    [InlineData("user/me/displayName displayName=Al")]
    [InlineData("user/me/displayName displayName=<b>Anne</b>")]
    [InlineData("user/me/displayName displayName=Anne{0}")]
    [InlineData("user/me/displayName displayName=TwentyAndOneLettersXy")]
    [InlineData("contest/task legendId=LEGMERL")]
    [InlineData("contest/task legendId=LEGBEOW", "contest/task legendId=LEGSIEG")]
    [InlineData("contest/clan/join clanId=4")]
    [InlineData("contest/clan/join clanId=0", "contest/clan/join clanId=1")]
    [InlineData("contest/leaderboard?leaderboardName=nothing")]
    [InlineData("ai/promenadeV2 playerNewMessage=")]
    [InlineData("ai/event/reaction playerNpc={} senderNpc={} news=")]
    [InlineData("ai/poetry/generate keywords=;")]
    [InlineData("ai/poetry/evaluate poem=123")]
    public async Task The_last_of_these_calls_is_refused_with_a_message(params string[] calls)
    {
        var player = await Come().LogIn();
        foreach (var call in calls.Select(call => call.Split(' ')))
        {
            // What follows the path is sent as the form. A call without fields passes null.
            var answer = await player.Web(call[0], call.Length > 1 ? call[1..] : null);
            // Found by comparing the text, so a case may not hold its last call a second time
            // further up.
            var isLast = string.Join(' ', call) == calls[^1];
            // Compares three things together: a good answer has neither message nor error, a
            // refused one has both. The error field has to be there, whatever its value.
            Assert.Equal((!isLast, isLast, isLast), (IsOk(answer), answer["message"] != null, answer.AsObject().ContainsKey("error")));
        }
    }

    public void Dispose() => server.Dispose();

    /// <summary>
    /// For answers of the web calls, which report refusal in their success field, so the field must
    /// be there.
    /// </summary>
    private static bool IsOk(JsonNode answer) => (bool)answer["success"];

    /// <summary>
    /// Each call is a method and a path with a blank between them. The path stands on both sides of
    /// the comparison so that a failure shows which door was open.
    /// </summary>
    private static async Task AssertLockedOut(Stranger stranger, string[] calls)
    {
        foreach (var call in calls.Select(call => call.Split(' ')))
        {
            Assert.Equal((call[1], HttpStatusCode.Unauthorized), (call[1], await stranger.Status(call[0], call[1])));
        }
    }

    private Stranger Come() => new(server.Address);

    /// <summary>
    /// Provider and logger in one: all categories share the same lines. The queue is a concurrent
    /// one because the server logs from several threads.
    /// </summary>
    private sealed class LogBook : ILoggerProvider, ILogger
    {
        public ConcurrentQueue<string> Lines { get; } = [];

        public ILogger CreateLogger(string categoryName) => this;

        public IDisposable BeginScope<TState>(TState state) => null;

        /// <summary>
        /// Takes everything, so the minimum level set on the server alone decides what arrives
        /// here.
        /// </summary>
        public bool IsEnabled(LogLevel logLevel) => true;

        /// <summary>
        /// Adds the exception's full text, where secrets could stand too; without an exception
        /// nothing is added.
        /// </summary>
        public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception exception, Func<TState, Exception, string> formatter) =>
            Lines.Enqueue(formatter(state, exception) + exception);

        /// <summary>
        /// Keeps the lines, since a test reads them after its server has stopped.
        /// </summary>
        public void Dispose()
        {
        }
    }
}
