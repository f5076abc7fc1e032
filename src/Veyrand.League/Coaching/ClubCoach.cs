using Veyrand.Core.Foundation;
using Veyrand.League.Hosting;
using Veyrand.League.Lives;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Press;

namespace Veyrand.League.Coaching;

/// <summary>Decides what the seasons leave to the coach of one club, by a simple policy that is the same in every sport.</summary>
/// <remarks>With a franchise player the season runs the club itself, and nothing is decided here.</remarks>
internal sealed partial class ClubCoach(LeagueHost league, Life? life)
{
    private static DataContainer Data => DataContainer.Instance;

    private static IPostmanEngine Inbox => Data.GetPostmanEngine();

    private static IPersonaEngine Feed => Data.GetPersonaEngine();

    private Season Season => league.Season;

    private SportsTeam Team => league.CoachTeam;

    private bool IsInCharge => !Season.GetSeasonConfig().IsMyFranchisePlayerMode;

    private int Purse => Team.TrainingPoints - (life?.SavedTrainingPoints ?? 0);

    /// <summary>What he decides before the day's games.</summary>
    public async Task StartDay()
    {
        if (!IsInCharge)
        {
            return;
        }

        await ScoutAbroad();
        DecideBudget();
        AnswerTradeOffers();
        ManageFarmTeam();
        HoldCups();
        if (Season.currentDay == 0 && !Season.isInPlayoffs)
        {
            HireScout();
            TrainPlayers();
        }
    }

    /// <summary>What happens to him after them.</summary>
    public async Task EndDay()
    {
        if (IsInCharge)
        {
            await MeetEvents();
        }
    }

    /// <summary>With what the year has brought, the best players who can still learn are trained.</summary>
    private void TrainPlayers()
    {
        while (league.Sport.TrainBestPlayer(Purse) is { } player)
        {
            Note("Trained", player.name);
        }
    }

    /// <summary>A trade is taken when the newcomer is better than the player who leaves.</summary>
    private void AnswerTradeOffers()
    {
        var offers = Data.getListTradeOffers();
        if (offers.Count == 0)
        {
            return;
        }

        foreach (var offer in offers)
        {
            var proposer = Season.getTeamById(offer.proposingTeamId);
            var newcomers = FindPlayers(proposer, offer.listProposingTeamPlayersId);
            var leaving = FindPlayers(Team, offer.listWantedPlayersId);
            if (newcomers.Sum(Rating) <= leaving.Sum(Rating) || leaving.Exists(IsHimself))
            {
                continue;
            }

            league.Sport.AcceptTrade(offer);
            if (newcomers.TrueForAll(Team.HasPlayer))
            {
                Note("Traded", $"{leaving[0].name} for {newcomers[0].name} ({proposer})");
            }
        }

        Data.saveTradeOffers([]);

        static List<SportsPlayer> FindPlayers(SportsTeam team, List<string> ids) => [.. ids.Select(team.getPlayerById).OfType<SportsPlayer>()];

        static int Rating(SportsPlayer player) => player.GetPlayerRating();
    }

    /// <summary>A college's budget is as large as its coach's reputation. The best bet takes half of it at most, and the rest is shared out evenly.</summary>
    private void DecideBudget()
    {
        var universities = UniversityEngine.GetInstance();
        if (!Season.IsCollegeMode() || universities.GetMyUniversityData() is not { HasDecidedTheBudget: false } college)
        {
            return;
        }

        var rules = universities.UniversityMetadatas;
        var university = universities.GetListUniversities().Find(candidate => candidate.Id == college.UniversityId);
        var points = college.Reputation;
        var bet = college.GetAvailablePolicies(university, rules)
            .FindAll(policy => policy.Price <= points / 2)
            .MaxByOrDefault(policy => policy.ProbabilityToWork * policy.RewardValue);
        var building = college.GetAvailableFacilities(university, rules).FindAll(one => one.Price <= college.FacilityPoints).MaxBy(one => one.Price);
        points -= bet?.Price ?? 0;
        int Share(int place) => (points + 3 - place) / 4;
        college.SetBudget(
            Team,
            rules,
            university,
            marketing: Share(3),
            hiring: Share(1),
            training: Share(0),
            facilities: Share(2),
            bet == null ? [] : [bet],
            building == null ? [] : [building]);
        universities.OnMyUniversityBudgetSet(Team, Inbox, isCollegeMode: true);
        Note("College budget", $"{college.BudgetMarketing} for marketing");
        Note("College budget", $"{college.BudgetHiring} for hiring");
        Note("College budget", $"{college.BudgetTraining} for training");
        Note("College budget", $"{college.BudgetFacilities} for facilities");
        if (bet != null)
        {
            Note("College policy", $"{bet.Name} ({(college.ListSuccessPolicies.Contains(bet.Id) ? "it worked" : "in vain")})");
        }

        if (building != null)
        {
            Note("Built", building.Name);
        }
    }

    private bool Pay(int price, string purpose)
    {
        if (price > Purse)
        {
            return false;
        }

        DravikEngine.SpendTrainingPoints(Team, price, purpose);
        return true;
    }

    private bool IsHimself(SportsPlayer player) => life?.IsHimself(player) == true;

    private void Note(string deed, string detail) => league.Progress.CoachDeeds.Add([deed, detail]);
}
