/*
 * Holds the farm team's state and its dealings with the big-league club. CreateNewMinorTeam builds
 * a team of the sport's own type, and the sport supplies the roster through GetRoster, AddToRoster
 * and RemoveGivenPlayers, on which payrolls, searches and transfers rest. UpgradeTeamAfterSeason
 * closes the year, and ChangeTeamInCareerMode restarts the economy under another club. The public
 * fields are shared by the division, training and economy code.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>The coach's farm team: a second roster with a small economy, a division of nine rivals and a coach of its own.</summary>
public abstract partial class MinorTeam : IMinorTeam, ITeam
{
    /// <summary>
    /// The revenue types are the keys by which the economy looks its generators up in the data.
    /// </summary>
    public const int REVENUE_TYPE_TRAINING = 0;
    public const int REVENUE_TYPE_MONEY = 1;
    public const int REVENUE_TYPE_FANS = 2;
    public const int TITLE_CHAMPION = 0;
    public const int PROBABILITY_RETIRED_HIRE = 10;
    public const int PROBABILITY_RETIRED_UNIVERSITY_HIRE = 50;

    public string id = RandomExtension.GenerateId();
    public string Name;
    /// <summary>
    /// May stay empty, as it does after CreateNewMinorTeam; GetCity then answers with the
    /// big-league club's city.
    /// </summary>
    public string City;
    public string Color;
    public string Logo;
    public string CoachName;
    public int Wins;
    public int Losses;
    /// <summary>
    /// Starts with neither W nor L, so CalculateStreak makes the first result W1 or L1.
    /// </summary>
    public string Streak = "/";
    public double Fans = 4;
    public double Money;
    /// <summary>
    /// In the three generator lists the length is what counts; the entries added are plain zeros.
    /// </summary>
    public List<int> ListFansGenerators = [];
    public List<int> ListMoneyGenerators = [];
    public List<int> ListTrainingPointsGenerators = [];
    public List<AiMinorTeam> ListAiTeams = [];
    public List<int> ListTitles = [];
    /// <summary>
    /// Training counter by player id; an entry goes away on a level-up or when absence wears it
    /// down to 0.
    /// </summary>
    public Dictionary<string, int> MapPlayerIdAndTraining = [];
    public MinorCoach MinorCoach;
    public int Difficulty;
    /// <summary>
    /// Null until it is filled, unlike the other lists.
    /// </summary>
    public List<MinorCoach> listAvailableCoaches;
    public Dictionary<string, MinorTeamPlayerStats> mapPlayerIdAndMinorStats = [];

    protected MinorTeam()
    {
    }

    protected MinorTeam(string name, string color)
    {
        Name = name;
        Color = color;
    }

    public static T CreateNewMinorTeam<T>(List<TeamName> listTeamNames, List<City> listCities, List<string> listLastNames)
        where T : MinorTeam, new()
    {
        var teamName = listTeamNames.Sample();
        var team = new T { Name = teamName.name, Logo = teamName.logo, Color = listCities.Sample().color, CoachName = listLastNames.Sample() };
        // One fan generator is given for free, so that fans, the currency of the first purchases,
        // come in from the start.
        team.ListFansGenerators.Add(0);
        GenerateAiTeams(team, listTeamNames, listCities, listLastNames);
        return team;
    }

    public string GetId() => id;

    public string GetTeamCompleteName(SportsTeam bigLeagueTeam) => "The {0} {1}".Format(GetCity(bigLeagueTeam), Name);

    public void GenerateListTitlesIfNeeded() => ListTitles ??= [];

    /// <summary>
    /// A player without a contract counts as 0.
    /// </summary>
    public virtual double GetCurrentPayroll() => GetRoster().Sum(player => player.currentContract?.money ?? 0);

    public virtual double GetNextYearPayroll() =>
        GetRoster().Where(player => player.currentContract != null).Sum(player => player.getNextYearMoneyContract());

    /// <summary>The roster itself where the sport keeps one list of that type, else a copy.</summary>
    public virtual List<T> GetListPlayers<T>()
        where T : SportsPlayer => GetRoster() as List<T> ?? [.. GetRoster().OfType<T>()];

    /// <summary>
    /// Null when the id is unknown or the player is not a T.
    /// </summary>
    public virtual T GetPlayerById<T>(string playerId)
        where T : SportsPlayer => GetRoster().FirstOrDefault(player => player.id == playerId) as T;

    public abstract bool HandleMinorTeam(SportsTeam foundTeam, bool hasBigLeagueWon, IPostmanEngine postmanEngine, SeasonConfig seasonConfig);

    public abstract void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers)
        where T : SportsPlayer;

    public virtual void UpgradeTeamAfterSeason(bool isPreseason)
    {
        if (!isPreseason)
        {
            // Must come before the reset below: the rank that decides the title is worked out from
            // Wins and Losses.
            EndDivisionSeason();
            EndCoachSeason();
        }

        Wins = 0;
        Losses = 0;
        mapPlayerIdAndMinorStats = [];
    }

    /// <summary>
    /// Starts the economy and the coaching afresh for the new club, while the team's name, record,
    /// rivals and titles stay as they are.
    /// </summary>
    public virtual void ChangeTeamInCareerMode(SportsTeam newTeam)
    {
        MinorCoach = null;
        City = newTeam.city;
        ListFansGenerators = [0];
        ListMoneyGenerators = [];
        ListTrainingPointsGenerators = [];
        Fans = 10;
        Money = 0;
        GenerateDefaultCoach();
    }

    /// <summary>Lifts the free-agency restriction from the roster's contracts and counts them.</summary>
    public int ResetFaContracts()
    {
        // ToList fixes the selection first. A lazy query would run again for the count, after the
        // flags are cleared, and find nothing. The pattern also skips players without a contract.
        var restricted = GetRoster().Select(player => player.currentContract).Where(contract => contract is { IsRestrictedByFa: true }).ToList();
        restricted.ForEach(contract => contract.IsRestrictedByFa = false);
        return restricted.Count;
    }

    /// <summary>
    /// Does nothing unless the club has the player, so a repeated call cannot add him twice once he
    /// has left it. His pending offers are dropped on the way down.
    /// </summary>
    public void AddPlayerToMinorTeam(SportsTeam selectedTeam, SportsPlayer selectedPlayer)
    {
        if (selectedTeam.HasPlayer(selectedPlayer))
        {
            selectedPlayer.listOfferedContract.Clear();
            selectedTeam.RemoveGivenPlayers([selectedPlayer]);
            AddToRoster(selectedPlayer);
        }
    }

    /// <summary>
    /// The reverse move, guarded by the farm roster: a player who is not on it is left where he is.
    /// </summary>
    public void RecallPlayerFromMinorTeam(SportsTeam selectedTeam, SportsPlayer selectedPlayer)
    {
        if (GetRoster().Contains(selectedPlayer))
        {
            selectedTeam.AddNewPlayer(selectedPlayer, reorganizePitchingStaff: false);
            RemoveGivenPlayers([selectedPlayer]);
        }
    }

    protected abstract void AddToRoster(SportsPlayer player);

    /// <summary>Every player of the farm team, in roster order.</summary>
    protected abstract IEnumerable<SportsPlayer> GetRoster();

    private string GetCity(SportsTeam bigLeagueTeam) => string.IsNullOrEmpty(City) ? bigLeagueTeam.city : City;
}
