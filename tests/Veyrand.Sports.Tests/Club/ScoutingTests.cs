using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Club.ClubOffice;
using Accuracy = Veyrand.Sports.Club.ScoutingReport.ScoutingReportAccuracy;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.Sports.Tests.Club;

public class ScoutingTests
{
    private static ScoutingEngine Scouting => ScoutingEngine.GetInstance();

    [Fact]
    public async Task AThousandReportsStayInTheBandOfTheirAccuracy()
    {
        using var league = TestLeague.Start(GameType.Baseball);
        await Scouting.GenerateListScouts();
        while (Scouting.GetListScoutingReports().Count < 1000)
        {
            await Scouting.GenerateScoutingDay(league.CoachTeam, Inbox);
            foreach (var scout in Scouting.GetListScouts().FindAll(scout => scout.IsWaitingADecision))
            {
                await Scouting.SetScoutingDecision(scout, (Accuracy)(scout.ScoutedPlayers % 3));
            }
        }

        RestartClub();
        var prospects = Scouting.GetListAllProspects().ToDictionary(prospect => prospect.id);
        foreach (var (accuracy, band) in new[] { (Accuracy.LOW, 0.5), (Accuracy.MEDIUM, 0.25), (Accuracy.HIGH, 0.1) })
        {
            var reports = Scouting.GetListScoutingReports().FindAll(report => report.AccuracyLevel == accuracy);
            Assert.InRange(reports.Count, 320, 345);
            Assert.All(reports, report =>
            {
                var truth = ScoutingEngine.GetDraftRating(prospects[report.PlayerId]);
                var spread = Math.Abs(truth) * band + 1;
                Assert.InRange(report.Rating, Math.Min(80, truth - spread), Math.Min(80, truth + spread));
                AssertFinished(report.ReportText);
            });
        }

        await Scouting.CloseScoutingSeason(Scouting.GetListScouts()[0]);
        RestartClub();
        Assert.Empty(Scouting.GetListAllProspects());
        Assert.False(Scouting.IsAnyScoutBusy());
        Assert.True(Scouting.GetListScouts()[0].CanLevelUp(Scouting.ScoutingMetadata));
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void AScoutCanBeHiredInTheFirstYearAndIsReplacedAtItsEnd(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var staff = Scouting.GetDraftScouts();
        Assert.InRange(staff.ListAvailableScouts.Count, 7, 8);
        Array.ForEach(Enum.GetValues<DraftScouts.ScoutType>(), job => staff.SetScoutAtJob(staff.ListAvailableScouts[0], job));
        DraftScout[] hired = [staff.LeaderScout, staff.PitchingScout, staff.BattingScout];
        Array.ForEach(hired, scout => scout.Age = 40);

        league.PlaySeason();
        league.Step();

        Assert.Equal(8, Scouting.GetDraftScouts().ListAvailableScouts.Count);
        Assert.All(hired, scout => Assert.Equal(41, scout.Age));
        Assert.Equal([DraftScout.TITLE_SCOUT_YEAR], hired.SelectMany(scout => scout.ListTitles));
    }

    [Fact]
    public void DraftScoutsAreHiredReportGetTheirVerdictAndRetire()
    {
        using var league = TestLeague.Start(GameType.Basketball);
        var staff = Scouting.GetDraftScouts();
        Array.ForEach(Enum.GetValues<DraftScouts.ScoutType>(), job => staff.SetScoutAtJob(staff.ListAvailableScouts[0], job));
        staff.BattingScout.Age = 120;
        Scouting.SaveDraftScouts();
        RestartClub();
        league.PlayDays(25);

        var draftClass = Data.GetDraftClass<BasketballDraftClass>();
        var prospects = draftClass.ListPlayers.FindAll(player => !draftClass.IsRevealed(player));
        prospects.ForEach(player => draftClass.ForceRevealPlayer(league.CoachTeam, player, Inbox));
        staff = Scouting.GetDraftScouts();
        Assert.All(prospects, player =>
        {
            var (report, scout) = (draftClass.GetProspectScoutingReport(player), player.Position <= 1 ? staff.PitchingScout : staff.BattingScout);
            Assert.Equal(scout.Id, report.ScoutId);
            var description = Scouting.GetScoutingReportDescription(Data.StringProvider, league.CoachTeam, player, report.Rating, report);
            Assert.Contains(scout.Name, description);
            AssertFinished(description);
        });
        Assert.Equal(staff.LeaderScout.ScoutedPlayers, staff.PitchingScout.ScoutedPlayers + staff.BattingScout.ScoutedPlayers);

        List<PostmanMessage> letters = [];
        while (!league.Season.hasDraftedPlayers)
        {
            letters = LettersOf(league.Step);
        }

        Assert.Contains(letters, letter => (letter.sender + letter.body).Contains(staff.LeaderScout.GetCompleteName()));
        AssertFinished(Assert.Single(LettersOf(() => Scouting.AddScoutOfYearTitle(league.CoachTeam, Inbox))).body);
        league.PlaySeason();
        league.Step();
        RestartClub();
        Assert.Null(Scouting.GetDraftScouts().BattingScout);
        Assert.Equal(8, Scouting.GetDraftScouts().ListAvailableScouts.Count);
    }

    [Fact]
    public void ARetiredStarBringsHisTitlesAndEveryBiographyIsFinished()
    {
        using var league = TestLeague.Start(GameType.Basketball);
        var metadata = Scouting.ScoutingMetadata;
        metadata.ProbabilityForRetiredToScout = 100;
        var star = league.CoachTeam.GetListAllPlayers()[0];
        star.playerLevel = SportsPlayer.PLAYER_LEVEL_ALL_STAR;
        star.addTitle(BasketballPlayer.TITLE_MVP);
        Assert.True(Scouting.OnPlayerRetires(star, ["Whitlow"]));
        var scout = Scouting.GetDraftScouts().ListAvailableScouts[^1];
        Assert.Equal([DraftScout.TITLE_ALL_STAR, DraftScout.TITLE_MVP], scout.ListTitles);

        Assert.All(metadata.ListScoutBios.Concat(metadata.ListRetiredPlayerScoutBios), bio => AssertFinished(Scouting.GenerateScoutBio(scout, bio, "Owl")));
        var coaches = MinorTeam.GenerateCoachPool(metadata.ListCoachBios.Count + 1);
        Assert.All(coaches, coach => AssertFinished(coach.Bio));
    }
}
