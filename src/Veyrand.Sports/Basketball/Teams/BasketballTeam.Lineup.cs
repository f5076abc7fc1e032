/*
 * Keeps the order of the roster meaningful: the player at index n is meant to start at position n,
 * and those after the first StartersCount are the bench. OrganizePositions rebuilds that order,
 * and the starter queries read it back from ListPlayers. Need scores per position are worked out
 * from the same list, for the trade search.
 */
using System.Globalization;
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Basketball;

public partial class BasketballTeam
{
    /// <summary>
    /// The union with 0 to 4 keeps a starting position in the list even when nobody plays it, and
    /// lists each position once.
    /// </summary>
    public override List<Pair<string, double>> listTeamNeeds =>
    [
        .. Enumerable.Range(0, StartersCount).Union(ListPlayers.Select(player => player.Position)).Select(position => new Pair<string, double>(
            position.ToString(CultureInfo.InvariantCulture),
            CalculateTeamNeedsForPlayersAtPosition(ListPlayers.FindAll(player => player.Position == position), 200))),
    ];

    /// <summary>
    /// Higher means needier. With a needTotal of 200, players rated 80 and 70 give (200 - 150) /
    /// 100 = 0.5, and a lone 60 gives 1.4. Strong positions can go below zero. The empty case is
    /// tested first, so a full roster of 15 still reports 2 for an uncovered position.
    /// </summary>
    public double CalculateTeamNeedsForPlayersAtPosition(List<BasketballPlayer> listPlayers, int needTotal)
    {
        if (listPlayers is null or [])
        {
            return 2;
        }

        return ListPlayers.Count == 15 ? 0 : Math.Min(2.5, (needTotal - listPlayers.Sum(player => player.GetPlayerRating())) / 100.0);
    }

    public List<BasketballPlayer> GetStarters() => ListPlayers[..Math.Min(StartersCount, ListPlayers.Count)];

    /// <summary>Puts the best fit for each position first, and the bench behind them by position.</summary>
    public void OrganizePositions()
    {
        // An injury costs 25 points in this sort, so an injured 90 counts as 65 and sits behind a
        // healthy 70 of his position.
        var bench = ListPlayers.OrderBy(player => player.Position)
            .ThenByDescending(player => player.GetPlayerRating() - (player.IsInjured() ? 25 : 0))
            .ToList();
        var roster = new List<BasketballPlayer>(bench.Count);
        for (var slot = 0; slot < StartersCount; slot++)
        {
            // FindForPosition takes the first match, so the sort above decides: the best-ranked
            // player of the position, or else a neighbour, the lower position before the higher.
            // Removing him stops a later slot from picking him again.
            if (FindForPosition(bench, slot) is >= 0 and var index)
            {
                roster.Add(bench[index]);
                bench.RemoveAt(index);
            }
        }

        roster.AddRange(bench);
        ListPlayers = roster;
        // A star left behind a better player of his own position may take the slot one lower. With
        // a 95 and a 92 at position 2 and an 80 in slot 1, the 92 replaces the 80. ListPlayers
        // must already be the new roster, because SwapPlayers looks both players up there.
        var star = bench.Find(player => player.GetPlayerRating() > 90);
        if (star is { Position: >= 1 } && roster.ElementAtOrDefault(star.Position - 1) is { } starter && starter.GetPlayerRating() < star.GetPlayerRating())
        {
            SwapPlayers(starter, star);
        }
    }

    /// <summary>The first slot whose starter plays another position, or -1.</summary>
    public int GetFirstIncorrectStarterPosition() =>
        GetStarters().Index().Where(slot => slot.Item.Position != slot.Index).Select(slot => slot.Index).FirstOrDefault(-1);

    public bool HasTeamStartersAtCorrectPosition() => GetFirstIncorrectStarterPosition() == -1;

    public void SwapPlayers(BasketballPlayer playerToReplace, BasketballPlayer replacementPlayer) =>
        ListPlayers.Swap(ListPlayers.IndexOf(playerToReplace), ListPlayers.IndexOf(replacementPlayer));

    public RotationStrategy GetRotationStrategyForQuarter(int quarter) => quarter switch
    {
        4 => FourthQuarterRotationStrategy,
        3 => ThirdQuarterRotationStrategy,
        2 => SecondQuarterRotationStrategy,
        _ => FirstQuarterRotationStrategy,
    };

    public void ChangePlayerPosition(BasketballPlayer player, int newPositionIndex)
    {
        var price = player.GetChangePositionPrice();
        // The price must be strictly below the points held: 50 points do not buy a change that
        // costs 50. A refused change leaves points and player as they were.
        if (price < TrainingPoints && newPositionIndex >= 0 && newPositionIndex != player.Position)
        {
            TrainingPoints -= price;
            player.ChangePosition(newPositionIndex);
        }
    }

    /// <summary>The index of the first player of that position, else of a neighbouring one, else -1.</summary>
    internal static int FindForPosition(List<BasketballPlayer> players, int position) =>
        players.FindIndex(player => player.Position == position) is >= 0 and var index
            ? index
            : players.FindIndex(player => Math.Abs(player.Position - position) <= 1);
}
