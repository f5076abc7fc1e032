using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using Seat = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;

namespace Veyrand.Core.Tests.Realm;

/// <summary>What the law forbids is refused by whoever would do it, not only by the screen that asks for it.</summary>
public sealed class ObedienceTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private List<VeyrandNpc> Subjects => VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Kingdom.Id).FindAll(npc => !npc.IsPlayer);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(VeyrandKingdom.LawDuels.Allowed, true)]
    [InlineData(VeyrandKingdom.LawDuels.Forbidden, false)]
    [InlineData(VeyrandKingdom.LawDuels.MortalDuelsAllowed, true)]
    public void Nobody_fights_where_duels_are_forbidden(VeyrandKingdom.LawDuels law, bool isFought)
    {
        game.Kingdom.KingdomLawDuels = law;

        Assert.Equal(isFought, VeyrandZizedEngine.Instance.StartDuel(game.Player, Subjects[0], game.Kingdom));

        Assert.Equal(isFought ? 1 : 0, game.Player.StatsDuelsWon + Subjects[0].StatsDuelsWon);
    }

    [Theory]
    [InlineData(Seat.Economy, VeyrandKingdom.LawGenericChoices.Allowed, -60, AdvisorRefusal.None)]
    [InlineData(Seat.Economy, VeyrandKingdom.LawGenericChoices.Forbidden, 0, AdvisorRefusal.Law)]
    [InlineData(Seat.Intrigue, VeyrandKingdom.LawGenericChoices.Allowed, -59, AdvisorRefusal.None)]
    [InlineData(Seat.Intrigue, VeyrandKingdom.LawGenericChoices.Allowed, -60, AdvisorRefusal.KnowsTooMuch)]
    public void An_advisor_stays_where_the_law_or_his_knowledge_protects_him(
        Seat seat, VeyrandKingdom.LawGenericChoices law, int opinion, AdvisorRefusal refusal)
    {
        var (king, council) = (game.Player, game.Player.GetAdvisorsCouncil());
        game.Kingdom.KingdomLawReplacementAdvisor = law;
        Assert.True(council.SetNewAdvisor(game.Kingdom, king, Subjects[0], seat), "an empty seat is free");
        SmallRealm.SetOpinion(king, Subjects[0], opinion);

        Assert.Equal(refusal, council.GetReplacementRefusal(game.Kingdom, king, seat));
        Assert.Equal(refusal == AdvisorRefusal.None, council.SetNewAdvisor(game.Kingdom, king, Subjects[1], seat));

        Assert.Equal(Subjects[refusal == AdvisorRefusal.None ? 1 : 0], council.GetAdvisorForType(seat));
        Assert.True(council.SetNewAdvisor(game.Kingdom, king, null, seat), "a seat can always be emptied");
    }

    [Theory]
    [InlineData(VeyrandKingdom.InheritanceRule.DesignatedHeir, true)]
    [InlineData(VeyrandKingdom.InheritanceRule.SalicLaw, false)]
    public void A_king_names_his_heir_only_among_his_children_and_where_the_law_lets_him(VeyrandKingdom.InheritanceRule law, bool isNamed)
    {
        var men = Subjects.FindAll(npc => !npc.IsFemale());
        men.Take(2).ToList().ForEach(son => (son.FatherId, son.Age) = (game.Player.Id, 20));
        game.Kingdom.KingdomInheritanceRule = law;

        Assert.Equal(isNamed, game.Kingdom.DesignateHeir(game.Player, men[0]));
        var opinion = SmallRealm.GetOpinion(game.Player, men[0]);
        Assert.Equal(isNamed, game.Kingdom.DesignateHeir(game.Player, men[1]));

        Assert.False(game.Kingdom.DesignateHeir(game.Player, men[2]));
        Assert.Equal(isNamed ? men[1].Id : null, game.Kingdom.DesignatedHeirId);
        Assert.Equal(isNamed ? opinion - 25 : opinion, SmallRealm.GetOpinion(game.Player, men[0]));
    }

    [Fact]
    public void Lords_build_monuments_only_where_the_law_lets_them_and_one_at_a_time()
    {
        var monuments = VeyrandMonumentsEngine.Instance;
        var duke = Subjects.Find(npc => npc.GetHighestJob().Type == VeyrandNpcJob.JobType.Duke);
        (duke.Gold, game.Player.Gold) = (20_000, 20_000);
        game.Kingdom.GetLaws().LawAllowsMonumentsForAll = VeyrandKingdom.LawGenericChoices.Forbidden;

        Assert.False(Build(duke, 0));
        Assert.True(Build(game.Player, 0));
        game.Kingdom.GetLaws().LawAllowsMonumentsForAll = VeyrandKingdom.LawGenericChoices.Allowed;
        Assert.False(Build(duke, 1));
        Assert.Equal(20_000, duke.Gold);

        bool Build(VeyrandNpc builder, int county) => monuments.StartNewMonumentConstruction(
            builder, monuments.MonumentMetadatas.ListMonumentMetadatas[0], game.Kingdom, game.World.GetAllCountiesInKingdom(game.Kingdom.Id)[county], null);
    }
}
