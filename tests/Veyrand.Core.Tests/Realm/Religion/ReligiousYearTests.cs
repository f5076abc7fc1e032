using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;
using Decision = Veyrand.Core.Realm.VeyrandReligionEngine.ReligionDecisionType;

namespace Veyrand.Core.Tests.Realm;

public sealed class ReligiousYearTests
{
    private static VeyrandReligionEngine Religions => VeyrandReligionEngine.Instance;

    /// <summary>Three kingdoms of four Catholic provinces; only the preaching differs.</summary>
    [Theory]
    [InlineData(Decision.SPREAD, true, new[] { 2, 2, 2, 2 })]
    [InlineData(Decision.SPREAD_FOCUS, true, new[] { 0, 0, 6, 6 })]
    [InlineData(Decision.FOREIGN, false, new[] { 2, 2, 2, 2 })]
    [InlineData(Decision.FOREIGN_FOCUS, false, new[] { 0, 0, 6, 6 })]
    public void Priests_preach_where_the_king_sends_them_and_strangers_upset_the_people(Decision decision, bool isAtHome, int[] gains)
    {
        using var game = TestGame.Start();
        var abroad = game.World.ListKingdoms.Find(kingdom => kingdom != game.Kingdom);
        abroad.MainReligionId = "Arianism";
        var (home, foreign) = (GetBelievers(game.Kingdom), GetBelievers(abroad));
        var opinion = GetOpinion();

        Religions.OnReligionDecisionTaken(game.Player, decision, abroad);

        int[] none = [0, 0, 0, 0];
        Assert.Equal(isAtHome ? gains : none, GetBelievers(game.Kingdom).Zip(home, (now, before) => now - before).Order());
        Assert.Equal(isAtHome ? none : gains, GetBelievers(abroad).Zip(foreign, (now, before) => now - before).Order());
        Assert.Equal(isAtHome, opinion == GetOpinion());

        int GetOpinion() => game.World.GetAllCountiesInKingdom(abroad.Id).Sum(county => county.PopulationOpinion);

        List<int> GetBelievers(VeyrandKingdom kingdom) => game.World.GetProvincesInKingdom(kingdom)
            .ConvertAll(province => Religions.GetReligionDataForProvince(province.Id).GetShareByReligionId("Catholic").AdoptionPoints);
    }

    [Fact]
    public void The_province_that_the_letter_names_hears_the_priests()
    {
        using var game = TestGame.Start();

        Assert.All(game.World.GetProvincesInKingdom(game.Kingdom), province =>
        {
            var share = Religions.GetReligionDataForProvince(province.Id).GetShareByReligionId("Catholic");
            share.AdoptionPoints = 10;
            Religions.OnReligionDecisionTaken(game.Player, Decision.SPREAD_FOCUS, null, province);
            Assert.Equal(16, share.AdoptionPoints);
        });
    }

    [Theory]
    [InlineData(49, 47, 1)]
    [InlineData(50, 52, 3)]
    [InlineData(99, 100, 3)]
    public void A_faith_that_half_the_people_share_grows_and_pays_its_king(int believers, int nextYear, int sacredPoints)
    {
        using var realm = new SmallRealm();
        var king = realm.KingOf(realm.North);
        var faith = Religions.ReligionMetadatas.GetReligionById("Catholic");
        Religions.ReligionMetadatas = new VeyrandReligionMetadatas { ListReligions = [faith], SacredPointsPerOccupiedLevel = 1 };
        realm.North.MainReligionId = faith.Id;
        var provinces = realm.World.GetProvincesInKingdom(realm.North)
            .ConvertAll(province => Religions.GetReligionDataForProvince(province.Id, true, faith).GetShareByReligionId(faith.Id));
        provinces.ForEach(share => share.AdoptionPoints = believers);
        king.IsPlayer = true;

        Religions.OnDayPassed(realm.World, 180, 180);

        Assert.All(provinces, share => Assert.Equal(nextYear, share.AdoptionPoints));
        Assert.Equal(sacredPoints, king.SacredPoints);
    }

    [Fact]
    public void Lords_without_a_faith_come_to_that_of_the_realm_and_heretics_keep_theirs()
    {
        using var realm = new SmallRealm();
        var faith = Religions.ReligionMetadatas.GetReligionById("Catholic");
        Religions.ReligionMetadatas = new VeyrandReligionMetadatas { ListReligions = [faith], ProbabilityForNobleToConvert = 100 };
        realm.North.MainReligionId = faith.Id;
        realm.PlayKing().ConvertToReligion(faith.Id);
        realm.DukeOf(realm.North).ConvertToReligion("Arianism");

        for (var year = 0; year < 5; year++)
        {
            Religions.OnDayPassed(realm.World, 180, 180);
        }

        Assert.Equal("Arianism", realm.DukeOf(realm.North).CurrentReligionId);
        Assert.Equal(faith.Id, realm.CountOf(realm.North).CurrentReligionId);
    }
}
