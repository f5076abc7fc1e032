using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Platform;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using Clause = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause;

namespace Veyrand.Core.Tests.War;

public sealed class DiplomacyTests : IDisposable
{
    private readonly SmallRealm realm = new();

    private static VeyrandDiplomazuRevoru Diplomacy => VeyrandDiplomazuRevoru.Instance;

    public void Dispose() => realm.Dispose();

    [Fact]
    public void A_hated_king_has_to_fight_his_dukes_at_the_end_of_the_year()
    {
        var king = realm.KingOf(realm.North);
        var duke = realm.DukeOf(realm.North);
        SmallRealm.Characters.GetRelationshipBetweenNpcs(king, duke, true).RelationshipLevel = -40;

        Diplomacy.OrganizeDukeAnnualGathering(realm.World, realm.North, king);

        var war = Assert.Single(SmallRealm.Wars.ExportListWars());
        Assert.Equal((duke.Id, king.Id, VeyrandNpcJob.JobType.King), (war.OriginAttackerId, war.OriginTargetId, war.TargetJob.Type));
        Assert.Null(VeyrandPlotEngine.Instance.GetPlotTargettingNpc(king));
    }

    [Fact]
    public void Treaties_pay_each_year_and_a_war_tears_them_up_at_the_price_of_a_bad_name()
    {
        var payer = realm.KingOf(realm.South);
        var receiver = realm.KingOf(realm.North);
        payer.Gold = 100;
        Diplomacy.CreateTreatyBetweenKingdoms(
            realm.North,
            realm.South,
            [new Clause(Clause.ClauseType.DefensivePact, realm.North.Id), new Clause(Clause.ClauseType.AnnualPaymentToOtherKingdom, realm.South.Id, 60)],
            3);
        Diplomacy.AddTradeAgreementsBetweenKingdoms(realm.South, realm.North);
        Diplomacy.OnDayPassed(realm.World, 363, 363);

        Assert.Equal((40, 60), (payer.Gold, receiver.Gold));
        Assert.Contains(payer, Diplomacy.GetListAlliesForNpc(realm.DukeOf(realm.North), true, true));
        Assert.DoesNotContain(payer, Diplomacy.GetListAlliesForNpc(realm.DukeOf(realm.North), false, true));

        var target = realm.DukeOf(realm.South);
        SmallRealm.Wars.StartWarBetweenNpcs(receiver, target, target.GetHighestJob(), null, null, VeyrandWar.WarType.Conquest);

        Assert.Empty(Diplomacy.GetListTreatiesForKingdom(realm.North.Id));
        Assert.Equal(80, realm.North.InfamyScore);
    }

    [Theory]
    [InlineData(Clause.ClauseType.AnnualPaymentToOtherKingdom)]
    [InlineData(Clause.ClauseType.LumpSumGoldAtEndOfTreaty)]
    public void When_both_kings_have_promised_gold_both_pay(Clause.ClauseType type)
    {
        var (north, south) = (realm.KingOf(realm.North), realm.KingOf(realm.South));
        north.Gold = south.Gold = 100;
        Diplomacy.CreateTreatyBetweenKingdoms(realm.North, realm.South, [new Clause(type, realm.South.Id, 1), new Clause(type, realm.North.Id, 60)], 1);
        realm.World.CurrenDayIndex += 365;

        VeyrandDiplomacyTreatyEngine.ManageTreaties(Diplomacy.GetDiplomacyData(), realm.World, null);

        Assert.Equal((41, 159), (north.Gold, south.Gold));
    }

