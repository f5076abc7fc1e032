using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>A league's running year in any sport: its phase, its windows for trades and the draft, its cups and its hall of fame.</summary>
[Stored]
public abstract partial class Season
{
    public const int SEASON_TYPE_LEAGUE = 0;
    public const int SEASON_TYPE_PLAYOFFS = 1;
    private const int DraftWindowDays = 4;
    private const int SeasonsBetweenCups = 4;
    private const int InSeasonTournamentDay = 29;
    private const int LotteryTeams = 7;

    public string id { get; set; }

    /// <summary>The day of the running phase, from 0; <see cref="CurrentDay"/> reads it.</summary>
    public int currentDay { get; set; }

    public int seasonType;

    public bool hasToFinishDay { get; set; }

    public int playoffsDay { get; set; } = 1;

    /// <summary>A bare count, 1 outside the playoffs too. Each sport's <c>CurrentPlayoffsStep</c> names the round: ask that.</summary>
    public int currentPlayoffsStep { get; set; } = 1;

    public bool arePlayoffsFinished;

    public string playoffsChampionTeamId { get; set; }

    public List<string> listPlayoffsTeamIds = [];
    public List<string> listPlayoffsFinaleTeamIds = [];

    /// <summary>By team id, the ids of the players that it offers.</summary>
    public Dictionary<string, List<string>> tradeBlock { get; set; } = [];

    public bool IsWomenLeague { get; set; }

    public int PlayersGender => GetPlayersGender(IsWomenLeague);

    public bool IsUsingRandomRoster { get; set; }

    public bool IsChallengeMode { get; set; }

    public int SeasonIndex { get; set; }

    public List<string> listGamedaysIds { get; set; } = [];

    public bool hasDraftedPlayers { get; set; }

    public bool isOffseason { get; set; }

    public int offseasonDay { get; set; }

    public bool isPreseason { get; set; }

    /// <summary>The season's own switch. Whether the league is hard, by switch or by its options, says <see cref="IsHardMode"/>.</summary>
    public bool isHardMode { get; set; }

    public bool IsChampionDifficulty { get; set; }

    /// <summary>The season's own switch. Whether the league is extreme, by switch or by its options, says <see cref="IsExtremeMode"/>.</summary>
    public bool isExtremeMode { get; set; }

    public bool AreInjuriesEnabled { get; set; }

    public string LegendsContestCity { get; set; } = "New York";

    public Dictionary<string, List<SportsPlayer>> mapHallOfFame { get; set; } = [];

    public SeasonConfig SeasonConfig { get; set; }

    public List<string> listMadeTradeOffers = [];

    public string CoachYearTeamId { get; set; }

    public string RoyPlayerId { get; set; }

    public int CreationMetaId = -1;

    public int SeasonsBeforeWorldCup { get; set; }

    public int SeasonsBeforeAlumniCup { get; set; } = 3;

    private bool hasPlayedInSeasonTournament;

    /// <summary>The same as <see cref="currentDay"/>.</summary>
    public int CurrentDay => currentDay;

    /// <summary>The same as <see cref="IsInPlayoffs"/>.</summary>
    public bool isInPlayoffs => seasonType == SEASON_TYPE_PLAYOFFS;

    /// <summary>The same as <see cref="isInPlayoffs"/>.</summary>
    public bool IsInPlayoffs => isInPlayoffs;

    public bool isDraftOpen => !hasDraftedPlayers && currentDay >= draftDay && currentDay < draftDay + DraftWindowDays;

    public abstract int draftDay { get; }

    public abstract int daysInSeason { get; }

    public abstract int DraftRoundsNumber { get; }

    /// <summary>The league's clubs, without the pool of free agents.</summary>
    public abstract IReadOnlyList<SportsTeam> GetAllTeams();

    /// <summary>The clubs conference by conference, best first.</summary>
    public abstract IReadOnlyList<SportsTeam> GetStandings();

    public abstract void AddNewTeam(SportsTeam newTeam);

    public abstract void generateGameDayForDay(int day);

    public abstract void saveGamedays();

    public abstract bool isSeasonComplete();

    public abstract SportsTeam getTeamById(string teamId);

    public abstract SportsTeamStats getTeamStatsById(string teamId);

    public T getTeamById<T>(string teamId)
        where T : SportsTeam => getTeamById(teamId) as T;

    public T getTeamStatsById<T>(string teamId)
        where T : SportsTeamStats => getTeamStatsById(teamId) as T;

    public virtual bool areTradesOpen() =>
        currentDay < GameConsts.TRADE_PERIOD_END_DAY && (!isOffseason || offseasonDay > GameConsts.OFFSEASON_FREE_AGENCY_DAY);

    public virtual void TrainPlayer(SportsPlayer selectedPlayer, SportsTeam selectedTeam)
    {
        selectedTeam.AddTrainingPoints(-selectedPlayer.GetNextTrainingLevelPrice());
        selectedPlayer.TrainPlayer();
    }

    public abstract bool IsPlayerWorthyOfTheHall(SportsPlayer player);

