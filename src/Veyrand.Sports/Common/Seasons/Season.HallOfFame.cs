using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>Who enters the hall of fame, and for which team.</summary>
public abstract partial class Season
{
    private const int SeasonsLookedBackForTheHall = 5;

    /// <summary>Puts him into that hall unasked, twice too; baseball's <c>addPlayerToHallOfFame</c> looks first.</summary>
    public void AddPlayerToHallOfFame(string teamId, SportsPlayer player)
    {
        (mapHallOfFame ??= []).TryAdd(teamId, []);
        mapHallOfFame[teamId].Add(player);
    }

    /// <summary>Inducts him for his last team, or for the one where he spent most of his last five seasons.</summary>
    public void AddPlayerToHallOfFame(SportsTeam lastTeam, SportsTeam coachTeam, SportsPlayer player, IPostmanEngine postmanEngine, bool sendMessage)
    {
        var team = lastTeam;
        if (FindLongestServedTeam(player) is { } longestServed && longestServed.id != lastTeam.id)
        {
            Logger.Log(player.name + " was supposed to join the HOF for " + lastTeam.city + " but will join " + longestServed.id + " instead!");
            team = longestServed;
            sendMessage = team.id == coachTeam.id;
        }

        AddPlayerToHallOfFame(team.id, player);
        if (!sendMessage)
        {
            return;
        }

        var container = DataContainer.Instance;
        postmanEngine.sendHofMessage(team, player);
        container.GetPersonaEngine().AddHofMessages(team, player);
        SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.HOF, player.id, player.name);
        if (container.GetMinorTeam<MinorTeam>().OnPlayerRetires(player))
        {
            container.SaveMinorTeam();
        }
    }

    private SportsTeam FindLongestServedTeam(SportsPlayer player)
    {
        // Only basketball keeps who played where.
        if (player is not BasketballPlayer { seasonsCount: >= SeasonsLookedBackForTheHall })
        {
            return null;
        }

        var thisYear = DataContainer.Instance.GetPlayer().SeasonsCount;
        var longest = Enumerable.Range(1, SeasonsLookedBackForTheHall)
            .Select(yearsAgo => BasketballDataContainer.Instance.GetSeasonStatsHistory(thisYear - yearsAgo)?.MapPlayerIdAndHistory.GetValueOrDefault(player.id))
            .TakeWhile(year => year != null)
            .GroupBy(year => year.TeamId)
            .MaxBy(years => years.Count());
        return longest?.Count() >= 2 ? getTeamById(longest.Key) : null;
    }
}
