using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

/// <content>Dukes, plotters and priests.</content>
public sealed partial class LetterTests
{
    private static Letter[] OfCourt =>
    [
        new("a rising is told by its leader", Trigger.DukesGatheringWar, realm =>
        {
            var (king, rebel) = (realm.PlayKing(), AngerOneDukeOfFour(realm));
            VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(realm.World, realm.North, king);
            return new(rebel) { Words = "A duchy has risen" };
        }),
        new("a rising over taxes too", Trigger.DukesGatheringWarTaxes, realm =>
        {
            var (king, rebel) = (realm.PlayKing(), AngerOneDukeOfFour(realm));
            realm.North.UpdateKingdomSize(40);
            (king.Gold, realm.North.KingdomTaxLevel, realm.North.IsEmpire) = (1000, VeyrandCounty.TaxLevels.High, true);
            VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(realm.World, realm.North, king);
            return new(rebel);
        }),
        new("a poor king with fifteen titles hears of his titles", Trigger.DukesGatheringTooMuchGold, realm =>
        {
            var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
            SmallRealm.SetOpinion(king, duke, 30);
            GiveTitles(realm, king, 15);
            VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(realm.World, realm.North, king);
            return new(duke) { Words = "titles" };
        }),
        new("a king without dukes reads what he loses by his titles", Trigger.WayTooManyTitles, realm => new() { Sum = LoseByTitles(realm, isBroke: false) }),
        new("and of no sum when he earns nothing", Trigger.WayTooManyTitles, realm => new() { Sum = LoseByTitles(realm, isBroke: true) }),
        new("a friend is won behind the back of the plot's victim", Trigger.BanquetPlot, realm =>
        {
            var (king, victim, friend) = (realm.PlayKing(), realm.DukeOf(realm.North), realm.AddCourtier(realm.KingOf(realm.North)));
            Enumerable.Range(0, 5).ToList().ForEach(_ => realm.AddCourtier(king));
            VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(realm.World, king, victim, VeyrandPlot.PlotType.Assassinate, false, false);
            var goal = new VeyrandSuperActivityMetadata.VeyrandSuperActivityGoal
            {
                ListTriggerEvents = [Trigger.BanquetPlot],
                AllowsRegularActivityEvents = false,
                HasSecondTargetNpc = true,
                SecondTargetNpcQuerier = new() { RequiresTargetToBeSubject = true, RequiresAnybodyInKingdom = true },
                RequiresActivePlot = true,
            };
            var feast = VeyrandEventDirectorEngine.Instance.VeyrandActivityMetadatas.ListActivities.Find(activity => activity.IsSuperActivity);
            VeyrandEventDirectorEngine.Instance.StartActivityEventsChain(
                king, feast, realm.World, friend, superActivityBudget: new() { EventsCount = 1 }, superActivityGoal: goal);
            return new(friend, victim);
        }),
        new("a plot for the player's land is not told as murder", Trigger.PlotAgainstPlayerDiscovered, realm =>
        {
            var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
            king.AttributeIntrigue = 33;
            VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(realm.World, duke, king, VeyrandPlot.PlotType.ClaimTitle, false, false);
            VeyrandPlotEngine.Instance.PlayerTriesToDiscoverNewPlots(king);
            return new(duke) { Words = "your land" };
        }),
        new("the king's own priest complains of a duke's other faith", Trigger.DukeSpreadingOtherReligion, realm =>
        {
            var (religions, duke) = (VeyrandReligionEngine.Instance, realm.DukeOf(realm.North));
            religions.ReligionMetadatas = new() { ListReligions = religions.ReligionMetadatas.ListReligions, DukeSpreadingProbabilityOfEvent = 100 };
            realm.North.MainReligionId = "Catholic";
            duke.ConvertToReligion("Islam");
            duke.Gold = 10000;
            religions.NpcSpreadsReligionInKingdom(realm.North, duke, realm.PlayKing());
            return new(duke) { Words = religions.ReligionMetadatas.GetReligionById("Catholic").DukeJobNameText.GetText() };
        }),
        new("where the faith has no head, a letter without a name tells of the plot against a priest", Trigger.ReligiousPlotDetected, realm =>
        {
            var (religions, king) = (VeyrandReligionEngine.Instance, realm.PlayKing());
            religions.ReligionMetadatas = new() { ListReligions = religions.ReligionMetadatas.ListReligions, ProbabilityToDetectPlots = 101 };
            realm.North.MainReligionId = "Viking";
            var priest = realm.AddCourtier(king);
            king.GetAdvisorsCouncil().ReligiousAdvisorId = priest.Id;
            religions.OnPlotAgainstPriest(realm.World, king, priest);
            return new(priest) { Words = "no name under it" };
        }),
    ];

    /// <summary>The first duke hates his king, the three others stand by him.</summary>
    private static VeyrandNpc AngerOneDukeOfFour(SmallRealm realm)
    {
        var (king, rebel) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
        SmallRealm.SetOpinion(king, rebel, -75);
        for (var i = 0; i < 3; i++)
        {
            var duke = realm.AddCharacter(
                realm.North, "Loyal", king.Id, new VeyrandNpcJob { Type = JobType.Duke, KingdomId = realm.North.Id, ProvinceId = 2, IsRuling = true });
            SmallRealm.SetOpinion(king, duke, 45);
        }

        return rebel;
    }

    private static int? LoseByTitles(SmallRealm realm, bool isBroke)
    {
        var king = realm.PlayKing();
        realm.DukeOf(realm.North).ClearJobs(true);
        GiveTitles(realm, king, 12, people: isBroke ? 0 : 100);
        king.IsAtWar = isBroke;
        VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(realm.World, realm.North, king);
        var income = king.GetWeeklyIncome(realm.North);
        Assert.Equal(isBroke, income <= 0);
        return income > 0 ? income * 52 : null;
    }

    private static void GiveTitles(SmallRealm realm, VeyrandNpc king, int count, int people = 100)
    {
        var province = realm.World.GetProvincesInKingdom(realm.North)[0];
        for (var i = king.GetListRulingJobs().Count; i < count; i++)
        {
            var county = new VeyrandCounty { Population = people, PopulationOpinion = 80 };
            province.AddCounty(county);
            king.StartJob(new VeyrandNpcJob
            {
                Type = JobType.Count,
                KingdomId = realm.North.Id,
                ProvinceId = province.MapProvinceId,
                CountyId = county.Id,
                IsRuling = true,
            });
        }
    }
}
