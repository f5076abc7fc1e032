using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;
using Authority = Veyrand.Core.Realm.VeyrandKingdom.RoyalAuthority;
using Clause = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Tax = Veyrand.Core.Realm.VeyrandCounty.TaxLevels;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.War;

public sealed class RealmPoliticsTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(5, 100, Trigger.DukesGatheringWar, 1)]
    [InlineData(30, 10001, Trigger.DukesGatheringTooMuchGold, 0)]
    [InlineData(30, 10000, Trigger.DukesGatheringHappy, 0)]
    public void Dukes_judge_their_king_by_their_mood_and_his_gold(int opinion, int gold, Trigger verdict, int wars)
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        (king.Gold, king.AttributeEconomy, duke.Gold, realm.North.KingdomTaxLevel) = (gold, 5, 2000, Tax.Medium);
        SetOpinion(king, duke, opinion);

        VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(realm.World, realm.North, king);

        Assert.Contains(verdict, realm.Raised);
        Assert.Equal((wars, verdict == Trigger.DukesGatheringHappy ? 1978 : 2000), (Wars.ExportListWars().Count, wars > 0 ? 2000 : duke.Gold));
        Assert.True(verdict != Trigger.DukesGatheringTooMuchGold || GetOpinion(king, duke) == 5);
    }

    [Theory]
    [InlineData(500, 475, -25)]
    [InlineData(3000, 2970, -20)]
    [InlineData(15, -10, -25)]
    [InlineData(0, 0, -40)]
    public void Dukes_help_an_indebted_king_even_on_credit(int gold, int goldLeft, int goldOfKing)
    {
        var (king, duke) = (realm.KingOf(realm.South), realm.DukeOf(realm.South));
        (king.Gold, duke.Gold) = (-50, gold);
        SetOpinion(king, duke, 30);

        VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(realm.World, realm.South, king);

        Assert.Equal((goldLeft, goldOfKing), (duke.Gold, king.Gold));
    }

    [Theory]
    [InlineData(-3, VeyrandWar.WarType.ReduceTaxes)]
    [InlineData(-6, VeyrandWar.WarType.Conquest)]
    public void A_rich_emperor_is_fought_for_his_taxes_and_a_hated_one_for_his_crown(int opinion, VeyrandWar.WarType type)
    {
        var king = realm.PlayKing();
        realm.North.UpdateKingdomSize(40);
        (king.Gold, realm.North.KingdomTaxLevel, realm.North.IsEmpire) = (1000, Tax.High, true);
        SetOpinion(king, realm.DukeOf(realm.North), opinion);

        VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(realm.World, realm.North, king);

        Assert.Equal(type, Assert.Single(Wars.ExportListWars()).Type);
    }

    [Theory]
    [InlineData(Authority.Low, 2, 48)]
    [InlineData(Authority.Low, 3, 50)]
    [InlineData(Authority.Medium, 2, 50)]
    public void Lords_resent_each_title_that_the_player_holds_beyond_his_right(Authority authority, int provinces, int opinion)
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        realm.North.UpdateKingdomSize(provinces);
        realm.North.Authority = authority;
        SetOpinion(king, duke, 50);

        VeyrandDiplomazuRevoru.Instance.OnDayPassed(realm.World, 30, 30);

        Assert.Equal(opinion, GetOpinion(king, duke));
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(-1, -31, false)]
    public void An_alliance_ends_when_the_allies_fall_out(int opinion, int after, bool areAllied)
    {
        var (duke, ally) = (realm.DukeOf(realm.North), realm.DukeOf(realm.South));
        VeyrandDiplomazuRevoru.Instance.CreateAllianceBetweenNpc(duke, ally);
        SetOpinion(duke, ally, opinion);

        VeyrandDiplomazuRevoru.Instance.OnDayPassed(realm.World, 30, 30);

        Assert.Equal((after, areAllied), (GetOpinion(duke, ally), VeyrandDiplomazuRevoru.Instance.AreNpcsAllied(duke, ally)));
    }

    [Theory]
    [InlineData("brother", true)]
    [InlineData("mother's other son", true)]
    [InlineData("landless brother", false)]
    [InlineData("father-in-law", true)]
    [InlineData("son-in-law", true)]
    [InlineData("father of the bride", true)]
    [InlineData("stranger", false)]
    public void Only_lords_whose_houses_are_joined_can_ally(string tie, bool canAlly)
    {
        var (duke, other) = (realm.DukeOf(realm.North), tie == "landless brother" ? realm.AddCourtier(realm.DukeOf(realm.South)) : realm.DukeOf(realm.South));
        if (tie.EndsWith("brother", StringComparison.Ordinal))
        {
            (duke.FatherId, duke.MotherId, other.FatherId, other.MotherId) = ("father", "mother", "father", "stepmother");
        }
        else if (tie == "mother's other son")
        {
            (duke.FatherId, duke.MotherId, other.FatherId, other.MotherId) = ("father", "mother", "stepfather", "mother");
        }
        else if (tie != "stranger")
        {
            var (child, bride) = (realm.AddSon(tie == "son-in-law" ? duke : other), realm.AddSon(duke));
            var partner = tie switch { "father-in-law" => duke, "son-in-law" => other, _ => bride };
            (child.Age, bride.Age, child.SpouseId, partner.SpouseId) = (8, 8, partner.Id, child.Id);
        }

        Assert.Equal(canAlly, VeyrandDiplomazuRevoru.Instance.CanCreateAllianceBetweenNpc(duke, other));
        Assert.Equal(canAlly, VeyrandDiplomazuRevoru.Instance.CanCreateAllianceBetweenNpc(other, duke));
    }

    [Theory]
    [InlineData(false, true, 40)]
    [InlineData(false, false, 55)]
    [InlineData(true, true, 70)]
    [InlineData(true, false, 85)]
    public void An_ally_abroad_or_of_other_ways_must_be_a_better_friend(bool isAbroad, bool isOfSameCulture, int least)
    {
        var (duke, friend) = (realm.DukeOf(realm.North), isAbroad ? realm.DukeOf(realm.South) : realm.CountOf(realm.North));
        friend.CharacterCulture = isOfSameCulture ? duke.CharacterCulture : VeyrandNpc.Culture.Viking;

        Assert.Equal([false, true], new[] { least - 1, least }.Select(opinion =>
        {
            SetOpinion(duke, friend, opinion);
            return VeyrandDiplomazuRevoru.Instance.IsRelationshipBetweenNpcEnoughForAlliance(duke, friend);
        }));
    }

    [Theory]
    [InlineData("nobody", true)]
    [InlineData("duke", false)]
    [InlineData("friend", false)]
    public void Nobody_binds_himself_to_or_during_a_war(string fighter, bool isWilling)
    {
        var (duke, friend) = (realm.DukeOf(realm.North), realm.DukeOf(realm.South));
        SetOpinion(duke, friend, 100);
        if (fighter != "nobody")
        {
            var lord = fighter == "duke" ? duke : friend;
            StartWar(lord, realm.CountOf(lord == duke ? realm.North : realm.South));
        }

        Assert.Equal(isWilling, VeyrandDiplomazuRevoru.Instance.IsRelationshipBetweenNpcEnoughForAlliance(duke, friend));
    }

    [Theory]
    [InlineData(0, 4, true)]
    [InlineData(4, 3, true)]
    [InlineData(9, 1, true)]
    [InlineData(4, 3, false)]
    public void A_skilled_ambassador_is_there_sooner_but_not_from_the_grave(int skill, int weeks, bool isAlive)
    {
        var (king, advisor) = (realm.PlayKing(), realm.AddCourtier(realm.KingOf(realm.North)));
        (advisor.AttributeDiplomacy, king.GetAdvisorsCouncil().DiplomacyAdvisorId) = (skill, advisor.Id);
        VeyrandDiplomazuRevoru.Instance.SendAmbassadorToKingdom(realm.World, king, realm.South, advisor);
        advisor.IsDead = !isAlive;

        for (var week = 1; week <= weeks; week++)
        {
            Assert.False(VeyrandDiplomazuRevoru.Instance.IsAmbassadorReadyToNegotiate(realm.South));
            VeyrandDiplomazuRevoru.Instance.OnDayPassed(realm.World, 7 * week, 7 * week);
        }

        Assert.Equal(isAlive, VeyrandDiplomazuRevoru.Instance.IsAmbassadorReadyToNegotiate(realm.South));
        Assert.Equal(isAlive, realm.Raised.Contains(Trigger.TreatyAmbassadorArrived));
        Assert.Equal(isAlive ? 0 : 1, realm.Toasts.Count);
    }

    [Fact]
    public void A_duke_who_promises_to_rise_fights_against_the_king_he_liked()
    {
        var (king, duke, pretender) = (realm.KingOf(realm.North), realm.DukeOf(realm.North), realm.CountOf(realm.North));
        duke.IsPlayer = true;
        SetOpinion(king, duke, 100);
        var story = VeyrandGameEngine.Instance.EventMetadatas.GetListEventsOfType(Trigger.DukeGatheringPlayerParticipatingRevolt)[0];

        foreach (var reward in story.ListChoices[0].ListSuccessRewards)
        {
            VeyrandEventDirectorEngine.Instance.ApplyEventReward(story, story.ListChoices[0], reward, duke, king, pretender);
        }

        var war = Assert.Single(Wars.ExportListWars());
        Assert.Equal((pretender.Id, king.Id, true), (war.OriginAttackerId, war.OriginTargetId, war.IsNpcOnOffense(duke)));
    }

    [Theory]
    [InlineData(Clause.ClauseType.LumpSumGoldAtEndOfTreaty, 70, Trigger.TreatyExpired)]
    [InlineData(Clause.ClauseType.AnnualPaymentToOtherKingdom, 70, Trigger.TreatyExpired)]
    [InlineData(Clause.ClauseType.Peace, 0, Trigger.TruceExpired)]
    public void A_treaty_ends_on_its_day_and_pays_what_is_still_owed(Clause.ClauseType type, int paid, Trigger news)
    {
        var king = realm.PlayKing();
        realm.World.CurrenDayIndex = 1000;
        realm.KingOf(realm.South).Gold = 70;
        VeyrandDiplomazuRevoru.Instance.CreateTreatyBetweenKingdoms(realm.North, realm.South, [new Clause(type, realm.South.Id, 70)], 3);

        foreach (var (day, treaties, gold) in new[] { (2094, 1, 0), (2095, 0, paid), (2109, 0, paid) })
        {
            realm.World.CurrenDayIndex = day;
            VeyrandDiplomacyTreatyEngine.ManageTreaties(VeyrandDiplomazuRevoru.Instance.GetDiplomacyData(), realm.World, king);
            Assert.Equal(
                (treaties, gold, 70 - gold),
                (VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdom(realm.North.Id).Count, king.Gold, realm.KingOf(realm.South).Gold));
        }

        // It names the other kingdom, not the player's own.
        Assert.Equal(realm.South, VeyrandGameEngine.Instance.ListTriggerEvents.Single(told => told.Trigger == news).GetKingdomFromParameters());
    }

    [Theory]
    [InlineData(0, 3, false, true)]
    [InlineData(-1, 3, false, false)]
    [InlineData(0, 4, false, false)]
    [InlineData(0, 3, true, false)]
    public void Small_kingdoms_merge_unless_their_kings_dislike_each_other_or_one_is_played(int opinion, int size, bool isPlayed, bool areMerged)
    {
        var player = isPlayed ? realm.KingOf(realm.North) : realm.CountOf(realm.North);
        player.IsPlayer = true;
        SetOpinion(realm.KingOf(realm.North), realm.KingOf(realm.South), opinion);
        realm.North.UpdateKingdomSize(10);
        realm.South.UpdateKingdomSize(size);

        for (var year = 0; year < 200; year++)
        {
            VeyrandDiplomazuRevoru.Instance.OrganizeNegotiationsToMergeKingdoms(realm.World, player);
        }

        Assert.Equal((areMerged, areMerged ? 4 : 2), (realm.South.IsKingdomDead, realm.World.GetProvincesInKingdom(realm.North).Count));
    }

    [Fact]
    public void A_count_can_be_stripped_of_his_county_and_a_courtier_of_nothing()
    {
        var (king, count) = (realm.PlayKing(), realm.CountOf(realm.North));
        SetOpinion(king, count, 0);

        Assert.False(VeyrandDiplomazuRevoru.Instance.RevokeTitle(king, realm.AddCourtier(king)));
        Assert.True(VeyrandDiplomazuRevoru.Instance.RevokeTitle(king, count));

        Assert.Equal((king, -40, false), (realm.CountOf(realm.North), GetOpinion(king, count), count.HasAnyRulingTitle()));
    }

    [Fact]
    public void An_exiled_duke_leaves_his_land_behind_and_is_a_courtier_abroad()
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        SetOpinion(king, duke, 0);

        VeyrandDiplomazuRevoru.Instance.ExileNpc(realm.World, king, duke, realm.North);

        Assert.Equal((king, realm.South.Id, JobType.Courtisan), (realm.DukeOf(realm.North), duke.CurrentKingdomId, duke.GetHighestJob().Type));
        Assert.Equal((-70, king.Id), (GetOpinion(king, duke), realm.CountOf(realm.North).RulerId));
    }

    [Fact]
    public void An_exile_takes_his_wife_and_small_children_along_and_leaves_the_grown_ones_behind()
    {
        var (king, courtier) = (realm.PlayKing(), realm.AddCourtier(realm.DukeOf(realm.North)));
        var (wife, child, grownSon) = (realm.AddCourtier(courtier), realm.AddSon(courtier), realm.AddSon(courtier));
        (wife.SpouseId, courtier.SpouseId, child.Age) = (courtier.Id, wife.Id, 9);

        VeyrandDiplomazuRevoru.Instance.ExileNpc(realm.World, king, courtier, realm.North);

        Assert.All([courtier, wife, child], npc => Assert.Equal((realm.South.Id, realm.KingOf(realm.South).Id), (npc.CurrentKingdomId, npc.RulerId)));
        Assert.Equal(realm.North.Id, grownSon.CurrentKingdomId);
    }

    [Theory]
    [InlineData(true, -80, 0)]
    [InlineData(false, -40, -40)]
    public void A_courtier_is_mourned_by_his_family_and_a_lord_by_the_realm(bool isCourtier, int ofSon, int ofDuke)
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        var victim = isCourtier ? realm.AddCourtier(king) : realm.CountOf(realm.North);
        var son = realm.AddSon(victim);
        SetOpinion(king, son, 0);
        SetOpinion(king, duke, 0);

        Assert.True(VeyrandDiplomazuRevoru.Instance.ExecuteNpc(king, victim));
        Assert.False(VeyrandDiplomazuRevoru.Instance.ExecuteNpc(king, victim));

        Assert.Equal((true, ofSon, ofDuke), (victim.IsDying, GetOpinion(king, son), GetOpinion(king, duke)));
    }

    [Fact]
    public void Content_dukes_under_high_taxes_sooner_or_later_put_a_law_before_their_king()
    {
        var king = realm.PlayKing();
        (realm.North.KingdomTaxLevel, realm.North.KingdomLawDukesProposeLaws) = (Tax.High, VeyrandKingdom.LawGenericChoices.Allowed);
        realm.World.CurrenDayIndex = 5000;

        for (var year = 0; year < 200 && !realm.North.IsProposingNewLaw(); year++)
        {
            (king.Gold, realm.DukeOf(realm.North).Gold) = (100, 2000);
            SetOpinion(king, realm.DukeOf(realm.North), 90);
            VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(realm.World, realm.North, king);
        }

        Assert.Single(realm.Raised, Trigger.DukesGatheringProposeNewLaw);
        Assert.Equal((Tax.High, 5000), (realm.North.KingdomTaxLevel, realm.North.GetLaws().DayOfNewLawProposal));
        Assert.NotEmpty(realm.North.GetCurrentProposedLawLabel(TranslationService.Instance));
    }

    [Fact]
    public void A_visit_to_a_province_calls_on_each_grown_lord_and_then_ends()
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        realm.CountOf(realm.North).Age = 11;

        VeyrandDiplomazuRevoru.Instance.StartVisitInProvince(realm.World, king, realm.North, realm.World.GetProvinceById(duke.GetHighestJob().ProvinceId));

        Assert.Equal([Trigger.ActivityDiplomaticVisit, Trigger.ActivityDiplomaticVisitEnd], realm.Raised);
    }

    [Fact]
    public void The_plot_of_the_player_ripens_once_and_waits_for_his_word()
    {
        var (king, count) = (realm.PlayKing(), realm.CountOf(realm.North));
        king.AttributeIntrigue = 10;
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(realm.World, king, count, VeyrandPlot.PlotType.Assassinate, false, false);

        for (var pass = 0; pass < 300; pass++)
        {
            plot.ComputeProgress(VeyrandGameEngine.Instance.GetSaveSettings());
        }

        Assert.Single(realm.Raised, Trigger.PlotReadyToExecute);
        Assert.Equal((true, count.Id, false), (plot.IsReadyToExecute, plot.TargetNpcId, count.IsDead));
    }

    [Fact]
    public void The_law_on_monuments_is_named_passed_and_resented_like_the_older_ones()
    {
        var (king, duke, laws) = (realm.PlayKing(), realm.DukeOf(realm.North), realm.North.GetLaws());
        SetOpinion(king, duke, 0);
        (laws.LawAllowsMonumentsForAll, laws.ProposedLawAllowsMonumentsForAll) = (
            VeyrandKingdom.LawGenericChoices.Allowed, VeyrandKingdom.LawGenericChoices.Forbidden);
        Assert.Contains(TranslationService.Instance.GetString("laws_monuments_building"), realm.North.GetCurrentProposedLawLabel(TranslationService.Instance));

        realm.North.VoteOnNewLaw(realm.World, forceEnaction: true);

        Assert.Equal((VeyrandKingdom.LawGenericChoices.Forbidden, false), (laws.LawAllowsMonumentsForAll, realm.North.IsProposingNewLaw()));
        Assert.InRange(GetOpinion(king, duke), -100, -1);
    }
}
