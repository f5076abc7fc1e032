using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Tests.Support;
using Xunit;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.Sports.Tests.Common;

/// <summary>The rules of a season in each sport, each with the outcome that it must have on a small league.</summary>
public class SeasonRuleTests
{
    public enum Rule
    {
        DaysOfTrades,
        InjuriesInAHundredDays,
        FansOfWinnerAndLoser,
        FansInTheNewYear,
        PlayersTrainedByWinnerAndLoser,
        WinsOfClubsThatStartAnew,
        WinsOfClubsThatStopRebuilding,
        Extended,
        AgesThatStay,
        StarsSigned,
        SignedForThreeHundredAndFifty,
        PayrollBonuses,
    }

    public static TheoryData<GameType, int, string> Awards => new()
    {
        { GameType.Basketball, BasketballPlayer.TITLE_MVP, "all-round" },
        { GameType.Basketball, BasketballPlayer.TITLE_DEFENDER_YEAR, "defender" },
        { GameType.Basketball, BasketballPlayer.TITLE_ROOKIE_YEAR, "rookie" },
        { GameType.Basketball, BasketballPlayer.TITLE_MIP, "improved" },
        { GameType.Basketball, BasketballPlayer.TITLE_SIXTH_MAN, "reserve" },
        { GameType.Baseball, BaseballBatter.BATTER_TITLE_MVP, "best, ace" },
        { GameType.Baseball, BaseballBatter.BATTER_TITLE_ROOKIE_YEAR, "rookie, rookie starter" },
        { GameType.Football, FootballPlayer.TITLE_PLAYER_MVP, "best" },
        { GameType.Football, FootballPlayer.TITLE_PLAYER_ROTY, "rookie" },
    };

    public static TheoryData<GameType, Rule, string> Rules => new()
    {
        { GameType.Basketball, Rule.DaysOfTrades, "7 14 21" },
        { GameType.Basketball, Rule.InjuriesInAHundredDays, "20" },
        { GameType.Basketball, Rule.FansOfWinnerAndLoser, "52 48" },
        { GameType.Basketball, Rule.PlayersTrainedByWinnerAndLoser, "1 0" },
        { GameType.Basketball, Rule.WinsOfClubsThatStartAnew, "4 5 34" },
        { GameType.Basketball, Rule.WinsOfClubsThatStopRebuilding, "42" },
        { GameType.Basketball, Rule.Extended, "star" },
        { GameType.Basketball, Rule.AgesThatStay, "41 37" },
        { GameType.Basketball, Rule.StarsSigned, "star for the richest" },
        { GameType.Basketball, Rule.SignedForThreeHundredAndFifty, "3" },
        { GameType.Basketball, Rule.PayrollBonuses, "0 0.5 1.5 1.5 1.5 0.5 0" },

        { GameType.Baseball, Rule.DaysOfTrades, "5 10 15 20" },
        { GameType.Baseball, Rule.InjuriesInAHundredDays, "30" },
        { GameType.Baseball, Rule.FansOfWinnerAndLoser, "52 48" },
        { GameType.Baseball, Rule.FansInTheNewYear, "3 15 30 60 150 342; 60 60 60 60 60 60" },
        { GameType.Baseball, Rule.WinsOfClubsThatStartAnew, "4 5 34" },
        { GameType.Baseball, Rule.WinsOfClubsThatStopRebuilding, "42" },
        { GameType.Baseball, Rule.Extended, "star" },
        { GameType.Baseball, Rule.AgesThatStay, "41 37" },
        { GameType.Baseball, Rule.StarsSigned, "star for the richest" },
        { GameType.Baseball, Rule.SignedForThreeHundredAndFifty, "3" },
        { GameType.Baseball, Rule.PayrollBonuses, "0 0.5 0.5 1.5 1.5 1.5 0" },

        { GameType.Football, Rule.DaysOfTrades, "" },
        { GameType.Football, Rule.FansOfWinnerAndLoser, "52 48" },
        { GameType.Football, Rule.WinsOfClubsThatStartAnew, "4" },
        { GameType.Football, Rule.WinsOfClubsThatStopRebuilding, "34 35 42" },
        { GameType.Football, Rule.Extended, "star" },
        { GameType.Football, Rule.AgesThatStay, "41 37" },
        { GameType.Football, Rule.PayrollBonuses, "0 0.5 0.5 0.5 1.5 0.5 0" },
    };

