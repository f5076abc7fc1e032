/*
 * Decides by the calendar which letters, articles and votes a day brings. sendNewsMessages runs
 * before the day advances and so reads currentDay as the day being finished, while
 * manageAwardsForPlayers runs after it and reads it as days played. Most of the work is left to
 * SeasonRules, FootballAwarder and the postman engine; the code here picks the moment.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using static Veyrand.Sports.Football.FootballGameConsts;

namespace Veyrand.Sports.Football;

/// <summary>The calendars of news and of awards.</summary>
public partial class FootballSeason
{
    /// <summary>
    /// Last day for power rankings, and also for the weekly and monthly votes.
    /// </summary>
    private const int LastWeeklyNewsDay = 14;
    private const int DraftNewsDay = 2;
    /// <summary>
    /// A month is four game days, so its votes fall after 4, 8 and 12 days played.
    /// </summary>
    private const int DaysInAMonth = 4;
    /// <summary>
    /// Two days ahead of the end of trading, so that the coach can still act on the letter.
    /// </summary>
    private const int TradeDeadlineNewsDay = TRADE_PERIOD_END_DAY - 2;

    /// <summary>The letters and articles of the day that is being finished.</summary>
    public async Task sendNewsMessages(IPersonaEngine personaEngine, IArticleEngine articleEngine, IPostmanEngine postmanEngine, FootballTeam playerTeam)
    {
        // The offseason brings no news here, and the preseason only the cover athlete's letter, on
        // its one day.
        if (isOffseason || isPreseason)
        {
            if (!isOffseason && currentDay == QW_COVER_DAY)
            {
                sendCoverAthleteMessage(postmanEngine, playerTeam);
            }

            return;
        }

        if (currentDay is >= 1 and <= LastWeeklyNewsDay)
        {
            SeasonRules.SendPowerRankings(this, personaEngine, articleEngine, postmanEngine, playerTeam.id);
        }

        SendDatedNews(postmanEngine, playerTeam);
        // One football day stands for several days of the longer baseball calendar. Each is
        // visited, so that a letter tied to a single one of them isn't skipped.
        foreach (var longSeasonDay in GetLongSeasonDays())
        {
            SendPlayersLetters(longSeasonDay, postmanEngine, playerTeam);
        }

        if (currentDay == NICKNAME_DAY)
        {
            await giveNicknameToAllStars(personaEngine, postmanEngine, playerTeam);
        }
    }

    /// <summary>
    /// Does its work before returning, so the task is already complete and awaiting it doesn't
    /// suspend.
    /// </summary>
    public Task giveNicknameToAllStars(IPersonaEngine personaEngine, IPostmanEngine postmanEngine, FootballTeam playerTeam)
    {
        SeasonRules.GiveNicknames(this, personaEngine, postmanEngine, playerTeam);
        return Task.CompletedTask;
    }

    public void sendCoverAthleteMessage(IPostmanEngine postmanEngine, FootballTeam playerTeam) =>
        SeasonRules.ChooseCoverAthlete(listTeams, team => team.listPlayers, postmanEngine, playerTeam);

    /// <summary>The votes of the day; it has advanced already, so it counts the days played.</summary>
    public void manageAwardsForPlayers(IStringProvider context, IArticleEngine articleEngine, IPostmanEngine postmanEngine, string playerTeamId)
    {
        // The test for day 0 matters when the preseason has just ended: EndSpringTraining has then
        // cleared isPreseason and set currentDay to 0, and no game of the season has been played.
        if (!isInPlayoffs && !isPreseason && currentDay > 0)
        {
            SeasonRules.LogFailure(() => HoldVotes(context, articleEngine, postmanEngine, playerTeamId));
        }
    }

    private void HoldVotes(IStringProvider context, IArticleEngine articleEngine, IPostmanEngine postmanEngine, string playerTeamId)
    {
        var personaEngine = Data.GetPersonaEngine<FootballPersonaEngine>();
        // Either the month or the week is voted on, not both: day 4 elects a player of the month,
        // day 5 players of the week, and after day 14 neither takes place.
        if (currentDay <= LastWeeklyNewsDay && currentDay % DaysInAMonth == 0)
        {
            FootballAwarder.voteForPlayerOfMonth(this, personaEngine, playerTeamId, postmanEngine);
        }
        else if (currentDay <= LastWeeklyNewsDay)
        {
            FootballAwarder.voteForPlayersOfWeek(this, personaEngine, playerTeamId, postmanEngine);
        }

        // Separate from the votes above, so a day can hold a weekly vote and one of these.
        switch (currentDay)
        {
            case ALL_STAR_DAY:
                FootballAwarder.voteForAllStarPlayers(this, personaEngine, articleEngine, postmanEngine, playerTeamId);
                break;
            case POSITION_YEAR_DAY:
                FootballAwarder.VoteForPositionsOfTheYear(
                    this, GetLabels("player_positions_acronyms"), GetLabels("player_positions"), personaEngine, postmanEngine, articleEngine);
                break;
            case MVP_ELECTION_DAY:
                // First, since the other vote makes its candidates all-stars, who are no rookies.
                FootballAwarder.voteForRookieOfYear(this, personaEngine, playerTeamId, postmanEngine);
                FootballAwarder.voteForMvpPlayers(this, personaEngine, playerTeamId, postmanEngine);
                break;
        }

        // Empty entries are dropped, so positions in the result can differ from those in the
        // resource array.
        string[] GetLabels(string key) => [.. context.GetStringArray(key).Where(label => label.isNotEmpty())];
    }

    private void SendDatedNews(IPostmanEngine postmanEngine, FootballTeam playerTeam)
    {
        // The case values must stay distinct, or the switch doesn't compile; keep that in mind
        // when changing the calendar constants.
        switch (currentDay)
        {
            case DraftNewsDay:
                postmanEngine.sendDraftBeginningMessage(playerTeam);
                break;
            // Days count from 0, so this is the last day of a season of SEASON_LENGTH days, just
            // before the playoffs.
            case SEASON_LENGTH - 1:
                postmanEngine.sendPlayoffsMessage();
                FootballAwarder.voteForCoachOfTheYear(this, playerTeam, postmanEngine);
                break;
            case TradeDeadlineNewsDay:
                postmanEngine.sendTradeDeadlineMessages(playerTeam);
                break;
        }
    }

    /// <summary>The letters that all sports send by the calendar of a long season.</summary>
    private void SendPlayersLetters(int longSeasonDay, IPostmanEngine postmanEngine, FootballTeam playerTeam)
    {
        // Compared with the long calendar, as are the other days in this method; currentDay would
        // be the wrong scale.
        if (longSeasonDay == BaseballGameConsts.PLAYER_SOON_RETIRING_DAY)
        {
            playerTeam.listPlayers.FindAll(player => player.willSoonRetireBecauseOfAge())
                .ForEach(veteran => postmanEngine.sendSoonRetiringPlayerMessage(playerTeam, veteran));
        }

        // Reminders about expiring contracts start after the all-star day and fall on multiples of
        // 7 in the long calendar.
        if (longSeasonDay > GameConsts.ALL_STAR_DAY && longSeasonDay % 7 == 0)
        {
            playerTeam.sendMessagesForExpiringContract(postmanEngine);
        }

        SeasonRules.SendPlayerMood(this, longSeasonDay, postmanEngine, playerTeam);
    }

    /// <summary>The days of a long season that today stands for; none in the playoffs.</summary>
    private IEnumerable<int> GetLongSeasonDays() =>
        Enumerable.Range(0, BaseballGameConsts.SEASON_LENGTH).Where(day => day * SEASON_LENGTH / BaseballGameConsts.SEASON_LENGTH == currentDay);
}
