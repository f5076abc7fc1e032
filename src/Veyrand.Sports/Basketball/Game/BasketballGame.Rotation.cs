using System.Runtime.InteropServices;
using Veyrand.Sports.Common;
using static Veyrand.Sports.Basketball.BasketballTeam;

namespace Veyrand.Sports.Basketball;

public partial class BasketballGame
{
    [NonSerialized]
    private Bench homeBench;
    [NonSerialized]
    private Bench visitorBench;

    public void ReplaceTiredPlayers(bool checkCoachTeamTimeout)
    {
        if (IsBlacktopGame || GameConfig.NoBenchMode)
        {
            return;
        }

        var protectsCoach = checkCoachTeamTimeout && secondsSinceLastManualTimeout < MIN_TIME_FOR_TIMEOUT_PLAYERS && !IsMpgame;
        if (!(protectsCoach && IsCoached(HomeTeam)))
        {
            HomePlayersOnFloor = ReplaceTiredPlayers(HomeTeam);
        }

        if (!(protectsCoach && IsCoached(VisitorTeam)))
        {
            VisitorPlayersOnFloor = ReplaceTiredPlayers(VisitorTeam);
        }
    }

    /// <summary>The five that the team would field now.</summary>
    public List<BasketballPlayer> ReplaceTiredPlayers(BasketballTeam team)
    {
        var floor = GetFloor(team.id);
        if (HasManualSubsEnabled && IsCoached(team) && !IsMpgame)
        {
            return floor;
        }

        var rotation = team.GetRotationStrategyForQuarter(CurrentQuarter);
        var starters = team.GetStarters();
        if (rotation is RotationStrategy.KeepStarters or RotationStrategy.ForceKeepStarters && CurrentQuarter == LastQuarter &&
            secondsPlayed >= HalfPeriodSeconds)
        {
            return starters;
        }

        List<BasketballPlayer> five = [.. floor];
        List<BasketballPlayer> bench = null;
        for (var slot = 0; slot < five.Count; slot++)
        {
            if (five[slot].GameEnergy >= GetTirednessThreshold(five[slot], rotation, starters))
            {
                continue;
            }

            bench ??= RankBench(team, floor);
            if (bench.Count == 0)
            {
                return starters;
            }

            var choice = ChooseSubstitute(bench, slot, team.BenchStrategy);
            five[slot] = bench[choice];
            bench.RemoveAt(choice);
        }

        // An unchanged five stays the same list, so that its bench need not be found again.
        return five.Count != StartersCount ? starters : bench == null ? floor : five;
    }

    public void RegenEnergyForBench(BasketballTeam team, List<BasketballPlayer> listPlayersOnFloor)
    {
        foreach (var player in GetBench(team, listPlayersOnFloor))
        {
            player.RegenGameEnergy(1);
        }
    }

    public void SwapPlayers(BasketballTeam team, BasketballPlayer player, BasketballPlayer replacement)
    {
        var floor = GetFloor(team.id);
        var slot = floor.IndexOf(player);
        if (slot < 0)
        {
            return;
        }

        // A replacement who is on the floor already changes places; he can't stand there twice.
        if (floor.IndexOf(replacement) is >= 0 and var otherSlot)
        {
            floor[otherSlot] = player;
        }

        floor[slot] = replacement;
        homeBench = visitorBench = null;
    }

    private static int GetTirednessThreshold(BasketballPlayer player, RotationStrategy rotation, List<BasketballPlayer> starters) => rotation switch
    {
        RotationStrategy.KeepStarters when starters.Contains(player) => 1,
        RotationStrategy.ForceKeepStarters when starters.Contains(player) => 10,
        RotationStrategy.MakeRookiesPlay when player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE => 10,
        RotationStrategy.MakeBenchPlay => 40,
        _ => 20,
    };

    private static int ChooseSubstitute(List<BasketballPlayer> bench, int slot, BenchStrategies strategy) =>
        strategy is BenchStrategies.DiscardPositionWithRating or BenchStrategies.DiscardPositionWithEnergy ? 0 : Math.Max(0, FindForPosition(bench, slot));

    private List<BasketballPlayer> RankBench(BasketballTeam team, List<BasketballPlayer> floor)
    {
        var weighsRating = team.BenchStrategy is BenchStrategies.Classic or BenchStrategies.DiscardPositionWithRating;

        // Ratings stay below 100, so one key orders by energy first and by rating second.
        return [.. GetBench(team, floor).OrderByDescending(player => 100 * player.GameEnergy + (weighsRating ? player.GetPlayerRating() : 0))];
    }

    private void TireAndRest(BasketballTeam team, List<BasketballPlayer> floor)
    {
        foreach (var player in CollectionsMarshal.AsSpan(floor))
        {
            player.UseGameEnergy(1);
        }

        RegenEnergyForBench(team, floor);
    }

    private BasketballPlayer[] GetBench(BasketballTeam team, List<BasketballPlayer> floor)
    {
        ref var bench = ref team == HomeTeam ? ref homeBench : ref visitorBench;
        if (bench?.Floor != floor)
        {
            bench = new Bench(team, floor);
        }

        return bench.Players;
    }

    /// <summary>Who sits while a floor list stands; the clock asks some five hundred times a game.</summary>
    private sealed class Bench(BasketballTeam team, List<BasketballPlayer> floor)
    {
        public readonly List<BasketballPlayer> Floor = floor;
        public readonly BasketballPlayer[] Players = [.. team.ListPlayers.Where(player => !floor.Contains(player))];
    }
}
