using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Driver;

/// <summary>From one season's final to the next one's offseason. All of it is stored, or nothing.</summary>
public partial class DravikEngine
{
    public static Task StartNextSeason(BasketballSeason season, SportsTeam coachTeam) => RollOver(season, async (data, player) =>
    {
        var (config, inbox) = (season.GetSeasonConfig(), data.GetPostmanEngine());
        AddToHistory(season, coachTeam, season.YearHistory ?? new BasketHistory(), history => history.SetSeasonStats(season));
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, player.SeasonsCount, player.TeamId);
        if (config.IsOwnerEngineEnabled)
        {
            OwnerEngine.GetInstance().OnSeasonEnd(season, coachTeam, inbox);
        }

        // The goals are judged by the standings, which the teams' upgrade wipes.
        if (config.SpecialSelectedGameMode == SpecialGameMode.EpicTiers)
        {
            EpicEngine.GetInstance().OnSeasonEnd(season, (BasketballTeam)coachTeam, season.DdaLevel);
        }

        season.UpgradeTeamsAfterSeason(coachTeam.id, isPreseason: false);
        CloseCoachYear(data);
        season.DeleteAllGameDays();
        season.RestartSeason();
        season.StartOffseason(coachTeam.id, inbox);
        await OpenOffseason(season, data);
        ChroniclerEngine.GetInstance().ClearChronicles();
        if (config.IsMyFranchisePlayerMode)
        {
            MyPlayerEngine.GetInstance().OnSeasonEnd(season, (BasketballTeam)coachTeam);
        }

        HighSchoolEngine.GetInstance().RestartSeason(coachTeam, inbox);
        data.ResetTradeHistory();
        data.DeleteLegendsContestGame();
        CloseStaffYear(data, coachTeam);
    });

    public static Task StartNextSeason(BaseballSeason season, SportsTeam coachTeam) => RollOver(season, async (data, _) =>
    {
        AddToHistory(season, coachTeam, season.YearHistory ?? BaseballSeasonHistory.Of(season));
        season.upgradeTeamsAfterSeason(false);
        CloseCoachYear(data);
        season.deleteAllGameDays();
        season.restartSeason();
        season.startOffseason(coachTeam.id, data.GetPostmanEngine());
        await OpenOffseason(season, data);
        CloseStaffYear(data, coachTeam);
    });

    public static Task StartNextSeason(FootballSeason season, SportsTeam coachTeam) => RollOver(season, async (data, _) =>
    {
        AddToHistory(season, coachTeam, new FootballHistory());
        season.upgradeTeamsAfterSeason(isPreseason: false);
        CloseCoachYear(data);
        season.deleteAllGameDays();
        season.restartSeason();
        season.startOffseason(coachTeam.id, data.GetPostmanEngine());
        await OpenOffseason(season, data);
        CloseScoutsYear(data, coachTeam);
    });

    private static async Task RollOver(Season season, Func<DataContainer, PlayerProfile, Task> rollOver)
    {
        var data = DataContainer.Instance;
        if (!season.arePlayoffsFinished)
        {
            throw new InvalidOperationException("The season has no champion yet, or it has been rolled over already");
        }

        using var batch = data.DataSaver.BeginBatch();
        await rollOver(data, data.GetPlayer());
        SaveSeasonAndPlayer(season, saveGameDays: true);
        await batch.Commit();
    }

    private static void AddToHistory<T>(Season season, SportsTeam coachTeam, T record, Action<T> fillIn = null)
        where T : SportsSeasonHistory
    {
        var (data, stats) = (DataContainer.Instance, season.getTeamStatsById(coachTeam.id));
        record.Year = data.GetPlayer().SeasonsCount;
        record.ChampionId = season.playoffsChampionTeamId;
        record.DidCoachMadePlayoffs = season.listPlayoffsTeamIds.Contains(data.getPlayerTeamId());
        (record.CoachWins, record.CoachLoses) = (stats.wins, stats.loses);
        fillIn?.Invoke(record);
        data.SaveSeasonHistory<T>([.. data.GetSeasonHistory<T>().Where(earlier => earlier.Year != record.Year), record]);
    }

    private static void CloseCoachYear(DataContainer data)
    {
        data.GetMinorTeam<MinorTeam>().UpgradeTeamAfterSeason(false);
        data.SaveMinorTeam();
        data.GetPlayer().IncreaseSeasonsCount();
    }

    private static async Task OpenOffseason(Season season, DataContainer data)
    {
        await StartStadiumNewSeason(season, data.GetPlayer());
        data.GetPersonaEngine().createOffseasonMessage();
    }

    private static void CloseScoutsYear(DataContainer data, SportsTeam coachTeam)
    {
        var (scouting, inbox) = (ScoutingEngine.GetInstance(), data.GetPostmanEngine());
        scouting.AddScoutOfYearTitle(coachTeam, inbox);
        scouting.OnSeasonEnds(data.GetListLastNames(), ScoutingEngine.GetHomeCities(), ScoutingEngine.GetLastUniversityId(), inbox);
    }

    private static void CloseStaffYear(DataContainer data, SportsTeam coachTeam)
    {
        CloseScoutsYear(data, coachTeam);
        data.GetCoachProfile().OnSeasonEnds();
        data.SaveCoachProfile();
    }
}
