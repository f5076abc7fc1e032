using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Press;

public class RivalStoryTests
{
    private static DataContainer Data => DataContainer.Instance;

    private static BaseNeverendingEngine Story => (BaseNeverendingEngine)Data.GetNeverendingEngine();

    private static PlayerProfile Profile => Data.GetPlayer();

    private static IPostmanEngine Inbox => Data.GetPostmanEngine();

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void TheStoryGoesThroughAllItsChapters(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var (team, rival) = MakeRivals(league);
        var rosterSize = rival.GetListAllPlayers().Count;

        PlayChapter(1);
        PlayChapter(2, hasWonCup: true);
        team.addAwardTitle(SportsTeam.AWARD_SECOND_TITLE);
        PlayChapter(3, hasWonCup: true);
        team.addAwardTitle(SportsTeam.AWARD_THIRD_TITLE);
        PlayChapter(4, hasWonCup: true);
        Assert.Equal(5, Profile.CurrentChapter);
        PassDays(13);
        Assert.Equal((6, BaseNeverendingEngine.MORVEK_NAME, rosterSize + 1), (Profile.CurrentChapter, rival.coachName, rival.GetListAllPlayers().Count));
        Assert.True(rival.teamMoney >= team.teamMoney);
        PlayChapter(6);
        PlayRivalryGames(60, hasWon: false);
        Assert.True(Profile.morvekLevel > 5 && rival.GetListAllPlayers().Count > rosterSize + 1 && Profile.listReceivedMorvekMessages.Count > 0);
        Assert.Distinct(rival.GetListAllPlayers().Select(player => player.id));
        PlayRivalryGames(Story.neverendingData.PersephoneMinRivalWinsToStart, hasWon: true);
        PlayChapter(7);
        PlayRivalryGames(1, hasWon: true);
        PlayChapter(7);
        PlayChapter(8);

        Profile.AcceptsToPlayPersephoneChapter();
        Proofreader.Check(Story.GetPersephoneFirstDialog(team));
        PlayChallenge(wins: 5);
        Assert.True(Story.HasLostPersephoneChapter(Profile));
        Story.RetryPersephoneChapter(Profile);
        var points = team.TrainingPoints;
        PlayChallenge(wins: 6);

        Assert.Equal((9, points + Story.neverendingData.PersephoneTrainingPointsReward), (Profile.CurrentChapter, team.TrainingPoints));
        Assert.True(Story.UpgradeMorvek(Profile, team, rival, league.Season.GetAllTeams(), Inbox));
        Assert.False(Story.UpgradeMorvek(Profile, team, rival, league.Season.GetAllTeams(), Inbox));
        Assert.All(Inbox.GetListAllMessages(), Proofreader.Check);
        var subjects = Inbox.GetListAllMessages().ConvertAll(letter => letter.subject);
        Assert.All(
            Story.neverendingData.listHiddenPlotMessages.Concat(Story.neverendingData.listRivalMessages), letter => Assert.Contains(letter.subject, subjects));

        void PassDays(int lastDay)
        {
            for (var day = 0; day <= lastDay; day++)
            {
                PassDay(league, rival, day);
            }
        }

        void PlayChapter(int chapter, bool hasWonCup = false)
        {
            Assert.Equal(chapter, Profile.CurrentChapter);
            PassDays(15);
            Story.OnSeasonFinished(Profile, team, rival, hasWonCup, Inbox, isRivalryEnabled: true);
        }

        void PlayRivalryGames(int count, bool hasWon)
        {
            for (var game = 0; game < count; game++)
            {
                team.hasPlayedAgainstRival(hasPlayed: true, hasWon);
                PassDay(league, rival, day: 100);
            }
        }

        void PlayChallenge(int wins)
        {
            league.Season.currentDay = 11;
            for (var game = 0; game < BaseNeverendingEngine.PERSEPHONE_GAMES; game++)
            {
                var summons = Enumerable.Range(0, 500)
                    .Select(_ => Story.GetRandomEvent(Profile, league.Season, team, WillEngine.GetInstance()))
                    .First(drawn => drawn != null);
                Assert.Contains(summons.ListChoices[0].ListRewards, reward => reward.RewardValueType == RandomEventReward.RewardType.PERSEPHONE_CHALLENGE);
                Story.OnPersephoneGameEnded(Profile, team, game < wins, Inbox);
            }
        }
    }

    [Theory]
    [InlineData(DataContainer.GameType.Basketball, true, SpecialGameMode.None)]
    [InlineData(DataContainer.GameType.Baseball, true, SpecialGameMode.None)]
    [InlineData(DataContainer.GameType.Basketball, false, SpecialGameMode.College)]
    public void ALeagueAndTheRivalsNewStarsAreOfOneKind(DataContainer.GameType sport, bool isWomenLeague, SpecialGameMode mode)
    {
        using var league = TestLeague.Start(sport, config: new SeasonConfig { IsWomenLeague = isWomenLeague, SpecialSelectedGameMode = mode });
        var (team, rival) = MakeRivals(league);
        var rosterSize = rival.GetListAllPlayers().Count;
        Profile.StartNewChapter(5);
        PassDay(league, rival, day: 13);
        Story.UpgradeMorvek(Profile, team, rival, league.Season.GetAllTeams(), Inbox);

        Assert.True(rival.GetListAllPlayers().Count > rosterSize);
        SportsTeam freeAgents = league.Season is BaseballSeason baseball ? baseball.getFreeAgentsTeam() : league.Basketball.GetFreeAgentsTeam();
        var players = league.Season.GetAllTeams().Append(freeAgents).SelectMany(club => club.GetListAllPlayers());
        Assert.All(players, player => Assert.Equal(isWomenLeague, player.IsFemale()));
        Assert.All(players, player => Assert.True(mode != SpecialGameMode.College || player.age < BasketballPlayer.COLLEGE_MAX_AGE, player.name));
    }

    [Fact]
    public void ARivalryGameCountsOnceThoughTheClubPlaysNoOtherAfterIt()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var (team, rival) = MakeRivals(league);
        Profile.StartNewChapter(7);
        team.hasPlayedAgainstRival(hasPlayed: true, hasWon: false);

        PassDay(league, rival, day: 90);
        PassDay(league, rival, day: 91);

        Assert.Equal(1, Profile.morvekXp);
    }

    private static (SportsTeam Team, SportsTeam Rival) MakeRivals(TestLeague league)
    {
        var rival = league.Season.GetAllTeams().First(team => team != league.CoachTeam);
        Story.createNewRival(Profile, league.CoachTeam, rival, Inbox);
        return (league.CoachTeam, rival);
    }

    private static void PassDay(TestLeague league, SportsTeam rival, int day) =>
        Story.onSeasonDayPassed(Profile, league.CoachTeam, rival, day, isPlayoffs: false, league.Season.GetSeasonConfig(), Data.GetPersonaEngine(), Inbox);
}
