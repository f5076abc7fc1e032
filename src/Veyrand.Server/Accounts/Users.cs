using Veyrand.Core.Platform;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Accounts;

/// <summary>The owners of cloud files: a device that has signed in anonymously, or an account with a name and a password.</summary>
internal sealed class Users(Database database, Tickets tickets, FileStore files)
{
    public SignIn SignInDevice(string? deviceId, Action admitNewcomer) => database.Write(() =>
    {
        var hash = Secrets.HashDeviceId(deviceId);
        if (database.GetText($"SELECT id FROM users WHERE device_hash = {hash}") is not { } id)
        {
            admitNewcomer();
            id = Database.NewId();
            database.Run($"INSERT INTO users (id, device_hash, joined) VALUES ({id}, {hash}, {database.NowMs})");
        }

        return Admit(id, null);
    });

    /// <summary>Makes an account. Where the device is known, the account takes its place and is no newcomer.</summary>
    public SignIn SignUp(string name, string password, string? deviceTicket, Action admitAccount, Action admitNewcomer)
    {
        Refusal.Unless(Names.Account.IsMatch(name), nameof(SignInError.BadName));
        Refusal.Unless(password.Length is >= 8 and <= 200, nameof(SignInError.WeakPassword));
        var (id, hash) = (Database.NewId(), Secrets.HashPassword(password));
        return files.DeleteWithOwners(id, () =>
        {
            var isNew = database.Run($"""
                INSERT OR IGNORE INTO users (id, account, password_hash, name, joined) VALUES ({id}, {name}, {hash}, {name}, {database.NowMs})
                """) == 1;
            Refusal.Unless(isNew, nameof(SignInError.NameTaken), StatusCodes.Status409Conflict);
            admitAccount();
            if (!Adopt(id, deviceTicket))
            {
                admitNewcomer();
            }

            return Admit(id, tickets.Issue(TicketKind.Remembered, id));
        });
    }

    public SignIn SignInAccount(string name, string password, string? deviceTicket)
    {
        var (id, hash) = database.List($"SELECT id, password_hash FROM users WHERE account = {name}", row => (row.GetString(0), row.GetString(1)))
            .FirstOrDefault();
        Refusal.Unless(Secrets.IsPassword(password, hash), nameof(SignInError.WrongPassword), StatusCodes.Status403Forbidden);
        return files.DeleteWithOwners(id, () =>
        {
            Adopt(id, deviceTicket);
            return Admit(id, tickets.Issue(TicketKind.Remembered, id));
        });
    }

    public SignIn Resume(string? token) => Admit(
        tickets.GetOwner(TicketKind.Remembered, token) ?? throw new Refusal(nameof(SignInError.Expired), StatusCodes.Status403Forbidden),
        token);

    /// <summary>
    /// Notes by which tag the user's game goes. An account keeps the name that it signs in with, and has players on several computers;
    /// the user of a single computer has that one player.
    /// </summary>
    public string Rename(string id, string name) => database.Write(() =>
    {
        Refusal.Unless(Names.GamerTag.IsMatch(name), nameof(SignInError.BadName));
        database.Run($"""
            UPDATE players SET user_id = NULL WHERE user_id = (SELECT id FROM users WHERE id = {id} AND account IS NULL) AND tag IS NOT {name}
            """);
        return database.GetText($"UPDATE users SET name = COALESCE(account, {name}), tag = {name} WHERE id = {id} RETURNING name") ?? name;
    });

    public void SignOut(string? ticket, string? token)
    {
        tickets.Revoke(ticket);
        tickets.Revoke(token);
    }

    /// <summary>
    /// Deletes the user and the players of his devices, with all that is theirs. A player of another account goes back to that,
    /// but for the one of the computer where this is asked for: the game there forgets him.
    /// </summary>
    public void Delete(string id, string playerTicket) => files.DeleteWithOwners(id, () =>
    {
        database.Run($"DELETE FROM players WHERE id = {tickets.GetOwner(TicketKind.Player, playerTicket)} AND user_id = {id}");
        return database.Run($"DELETE FROM users WHERE id = {id}");
    });

    /// <summary>Hands an account what the device was and had while nobody was signed in there; false when no such device shows its ticket.</summary>
    private bool Adopt(string account, string? deviceTicket)
    {
        var owner = tickets.GetOwner(TicketKind.User, deviceTicket);
        if (database.GetText($"SELECT id FROM users WHERE id = {owner} AND device_hash IS NOT NULL") is not { } device)
        {
            return false;
        }

        database.Run($"UPDATE OR REPLACE files SET owner = {account} WHERE owner = {device}");
        database.Run($"UPDATE players SET user_id = {account}, owner = ifnull(owner, {account}) WHERE user_id = {device}");
        database.Run($"DELETE FROM users WHERE id = {device}");
        return true;
    }

    private SignIn Admit(string id, string? token) =>
        new(tickets.Issue(TicketKind.User, id), id, database.GetText($"SELECT name FROM users WHERE id = {id}"), token);
}