    public void startSeason()
    {
        id = RandomExtension.GenerateId();
        currentDay = 0;
    }

    /// <summary>Closes one year and opens the next.</summary>
    public virtual void RestartSeason()
    {
        playoffsChampionTeamId = CoachYearTeamId = RoyPlayerId = null;
        seasonType = SEASON_TYPE_LEAGUE;
        arePlayoffsFinished = false;
        playoffsDay = 1;
        currentPlayoffsStep = 1;
        listPlayoffsTeamIds.Clear();
        listPlayoffsFinaleTeamIds.Clear();
        currentDay = 0;
        hasDraftedPlayers = false;
        isOffseason = false;
        offseasonDay = 0;
        listMadeTradeOffers?.Clear();
        hasPlayedInSeasonTournament = false;
        SeasonIndex++;
        SeasonsBeforeWorldCup--;
        SeasonsBeforeAlumniCup--;
    }

    public void prepareToFinishDay() => hasToFinishDay = true;

    /// <summary>1 for the champion, 2 for the other finalist, 3 for the rest of the playoffs, -1 for a team that missed them.</summary>
    public int getTeamPlayoffsRanking(string teamId) =>
        !listPlayoffsTeamIds.Contains(teamId) ? -1
        : !listPlayoffsFinaleTeamIds.Contains(teamId) ? 3
        : teamId == playoffsChampionTeamId ? 1 : 2;

    public static int GetPlayersGender(bool isWomenLeague) => isWomenLeague ? SportsPlayer.GENDER_FEMALE : SportsPlayer.GENDER_MALE;

    public SeasonConfig GetSeasonConfig() => SeasonConfig ??= new SeasonConfig();

    public void SetConfig(SeasonConfig config) => SeasonConfig = config;

    /// <summary>The games of a club in the regular season.</summary>
    public int GetSeasonLength() => HalveIfShort(daysInSeason);

    /// <summary>In a short season every other day is free, so a number of games is half as large there.</summary>
    public int HalveIfShort(int games) => GetSeasonConfig().IsShortSeason ? games / 2 : games;

    /// <summary>By the season's switch or the league's options: the one to ask.</summary>
    public bool IsHardMode() => isHardMode || GetSeasonConfig().IsHardMode;

    /// <summary>By the season's switch or the league's options: the one to ask.</summary>
    public bool IsExtremeMode() => isExtremeMode || GetSeasonConfig().IsExtremeMode;

    public bool IsCollegeMode() => GetSeasonConfig().SpecialSelectedGameMode == SpecialGameMode.College;

    public void SetCoachOfTheYearIdForHistory(SportsTeam team) => CoachYearTeamId = team.id;

    public void SetRookieYearIdForHistory(SportsPlayer player) => RoyPlayerId = player.id;

    public bool CanKeepTeamInCareerMode(PlayerProfile profile) => profile.OwnerReputation > 0;

    public void SetHasDraftedPlayers(bool value) => hasDraftedPlayers = value;

    public bool IsWorldCupAvailable() => SeasonsBeforeWorldCup < 1 && isPreseason && !isOffseason;

    public void OnWorldCupPlayed()
    {
        if (SeasonsBeforeAlumniCup == 0)
        {
            SeasonsBeforeAlumniCup = 2;
        }

        SeasonsBeforeWorldCup = SeasonsBetweenCups;
    }

    public bool IsAlumniCupAvailable() =>
        SeasonsBeforeAlumniCup <= 0 && isPreseason && !isOffseason && !IsCollegeMode() && !GetSeasonConfig().IsMyFranchisePlayerMode;

    public void OnAlumniCupPlayed() => SeasonsBeforeAlumniCup = SeasonsBetweenCups;

    public bool IsInSeasonTournamentAvailable() => currentDay == InSeasonTournamentDay && !hasPlayedInSeasonTournament && SeasonIndex >= 1 && !IsCollegeMode();

    public void OnInSeasonTournamentPlayed() => hasPlayedInSeasonTournament = true;

    public bool CanHaveInterview() => !isPreseason && !isInPlayoffs && currentDay is >= 10 and <= 69;

    public bool ShouldHaveInterview() => CanHaveInterview() && SportsDice.RollsBelow(BaseballGameConsts.INTERVIEW_PROBABILITY);

    /// <summary>Draws the first picks among the last seven teams of the standings, all with the same odds. The others follow in their former order.</summary>
    public void RunDraftLottery<T>(List<T> listAllSortedTeams, IPostmanEngine postmanEngine)
        where T : SportsTeam
    {
        List<T> drawn = [.. listAllSortedTeams.TakeLast(LotteryTeams).Reverse()];
        drawn.Shuffle();
        var others = DataContainer.Instance.GetDraftEngine<BasketballDraftEngine>().GetSortedTeamsForDraft(this, GetAllTeams()).Except(drawn).ToList();
        foreach (var (position, team) in drawn.Concat(others).Index())
        {
            team.draftOrder = position;
        }

        postmanEngine.AddDraftLotteryMessage(drawn);
    }
}
