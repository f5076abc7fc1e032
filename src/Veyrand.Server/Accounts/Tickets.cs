using Veyrand.Server.Storage;

namespace Veyrand.Server.Accounts;

/// <summary>The random texts by which a caller shows who he is, until they expire.</summary>
internal sealed class Tickets(Database database)
{
    /// <summary>Whoever signs in more often loses the oldest, or he could fill the database with them.</summary>
    private const int MostOfAKind = 20;

    public string Issue(TicketKind kind, string owner) => database.Write(() =>
    {
        var ticket = Secrets.Create();
        var expires = database.Now.AddDays(kind == TicketKind.Remembered ? 90 : 1).ToUnixTimeMilliseconds();
        database.Run($"DELETE FROM tickets WHERE expires <= {database.NowMs}");
        database.Run($"INSERT INTO tickets VALUES ({Secrets.Hash(ticket)}, {kind}, {owner}, {expires})");
        database.Run($"""
            DELETE FROM tickets WHERE rowid IN
                (SELECT rowid FROM tickets WHERE owner = {owner} AND kind = {kind} ORDER BY expires DESC, rowid DESC LIMIT -1 OFFSET {MostOfAKind})
            """);
        return ticket;
    });

    public string? GetOwner(TicketKind kind, string? ticket) => string.IsNullOrEmpty(ticket)
        ? null
        : database.GetText($"SELECT owner FROM tickets WHERE hash = {Secrets.Hash(ticket)} AND kind = {kind} AND expires > {database.NowMs}");

    public void Revoke(string? ticket) => database.Run($"DELETE FROM tickets WHERE hash = {Secrets.Hash(ticket ?? "")}");
}
