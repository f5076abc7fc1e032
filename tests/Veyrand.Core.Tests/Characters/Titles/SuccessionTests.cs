/*
 * Checks who takes over a dead ruler's titles, lands, gold and army, and what the player then
 * reads. A test builds a family with AddChild, AddBrother and AddCourtier, sets the inheritance
 * rule where it matters, lets someone Die and asks the character engine who holds the title now.
 * Kinship is set through ids such as FatherId and SpouseId, and MakeLonely takes a man's kin out
 * of the running. The fields kingdom and king belong to Northmark, while tests about the player
 * use game.Player and game.Kingdom. Kin, rule and ages must be in place before Die, because that
 * call settles the succession.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Tests.Characters;

/// <summary>Who takes over from whom, in the king's house of Northmark, which begins without wife or child.</summary>
public sealed class SuccessionTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly VeyrandCharacterEngine characters = VeyrandCharacterEngine.Instance;
    private readonly VeyrandKingdom kingdom;
    private readonly VeyrandNpc king;

    public SuccessionTests()
    {
        kingdom = game.World.ListKingdoms.First(candidate => candidate.Name == "Northmark");
        king = characters.GetKingdomKing(kingdom.Id);
        king.Age = 60;
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_king_with_daughters_only_is_followed_by_a_son_in_law_before_his_brother()
    {
        // The marriages are crossed: the younger daughter, 20, has the husband of 40, and the
        // elder, 25, the one of 22. The crown goes to the older husband, so the ages of the men
        // count and not those of the daughters.
        var youngerDaughter = AddChild(king, 20, Npc.GENDER_FEMALE);
        var elderDaughter = AddChild(king, 25, Npc.GENDER_FEMALE);
        var oldHusband = AddCourtier(40, Npc.GENDER_MALE);
        var youngHusband = AddCourtier(22, Npc.GENDER_MALE);
        youngerDaughter.BecomeSpouse(oldHusband);
        elderDaughter.BecomeSpouse(youngHusband);
        AddBrother(king, 58);

        Die(king);

        Assert.Same(oldHusband, characters.GetKingdomKing(kingdom.Id));

        oldHusband.ListChildrenIds.Clear();
        // This id leads to no person, yet both brothers take it over through AddBrother, so
        // kinship rests on equal ids alone. Of the two, 39 and 30 years old, the elder follows.
        oldHusband.FatherId = "unknown to the registry";
        var brother = AddBrother(oldHusband, 39);
        AddBrother(oldHusband, 30);
        Die(oldHusband);

        Assert.Same(brother, characters.GetKingdomKing(kingdom.Id));
    }

    [Fact]
    public void The_designated_son_comes_before_the_eldest_unless_he_cannot_follow()
    {
        kingdom.KingdomInheritanceRule = VeyrandKingdom.InheritanceRule.DesignatedHeir;
        var eldest = AddChild(king, 30, Npc.GENDER_MALE);
        var chosen = AddChild(king, 18, Npc.GENDER_MALE);
        kingdom.DesignatedHeirId = chosen.Id;

        Die(king);

        Assert.Same(chosen, characters.GetKingdomKing(kingdom.Id));

        var son = AddChild(chosen, 3, Npc.GENDER_MALE);
        // The designation now names the dead man's brother and not a child of his, so it is passed
        // over and the son of 3 follows.
        kingdom.DesignatedHeirId = eldest.Id;
        Die(chosen);

        Assert.Same(son, characters.GetKingdomKing(kingdom.Id));
    }

    [Fact]
    public void A_son_who_has_gone_abroad_leaves_the_crown_to_his_younger_brother_at_home()
    {
        var emigrant = AddChild(king, 30, Npc.GENDER_MALE);
        var son = AddChild(king, 20, Npc.GENDER_MALE);
        emigrant.CurrentKingdomId = game.World.ListKingdoms.First(other => other != kingdom).Id;

        Die(king);

        Assert.Same(son, characters.GetKingdomKing(kingdom.Id));
    }

    [Theory]
    [InlineData(100, true)]
    [InlineData(20, false)]
    public void Where_the_dukes_vote_their_favourite_is_crowned_before_the_kings_son(int opinion, bool isElected)
    {
        kingdom.KingdomInheritanceRule = VeyrandKingdom.InheritanceRule.Vote;
        var son = AddChild(king, 20, Npc.GENDER_MALE);
        var county = game.World.GetAllCountiesInKingdom(kingdom.Id)[0];
        var count = characters.GetCountyRuler(kingdom.Id, county, true, true);
        characters.SwapJobBetweenNpcs(count, son, null, count.GetListRulingJobs().Find(job => job.CountyId == county.Id), isGift: false);
        var dukes = characters.GetListDukesInKingdom(kingdom.Id, false);
        var favourite = dukes[^1];
        foreach (var duke in dukes)
        {
            characters.GetRelationshipBetweenNpcs(son, duke, true).RelationshipLevel = 0;
            // The condition below reads the same from both ends, so two dukes get the same value
            // in whichever order they come up. The favourite and the others are bound by the row's
            // opinion, the rest by 0. With 100 the favourite is crowned, with 20 the son.
            foreach (var other in dukes.Where(other => other != duke))
            {
                characters.GetRelationshipBetweenNpcs(duke, other, true).RelationshipLevel = duke == favourite || other == favourite ? opinion : 0;
            }
        }

        Die(king);

        var crowned = characters.GetKingdomKing(kingdom.Id);
        Assert.Same(isElected ? favourite : son, crowned);
        Assert.All(dukes.Where(duke => duke != crowned), duke => Assert.Equal(crowned.Id, duke.RulerId));
        AssertEveryTitleHasOneRuler();
    }

    /// <summary>Families drawn at random; whoever finds no heir in his own leaves his title to a lord or a stranger.</summary>
    [Fact]
    public void Who_is_shown_as_the_heir_is_who_takes_the_title()
    {
        var found = new HashSet<string>();
        var rules = new[] { VeyrandKingdom.InheritanceRule.FirstHeir, VeyrandKingdom.InheritanceRule.SalicLaw, VeyrandKingdom.InheritanceRule.DesignatedHeir };
        for (var i = 0; i < 120; i++)
        {
            var lords = characters.GetListAllRulingLordsInKingdom(kingdom.Id);
            // Every third round takes the king, so at least 40 of the 120 deaths test the crown
            // itself; the others take a lord drawn at random.
            var lord = i % 3 == 0 ? characters.GetKingdomKing(kingdom.Id) : lords.Sample();
            GiveFamily(lord);
            kingdom.KingdomInheritanceRule = rules.ToList().Sample();
            kingdom.DesignatedHeirId = characters.GetListNpcChildren(lord).Sample()?.Id;
            var title = lord.GetHighestRulingJob();
            var shown = characters.GetExpectedHeir(lord);

            Die(lord);

            // Single fails on no match and on more than one, so the title must have one living
            // holder even when no heir was shown.
            var holder = characters.GetNpcs().Single(npc => !npc.IsDead && npc.ListJobs.Exists(job => job.IsRuling
                && (job.Type, job.ProvinceId, job.CountyId) == (title.Type, title.ProvinceId, title.CountyId)
                && job.KingdomId == title.KingdomId));
            if (shown != null)
            {
                Assert.Same(shown, holder);
            }

            // The tests run from the closest kin outwards, and nephew is simply what is left when
            // none of them fits.
            found.Add(shown == null ? "nobody"
                : shown.IsChildrenOf(lord) ? "child"
                : characters.GetNpcById(shown.SpouseId)?.IsChildrenOf(lord) == true ? "son-in-law"
                : shown.FatherId == lord.FatherId ? "brother" : "nephew");
        }

        // The five labels are nobody, child, son-in-law, brother and nephew. All must turn up
        // within the 120 rounds, or the random families have left a branch untried.
        Assert.Equal(5, found.Count);
    }

    [Theory]
    [InlineData(VeyrandKingdom.InheritanceRule.SalicLaw, "King Duke", "Duke", "Count")]
    [InlineData(VeyrandKingdom.InheritanceRule.FirstHeir, "King Duke Duke Count", "", "")]
    public void Lands_are_shared_out_or_kept_together_as_the_law_says(VeyrandKingdom.InheritanceRule rule, string first, string second, string third)
    {
        kingdom.KingdomInheritanceRule = rule;
        var provinces = game.World.GetProvincesInKingdom(kingdom);
        // The king gathers two duchies and a county beside his crown, which makes four titles.
        // Under SalicLaw the sons of 30, 20 and 10 get crown and duchy, a duchy, and the county.
        // Under FirstHeir the eldest gets all four, and the other two show an empty string.
        TakeFromRuler(characters.GetProvinceRuler(provinces[0].MapProvinceId), JobType.Duke);
        TakeFromRuler(characters.GetProvinceRuler(provinces[1].MapProvinceId), JobType.Duke);
        TakeFromRuler(characters.GetCountyRuler(kingdom.Id, provinces[2].ListCounties[1], true, true), JobType.Count);
        var sons = new[] { 30, 20, 10 }.Select(age => AddChild(king, age, Npc.GENDER_MALE)).ToList();

        Die(king);

        Assert.Equal(
            [first, second, third], sons.Select(son => string.Join(" ", son.GetListRulingJobs().OrderByDescending(job => job.Type).Select(job => job.Type))));
        AssertEveryTitleHasOneRuler();
    }

    [Fact]
    public void A_duke_without_kin_leaves_his_land_to_the_king_and_his_people_keep_a_lord()
    {
        var duke = MakeLonely(characters.GetListDukesInKingdom(kingdom.Id, false)[0]);
        var subjects = characters.GetListDirectSubjects(duke);
        characters.GetRelationshipBetweenNpcs(subjects[0], duke, true).RelationshipLevel = 55;
        characters.GetRelationshipBetweenNpcs(subjects[0], king, true).RelationshipLevel = 20;

        Die(duke);

        Assert.Contains(king.GetListRulingJobs(), job => job.Type == JobType.Duke);
        Assert.All(subjects, subject => Assert.Same(king, characters.GetNpcOverlord(subject)));
        // The subject stood at 55 with his duke and at 20 with the king; once the king is his
        // lord, the 20 must have become 25.
        Assert.Equal(25, characters.GetRelationshipBetweenNpcs(subjects[0], king, false).RelationshipLevel);
        AssertEveryTitleHasOneRuler();
    }

    [Fact]
    public void A_nephew_follows_a_childless_count_and_a_son_serves_his_fathers_lord()
    {
        var count = MakeLonely(characters.GetRulingNpcsInKingdom(kingdom.Id).First(npc => npc.GetHighestJob().Type == JobType.Count));
        var duke = characters.GetNpcOverlord(count);
        count.FatherId = "long dead";
        var brother = AddBrother(count, 50);
        AddChild(brother, 12, Npc.GENDER_MALE);
        // The boy of 12 is only there as a rival, whom the one of 15 must outrank. Their father
        // dies before the count does, so the claim comes down to them.
        var nephew = AddChild(brother, 15, Npc.GENDER_MALE);
        Die(brother);

        Die(count);

        Assert.Equal(JobType.Count, nephew.GetHighestRulingJob().Type);

        nephew.SetNewRuler(duke.Id);
        // AddChild makes the father the child's lord, so the last check shows that the son passes
        // from his father to the duke.
        var son = AddChild(nephew, 1, Npc.GENDER_MALE);
        Die(nephew);

        Assert.Equal(JobType.Count, son.GetHighestRulingJob().Type);
        Assert.Same(duke, characters.GetNpcOverlord(son));
    }

    [Fact]
    public void A_kingdom_without_any_man_who_could_rule_still_gets_a_king()
    {
        foreach (var npc in characters.GetNpcsInKingdom(kingdom.Id).Where(npc => npc != king))
        {
            npc.IsReligiousNpc = true;
        }

        var before = characters.GetNpcs().Count;

        Die(king);

        var newKing = characters.GetKingdomKing(kingdom.Id);
        Assert.True(newKing.CanRule());
        // GetNpcs lists the dead too, so the old king still counts, and two people must have been
        // added.
        Assert.Equal(before + 2, characters.GetNpcs().Count);
    }

    /// <summary>He inherits as the king's son, or is a count without kin, whom the king follows.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_becomes_king_after_one_of_the_computers_begins_with_ten_foot_soldiers(bool isSon)
    {
        // These locals hide the fields of the same names: the kingdom with the most provinces that
        // is not the player's takes the place of Northmark.
        var characters = VeyrandCharacterEngine.Instance;
        var kingdom = game.World.GetListCurrentKingdoms().Where(land => land != game.Kingdom).MaxBy(land => land.ComputedProvincesCount);
        var king = characters.GetKingdomKing(kingdom.Id);
        // The son inherits when the king dies. The ruling subject without an expected heir dies
        // himself, and the king takes over as the player. Either way game.Player ends as king of
        // this kingdom.
        var player = isSon
            ? AddChild(king, 40, Npc.GENDER_MALE)
            : characters.GetListDirectSubjects(king).Find(lord => lord.IsRuling() && characters.GetExpectedHeir(lord) == null);
        game.Player.IsPlayer = false;
        player.BecomesPlayerNpc();

        Die(isSon ? king : player);

        Assert.Same(characters.GetKingdomKing(kingdom.Id), game.Player);
        var unit = Assert.Single(game.Player.GetPlayerArmy().ListUnits);
        Assert.Equal((VeyrandArmyUnit.UnitType.Infantry, 10), (unit.Type, unit.Count));
    }

    [Fact]
    public void The_player_goes_on_as_the_heir()
    {
        var player = game.Player;
        player.Age = 60;
        player.Gold = 1000;
        player.GetPlayerArmy().ForceUnitCreation(VeyrandArmyUnit.UnitType.Infantry, 70);
        var armySize = player.GetPlayerArmy().GetArmySize();
        var heir = AddChild(player, 18, Npc.GENDER_MALE);
        heir.Gold = 100;
        player.ChildrenCount = 4;
        player.DynastyPoints = 3;
        VeyrandDynastySkillsEngine.Instance.UnlockSkill(player, VeyrandDynastySkill.DynastySkillSubtype.LearningAttribute, true);
        // Read after the skill is unlocked but before the death, so the extra point checked below
        // comes with the succession.
        var learning = heir.AttributeLearning;

        Die(player);

        Assert.Same(heir, game.Player);
        Assert.Equal(JobType.King, heir.GetHighestJob().Type);
        // The heir had 100 of his own, so 125 of the dead player's 1000 reach him.
        Assert.Equal(225, heir.Gold);
        Assert.Equal(armySize, heir.GetPlayerArmy().GetArmySize());
        Assert.Equal(learning + 1, heir.AttributeLearning);
        game.RunDays(3);
        Assert.False(game.Driver.IsScenarioFinished());
    }

    [Fact]
    public void The_player_hears_of_a_childs_eighth_birthday_on_whatever_day_it_falls()
    {
        var child = AddChild(game.Player, 7, Npc.GENDER_MALE);
        // Each round sets the child back to 7 with the birthday on the next day, so twelve days in
        // a row are tried. The events pile up in the driver's list, so after round 5 the count
        // must be 5.
        for (var time = 1; time <= 12; time++)
        {
            (child.Age, child.DayOfBirth) = (7, game.World.CurrenDayIndex + 1);

            game.Driver.AdvancedToNextDay();

            Assert.Equal(
                (8, time), (child.Age, game.Driver.ListTriggerEvents.Count(told => told.Trigger == VeyrandTriggerEvent.TriggerEvent.ChildReachesAgeEight)));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_takes_over_from_a_line_that_ended_is_told_why(bool hasSon)
    {
        var player = game.Player;
        player.Age = 60;
        if (hasSon)
        {
            AddChild(player, 18, Npc.GENDER_MALE);
        }

        Die(player);

        var news = game.Platform.Ui.ShownEvents.Single(shown => shown.Trigger == VeyrandTriggerEvent.TriggerEvent.NewPlayerNpc);
        Assert.Equal(!hasSon, news.GetText().Contains(TranslationService.Instance.GetString("titles_no_kin"), StringComparison.Ordinal));
        Assert.Contains("names the cause", news.GetText(), StringComparison.Ordinal);
    }

    [Fact]
    public void An_heir_reads_which_lands_his_brother_has_got()
    {
        game.Kingdom.KingdomInheritanceRule = VeyrandKingdom.InheritanceRule.SalicLaw;
        var provinces = game.World.GetProvincesInKingdom(game.Kingdom);
        foreach (var province in provinces.Take(2))
        {
            // The new owner is named here, as TakeFromRuler otherwise hands the land to the king
            // of Northmark.
            TakeFromRuler(characters.GetProvinceRuler(province.MapProvinceId), JobType.Duke, game.Player);
        }

        game.Player.Age = 60;
        AddChild(game.Player, 30, Npc.GENDER_MALE);
        var brother = AddChild(game.Player, 20, Npc.GENDER_MALE);

        Die(game.Player);

        var news = game.Platform.Ui.ShownEvents.Single(shown => shown.Trigger == VeyrandTriggerEvent.TriggerEvent.NewPlayerNpc).GetText();
        // The query runs only inside Assert.Single, after the death, and that check fails unless
        // the brother has got exactly one province.
        var lost = provinces.Where(province => characters.GetProvinceRuler(province.MapProvinceId) == brother).Select(province => province.Name);
        Assert.Contains(TranslationService.Instance.GetString("titles_shared_out", Assert.Single(lost)), news, StringComparison.Ordinal);
    }

    [Fact]
    public void A_king_who_takes_over_from_his_duke_is_not_told_that_he_has_become_a_king()
    {
        var duke = characters.GetListDukesInKingdom(kingdom.Id, false).First(lord => characters.GetExpectedHeir(lord) == null);
        game.Player.IsPlayer = false;
        duke.BecomesPlayerNpc();

        Die(duke);

        var news = game.Platform.Ui.ShownEvents.Single(shown => shown.Trigger == VeyrandTriggerEvent.TriggerEvent.NewPlayerNpc);
        Assert.Same(king, game.Player);
        Assert.Contains("You are still", news.GetText(), StringComparison.Ordinal);
    }

    [Fact]
    public void The_world_goes_on_after_the_last_of_the_players_line()
    {
        game.Driver.GetSaveSettings().IsAutoSaveEnabled = false;
        game.Player.IsPlayer = false;
        // A landless courtier without kin becomes the player, so his death leaves nobody to go on
        // with.
        var courtier = AddCourtier(30, Npc.GENDER_MALE);
        courtier.BecomesPlayerNpc();

        Die(courtier);

        Assert.True(game.Driver.IsScenarioFinished());
        // The 950 days are more than the 915 after which the next test finds a dead man gone from
        // the registry, so the run goes on past that point without a player.
        for (var day = 0; day < 950; day++)
        {
            game.Driver.AdvancedToNextDay();
        }

        Assert.Null(game.Player);
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void The_dead_stay_known_for_900_days_and_dukes_for_much_longer()
    {
        var duke = characters.GetListDukesInKingdom(kingdom.Id, false)[0];
        characters.MakeNpcDead(duke, 15);

        // The duke died on day 15. On days 915 and 916, which is 900 and 901 days later, he is
        // still found. On day 930, after 915 days, the registry has dropped him, and the history
        // engine still gives his name for the same id.
        characters.ClearDeadPeople(915);
        Assert.Same(duke, characters.GetNpcById(duke.Id));

        characters.ClearDeadPeople(916);
        Assert.Same(duke, characters.GetNpcById(duke.Id));

        characters.ClearDeadPeople(930);
        Assert.Null(characters.GetNpcById(duke.Id));
        Assert.Equal(duke.FirstName, VeyrandHistoryEngine.Instance.GetFamilyNpcFromId(duke.Id).FirstName);
    }

    /// <summary>
    /// CauseDeath sets the cause, then MakeNpcDead carries out the death and the succession. The
    /// day passed on is 10, whatever day the world has reached.
    /// </summary>
    private void Die(VeyrandNpc npc)
    {
        npc.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
        characters.MakeNpcDead(npc, 10);
    }

    private void GiveFamily(VeyrandNpc lord)
    {
        MakeLonely(lord);
        lord.Age = 60;
        for (var i = RandomExtension.NextInt(0, 2); i > 0; i--)
        {
            var child = AddChild(lord, RandomExtension.NextInt(1, 40), RandomExtension.NextInt(0, 3) == 0 ? Npc.GENDER_MALE : Npc.GENDER_FEMALE);
            if (child.IsFemale() && child.IsGrownUp && RandomExtension.GetRandomBool())
            {
                child.BecomeSpouse(AddCourtier(RandomExtension.NextInt(18, 50), Npc.GENDER_MALE));
            }
        }

        if (RandomExtension.GetRandomBool())
        {
            // The id is built from the lord's own, so brothers made in other rounds do not count
            // as his.
            lord.FatherId = "father of " + lord.Id;
            var brother = AddBrother(lord, RandomExtension.NextInt(20, 70));
            AddChild(brother, 10, Npc.GENDER_MALE);
            // When the coin makes the brother religious, he is passed over and his son of 10 gets
            // a chance to follow.
            brother.IsReligiousNpc = RandomExtension.GetRandomBool();
        }
    }

    private VeyrandNpc AddCourtier(int age, int gender, VeyrandKingdom home = null)
    {
        var npc = VeyrandKingdomGenerator.GenerateCourtisanNpc(home ?? kingdom, null, gender);
        npc.Age = age;
        return npc;
    }

    /// <summary>
    /// The age is set again after SetParent, so the caller's number holds whatever that call does
    /// to it. The child lives in the father's kingdom and has him as lord, not the king.
    /// </summary>
    private VeyrandNpc AddChild(VeyrandNpc father, int age, int gender)
    {
        var home = game.World.GetKingdomById(father.CurrentKingdomId);
        var child = AddCourtier(age, gender, home);
        child.SetParent(father, AddCourtier(60, Npc.GENDER_FEMALE, home));
        child.Age = age;
        child.SetNewRuler(father.Id);
        return child;
    }

    /// <summary>
    /// Fills in a father only where there is none. Two people without a father would get the same
    /// id here and count as brothers, so a test that needs separate families must set FatherId
    /// itself.
    /// </summary>
    private VeyrandNpc AddBrother(VeyrandNpc npc, int age)
    {
        npc.FatherId ??= "long dead";
        var brother = AddCourtier(age, Npc.GENDER_MALE);
        brother.FatherId = npc.FatherId;
        return brother;
    }

    /// <summary>
    /// The children stay in the registry but are barred from inheriting, and their marriages are
    /// cut so that no son-in-law follows. Without a FatherId no brother or nephew is found either.
    /// </summary>
    private VeyrandNpc MakeLonely(VeyrandNpc npc)
    {
        npc.FatherId = null;
        foreach (var child in characters.GetListNpcChildren(npc))
        {
            child.IsReligiousNpc = true;
        }

        foreach (var child in characters.GetListNpcChildren(npc))
        {
            child.SpouseId = null;
        }

        return npc;
    }

    private void TakeFromRuler(VeyrandNpc owner, JobType type, VeyrandNpc newOwner = null)
    {
        var job = owner.GetListRulingJobs().First(held => held.Type == type);
        characters.SwapJobBetweenNpcs(owner, newOwner ?? king, game.World.GetProvinceById(job.ProvinceId), job, false);
    }

    /// <summary>
    /// Each check fails on an empty title as well as on two holders, so it finds land that a
    /// succession has lost or handed out twice. It looks at the lands of Northmark alone.
    /// </summary>
    private void AssertEveryTitleHasOneRuler()
    {
        foreach (var province in game.World.GetProvincesInKingdom(kingdom))
        {
            Assert.Single(characters.GetProvinceRulers(province.MapProvinceId));
            foreach (var county in province.ListCounties)
            {
                Assert.Single(characters.GetNpcs(), npc => characters.IsNpcRulerOfCounty(npc, kingdom.Id, county.Id));
            }
        }
    }
}
