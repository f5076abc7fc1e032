using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

/// <summary>A computer club's basketball pick: a future star when there is one, else the best at its neediest position.</summary>
public class BasketballDraftEngine : CommonDraftEngine
{
    public override TPlayer ChoosePlayerToDraft<TPlayer, TTeam>(DraftClass draftClass, IPersonaEngine personaEngine, TTeam team, int round) =>
        Choose(((BasketballDraftClass)draftClass).ListPlayers, (BasketballTeam)(SportsTeam)team, round) as TPlayer;

    private static BasketballPlayer Choose(List<BasketballPlayer> prospects, BasketballTeam team, int round)
    {
        var ranking = prospects.OrderByDescending(prospect => prospect.GetPlayerRating()).ToList();
        var stars = ranking.TakeWhile(prospect => prospect.GetPlayerRating() > 90).ToList();
        if (stars.Count == 0)
        {
            return team.listTeamNeeds.OrderByDescending(need => need.Item2)
                .Select(need => ranking.Find(prospect => prospect.isPlayingAtPosition(need.Item1)))
                .FirstOrDefault(prospect => prospect != null) ?? prospects.Sample();
        }

        var gap = team.GetFirstIncorrectStarterPosition();
        if (round == 1 && ranking.Where(prospect => prospect.Position == gap).Take(3).Sample() is { } starter)
        {
            Logger.Log($"{team.city} really needed a starter at {gap} so they're picking one");
            return starter;
        }

        return stars.Sample();
    }
}
