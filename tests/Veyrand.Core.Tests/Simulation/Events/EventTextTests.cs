using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class EventTextTests
{
    [Fact]
    public void Two_targets_keep_their_own_names_and_words_whatever_the_order_of_the_parameters()
    {
        using var game = TestGame.Start();
        var subjects = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(game.Player);
        var man = subjects.Find(npc => npc.IsMale());
        var woman = VeyrandCharacterEngine.Instance.GetNpcById(man.SpouseId) ?? subjects.Find(npc => npc.IsFemale());
        man.FirstName = "Odo";
        woman.FirstName = "Berta";
        var record = new VeyrandTriggerEvent
        {
            Title = "{TARGET2} and {TARGET}",
            ListPossibleTexts = ["UHEA tells {{HER2}} that OWN brother saw {{OWN2}}. {f:TARGET}!"],
        };

        record.SetParameters(new Dictionary<string, object> { ["target"] = man, ["{TARGET2}"] = woman }, game.Player);

        Assert.Matches("^<link=npc/[^>]+>[^<]*<b>Berta</b></link> and <link=npc/[^>]+>[^<]*<b>Odo</b></link>$", record.GetTitle());
        Assert.Equal("He tells her that his brother saw her. Odo!", record.GetText());
    }

    [Theory]
    [InlineData(40, 299, false)]
    [InlineData(40, 300, true)]
    [InlineData(200, 599, false)]
    [InlineData(200, 600, true)]
    public void People_talk_of_the_gold_of_whoever_says_that_he_has_none(int asked, int gold, bool isTalkedOf)
    {
        using var game = TestGame.Start();
        var lord = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(game.Player)[0];
        lord.Gold = gold;
        var record = new VeyrandTriggerEvent { Title = "A loan", ListPossibleTexts = ["The purse is empty."], PleadsPoverty = true };

        record.SetParameters(new Dictionary<string, object> { ["target"] = lord, ["gold"] = asked }, game.Player);

        Assert.Equal(isTalkedOf, record.GetText() != "The purse is empty.");
    }

    [Theory]
    [InlineData(-40, -40, 40, 40)]
    [InlineData(-10, -30, 10, 30)]
    [InlineData(20, -15, 0, 15)]
    [InlineData(-15, 0, 0, 0)]
    public void A_choice_with_dice_knows_what_it_costs_in_any_case_and_what_a_failure_costs(int success, int failure, int certain, int ofFailure)
    {
        using var game = TestGame.Start();
        var choice = new VeyrandTriggerEvent.EventChoice { HasTest = true, ListSuccessRewards = [Gold(success)], ListFailureRewards = [Gold(failure)] };
        var story = new VeyrandTriggerEvent { ListChoices = [choice] };

        Assert.Equal((certain, ofFailure), (choice.GetCertainPrice(game.Player, story), choice.GetPriceOfFailure(game.Player, story)));

        static VeyrandTriggerEvent.ChoiceReward Gold(int gold) =>
            new() { Type = VeyrandTriggerEvent.ChoiceReward.RewardType.GIVE_GOLD_PLAYER, RewardNumberValue = gold };
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_gave_the_order_reads_you_and_his_helpers_read_his_name(bool isOwnPlot)
    {
        using var game = TestGame.Start();
        var dukes = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false);
        var (victim, plotter) = (dukes[0], isOwnPlot ? game.Player : dukes[1]);
        var parameters = new Dictionary<string, object> { ["target"] = victim, [VeyrandTriggerEvent.CONST_KEY_TARGET2_KEYWORD] = plotter };
        for (var murder = VeyrandTriggerEvent.TriggerEvent.AssassinationSuccessWithReveal;
            murder <= VeyrandTriggerEvent.TriggerEvent.AssassinationFailureWithoutReveal;
            murder++)
        {
            var record = game.Driver.EventMetadatas.GetTriggerEventForType(
                game.World, game.Player, murder, game.Driver.GetSaveSettings(), DataContainer.Instance.GetGameSettingsSync(), parameters);
            Assert.All(record.ListPossibleTexts, text => Assert.NotEqual(isOwnPlot, text.Contains("{TARGET2}", StringComparison.Ordinal)));
        }
    }

    [Fact]
    public void Two_faiths_that_quarrel_over_a_province_are_its_own_and_its_dukes()
    {
        using var game = TestGame.Start();
        var duke = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false)[0];
        var faiths = game.Driver.VeyrandReligionMetadatas.ListReligions;
        var (ofDuke, ofProvince) = (faiths[0], faiths[1]);
        duke.CurrentReligionId = ofDuke.Id;
        var record = new VeyrandTriggerEvent
        {
            Trigger = VeyrandTriggerEvent.TriggerEvent.DukeWithDifferentReligionUnrest,
            Title = "A bridge",
            ListPossibleTexts = ["{RELIGION} against {RELIGION2}, the {FAITH} bell against the {FAITH2} one"],
        };

        record.SetParameters(
            new Dictionary<string, object> { ["{TARGET}"] = duke, ["{RELIGION2}"] = ofProvince.GetName(), ["{RELIGION}"] = ofProvince }, game.Player);

        Assert.Equal(
            $"{ofDuke.GetName()} against {ofProvince.GetName()}, the {ofDuke.FaithText.Text} bell against the {ofProvince.FaithText.Text} one",
            record.GetText());
    }

    [Fact]
    public void A_faith_that_was_stored_in_another_language_is_named_in_todays()
    {
        using var game = TestGame.Start();
        var duke = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false)[0];
        var ofProvince = game.Driver.VeyrandReligionMetadatas.ListReligions[1];
        var record = new VeyrandTriggerEvent
        {
            Trigger = VeyrandTriggerEvent.TriggerEvent.DukeWithDifferentReligionUnrest,
            Title = "A bridge",
            ListPossibleTexts = ["{RELIGION2}, the {FAITH2} one"],
        };

        record.SetParameters(new Dictionary<string, object> { ["{TARGET}"] = duke, ["{RELIGION2}"] = "Une foi", ["{RELIGION}"] = ofProvince }, game.Player);

        Assert.Equal($"{ofProvince.GetName()}, the {ofProvince.FaithText.Text} one", record.GetText());
    }

    [Theory]
    [InlineData(Npc.GENDER_FEMALE, Npc.GENDER_FEMALE, "elles")]
    [InlineData(Npc.GENDER_FEMALE, Npc.GENDER_MALE, "ils")]
    [InlineData(Npc.GENDER_MALE, Npc.GENDER_MALE, "ils")]
    public void Only_two_women_are_told_of_as_women(int first, int second, string told)
    {
        using var game = TestGame.Start();
        var dukes = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false);
        (dukes[0].Gender, dukes[1].Gender) = (first, second);
        var record = new VeyrandTriggerEvent { Title = "A quarrel", ListPossibleTexts = ["{{B:ils/elles}}"] };

        record.SetParameters(new Dictionary<string, object> { ["target"] = dukes[0], ["target2"] = dukes[1] }, game.Player);

        Assert.Equal(told, record.GetText());
    }

    [Fact]
    public void Soldiers_are_named_in_words()
    {
        using var game = TestGame.Start();
        var record = new VeyrandTriggerEvent { Title = "Drill", ListPossibleTexts = ["The UNIT_TYPE company marches."] };

        record.SetParameters(new Dictionary<string, object> { ["UNIT_TYPE"] = VeyrandArmyUnit.UnitType.Archer }, game.Player);

        Assert.Equal("The archer company marches.", record.GetText());
    }

    [Fact]
    public void A_template_chooses_words_and_leaves_no_marker()
    {
        using var game = TestGame.WithoutWorld();
        var engine = new BaseProceduralTextEngine();
        engine.InitMetadata(new ProceduralTextMetadata
        {
            ListPlacesToVisit = new ProceduralTextSample { ListWords = ["abbey"] },
            ListSynonyms = [new ProceduralTextSynonym { Token = "house", ListSynonyms = ["hall"], IsTokenAValidChoice = false }],
        });

        var text = engine.ReplaceAllProceduralText("{Rain|Rain}, [syn:House] and [syn:barn]: VISITPLACE{|} (if:npc_tag=cook then=x)RN1000 RN1000", '|');

        Assert.Matches(@"^Rain, Hall and barn: an abbey (\d+) \1$", text);
        Assert.InRange(int.Parse(text.Split(' ')[^1]), 1, 1001);
    }

    [Fact]
    public void What_the_label_promises_is_what_the_reward_pays()
    {
        using var game = TestGame.Start();
        game.Player.Gold = 1000;
        var reward = new VeyrandTriggerEvent.ChoiceReward
        {
            Type = VeyrandTriggerEvent.ChoiceReward.RewardType.GIVE_GOLD_PLAYER,
            DoesScaleWithPlayerGold = true,
            GoldScaledMinPercentage = 1,
            GoldScaledMaxPercentage = 90,
        };
        var choice = new VeyrandTriggerEvent.EventChoice { Label = "Take it", ListSuccessRewards = [reward] };
        var triggerEvent = new VeyrandTriggerEvent { Title = "A chest", ListPossibleTexts = ["Open."], ListChoices = [choice] };
        triggerEvent.SetParameters([], game.Player);

        var promised = choice.GetSuccessRewardsLabel(game.Player, triggerEvent, TranslationService.Instance);
        VeyrandEventDirectorEngine.Instance.ApplyChoice(triggerEvent, choice);

        Assert.Equal(promised, $"+{game.Player.Gold - 1000} COINS");
    }

    [Fact]
    public void Several_rewards_read_as_one_sentence_in_which_only_names_are_tall()
    {
        using var game = TestGame.Start();
        var target = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(game.Player)[0];
        target.FirstName = "Odo";
        var choice = new VeyrandTriggerEvent.EventChoice
        {
            ListSuccessRewards =
            [
                new() { Type = VeyrandTriggerEvent.ChoiceReward.RewardType.INCREASE_HEALTH_PLAYER },
                new() { Type = VeyrandTriggerEvent.ChoiceReward.RewardType.CHANGE_RELATIONSHIP_WITH_TARGET, RewardNumberValue = 5 },
                new() { Type = VeyrandTriggerEvent.ChoiceReward.RewardType.LEGACY_SCORE, RewardNumberValue = 2 },
            ],
        };
        var triggerEvent = new VeyrandTriggerEvent { Title = "A cure", ListPossibleTexts = ["Drink."], ListChoices = [choice] };
        triggerEvent.SetParameters(new Dictionary<string, object> { ["target"] = target }, game.Player);

        Assert.Matches("^Your health .*, Odo: .*, legacy [+]2$", choice.GetSuccessRewardsLabel(game.Player, triggerEvent, TranslationService.Instance));
    }
}
