using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>The fantasy league: each day eight coaches pick a player, and score what he plays.</summary>
public class FantasyEngine : SportsEngine<FantasyEngine>
{
    /// <summary>The training points that a season of it takes.</summary>
    public const int EntryFee = 150;

    private const string PREFS_FANTASY_DATA = "PREFS_FANTASY_DATA";
    private const int TeamsCount = 8;
    private const int WinnerReward = 1200;
    private const int AiPoolSize = 32;
    private const int DaysBetweenUnlocks = 10;

    private readonly Dictionary<string, int> dailyMapPlayerIdAndScore = [];
    private FantasyLeagueData fantasyLeagueData;

    private bool IsBuilt => GetListTeamIds() is { Count: > 0 };

    public static int GetWinnerRewardTp() => WinnerReward;

    public FantasyLeagueData GetFantasyLeague() =>
        fantasyLeagueData ??= DataContainer.Instance.LoadFromSlot<FantasyLeagueData>(PREFS_FANTASY_DATA) ?? new FantasyLeagueData();

    public void SaveFantasyLeague() => DataContainer.Instance.SaveToSlot(PREFS_FANTASY_DATA, GetFantasyLeague());

    /// <summary>Builds the league, or builds it anew when its teams are no longer those of the season.</summary>
    public void InitIfNeeded(IReadOnlyList<SportsTeam> listTeams, string coachTeamId)
    {
        if (IsBuilt && GetListTeamIds().Contains(coachTeamId) && GetListTeamIds().TrueForAll(id => listTeams.Any(team => team.id == id)))
        {
            return;
        }

        var ids = listTeams.Select(team => team.id).OrderBy(id => id != coachTeamId).Take(TeamsCount).ToList();
        fantasyLeagueData = new FantasyLeagueData
        {
            ListTeamIds = ids,
            MapTeamIdAndFantasyTeam = ids.ToDictionary(id => id, id => new FantasyTeamProfile(id)),
            HasPaidEntryFee = HasPaidEntryFee(),
        };
        SaveFantasyLeague();
    }

    public void OnGameFinished(SportsPlayer player, int gameScore)
    {
        if (IsBuilt)
        {
            dailyMapPlayerIdAndScore.TryAdd(player.id, gameScore);
        }
    }

    /// <summary>Scores the day that has just ended. Its game scores are forgotten whether they counted or not.</summary>
    public void FinishCurrentGameDay(BasketballSeason season, string coachTeamId)
    {
        var obstacle = !IsBuilt ? "Fantasy - Fantasy engine not init"
            : dailyMapPlayerIdAndScore.Count == 0 ? "Fantasy - No daily score registered"
            : season.isInPlayoffs || season.isPreseason || season.currentDay == 0 ? "Fantasy - No fantasy league in playoffs"
            : null;
        if (obstacle != null)
        {
            Logger.Log(obstacle);
        }
        else if (HasPaidEntryFee())
        {
            GenerateAiPicksForDay(season.GetAllListPlayers(), season.currentDay - 1, season.currentDay, coachTeamId);
            CalculateScoreForDay(season.currentDay - 1, coachTeamId);
            if (season.currentDay % DaysBetweenUnlocks == 0)
            {
                GetListTeams().ForEach(team => team.OnPlayersLockedReset());
            }

            SaveFantasyLeague();
        }

        dailyMapPlayerIdAndScore.Clear();
    }

    public void GenerateAiPicksForDay(IReadOnlyList<SportsPlayer> allPlayers, int day, int currentDay, string coachTeamId)
    {
        var best = allPlayers.OrderByDescending(player => player.GetPlayerRating()).Take(AiPoolSize).ToList();
        foreach (var team in GetListTeams().Where(team => team.GetPickedPlayerIdForDay(day) == null))
        {
            var pick = (team.TeamId == coachTeamId ? allPlayers : best.FindAll(player => team.CanPickPlayer(player.id))).Sample();
            AddPickToTeam(day, currentDay, team.TeamId, pick?.id, isAi: true);
        }
    }