    [Theory]
    [InlineData(Clause.ClauseType.PayGoldToOtherKingdom, true, 400, 0)]
    [InlineData(Clause.ClauseType.LumpSumGoldAtEndOfTreaty, true, 0, 400)]
    [InlineData(Clause.ClauseType.AnnualPaymentToOtherKingdom, true, 0, 0)]
    [InlineData(Clause.ClauseType.LumpSumGoldAtEndOfTreaty, false, 0, -400)]
    [InlineData(Clause.ClauseType.AnnualPaymentToOtherKingdom, false, 0, -400)]
    public void Whoever_ends_a_treaty_early_keeps_his_promises_and_gets_no_other_gold_before_its_day(
        Clause.ClauseType type, bool isPaidByOther, int paidAtOnce, int paidInTheEnd)
    {
        var (north, south) = (realm.PlayKing(), realm.KingOf(realm.South));
        (north.Gold, south.Gold) = (1000, 1000);
        var payer = isPaidByOther ? realm.South : realm.North;
        Diplomacy.CreateTreatyBetweenKingdoms(
            realm.North,
            realm.South,
            [new(Clause.ClauseType.TradeAgreement, realm.North.Id), new(Clause.ClauseType.Alliance, realm.North.Id), new(type, payer.Id, 400)],
            1);

        Diplomacy.CancelTradeAgreementBetweenKingdom(north, realm.North, realm.South);

        Assert.Equal(1000 + paidAtOnce, north.Gold);
        Assert.Null(Diplomacy.GetTradeAgreementBetweenKingdom(realm.North.Id, realm.South.Id));
        Assert.False(Diplomacy.IsThereWarTreatyBetweenKingdoms(realm.North.Id, realm.South.Id));
        Assert.Equal(isPaidByOther ? 365 : null, Diplomacy.GetDayPurseOpens(realm.South.Id, realm.North.Id));

        realm.World.CurrenDayIndex += 365;
        Assert.Null(Diplomacy.GetDayPurseOpens(realm.South.Id, realm.North.Id));
        VeyrandDiplomacyTreatyEngine.ManageTreaties(Diplomacy.GetDiplomacyData(), realm.World, north);
        Assert.Equal(1000 + paidAtOnce + paidInTheEnd, north.Gold);
        Assert.Empty(Diplomacy.GetListTreatiesForKingdom(realm.North.Id));
    }

    [Theory]
    [InlineData(true, -1940, 2000)]
    [InlineData(false, -512, 572)]
    public void The_player_pays_in_full_and_a_king_without_credit_no_more_than_he_can(bool isPlayer, int payersGold, int receiversGold)
    {
        var (payer, receiver) = (realm.KingOf(realm.North), realm.KingOf(realm.South));
        (payer.IsPlayer, payer.Gold, receiver.Gold) = (isPlayer, 60, 0);

        Diplomacy.CreateTreatyBetweenKingdoms(realm.North, realm.South, [new Clause(Clause.ClauseType.PayGoldToOtherKingdom, realm.North.Id, 2000)], 3);

        Assert.Equal((payersGold, receiversGold), (payer.Gold, receiver.Gold));
    }

    [Theory]
    [InlineData(0, 3)]
    [InlineData(362, 3)]
    [InlineData(364, 1)]
    public void The_yearly_gold_comes_on_the_days_that_were_foretold(int firstDay, int years)
    {
        var (world, payer, receiver) = (realm.World, realm.KingOf(realm.South), realm.KingOf(realm.North));
        world.CurrenDayIndex = firstDay;
        var treaty = Diplomacy.CreateTreatyBetweenKingdoms(
            realm.North, realm.South, [new Clause(Clause.ClauseType.AnnualPaymentToOtherKingdom, realm.South.Id, 60)], years);
        var payments = 0;
        for (var next = VeyrandDiplomacyTreatyEngine.GetNextPaymentDay(world, treaty); world.CurrenDayIndex < firstDay + (366 * years) + 14;)
        {
            world.CurrenDayIndex++;
            (payer.Gold, receiver.Gold) = (100, 0);
            Diplomacy.OnDayPassed(world, world.CurrenDayIndex, world.GetDayOfYear(world.CurrenDayIndex));
            Assert.Equal(world.CurrenDayIndex == next, receiver.Gold == 60);
            if (receiver.Gold == 60)
            {
                payments++;
                next = VeyrandDiplomacyTreatyEngine.GetNextPaymentDay(world, treaty);
            }
        }

        Assert.Equal(years, payments);
    }

    [Theory]
    [InlineData(363, 20, 18)]
    [InlineData(363, 1, 0)]
    [InlineData(364, 20, 20)]
    public void A_bad_name_fades_a_little_at_the_end_of_each_year(int day, int infamy, int after)
    {
        realm.South.InfamyScore = infamy;
        Diplomacy.OnDayPassed(realm.World, day, day);
        Assert.Equal(after, realm.South.InfamyScore);
    }

