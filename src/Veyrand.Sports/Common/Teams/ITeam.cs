namespace Veyrand.Sports.Common;

/// <summary>Anything with a roster that players can leave: a club or its farm team.</summary>
public interface ITeam
{
    string GetId();

    void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers)
        where T : SportsPlayer;
}
