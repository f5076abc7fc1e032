/*
 * Finishes one day of the league in a fixed order. FinishCurrentGameDay plays the open games,
 * settles offers, sends the news and runs the front office, then AdvanceDay raises currentDay and
 * starts the next phase if one is due, and the awards come last. Code before AdvanceDay therefore
 * sees the day being finished, and code after it the number of days played.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>One day of the league, from the games to the awards.</summary>
public partial class FootballSeason
{
    private const int FirstRivalryDay = 4;
    /// <summary>
    /// Smallest defeat that can make a rival: losing 14 to 24 is enough, 14 to 23 is not.
    /// </summary>
    private const int RivalryMargin = 10;
    private const int MostTradeOffers = 3;

    public async Task FinishCurrentGameDay(
        IStringProvider context,
        string playerTeamId,
        IPersonaEngine personaEngine,
        IArticleEngine articleEngine,
        IPostmanEngine postmanEngine,
        INeverendingEngine neverendingEngine,
        IAnalyticsSender analyticsSender,
        PlayerProfile player)
    {
        var playerTeam = getTeamById(playerTeamId);
        var mapTeams = listTeams.ToDictionary(team => team.id);
        var container = FootballDataContainer.Instance;
        // Checked before any game is generated, so a missing day leaves the season unchanged.
        var gameDay = GetCurrentGameDay() ?? throw new InvalidOperationException($"The schedule has no day {currentDay}");
        foreach (var score in gameDay.GetListGameScores())
        {
            // A game that already has a summary or a result keeps it; only open games are
            // simulated.
            if (string.IsNullOrEmpty(score.summary) && !score.hasBeenPlayed())
            {
                generateScoreForGameScore(score, mapTeams, container.GetOnFieldPersonaEngine(), container.getGameStrategies(), analyticsSender);
            }

            // Looks for a rival only while the coach has none, and only in a game that his team
            // lost clearly.
            if (playerTeam.rivalTeamId == null && currentDay >= FirstRivalryDay
                && score.getLoserTeamId() == playerTeamId && score.getWinnerScore() - score.getLoserScore() >= RivalryMargin)
            {
                neverendingEngine.createNewRival(player, playerTeam, mapTeams[score.getWinnerTeamId()], postmanEngine);
            }
        }

        // The games are settled by now. An exception in here skips the rest of the block and is
        // logged, but the day still advances, so the league can't get stuck on it.
        try
        {
            manageContractOffers(playerTeamId, postmanEngine, analyticsSender);
            await sendNewsMessages(Data.GetPersonaEngine(), Data.GetArticleEngine(), postmanEngine, playerTeam);
            // In the preseason there are no trades, no draft and no university work.
            if (!isPreseason)
            {
                await RunFrontOffice(playerTeam, postmanEngine, analyticsSender);
                neverendingEngine.onSeasonDayPassed(
                    player, playerTeam, getTeamById(playerTeam.rivalTeamId), currentDay, isInPlayoffs, GetSeasonConfig(), personaEngine, postmanEngine);
            }
        }
        catch (Exception e)
        {
            Logger.LogException(e);
        }

        Logger.Log("Gamescores are safe");
        // Before the awards, because their calendar counts the days already played.
        AdvanceDay(playerTeam, postmanEngine);
        manageAwardsForPlayers(context, Data.GetArticleEngine(), postmanEngine, playerTeamId);
    }

    public async Task manageDraftClass(SportsTeam playerTeam, IPostmanEngine postmanEngine)
    {
        if (Data.GetDraftClass<FootballDraftClass>() is { } draftClass)
        {
            draftClass.PotentiallySendScoutReport(playerTeam, postmanEngine);
            await Data.SaveDraftClassAsync(draftClass);
        }
    }

    public void generateTradeOffers(string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        // Runs on days 7, 14, 21 and so on; the first condition keeps out day 0, which is also
        // divisible by 7.
        if (currentDay >= 1 && currentDay % 7 == 0)
        {
            SeasonRules.LogFailure(() => RenewTradeOffers(playerTeamId, postmanEngine, analyticsSender));
        }
    }

    private void RenewTradeOffers(string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        Logger.Log("Creating new trade offers");
        var offers = FootballTrader.generateTradeOffersBetweenTeams(listTeams, playerTeamId, analyticsSender);
        // Trades between two other clubs are carried out at once. This must precede the removal
        // below, which leaves only the offers made to the coach.
        foreach (var offer in offers.Where(offer => offer.secondTeamId != playerTeamId))
        {
            FootballTrader.acceptTrade(offer, getTeamById(offer.proposingTeamId), getTeamById(offer.secondTeamId));
        }

        offers.RemoveAll(offer => offer.secondTeamId != playerTeamId);
        // Up to three offers are handed over whole; a longer list is cut to a random number from
        // its start.
        SeasonRules.HandOffersToCoach(
            offers.Count > MostTradeOffers ? offers[..RandomExtension.NextInt(1, MostTradeOffers)] : offers, getTeamById(playerTeamId), postmanEngine);
    }

    private async Task RunFrontOffice(FootballTeam playerTeam, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        if (areTradesOpen() && !isOffseason)
        {
            generateTradeOffers(playerTeam.id, postmanEngine, analyticsSender);
        }
        else if (Data.getListTradeOffers().Count > 0)
        {
            // Once trades are closed, offers still on the table are withdrawn; the count spares a
            // save when there are none.
            Data.saveTradeOffers([]);
        }

        await manageDraftClass(playerTeam, postmanEngine);
        SeasonRules.ManageUniversities(
            this, playerTeam, postmanEngine, FootballGameConsts.UNIVERSITY_CHAMPIONSHIP_END, FootballGameConsts.UNIVERSITY_FRIENDSHIP_DAY);
    }

    private void AdvanceDay(FootballTeam playerTeam, IPostmanEngine postmanEngine)
    {
        hasToFinishDay = false;
        // Raised before the checks, so reaching a phase's length means that all its days are
        // played.
        currentDay++;
        // Tested first, since in the playoffs currentDay can be past daysInSeason and the last
        // branch would start them again.
        if (isInPlayoffs)
        {
            AdvancePlayoffs();
        }
        else if (isPreseason && currentDay >= FootballGameConsts.PRESEASON_LENGTH)
        {
            EndSpringTraining(playerTeam.id, Data.GetPersonaEngine(), postmanEngine);
        }
        else if (currentDay >= daysInSeason)
        {
            startPlayoffs();
            postmanEngine.SendMinorTeamReportMessage(playerTeam, Data.GetMinorTeam<FootballMinorTeam>());
        }
    }
}