    public void CalculateScoreForDay(int day, string coachTeamId)
    {
        foreach (var team in GetListTeams())
        {
            if (team.GetPickedPlayerIdForDay(day) is not { } pick)
            {
                continue;
            }

            team.AddScoreForDay(day, dailyMapPlayerIdAndScore.GetValueOrDefault(pick));
            if (team.TeamId == coachTeamId)
            {
                GetFantasyLeague().AddCoachPickedPlayer(pick);
            }
        }
    }

    /// <summary>A coach's pick moves the player here from any other day that is still to come.</summary>
    public void AddPickToTeam(int day, int currentDay, string teamId, string playerId, bool isAi)
    {
        var picks = GetOrCreateTeam(teamId).MapDayAndPlayerId;
        picks[day] = playerId;
        if (isAi)
        {
            return;
        }

        foreach (var otherDay in picks.Keys.Where(other => other != day && other >= currentDay && picks[other] == playerId).ToList())
        {
            picks[otherDay] = null;
        }

        SaveFantasyLeague();
    }

    public string GetPickForDayAndTeam(int day, string teamId) => GetFantasyTeamById(teamId)?.GetPickedPlayerIdForDay(day);

    public bool HasPaidEntryFee() => GetFantasyLeague().HasPaidEntryFee;

    /// <summary>False when the fee is paid already or the training points are short.</summary>
    public bool PayEntryFee(SportsTeam coachTeam)
    {
        if (HasPaidEntryFee() || coachTeam.TrainingPoints < EntryFee)
        {
            return false;
        }

        DravikEngine.SpendTrainingPoints(coachTeam, EntryFee, "fantasy_enter");
        GetFantasyLeague().HasPaidEntryFee = true;
        SaveFantasyLeague();
        return true;
    }

    public void OnSeasonEnd(IReadOnlyList<SportsTeam> listTeams, SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var ranking = GetListTeams().OrderByDescending(team => team.Points).ToList();
        if (!IsBuilt || ranking.Count == 0 || !HasPaidEntryFee())
        {
            return;
        }

        var seasonTeams = ranking.ConvertAll(profile => listTeams.First(team => team.id == profile.TeamId));
        seasonTeams[0].AddTrainingPoints(WinnerReward);
        postmanEngine.SendFantasyEndMessage(ranking, seasonTeams, WinnerReward);
        ranking.ForEach(team => team.OnSeasonEnd());

        var league = GetFantasyLeague();
        league.ClearListPickedPlayers();
        league.HasPaidEntryFee = false;
        league.WinnerTeamId = ranking[0].TeamId;
        SaveFantasyLeague();
    }

    public List<string> GetListTeamIds() => GetFantasyLeague().ListTeamIds;

    public Dictionary<string, FantasyTeamProfile> GetMapTeamIdAndFantasyTeam() => GetFantasyLeague().MapTeamIdAndFantasyTeam;

    public List<FantasyTeamProfile> GetListTeams() => [.. GetMapTeamIdAndFantasyTeam().Values];

    public FantasyTeamProfile GetFantasyTeamById(string teamId) => GetMapTeamIdAndFantasyTeam().GetValueOrDefault(teamId);

    public List<string> GetListRecentlyPickedPlayersId() => GetFantasyLeague().ListPickedPlayersId;

    public int GetLastSeasonCoachScore(string teamId) => GetFantasyTeamById(teamId)?.LastSeasonPoints ?? 0;

    public string GetWinnerId() => GetFantasyLeague().WinnerTeamId;

    public FantasyLeagueData ExportFantasyLeagueData() => GetFantasyLeague();

    public void ImportFantasyLeagueData(FantasyLeagueData league)
    {
        fantasyLeagueData = league;
        SaveFantasyLeague();
    }

    public override void RestartGame()
    {
        fantasyLeagueData = null;
        dailyMapPlayerIdAndScore.Clear();
    }

    private FantasyTeamProfile GetOrCreateTeam(string teamId) =>
        GetFantasyTeamById(teamId) ?? (GetMapTeamIdAndFantasyTeam()[teamId] = new FantasyTeamProfile(teamId));
}