    [Theory]
    [InlineData(Clause.ClauseType.PayGoldToOtherKingdom, true, 12)]
    [InlineData(Clause.ClauseType.PayGoldToOtherKingdom, false, -20)]
    [InlineData(Clause.ClauseType.AnnualPaymentToOtherKingdom, true, 28)]
    [InlineData(Clause.ClauseType.AnnualPaymentToOtherKingdom, false, -60)]
    [InlineData(Clause.ClauseType.GuaranteeIndependence, true, 217)]
    [InlineData(Clause.ClauseType.GuaranteeIndependence, false, -1000)]
    [InlineData(Clause.ClauseType.TradeAgreement, true, 10)]
    public void A_kingdom_weighs_what_it_gains_against_what_it_gives(Clause.ClauseType type, bool isProposerGiving, int score)
    {
        realm.North.UpdateKingdomSize(30);
        realm.South.UpdateKingdomSize(10);
        var clause = new Clause(type, isProposerGiving ? realm.North.Id : realm.South.Id, 100);

        var answer = VeyrandDiplomacyTreatyEngine.GetTreatyScore(TranslationService.Instance, [clause], realm.North, realm.South, realm.North.Id, 3, null);

        Assert.Equal(score, answer.Item1);
    }

    [Theory]
    [InlineData(Clause.ClauseType.TradeAgreement, false)]
    [InlineData(Clause.ClauseType.Alliance, true)]
    public void Strange_customs_are_no_hindrance_to_trade_alone(Clause.ClauseType type, bool isHindrance)
    {
        var scores = new[] { realm.North.Culture, VeyrandNpc.Culture.Viking }.Select(culture =>
        {
            realm.South.Culture = culture;
            return VeyrandDiplomacyTreatyEngine.GetTreatyScore(
                TranslationService.Instance, [new Clause(type, realm.North.Id, 0)], realm.North, realm.South, realm.North.Id, 3, null).Item1;
        }).ToList();

        Assert.Equal(isHindrance, scores[1] < scores[0]);
    }

    [Theory]
    [InlineData(Clause.ClauseType.Alliance, 12, 60)]
    [InlineData(Clause.ClauseType.Alliance, 10, -60)]
    [InlineData(Clause.ClauseType.DefensivePact, 12, 30)]
    [InlineData(Clause.ClauseType.DefensivePact, 8, -90)]
    [InlineData(Clause.ClauseType.Peace, 12, -30)]
    [InlineData(Clause.ClauseType.Peace, 10, -75)]
    public void What_another_king_offers_is_weighed_by_how_much_larger_his_realm_is(Clause.ClauseType type, int hisSize, int score)
    {
        realm.North.UpdateKingdomSize(hisSize);
        realm.South.UpdateKingdomSize(10);
        var clause = new Clause(type, realm.North.Id, 0);

        var answer = VeyrandDiplomacyTreatyEngine.GetTreatyScore(TranslationService.Instance, [clause], realm.North, realm.South, realm.South.Id, 3, null);

        Assert.Equal(score, answer.Item1);
    }

    [Fact]
    public void A_duke_serves_his_own_king_again_after_the_yearly_repair()
    {
        realm.DukeOf(realm.South).SetNewRuler(realm.KingOf(realm.North).Id);

        Diplomacy.FixKingdomsHierarchy(realm.World);

        Assert.Equal(realm.KingOf(realm.South).Id, realm.DukeOf(realm.South).RulerId);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("fr")]
    [InlineData("es")]
    [InlineData("pt")]
    [InlineData("id")]
    [InlineData("tr")]
    public void A_payment_names_its_sum_in_every_language(string language)
    {
        ((HeadlessHost)GamePlatform.Host).Language = language;
        TranslationService.SetInstance(null);
        TranslationService.Instance.allowsTranslations = true;
        Clause.ClauseType[] payments =
            [Clause.ClauseType.PayGoldToOtherKingdom, Clause.ClauseType.AnnualPaymentToOtherKingdom, Clause.ClauseType.LumpSumGoldAtEndOfTreaty];

        Assert.All(payments, type => Assert.All([true, false], isShort => Assert.Contains(
            "250", new Clause(type, realm.North.Id, 250).GetLabel(TranslationService.Instance, realm.North, realm.South, isShort))));
    }
}
