using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>What is remembered of a finished baseball season; each pair is a player's id and his team's.</summary>
[Stored]
public class BaseballSeasonHistory : SportsSeasonHistory
{
    public Pair<string, string> HomerunsChampionAndTeamId;
    public string HomerunsChampionName;
    public Pair<string, string> StealsChampionAndTeamId;
    public string StealsChampionName;
    public Pair<string, string> OpsChampionAndTeamId;
    public string OpsChampionName;
    public Pair<string, string> AvgChampionAndTeamId;
    public string AvgChampionName;
    public Pair<string, string> BatterMvpAndTeamId;
    public string BatterMvpName;
    public Pair<string, string> EraChampionAndTeamId;
    public string EraChampionName;
    public Pair<string, string> StrikeoutsChampionAndTeamId;
    public string StrikeoutsChampionName;
    public Pair<string, string> WhipChampionAndTeamId;
    public string WhipChampionName;
    public Pair<string, string> Bb9ChampionAndTeamId;
    public string Bb9ChampionName;
    public Pair<string, string> PitcherMvpAndTeamId;
    public string PitcherMvpName;
    public int MostHomeruns;
    public int MostSteals;
    public double BestOps;
    public double BestAvg;
    public double BestEra;
    public int MostStrikeouts;
    public double BestWhip;
    public double BestBb9;
    public double AverageOps;
    public double AverageEra;

    public BaseballSeasonHistory()
    {
    }

    public BaseballSeasonHistory(int year, string championId, bool didCoachMadePlayoffs, int coachWins, int coachLoses)
        : base(year, championId, didCoachMadePlayoffs, coachWins, coachLoses)
    {
    }

    public static BaseballSeasonHistory Of(BaseballSeason season)
    {
        var history = new BaseballSeasonHistory();
        history.SetSeasonStats(season);
        return history;
    }

    /// <summary>Notes the leaders and winners. Called when the regular season ends, since the playoffs' games go into the same figures.</summary>
    /// <remarks>Rates count among those who qualify for a title.</remarks>
    public void SetSeasonStats(BaseballSeason season)
    {
        var (batters, pitchers) = (season.allListBatters, season.allListPitchers);
        var (regularBatters, regularPitchers) = (BaseballStatsEngine.GetQualifiedBatters(season), BaseballStatsEngine.GetQualifiedPitchers(season));
        (HomerunsChampionAndTeamId, HomerunsChampionName, MostHomeruns) = Leader(batters, batter => batter.seasonHomeruns);
        (StealsChampionAndTeamId, StealsChampionName, MostSteals) = Leader(batters, batter => batter.seasonSteals);
        (OpsChampionAndTeamId, OpsChampionName, BestOps) = Leader(regularBatters, batter => batter.SeasonOps);
        (AvgChampionAndTeamId, AvgChampionName, BestAvg) = Leader(regularBatters, batter => batter.SeasonAverage);
        (StrikeoutsChampionAndTeamId, StrikeoutsChampionName, MostStrikeouts) = Leader(pitchers, pitcher => pitcher.seasonStrikeouts);
        (EraChampionAndTeamId, EraChampionName, BestEra) = Leader(regularPitchers, pitcher => pitcher.SeasonEra, isLowestBest: true);
        (WhipChampionAndTeamId, WhipChampionName, BestWhip) = Leader(regularPitchers, pitcher => pitcher.SeasonWhip, isLowestBest: true);
        (Bb9ChampionAndTeamId, Bb9ChampionName, BestBb9) = Leader(regularPitchers, pitcher => pitcher.SeasonBb9, isLowestBest: true);
        (BatterMvpAndTeamId, BatterMvpName) = Holder(batters, BaseballBatter.BATTER_TITLE_MVP);
        (PitcherMvpAndTeamId, PitcherMvpName) = Holder(pitchers, BaseballPitcher.PITCHER_TITLE_MVP);
        (RookieYearIdAndTeamId, RookieYearName) = Holder([.. batters, .. pitchers], BaseballBatter.BATTER_TITLE_ROOKIE_YEAR);
        AverageOps = BaseballStatsEngine.GetAverageOnList(batters, batter => batter.SeasonOps);
        AverageEra = BaseballStatsEngine.getAverageRuns9Average(season);
        if (season.GetBaseballTeamById(season.CoachYearTeamId) is { } coachTeam)
        {
            SetCoachOfYear(coachTeam);
        }

        Pair<string, string> Ids(BaseballPlayer player) => new(player.id, season.GetPlayerTeamById(player.id).id);

        (Pair<string, string>, string, TFigure) Leader<T, TFigure>(List<T> players, Func<T, TFigure> figure, bool isLowestBest = false)
            where T : BaseballPlayer =>
                (isLowestBest ? players.MinBy(figure) : players.MaxBy(figure)) is { } best ? (Ids(best), best.name, figure(best)) : default;

        (Pair<string, string>, string) Holder(IEnumerable<BaseballPlayer> players, int title) =>
            players.FirstOrDefault(player => player.ListSeasonTitles?.Contains(title) == true) is { } holder ? (Ids(holder), holder.name) : default;
    }
}
