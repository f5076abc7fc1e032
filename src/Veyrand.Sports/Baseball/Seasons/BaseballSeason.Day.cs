/*
 * Plays one day of the league and moves the calendar on. finishCurrentGameDay is the way in: it
 * completes the day's games, runs contracts, news, injuries and trades, advances the day or ends
 * spring training, and then holds the votes. The steps read the same season state, above all
 * currentDay and the preseason and playoffs flags, so their place before or after the day's
 * increment decides which day they see. Failures in the day's business are logged, while those in
 * the games reach the caller.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    private const int FirstRivalryDay = 4;
    private const int InjuryFreeDays = 8;
    private const int YearProjectionsDay = 1;

    /// <summary>Plays today's games, runs the day's business and moves on to the next day.</summary>
    public async Task finishCurrentGameDay(
        IStringProvider context,
        string playerTeamId,
        IPersonaEngine personaEngine,
        IArticleEngine articleEngine,
        IPostmanEngine postmanEngine,
        INeverendingEngine neverendingEngine,
        IAnalyticsSender analyticsSender)
    {
        var player = Data.GetPlayer();
        var playerTeam = GetBaseballTeamById(playerTeamId);
        // Stands outside the try, so if a game can't be completed the day doesn't advance and
        // hasToFinishDay stays as it was.
        generateGamesForCurrentDay(playerTeamId, personaEngine, postmanEngine, neverendingEngine, analyticsSender, player, playerTeam);
        // An exception in one of these steps skips the ones after it, but the day still ends
        // below.
        try
        {
            ManageContractOffers(playerTeamId, postmanEngine, analyticsSender);
            await SendNewsMessages(personaEngine, articleEngine, postmanEngine, neverendingEngine, playerTeam);
            ManageInjuries(postmanEngine, playerTeamId);
            if (!isPreseason)
            {
                await ManageDraftClass(playerTeam, postmanEngine);
                ManageUniversities(playerTeam, postmanEngine);
                var rivalTeam = GetBaseballTeamById(playerTeam.rivalTeamId);
                // A true result means that the rival story has earned its reward, which is handed
                // out at once.
                if (neverendingEngine.onSeasonDayPassed(
                    player, playerTeam, rivalTeam, currentDay, isInPlayoffs, GetSeasonConfig(), personaEngine, postmanEngine))
                {
                    giveSpecialPlayer(playerTeam, analyticsSender);
                }
            }
            else if (currentDay == YearProjectionsDay)
            {
                ((BaseballPostmanEngine)postmanEngine).SendYearProjectionsMessage(this, playerTeamId);
            }

            ManageTrades(playerTeamId, postmanEngine, analyticsSender, context);
            BalancePitching();
        }
        catch (Exception e)
        {
            Logger.LogException(e);
        }

        Logger.Log("Gamescores are safe");
        hasToFinishDay = false;
        // currentDay hasn't moved yet, so the + 1 asks whether tomorrow would fall outside the
        // preseason.
        if (isPreseason && currentDay + 1 >= BaseballGameConsts.PRESEASON_LENGTH)
        {
            // Not guarded: a league that can't open its season stays on this day, and the caller hears of it.
            Logger.Log("End of Spring training!");
            await endSpringTraining(playerTeamId, personaEngine, postmanEngine, isRetry: false);
        }
        else
        {
            // Incremented before AdvancePhase, which compares the new day with the season's
            // length. A failure there is logged and the day stays advanced, so the same games
            // aren't run through again.
            currentDay++;
            SeasonRules.LogFailure(() => AdvancePhase(playerTeam, postmanEngine));
        }

        // After a normal day this sees the incremented currentDay: finishing day 19 triggers the
        // votes listed for day 20.
        manageAwardsForPlayers(context, personaEngine, articleEngine, postmanEngine, playerTeamId);
        if (IsInternationalScoutingOpen())
        {
            // Runs unguarded, so a failure reaches the caller after the day has already moved on.
            await ScoutingEngine.GetInstance().GenerateScoutingDay(playerTeam, postmanEngine);
        }
    }

    public void generateGamesForCurrentDay(
        string playerTeamId,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine,
        INeverendingEngine neverendingEngine,
        IAnalyticsSender analyticsSender,
        PlayerProfile player,
        BaseballTeam playerTeam)
    {
        var teams = ListTeams.ToDictionary(team => team.id);
        // A date without a stored game day counts as a day without games.
        foreach (var score in currentGameDay?.listGameScores ?? [])
        {
            // Games that already have a result or a summary are left alone, so the method can run
            // again on a day that is partly played.
            if (string.IsNullOrEmpty(score.summary) && !score.HasBeenPlayed)
            {
                generateScoreForGameScore(score, teams, personaEngine, analyticsSender);
            }

            // The margin that counts as heavy shrinks by one every ten days, by integer division:
            // 5 runs on day 9, 4 on day 10, 3 on day 23. From day 50 it is 0, so a loss by one run
            // is enough.
            var isHeavyLoss = score.HasBeenPlayed && score.getLoserTeamId() == playerTeamId && score.WinnerScore - score.LoserScore >= 5 - currentDay / 10;
            // Only a team without a rival gets one, and the winner of the heavy loss takes that
            // place.
            if (isHeavyLoss && playerTeam.rivalTeamId == null && currentDay >= FirstRivalryDay)
            {
                neverendingEngine.createNewRival(player, playerTeam, teams[score.getWinnerTeamId()], postmanEngine);
            }
        }
    }

    public void ManageInjuries(IPostmanEngine postmanEngine, string playerTeamId)
    {
        // Injuries fall only in the regular season, and not within its first or last eight days:
        // with 80 days the window runs from day 8 to day 72.
        var isInjuryTime = !isOffseason && !isPreseason && !isInPlayoffs && currentDay >= InjuryFreeDays && currentDay <= daysInSeason - InjuryFreeDays;
        if (!AreInjuriesEnabled || !isInjuryTime || !SportsDice.RollsBelow(BaseballGameConsts.PROBABILITY_OF_INJURY))
        {
            return;
        }

        var isPitcher = RandomExtension.GetRandomBool();
        var team = ListTeams.Sample();
        BaseballPlayer player = isPitcher ? team.listPitchers.Sample() : team.listBatters.Sample();
        // A legendary player is spared and nobody is drawn in his place, so the day passes without
        // an injury.
        if (player.IsLegendary())
        {
            return;
        }

        player.GetAnInjury(GetSeasonConfig().AreHardInjuriesEnabled);
        // The coach gets a report and his lineup is left as it is; a computer team has its lineup
        // rotated straight away.
        if (team.id == playerTeamId)
        {
            postmanEngine.SendInjuryReport(team, player);
        }
        else
        {
            team.rotateLineup(optimized: true, isInPlayoffs);
        }

        Logger.Log(player.name + " got an injury for " + player.InjuryDays + " days");
    }

    /// <summary>The reward of the rival story: a copy of a special player who is not in the league yet.</summary>
    public void giveSpecialPlayer(BaseballTeam playerTeam, IAnalyticsSender analyticsSender)
    {
        // Collects the ids from the clubs, the free agents' pool and the minor team, so that a
        // special player already in one of them isn't drawn again.
        var inLeague = ListTeams.Append(getFreeAgentsTeam()).SelectMany(team => team.AllPlayers)
            .Concat(Data.GetMinorTeam<BaseballMinorTeam>()?.GetListPlayers<BaseballPlayer>() ?? [])
            .Select(player => player.uniqueId)
            .ToHashSet();
        // A coin toss picks which kind is tried first; the other kind is the fallback when the
        // first has nobody left.
        var special = RandomExtension.GetRandomBool()
            ? Draw(Data.getExistingBatters()) ?? Draw(Data.getExistingPitchers())
            : Draw(Data.getExistingPitchers()) ?? Draw(Data.getExistingBatters());
        if (special == null)
        {
            return;
        }

        // From here on the changes fall on the clone that Draw made, so the prepared player in the
        // shared data keeps his own values.
        special.GenerateNewId();
        special.OnPlayerGenerated(isRealPlayer: true);
        special.Gender = PlayersGender;
        special.currentContract = new SportsContract(2, 0, isExtension: false, isMinorTeam: false);
        playerTeam.AddNewPlayer(special, reorganizePitchingStaff: true);
        analyticsSender.SendEvent("EVENT_NEVER_SPECIAL_PLAYER");

        BaseballPlayer Draw<T>(Dictionary<string, List<T>> prepared)
            where T : BaseballPlayer =>
                JsonConverter.Clone(prepared[SportsTeam.SPECIAL_TEAM_NAME].FindAll(player => !inLeague.Contains(player.uniqueId)).Sample());
    }

    public async Task ManageDraftClass(BaseballTeam playerTeam, IPostmanEngine postmanEngine)
    {
        // An attempt that reveals nobody changes nothing worth writing.
        if (Data.GetDraftClass<BaseballDraftClass>() is { } draftClass && draftClass.PotentiallySendScoutReport(playerTeam, postmanEngine))
        {
            await Data.SaveDraftClassAsync(draftClass);
        }
    }

    public void manageAwardsForPlayers(
        IStringProvider context, IPersonaEngine personaEngine, IArticleEngine articleEngine, IPostmanEngine postmanEngine, string playerTeamId)
    {
        if (isInPlayoffs || isPreseason)
        {
            return;
        }

        // The cases are tried from the top. Day 20 is a multiple of five, but its monthly vote
        // comes first and replaces the weekly one. An election day listed below the weekly case
        // must not be a multiple of five up to 78, or the weekly vote would take it.
        switch (currentDay)
        {
            case GameConsts.ALL_STAR_DAY:
                BaseballAwarder.voteForAllStarPlayers(context, this, personaEngine, articleEngine, postmanEngine, playerTeamId);
                break;
            case 20 or 60:
                BaseballAwarder.voteForPlayersOfMonth(context, this, personaEngine, playerTeamId, postmanEngine);
                break;
            case >= 1 and <= 78 when currentDay % 5 == 0:
                BaseballAwarder.voteForPlayersOfWeek(context, this, personaEngine, playerTeamId, postmanEngine);
                break;
            case GameConsts.DEFENSIVE_PLAYERS_YEAR_ELECTION_DAY:
                BaseballAwarder.VoteForDefenderOfTheYear(
                    this, Acronyms(), personaEngine, postmanEngine as BaseballPostmanEngine, articleEngine as BaseballArticleEngine);
                break;
            case GameConsts.POSITION_PLAYERS_YEAR_ELECTION_DAY:
                BaseballAwarder.voteForPositionPlayersOfTheYear(
                    this, Acronyms(), context.GetStringArray("batter_positions"), personaEngine, postmanEngine, articleEngine);
                break;
            case GameConsts.MVP_ELECTION_DAY:
                // First, since the other vote makes its candidates all-stars, who are no rookies.
                BaseballAwarder.voteForRookieOfYear(context, this, personaEngine, postmanEngine, playerTeamId);
                BaseballAwarder.voteForMvpPlayers(context, this, personaEngine, postmanEngine, playerTeamId);
                break;
            case GameConsts.CROWNS_ELECTION_DAY:
                BaseballAwarder.voteForTripleCrowns(this);
                break;
        }

        string[] Acronyms() => context.GetStringArray("batter_positions_acronyms");
    }

    /// <summary>A league that hits too well gets fewer hits, and one that hits too little gets more.</summary>
    public void BalancePitching() =>
        shouldBalancePitching = ListTeams.Count == 0 ? 0 : ListTeams.Average(BaseballStatsEngine.getTeamCareerBattingAverageAverage) switch
        {
            > 0.268 => 3,
            > 0.258 => 2,
            > 0.253 => 1,
            >= 0.243 => 0,
            >= 0.238 => -1,
            _ => -2,
        };

    private void ManageUniversities(BaseballTeam playerTeam, IPostmanEngine postmanEngine) => SeasonRules.ManageUniversities(
            this, playerTeam, postmanEngine, BaseballGameConsts.UNIVERSITY_CHAMPIONSHIP_END, BaseballGameConsts.UNIVERSITY_FRIENDSHIP_DAY);

    private void AdvancePhase(BaseballTeam playerTeam, IPostmanEngine postmanEngine)
    {
        if (isInPlayoffs)
        {
            // Counted up before the check below, whose wild-card branch waits for this number to
            // reach 2.
            playoffsDay++;
            // Covers a season whose last step is reached while its playoffs aren't marked as
            // finished: it is closed here instead of being searched for open series.
            if (CurrentPlayoffsStep == PlayoffsStep.Finished && !arePlayoffsFinished)
            {
                FinishPlayoffs();
            }
            else
            {
                BaseballPlayoffsEngine.CheckIfPlayoffsDayIsNeeded(this);
            }
        }
        else if (currentDay >= daysInSeason)
        {
            // Reached when the incremented day equals the season's length, so the playoffs are set
            // up at the end of the last regular day.
            startPlayoffs();
            if (Data.GetMinorTeam<BaseballMinorTeam>() is { } minorTeam)
            {
                postmanEngine.SendMinorTeamReportMessage(playerTeam, minorTeam);
            }
        }
    }
}
