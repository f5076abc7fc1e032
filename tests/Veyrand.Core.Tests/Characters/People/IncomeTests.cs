using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Tax = Veyrand.Core.Realm.VeyrandCounty.TaxLevels;

namespace Veyrand.Core.Tests.Characters;

/// <summary>What a title brings each week to whoever holds no other land.</summary>
public sealed class IncomeTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(7, Tax.None, false, 7)]
    [InlineData(7, Tax.Low, false, 7)]
    [InlineData(7, Tax.Medium, false, 8)]
    [InlineData(7, Tax.High, false, 9)]
    [InlineData(7, Tax.Outrageous, false, 10)]
    [InlineData(30, Tax.Outrageous, false, 13)]
    [InlineData(1, Tax.Low, false, 3)]
    [InlineData(30, Tax.Low, true, 3)]
    public void A_king_lives_on_his_provinces_and_taxes_and_fortresses_cost_him_nothing(int provinces, Tax tax, bool isAtWar, int income)
    {
        var king = KeepOnly(realm.KingOf(realm.North), JobType.King);
        realm.North.UpdateKingdomSize(provinces);
        (realm.North.KingdomTaxLevel, realm.North.FortressesCount, king.IsAtWar) = (tax, 25, isAtWar);

        Assert.Equal(income, king.GetWeeklyIncome(realm.North));
    }

    [Theory]
    [InlineData(9, 120, false, 1, 0, 6)]
    [InlineData(9, 120, true, 1, 0, -15)]
    [InlineData(10, 120, true, 1, 0, -16)]
    [InlineData(9, 30, false, 1, 0, 9)]
    [InlineData(9, 30, false, 10, 0, -9)]
    [InlineData(9, 30, false, 15, 0, -18)]
    [InlineData(9, 30, false, 1, 15_000, 9)]
    [InlineData(9, 30, false, 1, 15_001, -9)]
    public void The_players_king_pays_for_his_army_and_for_having_too_much(
        int provinces, int soldiers, bool isAtWar, int titles, int gold, int income)
    {
        var king = KeepOnly(realm.PlayKing(), JobType.King, titles);
        king.GetPlayerArmy().GetUnitByType(VeyrandArmyUnit.UnitType.Infantry).Count = soldiers;
        realm.North.UpdateKingdomSize(provinces);
        (king.IsAtWar, king.Gold) = (isAtWar, gold);

        Assert.Equal(income, king.GetWeeklyIncome(realm.North));
    }

    [Theory]
    [InlineData(5, Tax.Low, false, 1, 5)]
    [InlineData(5, Tax.High, false, 1, 3)]
    [InlineData(2, Tax.Outrageous, false, 1, 1)]
    [InlineData(5, Tax.Low, true, 1, -2)]
    [InlineData(5, Tax.High, true, 1, -4)]
    [InlineData(5, Tax.Low, false, 10, 4)]
    [InlineData(5, Tax.Low, false, 15, 3)]
    public void A_duke_keeps_what_the_king_leaves_him_and_pays_in_war(int size, Tax tax, bool isAtWar, int titles, int income)
    {
        var duke = KeepOnly(realm.DukeOf(realm.North), JobType.Duke, titles);
        realm.World.GetProvinceById(duke.GetHighestJob().ProvinceId).Size = size;
        (realm.North.KingdomTaxLevel, duke.IsAtWar) = (tax, isAtWar);

        Assert.Equal(income, duke.GetWeeklyIncome(realm.North));
    }

    [Theory]
    [InlineData(Tax.None, false, 1, 0)]
    [InlineData(Tax.Low, false, 1, 9)]
    [InlineData(Tax.Medium, false, 1, 11)]
    [InlineData(Tax.High, false, 1, 12)]
    [InlineData(Tax.Medium, true, 1, 6)]
    [InlineData(Tax.Medium, false, 10, 5)]
    [InlineData(Tax.Medium, false, 15, 2)]
    public void A_count_lives_on_the_taxes_of_his_county_and_half_of_them_while_its_men_are_away(Tax tax, bool areMenAway, int titles, int income)
    {
        var count = KeepOnly(realm.CountOf(realm.North), JobType.Count, titles);
        var county = realm.World.GetCountyById(count.GetHighestJob().ProvinceId, count.GetHighestJob().CountyId);
        (county.TaxLevel, county.AreLeviesRaised, realm.North.KingdomTaxLevel) = (tax, areMenAway, Tax.High);

        Assert.Equal(income, count.GetWeeklyIncome(realm.North));
    }

    [Theory]
    [InlineData(7, 100, 103)]
    [InlineData(8, 100, 100)]
    [InlineData(7, -511, -508)]
    public void Pay_day_is_every_seventh(int day, int gold, int after)
    {
        var king = KeepOnly(realm.KingOf(realm.North), JobType.King);
        king.Gold = gold;

        king.AdvanceToNextDay(day, realm.North);

        Assert.Equal(after, king.Gold);
    }

    /// <summary>Leaves the lord this one title, and others of lands long lost to make up the number.</summary>
    private VeyrandNpc KeepOnly(VeyrandNpc lord, JobType type, int titles = 1)
    {
        foreach (var title in lord.GetListRulingJobs().FindAll(title => title.Type != type))
        {
            lord.RemoveJob(title);
        }

        for (var i = 1; i < titles; i++)
        {
            lord.StartJob(new VeyrandNpcJob { Type = JobType.Count, KingdomId = realm.North.Id, ProvinceId = -i, CountyId = "lost", IsRuling = true });
        }

        return lord;
    }
}
