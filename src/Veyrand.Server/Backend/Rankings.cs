using System.Text.Json;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.LiveOps;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Backend;

/// <summary>Each player's best value of each statistic. Those of the contest and of the week begin anew with these.</summary>
internal sealed class Rankings(Database database, ServerContent content, Contests contests, WeeklyEvents weeklyEvents)
{
    private const string Contest = LiveOpsManager.ContestStatistic;
    private const string Week = LiveOpsManager.WeeklyStatistic;

    public IEnumerable<string> Statistics => [Contest, Week, .. content.Settings.Statistics];

    public void Post(string player, string name, int value)
    {
        // Where the server has counted the tasks itself, it believes no more than that.
        var counted = name switch
        {
            Contest => contests.GetPoints(player),
            Week => weeklyEvents.GetPoints(player),
            _ => int.MaxValue,
        };
        database.Run($"""
            INSERT INTO statistics VALUES ({name}, {GetPeriod(name)}, {player}, {Math.Clamp(value, 0, counted)}, {database.NowMs})
            ON CONFLICT DO UPDATE SET value = excluded.value, date = excluded.date WHERE excluded.value > value
            """);
    }

    /// <summary>The best first, from position 1; of equals, who got there first.</summary>
    public List<MpLeaderboardEntry> GetBest(string name, int count, int skipped = 0)
    {
        var position = skipped;
        return database.List(
            $"""
            SELECT tag, value, avatar, display_name FROM statistics JOIN players ON players.id = player
            WHERE name = {name} AND period = {GetPeriod(name)} ORDER BY value DESC, date, player LIMIT {count} OFFSET {skipped}
            """,
            row => new MpLeaderboardEntry
            {
                DisplayName = row[0] as string ?? "?",
                Score = row.GetInt32(1),
                AvatarUrl = ReadArms(row[2] as string) is { } arms ? Sign(arms, row[3] as string, row[0] as string) : null,
                Position = ++position,
            });
    }

    /// <summary>Whoever has no score yet sees the best.</summary>
    public List<MpLeaderboardEntry> GetAround(string player, string name, int count)
    {
        var period = GetPeriod(name);
        var ahead = (int)database.GetNumber($"""
            SELECT COUNT(*) FROM statistics own JOIN statistics other USING (name, period)
            WHERE name = {name} AND period = {period} AND own.player = {player}
                AND (-other.value, other.date, other.player) < (-own.value, own.date, own.player)
            """);
        var all = (int)database.GetNumber($"SELECT COUNT(*) FROM statistics WHERE name = {name} AND period = {period}");
        return GetBest(name, count, Math.Max(0, Math.Min(ahead - (count / 2), all - count)));
    }

    /// <summary>Null when a player has sent none, or something else.</summary>
    public static BackendAvatarData? ReadArms(string? json)
    {
        try
        {
            return json == null ? null : JsonSerializer.Deserialize<BackendAvatarData>(json, ServerJson.Options);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Whoever shows a name of his own shows the one that nobody else has here, whatever he has written under his arms.</summary>
    private static string Sign(BackendAvatarData arms, string? chosenName, string? tag)
    {
        arms.IsCustom |= chosenName != null;
        arms.UserName = arms.IsCustom ? chosenName ?? tag : arms.UserName;
        return JsonSerializer.Serialize(arms, ServerJson.Options);
    }

    private string GetPeriod(string name) => name switch
    {
        Contest => contests.Current.Id,
        Week => weeklyEvents.CurrentId,
        _ => content.Settings.Statistics.Contains(name) ? "" : throw new Refusal("unknown_ranking", StatusCodes.Status404NotFound),
    };
}
