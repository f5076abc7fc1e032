using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    private static IStadiumContainer Stadiums => StadiumEngine.GetInstance().StadiumContainer;

    public void StartPlayoffs(string playerTeamId, IPostmanEngine postmanEngine)
    {
        SetDraftOrder();
        FinalStandings = GetStandings().ConvertAll(team => team.id);
        YearHistory = new BasketHistory();
        YearHistory.SetLeaders(this);
        Logger.Log("Starting the Playoffs");
        arePlayoffsFinished = false;
        playoffsChampionTeamId = null;
        seasonType = SEASON_TYPE_PLAYOFFS;
        playoffsDay = currentPlayoffsStep = 1;
        CurrentPlayoffsStep = PlayoffsStep.Wildcard;
        BasketballPlayoffsEngine.StartPlayoffs(this);
        FantasyEngine.GetInstance().OnSeasonEnd(ListTeams, getTeamById(playerTeamId), postmanEngine);
    }

    public void SetDraftOrder() => SeasonRules.SetDraftOrder(this);

    public void StartNextPlayoffsStep()
    {
        CurrentPlayoffsStep++;
        currentPlayoffsStep++;
    }

    public void FinishPlayoffs(PlayerProfile player, BasketballTeam playerTeam)
    {
        Logger.Log("Finishing playoffs");
        var first = getTeamStatsById(listPlayoffsFinaleTeamIds[0]);
        var second = getTeamStatsById(listPlayoffsFinaleTeamIds[1]);
        playoffsChampionTeamId = (first.playoffsWins > second.playoffsWins ? first : second).teamId;
        arePlayoffsFinished = true;
        var isChampion = playoffsChampionTeamId == playerTeam.id;
        player.UpdateCareerModeReputation(isChampion, listPlayoffsTeamIds.Contains(playerTeam.id), getTeamStatsById(playerTeam.id).Percentage);
        if (IsCollegeMode() && !IsFranchisePlayerMode)
        {
            FinishCollegeSeason(playerTeam);
        }

        JungEngine.GetInstance().OnSeasonEnded(playerTeam, isChampion);
        if (Config.SpecialSelectedGameMode == SpecialGameMode.EpicTiers)
        {
            ChangeDdaLevel(isChampion ? 1 : -1);
        }
    }

    public void FinishCollegeSeason(BasketballTeam playerTeam) => UniversityEngine.GetInstance().OnCollegeSeasonFinished(
        playerTeam, GetStandings().IndexOf(playerTeam), listPlayoffsTeamIds.Contains(playerTeam.id), playoffsChampionTeamId == playerTeam.id);

    public void AddTeamTitlesAtSeasonEnd(BasketballTeam playerTeam, IPostmanEngine postmanEngine, CollectableRings collectableRings)
    {
        foreach (var leader in GetStandings().DistinctBy(team => team.conference))
        {
            leader.addAwardTitle(SportsTeam.AWARD_CONFERENCE_CHAMPION);
        }

        if (listPlayoffsTeamIds.Contains(playerTeam.id))
        {
            GrantPayrollBonus(playerTeam, 0.5);
        }

        var champion = getTeamById(playoffsChampionTeamId);
        SeasonRules.CrownChampion(champion, playerTeam, IsFranchisePlayerMode ? null : postmanEngine);
        champion.AddChampionTitleToPlayers();
        if (champion.id == playerTeam.id)
        {
            SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.CUP, playerTeam.id);
            var ringId = collectableRings.ListRings.Sample().Id;
            playerTeam.AddRing(ringId);
            postmanEngine.AddCupParadeMessage(playerTeam, ringId);
            GrantPayrollBonus(playerTeam, 1);
        }
    }

    public int GetSeasonScore(string teamId) => 10 * getTeamStatsById(teamId).wins + GetPlayoffsScore(teamId);

    public int GetCareerScore(string teamId)
    {
        var team = getTeamById(teamId);
        var stadiumScore = Stadiums.GetNullableStadiumByTeamId(teamId)?.ListAwards?.Sum(award => award switch
        {
            Stadium.AWARD_BEST_FOOD or Stadium.AWARD_BEST_SHOPPING or Stadium.AWARD_BEST_FAMILY_VALUE => 10,
            Stadium.AWARD_BEST_BALLPARK => 20,
            _ => 0,
        }) ?? 0;
        return GetPlayoffsScore(teamId)
            + 10 * team.ListPlayers.Count(player => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR)
            + team.overallWins / 10
            + 100 * team.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION)
            + 75 * team.GetAwardsCount(SportsTeam.AWARD_CONFERENCE_CHAMPION)
            + 60 * team.GetAwardsCount(SportsTeam.AWARD_COACH_YEAR)
            + 50 * team.MvpCount
            + 30 * (team.RookieYearCount + team.MipsCount)
            + stadiumScore;
    }

    private int GetPlayoffsScore(string teamId) =>
        (listPlayoffsTeamIds.Contains(teamId) ? 50 : 0) + (listPlayoffsFinaleTeamIds.Contains(teamId) ? 75 : 0) + (playoffsChampionTeamId == teamId ? 100 : 0);

    private void GrantPayrollBonus(BasketballTeam playerTeam, double bonus)
    {
        var paysBonuses = !IsHardMode() && !IsExtremeMode() && Config is
        {
            IsOwnerEngineEnabled: false,
            ArePayrollBonusEnabled: true,
            SpecialSelectedGameMode: not (SpecialGameMode.EpicTiers or SpecialGameMode.College),
        };
        if (paysBonuses && (!Config.IsDynamicDifficultyOn || AiDirector.CanReceivePayrollBonus(this, playerTeam.id)))
        {
            playerTeam.addMoneyBonus(bonus);
        }
    }
}
