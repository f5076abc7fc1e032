using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

public sealed class PendingEventTests
{
    [Fact]
    public void An_activity_plays_out_on_its_days_also_across_a_save()
    {
        using var game = TestGame.Start();
        var activity = new VeyrandActivityMetadata
        {
            Type = VeyrandActivityMetadata.ActivityType.ChainOfEvents,
            DelayBeforeStart = 2,
            StartTriggerEvent = EventType.BanquetStart,
            ListTriggerEvents = [EventType.BanquetEvent],
            MinNumberOfEvents = 3,
            MaxNumberOfEvents = 3,
            DelayMinBetweenEvents = 4,
            DelayMaxBetweenEvents = 4,
            DelayBeforeEnd = 6,
            EndTriggerEvent = EventType.BanquetEnd,
        };
        game.RunDays(100);
        var shown = new List<(EventType, int)>();
        game.Platform.Ui.Answer = (triggerEvent, _) =>
        {
            if (triggerEvent.Trigger is EventType.BanquetStart or EventType.BanquetEvent or EventType.BanquetEnd)
            {
                shown.Add((triggerEvent.Trigger, game.World.CurrenDayIndex - 100));
            }

            return Task.FromResult(true);
        };

        VeyrandEventDirectorEngine.Instance.StartActivityEventsChain(game.Player, activity, game.World);
        game.RunDays(7);
        game.Driver.SaveGame();
        game.Leave();
        game.Load();
        game.RunDays(20);

        Assert.Equal(
            [(EventType.BanquetStart, 2), (EventType.BanquetEvent, 6), (EventType.BanquetEvent, 10), (EventType.BanquetEvent, 14), (EventType.BanquetEnd, 20)],
            shown);
    }

    /// <summary>A plague strikes the king's province, and he gives a ball, which anybody may do.</summary>
    [Theory]
    [InlineData("", "DisasterPlagueStart, ActivityBall, BallEnd, DisasterPlagueEnd")]
    [InlineData("loses the crown", "DisasterPlagueStart, ActivityBall, BallEnd")]
    [InlineData("loses the province", "DisasterPlagueStart, ActivityBall, BallEnd")]
    public void Nobody_asks_a_king_about_what_he_no_longer_rules(string turn, string letters)
    {
        using var game = TestGame.Start();
        var (director, characters) = (VeyrandEventDirectorEngine.Instance, VeyrandCharacterEngine.Instance);
        var province = game.World.GetProvincesInKingdom(game.Kingdom)[^1];
        var plague = new VeyrandActivityMetadata
        {
            Type = VeyrandActivityMetadata.ActivityType.Disaster,
            StartTriggerEvent = EventType.DisasterPlagueStart,
            EndTriggerEvent = EventType.DisasterPlagueEnd,
            DelayBeforeEnd = 20,
        };
        var ball = new VeyrandActivityMetadata
        {
            Type = VeyrandActivityMetadata.ActivityType.ChainOfEvents,
            IsOnlyForKings = false,
            DelayBeforeStart = 2,
            StartTriggerEvent = EventType.ActivityBall,
            EndTriggerEvent = EventType.BallEnd,
            DelayBeforeEnd = 12,
        };
        director.StartActivityEventsChain(
            game.Player, plague, game.World, parameters: new() { [VeyrandTriggerEvent.CONST_KEY_PROVINCE] = province, ["TKINGDOM"] = game.Kingdom });
        director.StartActivityEventsChain(game.Player, ball, game.World);
        game.RunDays(5);
        if (turn == "loses the crown")
        {
            var usurper = characters.GetListDukesInKingdom(game.Kingdom.Id, canIncludeKing: false)[0];
            characters.SwapJobBetweenNpcs(game.Player, usurper, null, game.Player.GetHighestJob(), isGift: false);
        }
        else if (turn == "loses the province")
        {
            province.ChangeKingdom(game.World.ListKingdoms.Find(kingdom => kingdom != game.Kingdom).Id);
        }

        game.SaveAndLoad();
        game.RunDays(25);

        var told = game.Platform.Ui.ShownEvents.Select(shown => shown.Trigger)
            .Where(trigger => trigger != EventType.Generic && (plague.Tells(trigger) || ball.Tells(trigger)));
        Assert.Equal(letters, string.Join(", ", told));
    }

