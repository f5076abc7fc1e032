using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Driver;

/// <summary>One day of a league. Each operation answers whether the league has moved on; a failure is logged.</summary>
public partial class DravikEngine
{
    public static Task<bool> FinishGameDay(BaseballSeason season, IAnalyticsSender analyticsSender, bool shouldSave) => RunDay(season, shouldSave, async data =>
    {
        await manageStadiums(season, analyticsSender);
        await season.finishCurrentGameDay(
            data.StringProvider,
            data.getPlayerTeamId(),
            data.GetPersonaEngine<BaseballPersonaEngine>(),
            data.GetArticleEngine(),
            data.GetPostmanEngine(),
            data.GetNeverendingEngine(),
            analyticsSender);
        await BaseballDataContainer.Instance.SaveCurrentGame(null);
    });

    public static Task<bool> FinishGameDay(FootballSeason season, IAnalyticsSender analyticsSender, bool shouldSave) => RunDay(season, shouldSave, async data =>
    {
        await manageFootballStadiums(season, analyticsSender);
        await season.FinishCurrentGameDay(
            data.StringProvider,
            data.getPlayerTeamId(),
            data.GetPersonaEngine<FootballPersonaEngine>(),
            data.GetArticleEngine(),
            data.GetPostmanEngine(),
            data.GetNeverendingEngine(),
            analyticsSender,
            data.GetPlayer());
        await FootballDataContainer.Instance.SaveCurrentGame(null);
    });

    public static Task<bool> FinishGameDay(BasketballSeason season, IAnalyticsSender analyticsSender, bool shouldSave) => RunDay(
        season,
        shouldSave,
        async data =>
    {
        await ManageBasketballStadium(season, analyticsSender);
        season.FinishCurrentGameDay(
            data.StringProvider,
            data.getPlayerTeamId(),
            data.GetPersonaEngine<BasketballPersonaEngine>(),
            data.GetArticleEngine(),
            data.GetPostmanEngine(),
            analyticsSender,
            data.GetNeverendingEngine());
        HighSchoolEngine.GetInstance().AutoAdvanceSeasonIfNeeded(season, data.GetPlayer(), data.GetPostmanEngine());
        await BasketballDataContainer.Instance.SaveCurrentGame(null);
    });

    // One batch, awaited: the deletion of the game in progress can't be overtaken by an earlier write of it.
    private static async Task<bool> RunDay(Season season, bool shouldSave, Func<DataContainer, Task> playDay)
    {
        var dayBefore = (season.currentDay, season.isPreseason);
        using var batch = DataContainer.Instance.DataSaver.BeginBatch();
        try
        {
            await playDay(DataContainer.Instance);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }

        if (shouldSave)
        {
            SaveSeasonAndPlayer(season, saveGameDays: true);
        }

        await batch.Commit();
        return (season.currentDay, season.isPreseason) != dayBefore;
    }
}
