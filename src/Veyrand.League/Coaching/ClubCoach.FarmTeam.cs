using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.League.Coaching;

/// <summary>The farm team: who learns there, who teaches, and what its fans and money buy.</summary>
internal sealed partial class ClubCoach
{
    private const int DaysBetweenLooks = 10;
    private const int WorthAChange = 10;

    private static MinorTeam Farm => Data.GetMinorTeam<MinorTeam>();

    private void ManageFarmTeam()
    {
        if (Season.IsCollegeMode() || Season.isInPlayoffs || Season.currentDay % DaysBetweenLooks != 0)
        {
            return;
        }

        if (Season.currentDay == 0)
        {
            HireFarmCoach();
        }

        MoveRookies();
        BuyGenerators();
        Data.SaveMinorTeam();
    }

    /// <summary>
    /// Rookies who have no place among the best at their position learn on the farm. Whoever has earned one comes back, and when the club
    /// is short of players so does whoever learns no more.
    /// </summary>
    private void MoveRookies()
    {
        var contest = Team.GetListAllPlayers().Concat(Farm.GetListPlayers<SportsPlayer>()).GroupBy(league.Sport.GetPost);
        foreach (var post in contest)
        {
            var bestFirst = post.OrderBy(player => player.IsInjured()).ThenByDescending(player => player.GetPlayerRating()).ToList();
            foreach (var player in bestFirst.Take(post.Key.Places).Where(player => !Team.HasPlayer(player)))
            {
                Recall(player);
            }

            foreach (var player in bestFirst.Skip(post.Key.Places).Reverse().Where(CanBeSentDown))
            {
                Farm.AddPlayerToMinorTeam(Team, player);
                Note("Sent to the farm team", player.name);
            }
        }

        foreach (var player in Farm.GetListPlayers<SportsPlayer>().FindAll(player => !CanStillLearn(player)).Where(league.Sport.IsShortOf))
        {
            Recall(player);
        }
    }

    private void Recall(SportsPlayer player)
    {
        Farm.RecallPlayerFromMinorTeam(Team, player);
        Note("Back from the farm team", player.name);
    }

    // Older players only decline, in every sport.
    private bool CanStillLearn(SportsPlayer player) => player.age <= BaseballGameConsts.AGE_OLD_PLAYER && league.Sport.CanLearnOnTheFarm(player);

    /// <summary>Whoever has played or won something this season stays: the club's books and awards count its own players.</summary>
    private bool CanBeSentDown(SportsPlayer player) => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE
        && CanStillLearn(player)
        && Team.HasPlayer(player)
        && !player.IsLegendary()
        && player.seasonGames == 0
        && player.ListSeasonTitles is not { Count: > 0 }
        && !IsHimself(player)
        && league.Sport.CanSpare(player);

    private void HireFarmCoach()
    {
        var current = Farm.GetCurrentCoach();
        var better = Farm.GetListAvailableCoaches()
            .FindAll(coach => coach.GetOverallRating() >= current.GetOverallRating() + WorthAChange && coach.GetPrice() <= Purse)
            .MaxBy(coach => coach.GetOverallRating());
        if (better != null && Pay(better.GetPrice(), "minor_coach"))
        {
            Farm.RecruitCoach(better, Data.GetCoachProfile());
            Note("Hired for the farm team", better.GetCompleteName());
        }
        else if (current.CanLevelUp() && Pay(current.GetNextTrainingLevelPrice(), "minor_coach_level"))
        {
            current.LevelUp();
            Note("Taught", current.GetCompleteName());
        }
    }

    private void BuyGenerators()
    {
        var generators = Data.GetIdleGeneratorsData();
        string? bought;
        do
        {
            bought = Farm.AddTrainingGenerator(generators) ? "training"
                : Farm.AddMoneyGenerator(generators) ? "income"
                : Farm.AddFanGenerator(generators) ? "fans"
                : null;
            if (bought != null)
            {
                Note("Gave the farm team more", bought);
            }
        }
        while (bought != null);
    }
}