    /// <summary>So it was saved before a chain knew to whose realm it belongs.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_plague_of_an_older_game_is_the_kings_business_too(bool isKing)
    {
        using var game = TestGame.Start();
        var parameters = new Dictionary<string, object> { ["province"] = game.World.GetProvincesInKingdom(game.Kingdom)[^1], ["TKINGDOM"] = game.Kingdom };
        game.Driver.TriggerEvent(EventType.DisasterPlagueEnd, parameters, 10);
        if (!isKing)
        {
            var usurper = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, canIncludeKing: false)[0];
            VeyrandCharacterEngine.Instance.SwapJobBetweenNpcs(game.Player, usurper, null, game.Player.GetHighestJob(), isGift: false);
        }

        game.SaveAndLoad();
        game.RunDays(15);

        Assert.Equal(isKing, game.Platform.Ui.ShownEvents.Exists(shown => shown.Trigger == EventType.DisasterPlagueEnd));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_walks_by_the_mill_with_somebody_elses_bride(bool hasMarried)
    {
        using var game = TestGame.Start();
        var beloved = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_FEMALE);
        var rival = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_MALE);
        (beloved.Age, rival.Age) = (25, 25);
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(game.Player, beloved, true).StartCourtship();
        game.Driver.TriggerEvent(EventType.LoveCourtingEvent, new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET] = beloved }, 3);
        if (hasMarried)
        {
            beloved.BecomeSpouse(rival);
        }

        game.RunDays(5);

        Assert.Equal(!hasMarried, game.Platform.Ui.ShownEvents.Exists(told => told.Trigger == EventType.LoveCourtingEvent));
    }

    /// <summary>Nobody spends an evening with the dead, and the son who follows his father not the one that was meant for his parents.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Love_ends_with_death_and_other_news_comes_all_the_same(bool isPlayerDying)
    {
        using var game = TestGame.Start();
        var father = game.Player;
        var wife = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_FEMALE);
        var son = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_MALE);
        (father.Age, wife.Age, son.Age) = (45, 42, 19);
        (father.SpouseId, wife.SpouseId) = (wife.Id, father.Id);
        son.SetParent(father, wife);
        var activities = VeyrandEventDirectorEngine.Instance.VeyrandNpcActivityMetadatas.ListNpcActivities
            .FindAll(activity => activity.RequiresSpouse || activity.RequiresPotentialLover);
        foreach (var activity in activities)
        {
            VeyrandEventDirectorEngine.Instance.StartActivityEventsChain(father, activity, game.World, wife);
        }

        var parameters = new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET] = wife };
        game.Driver.TriggerEvent(EventType.Mariage, parameters, 0);
        game.Driver.TriggerEvent(EventType.FamousCharacterAppears, parameters, 5);
        Assert.True(game.Driver.ListTriggerEvents.Count > activities.Count);
        var shown = new List<EventType>();
        game.Platform.Ui.Answer = (triggerEvent, _) =>
        {
            shown.Add(triggerEvent.GetTargetNpc() == wife ? triggerEvent.Trigger : EventType.Generic);
            return Task.FromResult(true);
        };

        (isPlayerDying ? father : wife).IsDying = true;
        game.RunDays(40);

        Assert.Same(isPlayerDying ? son : father, game.Player);
        Assert.Equal(
            isPlayerDying ? [EventType.FamousCharacterAppears] : [EventType.Mariage, EventType.FamousCharacterAppears],
            shown.Where(type => type is not (EventType.Generic or EventType.DeathPartner)));
    }

    [Fact]
    public void The_heir_of_a_new_king_is_crowned_once_and_hears_neither_that_he_was_murdered_nor_of_his_sister_as_his_child()
    {
        using var game = TestGame.Start();
        var father = game.Player;
        var son = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_MALE);
        (father.Age, son.Age) = (60, 19);
        son.SetParent(father, VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_FEMALE));
        var heir = VeyrandCharacterEngine.Instance.GetExpectedHeir(father);
        game.Driver.TriggerEvent(EventType.Coronation, new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET] = father }, 15);
        var ambush = new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET2] = heir, [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = son };
        game.Driver.TriggerEvent(EventType.PrinceAmbushBrotherSuccess, ambush, 20);
        var widow = new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = son };
        game.Driver.TriggerEvent(EventType.DeathPartner, widow, 0);
        game.Driver.TriggerEvent(EventType.CrownLost, widow, 0);
        var sister = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_FEMALE);
        sister.Age = 12;
        var birthday = new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET] = sister };
        game.Driver.TriggerEvent(EventType.ChildReachesAgeTwelve, birthday, 5);
        father.IsDying = true;

        game.RunDays(40);

        Assert.Same(heir, game.Player);
        Assert.Same(heir, Assert.Single(game.Platform.Ui.ShownEvents, shown => shown.Trigger == EventType.Coronation).GetTargetNpc());
        Assert.DoesNotContain(
            game.Platform.Ui.ShownEvents,
            shown => shown.Trigger is EventType.PrinceAmbushBrotherSuccess
                or EventType.DeathPartner
                or EventType.CrownLost
                or EventType.ChildReachesAgeTwelve);
    }

    /// <summary>"Odo has ended your alliance" is no news to Odo; how his father was murdered is.</summary>
    [Theory]
    [InlineData(EventType.AllianceBroken, VeyrandTriggerEvent.CONST_KEY_TARGET, 0, false)]
    [InlineData(EventType.AllianceBroken, VeyrandTriggerEvent.CONST_KEY_TARGET, 5, false)]
    [InlineData(EventType.PlotAgainstPlayerDiscovered, VeyrandTriggerEvent.CONST_KEY_ATTACKER, 0, false)]
    [InlineData(EventType.AssassinationAgainstPlayerSuccess, VeyrandTriggerEvent.CONST_KEY_TARGET2_KEYWORD, 0, true)]
    public void An_heir_gets_the_letters_of_his_father_but_none_about_himself(EventType trigger, string key, int daysBeforeDeath, bool isTold)
    {
        using var game = TestGame.Start();
        var father = game.Player;
        var son = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_MALE);
        var friend = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_MALE);
        (father.Age, son.Age) = (60, 30);
        son.SetParent(father, VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_FEMALE));
        var heir = VeyrandCharacterEngine.Instance.GetExpectedHeir(father);
        var told = new List<VeyrandNpc>();
        game.Platform.Ui.Answer = (shown, _) =>
        {
            told.AddRange(shown.Trigger == trigger ? shown.GetParameters().Values.OfType<VeyrandNpc>() : []);
            return Task.FromResult(true);
        };
        foreach (var npc in new[] { heir, friend })
        {
            game.Driver.TriggerEvent(trigger, new Dictionary<string, object> { [key] = npc }, 0);
        }

        game.RunDays(daysBeforeDeath);
        father.IsDying = true;
        game.RunDays(3);

        Assert.Same(heir, game.Player);
        told.AddRange(VeyrandEventDirectorEngine.Instance.GetListEventsInQueue()
            .Where(letter => letter.Trigger == trigger).SelectMany(letter => letter.GetParameters().Values.OfType<VeyrandNpc>()));
        Assert.Equal(isTold ? [heir, friend] : [friend], told);
    }

    /// <summary>A grown heir sees the guests of the house off; whom his father went to see he has never met.</summary>
    [Theory]
    [InlineData(EventType.BanquetEnd, 5, false)]
    [InlineData(EventType.BanquetEnd, 30, true)]
    [InlineData(EventType.FriendsVisit, 30, false)]
    [InlineData(EventType.LordsTableEnd, 30, false)]
    [InlineData(EventType.NeighboursJoustEnd, 30, false)]
    [InlineData(EventType.OrdersSacredText, 30, false)]
    [InlineData(EventType.LordContestingPlayerOnBattlefield, 30, false)]
    public void An_heir_goes_on_with_his_fathers_feast_but_not_with_his_visits(EventType trigger, int age, bool isTold)
    {
        using var game = TestGame.Start();
        var father = game.Player;
        VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_MALE)
            .SetParent(father, VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, father, Npc.GENDER_FEMALE));
        VeyrandCharacterEngine.Instance.GetExpectedHeir(father).Age = age;
        game.Driver.TriggerEvent(trigger, [], 2);
        Assert.Single(game.Driver.ListTriggerEvents, waiting => waiting.Trigger == trigger);
        father.IsDying = true;

        game.RunDays(5);

        Assert.Equal(isTold, game.Platform.Ui.ShownEvents.Exists(shown => shown.Trigger == trigger));
    }

    /// <summary>Who was asked for peace comes three months later, to the one who asked and to no heir.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_comes_of_a_story_is_about_the_same_person_also_across_a_save_and_ends_with_the_character(bool isPlayerDying)
    {
        using var game = TestGame.Start();
        var wife = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_FEMALE);
        var son = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_MALE);
        var enemy = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_MALE);
        (game.Player.Age, wife.Age, son.Age, enemy.Age) = (45, 42, 19, 30);
        son.SetParent(game.Player, wife);
        var story = game.Driver.EventMetadatas.CopyOf(game.Driver.EventMetadatas.ListRandomEvents.Find(record => record.Id == "the-gift-that-was-returned"));
        story.SetParameters(new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET] = enemy }, game.Player);
        var choice = story.ListChoices.Find(answer => answer.ListSuccessRewards.Exists(reward => reward.TriggerEventType == EventType.EnemyAtTheGate));
        choice.ListSuccessRewards.ForEach(
            reward => VeyrandEventDirectorEngine.Instance.ApplyEventReward(story, choice, reward, game.Player, enemy, secondTargetNpc: null));
        var day = game.World.CurrenDayIndex;
        var shown = new List<(string Whom, int Delay)>();
        game.Platform.Ui.Answer = (triggerEvent, _) =>
        {
            if (triggerEvent.Trigger == EventType.EnemyAtTheGate)
            {
                shown.Add((triggerEvent.GetTargetNpc().Id, game.World.CurrenDayIndex - day));
            }

            return Task.FromResult(true);
        };

        game.RunDays(10);
        game.Driver.SaveGame();
        game.Leave();
        game.Load();
        game.Player.IsDying = isPlayerDying;
        game.RunDays(100);

        Assert.Equal(isPlayerDying, game.Player.Id == son.Id);
        Assert.Equal(isPlayerDying ? [] : [(enemy.Id, 90)], shown);
    }

    [Fact]
    public void In_an_iron_game_no_answer_can_be_taken_back_by_leaving()
    {
        using var game = TestGame.Start();
        game.Driver.GetSaveSettings().IsIronManMode = true;
        game.Driver.SaveGame();
        game.Platform.Ui.Answer = (_, _) =>
        {
            game.Player.ChangeGold(-30, null);
            return Task.FromResult(true);
        };
        var gold = game.Player.Gold;
        game.Driver.TriggerEvent("A bet", "You have lost it.", "Pay");
        game.Driver.DisplayTriggerEvent(game.Driver.ListTriggerEvents[^1], true);

        game.Leave();
        game.Load();

        Assert.Equal(gold - 30, game.Player.Gold);
        Assert.Empty(game.Driver.ListTriggerEvents);
    }

    [Fact]
    public void A_loaded_event_is_the_same_one_and_changes_the_living_world()
    {
        using var game = TestGame.Start(changeCatalogues: AddVariants);
        var province = game.World.GetProvincesInKingdom(game.Kingdom)[0];
        var parameters = EventParameters.Create(["target2", "target", "TKINGDOM", "province", "county", "{RELIGION}", "gold"]);
        for (var i = 0; i < 10; i++)
        {
            game.Driver.TriggerEvent(EventType.ActivityDiplomaticVisit, new Dictionary<string, object>(parameters), 5 + i);
        }

        var notification = game.Driver.EventMetadatas.CopyOf(game.Driver.EventMetadatas.GetListEventsOfType(EventType.EconomyReport)[0]);
        notification.SetParameters(new Dictionary<string, object> { ["county"] = province.ListCounties[1] }, game.Player);
        VeyrandEventDirectorEngine.Instance.AddEventToQueue(notification);
        var ids = game.Driver.ListTriggerEvents.Select(pending => pending.Id).ToList();
        var temperature = VeyrandEventDirectorEngine.Instance.EventDirectorData.Temperature;

        game.Driver.SaveGame();
        game.Leave();
        game.Load(AddVariants);

        Assert.Equal(ids, game.Driver.ListTriggerEvents.Select(pending => pending.Id));
        Assert.Equal(temperature, VeyrandEventDirectorEngine.Instance.EventDirectorData.Temperature);
        var loaded = game.Driver.ListTriggerEvents[0];
        province = game.World.GetProvinceById(province.MapProvinceId);
        Assert.Same(province, loaded.GetProvinceFromParameters());
        Assert.Same(province.ListCounties[0], loaded.GetCountyFromParameters());
        Assert.Same(game.Kingdom, loaded.GetKingdomFromParameters());
        Assert.Same(VeyrandCharacterEngine.Instance.GetNpcById(loaded.GetTargetNpc().Id), loaded.GetTargetNpc());
        Assert.Equal(120, loaded.GetGoldFromParameters());
        Assert.NotNull(loaded.GetReligionFromParameters());
        var opened = Assert.Single(VeyrandEventDirectorEngine.Instance.GetListEventsInQueue());
        Assert.Same(province.ListCounties[1], opened.GetCountyFromParameters());
    }

    /// <summary>
    /// Older games raised these without the law or the new rank that the texts name today, and stored a kind of soldiers by its English name.
    /// </summary>
    [Theory]
    [InlineData("en", "archer")]
    [InlineData("fr", "archers")]
    [InlineData("tr", "okçu")]
    public void A_report_from_an_older_game_is_told_without_what_it_does_not_know(string language, string soldiers)
    {
        using var game = TestGame.StartRealWorld(language: language);
        EventType[] reports =
        [
            EventType.LawPassed, EventType.LawVoteExpired, EventType.NewPlayerNpc, EventType.ArmyTrainingCompleted, EventType.PledgeSuccess,
            EventType.PledgeFailed,
        ];
        var parameters = EventParameters.Create(["target", "{TARGET2}"]);
        parameters[VeyrandTriggerEvent.CONST_KEY_UNIT_TYPE] = VeyrandArmyUnit.UnitType.Archer;
        parameters["{REWARD}"] = parameters["REWARD"] = 3;
        foreach (var report in reports.SelectMany(report => Enumerable.Repeat(report, 3)))
        {
            game.Driver.TriggerEvent(report, new Dictionary<string, object>(parameters), 5);
        }

        game.Driver.SaveGame();
        game.Leave();
        game.Load();

        var loaded = game.Driver.ListTriggerEvents.Where(waiting => reports.Contains(waiting.Trigger)).ToList();
        Assert.Equal(3 * reports.Length, loaded.Count);
        Assert.All(loaded, waiting => Assert.DoesNotMatch(@"\{|UNIT_TYPE|:\s?\.", waiting.GetText()));
        Assert.Contains(loaded, waiting => waiting.GetText().Contains(soldiers, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>A save can be older than the stories of today.</summary>
    /// <summary>What older games kept as a letter may be told at once by now.</summary>
    [Theory]
    [InlineData(EventType.EconomyReport)]
    [InlineData(EventType.MonumentFinished)]
    public async Task A_letter_from_a_saved_game_is_gone_once_it_was_read(EventType trigger)
    {
        using var game = TestGame.Start();
        var letter = game.Driver.EventMetadatas.CopyOf(game.Driver.EventMetadatas.GetListEventsOfType(trigger)[0]);
        letter.SetParameters([], game.Player);
        VeyrandEventDirectorEngine.Instance.AddEventToQueue(letter);
        game.Driver.SaveGame();
        game.Leave();
        game.Load();

        await game.Driver.DisplayTriggerEvent(Assert.Single(VeyrandEventDirectorEngine.Instance.GetListEventsInQueue()), true);

        Assert.Single(game.Platform.Ui.ShownEvents, shown => shown.Id == letter.Id);
        Assert.Empty(VeyrandEventDirectorEngine.Instance.GetListEventsInQueue());
    }

    /// <summary>605 was the call of a friend abroad.</summary>
    [Theory]
    [InlineData(EventType.WarEndVictory, EventType.WarEndVictory)]
    [InlineData((EventType)605, EventType.WarSubjectCallForHelp)]
    public void A_waiting_event_whose_record_is_gone_is_told_by_another_of_its_type(EventType saved, EventType told)
    {
        using var game = TestGame.Start();
        game.Driver.TriggerEvent(told, new Dictionary<string, object> { ["target"] = game.Player }, 5);
        var waiting = game.Driver.ListTriggerEvents[^1];
        (waiting.Id, waiting.Trigger) = ("gone", saved);
        game.Driver.SaveGame();
        game.Leave();

        game.Load();

        Assert.Single(game.Driver.ListTriggerEvents, pending => pending.Trigger == told);
    }

    [Fact]
    public void The_letter_about_a_lost_caravan_names_its_master_also_after_a_load()
    {
        using var game = TestGame.Start(changeCatalogues: driver => driver.TradeMetadatas.CaravanProbabilityOfDeath = 100);
        var trade = VeyrandTradeEngine.Instance;
        var master = trade.GetListAvailableMerchants()[0];
        trade.GetTradeCaravanData().HireCaravanMaster(master);
        var destination = new TradeCaravanDestination { CriticalSuccessBonus = -200, CriticalFailureBonus = 200 };
        trade.StartNewCaravan(game.Player, VeyrandProvince.TradedGood.Wine, destination);
        trade.FinishTradeCaravan(game.World, game.Player);
        game.Driver.SaveGame();
        game.Leave();
        game.Load();

        var letter = Assert.Single(game.Driver.ListTriggerEvents, waiting => waiting.Trigger == EventType.TradeCaravanFinishedDeath);
        Assert.Equal(master.FirstName, letter.GetTargetNpc().FirstName);
    }

    [Fact]
    public void News_of_somebody_whom_nobody_remembers_is_not_told_after_a_load()
    {
        using var game = TestGame.Start();
        var known = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(game.Player)[0];
        foreach (var npc in new[] { new VeyrandNpc { Id = "long forgotten" }, known })
        {
            game.Driver.TriggerEvent(EventType.PrisonPrisonerDied, new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = npc }, 5);
        }

        game.Driver.SaveGame();
        game.Leave();
        game.Load();

        Assert.Equal(known.Id, Assert.Single(game.Driver.ListTriggerEvents, waiting => waiting.Trigger == EventType.PrisonPrisonerDied).GetTargetNpc().Id);
    }

    private static void AddVariants(VeyrandGameEngine driver) => driver.EventMetadatas = new VeyrandEventMetadatas
    {
        ListTriggerEvents = [.. driver.EventMetadatas.ListTriggerEvents, .. Enumerable.Range(0, 9).Select(number => new VeyrandTriggerEvent
        {
            Id = "visit-" + number,
            Trigger = EventType.ActivityDiplomaticVisit,
            Title = "A visit",
            ListPossibleTexts = ["{TARGET2} and {TARGET} meet in {COUNTY}."],
        })],
    };
}