    [Theory]
    [MemberData(nameof(Awards))]
    public void An_award_goes_to_the_one_who_earned_it(GameType sport, int title, string winner)
    {
        using var league = SmallLeague.Start(sport);
        league.HoldVotes();
        var winners = league.Clubs.SelectMany(club => club.GetListAllPlayers()).Where(player => player.ListSeasonTitles?.Contains(title) == true);
        Assert.Equal(winner, string.Join(", ", winners.OrderBy(player => player is BaseballPitcher).Select(player => player.name).Take(2)));
    }

    [Theory]
    [MemberData(nameof(Rules))]
    public void A_season_keeps_its_rules(GameType sport, Rule rule, string outcome)
    {
        using var league = SmallLeague.Start(sport);
        RandomExtension.Seed(1);
        Assert.Equal(outcome, string.Join(' ', Apply(rule, league).Select(part => Convert.ToString(part, CultureInfo.InvariantCulture))));
    }

    private static IEnumerable<object> Apply(Rule rule, SmallLeague league) => rule switch
    {
        Rule.DaysOfTrades => FindDaysOfTrades(league),
        Rule.InjuriesInAHundredDays => [CountInjuries(league)],
        Rule.FansOfWinnerAndLoser => PlayGame(league, club => club.Popularity),
        Rule.FansInTheNewYear => [BeginYear(league, 60, 300, 600, 1200, 3000, 6840) + ";", BeginYear(league, 60, 60, 60, 60, 60, 60)],
        Rule.PlayersTrainedByWinnerAndLoser => PlayGame(league, club => club.GetListAllPlayers().Sum(player => player.TrainingBonus)),
        Rule.WinsOfClubsThatStartAnew => CloseYear(league, isRebuilding: false),
        Rule.WinsOfClubsThatStopRebuilding => CloseYear(league, isRebuilding: true),
        Rule.Extended => ExtendContracts(league),
        Rule.AgesThatStay => Retire(league),
        Rule.StarsSigned => SignStars(league),
        Rule.SignedForThreeHundredAndFifty => [SignFreeAgents(league, purse: 350)],
        _ => PayBonuses(league),
    };

    private static IEnumerable<object> FindDaysOfTrades(SmallLeague league)
    {
        for (var day = 1; day <= 21; day++)
        {
            DataContainer.Instance.saveTradeOffers([]);
            league.Season.currentDay = day;
            league.Season.listMadeTradeOffers.Clear();
            foreach (var club in league.Clubs)
            {
                club.TeamMoney = 1000;
                club.GetListAllPlayers().ForEach(player => player.HasBeenTraded = false);
            }

            league.OfferTrades();
            var hasTraded = league.Clubs.Any(club => club.GetListAllPlayers().Exists(player => player.HasBeenTraded));
            if (hasTraded || DataContainer.Instance.getListTradeOffers().Count > 0)
            {
                yield return day;
            }
        }
    }

    /// <summary>To the nearest ten.</summary>
    private static int CountInjuries(SmallLeague league)
    {
        league.Season.currentDay = 20;
        var injuries = 0;
        for (var day = 0; day < 1000; day++)
        {
            league.DrawInjury();
            var injured = league.Clubs.SelectMany(club => club.GetListAllPlayers()).Where(player => player.IsInjured()).ToList();
            injuries += injured.Count;
            injured.ForEach(player => player.InjuryDays = 0);
        }

        return (int)Math.Round(injuries / 100.0) * 10;
    }

    private static IEnumerable<object> PlayGame(SmallLeague league, Func<SportsTeam, int> figure)
    {
        var (home, visitor) = (league.Clubs[1], league.Clubs[2]);
        league.PlayGame(home, visitor);
        return new[] { home, visitor }.OrderByDescending(club => league.Season.getTeamStatsById(club.id).wins).Select(club => (object)figure(club));
    }

    private static string BeginYear(SmallLeague league, params int[] fans)
    {
        foreach (var (index, club) in league.Clubs.Index())
        {
            club.Popularity = fans[index];
        }

        league.BeginYear();
        return string.Join(' ', league.Clubs.Select(club => club.Popularity));
    }

    private static IEnumerable<object> CloseYear(SmallLeague league, bool isRebuilding)
    {
        int[] wins = [1, 4, 5, 34, 35, 42];
        foreach (var (index, club) in league.Clubs.Index())
        {
            league.Season.getTeamStatsById(club.id).wins = wins[index];
            (club.coachName, club.EconomyIsRebuilding) = ("old", isRebuilding);
            (club as FootballTeam)?.CoachingOffenseStrategy = -1;
        }

        league.CloseYear();
        return wins.Where((_, index) => isRebuilding
            ? !league.Clubs[index].EconomyIsRebuilding
            : league.Clubs[index] is { coachName: not "old" } or FootballTeam { CoachingOffenseStrategy: not -1 }).Cast<object>();
    }

