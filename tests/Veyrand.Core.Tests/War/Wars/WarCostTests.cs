using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using SpellEffectType = Veyrand.Core.Pastimes.VeyrandSpellMetadata.VeyrandSpellEffect.SpellEffectType;
using Tax = Veyrand.Core.Realm.VeyrandCounty.TaxLevels;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.War;

public sealed class WarCostTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Fact]
    public void A_king_who_surrenders_loses_the_province_and_the_respect_of_his_dukes()
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        var war = Wars.StartWarBetweenNpcs(
            realm.KingOf(realm.South), king, king.GetListRulingJobs().Find(job => job.Type == JobType.Duke), null, null, VeyrandWar.WarType.Conquest);
        SetOpinion(king, duke, 30);

        Wars.PlayerSurrendersInWar(war, king);

        Assert.Equal((realm.South.Id, 10), (realm.World.GetProvinceById(1).AttachedKingdomId, GetOpinion(king, duke)));
        Assert.True(VeyrandDiplomazuRevoru.Instance.IsThereTruceBetweenKingdoms(realm.North.Id, realm.South.Id));
        Assert.Contains(Trigger.WarEndDefeat, realm.Raised);
    }

    [Fact]
    public void An_attacker_who_loses_is_told_what_he_pays_and_does_not_get_it_back_with_his_answer()
    {
        var king = realm.PlayKing();
        var foreseen = VeyrandZizedEngine.ForeseeReparations(king, realm.North);
        var war = StartWar(king, realm.DukeOf(realm.South));
        var gold = king.Gold;

        war.SideSurrenders(isOffenseSurrendering: true);
        Wars.EndWar(war);

        Assert.InRange(foreseen, 1, int.MaxValue);
        Assert.Equal(foreseen, gold - king.Gold);
        var letter = realm.GetEvent(Trigger.WarEndDefeat);
        Assert.Equal(gold - king.Gold, letter.GetReparationsFromParameters());
        var widows = new VeyrandTriggerEvent.ChoiceReward { Type = VeyrandTriggerEvent.ChoiceReward.RewardType.GIVE_GOLD_PLAYER, RewardNumberValue = -20 };
        Assert.Equal(-20, widows.GetGoldReward(king, letter));
    }

    [Theory]
    [InlineData(JobType.King, false)]
    [InlineData(JobType.Count, false)]
    [InlineData(JobType.Count, true)]
    public void The_income_of_a_war_is_known_before_it(JobType rank, bool areMenInTheField)
    {
        var lord = rank == JobType.King ? realm.PlayKing() : realm.CountOf(realm.North);
        lord.IsPlayer = true;
        var counties = lord.GetListRulingJobs().FindAll(job => job.Type == JobType.Count)
            .ConvertAll(job => realm.World.GetCountyById(job.ProvinceId, job.CountyId));
        counties.ForEach(county => (county.Population, county.AreLeviesRaised) = (14, areMenInTheField));
        var (peace, foreseen) = (lord.GetWeeklyIncome(realm.North), lord.GetWeeklyIncomeAtWar(realm.North));

        Assert.All(counties, county => Assert.Equal(areMenInTheField, county.AreLeviesRaised));
        StartWar(lord, realm.DukeOf(realm.North));

        Assert.Equal(foreseen, lord.GetWeeklyIncome(realm.North));
        Assert.Equal(!areMenInTheField, foreseen < peace);
    }

    [Theory]
    [InlineData(SaveSettings.SaveDifficulty.Regular, 100, 0, 88)]
    [InlineData(SaveSettings.SaveDifficulty.Regular, 100, 10, 94)]
    [InlineData(SaveSettings.SaveDifficulty.Regular, 100, 20, 100)]
    [InlineData(SaveSettings.SaveDifficulty.Regular, 20, 0, 15)]
    [InlineData(SaveSettings.SaveDifficulty.RelaxMode, 100, 0, 100)]
    [InlineData(SaveSettings.SaveDifficulty.Easy, 100, 10, 95)]
    [InlineData(SaveSettings.SaveDifficulty.Insane, 100, 10, 79)]
    public void The_royal_army_comes_home_without_its_share_of_the_fallen(SaveSettings.SaveDifficulty difficulty, int soldiers, int survivorsOf20, int left)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().Difficulty = difficulty;
        var king = realm.PlayKing();
        var infantry = king.GetPlayerArmy().ListUnits[0];
        infantry.Count = soldiers;
        var war = StartWar(king, realm.DukeOf(realm.South));
        war.OffenseArmy = new VeyrandWarArmy { InfantryInitialCount = 20, InfantryCount = survivorsOf20 };

        war.SideSurrenders(isOffenseSurrendering: true);
        Wars.EndWar(war);

        Assert.Equal(left, infantry.Count);
    }

    [Fact]
    public void Who_only_asks_what_a_war_or_a_trade_agreement_would_bring_rolls_no_dice()
    {
        var king = realm.PlayKing();
        SmallRealm.Characters.GetListDirectSubjects(king).ForEach(subject => SetOpinion(king, subject, 10));
        RandomExtension.Seed(1);
        var nextDie = RandomExtension.NextDouble();
        RandomExtension.Seed(1);

        foreach (var lord in new[] { realm.KingOf(realm.South), realm.DukeOf(realm.South), realm.DukeOf(realm.North) })
        {
            var isInternal = lord.CurrentKingdomId == king.CurrentKingdomId;
            Wars.GetPotentialDefendersInConflict(king, lord, Wars.GetPotentialAttackersInConflict(king, lord, null, isInternal, false), isInternal);
            Wars.EstimateArmySize(lord, !isInternal, 30);
        }

        VeyrandTradeEngine.Instance.EstimateTradeAgreement(realm.World, king, realm.South.Id);
        Assert.Equal(nextDie, RandomExtension.NextDouble());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_a_victory_costs_in_opinion_is_known_before_the_war(bool isForeign)
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(isForeign ? realm.South : realm.North));
        var lord = realm.CountOf(realm.North);
        var war = StartWar(king, duke);
        var foreseen = king.ForeseeTitles(war.TargetJob, realm.World);

        war.SideSurrenders(isOffenseSurrendering: false);
        Wars.EndWar(war);
        realm.North.UpdateKingdomSize(realm.World.GetAllProvinces().Count(province => province.AttachedKingdomId == realm.North.Id));
        var opinion = GetOpinion(king, lord);
        VeyrandDiplomazuRevoru.Instance.OnDayPassed(realm.World, 30, 30);

        Assert.Equal((king.GetListRulingJobs().Count, king.GetMaxJobsNumber(realm.North), opinion - GetOpinion(king, lord)), foreseen);
    }

    [Theory]
    [InlineData(50, false)]
    [InlineData(90, true)]
    public void A_beaten_count_pays_sixteen_weeks_and_a_fierce_duke_takes_his_county_too(int temper, bool isStripped)
    {
        var (count, duke) = (realm.CountOf(realm.North), realm.DukeOf(realm.North));
        (duke.AggressivenessFactor, count.IsPlayer) = (temper, true);
        Assert.Equal(isStripped, VeyrandZizedEngine.TakesCountyOfBeaten(count, duke));
        var war = StartWar(count, duke);

        war.SideSurrenders(isOffenseSurrendering: true);
        Wars.EndWar(war);

        Assert.Equal((-160, 160, isStripped ? duke : count), (count.Gold, duke.Gold, realm.CountOf(realm.North)));
        Assert.Equal(isStripped, realm.Raised.Contains(Trigger.LandLost));
    }

    [Theory]
    [InlineData(Tax.High, Tax.Medium)]
    [InlineData(Tax.Low, Tax.Low)]
    public void A_tax_war_shares_half_the_treasury_and_the_share_of_the_dead_is_lost(Tax before, Tax after)
    {
        var (king, duke, count) = (realm.KingOf(realm.North), realm.DukeOf(realm.North), realm.CountOf(realm.North));
        var fallen = realm.AddCourtier(king);
        (king.Gold, realm.North.KingdomTaxLevel, fallen.IsDead) = (601, before, true);
        var war = new VeyrandWar { ListOffenseParticipantIds = [duke.Id, count.Id, fallen.Id] };

        Wars.OnReduceTaxWarOffenseWon(war, duke, realm.North, king, realm.North);

        Assert.Equal((301, 100, 100, 0, after), (king.Gold, duke.Gold, count.Gold, fallen.Gold, realm.North.KingdomTaxLevel));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_son_fights_on_for_his_dead_fathers_claim_where_claims_last(bool doClaimsLast)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().IsUsingContinuousCasusBellis = doClaimsLast;
        var father = realm.CountOf(realm.North);
        var son = realm.AddSon(father);
        var war = StartWar(father, realm.DukeOf(realm.North));
        father.IsDead = true;

        war.OffenseWarScore = 100;
        Wars.EndWar(war);

        Assert.Equal((true, doClaimsLast), (war.HasEnded, realm.DukeOf(realm.North) == son));
    }

    [Theory]
    [InlineData(SaveSettings.SaveDifficulty.Regular, 54, 0, true, 0)]
    [InlineData(SaveSettings.SaveDifficulty.Regular, 54, -5, true, 0)]
    [InlineData(SaveSettings.SaveDifficulty.Regular, 53, 0, false, 53)]
    [InlineData(SaveSettings.SaveDifficulty.Insane, 150, 0, true, 42)]
    public void Three_mercenaries_are_paid_for_five_battles_in_advance_however_little_heaven_thinks_of_the_payer(
        SaveSettings.SaveDifficulty difficulty, int gold, int sacredPoints, bool isHired, int left)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().Difficulty = difficulty;
        var king = realm.PlayKing();
        var war = StartWar(king, realm.DukeOf(realm.South));
        var power = war.OffenseArmy.GetPowerForBattle(false, false);
        king.Gold = gold;
        king.AddSacredPoints(sacredPoints - king.SacredPoints);

        Assert.Equal(isHired, Wars.HireMercenaries(war, king, 3, isOffense: true, isUsingSacredPoints: false));
        Assert.Equal((left, isHired ? 3 : 0), (king.Gold, war.OffenseArmy.GetPowerForBattle(false, false) - power));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void Believers_ask_for_no_gold_but_stay_away_from_a_king_in_debt(int gold, bool areHired)
    {
        var king = realm.PlayKing();
        var war = StartWar(king, realm.DukeOf(realm.South));
        var price = VeyrandReligionEngine.Instance.ReligionMetadatas.MercenarySacredPointsCost;
        king.Gold = gold;
        king.AddSacredPoints(price - king.SacredPoints);

        Assert.Equal(areHired, Wars.HireMercenaries(war, king, 3, isOffense: true, isUsingSacredPoints: true));
        Assert.Equal((gold, areHired ? 0 : price), (king.Gold, king.SacredPoints));
    }

    [Fact]
    public void Soldiers_from_a_spell_take_the_place_of_the_hired_ones()
    {
        var (king, magic) = (realm.PlayKing(), VeyrandMagicEngine.Instance);
        var war = StartWar(king, realm.DukeOf(realm.South));
        king.Gold = 50_000;
        Wars.HireMercenaries(war, king, 3, isOffense: true, isUsingSacredPoints: false);
        var spell = magic.SpellMetadatas.ListSpells.Find(spell => spell.ListEffects[0].Type == SpellEffectType.AddSoldiersToWar);

        while (magic.CastSpell(spell, king) != VeyrandSpellMetadata.SpellCastingResult.Success)
        {
            Assert.Equal(3, war.OffenseArmy.MercenariesCount);
        }

        Assert.Equal(spell.ListEffects[0].ValueInt, war.OffenseArmy.MercenariesCount);
    }

    [Theory]
    [InlineData(true, JobType.Duke, 0, 200, 200)]
    [InlineData(true, JobType.Count, 0, 40, 40)]
    [InlineData(false, JobType.Duke, 2000, 500, 1000)]
    [InlineData(false, JobType.Duke, 4000, 3000, 4000)]
    public void A_ransom_follows_the_rank_and_only_the_player_pays_more_than_two_hundred(bool hasWon, JobType enemyRank, int gold, int least, int most)
    {
        var king = realm.PlayKing();
        king.Gold = gold;

        Wars.TriggerWarPrisoner(king, (enemyRank == JobType.Duke ? realm.DukeOf(realm.South) : realm.CountOf(realm.South)).Id, realm.South, hasWon);

        Assert.InRange(realm.GetGoldOf(hasWon ? Trigger.WarPrisonerMade : Trigger.WarPlayerMadePrisoner), least, most);
    }

    [Theory]
    [InlineData(JobType.Count, false, 10, 1, 10)]
    [InlineData(JobType.Count, false, 30, 1, 30)]
    [InlineData(JobType.Count, true, 30, 20, 80)]
    [InlineData(JobType.King, false, 10, 40, 60)]
    public void An_army_is_estimated_by_the_titles_of_a_lord_or_the_land_of_a_kingdom(JobType rank, bool isForeign, int range, int low, int high)
    {
        var land = realm.World.GetAllCountiesInKingdom(realm.South.Id);
        land.ForEach(county => county.ForceSetOpinion(0));

        // Four counties and two provinces count 6; the men of this one make it 57.
        land[0].ForceSetOpinion(50);
        (land[0].Population, land[0].LevelArmy) = (0, 102);

        Assert.Equal((low, high), Wars.EstimateArmySize(rank == JobType.King ? realm.KingOf(realm.South) : realm.CountOf(realm.South), isForeign, range));
    }

    [Theory]
    [InlineData(JobType.Count, 4)]
    [InlineData(JobType.Duke, 10)]
    public void Lords_go_to_war_with_the_men_of_their_land(JobType rank, int men)
    {
        var attacker = rank == JobType.Count ? realm.CountOf(realm.North) : realm.DukeOf(realm.North);
        var land = realm.World.GetProvinceById(2).ListCounties;
        land.ForEach(county => (county.Population, county.LevelArmy) = (10, 4));

        var war = StartWar(attacker, realm.KingOf(realm.North));

        Assert.Equal((men, true), (war.OffenseArmy.GetRemainingUnitsCount(), land[rank == JobType.Count ? 1 : 0].AreLeviesRaised));
    }

    [Fact]
    public void A_claim_is_not_pressed_against_a_former_holder()
    {
        var (king, duke, count) = (realm.PlayKing(), realm.DukeOf(realm.South), realm.CountOf(realm.South));
        var title = Wars.CreateCasusBelliToStartWar(king, duke, VeyrandWar.WarType.Conquest);
        Assert.Equal((true, false), (Wars.CanPressClaim(king, duke, title), Wars.CanPressClaim(king, count, title)));
    }

    [Fact]
    public void A_claim_on_a_county_waits_while_its_owner_lives_abroad()
    {
        var (claimant, count) = (realm.DukeOf(realm.North), realm.CountOf(realm.South));
        var title = count.GetHighestJob();
        claimant.AddCasusBelli(count, title, 0, VeyrandWar.WarType.Conquest);

        Assert.False(Wars.CanPressClaim(claimant, count, title));
        SmallRealm.Characters.MigrateToNewKingdom(claimant, realm.North, realm.South);
        Assert.True(Wars.CanPressClaim(claimant, count, title));
    }

    [Fact]
    public void A_lord_of_the_computer_wages_no_war_for_a_county_abroad_and_keeps_his_claim()
    {
        var (king, count) = (realm.KingOf(realm.North), realm.CountOf(realm.South));
        (king.Gold, king.AggressivenessFactor) = (10_000, 100);
        king.AddCasusBelli(count, count.GetHighestJob(), 0, VeyrandWar.WarType.Conquest);
        king.AddCasusBelli(realm.DukeOf(realm.South), realm.DukeOf(realm.South).GetHighestJob(), 100, VeyrandWar.WarType.Conquest);
        for (var day = 1; day < 30; day++)
        {
            VeyrandGameEngine.Instance.NpcTriesToExpandTerritory(king, day);
        }

        Assert.Empty(Wars.ExportListWars());
        Assert.True(king.HasClaim(count.GetHighestJob()));
    }
}
