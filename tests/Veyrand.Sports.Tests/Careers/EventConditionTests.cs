using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Careers.RandomEventCondition.ConditionType;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Careers;

public class EventConditionTests
{
    [Fact]
    public void Each_condition_turns_with_what_it_asks_of_the_league()
    {
        using var league = StartCareer();
        league.PlayDays(6);
        var (season, team, profile, athlete) = (league.Basketball, league.Team, Data.GetPlayer(), league.Athlete);
        var stats = season.getTeamStatsById(team.id);
        var trait = league.Driver.WillData.listWillTraitMetadatas.Find(candidate => !candidate.NeedsOtherPlayer);
        (stats.wins, stats.loses, stats.streak, athlete.popularity, team.PointsScored, team.TrainingPoints) = (3, 3, "W2", 5, 600, 0);
        team.AddRing("ring");

        // Each row fails before its change and holds after it; one without a change always holds. The rows build on each other.
        (RandomEventCondition.ConditionType Type, int Value, Action Change)[] rows =
        [
            (OVER_STAT_TEAM, 100, () => team.PointsScored = 606),
            (UNDER_STAT_TEAM, 100, () => team.PointsScored = 594),
            (MIN_DAY, 7, () => season.currentDay = 7),
            (MAX_DAY, 6, () => season.currentDay = 6),
            (SPRING_TRAINING, 0, () => season.isPreseason = true),
            (WINNING_STREAK, 3, () => stats.streak = "W3"),
            (LAST_GAME_LOSS, 0, () => stats.streak = "L11"),
            (LOSING_STREAK, 12, () => stats.streak = "L12"),
            (LAST_GAME_WIN, 0, () => stats.streak = "W1"),
            (PREVIOUS_EVENT, 0, () => profile.ListUniqueEvents.Add(trait.Id)),
            (PREVIOUS_CHOICE, 0, () => profile.ListSavedEventsData.Add(new RandomEventSavedData { ChoiceId = trait.Id })),
            (PERSONALITY, 77, () => athlete.personality = 77),
            (TRAIT, 0, () => WillEngine.GetInstance().AddTraitToPlayer(athlete, team, trait).GetAwaiter().GetResult()),
            (MORVEK_IS_HERE, 0, () => (profile.CurrentChapter, profile.LastSentPlotMessageId) = (9, 999)),
            (MIN_CUPS, 1, () => team.addAwardTitle(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION)),
            (WINNING_RECORD, 0, () => stats.wins = 4),
            (LOSING_RECORD, 0, () => stats.loses = 5),
            (SEASONS_COUNT, 2, profile.IncreaseSeasonsCount),
            (MIN_NUMER_SEASONS, 3, profile.IncreaseSeasonsCount),
            (TRAINING_POINTS, 50, () => team.TrainingPoints = 50),
            (FRANCHISE_POINTS, 9, () => Engine.LevelUpToAllStat(season, 9)),
            (PERSEPHONE_MIN_WINS, 1, () => profile.PersephoneWins = 1),
            (PERSEPHONE_MIN_LOSES, 1, () => profile.PersephoneLoses = 1),
            (SUPERSTAR, 0, () => PlayerGoalsEngine.GetInstance().DesignateAsFavoritePlayer(athlete)),
            (PLAYOFFS, 0, () => season.seasonType = Season.SEASON_TYPE_PLAYOFFS),
            (OVER_STAT_PLAYER, 5, () => athlete.popularity = 6),
            (UNDER_STAT_PLAYER, 6, () => athlete.popularity = 5),
            (FP_HAS_CAR, 0, () => Career.AcquireCar(Engine.MyPlayerMetadata.ListCars[0], athlete.name, Data.GetPersonaEngine())),
            (NO_CUP, 0, team.ListCollectedRings.Clear),
            (EXACT_STADIUM_LEVEL, 1, () => league.Stadium.Size = 1),
            (PANTHEON, 0, () => Data.LegacyGetGlobalPlayerProfile().HasUnlockedPantheonSave = true),
            (INJURY, 999, null),
            (TRAIT_TRIGGER, 999, null),
            (LEVEL, 999, null),
            (MY_PLAYER_STAT, 999, null),
        ];

        Assert.Equal(Enum.GetValues<RandomEventCondition.ConditionType>(), rows.Select(row => row.Type).Order());
        foreach (var (type, value, change) in rows)
        {
            var condition = new RandomEventCondition
            {
                Type = type,
                Value = value,
                StringValue = trait.Id,
                OverUnderStat = RandomEventCondition.OverUnderStatTypes.Popularity,
            };
            var scene = new RandomEvent { Text = "", RequiresAPlayer = true, ListConditions = [condition] };

            // Nothing is drawn in the playoffs, so there the question is put directly.
            bool Holds() => season.isInPlayoffs
                ? scene.CheckConditions(profile, season, team, stats, 0, 0, league.Stadium, Data.GetNeverendingEngine())
                : Draw(league, scene) != null;

            Assert.Equal((type, change == null), (type, Holds()));
            change?.Invoke();
            Assert.Equal((type, true), (type, Holds()));
        }
    }

    [Theory]
    [InlineData(LEVEL, 2)]
    [InlineData(FRANCHISE_POINTS, 900)]
    [InlineData(MY_PLAYER_STAT, 44)]
    [InlineData(LOSING_STREAK, 4)]
    [InlineData(WINNING_STREAK, 0)]
    public void The_athlete_s_own_events_read_his_career(RandomEventCondition.ConditionType type, int highest)
    {
        var career = new MyFranchisePlayer { SponsorLevel = 2, FranchisePoints = 900, ReboundsRating = 44 };
        bool Holds(int value) => MyPlayerEngine.CheckRandomEventCondition(
            new PlayerProfile(), null, null, career, new RandomEventCondition { Type = type, Value = value }, new SportsTeamStats("team") { streak = "L4" });

        Assert.Equal((true, false), (Holds(highest), Holds(highest + 1)));
    }

    [Fact]
    public void The_first_event_comes_on_day_five_and_a_unique_one_only_once()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        var scene = new RandomEvent { Text = "A day", IsUnique = true, ListChoices = [new() { Text = "Yes", Consequence = "Done" }] };
        var days = Enumerable.Range(0, 8).Where(day =>
        {
            league.Season.currentDay = day;
            return Draw(league, scene, probability: 0) != null;
        });
        Assert.Equal([5], days.ToList());

        AssertStores(() => league.Answer(Draw(league, scene), null), SportsContainer.PREFS_SEASON, SportsContainer.PREFS_PLAYER);

        Assert.Null(Draw(league, scene));
    }

    private static RandomEvent Draw(TestLeague league, RandomEvent scene, int probability = 100) =>
        new RandomEvents { ListEvents = [scene] }.GetRandomEvent(
            Data.GetPlayer(), league.Season, league.CoachTeam, league.Stadium, WillEngine.GetInstance(), probability);
}
