/*
 * Applies choice rewards through the event director and compares the changed world with the labels
 * that promise the change. The constructor fills one trigger event with parameters and takes two
 * characters from it, and most tests then send a reward through Apply, which passes these same
 * three along. Labels depend on the current state of the game, so a test reads them before or
 * after applying a reward on purpose. xUnit builds a new instance and game for each case, so
 * changes to gold, opinions or marriages don't leak into the next one.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Core.Tests.Simulation;

public sealed class RewardTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly VeyrandNpc target;
    private readonly VeyrandNpc second;
    private readonly VeyrandTriggerEvent triggerEvent = new() { Title = "Test", ListPossibleTexts = ["Text"] };

    public RewardTests()
    {
        // Field initialisers run before the constructor body, so the player already exists here.
        // The parameters must be set first, because both targets are read back from them.
        triggerEvent.SetParameters(EventParameters.Create(["target2", "target", "TKINGDOM", "province", "county", "{RELIGION}"]), game.Player);
        target = triggerEvent.GetTargetNpc();
        second = triggerEvent.GetSecondTargetNpc(null);
    }

    [Theory]
    [InlineData(-99, false)]
    [InlineData(-100, true)]
    public void A_hundred_is_a_deadly_wound_of_the_rewards_own_cause(int amount, bool isDeadly)
    {
        var health = game.Player.Health;

        Apply(new() { Type = RewardType.REDUCE_HEALTH_PLAYER, RewardNumberValue = amount, HealthDecreaseCause = VeyrandNpc.HealthDecreaseCause.Magic });

        Assert.Equal(isDeadly, game.Player.IsDying);
        // A loss of 99 is subtracted as usual. At 100 the player is marked as dying and his health
        // number stays as it was, so the two outcomes need different expectations.
        Assert.Equal(isDeadly ? health : health - 99, game.Player.Health);
        Assert.Equal(VeyrandNpc.HealthDecreaseCause.Magic, game.Player.LastHealthDecreaseCause);
    }

    [Theory]
    [InlineData(RewardType.REDUCE_HEALTH_PLAYER, 0, 1)]
    [InlineData(RewardType.REDUCE_HEALTH_TARGET, 1, 0)]
    public void Whoever_is_wounded_in_a_war_duel_has_lost_it(RewardType wound, int won, int lost)
    {
        Apply(new() { Type = wound, RewardNumberValue = -20, HealthDecreaseCause = VeyrandNpc.HealthDecreaseCause.WarDuel });

        Assert.Equal((won, lost), (game.Player.StatsWarDuelsWon, game.Player.StatsWarDuelsLost));
        // The pair is swapped because one side's win is the other's loss: a wounded player has 0
        // won and 1 lost, and the target 1 won and 0 lost.
        Assert.Equal((lost, won), (target.StatsWarDuelsWon, target.StatsWarDuelsLost));
    }

    [Theory]
    [InlineData(RewardType.EXECUTE_TARGET, false)]
    [InlineData(RewardType.EXECUTE_PLAYER, true)]
    public void The_hangman_takes_whom_the_answer_names(RewardType execution, bool isPlayer)
    {
        Apply(new() { Type = execution });

        Assert.Equal((isPlayer, !isPlayer), (game.Player.IsDying, target.IsDying));
    }

    [Fact]
    public void A_duke_who_loses_a_minor_title_keeps_his_duchy_and_his_lord_gets_the_county()
    {
        var duke = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false)[0];
        // The duke must hold a county beside his duchy. Find gives null otherwise, and reading its
        // CountyId below would throw.
        var (duchy, county) = (duke.GetHighestRulingJob(), duke.GetListRulingJobs().Find(job => job.Type == VeyrandNpcJob.JobType.Count));

        // Called directly because Apply would pass the target from the constructor instead of this
        // duke.
        VeyrandEventDirectorEngine.Instance.ApplyEventReward(
            triggerEvent, null, new() { Type = RewardType.TARGET_LOSES_MINOR_TITLE }, game.Player, duke, null);

        Assert.Same(duke, VeyrandCharacterEngine.Instance.GetProvinceRuler(duchy.ProvinceId));
        Assert.Contains(game.Player.GetListRulingJobs(), job => job.Type == VeyrandNpcJob.JobType.Count && job.CountyId == county.CountyId);
        Assert.DoesNotContain(duke.GetListRulingJobs(), job => job.CountyId == county.CountyId);
    }

    [Fact]
    public void Gold_given_to_somebody_leaves_the_players_purse_and_nobody_pays_the_dead()
    {
        var (own, others) = (game.Player.Gold, target.Gold);

        var gift = new VeyrandTriggerEvent.ChoiceReward { Type = RewardType.GIVE_GOLD_TO_TARGET, RewardNumberValue = 40 };

        Apply(gift);
        Assert.Contains("40", gift.GetRewardLabel(game.Player, triggerEvent, TranslationService.Instance));
        // The same gift is applied again after the death. The totals below may move by 40 once,
        // not twice, and the label must turn empty.
        target.IsDead = true;
        Apply(gift);

        Assert.Equal((own - 40, others + 40), (game.Player.Gold, target.Gold));
        Assert.Empty(gift.GetRewardLabel(game.Player, triggerEvent, TranslationService.Instance));
    }

    [Fact]
    public void Whoever_is_invited_into_an_order_reads_what_it_will_take_from_him()
    {
        // First throws when no secret order asks for a fee, so the test depends on the metadata
        // holding one.
        var order = VeyrandOrdersEngine.Instance.OrderMetadatas.ListOrders.First(order => order.IsSecret && order.GetEntryPrice() > 0);
        triggerEvent.SetParameters(new() { ["{ORDER}"] = order.Id }, game.Player);
        var reward = new VeyrandTriggerEvent.ChoiceReward { Type = RewardType.JOIN_ORDER };
        // One coin short of the fee gives a debt of 1. Joining still goes through and takes the
        // full fee, which leaves (fee - 1) - fee = -1.
        game.Player.Gold = order.GetEntryPrice() - 1;

        var label = reward.GetRewardLabel(game.Player, triggerEvent, TranslationService.Instance);
        Assert.Contains(order.GetEntryPrice().ToString(CultureInfo.InvariantCulture), label);
        Assert.Equal(1, VeyrandEventDirectorEngine.GetDebtAfterChoice(triggerEvent, new() { ListSuccessRewards = [reward] }, game.Player));

        Apply(reward);
        Assert.Equal(-1, game.Player.Gold);
    }

    [Fact]
    public void Only_who_has_a_court_is_promised_its_favour()
    {
        // Splits the lords by whether they have courtiers. First throws on an empty group, so the
        // kingdom must hold lords of both kinds.
        var lords = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(game.Kingdom.Id)
            .ToLookup(lord => VeyrandCharacterEngine.Instance.GetListCourtisansForNpc(lord).Count > 0);
        var favour = new VeyrandTriggerEvent.ChoiceReward { Type = RewardType.IMPROVE_RELATIONSHIP_ALL_COURTISANS, RewardNumberValue = 5 };

        Assert.NotEmpty(favour.GetRewardLabel(lords[true].First(), triggerEvent, TranslationService.Instance));
        Assert.Empty(favour.GetRewardLabel(lords[false].First(), triggerEvent, TranslationService.Instance));
    }

    [Fact]
    public void Opinions_change_as_the_label_says_and_hatred_can_be_forgiven()
    {
        var dukes = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false);
        // One hated and one liked duke show that the reward lifts -60 to 0 but does not pull 25
        // down to it.
        SetLevel(dukes[0], -60);
        SetLevel(dukes[1], 25);
        Apply(new() { Type = RewardType.MAKE_DUKES_REL_0 });
        Assert.Equal((0, 25), (GetLevel(dukes[0]), GetLevel(dukes[1])));

        // 95 + 10 would be 105. Both the label and the applied result must stop at 100.
        SetLevel(target, 95);
        var reward = new VeyrandTriggerEvent.ChoiceReward { Type = RewardType.CHANGE_RELATIONSHIP_WITH_TARGET, RewardNumberValue = 10 };
        Assert.Contains("100", reward.GetRewardLabel(game.Player, triggerEvent, TranslationService.Instance));
        Apply(reward);
        Assert.Equal(100, GetLevel(target));
    }

    [Fact]
    public void The_label_foretells_what_all_rewards_of_a_choice_do_to_one_opinion()
    {
        var courtier = VeyrandCharacterEngine.Instance.GetListCourtisansForNpc(game.Player)[0];
        // Naming a courtier as target lets both rewards reach the same man, first as target and
        // then as member of the court.
        triggerEvent.SetParameters(new() { ["target"] = courtier }, game.Player);
        SetLevel(courtier, 41);
        List<VeyrandTriggerEvent.ChoiceReward> rewards =
        [
            new() { Type = RewardType.CHANGE_RELATIONSHIP_WITH_TARGET, RewardNumberValue = 8 },
            new() { Type = RewardType.IMPROVE_RELATIONSHIP_ALL_COURTISANS, RewardNumberValue = -6 },
        ];

        // The joined label is read while the opinion is still 41. It must show the sum of both
        // rewards, 41 + 8 - 6 = 43, and not 49 or 35 as each alone would give.
        var label = VeyrandTriggerEvent.ChoiceReward.JoinLabels(rewards, game.Player, triggerEvent, TranslationService.Instance);
        rewards.ForEach(reward => VeyrandEventDirectorEngine.Instance.ApplyEventReward(triggerEvent, null, reward, game.Player, courtier, null));

        Assert.Equal(43, GetLevel(courtier));
        Assert.Contains("(to 43)", label);
    }

    /// <summary>
    /// The label shows what can really change. A legacy of 3 can lose only 3 of the 4, and a legacy
    /// of 0 loses nothing. An economy of 9 can gain only 1 of the 2, and at 10 nothing is left to
    /// gain.
    /// </summary>
    [Theory]
    [InlineData(RewardType.LEGACY_SCORE, -4, 0, "")]
    [InlineData(RewardType.LEGACY_SCORE, -4, 3, "Legacy -3")]
    [InlineData(RewardType.LEGACY_SCORE, -4, 9, "Legacy -4")]
    [InlineData(RewardType.CHANGE_ATTRIBUTE, 2, 10, "")]
    [InlineData(RewardType.CHANGE_ATTRIBUTE, 2, 9, "+1 economy")]
    public void A_label_promises_and_threatens_nothing_that_cannot_happen(RewardType type, int change, int level, string label)
    {
        (game.Player.LegacyScore, game.Player.AttributeEconomy) = (level, level);
        var reward = new VeyrandTriggerEvent.ChoiceReward { Type = type, RewardNumberValue = change };

        Assert.Equal(label, reward.GetRewardLabel(game.Player, triggerEvent, TranslationService.Instance));
    }

    [Fact]
    public void No_label_adds_a_loss()
    {
        Assert.NotNull(game.Player.GetPlayerArmy());

        // The query is lazy, so the labels are built while the assertion walks through them. It
        // covers the success and failure rewards of both catalogues, all read for the same player
        // and event.
        var labels =
            from record in game.Driver.EventMetadatas.ListTriggerEvents.Concat(game.Driver.EventMetadatas.ListRandomEvents)
            from reward in record.ListChoices.SelectMany(choice => choice.ListSuccessRewards.Concat(choice.ListFailureRewards))
            select reward.GetRewardLabel(game.Player, triggerEvent, TranslationService.Instance);

        Assert.DoesNotContain(labels, label => label.Contains("+-", StringComparison.Ordinal));
    }

    [Fact]
    public void Places_and_the_realm_change_in_the_living_world()
    {
        var county = triggerEvent.GetCountyFromParameters();
        var province = triggerEvent.GetProvinceFromParameters();
        county.ForceSetOpinion(50);
        province.ListCounties[1].ForceSetOpinion(50);

        // The named county gets both changes, 50 + 7 + 3 = 60, while its neighbour in the province
        // gets only the second, 50 + 3 = 53. This needs the named county to be another one than
        // the second in the list.
        Apply(new() { Type = RewardType.COUNTY_OPINION, RewardNumberValue = 7 });
        Apply(new() { Type = RewardType.PROVINCE_OPINION, RewardNumberValue = 3 });

        Assert.Equal((60, 53), (county.PopulationOpinion, province.ListCounties[1].PopulationOpinion));
    }

    [Fact]
    public void A_new_courtier_has_the_wanted_people_and_age()
    {
        // The count before the reward is also the index of the newcomer, as long as new characters
        // are added at the end of the list.
        var count = VeyrandCharacterEngine.Instance.GetNpcs().Count;

        Apply(new() { Type = RewardType.ADD_COURTIER_NPC, CourtierCulture = VeyrandNpc.Culture.Celtic, IsNewCourtierMale = false });

        var courtier = VeyrandCharacterEngine.Instance.GetNpcs()[count];
        Assert.True(courtier.IsFemale());
        Assert.Equal(VeyrandNpc.Culture.Celtic, courtier.CharacterCulture);
        Assert.InRange(courtier.Age, 20, 35);
        Assert.Contains(courtier, VeyrandCharacterEngine.Instance.GetListCourtisansForNpc(game.Player));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_the_unmarried_can_be_married_by_an_event(bool isTaken)
    {
        // Both are made single and of opposite sex first, so that the spouse set below is the one
        // thing that differs between the two cases.
        target.ClearMarriage();
        second.ClearMarriage();
        second.Gender = target.IsMale() ? Npc.GENDER_FEMALE : Npc.GENDER_MALE;
        target.SpouseId = isTaken ? game.Player.Id : null;
        var reward = new VeyrandTriggerEvent.ChoiceReward { Type = RewardType.MARRIAGE_BETWEEN_TARGETS };

        // The label must be read before the reward is applied, since the wedding itself would make
        // the target taken.
        Assert.Equal(isTaken, string.IsNullOrEmpty(reward.GetRewardLabel(game.Player, triggerEvent, TranslationService.Instance)));
        Apply(reward);

        // The second character's spouse comes first in the pair. When the target is taken, the
        // second stays single and the target keeps the player as spouse.
        Assert.Equal(isTaken ? (null, game.Player.Id) : (target.Id, second.Id), (second.SpouseId, target.SpouseId));
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Passes the targets found in the constructor, even if a test has changed the event's
    /// parameters since. A test about somebody else must call the engine itself.
    /// </summary>
    private void Apply(VeyrandTriggerEvent.ChoiceReward reward) =>
        VeyrandEventDirectorEngine.Instance.ApplyEventReward(triggerEvent, null, reward, game.Player, target, second);

    private int GetLevel(VeyrandNpc npc) => VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(game.Player, npc, true).RelationshipLevel;

    /// <summary>
    /// Writes to the relationship object the engine returns. GetLevel looks it up again, so the
    /// tests rely on both calls reaching the same stored relationship.
    /// </summary>
    private void SetLevel(VeyrandNpc npc, int level) =>
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(game.Player, npc, true).RelationshipLevel = level;
}
