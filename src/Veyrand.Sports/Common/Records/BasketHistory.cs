using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Common;

/// <summary>A finished basketball season: its award winners, its leaders, its standings and the league's records at that time.</summary>
[Stored]
public class BasketHistory : SportsSeasonHistory
{
    public Pair<string, string> MvpAndTeamId;
    public string MvpName;
    public Pair<string, string> ScoringChampionAndTeamId;
    public string ScoringChampionName;
    public double MostPpg;
    public Pair<string, string> Scoring3ChampionAndTeamId;
    public string Scoring3ChampionName;
    public Pair<string, string> AssistsChampionAndTeamId;
    public string AssistsChampionName;
    public double MostAssists;
    public Pair<string, string> ReboundsChampionAndTeamId;
    public string ReboundsChampionName;
    public double MostRebounds;
    public Pair<string, string> BlocksChampionAndTeamId;
    public string BlocksChampionName;
    public double MostBlocks;
    public Pair<string, string> StealsChampionAndTeamId;
    public string StealsChampionName;
    public double MostSteals;
    public Pair<string, string> CupMvpAndTeamId;
    public string CupMvpName;
    public List<SportsTeamStats> ListTeamStats;
    public List<BasketHistoryAdvancedTeamStats> ListBasketAdvancedTeamStats;
    public List<HistoryRecord> ListHistoryRecords = [];

    public BasketHistory()
    {
    }

    public BasketHistory(int year, string championId, bool didCoachMadePlayoffs, int coachWins, int coachLoses)
        : base(year, championId, didCoachMadePlayoffs, coachWins, coachLoses)
    {
    }

    /// <summary>Notes the finished year, before the roll-over clears its figures.</summary>
    public void SetSeasonStats(BasketballSeason season)
    {
        PrepareAdvancedStats(season);

        // The season resets its own records a moment later.
        ListTeamStats = season.ListTeamsStats.ConvertAll(stats => stats.Copy());
        (MvpAndTeamId, MvpName) = Identify(season, season.MvpPlayerId);
        (CupMvpAndTeamId, CupMvpName) = Identify(season, season.CupMvpPlayerId);
        (RookieYearIdAndTeamId, RookieYearName) = Identify(season, season.RoyPlayerId);
        if (ScoringChampionName == null)
        {
            SetLeaders(season);
        }

        AddCareerHistoryRecords(season);
        if (season.getTeamById(season.CoachYearTeamId) is { } bestCoached)
        {
            SetCoachOfYear(bestCoached);
        }
    }

    /// <summary>Notes who leads. Called when the regular season ends, since the playoffs' games go into the same figures.</summary>
    public void SetLeaders(BasketballSeason season)
    {
        var eligible = BasketballStatsEngine.GetListEligiblePlayers(season, true);
        var (scorer, rebounder, assister) =
            (BasketballStatsEngine.GetBestScorer(eligible), BasketballStatsEngine.GetBestRebounder(eligible), BasketballStatsEngine.GetBestAssister(eligible));
        var (blocker, stealer) = (BasketballStatsEngine.GetBestBlocker(eligible), BasketballStatsEngine.GetBestStealer(eligible));
        (ScoringChampionAndTeamId, ScoringChampionName) = Identify(season, scorer?.id);
        (Scoring3ChampionAndTeamId, Scoring3ChampionName) = Identify(season, BasketballStatsEngine.GetBest3Shooter(eligible)?.id);
        (ReboundsChampionAndTeamId, ReboundsChampionName) = Identify(season, rebounder?.id);
        (AssistsChampionAndTeamId, AssistsChampionName) = Identify(season, assister?.id);
        (BlocksChampionAndTeamId, BlocksChampionName) = Identify(season, blocker?.id);
        (StealsChampionAndTeamId, StealsChampionName) = Identify(season, stealer?.id);
        MostPpg = scorer == null ? 0 : season.GetSeasonPtsPerGame(scorer);
        MostAssists = assister?.GetSeasonAssistsPerGame() ?? 0;
        MostRebounds = rebounder?.GetSeasonReboundsPerGame() ?? 0;
        MostBlocks = blocker?.GetSeasonBlocksPerGame() ?? 0;
        MostSteals = stealer?.GetSeasonStealsPerGame() ?? 0;
    }

