using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.League.Hosting;

/// <summary>What the host does differently from sport to sport. The seasons leave the coach's club to a person; here it is run like the others.</summary>
public abstract class LeagueSport
{
    private const double Overbid = 0.5;

    public abstract Season Season { get; }

    public SportsTeam CoachTeam => Season.getTeamById(Data.getPlayerTeamId());

    /// <summary>The day on which the year's prospects become known.</summary>
    internal virtual int DraftClassDay => BaseballGameConsts.DRAFT_OPENING_DAY;

    /// <summary>The part of his market price that a drafted player earns.</summary>
    internal virtual double RookieWageShare => 1;

    internal abstract CommonDraftEngine DraftEngine { get; }

    protected static DataContainer Data => DataContainer.Instance;

    protected static IPostmanEngine Inbox => Data.GetPostmanEngine();

    protected static IPersonaEngine Feed => Data.GetPersonaEngine();

    protected static IAnalyticsSender Analytics => Data.DeprecatedAnalyticsSender;

    protected static MinorTeam FarmTeam => Data.GetMinorTeam<MinorTeam>();

    public static LeagueSport For(DataContainer.GameType sport) => sport switch
    {
        DataContainer.GameType.Basketball => new BasketballLeague(),
        DataContainer.GameType.Baseball => new BaseballLeague(),
        DataContainer.GameType.Football => new FootballLeague(),
        _ => throw new LeagueException($"There is no league for {sport}."),
    };

    /// <summary>The games of a day of the running season, from 0; the playoffs count on.</summary>
    public abstract IReadOnlyList<GameScore> GetGames(int day);

    /// <summary>The season's awards by name, each with the test for its winners.</summary>
    public abstract IEnumerable<(string Name, Predicate<SportsPlayer> HasWon)> GetAwards();

    public abstract IEnumerable<Leader> GetLeaders();

    /// <summary>Makes the coach's team and profile, then the league around them.</summary>
    internal virtual async Task Found(LeagueOptions options)
    {
        var teamData = Data.GetTeamData();

        // Own clubs keep their names, so the coach's is another as long as there is one.
        var city = teamData.listCities.FindAll(city => options.Clubs?.ContainsKey(city.name) != true).Sample() ?? teamData.listCities.Sample();
        var name = teamData.listTeamNames.FindAll(entry => entry is { isLocked: false, isVip: false }).Sample();
        var team = CreateTeam();
        (team.city, team.conference, team.color) = (city.name, city.conference, "#" + city.color);
        (team.name, team.logo, team.coachName) = (name.name, name.logo, Data.GetListLastNames().Sample());
        Data.TemporaryTeam = team;
        Data.SavePlayer(new PlayerProfile { TeamId = team.id });
        await CreateSeason(team, options);
        Season.LegendsContestCity = Season.GetAllTeams().Sample().city;
        Data.TemporaryTeam = null;
        UniversityEngine.GetInstance().SaveListUniversitiesSync();
    }

    /// <summary>Sets the line-up of the coach's club for the day.</summary>
    internal abstract void ManageCoachTeam();

    internal abstract Task<bool> FinishDay();

    internal abstract void AwardTitles();

    internal abstract Task StartNextSeason();

    internal abstract void PlayOffseason();

    internal abstract Task GenerateDraftClass();

    internal virtual SportsTeam GetPickOwner(SportsTeam originalOwner, int round) => originalOwner;

    /// <summary>Takes the team's choice out of the class; null when nobody is left.</summary>
    internal abstract SportsPlayer? TakeProspect(DraftClass draftClass, SportsTeam team, int round);

    internal virtual void CloseDraft(DraftClass draftClass, List<Pair<SportsTeam, SportsPlayer>> picks)
    {
    }

    /// <summary>What he competes for in the club, and how many such places there are.</summary>
    internal abstract RosterPost GetPost(SportsPlayer player);

    /// <summary>Whether the club has enough players without him.</summary>
    internal virtual bool CanSpare(SportsPlayer player) => true;

    /// <summary>Whether the club signs players of his kind because it has few.</summary>
    internal abstract bool IsShortOf(SportsPlayer player);

    /// <summary>Whether the farm team still makes him better.</summary>
    internal abstract bool CanLearnOnTheFarm(SportsPlayer player);

    /// <summary>Trains the club's best player who can still learn; null when nobody can, or it takes more points than that.</summary>
    internal virtual SportsPlayer? TrainBestPlayer(int points)
    {
        var best = CoachTeam.GetListAllPlayers()
            .FindAll(player => !player.IsLegendary() && player.TrainingBonus < GameConsts.TRAINING_MAX_LEVEL)
            .MaxBy(player => player.GetPlayerRating());
        if (best == null || best.GetNextTrainingLevelPrice() > points)
        {
            return null;
        }

        Season.TrainPlayer(best, CoachTeam);
        return best;
    }

    /// <summary>Carries out another club's offer, if it still holds.</summary>
    internal virtual void AcceptTrade(TradeOffer offer) => throw new NotSupportedException("No club of this sport makes offers");

    protected static Predicate<SportsPlayer> HasTitle(int title) => HasTitle<SportsPlayer>(title);

    protected static Predicate<SportsPlayer> HasTitle<T>(int title)
        where T : SportsPlayer => player => player is T && player.ListSeasonTitles?.Contains(title) == true;

    /// <summary>Has the first of them studied by the coach's scouts, as many as basketball's choose for themselves.</summary>
    protected static void Watch(DraftClass draftClass, IEnumerable<SportsPlayer> bestFirst) =>
        bestFirst.Take(20).ToList().ForEach(draftClass.addFavoritePlayer);

    protected abstract SportsTeam CreateTeam();

    /// <summary>Generates the league and puts its season into the sport's container.</summary>
    protected abstract Task CreateSeason(SportsTeam coachTeam, LeagueOptions options);

    protected Leader FindLeader<T>(string category, Func<T, double> value, string format)
        where T : SportsPlayer
    {
        var (team, player) = Season.GetAllTeams()
            .SelectMany(club => club.GetListAllPlayers().OfType<T>(), (club, member) => (club, member))
            .MaxBy(entry => value(entry.member));
        return new Leader(category, player, team, value(player).ToString(format, System.Globalization.CultureInfo.InvariantCulture));
    }

    /// <summary>Lets the coach's club bid for free agents while its roster is no longer than that.</summary>
    protected void BidForFreeAgents<T>(List<T> roster, int shortRoster, List<T> pool)
        where T : SportsPlayer
    {
        if (roster.Count <= shortRoster)
        {
            var earlier = pool.SelectMany(player => player.listOfferedContract).ToHashSet();
            FreeAgentFinder.SearchForPotentialFreeAgents(CoachTeam, pool, Season.offseasonDay, Season.GetSeasonConfig());

            // He bids before the others, and of equal offers the last one counts. Neither the league's ceiling nor his purse gives way to that.
            var offers = pool.SelectMany(player => player.listOfferedContract).Where(offer => !earlier.Contains(offer)).ToList();
            var purse = CoachTeam.moneyForFreeAgents - pool.Sum(player => player.getContractOfferedByTeam(CoachTeam.id)?.money ?? 0);
            var affordable = Math.Max(0, (int)(purse / Overbid));
            foreach (var offer in offers.Where(offer => offer.money + Overbid <= BaseballGameConsts.MAX_CONTRACT_MONEY).Take(affordable))
            {
                offer.money += Overbid;
            }
        }
    }
}
