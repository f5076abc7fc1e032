using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Characters;

public sealed class PromiseTests : IDisposable
{
    private readonly SmallRealm realm = new();

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData("groom", Trigger.Mariage)]
    [InlineData("bride", Trigger.Mariage)]
    [InlineData("father", Trigger.PromiseKept)]
    [InlineData("stranger", null)]
    public void A_promised_pair_lives_with_its_parents_until_the_wedding(string player, Trigger? news)
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.South));
        var (groom, bride) = (AddChild(king, 5, Npc.GENDER_MALE), AddChild(duke, 3, Npc.GENDER_FEMALE));
        (player switch { "groom" => groom, "bride" => bride, "father" => king, _ => realm.DukeOf(realm.North) }).IsPlayer = true;

        Assert.True(Characters.OrganizeMarriage(groom, bride, king, duke));
        while (bride.Age < VeyrandNpc.AgeForLove)
        {
            AssertIsAtHome(groom, king);
            AssertIsAtHome(bride, duke);
            Assert.Null(groom.GetWeddedSpouse());
            Assert.DoesNotContain(groom, Characters.GetAliveListDependants(bride, false));
            Assert.Contains(bride, Characters.GetAliveListDependants(duke, true));
            Assert.NotEqual("Queen", bride.GetTitle());
            Assert.DoesNotContain(news ?? Trigger.Mariage, realm.Raised);
            (groom.Age, bride.Age) = (groom.Age + 1, bride.Age + 1);
            Characters.WedOnBirthday(groom);
            Characters.WedOnBirthday(bride);
        }

        Assert.Same(bride, groom.GetWeddedSpouse());
        Assert.Equal(realm.North.Id, bride.CurrentKingdomId);
        Assert.Same(groom, Characters.GetNpcOverlord(bride));
        Assert.Equal(news != null, news != null && realm.Raised.Contains(news.Value));
        Assert.Equal(news == Trigger.PromiseKept, realm.Raised.Contains(Trigger.PromiseKept));
    }

    [Fact]
    public void Whoever_rules_by_the_day_of_the_wedding_keeps_the_land()
    {
        VeyrandGameEngine.Instance.GetSaveSettings().CanWomenRule = true;
        var (king, duchess) = (realm.KingOf(realm.North), realm.DukeOf(realm.South));
        (king.Age, duchess.Age, duchess.Gender) = (17, 17, Npc.GENDER_FEMALE);
        var lands = duchess.GetListRulingJobs().Count;
        Characters.OrganizeMarriage(king, duchess, null, null);
        (king.Age, duchess.Age) = (18, 18);

        Characters.WedOnBirthday(duchess);

        Assert.Same(king, duchess.GetWeddedSpouse());
        Assert.Equal((realm.South.Id, lands), (duchess.CurrentKingdomId, duchess.GetListRulingJobs().Count));
        Assert.Same(duchess, realm.DukeOf(realm.South));
    }

    [Fact]
    public void No_wedding_abroad_opens_the_players_prison()
    {
        var (jailor, groom) = (realm.KingOf(realm.North), realm.KingOf(realm.South));
        var bride = AddChild(realm.DukeOf(realm.North), 17, Npc.GENDER_FEMALE);
        (jailor.IsPlayer, groom.Age) = (true, 17);
        Characters.OrganizeMarriage(groom, bride, null, null);
        Assert.True(VeyrandPrisonEngine.Instance.ImprisonNpc(bride, jailor));
        (groom.Age, bride.Age) = (18, 18);

        Characters.WedOnBirthday(bride);

        Assert.Same(groom, bride.GetWeddedSpouse());
        Assert.Equal(jailor.CurrentKingdomId, bride.CurrentKingdomId);
    }

    [Fact]
    public void A_promised_child_of_an_older_game_comes_home_from_the_others_court()
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.South));
        king.Age = 4;
        var bride = AddChild(duke, 3, Npc.GENDER_FEMALE);
        var orphan = AddChild(realm.CountOf(realm.South), 9, Npc.GENDER_FEMALE);
        var squire = AddChild(realm.DukeOf(realm.North), 9, Npc.GENDER_MALE);
        orphan.FatherId = null;
        var (husband, wife) = (realm.DukeOf(realm.North), AddChild(realm.KingOf(realm.South), 30, Npc.GENDER_FEMALE));
        SendToCourt(bride, king);
        SendToCourt(orphan, squire);
        SendToCourt(wife, husband);
        realm.World.ArePromisedAtHome = false;

        for (var load = 0; load < 2; load++)
        {
            Characters.AnnulForbiddenBonds();

            AssertIsAtHome(bride, duke);
            Assert.Equal((realm.South.Id, JobType.Courtisan), (orphan.CurrentKingdomId, orphan.GetHighestJob().Type));
            Assert.Equal((king.Id, squire.Id), (bride.SpouseId, orphan.SpouseId));
            Assert.Equal((realm.North.Id, JobType.Duke), (wife.CurrentKingdomId, wife.GetHighestJob().Type));
            Assert.Equal(JobType.King, king.GetHighestRulingJob().Type);
        }
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void A_promised_child_whose_mother_has_married_abroad_stays_at_home_when_the_game_is_loaded(bool isOfToday, bool isPromisedToNeighbour)
    {
        var lord = realm.DukeOf(realm.South);
        var (sister, mother) = (AddChild(lord, 9, Npc.GENDER_FEMALE), AddChild(realm.DukeOf(realm.North), 35, Npc.GENDER_FEMALE));
        (sister.FatherId, sister.MotherId) = (null, mother.Id);
        var other = AddChild(isPromisedToNeighbour ? realm.KingOf(realm.South) : realm.KingOf(realm.North), 9, Npc.GENDER_MALE);
        Characters.OrganizeMarriage(other, sister, null, null);
        realm.World.ArePromisedAtHome = isOfToday;

        Characters.AnnulForbiddenBonds();

        Assert.Equal(realm.South.Id, sister.CurrentKingdomId);
        Assert.Same(lord, Characters.GetNpcOverlord(sister));
    }

    private static void AssertIsAtHome(VeyrandNpc child, VeyrandNpc parent)
    {
        Assert.Equal(parent.CurrentKingdomId, child.CurrentKingdomId);
        Assert.Same(parent, Characters.GetNpcOverlord(child));
        Assert.All(child.GetListJobs(), title => Assert.True(
            title.Type == JobType.Courtisan || parent.GetListJobs().Exists(land => land.ProvinceId == title.ProvinceId && land.CountyId == title.CountyId)));
    }

    /// <summary>As promised children were sent once.</summary>
    private void SendToCourt(VeyrandNpc child, VeyrandNpc head)
    {
        (child.SpouseId, head.SpouseId) = (head.Id, child.Id);
        child.ChangeCurrentKingdom(realm.World.GetKingdomById(head.CurrentKingdomId), true);
        child.ClearJobs(true);
        head.GetListRulingJobs().ForEach(title => child.StartJob(title.CopyForChild(true)));
        child.SetNewRuler(head.Id);
    }

    private VeyrandNpc AddChild(VeyrandNpc father, int age, int gender)
    {
        var child = realm.AddSon(father);
        (child.Age, child.Gender) = (age, gender);
        return child;
    }
}
