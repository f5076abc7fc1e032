/*
 * Carries the season through its days and phases. FinishCurrentGameDay first settles the games,
 * then runs contracts, news, injuries and other daily work, and only then lets AdvanceDay raise
 * currentDay and change phase. Awards and fantasy follow and see the new number, while the earlier
 * steps see the day being finished. StartSpringTraining opens a short preseason, EndSpringTraining
 * resets the counter and builds the regular calendar, and reaching daysInSeason starts the
 * playoffs.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    /// <summary>
    /// Sets both the length of the generated calendar and the count at which AdvanceDay ends the
    /// preseason, so the two stay in step.
    /// </summary>
    private const int PreseasonDays = 8;

    /// <summary>Plays and books the current day, then moves to the next day or phase. Only a failure in the games keeps the day from advancing.</summary>
    public void FinishCurrentGameDay(
        IStringProvider stringProvider,
        string playerTeamId,
        IPersonaEngine personaEngine,
        IArticleEngine articleEngine,
        IPostmanEngine postmanEngine,
        IAnalyticsSender analyticsSender,
        INeverendingEngine neverendingEngine)
    {
        Logger.Log($"finishCurrentGameDay {currentDay}");
        var player = DataContainer.Instance.GetPlayer();
        var playerTeam = getTeamById(playerTeamId);
        // Throws if two teams share an id, and does so before any game is generated.
        var teamsById = ListTeams.ToDictionary(team => team.id);
        // Runs outside the guarded block, so an exception here leaves currentDay as it was. A
        // second attempt then skips the games that already have a score.
        GenerateGamesForCurrentDay(player, playerTeam, analyticsSender, teamsById, onCourtPersonaEngine: null, postmanEngine, neverendingEngine);
        // The order matters on failure: an exception in one step skips the steps after it for that
        // day.
        SeasonRules.LogFailure(() =>
        {
            ManageContractOffers(playerTeamId, postmanEngine, analyticsSender);
            SendNewsMessages(player, personaEngine, articleEngine, postmanEngine, playerTeam);
            ManageInjuries(postmanEngine, playerTeamId);
            if (!isPreseason)
            {
                ManageTrades(playerTeamId, postmanEngine, analyticsSender);
                ManageDraftClass(playerTeam, postmanEngine);
                SendReminders(player, playerTeam, postmanEngine);
                var rival = getTeamById(playerTeam.rivalTeamId);
                neverendingEngine.onSeasonDayPassed(player, playerTeam, rival, currentDay, IsInPlayoffs, Config, personaEngine, postmanEngine);
            }
            else if (currentDay == 1 && !IsCollegeMode())
            {
                (postmanEngine as IBasketballPostmanEngine)?.SendYearProjectionsMessage(this, playerTeamId);
            }

            if (Config.IsDynamicDifficultyOn)
            {
                AiDirector.OnSeasonDayEnded(this, playerTeamId);
            }

            if (IsFranchisePlayerMode)
            {
                FinishFranchisePlayerDay(playerTeam, personaEngine, postmanEngine);
            }
        });

        Logger.Log("Gamescores are safe");
        // Has to come before the awards, which count days played. Finishing day 19 raises the
        // counter to 20, and the monthly vote is then held.
        AdvanceDay(player, playerTeam, personaEngine, postmanEngine);
        ManageAwardsForPlayers(stringProvider, articleEngine, postmanEngine, playerTeamId);
        FantasyEngine.GetInstance().FinishCurrentGameDay(this, playerTeamId);
    }

    public void GenerateGamesForCurrentDay(
        PlayerProfile player,
        BasketballTeam playerTeam,
        IAnalyticsSender analyticsSender,
        Dictionary<string, BasketballTeam> mapTeams,
        OnCourtPersonaEngine onCourtPersonaEngine,
        IPostmanEngine postmanEngine,
        INeverendingEngine neverendingEngine)
    {
        // A day without a calendar entry counts as a day without games.
        foreach (var score in GetCurrentGameDay()?.GetListGameScores() ?? [])
        {
            // Games that were played or already have a summary keep their result; the rest are
            // generated.
            if (!score.summary.isNotEmpty() && !score.hasBeenPlayed())
            {
                GenerateScoreForGameScore(score, player, playerTeam.id, mapTeams, postmanEngine, onCourtPersonaEngine, analyticsSender);
            }

            // The margin that makes a loss bitter shrinks by one every ten days through integer
            // division: 5 points on day 9, 4 on day 10 and 3 on day 25. Games played earlier are
            // tested as well as those just generated.
            var isBitterLoss = score.getLoserTeamId() == playerTeam.id && score.GetWinnerScore() - score.GetLoserScore() >= 5 - currentDay / 10;
            if (isBitterLoss && playerTeam.rivalTeamId == null && currentDay >= 4)
            {
                neverendingEngine.createNewRival(player, playerTeam, getTeamById(score.getWinnerTeamId()), postmanEngine);
            }
        }

        if (currentDay == 30)
        {
            LiftTradeRestrictions(playerTeam, postmanEngine);
        }
    }

    public void SendNewsMessages(
        PlayerProfile player, IPersonaEngine personaEngine, IArticleEngine articleEngine, IPostmanEngine postmanEngine, BasketballTeam playerTeam)
    {
        var container = DataContainer.Instance;
        BasketballNewsRoom.SendNewsMessages(
            player, container.LegacyGetGlobalPlayerProfile(), this, personaEngine, articleEngine, postmanEngine, container.GetNeverendingEngine(), playerTeam);
        // The lottery works from the standings as they are on day 51 and is left out in the
        // player's first season.
        if (Config.IsUsingDraftLottery && currentDay == 51 && player.SeasonsCount > 1)
        {
            RunDraftLottery(GetStandings(), postmanEngine);
        }
    }

    /// <summary>
    /// Either the season's own flag or the configuration is enough to turn injuries on.
    /// </summary>
    public bool IsPlayingWithInjuries() => AreInjuriesEnabled || Config.AreInjuriesEnabled;

    public void ManageInjuries(IPostmanEngine postmanEngine, string playerTeamId)
    {
        // Keeps injuries at least eight days away from both ends of the season; with 82 days, days
        // 8 to 74 qualify.
        var isMidSeason = !isOffseason && !isPreseason && !IsInPlayoffs && currentDay >= 8 && daysInSeason - currentDay >= 8;
        // The dice are rolled only when the other conditions hold, and hard injuries triple the
        // threshold.
        if (!IsPlayingWithInjuries() || !isMidSeason || !SportsDice.RollsBelow(Config.AreHardInjuriesEnabled ? 60 : 20))
        {
            return;
        }

        var team = ListTeams.Sample();
        // There is no second draw, so picking nobody or a legendary player means no injury that
        // day.
        if (team.ListPlayers.Sample() is not { } player || player.IsLegendary())
        {
            return;
        }

        player.GetAnInjury(Config.AreHardInjuriesEnabled);
        // A computer team reorders its lineup at once, while the other case only sends a report
        // and leaves the lineup as it is.
        if (IsComputerManaged(team, playerTeamId))
        {
            team.OrganizePositions();
        }
        else
        {
            postmanEngine.SendInjuryReport(team, player);
        }

        Logger.Log($"{player.name} got an injury for {player.InjuryDays} days");
    }

    public void ManageDraftClass(BasketballTeam playerTeam, IPostmanEngine postmanEngine)
    {
        // Only a report changes the class, which is too large to be written on days without one.
        if (DataContainer.Instance.GetDraftClass<BasketballDraftClass>() is { } draftClass && draftClass.PotentiallySendScoutReport(playerTeam, postmanEngine))
        {
            DataContainer.Instance.SaveDraftClass(draftClass);
        }
    }

    public void FinishFranchisePlayerDay(BasketballTeam playerTeam, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        var career = MyPlayerEngine.GetInstance();
        // Without a career player who is also on this roster, nothing below runs, including the
        // trade check at the end.
        if (career.GetPlayer() is not { } franchisePlayer || playerTeam.getBasketballPlayerById(franchisePlayer.PlayerId) is not { } player)
        {
            return;
        }

        // Still refers to the day just played, because the counter has not moved yet.
        if (GetTodayTeamGameScore(playerTeam.id) is { } today)
        {
            career.OnGameEnd(this, player, today.GetPlayerGameStats(playerTeam.id, player.id), playerTeam);
        }

        if (!isPreseason && !IsInPlayoffs && GetTomorrowTeamGameScore(playerTeam.id) is { } tomorrow)
        {
            var opponent = getTeamById(tomorrow.homeTeamId == playerTeam.id ? tomorrow.visitorTeamId : tomorrow.homeTeamId);
            // The counterpart is whoever holds the same place in the opponent's list, so the third
            // player meets the third. A shorter roster yields null and no message is posted.
            if (opponent.ListPlayers.ElementAtOrDefault(playerTeam.ListPlayers.IndexOf(player)) is { } counterpart)
            {
                personaEngine.PostMyPlayerGameOpponentMessage(player, counterpart, opponent);
            }
        }

        career.PotentiallyTradingAwayInHofMode(this, playerTeam, postmanEngine);
    }

    public void StartSpringTraining(string playerTeamId, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        Logger.Log("isPreseason = true");
        isPreseason = true;
        // The old calendar goes first, so that the preseason days do not mix with last season's.
        DeleteAllGameDays();
        GenerateDaysForSeason(PreseasonDays);
        OrganizeComputerTeams(playerTeamId);
        personaEngine.AddEndOffseasonMessages();
        (postmanEngine as IBasketballPostmanEngine)?.SendSummerLeagueMessage(this);
        postmanEngine.sendSpringTrainingBeginningMessage();
    }

    public void EndSpringTraining(string playerTeamId, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        Logger.Log("This is the end of spring training");
        isPreseason = false;
        personaEngine.createNewSeasonMessage();
        DeleteAllGameDays();
        // The counter has just reached PreseasonDays. Setting it to zero starts the regular season
        // and also makes the award check that follows return at once.
        currentDay = 0;
        GenerateDaysForSeason(daysInSeason);
        UpgradeTeamsAfterSeason(playerTeamId, isPreseason: true);
        FarmTeam?.UpgradeTeamAfterSeason(isPreseason: true);
        DataContainer.Instance.SaveMinorTeam();
        if (!IsCollegeMode())
        {
            postmanEngine.sendSpringTrainingEndMessage();
        }

        // Comes after the upgrades and before the lineups, so that players added here are given
        // positions too.
        FillRosters();
        OrganizeComputerTeams(playerTeamId);
        if (!IsFranchisePlayerMode)
        {
            JungEngine.GetInstance().OnNewSeasonStarted(getTeamById(playerTeamId), FarmTeam);
        }
    }

    /// <summary>
    /// The counter is raised before the comparisons, so the limits are tested against days
    /// completed. The branches exclude each other, which allows one phase change per call.
    /// </summary>
    private void AdvanceDay(PlayerProfile player, BasketballTeam playerTeam, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        hasToFinishDay = false;
        currentDay++;
        if (IsInPlayoffs)
        {
            playoffsDay++;
            // Closes playoffs that have reached their last step without being marked as finished.
            // Otherwise the engine is asked for another day, and it does nothing once the step is
            // past the final.
            if (CurrentPlayoffsStep == PlayoffsStep.Finished && !arePlayoffsFinished)
            {
                FinishPlayoffs(player, playerTeam);
            }
            else
            {
                BasketballPlayoffsEngine.CheckIfPlayoffsDayIsNeeded(this);
            }
        }
        else if (isPreseason && currentDay >= PreseasonDays)
        {
            EndSpringTraining(playerTeam.id, personaEngine, postmanEngine);
        }
        else if (!isPreseason && currentDay >= daysInSeason)
        {
            StartPlayoffs(playerTeam.id, postmanEngine);
            if (HasFrontOffice)
            {
                postmanEngine.SendMinorTeamReportMessage(playerTeam, FarmTeam);
            }
        }
    }

    private void LiftTradeRestrictions(BasketballTeam playerTeam, IPostmanEngine postmanEngine)
    {
        // The player's teams are reset first because their sum decides whether a message is sent;
        // the pass over the league ignores its results.
        var freed = playerTeam.ResetFaContracts() + FarmTeam.ResetFaContracts();
        ListTeams.ForEach(team => team.ResetFaContracts());
        if (freed > 0 && HasFrontOffice)
        {
            postmanEngine.SendFaContractReleaseMessage(playerTeam);
        }
    }

    private void SendReminders(PlayerProfile player, BasketballTeam playerTeam, IPostmanEngine postmanEngine)
    {
        // Compares with the day being finished, unlike the awards, which run after the counter has
        // moved. The menu reminder also needs a second season and a stadium with a chef.
        switch (currentDay)
        {
            case 72 when HasFrontOffice:
                postmanEngine.SendUniversitiesNudgeMessage();
                break;
            case 68 when HasFrontOffice:
                UniversityEngine.GetInstance().GenerateUniversitiesRanking(playerTeam, LastNames, postmanEngine, IsFranchisePlayerMode);
                break;
            case 2 when HasFrontOffice && player.SeasonsCount > 1 && Stadiums.GetNullableStadiumByTeamId(playerTeam.id) is { Chef: { } chef } stadium:
                postmanEngine.SendRenewStadiumMenuMessage(playerTeam, stadium, chef);
                break;
        }
    }

    /// <summary>
    /// The gender is set only on the players returned by the filling call, so the rest of the
    /// roster is not touched.
    /// </summary>
    private void FillRosters() => ListTeams.ForEach(
        team => team.FillEmptyPlayerSpots(LastNames, IsCollegeMode()).ForEach(player => player.Gender = PlayersGender));

    private void OrganizeComputerTeams(string playerTeamId) =>
        ListTeams.FindAll(team => IsComputerManaged(team, playerTeamId)).ForEach(team => team.OrganizePositions());
}
