/*
 * Checks on which days and in which game modes the basketball newsroom sends its pieces,
 * recognising them by the tags of the letters. Both tests go through Publish, which puts the
 * season on a given day, empties the inbox, lets the newsroom run once and returns the tags it
 * left. The league, the season configuration and the universities keep their state between those
 * runs.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Press;

public class NewsroomTests
{
    private static DataContainer Data => DataContainer.Instance;

    /// <summary>
    /// The arrays are the days expected among 0 to 79, and an empty one means the piece must not
    /// appear in that mode. The power rankings come on multiples of seven up to 77, but not on day
    /// 0.
    /// </summary>
    [Theory]
    [InlineData(BasePostmanEngine.POWER_RANKINGS_TAG, false, false, new[] { 7, 14, 21, 28, 35, 42, 49, 56, 63, 70, 77 })]
    [InlineData(BasePostmanEngine.POWER_RANKINGS_TAG, true, false, new int[0])]
    [InlineData(BasePostmanEngine.DRAFT_TAG, true, false, new[] { 22 })]
    [InlineData(BasePostmanEngine.PRODIGY_TAG, false, false, new[] { 10 })]
    [InlineData(BasePostmanEngine.PRODIGY_TAG, false, true, new int[0])]
    [InlineData(BasePostmanEngine.FANTASY_TAG, false, true, new[] { 9 })]
    [InlineData(BasePostmanEngine.FANTASY_TAG, true, true, new int[0])]
    public void EachPieceComesOnItsDaysAndInItsModes(string tag, bool isCollege, bool isMyPlayer, int[] days)
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var config = league.Season.GetSeasonConfig();
        config.SpecialSelectedGameMode = isCollege ? SpecialGameMode.College : SpecialGameMode.None;
        config.IsMyFranchisePlayerMode = isMyPlayer;

        // Publish runs as the comparison walks through the days, so the mode has to be set before
        // this line.
        Assert.Equal(days, Enumerable.Range(0, 80).Where(day => Publish(league, day).Contains(tag)));
    }

    [Fact]
    public void AUniversityAsksForItsBudgetUntilTheCoachHasLeftIt()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var universities = UniversityEngine.GetInstance();
        universities.CoachTakesOwnership(league.CoachTeam, universityId: 3, Data.GetPersonaEngine());
        Assert.Contains(BasePostmanEngine.UNIVERSITY_TAG, Publish(league, day: 10));

        universities.LeaveMyUniversity();

        // The same day as before, so only the departure can explain that the request is missing.
        Assert.DoesNotContain(BasePostmanEngine.UNIVERSITY_TAG, Publish(league, day: 10));
    }

    private static List<string> Publish(TestLeague league, int day)
    {
        // Offseason and preseason are switched off so that the newsroom sees a regular season day.
        var season = (BasketballSeason)league.Season;
        (season.isOffseason, season.isPreseason, season.currentDay) = (false, false, day);
        var inbox = Data.GetPostmanEngine();
        // Without this the tags of earlier days would be returned again. DeleteAllMessages would
        // not do, because it keeps the news.
        inbox.DeleteMessages(inbox.GetListAllMessages());
        BasketballNewsRoom.SendNewsMessages(
            Data.GetPlayer(), Data.LegacyGetGlobalPlayerProfile(), season, Data.GetPersonaEngine(), Data.GetArticleEngine(), inbox,
            Data.GetNeverendingEngine(), (BasketballTeam)league.CoachTeam);
        inbox.GetListAllMessages().ForEach(Proofreader.Check);
        return inbox.GetListAllMessages().ConvertAll(letter => letter.tag);
    }
}
