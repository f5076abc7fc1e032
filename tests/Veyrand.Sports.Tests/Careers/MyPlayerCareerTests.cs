/*
 * Leads an athlete's career through college, league seasons, trades, free agency and retirement,
 * and on to a child who takes over or a job as manager. StartCareer opens the league, Step and
 * PlaySeason move it on, and the career engine and LegazuRevoru change the athlete in between. The
 * five-year test is made of helpers that build on the state left by the ones before:
 * PlayCollegeCup, LiveADay for daily choices, BeTraded, Negotiate and HandOverToChild. Team and
 * athlete are read anew from the league, since trades and successions replace them.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Careers;

public class MyPlayerCareerTests
{
    private static LegazuRevoru Family => LegazuRevoru.GetInstance();

    private static MyPlayerMetadata Rules => Engine.MyPlayerMetadata;

    [Fact]
    public void Five_years_lead_from_the_college_cup_to_a_child_who_goes_on()
    {
        using var league = StartCareer();
        Family.LegacyMetadatas.ProbabilityToBePregnant = 100;
        PlayCollegeCup(league);
        // LiveADay reads the partner's state every day, so one has to be chosen before the first.
        Family.SelectDatingNpc(LegazuRevoru.GetListNpcCandidates()[0]);
        var events = 0;
        for (var year = 1; year <= 5; year++)
        {
            while (!league.Season.arePlayoffsFinished)
            {
                league.Step();
                events += LiveADay(league) ? 1 : 0;
                if (year == 3 && league.Season.currentDay == 20)
                {
                    BeTraded(league);
                }
            }

            // The extension comes before the step into the next year, after which Negotiate
            // expects a negotiation to be due.
            Engine.ProlongateContract(league.Team, isExtension: true, Data.GetPostmanEngine());
            league.Step();
            Negotiate();
            // Comparing the JSON covers the career as a whole, so a value lost or changed by the
            // restart shows up without a check of its own.
            var before = JsonConverter.ToJson(Career);
            league.Restart();
            Assert.Equal(before, JsonConverter.ToJson(Career));
        }

        // Chance plays a part in five years, so the bounds are wide; they catch a system that has
        // stopped or runs wild.
        Assert.InRange(Career.GetAverageRating(), 60, 99);
        Assert.InRange(Career.ListUnlockedBadges.Count, 20, 48);
        Assert.InRange(events, 25, 90);
        Assert.Contains(Rules.GetSponsorById(Career.SponsorId).SigningNewFriendId, Career.ListFriendsId);
        Assert.NotEmpty(Career.GetListUnlockedFamousFans());
        Assert.Contains(Engine.GetItemUpgrades().Values, upgrade => upgrade.CurrentLevel > 0);
        Assert.Equal(Rules.RivalName, Career.GetFriendByPlayerId(Career.RivalPlayerId).Name);
        Assert.InRange(Engine.GetInboxMessagesFromFriend(Career.GetFriendByPlayerId(Career.RivalPlayerId).Id).Count, 2, 40);
        Assert.All(Engine.GetInboxMessages(), message => AssertFinished(message.body));
        Assert.Equal(LegacyNpc.RelationshipState.Married, Family.GetDatingNpc().Relationship);
        Assert.False(Engine.IsCareerFinished(league.Basketball));
        // Comes last, because it puts the child's career in place of the one checked above.
        HandOverToChild(league);
    }

    [Fact]
    public async Task A_college_year_is_followed_by_a_clean_start_in_the_league_and_in_the_end_the_bench()
    {
        using var league = StartCareer();
        // Storing the new season in the container is what makes the league play it; the same holds
        // for the regular season below.
        BasketballDataContainer.Instance.SaveSeason(await Engine.CreateSeasonForLongCollegeMode(league.Basketball, league.Team), saveGameDays: true);
        league.PlaySeason();
        Assert.True(league.Season.IsCollegeMode() && league.Athlete.GetSeasonPointsMade() > 0);
        Assert.Empty(Career.ListUnlockedBadges);
        league.Restart();

        var season = await Engine.CreateRegularSeasonAfterLongCollege(league.Basketball, league.Team, Data.GetTeamData());
        BasketballDataContainer.Instance.SaveSeason(season, saveGameDays: true);
        // The college year may leave no games and no titles behind, although the athlete scored in
        // it.
        Assert.Equal((82, 10, 0, 0), (season.daysInSeason, league.Team.ListPlayers.Count, (int)league.Athlete.playedGames, league.Athlete.listTitles.Count));
        Assert.Equal(0.35, league.Athlete.BaseFieldGoalPercentage, 3);
        league.PlayDays(5);

        // The athlete turns from player to manager: the coach takes over his name, and the team no
        // longer has a player of the career.
        Engine.StartCareerManager(season, league.Team, Data.GetPostmanEngine());
        league.PlayDays(3);
        Assert.Equal(("Quill", false), (league.Team.coachName, season.GetSeasonConfig().IsMyFranchisePlayerMode));
        Assert.Null(Engine.GetPlayerFromTeam(league.Team));
    }

    [Fact]
    public void The_challenge_trades_the_athlete_away_on_its_day()
    {
        using var league = StartCareer(isChallenge: true);
        (Rules.HofModeProbabilityToTradeAway, Rules.HofModeTradingAwayDay) = (101, 2);
        // With money for any salary and a chance of 101 percent, only the day still decides when
        // the trade happens.
        league.Basketball.ListTeams.ForEach(team => team.TeamMoney = 1000);
        var first = league.Team;
        // Days 0 and 1 are over after this, so day 2 is still to come; the next two days pass it.
        league.PlayDays(2);
        Assert.Same(first, league.Team);

        league.PlayDays(2);

        Assert.NotSame(first, league.Team);
        Assert.Same(league.Athlete, Engine.GetPlayerFromTeam(league.Team));
    }

    [Fact]
    public void An_athlete_whose_club_lets_him_go_finds_one_in_the_summer()
    {
        using var league = StartCareer();
        // The age is kept as a number, because the athlete himself will be a year older at the
        // end.
        var (athlete, age) = (league.Athlete, league.Athlete.age);
        league.Team.ReleasePlayer(athlete);
        league.Basketball.AddPlayersToFreeAgency([athlete]);
        league.PlaySeason();
        league.Step();
        Assert.Equal((true, age + 1, false), (league.Team.HasPlayer(athlete), athlete.age, Engine.IsCareerFinished(league.Basketball)));
    }

    /// <summary>
    /// Ratings near both ends of the scale: even at 1 he must not be without a club in any of the
    /// five years.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(95)]
    public void A_career_follows_its_athlete_and_can_be_closed_after_he_has_left_the_league(int rating)
    {
        using var league = StartCareer();
        Engine.LevelUpToAllStat(league.Basketball, rating);
        for (var year = 1; year <= 5; year++)
        {
            league.PlaySeason();
            Assert.True(league.Team.HasPlayer(league.Athlete) && Career.LastGameFranchisePointsEarrned > 0, $"Without a club in year {year}");
            league.Step();
        }

        // Old enough that the step after this season takes him out of the league.
        league.Athlete.age = 42;
        league.PlaySeason();
        league.Step();
        Assert.DoesNotContain(league.Basketball.GetAllListPlayers(), player => player.id == Career.PlayerId);
        // Worked out when no team holds him any more, so it has to come from what was kept of the
        // career; the restart then shows that this is saved.
        var score = Engine.GetCareerScore(league.Basketball);
        league.Restart();
        Assert.Equal((true, score), (Engine.IsCareerFinished(league.Basketball), Engine.GetCareerScore(league.Basketball)));

        // Without a child from the family the successor is still created, and named after the
        // parent.
        Engine.PlayWithChild(league.Basketball, league.Team, Data.GetPlayer(), Data.GetPostmanEngine(), legacyChild: null, newPosition: -1);
        Assert.Equal(("Quill Jr.", false), (league.Athlete.name, Engine.IsCareerFinished(league.Basketball)));
        league.PlayDays(10);
        Engine.StartCareerManager(league.Basketball, league.Team, Data.GetPostmanEngine());
        Assert.Equal(("Quill Jr.", true), (league.Team.coachName, Engine.GetCareerScore(league.Basketball) > 0));
    }

    private static void PlayCollegeCup(TestLeague league)
    {
        // Compared again at the end, to show that the cup's games leave no trace on the athlete.
        var before = JsonConverter.ToJson(league.Athlete);
        var cup = new MyPlayerCollegeCup();
        cup.GenerateTeams(league.Season, scoutingMetadata: null);
        cup.StartCup<BasketballGameDay, BasketballGameScore>();
        while (cup.CurrentStep != WorldCup.WorldCupStep.FINISHED)
        {
            cup.GenerateCurrentDayGames();
            cup.StartNextStep(league.Season, Data.GetPersonaEngine(), Data.GetPostmanEngine());
            // The loop goes on with the reloaded cup, so each stage has to survive saving, not
            // just the finished one.
            cup = TestLeague.SaveAndLoad(cup);
        }

        Assert.Equal([3, 2, 1], cup.listGameDays.Select(day => day.GetListGameScores().Count));
        Assert.All(cup.ListTeamStats, stats => Assert.Equal(12, stats.wins + stats.loses));
        Assert.Equal(2, cup.GetTeamStatsById(cup.ChampionTeamId).playoffsWins);
        Assert.True(cup.GetCoachTeam<BasketballTeam>().HasPlayer(league.Athlete));
        Assert.Equal(before, JsonConverter.ToJson(league.Athlete));
    }

    private static bool LiveADay(TestLeague league)
    {
        var athlete = league.Athlete;
        // The condition does all the work: it raises the lowest of the five ratings by 1 until
        // training is refused. The average is tested first, so at 99 no further lesson is bought.
        while (Career.GetAverageRating() < 99
            && Engine.TrainPlayer(Enumerable.Range(0, 5).MinBy(Career.GetRatingByIndex), 1, athlete, isFree: false, isCollegeMode: false))
        {
        }

        // Takes the last sponsor on offer, and does nothing if that is the present one.
        if (Career.CanSignWithNewSponsor() && Engine.GetInterestedSponsors(Career, athlete).LastOrDefault() is { } sponsor && sponsor.Id != Career.SponsorId)
        {
            Engine.SignWithSponsor(sponsor);
        }

        var shoes = Rules.MyPlayerItems.ListItems.Find(item => item.IsUpgradable());
        // The first visit tries to buy the shoes, and upgrades wait for a later day on which they
        // are owned and their quest is finished.
        if (!Engine.IsOwningItem(shoes))
        {
            Engine.BuyItem(league.Basketball, shoes, force: false, hasDeal: false, withShoeCurrency: true);
        }
        else if (Engine.GetItemUpgradeData(shoes.Id).HasFinishedQuest())
        {
            Engine.UpgradeCurrentItem();
        }

        if (Family.GetDatingNpc().IsReadyForNextDate)
        {
            Family.OnSuccessfulDate();
        }

        var scene = Engine.GetRandomEvent(Data.GetPlayer(), league.Season, league.Team);
        // Called even when no event came up, so Answer has to accept null. The return value feeds
        // the caller's count of events.
        league.Answer(scene, Rules.GenericRandomEvents);
        return scene != null;
    }

    private static void BeTraded(TestLeague league)
    {
        var first = league.Team;

        // He plays for nothing, so the club needs room for the salary of whoever comes.
        first.TeamMoney += 100;
        // Assert.Contains stops at the first attempt that returns true, so at most one trade goes
        // through; 200 refusals in a row fail the test.
        Assert.Contains(Enumerable.Range(0, 200), _ => Engine.TradeAndShipAwayPlayer(league.Basketball, first, Data.GetPostmanEngine()));
        Assert.NotSame(first, league.Team);
        Assert.Equal((false, true), (first.HasPlayer(league.Athlete), league.Team.HasPlayer(league.Athlete)));
        Assert.Equal(first.coachName, Letters[^1].sender);
    }

    private static void Negotiate()
    {
        var (points, rating) = (Career.FranchisePoints, Career.GetAverageRating());
        Assert.True(Career.HasToNegotiateContract);
        Career.OnContractNegotiated(isRaise: true, isRaiseSuccess: true);
        // The factor grows evenly with the rating, from 1.1 at rating 1 to 1.25 at 99; at 50 it is
        // 1.1 + 0.15 * 49 / 98 = 1.175. The tolerance leaves room for rounding to whole points.
        Assert.Equal(rating * Rules.ContractRenewalPointsPerRating * (1.1 + 0.15 * (rating - 1) / 98), Career.FranchisePoints - points, tolerance: 1.01);
    }

    private static void HandOverToChild(TestLeague league)
    {
        var child = Family.GetListChildren()[0];
        Assert.Contains(Letters, letter => letter.tag == "Legacy" && letter.body.Contains(Family.GetListChildren()[^1].FirstName));
        // Lets years pass for the family alone, without games, and takes the first choice offered
        // each time until the child may begin a career.
        while (!Family.GetListChildrenEligibleForCareer().Contains(child))
        {
            Family.OnSeasonEnd("Quill");
            Family.ApplyChildChoice(child, Family.GetListAvailableChoicesForChild(child, 3)[0]);
        }

        // Kept before PlayWithChild, which replaces both the athlete and the career.
        var (parent, talent, shoes) = (league.Athlete, Career.GetAverageRating() / 10, Career.ListOwnedItems);
        // A newPosition of -1 gives the child the parent's position, as the check after the
        // restart shows.
        Engine.PlayWithChild(league.Basketball, league.Team, Data.GetPlayer(), Data.GetPostmanEngine(), child, newPosition: -1);
        league.Restart();

        Assert.Equal((child.FirstName, 18, parent.Position), (league.Athlete.name, league.Athlete.age, league.Athlete.Position));
        // The parent's talent is a tenth of the average rating. From a rating of 80 the child
        // starts with 250 + 800 + 101 = 1151 points and ratings that total 5 * 9 = 45. Each
        // BonusFpPoints adds 700, and any university 5000, id 0 included.
        Assert.Equal(250 + talent * 100 + 101 + child.BonusFpPoints * 700 + (child.UniversityId >= 0 ? 5000 : 0), Career.FranchisePoints);
        Assert.Equal((child.BonusShoeCurrency * 1000, child.BonusSkillPoints * 150), (Career.ShoeCurrency, league.Team.SkillPoints));
        Assert.Equal(5 * (talent + 1), Career.GetTotalRating());
        Assert.Equal(shoes, Career.ListOwnedItems);
        Assert.Equal(Engine.GetListOwnedItems()[0].Rarity, Engine.GetCurrentItemWithMeta().Rarity);
        Assert.Empty(Family.GetListChildren());
        Assert.DoesNotContain(parent, league.Basketball.GetAllListPlayers());
        league.PlayDays(12);
        // Currency starts at the inherited amount, so twelve days have to bring followers or
        // further currency.
        Assert.True(Career.FollowersCount + Career.ShoeCurrency > child.BonusShoeCurrency * 1000);
    }
}
