using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;
using Condition = Veyrand.Sports.Careers.MyPlayerBadge.UnlockCondition;

namespace Veyrand.Sports.Tests.Careers;

public class MyPlayerRulesTests
{
    private static MyPlayerMetadata Rules => Engine.MyPlayerMetadata;

    [Theory]
    [InlineData(10, 2, false, 100_000, 12, 285 + 313)]
    [InlineData(10, 2, true, 100_000, 12, 2 * (285 + 313))]
    [InlineData(10, 2, false, 597, 10, 0)]
    [InlineData(98, 5, false, 2_000_000, 99, 1_252_782)]
    [InlineData(99, 1, false, 100, 99, 0)]
    [InlineData(10, -5, false, 100, 10, 0)]
    public void Training_costs_the_sum_of_its_steps(int rating, int quantity, bool isChallenge, int points, int expectedRating, int expectedPrice)
    {
        var career = new MyFranchisePlayer { PassingRating = rating, IsChallengeMode = isChallenge, FranchisePoints = points };

        career.TrainPlayer(3, quantity, new MyPlayerMetadata { BaseUpgradePrice = 100, UpgradePriceCoefficient = 1.1 }, isFree: false);

        Assert.Equal((expectedRating, expectedPrice, 1), (career.PassingRating, points - career.FranchisePoints, career.ShootingRating));
    }

    [Fact]
    public void A_game_pays_by_level_game_score_and_the_sponsor_s_open_rewards()
    {
        using var league = StartCareer();
        var sponsor = Rules.ListSponsors[0];
        sponsor.ListRewards = [.. new[] { 1, 20, 300 }.Select(points => new MyPlayerSponsor.MyPlayerSponsorReward { FranchisePointsReward = points })];
        (Rules.BaseBonusTpPerGamePerLevel, Rules.GameScoreMultiplierForBonus) = (10, 1000);
        int Earn(BasketGameStats line)
        {
            Engine.OnGameEnd(league.Basketball, league.Athlete, line, league.Team);
            return Career.LastGameFranchisePointsEarrned;
        }

        Assert.Equal(5, Earn(null));
        Assert.Equal(5, Earn(new BasketGameStats { turnovers = 4 }));
        league.Athlete.playerLevel = SportsPlayer.PLAYER_LEVEL_ELITE;
        Engine.SignWithSponsor(sponsor);
        Career.OnSeasonEnd();
        Assert.Equal(30 + 3000 + 21, Earn(new BasketGameStats { steals = 3 }));
        Assert.Equal((1, 1, 0), (Career.SponsorReward0Count, Career.SponsorReward1Count, Career.SponsorReward2Count));
        Assert.Equal(2 * (int)(18 * Rules.MyPlayerItems.ShoeCurrencyAgeFactorPerGame), Career.ShoeCurrency);
    }

    [Fact]
    public void Each_badge_condition_measures_its_own_number_and_a_full_category_pays_once()
    {
        using var league = StartCareer();
        var line = new BasketGameStats { freeThrowsMade = 31, defensiveRebounds = 32, assists = 33, steals = 34, blocks = 35 };
        var player = league.Athlete;
        (player.seasonGames, player.initialGames, player.SeasonAssists, player.careerAssists, player.CupTitles) = (40, 60, 41, 42, 9);
        player.listTitles = [.. new[] { 6, 15, 1, 2, 7, 11, 8 }.SelectMany((title, index) => Enumerable.Repeat(title, index + 1))];
        (Career.DefenseRating, Career.ListOwnedItems, Career.ListFriendsId, Career.ListCustomFriends) = (51, ["a"], ["b", "c"], [new(), new(), new()]);
        (Condition, int)[] measures =
        [
            (Condition.PointsScoredInGame, 31), (Condition.ReboundsInGame, 32), (Condition.AssistsInGame, 33), (Condition.StealsInGame, 34),
            (Condition.BlocksInGame, 35), (Condition.SeasonGames, 40), (Condition.Train, 51), (Condition.SeasonTotalAssists, 41),
            (Condition.CareerGames, 100), (Condition.CareerTotalAssists, 42), (Condition.AverageRating, 11), (Condition.LegendsContest, 1),
            (Condition.Rings, 9),
            (Condition.Mvp, 2), (Condition.PlayerOfWeek, 3), (Condition.PlayerOfMonth, 4), (Condition.PlayerOfYear, 5), (Condition.BestDefender, 6),
            (Condition.ScoringTitle, 7), (Condition.OwnedItemsCount, 1), (Condition.TotalFriendsCount, 5), (Condition.SponsorFriendsCount, 2),
            (Condition.CustomFriendsCount, 3),
        ];
        Assert.Equal(measures, measures.Select(measure => (measure.Item1, Enumerable.Range(0, 200).Last(value =>
            MyPlayerEngine.CheckIfConditionIsUnlocked(Career, player, measure.Item1, value, line)))));

        var category = new MyPlayerBadgesCategory { Name = "Both", RewardFranchisePoints = 77, ListBadges = [new(), new() { Condition = Condition.Train }] };
        Rules.BadgesCategories.ListCategories = [category];
        Engine.CheckForBadges(Career, player, gameStats: null);
        Assert.Equal((250, 1), (Career.FranchisePoints, Career.ListUnlockedBadges.Count));
        Engine.CheckForBadges(Career, player, line);
        Engine.CheckForBadges(Career, player, line);
        Assert.Equal(250 + 77, Career.FranchisePoints);
    }

