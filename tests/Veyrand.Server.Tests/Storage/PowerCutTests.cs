/*
 * Overwrites one cloud file and deletes another, rolls the database back to what had reached the
 * disk by then, and checks that both changes are still there.
 */
using System.Net;
using Veyrand.Server.Tests.Support;
using Xunit;

namespace Veyrand.Server.Tests.Storage;

public sealed class PowerCutTests
{
    [Fact]
    public async Task Files_that_were_replaced_or_deleted_just_before_a_power_cut_are_so_after_it()
    {
        using var server = new TestServer();
        var user = await new Stranger(server.Address).SignIn();
        Assert.Equal([HttpStatusCode.OK, HttpStatusCode.OK], [await Send("replaced", 1), await Send("deleted", 1)]);
        server.Stop();
        // Made while the server is stopped: it copies the database and must be in place before
        // SQLite opens its files.
        using (var cut = new PowerCut(server.Options.DataPath))
        {
            server.Start();
            Assert.Equal([HttpStatusCode.OK, HttpStatusCode.OK], [await Send("replaced", 2), await Come().Status("POST", "/cloud/delete", "deleted")]);
            cut.Happen(server.Stop);
        }

        server.Start();
        Assert.Equal("""["replaced"]""", (await Come().Json("/cloud/keys")).ToJsonString());
        Assert.Equal([2], (await Come().Send("GET", "/cloud/file?key=replaced")).Body);

        // Made anew for each call, since every start changes the address.
        Stranger Come() => new(server.Address) { Ticket = user.Ticket };
        Task<HttpStatusCode> Send(string key, byte content) => Come().Status("PUT", "/cloud/file?key=" + key, new[] { content });
    }
}
