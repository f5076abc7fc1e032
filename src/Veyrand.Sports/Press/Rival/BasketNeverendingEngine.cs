/*
 * Gives the rivalry its basketball season and its special players. Both stars are made the same
 * way: CopyBestFreeAgent clones the highest rated free agent under a new name, and the copy is
 * then signed to the rival's team. The veteran comes with a retired coach's record, the giant with
 * a reordered team and new strategies.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The rival's story in basketball, where she brings an old star with her and later finds a giant.</summary>
public class BasketNeverendingEngine : BaseNeverendingEngine
{
    public const string VETERAN_NAME = "Sasha Veshnik";
    public const string GIANT_NAME = "Mika Drosk";

    private static List<BasketballPlayer> FreeAgents => BasketballDataContainer.Instance.getExistingPlayers().GetValueOrDefault(SportsTeam.FREE_AGENTS_NAME);

    protected override Season League => BasketballDataContainer.Instance.GetSeason();

    protected override SportsPlayer CopyAnyFreeAgent() => JsonConverter.Clone(FreeAgents.Draw());

    protected override void AddInitialSpecialPlayerToRival(SportsTeam rivalTeam)
    {
        Sign(rivalTeam, CopyBestFreeAgent(VETERAN_NAME, age: 38), years: 8, hasNoTradeClause: true);
        DataContainer.Instance.AddRetiredCoach(
            new RetiredCoach(RandomExtension.GenerateShortId(), rivalTeam.coachName + " (Europe)", rivalTeam.id, wins: 960, losses: 40));
    }

    protected override void AddUpgradedMorvekPlayer(SportsTeam rivalTeam)
    {
        var giant = CopyBestFreeAgent(GIANT_NAME, age: 25);
        giant.Position = BasketballPlayer.POSITION_CENTER;
        // Overwrites the ratings cloned from the free agent, so the giant's strength doesn't
        // depend on who was available.
        giant.UpdateFromFranchisePlayer(99, 90, 99, 80, 99);
        Sign(rivalTeam, giant, years: 20, hasNoTradeClause: true);
        var team = (BasketballTeam)rivalTeam;
        team.OrganizePositions();
        team.MainOffenseStrategy = 6;
        team.SecondaryOffenseStrategy = 2;
        team.StopRebuilding();
    }

    private static BasketballPlayer CopyBestFreeAgent(string name, int age)
    {
        var player = JsonConverter.Clone(FreeAgents.MaxBy(agent => agent.GetPlayerRating()));
        // The copy needs an id of its own, or it would share that of the free agent it was cloned
        // from, who stays in the list.
        player.name = player.uniqueId = name;
        player.age = age;
        return player;
    }
}
