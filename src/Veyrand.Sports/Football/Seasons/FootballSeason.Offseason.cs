/*
 * Takes the league from the end of one season to the start of the next. startOffseason handles
 * retirements, each advanceOffseason is one day of bidding and answers, and endOffseason plays out
 * the remaining days and opens the preseason. EndSpringTraining, called from AdvanceDay, then sets
 * up the real season. The flags isOffseason and isPreseason, with offseasonDay and currentDay,
 * tell the other parts of the season which phase it is.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>Retirements, the days of free agency and the preseason.</summary>
public partial class FootballSeason
{
    /// <summary>
    /// A club with 39 players still bids for free agents; one with 40 doesn't.
    /// </summary>
    private const int LargestBiddingRoster = 39;
    private const int AnnouncedFreeAgents = 5;

    public void startOffseason(string playerTeamId, IPostmanEngine postmanEngine)
    {
        offseasonDay = 0;
        isOffseason = true;
        var pool = getFreeAgentsTeam();
        // Free agents still unsigned leave the game here, so the hall of fame must be considered
        // before the pool is emptied. One whose last team isn't found is not inducted.
        pool.listPlayers.ForEach(player => InductIfWorthy(getTeamById(player.lastTeamId), player, postmanEngine, player.lastTeamId == playerTeamId));
        pool.listPlayers.Clear();
        foreach (var team in listTeams)
        {
            var isPlayerTeam = team.id == playerTeamId;
            if (!isPlayerTeam)
            {
                // Extensions are only offered here; the players answer in manageContractOffers as
                // the offseason advances.
                team.offersExtensionToBestPlayers();
            }

            var retiring = team.RetireOldPlayers(isPlayerTeam);
            if (isPlayerTeam && retiring.Count > 0)
            {
                postmanEngine.sendRetiringPlayersMessage(team, retiring);
            }

            retiring.ForEach(player => InductIfWorthy(team, player, postmanEngine, isPlayerTeam));
        }
    }

    public void advanceOffseason(string playerTeamId, IMinorTeam minorTeam, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        Logger.Log("Advancing offseason");
        // The other clubs bid first, so that their offers are weighed in the same day's answers.
        // The coach makes his own.
        foreach (var team in TeamsOtherThan(playerTeamId).Where(team => team.listPlayers.Count <= LargestBiddingRoster))
        {
            FreeAgentFinder.SearchForPotentialFreeAgents(team, getFreeAgentsTeam().listPlayers, offseasonDay, GetSeasonConfig());
        }

        manageContractOffers(playerTeamId, postmanEngine, analyticsSender);
        // Tests for equality after the increment, so free agency opens once per offseason, after
        // that day's answers.
        if (++offseasonDay == GameConsts.OFFSEASON_FREE_AGENCY_DAY)
        {
            OpenFreeAgency(getTeamById(playerTeamId), minorTeam as FootballMinorTeam, postmanEngine);
        }
    }

    public void endOffseason(
        string playerTeamId, IMinorTeam minorTeam, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        // Days that the coach skipped are still played, so contracts expire and the other clubs
        // get to sign players.
        while (offseasonDay < GameConsts.OFFSEASON_MIN_DAYS)
        {
            advanceOffseason(playerTeamId, minorTeam, postmanEngine, analyticsSender);
        }

        FillRosters();
        (isOffseason, offseasonDay, currentDay) = (false, 0, 0);
        StartSpringTraining(playerTeamId, personaEngine, postmanEngine);
    }

    public void StartSpringTraining(string playerTeamId, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        Logger.Log("isPreseason = true");
        isPreseason = true;
        // The old schedule must go before the days of the preseason are generated.
        deleteAllGameDays();
        generateDaysForSeason(FootballGameConsts.PRESEASON_LENGTH);
        TeamsOtherThan(playerTeamId).ForEach(FootballTeamHelper.organizeTeam);
        personaEngine.AddEndOffseasonMessages();
        postmanEngine.sendSpringTrainingBeginningMessage();
    }

    public void EndSpringTraining(string playerTeamId, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        Logger.Log("This is the end of spring training");
        isPreseason = false;
        personaEngine.createNewSeasonMessage();
        deleteAllGameDays();
        // Back to 0, because currentDay has counted the preseason and must now point to the first
        // day of the new schedule.
        currentDay = 0;
        generateDaysForSeason(daysInSeason);
        upgradeTeamsAfterSeason(isPreseason: true);
        postmanEngine.sendSpringTrainingEndMessage();
        // After the yearly upgrade and before the other clubs are organised, so that they line up
        // with full rosters. The coach organises his own team.
        FillRosters();
        TeamsOtherThan(playerTeamId).ForEach(FootballTeamHelper.organizeTeam);
    }

    public void RetirePlayer(FootballTeam team, FootballPlayer player, IPostmanEngine postmanEngine)
    {
        InductIfWorthy(team, player, postmanEngine, sendMessage: true);
        team.removePlayerById(player.id);
    }

    /// <summary>
    /// Does nothing without a team or for a player who falls short; sendMessage is true where the
    /// coach is concerned.
    /// </summary>
    private void InductIfWorthy(FootballTeam team, FootballPlayer player, IPostmanEngine postmanEngine, bool sendMessage)
    {
        if (team != null && IsPlayerWorthyOfTheHall(player))
        {
            AddPlayerToHallOfFame(team, team, player, postmanEngine, sendMessage);
        }
    }

    private void OpenFreeAgency(FootballTeam playerTeam, FootballMinorTeam minorTeam, IPostmanEngine postmanEngine)
    {
        foreach (var team in listTeams)
        {
            var leaving = expiredPlayersGoToFreeAgency(team);
            if (team == playerTeam)
            {
                postmanEngine.sendNewFreeAgentsMessage(team, leaving);
            }
        }

        // Null if no minor team was passed or it belongs to another sport; its expired players
        // then stay out of the pool.
        if (minorTeam != null)
        {
            var leaving = new List<FootballPlayer>();
            expiredPlayersInListGoToFreeAgency(minorTeam, minorTeam.ListPlayers, leaving);
            postmanEngine.sendNewFreeAgentsMessage(playerTeam, leaving);
        }

        // The pool exists by now, since addPlayersToFreeAgency creates it if needed. The five best
        // by rating are shuffled, so their order in the message says nothing about rank.
        var best = freeAgentsTeam.listPlayers.OrderByDescending(player => player.GetPlayerRating()).Take(AnnouncedFreeAgents).ToList();
        best.Shuffle();
        postmanEngine.sendFreeAgencyOpeningMessage(best);
    }

    private void FillRosters() => listTeams.ForEach(team => team.fillEmptyPlayerSpots(Data.GetListLastNames()));
}
