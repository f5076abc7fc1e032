using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Realm;

public sealed class ClergyTests : IDisposable
{
    private readonly SmallRealm realm = new();
    private readonly VeyrandReligionMetadata faith;
    private readonly VeyrandNpc king;
    private readonly VeyrandNpc priest;

    public ClergyTests()
    {
        faith = Religions.ReligionMetadatas.GetReligionById("Catholic");
        Religions.ReligionMetadatas = new VeyrandReligionMetadatas { ListReligions = [faith], ProbabilityToDetectPlots = 101 };
        realm.North.MainReligionId = faith.Id;
        king = realm.PlayKing();
        priest = realm.AddCourtier(king);
        (priest.IsReligiousNpc, priest.Age) = (true, 44);
        king.ConvertToReligion(faith.Id);
        king.GetAdvisorsCouncil().ReligiousAdvisorId = priest.Id;
    }

    private static VeyrandReligionEngine Religions => VeyrandReligionEngine.Instance;

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData("Catholic", 100, true)]
    [InlineData("Catholic", 0, false)]
    [InlineData("Arianism", 100, false)]
    public void An_advisor_of_the_faith_may_become_its_head_and_leaves_council_and_court(string hisFaith, int chance, bool isChosen)
    {
        priest.ConvertToReligion(hisFaith);
        Religions.ReligionMetadatas.ProbabilityForAdvisorToBecomeReligiousLeader = chance;

        var leader = Religions.GetReligiousLeader(faith, canCreate: true, king);

        Assert.Equal(isChosen, (leader.FirstName, leader.Age) == (priest.FirstName, 44));
        Assert.Equal(isChosen, string.IsNullOrEmpty(king.GetAdvisorsCouncil().ReligiousAdvisorId));
        Assert.Equal(isChosen, !SmallRealm.Characters.GetNpcsOfAgeInKingdom(realm.North.Id).Contains(priest));
        Assert.Equal(isChosen, realm.Raised.Contains(Trigger.ReligiousAdvisorBecomesReligiousLeader));
        Assert.Same(leader, Religions.GetReligiousLeader(faith, canCreate: true, king));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_dead_head_of_the_faith_offers_a_crown(bool hasDied)
    {
        var leader = Religions.GetReligiousLeader(faith, canCreate: true, king);
        VeyrandGameEngine.Instance.TriggerEvent(Trigger.CoronationByReligiousLeader, new() { ["target"] = leader, ["{RELIGION}"] = faith }, 25);
        leader.IsDying = hasDied;

        Religions.OnDayPassed(realm.World, 1, 1);

        var offer = VeyrandGameEngine.Instance.ListTriggerEvents.Single(waiting => waiting.Trigger == Trigger.CoronationByReligiousLeader);
        Assert.Equal(!hasDied, offer.IsStillValid());
    }

    [Fact]
    public void Nobody_speaks_for_the_faith_after_his_death()
    {
        priest.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
        SmallRealm.Characters.MakeNpcDead(priest, realm.World.CurrenDayIndex);

        Assert.Null(king.GetAdvisorsCouncil().GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Religious));
    }

    [Theory]
    [InlineData(true, 101, true)]
    [InlineData(true, 0, false)]
    [InlineData(false, 101, false)]
    public void The_church_hears_a_week_later_of_a_plot_against_the_advisor_and_of_no_other(bool isAdvisor, int chance, bool isHeard)
    {
        var victim = isAdvisor ? priest : realm.AddCourtier(king);
        victim.IsReligiousNpc = true;
        victim.ConvertToReligion(faith.Id);
        (Religions.ReligionMetadatas.ProbabilityToDetectPlots, Religions.ReligionMetadatas.ProbabilityForAdvisorToBecomeReligiousLeader) = (chance, 100);

        VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(realm.World, king, victim, VeyrandPlot.PlotType.Assassinate, false, false);

        var warnings = VeyrandGameEngine.Instance.GetListSavedEvents().FindAll(waiting => waiting.EventType == Trigger.ReligiousPlotDetected);
        Assert.Equal(isHeard ? 1 : 0, warnings.Count);
        Assert.False(victim.IsDead);
        Assert.All(warnings, warning => Assert.InRange(warning.MinimumDayForEvent - realm.World.CurrenDayIndex, 7, 10));
    }
}
