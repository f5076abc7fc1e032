using System.Text.Json;
using Veyrand.Core.Online;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.LiveOps;

/// <summary>Each player's letters. They are kept as their kind and details, and worded in the language that he has when he reads them.</summary>
internal sealed class Inbox(Database database, ServerContent content)
{
    private const int MostLetters = 100;
    private const string Referral = "referral";

    /// <summary>A letter of the server's own, in place of the oldest of them when there are too many.</summary>
    public void Send(string player, string kind, int? contest, params object[] details)
    {
        Add(player, kind, contest, details);
        database.Run($"""
            DELETE FROM letters WHERE id IN
                (SELECT id FROM letters WHERE player = {player} AND kind != {Referral} ORDER BY rowid DESC LIMIT -1 OFFSET {MostLetters})
            """);
    }

    /// <summary>Tells of somebody who has named the player as his friend. Anybody can do that, under ever new names, so it costs him no other letter.</summary>
    public void SendReferral(string player, params object[] details)
    {
        if (database.GetNumber($"SELECT COUNT(*) FROM letters WHERE player = {player} AND kind = {Referral}") < MostLetters)
        {
            Add(player, Referral, null, details);
        }
    }

    /// <summary>The newest first.</summary>
    public List<MpInboxMessage> List(string player, string? language, string origin) => database.List(
        $"SELECT id, kind, contest, details, date, is_read FROM letters WHERE player = {player} ORDER BY rowid DESC",
        row =>
        {
            var letter = content.GetTexts(language).Letters[row.GetString(1)];
            var contest = row[2] is long number ? Contest.GetId((int)number) : null;
            return new MpInboxMessage
            {
                Id = row.GetString(0),
                Type = contest == null ? MpInboxMessage.InboxMessageType.Generic : MpInboxMessage.InboxMessageType.LegendsContest,
                TagId = contest,
                Title = letter.Title,
                Text = Wording.Fill(letter.Text, JsonSerializer.Deserialize<object[]>(row.GetString(3))!),
                Date = row.GetInt64(4),
                IsRead = row.GetBoolean(5),
                Link = letter.LinkText == null ? null : origin + "/pages/community",
                LinkText = letter.LinkText,
            };
        });

    public void MarkRead(string player, string id) =>
        Refusal.Unless(database.Run($"UPDATE letters SET is_read = 1 WHERE id = {id} AND player = {player}") == 1, "unknown_letter");

    public void Delete(string player, string id) =>
        Refusal.Unless(database.Run($"DELETE FROM letters WHERE id = {id} AND player = {player}") == 1, "unknown_letter");

    private void Add(string player, string kind, int? contest, object[] details) => database.Run($"""
        INSERT INTO letters VALUES ({Database.NewId()}, {player}, {kind}, {contest}, {JsonSerializer.Serialize(details)}, {database.NowMs}, 0)
        """);
}
