using Veyrand.Core.Online;
using Veyrand.Server.Backend;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.LiveOps;

/// <summary>The legends contests: the players' tasks, their clans, and what they get when one has ended.</summary>
internal sealed class Contests(Database database, ServerContent content, Inventory inventory, Inbox inbox)
{
    private const int NoClan = -1;

    public Contest Current => Contest.ByNumber(Math.Max(0, (database.Now - content.Settings.FirstMonday).Days / content.Settings.ContestDays), content);

    public MpLegendsContestData Describe(string? language)
    {
        var contest = Current;
        var scores = GetScores(contest);
        return new MpLegendsContestData
        {
            success = true,
            message = HasEnded(contest) ? content.GetTexts(language).Refusals["contest_finished"] : null,
            Id = contest.Id,
            FirstLegendId = contest.First.Id,
            SecondLegendId = contest.Second.Id,
            FirstLegendScore = scores.GetValueOrDefault(contest.First.Id),
            SecondLegendScore = scores.GetValueOrDefault(contest.Second.Id),
            EndDateTs = contest.End.ToUnixTimeMilliseconds(),
            IsFinished = HasEnded(contest),
            ListSteps = content.Settings.ContestSteps,
            ClanScores = [.. content.ClanIds.Select(clan => scores.GetValueOrDefault(GetSide(clan)))],
        };
    }

    public int GetClan(string player) => GetEntry(player, Current).Clan;

    public int GetPoints(string player) => GetEntry(player, Current).Points;

    /// <summary>Answers the player's new total.</summary>
    public int CountTask(string player, string legendId) => database.Write(() =>
    {
        var (contest, entry) = Enter(player);
        Refusal.Unless(legendId == contest.First.Id || legendId == contest.Second.Id, "unknown_legend");
        Refusal.Unless(entry.Legend == null || entry.Legend == legendId, "other_legend");
        database.Run($"UPDATE contest_entries SET legend = {legendId}, points = points + 1 WHERE player = {player} AND contest = {contest.Number}");
        AddPoint(contest, legendId);
        if (entry.Clan != NoClan)
        {
            AddPoint(contest, GetSide(entry.Clan));
        }

        return entry.Points + 1;
    });

    public void JoinClan(string player, int clan) => database.Write(() =>
    {
        var (contest, entry) = Enter(player);
        Refusal.Unless(content.ClanIds.Contains(clan), "unknown_clan");
        Refusal.Unless(entry.Clan == NoClan, "in_clan");
        database.Run($"UPDATE contest_entries SET clan = {clan} WHERE player = {player} AND contest = {contest.Number}");
    });

    /// <summary>Gives the player the letters and items of the contests that have ended since he last asked; so no timer has to run.</summary>
    public void Settle(string player) => database.Write(() =>
    {
        var open = database.List($"SELECT contest FROM contest_entries WHERE player = {player} AND points > 0 AND NOT is_settled", row => row.GetInt32(0));
        foreach (var contest in open.Select(number => Contest.ByNumber(number, content)).Where(HasEnded))
        {
            Settle(player, contest);
        }
    });

    private static string GetSide(int clan) => FormattableString.Invariant($"clan-{clan}");

    private void Settle(string player, Contest contest)
    {
        var (entry, scores) = (GetEntry(player, contest), GetScores(contest));
        var (own, other) = entry.Legend == contest.First.Id ? (contest.First, contest.Second) : (contest.Second, contest.First);
        var (ownScore, otherScore) = (scores.GetValueOrDefault(own.Id), scores.GetValueOrDefault(other.Id));
        var hasWon = ownScore > otherScore;
        inbox.Send(player, hasWon ? "contest_won" : "contest_not_won", contest.Number, own.FirstName, ownScore, other.FirstName, otherScore, entry.Points);
        if (hasWon)
        {
            inventory.Grant(player, content.Settings.WinningLegendItem);
        }

        var clanScore = scores.GetValueOrDefault(GetSide(entry.Clan));
        if (clanScore > 0 && content.ClanIds.TrueForAll(clan => scores.GetValueOrDefault(GetSide(clan)) <= clanScore))
        {
            inbox.Send(player, "clan_won", contest.Number, clanScore);
            inventory.Grant(player, content.Settings.WinningClanItem);
        }

        database.Run($"UPDATE contest_entries SET is_settled = 1 WHERE player = {player} AND contest = {contest.Number}");
    }

    private bool HasEnded(Contest contest) => database.Now >= contest.End;

    private (Contest Contest, Entry Entry) Enter(string player)
    {
        var contest = Current;
        Refusal.Unless(!HasEnded(contest), "contest_finished");
        database.Run($"INSERT OR IGNORE INTO contest_entries (player, contest) VALUES ({player}, {contest.Number})");
        return (contest, GetEntry(player, contest));
    }

    private Entry GetEntry(string player, Contest contest) => database.List(
        $"SELECT legend, clan, points FROM contest_entries WHERE player = {player} AND contest = {contest.Number}",
        row => new Entry(row[0] as string, row.GetInt32(1), row.GetInt32(2))).FirstOrDefault(new Entry(null, NoClan, 0));

    private Dictionary<string, int> GetScores(Contest contest) =>
        database.List($"SELECT side, points FROM contest_scores WHERE contest = {contest.Number}", row => (row.GetString(0), row.GetInt32(1))).ToDictionary();

    private void AddPoint(Contest contest, string side) =>
        database.Run($"INSERT INTO contest_scores VALUES ({contest.Number}, {side}, 1) ON CONFLICT DO UPDATE SET points = points + 1");

    private sealed record Entry(string? Legend, int Clan, int Points);
}
