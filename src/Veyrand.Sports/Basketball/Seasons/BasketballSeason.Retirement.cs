using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    public void OnPlayerRetiring(BasketballTeam team, BasketballTeam coachTeam, BasketballPlayer player, bool sendMessages, IPostmanEngine postmanEngine)
    {
        if (IsAthlete(player))
        {
            MyPlayerEngine.GetInstance().KeepRetiredAthlete(player);
        }

        var isWorthy = IsPlayerWorthyOfTheHall(player);
        if (isWorthy)
        {
            AddPlayerToHallOfFame(team, coachTeam, player, postmanEngine, sendMessages);
        }

        if (sendMessages)
        {
            AddRetiredPlayerToList(player, isWorthy);
            DataContainer.Instance.GetPersonaEngine().AddRetiringPlayerMessages(team, player);
        }
    }

    public void AddRetiredPlayerToList(BasketballPlayer player, bool isHallOfFame)
    {
        var retired = DataContainer.Instance.GetListRetiredPlayers();
        retired.Add(new RetiredPlayer(player.id, player.name)
        {
            FirstName = player.FirstName,
            Gender = player.Gender,
            Nickname = player.nickname,
            JerseyNumber = player.JerseyNumber,
            Age = player.age,
            Position = player.Position.ToString(CultureInfo.InvariantCulture),
            IsHallOfFame = isHallOfFame,
            IsMvp = player.IsMvp(),
            IsAllStar = player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR,
        });
        if (retired.Count > 75)
        {
            retired.Remove(retired.Find(record => !record.IsNumberRetired));
        }

        DataContainer.Instance.SaveListRetiredPlayers(retired);
    }

    /// <summary>Takes a player off the coach's team: he retires, or at college becomes a free agent.</summary>
    public void RetireAndReleasePlayer(BasketballTeam coachTeam, BasketballPlayer player, IPostmanEngine postmanEngine, bool sendMessages)
    {
        if (IsCollegeMode())
        {
            player.currentContract = null;
            GetFreeAgentsTeam().AddNewPlayer(player, reorganizePitchingStaff: false);
        }
        else
        {
            OnPlayerRetiring(coachTeam, coachTeam, player, sendMessages, postmanEngine);
        }

        coachTeam.RemovePlayerById(player.id);
    }

    private void RetireUnsignedPlayers(BasketballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        // The user's own player goes into the summer's free agency: his career does not end because a club let him go.
        foreach (var player in GetFreeAgentsTeam().ListPlayers.Where(player => !IsAthlete(player)))
        {
            if (getTeamById(player.lastTeamId) is { } lastTeam)
            {
                OnPlayerRetiring(lastTeam, coachTeam, player, lastTeam == coachTeam, postmanEngine);
            }
        }

        freeAgentsTeam.ListPlayers.RemoveAll(player => !IsAthlete(player));
        freeAgentsTeam.ListPlayers.ForEach(athlete => athlete.UpdatePlayerAfterSeason(fromPreSeason: false));
    }

    private void RetireOldPlayers(BasketballTeam team, BasketballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var retiring = team.RetireOldPlayers(team == coachTeam);
        if (retiring.Count > 0 && !IsComputerManaged(team, coachTeam.id))
        {
            postmanEngine.sendRetiringPlayersMessage(team, retiring);
        }

        retiring.ForEach(player => OnPlayerRetiring(team, coachTeam, player, team == coachTeam, postmanEngine));
    }

    private void RetireOldFarmPlayers(BasketballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        if (FarmTeam?.RetireOldPlayers() is { Count: > 0 } retiring)
        {
            postmanEngine.sendRetiringPlayersMessage(coachTeam, retiring);
            retiring.FindAll(IsPlayerWorthyOfTheHall).ForEach(player => AddPlayerToHallOfFame(coachTeam, coachTeam, player, postmanEngine, sendMessage: true));
            DataContainer.Instance.SaveMinorTeam();
        }
    }
}
