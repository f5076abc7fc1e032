using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;
using Authority = Veyrand.Core.Realm.VeyrandKingdom.RoyalAuthority;
using Tax = Veyrand.Core.Realm.VeyrandCounty.TaxLevels;

namespace Veyrand.Core.Tests.Characters;

public sealed class DayOfLifeTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(29, 2, 99)]
    [InlineData(45, 2, 98)]
    [InlineData(60, 2, 97)]
    [InlineData(65, 2, 96)]
    [InlineData(70, 2, 91)]
    [InlineData(75, 2, 81)]
    [InlineData(29, 10, 99)]
    [InlineData(29, 13, 96)]
    public void Every_birthday_costs_health_and_more_of_it_the_old_and_those_with_too_much_land(int age, int titles, int health)
    {
        var duke = realm.DukeOf(realm.North);
        (duke.Age, duke.DayOfBirth) = (age, 10);
        for (var i = duke.GetListRulingJobs().Count; i < titles; i++)
        {
            duke.StartJob(new VeyrandNpcJob { Type = VeyrandNpcJob.JobType.Count, KingdomId = realm.North.Id, ProvinceId = -i, IsRuling = true });
        }

        duke.AdvanceToNextDay(9, realm.North);
        duke.AdvanceToNextDay(365 + 10, realm.North);

        Assert.Equal((age + 1, health), (duke.Age, duke.Health));
    }

    [Theory]
    [InlineData(40)]
    [InlineData(364)]
    [InlineData(730)]
    public void A_child_is_a_year_old_a_year_after_its_birth(int dayOfBirth)
    {
        var (father, mother) = (realm.DukeOf(realm.North), realm.DukeOf(realm.South));
        (mother.Gender, realm.World.CurrenDayIndex) = (Npc.GENDER_FEMALE, dayOfBirth);
        mother.OnChildConceived(father);

        VeyrandCharacterEngine.Instance.DeliverChild(mother, realm.World);
        var child = Assert.Single(VeyrandCharacterEngine.Instance.GetListNpcChildren(mother));
        var ages = new List<int>();
        for (var day = dayOfBirth + 1; day <= dayOfBirth + 366; day++)
        {
            child.AdvanceToNextDay(day, realm.North);
            ages.Add(child.Age);
        }

        Assert.Equal([.. Enumerable.Repeat(0, 364), 1, 1], ages);
    }

    [Theory]
    [InlineData(30, Tax.Low, Authority.High, 50)]
    [InlineData(30, Tax.Medium, Authority.Low, 49)]
    [InlineData(30, Tax.High, Authority.High, 46)]
    [InlineData(31, Tax.High, Authority.High, 50)]
    public void Dukes_hold_high_taxes_against_their_king_each_month(int day, Tax tax, Authority authority, int opinion)
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
        (realm.North.KingdomTaxLevel, realm.North.Authority) = (tax, authority);
        SetOpinion(duke, king, 50);

        duke.AdvanceToNextDay(day, realm.North);

        Assert.Equal(opinion, GetOpinion(duke, king));
    }
}
