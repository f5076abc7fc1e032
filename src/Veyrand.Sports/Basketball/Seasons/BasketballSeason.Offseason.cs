using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    public void StartOffseason(string playerTeamId, IPostmanEngine postmanEngine)
    {
        offseasonDay = 0;
        isOffseason = true;
        var coachTeam = getTeamById(playerTeamId);
        RetireUnsignedPlayers(coachTeam, postmanEngine);
        foreach (var team in ListTeams)
        {
            if (IsComputerManaged(team, playerTeamId))
            {
                team.OffersExtensionToBestPlayers();
            }

            RetireOldPlayers(team, coachTeam, postmanEngine);
        }

        RetireOldFarmPlayers(coachTeam, postmanEngine);
    }

    /// <summary>One offseason day: short teams bid, players decide, and after the third day free agency opens.</summary>
    public void AdvanceOffseason(string playerTeamId, IMinorTeam minorTeam, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        Logger.Log("Advancing offseason");
        var pool = GetFreeAgentsTeam();
        foreach (var team in ListTeams.Where(team => team.ListPlayers.Count <= 11 && IsComputerManaged(team, playerTeamId)))
        {
            FreeAgentFinder.SearchForPotentialFreeAgents(team, pool.ListPlayers, offseasonDay, Config);
        }

        ManageContractOffers(playerTeamId, postmanEngine, analyticsSender);
        if (++offseasonDay == GameConsts.OFFSEASON_FREE_AGENCY_DAY)
        {
            StartFreeAgency(playerTeamId, minorTeam, postmanEngine, pool);
        }
    }

    public void StartFreeAgency(string playerTeamId, IMinorTeam minorTeam, IPostmanEngine postmanEngine, BasketballTeam freeAgents)
    {
        var coachTeam = getTeamById(playerTeamId);
        if (IsCollegeMode())
        {
            GenerateNewFreeAgentsTeam();
        }

        foreach (var team in ListTeams)
        {
            var released = ExpiredPlayersGoToFreeAgency(team, postmanEngine, team == coachTeam);
            if (team == coachTeam && HasFrontOffice)
            {
                postmanEngine.sendNewFreeAgentsMessage(team, released);
            }
        }

        if (IsCollegeMode())
        {
            OrganizeDraftInCollegeMode(coachTeam, postmanEngine);
        }
        else if (minorTeam is BasketballMinorTeam farmTeam)
        {
            List<BasketballPlayer> released = [];
            ExpiredPlayersInListGoToFreeAgency(farmTeam, playerTeamId, farmTeam.ListPlayers, released, postmanEngine, isCoachTeam: true);
            postmanEngine.sendNewFreeAgentsMessage(coachTeam, released);
            DataContainer.Instance.SaveMinorTeam();
        }

        if (HasFrontOffice)
        {
            AnnounceFreeAgents(freeAgents.ListPlayers, coachTeam, postmanEngine);
        }

        if (Config.IsOwnerEngineEnabled)
        {
            OwnerEngine.GetInstance().OnStartFreeAgency(this, coachTeam, postmanEngine);
        }
    }

    public List<BasketballPlayer> ExpiredPlayersGoToFreeAgency(BasketballTeam team, IPostmanEngine postmanEngine, bool isCoachTeam)
    {
        List<BasketballPlayer> released = [];
        ExpiredPlayersInListGoToFreeAgency(team, team.id, team.ListPlayers, released, postmanEngine, isCoachTeam);
        return released;
    }

    /// <summary>Counts the contracts down a year. Of those who leave, the weakest retire and the others become free agents.</summary>
    public void ExpiredPlayersInListGoToFreeAgency(
        ITeam team, string teamId, List<BasketballPlayer> listPlayers, List<BasketballPlayer> listNewFreeAgents, IPostmanEngine postmanEngine, bool isCoachTeam)
    {
        List<BasketballPlayer> leaving = [];
        List<BasketballPlayer> released = [];
        foreach (var player in listPlayers)
        {
            player.addOneYearToContract(isCoachTeam ? postmanEngine : null);
            if (player.currentContract != null && !(IsCollegeMode() && HasGraduated(player)))
            {
                continue;
            }

            leaving.Add(player);
            player.lastTeamId = teamId;
            player.GoesToFreeAgency();
            if (player.ShouldRetireBecauseOfPerformance() && !IsAthlete(player))
            {
                continue;
            }

            released.Add(player);
            if (isCoachTeam && Config.IsOwnerEngineEnabled)
            {
                OwnerEngine.GetInstance().OnPlayerLeavingForFreeAgency(getTeamById(teamId), player, postmanEngine);
            }
        }

        team.RemoveGivenPlayers(leaving);
        AddPlayersToFreeAgency(released);
        listNewFreeAgents.AddRange(released);
    }

    public void AddPlayersToFreeAgency(List<BasketballPlayer> listPlayers)
    {
        var pool = GetFreeAgentsTeam();
        listPlayers.ForEach(player => pool.AddNewPlayer(player, reorganizePitchingStaff: false));
        pool.SetListPlayers([.. pool.ListPlayers.OrderByDescending(player => player.GetPlayerPrice())]);
    }

    /// <summary>Runs what is left of the offseason and starts the preseason.</summary>
    public void EndOffseason(
        string playerTeamId, IMinorTeam minorTeam, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        while (offseasonDay < GameConsts.OFFSEASON_MIN_DAYS)
        {
            AdvanceOffseason(playerTeamId, minorTeam, postmanEngine, analyticsSender);
        }

        SignRemainingBigFreeAgents(playerTeamId);
        FillRosters();
        isOffseason = false;
        offseasonDay = currentDay = 0;
        BasketballNewsRoom.SendBiggestFaSignatures(this, postmanEngine);
        StartSpringTraining(playerTeamId, personaEngine, postmanEngine);
    }

    public List<BasketballPlayer> GetListEarlyDraftees() => GetAllListPlayers().FindAll(
        player => player.age >= 20 && player.GetPlayerRating() > 90 && !IsAthlete(player));

    /// <summary>The graduates leave the college league; the sixty best of them and of the early entrants turn professional.</summary>
    public void OrganizeDraftInCollegeMode(BasketballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var earlyDraftees = GetListEarlyDraftees();
        var graduates = GetFreeAgentsTeam().ListPlayers.FindAll(HasGraduated);
        Logger.Log($"We're sending {graduates.Count} to the draft, plus {earlyDraftees.Count} early draftees");
        freeAgentsTeam.RemoveGivenPlayers(graduates);
        var drafted = graduates.Concat(earlyDraftees)
            .OrderByDescending(player => player.GetPlayerRating() * RandomExtension.NextDouble(0.9, 1.1))
            .Take(60)
            .ToList();
        var coached = drafted.FindAll(player => player.lastTeamId == coachTeam.id || coachTeam.HasPlayer(player));
        UniversityEngine.GetInstance().OnCollegeModeDraftPlayed(coached.Count);
        if (coached.Count > 0)
        {
            postmanEngine.SendCollegeCoachTeamDraftedPlayersMessage(coachTeam, drafted, coached);
        }

        List<Pair<SportsTeam, SportsPlayer>> picks = [];
        foreach (var player in drafted)
        {
            if (getTeamById(player.lastTeamId) is not { } college)
            {
                continue;
            }

            picks.Add(new(college, player));
            if (earlyDraftees.Contains(player))
            {
                college.RemovePlayerById(player.id);
                Logger.Log($"Early drafteed has been removed from {college.city}");
            }
        }

        var container = DataContainer.Instance;
        container.GetArticleEngine().CreateCollegeArticleForDraftSummary(picks, coachTeam.id, container.GetPersonaEngine(), postmanEngine);
    }

    // The user decides when his own player turns professional.
    private bool HasGraduated(BasketballPlayer player) => player.age >= BasketballPlayer.COLLEGE_MAX_AGE && !IsAthlete(player);

    private static void AnnounceFreeAgents(List<BasketballPlayer> freeAgents, BasketballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var best = freeAgents.OrderByDescending(player => player.GetPlayerRating()).Take(5).ToList();
        best.Shuffle();
        postmanEngine.sendFreeAgencyOpeningMessage(best);
        var watchList = DataContainer.Instance.GetWatchList();
        if (freeAgents.FindAll(player => watchList.Contains(player.id)) is { Count: > 0 } watched)
        {
            postmanEngine.SendFreeAgentsFromWatchlistMessage(coachTeam, watched);
        }
    }
}
