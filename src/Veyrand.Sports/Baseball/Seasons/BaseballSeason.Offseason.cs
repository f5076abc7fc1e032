using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    private const int FullBatters = 15;
    private const int BigFreeAgentPrice = 18;
    private const int BigBuyerMoney = 8;

    public void startOffseason(string playerTeamId, IPostmanEngine postmanEngine)
    {
        offseasonDay = 0;
        isOffseason = true;
        tradeBlock.Clear();
        var pool = getFreeAgentsTeam();
        foreach (var unsigned in pool.AllPlayers)
        {
            InductIfWorthy(GetBaseballTeamById(unsigned.lastTeamId), unsigned, postmanEngine, unsigned.lastTeamId == playerTeamId);
        }

        pool.UpdatePlayers([], []);
        foreach (var team in ListTeams)
        {
            var isPlayerTeam = team.id == playerTeamId;
            if (!isPlayerTeam)
            {
                team.offersExtensionToBestPlayers();
            }

            var retired = team.retireOldPlayers(isPlayerTeam);
            if (isPlayerTeam && retired.Count > 0)
            {
                postmanEngine.sendRetiringPlayersMessage(team, retired);
            }

            retired.ForEach(player => InductIfWorthy(team, player, postmanEngine, isPlayerTeam));
        }
    }

    public void advanceOffseason(string playerTeamId, IMinorTeam minorTeam, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        var pool = getFreeAgentsTeam();
        var bidders = TeamsOtherThan(playerTeamId).ToList();

        // Of equal offers the last one counts, so a fixed order would give the same clubs the best players every year.
        bidders.Shuffle();
        foreach (var team in bidders)
        {
            if (team.listBatters.Count < FullBatters)
            {
                FreeAgentFinder.SearchForPotentialFreeAgents(team, pool.listBatters, offseasonDay, GetSeasonConfig());
            }

            if (team.listPitchers.Count < BaseballGameConsts.MAX_PITCHERS_COUNT)
            {
                FreeAgentFinder.SearchForPotentialFreeAgents(team, pool.listPitchers, offseasonDay, GetSeasonConfig());
            }
        }

        ManageContractOffers(playerTeamId, postmanEngine, analyticsSender);
        if (++offseasonDay == GameConsts.OFFSEASON_FREE_AGENCY_DAY)
        {
            OpenFreeAgency(playerTeamId, minorTeam as BaseballMinorTeam, postmanEngine);
        }
    }

    public void endOffseason(
        string playerTeamId, IMinorTeam minorTeam, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        while (offseasonDay < GameConsts.OFFSEASON_MIN_DAYS)
        {
            advanceOffseason(playerTeamId, minorTeam, postmanEngine, analyticsSender);
        }

        SignRemainingBigFreeAgents(playerTeamId);
        FillRosters();
        isOffseason = false;
        offseasonDay = 0;
        startSpringTraining(postmanEngine);
    }

    /// <summary>The richest computer clubs each take one of the expensive free agents whom nobody signed.</summary>
    public void SignRemainingBigFreeAgents(string playerTeamId)
    {
        var pool = getFreeAgentsTeam();
        var buyers = TeamsOtherThan(playerTeamId).Where(team => team.moneyForFreeAgents >= BigBuyerMoney).OrderByDescending(team => team.moneyForFreeAgents);
        foreach (var (buyer, player) in buyers.Zip(pool.AllPlayers.Where(player => player.GetPlayerPrice() >= BigFreeAgentPrice)).ToList())
        {
            var money = Math.Min(buyer.moneyForFreeAgents, player.GetPlayerPrice());
            player.AcceptContract(new SportsContract(1, money, isExtension: false, isMinorTeam: false), isFreeAgent: true);
            buyer.AddNewPlayer(player, reorganizePitchingStaff: true);
            pool.RemovePlayerById(player.id);
            Logger.Log(player.name + " had no team, so he signed for " + buyer.city + " for " + money);
        }
    }

    public List<SportsPlayer> expiredPlayersGoToFreeAgency(BaseballTeam team) => ReleaseExpiredPlayers(team, team.listBatters, team.listPitchers);

    public void expiredPlayersInListGoToFreeAgency<T>(ITeam team, List<T> players, List<SportsPlayer> newFreeAgents)
        where T : BaseballPlayer
    {
        players.ForEach(player => player.addOneYearToContract(postmanEngine: null));
        var expired = players.FindAll(player => player.currentContract == null);
        foreach (var player in expired)
        {
            player.GoesToFreeAgency();
            player.lastTeamId = team.GetId();
        }

        team.RemoveGivenPlayers(expired);
        expired.RemoveAll(player => player.ShouldRetireBecauseOfPerformance());
        addPlayersToFreeAgency(expired);
        newFreeAgents.AddRange(expired);
    }

    public void addPlayersToFreeAgency<T>(List<T> players)
        where T : SportsPlayer
    {
        var pool = getFreeAgentsTeam();
        players.ForEach(player => pool.AddNewPlayer(player, reorganizePitchingStaff: false));
        pool.reorganizePitchers();
        pool.listBatters = [.. pool.listBatters.OrderByDescending(batter => batter.GetPlayerPrice())];
    }

    private List<SportsPlayer> ReleaseExpiredPlayers(ITeam team, List<BaseballBatter> batters, List<BaseballPitcher> pitchers)
    {
        var newFreeAgents = new List<SportsPlayer>();
        expiredPlayersInListGoToFreeAgency(team, batters, newFreeAgents);
        expiredPlayersInListGoToFreeAgency(team, pitchers, newFreeAgents);
        return newFreeAgents;
    }

    private void OpenFreeAgency(string playerTeamId, BaseballMinorTeam minorTeam, IPostmanEngine postmanEngine)
    {
        foreach (var team in ListTeams)
        {
            var released = expiredPlayersGoToFreeAgency(team);
            if (team.id == playerTeamId)
            {
                postmanEngine.sendNewFreeAgentsMessage(team, released);
            }
        }

        if (minorTeam != null)
        {
            postmanEngine.sendNewFreeAgentsMessage(
                GetBaseballTeamById(playerTeamId), ReleaseExpiredPlayers(minorTeam, minorTeam.ListBatters, minorTeam.ListPitchers));
        }

        postmanEngine.sendFreeAgencyOpeningMessage([.. BestFive(freeAgentsTeam.listBatters), .. BestFive(freeAgentsTeam.listPitchers)]);

        static IEnumerable<SportsPlayer> BestFive(IEnumerable<SportsPlayer> players) => players.OrderByDescending(player => player.GetPlayerRating()).Take(5);
    }

    private void FillRosters() => ListTeams.ForEach(team => team.fillEmptyPlayerSpots(Data.GetListLastNames()));
}
