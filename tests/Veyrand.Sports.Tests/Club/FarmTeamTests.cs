/*
 * Tests the farm team: its seasons, its players and coaches, its generators and its small rules
 * for streaks, levels and prices. The longer tests start a league, change players or staff
 * directly, and let league steps or direct calls to the farm do the rest. The farm is stored in
 * the shared data container and is replaced by a reloaded copy at each restart, so players and
 * coaches are followed by id across it. The last three theories need no league, as they only call
 * plain calculations.
 */
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Club.ClubOffice;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.Sports.Tests.Club;

public class FarmTeamTests
{
    /// <summary>
    /// Reads the container at each use, since RestartClub swaps the farm team for a reloaded copy
    /// and a kept reference would go stale.
    /// </summary>
    private static BasketballMinorTeam Farm => Data.GetMinorTeam<BasketballMinorTeam>();

    [Fact]
    public void AFarmTeamIsRunOverSeasons()
    {
        using var league = TestLeague.Start(GameType.Basketball);
        var rookie = BasketballPlayer.GeneratePlayer("Sprout", 1, SportsPlayer.PLAYER_LEVEL_ROOKIE, 0);
        rookie.AcceptContract(new SportsContract(5, 1, isExtension: false, isMinorTeam: false, league.CoachTeam.id, 1), isFreeAgent: false);
        league.CoachTeam.AddNewPlayer(rookie, reorganizePitchingStaff: false);
        Farm.AddPlayerToMinorTeam((BasketballTeam)league.CoachTeam, rookie);
        Assert.False(league.CoachTeam.HasPlayer(rookie));
        var veteran = Farm.GetListAvailableCoaches()[0];
        // The age limit lies two years ahead, to match the two seasons of the loop: he must still
        // be in office after each season is played, and the coach after the last step is another
        // name.
        veteran.RetirementAge = veteran.Age + 2;
        veteran.AddBonusToStats(100);
        Farm.RecruitCoach(veteran, null);

        for (var year = 1; year <= 2; year++)
        {
            // SendBack is handed to the season so that the rookie returns to the farm whenever the
            // club has fetched him. Without it he could miss the 70 to 82 games expected below.
            league.Host.PlaySeason(SendBack);
            RestartClub();
            var standings = Farm.GetStandings(league.CoachTeam);
            Assert.Equal(10, standings.Count);
            // Every win is another team's loss, so the two sums agree only if the whole table was
            // played within itself.
            Assert.Equal(standings.Sum(team => team.Wins), standings.Sum(team => team.Loses));
            Assert.All(standings, team => Assert.Equal(Farm.Wins + Farm.Losses, team.Wins + team.Loses));
            Assert.Equal(veteran.Id, Farm.MinorCoach.Id);
            Assert.InRange(Farm.mapPlayerIdAndMinorStats[rookie.id].GamesPlayed, 70, 82);

            // The ids are copied before the step, which brings the new year and replaces 10 to 12
            // of the coaches on offer.
            var oldPool = Farm.GetListAvailableCoaches().ConvertAll(coach => coach.Id);
            league.Step();
            // Wins cannot be negative, so a sum of zero shows that the farm and all its rivals
            // start afresh.
            Assert.Equal(0, Farm.Wins + Farm.ListAiTeams.Sum(team => team.Wins));
            Assert.InRange(Farm.GetListAvailableCoaches().Count(coach => !oldPool.Contains(coach.Id)), 10, 12);
        }

        Assert.Contains("Gary", Farm.MinorCoach.Name);
        Assert.NotEmpty(Farm.ListTrainingPointsGenerators);
        // The rookie object from the start is no longer the one on the farm after the restarts, so
        // the grown player is looked up by id.
        var grown = Farm.GetPlayerById<BasketballPlayer>(rookie.id);
        Assert.True(grown.TrainingBonus >= 2);
        Farm.RecallPlayerFromMinorTeam((BasketballTeam)league.CoachTeam, grown);
        Assert.True(league.CoachTeam.HasPlayer(grown));
        Assert.DoesNotContain(grown, Farm.ListPlayers);
        league.PlayDays(3);

        // The league's coach fetches him when the club is short of players.
        void SendBack()
        {
            // The pattern yields a player only when the club has him at the moment, so nothing
            // happens while he is on the farm.
            if (((BasketballTeam)league.CoachTeam).getBasketballPlayerById(rookie.id) is { } fetched)
            {
                Farm.AddPlayerToMinorTeam(league.CoachTeam, fetched);
            }
        }
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void TheFarmTeamsRivalsPlayAsOftenAsItDoes(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        league.PlayDays(12);
        var farm = Data.GetMinorTeam<MinorTeam>();
        var standings = farm.GetStandings(league.CoachTeam);
        Assert.Equal(standings.Sum(team => team.Wins), standings.Sum(team => team.Loses));
        Assert.All(standings, team => Assert.Equal(farm.Wins + farm.Losses, team.Wins + team.Loses));
        // The count after W or L must not begin with zero. The pattern has no end anchor, so W10
        // passes as well as W1.
        Assert.All(standings, team => Assert.Matches("^[WL][1-9]", team.Streak));
    }

    [Theory]
    [InlineData(GameType.Basketball)]
    [InlineData(GameType.Baseball)]
    public void AnInjuredPlayerRecoversOnTheFarm(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var player = league.CoachTeam.GetListAllPlayers()[0];
        player.InjuryDays = 4;
        var farm = Data.GetMinorTeam<MinorTeam>();
        farm.AddPlayerToMinorTeam(league.CoachTeam, player);
        // The loop counts wins and not calls, so a lost game only adds another pass.
        while (farm.Wins < 4)
        {
            farm.HandleMinorTeam(league.CoachTeam, hasBigLeagueWon: true, Inbox, league.Season.GetSeasonConfig());
        }

        Assert.False(player.IsInjured());
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void OnlyTheYoungAreSentToLearnAndWhoHasGrownOldComesBack(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var farm = Data.GetMinorTeam<MinorTeam>();
        // The list is copied first, because the same player objects are then added to the coach's
        // club.
        var newcomers = league.Season.GetAllTeams().First(club => club != league.CoachTeam).GetListAllPlayers().ToList();
        // Even indexes become 20 years old and odd ones 33, with the same level and potential, so
        // age alone separates those who may be sent from those who may not.
        foreach (var (index, newcomer) in newcomers.Index())
        {
            (newcomer.playerLevel, newcomer.age, newcomer.potential) = (SportsPlayer.PLAYER_LEVEL_ROOKIE, index % 2 == 0 ? 20 : 33, 3);
            league.CoachTeam.AddNewPlayer(newcomer, reorganizePitchingStaff: false);
        }

        league.Step();
        // A copy is needed, as the farm's own list changes when players come back and the last
        // check asks for exactly these students.
        var students = farm.GetListPlayers<SportsPlayer>().ToList();
        Assert.NotEmpty(students);
        Assert.DoesNotContain(students, student => student.age == 33);

        league.CoachTeam.RemoveGivenPlayers(newcomers);
        foreach (var student in students)
        {
            student.age = 33;
            // For each student one club player of the same class leaves, the last in the list, so
            // that the club has a gap which that student could fill.
            league.CoachTeam.RemoveGivenPlayers([league.CoachTeam.GetListAllPlayers().Last(mate => mate.GetType() == student.GetType())]);
        }

        league.PlayDays(10);
        Assert.DoesNotContain(farm.GetListPlayers<SportsPlayer>(), students.Contains);
    }

    [Theory]
    [InlineData(SportsPlayer.GENDER_MALE, "", "npc_portrait_male_")]
    [InlineData(SportsPlayer.GENDER_FEMALE, "Ida", "npc_portrait_female_")]
    public void WhoHasRetiredKeepsSexAndFirstName(int gender, string firstName, string portrait)
    {
        using var league = TestLeague.Start(GameType.Basketball);
        var player = league.Basketball.ListTeams[1].ListPlayers[0];
        (player.Gender, player.FirstName) = (gender, firstName);
        var (scouting, words) = (ScoutingEngine.GetInstance(), Data.ProceduralTextEngine.ProceduralTextMetadata);
        // Retired players are meant to turn scout without chance deciding it, so that the count
        // below holds.
        scouting.ScoutingMetadata.ProbabilityForRetiredToScout = 100;
        for (var i = 0; i < 200; i++)
        {
            Farm.OnPlayerRetires(player);
            scouting.OnPlayerRetires(player, ["Whitlow"]);
        }

        var staff = Farm.GetListAvailableCoaches().Concat<StaffMember>(scouting.GetDraftScouts().ListAvailableScouts)
            .Where(one => one.Name == player.name)
            .ToList();
        // If a call adds at most one person, 200 rounds give at most 200 coaches and 200 scouts.
        // At least 205 in all therefore means that both groups contain him.
        Assert.InRange(staff.Count, 205, 400);
        Assert.All(staff, one =>
        {
            Assert.Equal(gender, one.Gender);
            Assert.StartsWith(portrait, one.Avatar);
            // Ida must keep her name in every post. The male row instead expects a name drawn from
            // the list of male first names.
            Assert.True(firstName == "" ? words.ListFirstNamesMale.GetListWords().Contains(one.FirstName) : one.FirstName == firstName);
        });

        league.Basketball.AddRetiredPlayerToList(player, isHallOfFame: true);
        Assert.Equal((gender, firstName), (Data.GetListRetiredPlayers()[^1].Gender, Data.GetListRetiredPlayers()[^1].FirstName));
    }

    [Fact]
    public void MoneyGeneratorsArePaidWithFansAndStopAtTheirLastLevel()
    {
        using var league = TestLeague.Start(GameType.Basketball);
        var generators = Data.GetIdleGeneratorsData();
        var price = generators.GetGeneratorByRevenueType(MinorTeam.REVENUE_TYPE_MONEY).initialCost;
        (Farm.Fans, Farm.Money) = (price - 1, 1000);
        // One fan short of the price is refused although there is money in hand. At exactly the
        // price the purchase goes through, leaving 0 fans and the 1000 in money untouched.
        Assert.False(Farm.AddMoneyGenerator(generators));
        Farm.Fans = price;
        Assert.True(Farm.AddMoneyGenerator(generators));
        Assert.Equal((0, 1000), (Farm.Fans, Farm.Money));

        Farm.LevelUpMaxGenerators(generators);
        // Fans are now plentiful, so a refusal can only come from the level and not from the
        // price.
        Farm.Fans = 1e9;
        Assert.False(Farm.AddFanGenerator(generators));
    }

    /// <summary>
    /// No streak yet starts at 1, a like result adds 1, and a different one starts again at 1. W9
    /// to W10 shows that the number is read as a whole and not as a single digit.
    /// </summary>
    [Theory]
    [InlineData(null, true, "W1")]
    [InlineData("W9", true, "W10")]
    [InlineData("W3", false, "L1")]
    [InlineData("L2", false, "L3")]
    public void AStreakGoesOnOrStartsAgain(string before, bool isWin, string after) => Assert.Equal(after, MinorTeam.CalculateStreak(before, isWin));

    /// <summary>
    /// The limit is reached and not passed: 100 wins suffice at level 1 where 99 do not, and 600
    /// suffice at level 4. At level 5 even 9999 wins bring no further level.
    /// </summary>
    [Theory]
    [InlineData(1, 99, false)]
    [InlineData(1, 100, true)]
    [InlineData(2, 200, true)]
    [InlineData(3, 399, false)]
    [InlineData(4, 599, false)]
    [InlineData(4, 600, true)]
    [InlineData(5, 9999, false)]
    public void ACoachLevelsUpByWins(int level, int wins, bool can) => Assert.Equal(can, new MinorCoach { Level = level, Wins = wins }.CanLevelUp());

    /// <summary>
    /// The price rises by 35 from defense 10 to defense 11, the first point that is charged for.
    /// </summary>
    [Theory]
    [InlineData(10, 195)]
    [InlineData(11, 230)]
    public void ACoachChargesForDefenseOnlyAboveTen(int defense, int price) => Assert.Equal(price, new MinorCoach { DefenseBonus = defense }.GetPrice());
}