    [Fact]
    public void Only_a_paid_purchase_earns_its_badge_and_nothing_is_charged_past_a_cap()
    {
        using var league = StartCareer();
        var epic = Rules.MyPlayerItems.ListItems.Find(item => item.Rarity == MyPlayerItem.ItemRarity.Epic);
        bool Buy() => Engine.BuyItem(league.Basketball, epic, force: false, hasDeal: true, withShoeCurrency: false);
        bool HasBadge() => Career.ListUnlockedBadges.Exists(id => Rules.BadgesCategories.GetBadgeById(id).Condition == Condition.BuyEpicItem);

        Career.FranchisePoints = 199_999;
        Assert.Equal((false, false), (Buy(), HasBadge()));
        Career.FranchisePoints = 200_000;
        Assert.Equal((true, true, 0, epic.Id), (Buy(), HasBadge(), Career.FranchisePoints, Career.CurrentItemId));

        (Career.FranchisePoints, Career.ShoeCurrency) = (1_000_000, 100_000);
        Assert.Equal([true, true, true, false], Enumerable.Range(0, 4).Select(_ => Engine.UpgradeSuperstarTraining(league.Basketball, 0)).ToList());
        var upgrade = Engine.GetItemUpgradeData(epic.Id);
        Assert.Equal(Rules.MyPlayerItems.UpgradeGamesRequiredPerLevel, upgrade.QuestTarget);
        Assert.Equal([true, true, true, false], Enumerable.Range(0, 4).Select(_ => Engine.UpgradeCurrentItem()).ToList());
        Assert.Equal(1_000_000 - 3 * Rules.SuperStarPrice, Career.FranchisePoints);
        Assert.Equal(100_000 - 6 * Rules.MyPlayerItems.UpgradeShoeCurrencyPricePerLevel, Career.ShoeCurrency);
        var bonuses = epic.ShootingBonus + epic.Shooting3Bonus + epic.ReboundsBonus + epic.PassingBonus + epic.DefenseBonus;
        Assert.Equal(5 + 6 + bonuses + 3, Career.GetTotalRatings().Sum());
    }

    [Fact]
    public void Shoes_and_superstar_training_tell_at_once_and_only_training_makes_up_for_age()
    {
        using var league = StartCareer();
        Engine.LevelUpToAllStat(league.Basketball, 50);
        var athlete = league.Athlete;
        var aged = athlete.BaseFieldGoalPercentage -= 0.05;
        void AssertBonus(int points) => Assert.Equal(aged + points * 0.21 / 98, athlete.BaseFieldGoalPercentage, 6);

        Assert.False(Engine.TrainPlayer(0, 0, athlete, isFree: false, isCollegeMode: false));
        AssertBonus(0);
        Career.FranchisePoints = Rules.SuperStarPrice;
        Assert.True(Engine.UpgradeSuperstarTraining(league.Basketball, 0));
        AssertBonus(2);
        MyPlayerItem[] shoes = [new() { UseCustomColors = true, ShootingBonus = 9 }, new() { UseCustomColors = true, ShootingBonus = 4 }];
        Engine.GetCustomShoes().AddRange(shoes);
        Engine.EquipItem(shoes[0]);
        AssertBonus(11);
        Engine.EquipItem(shoes[1]);
        AssertBonus(6);

        Assert.True(Engine.TrainPlayer(0, 1, athlete, isFree: true, isCollegeMode: false));
        Assert.Equal(0.35 + (50 + 1 + 6 - 1) * 0.21 / 98, athlete.BaseFieldGoalPercentage, 5);
    }

