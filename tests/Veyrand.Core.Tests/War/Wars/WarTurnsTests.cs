using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;
using ConditionType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ConditionType;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.War;

public sealed class WarTurnsTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(-24, 10, true)]
    [InlineData(-25, 10, false)]
    [InlineData(50, 0, false)]
    public void A_duke_defends_his_count_against_another_while_he_likes_him_and_can_afford_it(int opinion, int gold, bool isComing)
    {
        var (duke, count) = (realm.DukeOf(realm.North), realm.CountOf(realm.North));
        var rival = SmallRealm.Characters.GetCountyRuler(realm.North.Id, realm.World.GetProvinceById(1).ListCounties[1], true, true);
        SetOpinion(duke, count, opinion);
        duke.Gold = gold;

        Assert.Equal(isComing, StartWar(rival, count).ListDefenseParticipantIds.Contains(duke.Id));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_sits_in_prison_follows_nobody_to_war(bool isJailed)
    {
        var (attacker, defender) = (realm.DukeOf(realm.North), realm.DukeOf(realm.South));
        if (isJailed)
        {
            VeyrandPrisonEngine.Instance.ImprisonNpc(attacker, realm.CountOf(realm.North));
            VeyrandPrisonEngine.Instance.ImprisonNpc(defender, realm.CountOf(realm.South));
        }

        var war = StartWar(realm.KingOf(realm.North), realm.KingOf(realm.South));

        Assert.Equal((!isJailed, !isJailed), (war.IsNpcInWar(attacker), war.IsNpcInWar(defender)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_follows_his_king_to_war_hears_against_whom(bool isKingAttacking)
    {
        var (king, enemy) = (realm.KingOf(realm.North), realm.KingOf(realm.South));
        realm.DukeOf(realm.North).IsPlayer = true;

        StartWar(isKingAttacking ? king : enemy, isKingAttacking ? enemy : king);

        Assert.Contains(
            realm.Toasts,
            toast => toast.Contains(king.FirstName, StringComparison.Ordinal) && toast.Contains(enemy.FirstName, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(JobType.King)]
    [InlineData(JobType.Duke)]
    [InlineData(JobType.Count)]
    public void A_declaration_of_war_and_its_chronicle_name_the_land_at_stake(JobType rank)
    {
        var king = realm.PlayKing();
        var holder = rank switch { JobType.King => king, JobType.Duke => realm.DukeOf(realm.North), _ => realm.CountOf(realm.North) };
        var land = holder.GetHighestJob().GetLandName(realm.World, withLink: false);

        StartWar(realm.KingOf(realm.South), holder);

        var catalogue = VeyrandGameEngine.Instance.EventMetadatas;
        var story = catalogue.CopyOf(catalogue.GetListEventsOfType(Trigger.WarPlayerAttacked)[0]);
        story.SetParameters(realm.GetEvent(Trigger.WarPlayerAttacked).GetParameters(), king);
        var goal = rank == JobType.King ? story.GetProvinceFromParameters().Name : land;
        Assert.Contains(goal, story.GetText(), StringComparison.Ordinal);
        Assert.Contains(land, ChroniclerEngine.GetInstance().GetChronicles()[^1].Text, StringComparison.Ordinal);
    }

    [Fact]
    public void Whoever_fights_for_a_realm_of_his_own_is_not_said_to_want_a_province()
    {
        var duke = realm.DukeOf(realm.North);
        duke.FirstName = "Odo";

        Wars.EasyCreateWarWithPlotters(realm.World, realm.KingOf(realm.North), duke, [duke], VeyrandWar.WarType.Independence);

        var told = ChroniclerEngine.GetInstance().GetChronicles()[^1].Text;
        Assert.Contains("Odo", told, StringComparison.Ordinal);
        Assert.All(realm.World.GetProvincesInKingdom(realm.North), province => Assert.DoesNotContain(province.Name, told, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_enemy_keeps_his_seat_in_the_kings_council(bool isKingAttacking)
    {
        var (king, duke, friend) = (realm.PlayKing(), realm.DukeOf(realm.North), realm.AddCourtier(realm.KingOf(realm.North)));
        var council = king.GetAdvisorsCouncil();
        (council.EconomyAdvisorId, council.LearningAdvisorId, council.RoyalCaptainId) = (duke.Id, friend.Id, duke.Id);

        StartWar(isKingAttacking ? king : duke, isKingAttacking ? duke : king);

        Assert.Equal([friend.Id], council.GetListAdvisorsId().Where(id => id != null));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_king_may_punish_the_vassal_who_rose_in_vain_but_no_foreign_lord(bool isVassal)
    {
        var attacker = realm.DukeOf(isVassal ? realm.North : realm.South);
        var war = StartWar(attacker, realm.PlayKing());

        war.SideSurrenders(isOffenseSurrendering: true);
        Wars.EndWar(war);

        Assert.Equal(
            isVassal ? [attacker.Id] : [],
            ChroniclerEngine.GetInstance().GetChronicles().Where(news => news.Type == Chronicle.ChronicleType.LordCanBePunished).Select(news => news.NpcId));
    }

    [Theory]
    [InlineData(true, false, 1)]
    [InlineData(false, true, -1)]
    [InlineData(true, true, 0)]
    public void A_friend_of_both_sides_fights_for_neither(bool isAttackersAlly, bool isDefendersAlly, int side)
    {
        var (attacker, defender, friend) = (realm.DukeOf(realm.North), realm.CountOf(realm.North), realm.KingOf(realm.South));
        Array.ForEach(
            [.. new[] { (attacker, isAttackersAlly), (defender, isDefendersAlly) }.Where(pair => pair.Item2)],
            pair => VeyrandDiplomazuRevoru.Instance.CreateAllianceBetweenNpc(pair.Item1, friend));

        var war = StartWar(attacker, defender);

        Assert.Equal(side, !war.IsNpcInWar(friend) ? 0 : war.IsNpcOnOffense(friend) ? 1 : -1);
    }

    [Theory]
    [InlineData(6, true)]
    [InlineData(5, false)]
    public void The_kings_military_advisor_leads_only_when_he_is_the_better_soldier(int skill, bool isGeneral)
    {
        var (king, advisor) = (realm.PlayKing(), realm.AddCourtier(realm.KingOf(realm.North)));
        (king.AttributeWar, advisor.AttributeWar, king.GetAdvisorsCouncil().MilitaryAdvisorId) = (5, skill, advisor.Id);

        Assert.Equal((isGeneral ? advisor : king).Id, StartWar(king, realm.DukeOf(realm.South)).OffenseGeneralNpcId);
    }

    [Theory]
    [InlineData(true, 35, 12, 0)]
    [InlineData(false, 0, 0, 35)]
    public void The_glory_of_a_war_goes_to_the_winners_and_most_to_whose_war_it_was(bool hasOffenseWon, int ofKing, int ofHisDuke, int ofDefender)
    {
        var (king, duke, defender) = (realm.KingOf(realm.North), realm.DukeOf(realm.North), realm.DukeOf(realm.South));
        var war = StartWar(king, defender);
        Assert.True(war.IsNpcOnOffense(duke));
        king.LegacyScore = duke.LegacyScore = defender.LegacyScore = 100;

        war.SideSurrenders(isOffenseSurrendering: !hasOffenseWon);
        Wars.EndWar(war);

        Assert.Equal((100 + ofKing, 100 + ofHisDuke, 100 + ofDefender), (king.LegacyScore, duke.LegacyScore, defender.LegacyScore));
    }

    [Theory]
    [InlineData(50, 9, true)]
    [InlineData(49, 9, false)]
    [InlineData(50, 0, false)]
    public void A_vassal_is_given_the_army_when_his_king_likes_him_and_has_no_better_general(int opinion, int skill, bool isGiven)
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
        (duke.IsPlayer, duke.AttributeWar, king.AttributeWar) = (true, skill, 5);
        var war = StartWar(king, realm.DukeOf(realm.South));
        if (!war.IsNpcInWar(duke))
        {
            war.AddParticipantToWarAfterStart(duke, true);
        }

        war.ChangeGeneral(true, king.Id);
        SetOpinion(duke, king, opinion);

        Wars.PlayerAsksToBecomeGeneral(war, duke);

        Assert.Equal((isGiven ? duke : king).Id, war.OffenseGeneralNpcId);
        Assert.Contains(isGiven ? Trigger.WarPlayerAsksBecomeGeneralSuccess : Trigger.WarPlayerAsksBecomeGeneralFailure, realm.Raised);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_war_for_a_duchy_outlives_its_defender_only_where_claims_pass_on(bool doClaimsPassOn)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().IsUsingContinuousCasusBellis = doClaimsPassOn;
        var (attacker, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.South));
        var heir = realm.AddSon(duke);
        var war = StartWar(attacker, duke);
        SmallRealm.Characters.SwapJobBetweenNpcs(duke, heir, realm.World.GetProvinceById(war.TargetJob.ProvinceId), duke.GetHighestJob(), false);
        duke.IsDead = true;

        Assert.Equal(doClaimsPassOn, Wars.IsWarStillValid(war, attacker, duke));
        Assert.Equal((doClaimsPassOn ? heir : duke).Id, war.OriginTargetId);
        Assert.True(!doClaimsPassOn || (war.IsNpcInWar(heir) && !war.IsNpcOnOffense(heir)));
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void No_duchy_goes_to_a_dead_man_though_his_opponent_is_dead_as_well(bool hasHeir, bool isTitleInherited)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().IsUsingContinuousCasusBellis = true;
        var (attacker, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.South));
        var sons = (OfAttacker: hasHeir ? realm.AddSon(attacker) : null, OfDuke: realm.AddSon(duke));
        var war = StartWar(attacker, duke);
        var duchy = duke.GetHighestJob();
        (attacker.IsDead, duke.IsDead) = (true, isTitleInherited);
        var province = realm.World.GetProvinceById(duchy.ProvinceId);
        SmallRealm.Characters.SwapJobBetweenNpcs(duke, isTitleInherited ? sons.OfDuke : realm.KingOf(realm.South), province, duchy, false);

        Assert.Equal(hasHeir && isTitleInherited, Wars.IsWarStillValid(war, attacker, duke));
        Assert.True(!hasHeir || !isTitleInherited || (war.OriginAttackerId, war.OriginTargetId) == (sons.OfAttacker.Id, sons.OfDuke.Id));
    }

    /// <summary>Whoever played the old king has read it in the letter about his death.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_new_king_hears_once_that_the_revolt_against_the_old_one_is_over(bool hasPlayedOldKing)
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
        var (heir, war) = (realm.AddSon(king), StartWar(duke, king));
        (hasPlayedOldKing ? king : heir).IsPlayer = true;
        SmallRealm.Characters.MakeNpcDead(king, 1);
        Assert.True(heir.IsPlayer);

        Wars.CancelInvalidWar(war, duke, realm.North, king, realm.North);

        Assert.Equal(!hasPlayedOldKing, realm.Toasts.Any(toast => toast.Contains("the revolt against the crown is over", StringComparison.Ordinal)));
    }

    [Fact]
    public void Whoever_loses_his_war_to_a_third_one_is_told_who_has_the_land_now()
    {
        var (player, count, third) = (realm.PlayKing(), realm.CountOf(realm.South), realm.DukeOf(realm.South));
        var war = StartWar(player, count);
        var province = realm.World.GetProvinceById(war.TargetJob.ProvinceId);
        SmallRealm.Characters.SwapJobBetweenNpcs(count, third, province, count.GetHighestJob(), false);

        Assert.False(Wars.IsWarStillValid(war, player, count));
        Wars.CancelInvalidWar(war, player, realm.North, count, realm.South);

        Assert.Contains(third.FirstName, realm.GetWordsOf(Trigger.WarEndUndecided, "{REASON}"), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(true, false, "nobody has won it")]
    [InlineData(true, true, "an heir takes it up")]
    [InlineData(false, false, null)]
    public void Whoever_would_hang_the_enemys_leader_is_told_what_becomes_of_the_war(bool isLeader, bool doClaimsPassOn, string warning)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().IsUsingContinuousCasusBellis = doClaimsPassOn;
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.South));
        StartWar(king, duke);
        var letter = new VeyrandTriggerEvent { Title = "A prisoner", ListPossibleTexts = [""] };
        letter.SetParameters(new() { ["target"] = isLeader ? duke : realm.KingOf(realm.South) }, king);
        var hanging = new VeyrandTriggerEvent.ChoiceReward { Type = VeyrandTriggerEvent.ChoiceReward.RewardType.EXECUTE_TARGET };

        var label = hanging.GetRewardLabel(king, letter, TranslationService.Instance);

        Assert.Equal(warning != null, label.Contains("war", StringComparison.Ordinal));
        Assert.Contains(warning ?? "", label, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(1, Chronicle.ChronicleType.BattleWonByTheFallen)]
    [InlineData(40, Chronicle.ChronicleType.Battle)]
    public void Whoever_wins_a_battle_with_his_last_man_does_not_hold_the_field(int men, Chronicle.ChronicleType told)
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.South));
        (king.AttributeWar, duke.AttributeWar) = (60, 40);
        var war = StartWar(king, duke);
        war.RemainingTravelDays = 0;
        war.OffenseArmy = new VeyrandWarArmy(false) { InfantryInitialCount = men, InfantryCount = men };
        war.DefenseArmy = new VeyrandWarArmy(true) { InfantryInitialCount = 40, InfantryCount = 40 };

        Wars.PlayBattleForWar(war, king);

        Assert.True(war.ListBattleHistory[^1].HasOffenseWon);
        Assert.Contains(ChroniclerEngine.GetInstance().GetChronicles(), news => news.Type == told);
    }

    [Theory]
    [InlineData(ConditionType.HasEnemyArrived, false, true)]
    [InlineData(ConditionType.IsAttackerInWar, false, false)]
    [InlineData(ConditionType.IsDefenderInWar, true, true)]
    [InlineData(ConditionType.IsGeneralInWar, true, true)]
    [InlineData(ConditionType.IsInTheField, true, true)]
    public void A_story_of_a_war_is_told_only_where_it_can_be_true(ConditionType condition, bool whileOnTheRoad, bool afterArrival)
    {
        var king = realm.PlayKing();
        var war = StartWar(realm.KingOf(realm.South), realm.DukeOf(realm.North));
        war.AddParticipantToWarAfterStart(king, false);
        war.ChangeGeneral(false, king.Id);
        var story = new VeyrandTriggerEvent { ListConditions = [new() { Type = condition }] };

        Assert.Equal((whileOnTheRoad, afterArrival), (IsTold(10), IsTold(0)));

        bool IsTold(int days)
        {
            war.RemainingTravelDays = days;
            return story.IsConditionFilled(king, realm.World, VeyrandGameEngine.Instance.GetSaveSettings(), null, new() { ["war"] = war });
        }
    }

    [Theory]
    [InlineData(false, false, false)]
    [InlineData(false, true, false)]
    [InlineData(false, true, true)]
    [InlineData(true, false, false)]
    [InlineData(true, true, false)]
    [InlineData(true, true, true)]
    public void A_king_who_falls_in_a_war_leaves_his_son_the_men_who_are_there_and_no_others(bool isAttacker, bool isHeirPlayed, bool isKingPlayed)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().IsUsingContinuousCasusBellis = true;
        var (king, other) = (realm.KingOf(realm.South), realm.KingOf(realm.North));
        var heir = realm.AddSon(king);
        (king.IsPlayer, heir.IsPlayer) = (isKingPlayed, isHeirPlayed && !isKingPlayed);
        king.GetPlayerArmy()?.ForceUnitCreation(VeyrandArmyUnit.UnitType.Infantry, 40);
        var (attacker, target) = isAttacker ? (king, other) : (other, king);
        var duchy = target.GetListRulingJobs().Find(title => title.Type == JobType.Duke);
        var war = Wars.StartWarBetweenNpcs(attacker, target, duchy, null, null, VeyrandWar.WarType.Conquest);
        var men = war.GetArmy(isAttacker).GetRemainingUnitsCount();

        SmallRealm.Characters.MakeNpcDead(king, 1);

        Assert.True(Wars.IsWarStillValid(war, attacker, target));
        Assert.Equal(heir.Id, isAttacker ? war.OriginAttackerId : war.OriginTargetId);
        Assert.Equal((isHeirPlayed, men), (heir.IsPlayer, war.GetArmy(isAttacker).GetRemainingUnitsCount()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_drill_pays_its_points_once_in_its_last_week_and_fewer_when_it_was_interrupted(bool wasInterrupted)
    {
        var king = realm.PlayKing();
        var drill = Wars.VeyrandZizedMetadatas.ListTrainingTemplates.First(drill => !drill.IsPublicSafetyTraining && drill.TpReward > 0);
        var unit = new VeyrandArmyUnit
        {
            Count = 20,
            IsTrainingWithTemplate = true,
            TrainingTemplateId = drill.Id,
            TrainingWeeksRemaining = 2,
            WasTrainingInterrupted = wasInterrupted,
        };
        var army = new VeyrandArmy { ListUnits = [unit] };
        var reward = wasInterrupted ? drill.TpRewardIfInterrupted : drill.TpReward;

        Assert.Equal([0, reward, reward], ((int[])[7, 14, 21]).Select(day =>
        {
            army.OnDayPassed(day);
            return army.TrainingPoints;
        }));
        Assert.False(unit.IsTrainingWithTemplate);
    }
}
