/*
 * Takes a current database back to an older layout by SQL, restarts the server on it, and checks
 * that tickets and a name survive while a lookalike name is emptied.
 */
using Veyrand.Server.Tests.Support;
using Xunit;

namespace Veyrand.Server.Tests.Storage;

public sealed class OldDataTests
{
    /// <summary>
    /// Triggers and indexes go before the columns, because SQLite refuses to drop a column that one
    /// of them still uses.
    /// </summary>
    private const string WithoutLaterSteps = """
        DROP TRIGGER user_gone;
        DROP INDEX players_by_tag_key; DROP INDEX players_by_name_key; DROP INDEX players_by_user; DROP INDEX players_by_owner;
        DROP INDEX tickets_by_owner; DROP INDEX telemetry_by_sender;
        ALTER TABLE players DROP COLUMN joined; ALTER TABLE players DROP COLUMN owner;
        ALTER TABLE players DROP COLUMN tag_key; ALTER TABLE players DROP COLUMN name_key;
        ALTER TABLE users DROP COLUMN joined; ALTER TABLE users DROP COLUMN tag;
        CREATE TRIGGER user_gone AFTER DELETE ON users BEGIN
            DELETE FROM players WHERE user_id = OLD.id;
        END;
        PRAGMA user_version = 0;
        """;

    [Fact]
    public async Task Data_of_an_older_server_keep_their_players_and_names_and_lose_a_name_that_only_looked_like_anothers()
    {
        using var server = new TestServer();
        var (anne, mallory) = (await new Stranger(server.Address).LogIn(), await new Stranger(server.Address).LogIn());
        await anne.Web("user/me/displayName", "displayName=Anne the Red");
        // Written past the server into its database: U+3164 is a letter that shows as blank, so
        // the two names differ as text but look the same.
        server.Query($"UPDATE players SET display_name = 'Anne the Red' || char(0x3164) WHERE tag = '{mallory.Tag}'");
        server.Stop();
        server.Query(WithoutLaterSteps);

        server.Start();

        (anne, mallory) = (new Stranger(server.Address) { Ticket = anne.Ticket }, new Stranger(server.Address) { Ticket = mallory.Ticket });
        Assert.Equal("Anne the Red", (string)(await anne.Web("user/me", null))["DisplayName"]);
        Assert.Equal("", (string)(await mallory.Web("user/me", null))["DisplayName"]);
        Assert.False((bool)(await mallory.Web("user/me/displayName", "displayName=anne the red"))["success"]);
        // The test clock stands still unless moved, so the exact millisecond can be expected;
        // DISTINCT folds both players into one row.
        Assert.Equal([server.Clock.GetUtcNow().ToUnixTimeMilliseconds().ToString()], server.Query("SELECT DISTINCT joined FROM players"));
    }
}