    public HistoryRecord GetRecordByType(HistoryType type) => ListHistoryRecords?.Find(record => record.Type == type);

    public BasketHistoryAdvancedTeamStats GetTeamAdvancedStatsById(string id) => ListBasketAdvancedTeamStats?.Find(stats => stats.TeamId == id);

    public SportsTeamStats GetTeamStatsById(string id) => ListTeamStats?.Find(stats => stats.teamId == id);

    private static (Pair<string, string> PlayerAndTeamId, string Name) Identify(BasketballSeason season, string playerId) =>
        playerId != null && season.GetPlayerTeamById(playerId) is { } team ? (new(playerId, team.id), team.getPlayerById(playerId).name) : default;

    private void AddCareerHistoryRecords(BasketballSeason season)
    {
        var all = BasketballStatsEngine.GetListEligiblePlayers(season, false);
        Add(HistoryType.Points, BasketballStatsEngine.GetBestCareerScorer(all), player => player.GetTotalPointsMade());
        Add(HistoryType.Rebounds, BasketballStatsEngine.GetBestCareerRebounder(all), player => player.GetTotalRebounds());
        Add(HistoryType.Assists, BasketballStatsEngine.GetBestCareerAssists(all), player => player.GetTotalAssists());
        Add(HistoryType.Blocks, BasketballStatsEngine.GetBestCareerBlocker(all), player => player.GetTotalBlocks());
        Add(HistoryType.Steals, BasketballStatsEngine.GetBestCareerSteals(all), player => player.GetTotalSteals());
        Add(HistoryType.Threes, BasketballStatsEngine.GetBestCareerThrees(all), player => player.GetTotalThrees());
        Add(HistoryType.SeasonTripleDoubles, BasketballStatsEngine.GetPlayerMostSeasonTripleDoubles(all), player => player.SeasonTripleDoubles);
        Add(HistoryType.CareerFreeThrows, BasketballStatsEngine.GetPlayerMostFreeThrowsMade(all), player => player.TotalFreeThrowsMade);
        Add(HistoryType.CareerTripleDoubles, BasketballStatsEngine.GetPlayerMostTripleDoubles(all), player => player.TotalTripleDoubles);
        Add(HistoryType.GameMostPoints, BasketballStatsEngine.GetMostGamePointsPlayer(all), player => player.MaxPoints);
        Add(HistoryType.GameMostRebounds, BasketballStatsEngine.GetMostGameReboundsPlayer(all), player => player.MaxRebounds);
        Add(HistoryType.GameMostAssists, BasketballStatsEngine.GetMostGameAssistsPlayer(all), player => player.MaxAssists);

        void Add(HistoryType type, BasketballPlayer holder, Func<BasketballPlayer, double> value)
        {
            if (holder != null)
            {
                ListHistoryRecords.Add(new HistoryRecord(holder, season.GetPlayerTeamById(holder.id)?.id, value(holder), type));
            }
        }
    }

    private void PrepareAdvancedStats(BasketballSeason season) =>
        ListBasketAdvancedTeamStats = season.ListTeams.ConvertAll(team => new BasketHistoryAdvancedTeamStats(team.id)
        {
            GamesPlayed = season.getTeamStatsById(team.id).GetTotalGamesPlayed(),
            PointsScored = team.PointsScored,
            PointsAllowed = team.PointsAllowed,
            TotalRebounds = (int)BasketballStatsEngine.GetTeamTotalRebounds(team),
            TotalAssists = (int)BasketballStatsEngine.GetTeamTotalAssists(team),
        });
}