    [Fact]
    public void A_friend_writes_after_a_win_and_a_move_is_sold_once()
    {
        using var league = StartCareer();
        Rules.ProbabilityToGetFriendWinMessage = 101;
        Engine.AddCustomFriend(league.Team.ListPlayers[0], shouldSendMessage: false);
        league.PlayDays(10);
        Assert.Equal(league.Season.getTeamStatsById(league.Team.id).wins, Engine.GetInboxMessages().Count);

        var move = Rules.ListMoves[0];
        Career.FranchisePoints = 2 * Rules.MoveUnlockPrice - 1;
        Assert.Equal((true, false, false), (Engine.BuyMove(move), Engine.BuyMove(move), Engine.BuyMove(Rules.ListMoves[1])));
        Assert.Equal([move], Engine.GetAvailableMoves());
    }

    [Fact]
    public void Custom_shoes_survive_a_restart_and_an_unreadable_text_is_put_aside()
    {
        using var league = StartCareer();
        var shoe = new MyPlayerItem { Name = "Mine", UseCustomColors = true, DefenseBonus = 4, CustomColor1 = "#123456" };
        Assert.False(Engine.CreateNewShoe(shoe));
        Career.AddCustomShoeToken();
        Assert.True(Engine.CreateNewShoe(shoe));
        Engine.EquipItem(shoe);
        league.Restart();
        Assert.Equal((5, "+4 Defence"), (Career.GetTotalDefenseRating(), Engine.GetCurrentItemWithMeta().GetEffectsLabel(Data.StringProvider, null)));

        Data.SaveToSlot("PREFS_MY_FRANCHISE_CUSTOM_SHOES", "[{\"Id\": ");
        league.Restart();

        Assert.Equal(1, Career.GetTotalDefenseRating());
        Assert.Equal("[{\"Id\": ", Data.LoadFromSlot<string>("PREFS_MY_FRANCHISE_CUSTOM_SHOES_UNREADABLE"));
    }

    [Fact]
    public void Side_games_have_one_winner_and_leave_the_catalogue_s_friends_alone()
    {
        using var league = StartCareer();
        Engine.LevelUpToAllStat(league.Basketball, 50);
        Engine.AddFriend(Rules.ListFriends[0].Id, message: null);
        var friend = Engine.GetListFriends().Single();
        var other = friend.GeneratePlayer();
        for (var round = 0; round < 20; round++)
        {
            var (text, ours, theirs) = ("", 0, 0);
            MyPlayerEngine.PlayOneVsOneWithFriend(league.Athlete, other, friend, ref ours, ref theirs);
            Assert.True(Math.Max(ours, theirs) is 21 or 22 && Math.Min(ours, theirs) <= 20);
            Engine.PlayOneOnOne(Data.StringProvider, league.Athlete, other, friend, ref text, isMultiplayer: false);
            Engine.PlayShootingContest(Data.StringProvider, league.Athlete, other, friend, ref text, isMultiplayer: false);
            AssertFinished(Engine.PlayTwoVsTwo(Data.StringProvider, league.Team, league.Athlete, other, friend, ref text, isMultiplayer: true));
            AssertFinished(text);
            Engine.AddFriend(Rules.ListFriends[round % 4].Id, message: null);
        }

        Assert.Equal((40, Career.FriendGameWins, Career.FriendGameLoses), (friend.GamesPlayed, friend.Loses, friend.Wins));
        Assert.InRange(Career.FriendGameWins, 10, 39);
        Assert.Equal((0, 4), (Rules.ListFriends[0].GamesPlayed, Engine.GetInboxMessages().Count));
    }

    [Fact]
    public void The_rival_knows_who_won_although_the_season_has_been_rolled_over()
    {
        using var league = StartCareer();
        (Rules.RivalIntroductionSeason, Rules.RivalIntroductionDay, Rules.RivalCoachChampionMessages) = (1, 0, ["PLAYER2 bows to PLAYER"]);
        Engine.ManageRivalry(league.Basketball, Career, league.Athlete, league.Team);
        Data.SaveSeasonHistory<BasketHistory>([new() { ChampionId = league.Team.id }]);

        Engine.OnSeasonEnd(league.Basketball, league.Team);

        Assert.Equal(Rules.RivalName + " bows to Quill", Engine.GetInboxMessages()[^1].body);
    }

    [Fact]
    public void What_a_child_inherits_is_stored_at_once()
    {
        using var league = StartCareer();
        league.Athlete.name = "Quill Jr.";

        AssertStores(
            () => Engine.PlayWithChild(league.Basketball, league.Team, Data.GetPlayer(), Data.GetPostmanEngine(), legacyChild: null, newPosition: 4),
            "PREFS_MY_FRANCHISE",
            SportsContainer.PREFS_PLAYER,
            SportsContainer.PREFS_SEASON);

        Assert.Equal(("Quill III", 4), (league.Athlete.name, league.Athlete.Position));
    }
}
