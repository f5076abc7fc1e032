using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    private const int TradeDeadlineNewsDay = 43;

    /// <summary>The calendar of letters and articles, for the day that was just played.</summary>
    public async Task SendNewsMessages(
        IPersonaEngine personaEngine, IArticleEngine articleEngine, IPostmanEngine postmanEngine, INeverendingEngine neverendingEngine, BaseballTeam playerTeam)
    {
        if (isOffseason || isPreseason)
        {
            if (!isOffseason && currentDay == BaseballGameConsts.COVER_DAY)
            {
                sendCoverAthleteMessage(postmanEngine, playerTeam);
            }

            return;
        }

        if (currentDay is >= 1 and <= 78 && currentDay % 7 == 0)
        {
            SeasonRules.SendPowerRankings(this, personaEngine, articleEngine, postmanEngine, playerTeam.id);
        }

        SendDatedNews(postmanEngine, neverendingEngine, playerTeam);
        SeasonRules.SendPlayerMood(this, currentDay, postmanEngine, playerTeam);
        if (currentDay == BaseballGameConsts.NICKNAME_DAY)
        {
            await giveNicknameToAllStars(personaEngine, postmanEngine, playerTeam);
        }
    }

    public Task giveNicknameToAllStars(IPersonaEngine personaEngine, IPostmanEngine postmanEngine, BaseballTeam playerTeam)
    {
        SeasonRules.GiveNicknames(this, personaEngine, postmanEngine, playerTeam);
        return Task.CompletedTask;
    }

    public void sendCoverAthleteMessage(IPostmanEngine postmanEngine, BaseballTeam playerTeam) =>
        SeasonRules.ChooseCoverAthlete(ListTeams, team => team.listBatters, postmanEngine, playerTeam);

    private void SendDatedNews(IPostmanEngine postmanEngine, INeverendingEngine neverendingEngine, BaseballTeam playerTeam)
    {
        switch (currentDay)
        {
            case BaseballGameConsts.BALLPARK_DAY_HELP when Data.GetPlayer().SeasonsCount == 1:
                neverendingEngine.sendBallparkSponsorMessage(playerTeam, postmanEngine);
                break;
            case BaseballGameConsts.DRAFT_OPENING_DAY:
                postmanEngine.sendDraftBeginningMessage(playerTeam);
                break;
            case BaseballGameConsts.PLAYER_SOON_RETIRING_DAY:
                foreach (var veteran in playerTeam.AllPlayers.Where(player => player.willSoonRetireBecauseOfAge()))
                {
                    postmanEngine.sendSoonRetiringPlayerMessage(playerTeam, veteran);
                }

                break;
            case GameConsts.ALL_STAR_PREVIEW_DAY:
                postmanEngine.SendAllStarPreview(
                    BaseballStatsEngine.getAllStarBatters(this, RandomExtension.GetRandomBool()),
                    BaseballStatsEngine.getAllStarPitchers(this, RandomExtension.GetRandomBool()));
                break;
            case TradeDeadlineNewsDay:
                postmanEngine.sendTradeDeadlineMessages(playerTeam);
                break;
            case BaseballGameConsts.SEASON_LENGTH - 1:
                postmanEngine.sendPlayoffsMessage();
                BaseballAwarder.voteForCoachOfTheYear(this, Data.GetPlayer(), postmanEngine);
                break;
            case var day when !isInPlayoffs && BaseballGameConsts.LIST_EXPIRING_CONTRACTS_DAY.Contains(day):
                playerTeam.sendMessagesForExpiringContract(postmanEngine);
                break;
        }
    }
}
