using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>A basketball cup beside the league: its teams, its game days and their games.</summary>
[Stored]
public class BasketWorldCup : WorldCup
{
    protected const int TeamsCount = 6;

    public List<BasketballTeam> ListTeams = [];
    public List<BasketballGameDay> listGameDays = [];

    public virtual bool IsWorldCup() => true;

    public override void GenerateTeams(Season season, ScoutingMetadata scoutingMetadata) =>
        ListTeams.AddRange(Enumerable.Range(0, TeamsCount).Select(_ => new BasketballTeam { name = "Ballplayers" }));

    public override List<int> GetListInterestedTeamsForCoach(Season season, SportsTeam coachTeam)
    {
        (int Index, bool IsInterested)[] teams =
        [
            (US_CONTINENT_ID, coachTeam.hasAward(SportsTeam.AWARD_WORLD_CUP) || coachTeam.hasAward(SportsTeam.AWARD_ALUMNI_CUP)),
            (1, coachTeam.coachingStyle == SportsTeam.COACHING_TEAM_BUILDING),
            (2, coachTeam.hasAward(SportsTeam.AWARD_SECOND_TITLE)),
        ];
        return [.. teams.Where(team => team.IsInterested).Select(team => team.Index)];
    }

    public override List<string> GetListTeamIds() => ListTeams.ConvertAll(team => team.id);

    public override List<T> GetListTeams<T>() => ListTeams as List<T> ?? [.. ListTeams.OfType<T>()];

    public override List<T> GetListGameDays<T>() => listGameDays as List<T> ?? [.. listGameDays.OfType<T>()];

    public BasketballTeam GetTeamById(string id) => ListTeams.Find(team => team.id == id);

    public override List<TDay> GenerateGameDays<TDay, TScore>()
    {
        listGameDays.AddRange(base.GenerateGameDays<TDay, TScore>().Cast<BasketballGameDay>());
        return GetListGameDays<TDay>();
    }

    public override void AddGamescoreToGameDay(GameDay gameDay, GameScore gameScore) =>
        ((BasketballGameDay)gameDay).AddGameScore((BasketballGameScore)gameScore);

    public override void GenerateCurrentDayGames()
    {
        foreach (var score in GetCurrentGameDay<BasketballGameDay>()?.GetListGameScores() ?? [])
        {
            if (!score.hasBeenPlayed())
            {
                Play(score);
            }

            var winner = GetTeamStatsById(score.getWinnerTeamId());
            var loser = GetTeamStatsById(score.getLoserTeamId());
            if (CurrentStep == WorldCupStep.CHAMPIONSHIP)
            {
                winner.wins++;
                loser.loses++;
            }
            else
            {
                winner.playoffsWins++;
                loser.playoffsLoses++;
            }
        }
    }

    public override void StartPlayoffs() => listGameDays.Add(GenerateFirstPlayoffsRound<BasketballGameDay, BasketballGameScore>());

    public override void StartPlayoffsFinale() => listGameDays.Add(GenerateFinalePlayoffsRound<BasketballGameDay, BasketballGameScore>());

    public override void PrepareTeamForCup()
    {
        base.PrepareTeamForCup();
        ListTeams.ForEach(team => team.FillEmptyPlayerSpots(DataContainer.Instance.GetListLastNames(), isCollegeMode: false));
    }

    /// <summary>Fills a team with the first twelve of a ranked list, and with fill-ins when these are too few.</summary>
    public void AddPlayersToTeam(BasketballTeam team, List<BasketballPlayer> listAvailablePlayers)
    {
        foreach (var player in listAvailablePlayers.Take(12))
        {
            team.AddNewPlayer(player, reorganizePitchingStaff: false);
        }

        team.ApplyEnergyBonus(100);
        team.FillEmptyPlayerSpots(DataContainer.Instance.GetListLastNames(), isCollegeMode: false);
        team.OrganizePositions();
    }

    private void Play(BasketballGameScore score)
    {
        var game = new BasketballGame(GetTeamById(score.homeTeamId), GetTeamById(score.visitorTeamId), isBlacktopMode: false, isMpMode: false);
        if (IsEasyModeEnabled() && GetCoachTeam<BasketballTeam>() is { } coached && (coached.id == score.homeTeamId || coached.id == score.visitorTeamId))
        {
            game.CoachTeamId = coached.id;
            game.IsSuperEasyMode = true;
        }

        game.PlayToTheEnd();
        score.InitFromGame(game);
    }
}