    private static IEnumerable<object> ExtendContracts(SmallLeague league)
    {
        var players = new (SportsTeam Club, string Name, SportsPlayer Player)[]
        {
            (league.Clubs[1], "star", league.CreatePlayer(isStar: true)),
            (league.Clubs[1], "reserve", league.CreatePlayer(isStar: false)),
            (league.Coach, "coach's star", league.CreatePlayer(isStar: true)),
        };
        foreach (var (club, _, player) in players)
        {
            club.TeamMoney = 1000;
            player.currentContract = new SportsContract(1, 1, isExtension: false, isMinorTeam: false);
            club.AddNewPlayer(player, reorganizePitchingStaff: false);
        }

        league.StartOffseason();
        league.AnswerOffers();
        return players.Where(entry => entry.Player.nextContract != null).Select(entry => entry.Name);
    }

    private static IEnumerable<object> Retire(SmallLeague league)
    {
        var veterans = new[] { league.Coach, league.Clubs[1] }
            .SelectMany(club => club.GetListAllPlayers().FindAll(player => !player.IsLegendary()).Take(2), (club, player) => (club, player))
            .ToList();
        foreach (var ((_, player), age) in veterans.Zip([41, 42, 37, 38]))
        {
            player.age = age;
        }

        league.StartOffseason();
        return veterans.Where(entry => entry.club.HasPlayer(entry.player)).Select(entry => (object)entry.player.age);
    }

    private static IEnumerable<object> SignStars(SmallLeague league)
    {
        var (pool, star, reserve) = (league.EmptyPool(), league.CreatePlayer(isStar: true), league.CreatePlayer(isStar: false));
        pool.AddNewPlayer(star, reorganizePitchingStaff: false);
        pool.AddNewPlayer(reserve, reorganizePitchingStaff: false);
        foreach (var (index, club) in league.Clubs.Index())
        {
            club.TeamMoney = index switch { 0 => 3000, 2 => 1000, 3 => 2000, _ => 0 };
        }

        league.SignLeftStars();
        return ((string[])[league.Clubs[3].HasPlayer(star) ? "star for the richest" : "", pool.HasPlayer(reserve) ? "" : "reserve"]).Where(text => text != "");
    }

    /// <summary>A club offers four stars a hundred each.</summary>
    private static int SignFreeAgents(SmallLeague league, int purse)
    {
        var (pool, club) = (league.EmptyPool(), league.Clubs[1]);
        club.TeamMoney = club.currentPayroll + purse;
        var stars = Enumerable.Range(0, 4).Select(_ => league.CreatePlayer(isStar: true)).ToList();
        foreach (var star in stars)
        {
            pool.AddNewPlayer(star, reorganizePitchingStaff: false);
            star.listOfferedContract = [new SportsContract(star.GetYearsWantedForContract(), 100, isExtension: false, isMinorTeam: false, club.id, 100)];
        }

        league.AnswerOffers();
        return stars.Count(club.HasPlayer);
    }

    private static IEnumerable<object> PayBonuses(SmallLeague league)
    {
        const int Cup = SportsTeam.AWARD_BASEBALL_CUP_CHAMPION;
        (bool IsInPlayoffs, bool IsChampion, List<int> ChampionsTitles, bool IsHard)[] years =
        [
            (false, false, [], false),
            (true, false, [], false),
            (true, true, [], false),
            (true, true, [Cup], false),
            (true, true, [Cup, SportsTeam.AWARD_SECOND_TITLE], false),
            (true, false, [Cup], false),
            (true, true, [Cup, SportsTeam.AWARD_SECOND_TITLE], true),
        ];
        foreach (var year in years)
        {
            var champion = year.IsChampion ? league.Coach : league.Clubs[1];
            (champion.listTeamTitles, league.Coach.TeamMoney) = ([.. year.ChampionsTitles], 0);
            (league.Season.playoffsChampionTeamId, league.Season.isHardMode) = (champion.id, year.IsHard);
            league.Season.listPlayoffsTeamIds = year.IsInPlayoffs ? [league.Coach.id, champion.id] : [champion.id];
            league.AwardTitles();
            yield return league.Coach.TeamMoney;
        }
    }
}
