using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>A short competition beside the league: a group stage, two semi-finals and a final.</summary>
[Stored]
public abstract class WorldCup
{
    public const int US_CONTINENT_ID = 5;
    private const int NoCoachedTeam = -1;

    private static readonly (int Home, int Visitor)[][] SixTeamSchedule =
    [
        [(0, 1), (2, 3), (4, 5)],
        [(0, 2), (1, 5), (4, 3)],
        [(0, 3), (1, 4), (5, 2)],
        [(0, 4), (1, 2), (5, 3)],
        [(0, 5), (1, 3), (2, 4)],
    ];

    public enum WorldCupStep
    {
        CHAMPIONSHIP = 0,
        FIRST_ROUND = 1,
        FINALE = 2,
        FINISHED = 3,
    }

    public WorldCupStep CurrentStep { get; set; }

    public int CurrentChampionshipDay { get; set; }

    /// <summary>The index of the user's team among the cup's teams; -1 when he coaches none.</summary>
    public int CoachedContinentIdByPlayer { get; set; } = NoCoachedTeam;

    public List<SportsTeamStats> ListTeamStats { get; set; } = [];

    public List<string> ListFirstRoundPlayoffs { get; set; } = [];

    public List<string> ListFinalePlayoffs { get; set; } = [];

    public string ChampionTeamId { get; set; }

    public bool HasStarted { get; set; }

    public abstract void GenerateTeams(Season season, ScoutingMetadata scoutingMetadata);

    public abstract List<int> GetListInterestedTeamsForCoach(Season season, SportsTeam coachTeam);

    public abstract List<string> GetListTeamIds();

    public abstract List<T> GetListTeams<T>()
        where T : SportsTeam;

    public abstract void AddGamescoreToGameDay(GameDay gameDay, GameScore gameScore);

    /// <summary>Plays the games of the current day.</summary>
    public abstract void GenerateCurrentDayGames();

    public abstract List<T> GetListGameDays<T>()
        where T : GameDay;

    public abstract void StartPlayoffs();

    public abstract void StartPlayoffsFinale();

    /// <summary>Makes the days of the group stage. Keeping them is the business of the override.</summary>
    public virtual List<TDay> GenerateGameDays<TDay, TScore>()
        where TDay : GameDay, new()
        where TScore : GameScore, new() => CreateGameDays<TDay, TScore>(SixTeamSchedule);

    public virtual void PrepareTeamForCup()
    {
        if (ListTeamStats.Count == 0)
        {
            ListTeamStats.AddRange(GetListTeamIds().Select(id => new SportsTeamStats(id)));
        }

        CurrentStep = WorldCupStep.CHAMPIONSHIP;
        CurrentChampionshipDay = 0;
        HasStarted = true;
    }

    public virtual void FinishWorldCup(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        CurrentStep = WorldCupStep.FINISHED;
        ChampionTeamId = RankTeams(stats => stats.playoffsWins, 1)[0];
        SendEndOfCupMessages(personaEngine, postmanEngine, GetTeamById<SportsTeam>(ChampionTeamId));
    }

    public virtual void SendEndOfCupMessages(IPersonaEngine personaEngine, IPostmanEngine postmanEngine, SportsTeam championTeam)
    {
        personaEngine.AddWorldCupChampionMessage(championTeam);
        postmanEngine.AddWorldCupChampionMessage(championTeam);
    }

    public virtual void AcceptToCoachTeam(int index) => CoachedContinentIdByPlayer = index is >= 0 and <= 5 ? index : NoCoachedTeam;

    public virtual T GetCoachTeam<T>()
        where T : SportsTeam => CoachedContinentIdByPlayer == NoCoachedTeam ? null : GetListTeams<T>()[CoachedContinentIdByPlayer];

    public virtual bool IsEasyModeEnabled() => false;

    public void StartCup<TDay, TScore>()
        where TDay : GameDay, new()
        where TScore : GameScore, new()
    {
        PrepareTeamForCup();
        GenerateGameDays<TDay, TScore>();
    }

    /// <summary>Moves on after a played day.</summary>
    public void StartNextStep(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        switch (CurrentStep)
        {
            case WorldCupStep.CHAMPIONSHIP:
                if (++CurrentChampionshipDay >= GetListGameDays<GameDay>().Count)
                {
                    CurrentStep = WorldCupStep.FIRST_ROUND;
                    StartPlayoffs();
                }

                break;
            case WorldCupStep.FIRST_ROUND:
                CurrentStep = WorldCupStep.FINALE;
                StartPlayoffsFinale();
                break;
            case WorldCupStep.FINALE:
                FinishWorldCup(season, personaEngine, postmanEngine);
                break;
        }
    }

    public T GetCurrentGameDay<T>()
        where T : GameDay => CurrentStep switch
        {
            WorldCupStep.FINISHED => null,
            WorldCupStep.CHAMPIONSHIP => GetListGameDays<T>()[CurrentChampionshipDay],
            _ => GetListGameDays<T>()[^1],
        };

    public T GetGameDayById<T>(string id)
        where T : GameDay => GetListGameDays<T>().Find(day => day.id == id);

    public T GetTeamById<T>(string id)
        where T : SportsTeam => GetListTeams<T>().Find(team => team.id == id);

    public SportsTeamStats GetTeamStatsById(string id) => ListTeamStats.Find(stats => stats.teamId == id);

    public void AddGameScore<TScore>(GameDay gameDay, List<string> listTeamIds, int homeIndex, int visitorIndex)
        where TScore : GameScore, new() =>
        AddGamescoreToGameDay(gameDay, new TScore { homeTeamId = listTeamIds[homeIndex], visitorTeamId = listTeamIds[visitorIndex] });

    /// <summary>The semi-finals: the four best of the group stage, paired by lot.</summary>
    protected TDay GenerateFirstPlayoffsRound<TDay, TScore>()
        where TDay : GameDay, new()
        where TScore : GameScore, new()
    {
        ListFirstRoundPlayoffs = RankTeams(stats => stats.Percentage, 4);
        ListFirstRoundPlayoffs.Shuffle();
        return CreateGameDay<TDay, TScore>(ListFirstRoundPlayoffs, [(0, 1), (2, 3)]);
    }

    protected TDay GenerateFinalePlayoffsRound<TDay, TScore>()
        where TDay : GameDay, new()
        where TScore : GameScore, new()
    {
        ListFinalePlayoffs = RankTeams(stats => stats.playoffsWins, 2);
        return CreateGameDay<TDay, TScore>(ListFinalePlayoffs, [(0, 1)]);
    }

    /// <summary>One day for each row, which pairs the teams by their index.</summary>
    protected List<TDay> CreateGameDays<TDay, TScore>((int Home, int Visitor)[][] schedule)
        where TDay : GameDay, new()
        where TScore : GameScore, new()
    {
        var teamIds = GetListTeamIds();
        return [.. schedule.Select(games => CreateGameDay<TDay, TScore>(teamIds, games))];
    }

    private TDay CreateGameDay<TDay, TScore>(List<string> teamIds, (int Home, int Visitor)[] games)
        where TDay : GameDay, new()
        where TScore : GameScore, new()
    {
        var day = new TDay();
        foreach (var (home, visitor) in games)
        {
            AddGameScore<TScore>(day, teamIds, home, visitor);
        }

        return day;
    }

    private List<string> RankTeams(Func<SportsTeamStats, double> merit, int count) =>
        [.. GetListTeamIds().OrderByDescending(id => merit(GetTeamStatsById(id))).Take(count)];
}
