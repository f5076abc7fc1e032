/*
 * Builds a noble house by hand inside a started game, lets its realm be conquered or split, and
 * checks who of the house ends up in which kingdom. The tests share a dictionary of people by
 * name: Add and AddChild fill it, and NamesOf reads it to compare whole groups as one string.
 * Parents must be registered before their children, and the player is chosen with Play before the
 * realm falls or splits. Conquer and Secede call the engines directly, so no campaign has to be
 * simulated. The sixty-year test works with generated characters instead and repeats both events
 * on them.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Tests.Characters;

/// <summary>Where the player's house lives once its realm has fallen or a new one is born.</summary>
public sealed class HouseTests : IDisposable
{
    /// <summary>
    /// The names stand in ordinal order, just as NamesOf joins them. The head is left out because
    /// the test checks him separately, and so are the relatives who are expected to stay behind.
    /// </summary>
    private const string WholeHouse =
        "boy, count here, daughter, daughter's child, daughter's husband, deserted daughter, grandson, orphan, son, son's wife, widow, wife";

    private readonly TestGame game = TestGame.Start();
    /// <summary>
    /// Holds the characters a test has named, not the whole population. The ordinal order keeps the
    /// joined names the same on each run, and using a name again replaces the person who had it.
    /// </summary>
    private readonly SortedDictionary<string, VeyrandNpc> people = new(StringComparer.Ordinal);

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The house lives in Southmark under a courtier, a duke or the king himself, and Middlemark
    /// conquers it. Whoever of them is played, all named members must reach the player's new
    /// kingdom alive, and the grown son must remain the heir.
    /// </summary>
    [Theory]
    [InlineData("head", JobType.Courtisan)]
    [InlineData("head", JobType.Duke)]
    [InlineData("head", JobType.King)]
    [InlineData("wife", JobType.Courtisan)]
    [InlineData("wife", JobType.King)]
    [InlineData("son", JobType.Courtisan)]
    [InlineData("boy", JobType.Courtisan)]
    [InlineData("boy", JobType.King)]
    [InlineData("boy", JobType.King, true)]
    [InlineData("wife", JobType.King, true)]
    public void The_players_house_leaves_a_fallen_realm_together_and_alive(string player, JobType rank, bool canWomenRule = false)
    {
        game.Driver.GetSaveSettings().CanWomenRule = canWomenRule;
        var (fallen, conqueror) = (Find("Southmark"), Find("Middlemark"));
        // A courtier's house passes null, so AddHouse makes a new head; otherwise a lord of the
        // realm takes that part and brings his titles with him.
        AddHouse(rank == JobType.Courtisan ? null : FindLord(fallen, rank), fallen);
        Play(people[player]);
        // This man has no tie to the house and serves as the counterpart: his last loss of health
        // must come from migration, which shows that the fall does cost other courtiers something.
        var stranger = VeyrandKingdomGenerator.GenerateCourtisanNpc(fallen, Characters.GetKingdomKing(fallen.Id), Npc.GENDER_MALE);

        Conquer(fallen, conqueror);
        game.Driver.AdvancedToNextDay();

        var home = game.World.GetKingdomById(game.Player.CurrentKingdomId);
        Assert.False(home.IsKingdomDead);
        // Comparing names with an empty string makes a failure list those who were left behind or
        // died.
        Assert.Equal("", NamesOf(npc => npc.CurrentKingdomId != home.Id || npc.IsDead));
        Assert.Same(people["son"], Characters.GetExpectedHeir(people["head"]));
        Assert.Equal(VeyrandNpc.HealthDecreaseCause.CourtisanMigratingToNewKingdom, stranger.LastHealthDecreaseCause);
        Assert.Equal("", string.Join(", ", game.Driver.EditorCheckGameIntegrity(false)));
        Assert.Equal("", game.Failures);
    }

    /// <summary>
    /// Here the player's own realm, Northmark, survives. The relatives named in the case are first
    /// settled in Southmark, which then falls, and they must come home to him. In the last case the
    /// player is the boy of eight, and it is his parents who come.
    /// </summary>
    [Theory]
    [InlineData("head", JobType.Courtisan, "son", "son's wife", "grandson", "daughter", "daughter's husband", "daughter's child")]
    [InlineData("head", JobType.Duke, "son", "son's wife", "grandson", "daughter", "daughter's husband", "daughter's child")]
    [InlineData("boy", JobType.Courtisan, "head", "wife")]
    public void Grown_children_come_to_the_player_from_a_realm_that_has_fallen_abroad_and_parents_to_a_child(
        string player, JobType rank, params string[] abroad)
    {
        var (home, fallen, conqueror) = (Find("Northmark"), Find("Southmark"), Find("Middlemark"));
        AddHouse(rank == JobType.Duke ? FindLord(home, rank) : null, home);
        Play(people[player]);
        foreach (var member in abroad)
        {
            // Kingdom and ruler are changed separately, so that the relative both lives in
            // Southmark and serves its king before it falls.
            people[member].ChangeCurrentKingdom(fallen, canChangeCourtisanJob: true);
            people[member].SetNewRuler(Characters.GetKingdomKing(fallen.Id).Id);
        }

        Conquer(fallen, conqueror);
        game.Driver.AdvancedToNextDay();

        Assert.Equal("", NamesOf(npc => npc.CurrentKingdomId != home.Id || npc.IsDead));
        // In the duke's case the son must again show the rank of duke although the duchy is his
        // father's, so he has to be back in the household and not merely in the country.
        Assert.Equal(rank, people["son"].GetHighestJob().Type);
        Assert.Same(people["son"], Characters.GetExpectedHeir(people["head"]));
        Assert.Empty(game.Driver.EditorCheckGameIntegrity(false));
    }

    /// <summary>
    /// The wife is the one asked to migrate after the conquest, yet it is the former king who is
    /// checked: he must arrive in Northmark too and be a mere courtier.
    /// </summary>
    [Fact]
    public void A_dead_crown_holds_nobody()
    {
        game.Driver.GetSaveSettings().CanWomenRule = true;
        var (fallen, home) = (Find("Southmark"), Find("Northmark"));
        AddHouse(FindLord(fallen, JobType.King), fallen);
        Conquer(fallen, Find("Middlemark"));

        Characters.MigrateToNewKingdom(people["wife"], fallen, home);

        Assert.Equal((home.Id, JobType.Courtisan), (people["head"].CurrentKingdomId, people["head"].GetHighestJob().Type));
    }

    /// <summary>The head is a duke; the lands of the others lie in his own province or in one that stays.</summary>
    [Theory]
    [InlineData("founds", "head", WholeHouse)]
    [InlineData("founds", "wife", WholeHouse)]
    [InlineData("founds", "son", WholeHouse)]
    [InlineData("founds", "grandson", WholeHouse)]
    [InlineData("founds", "count there", WholeHouse)]
    [InlineData("founds", null, "boy, wife")]
    [InlineData("joins", "head", WholeHouse)]
    [InlineData("joins", "son", WholeHouse)]
    [InlineData("joins", null, "boy, count here, wife")]
    public void Only_the_players_house_takes_its_grown_children_into_a_new_kingdom(string way, string player, string followers)
    {
        var realm = Find("Southmark");
        var king = FindLord(realm, JobType.King);
        var dukes = Characters.GetListDukesInKingdom(realm.Id, canIncludeKing: false);
        AddHouse(dukes[0], realm);
        // The head rules the first province and takes part in the secession in both ways; the
        // second belongs to a duke who does not.
        var (here, there) = (GetProvince(dukes[0]), GetProvince(dukes[1]));
        // He is 24 when the house has a player and 10 when it has none, so that case shows what
        // becomes of a landed child.
        GiveCounty(AddChild("count here", player == null ? 10 : 24, Npc.GENDER_MALE, "head", "wife"), here);
        GiveCounty(AddChild("count there", 23, Npc.GENDER_MALE, "head", "wife"), there);
        Wed(people["count there"], Add("countess there", realm, 22, Npc.GENDER_FEMALE));
        // This son has land, a wife and a child under the duke who stays. None of the three is in
        // the expected names, even when he is the player himself.
        AddChild("child there", 2, Npc.GENDER_MALE, "count there", "countess there");
        var lordsSon = Add("duke's son", realm, 25, Npc.GENDER_MALE);
        // Being the son of a duke who stays keeps this man at home, and the lady he marries stays
        // with him rather than following her parents.
        lordsSon.FatherId = dukes[1].Id;
        Wed(lordsSon, AddChild("lady", 22, Npc.GENDER_FEMALE, "head", "wife"));
        // The deserter lives in Northmark while his wife is put into her father's realm. With her
        // husband away she is expected to go with her parents, unlike the lady above.
        var deserter = Add("deserter", Find("Northmark"), 25, Npc.GENDER_MALE);
        deserter.FatherId = FindLord(Find("Northmark"), JobType.Duke).Id;
        Wed(deserter, AddChild("deserted daughter", 22, Npc.GENDER_FEMALE, "head", "wife"));
        if (player != null)
        {
            Play(people[player]);
        }

        // When the house founds a kingdom its head is the rebel; when it joins one, the third duke
        // rebels and the head is among his friends.
        var rebel = way == "founds" ? dukes[0] : dukes[2];
        // The counts of the head's province are made to love the rebel and hate the king, so that
        // they favour leaving. This must come after the counties are given away, or the son who
        // holds one here would be missed. The rebel is skipped because he may hold a county there
        // himself.
        foreach (var count in here.ListCounties.Select(county => Characters.GetCountyRuler(realm.Id, county, true, true)).Where(count => count != rebel))
        {
            SmallRealm.SetOpinion(count, rebel, 100);
            SmallRealm.SetOpinion(count, king, -100);
        }

        Secede(rebel, realm, dukes[0]);

        Assert.Equal(rebel.CurrentKingdomId, people["head"].CurrentKingdomId);
        Assert.Equal(followers, NamesOf(npc => npc != people["head"] && npc.CurrentKingdomId == rebel.CurrentKingdomId));
        // The son in the head's province keeps his county when the house joins a kingdom but loses
        // it when the house founds one. His brother under the other duke keeps his land either
        // way.
        Assert.Equal(way == "joins", people["count here"].HasAnyRulingTitle());
        Assert.True(people["count there"].HasAnyRulingTitle());
        game.Driver.AdvancedToNextDay();
        Assert.Equal("", string.Join(", ", game.Driver.EditorCheckGameIntegrity(false)));
        Assert.Equal("", game.Failures);
    }

    /// <summary>His only son would be a king abroad, and nobody would follow him.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_father_without_land_goes_with_the_son_who_founds_a_kingdom(bool hasLand)
    {
        var realm = Find("Southmark");
        var founder = FindLord(realm, JobType.Duke);
        var father = Add("father", realm, 70, Npc.GENDER_MALE);
        (founder.Age, founder.FatherId) = (30, father.Id);
        // The founder is an existing duke and not made by AddChild, so the father's side of the
        // bond is written by hand, both the list and the count.
        father.ListChildrenIds.Add(founder.Id);
        father.ChildrenCount++;
        Wed(father, Add("mother", realm, 50, Npc.GENDER_FEMALE));
        AddChild("brother", 25, Npc.GENDER_MALE, "father", "mother");
        if (hasLand)
        {
            // The county lies under the second duke, while the founder is the first, so the
            // father's land stays in the old realm.
            GiveCounty(father, GetProvince(Characters.GetListDukesInKingdom(realm.Id, canIncludeKing: false)[1]));
        }

        Play(father);
        Secede(founder, realm);

        // With land nobody follows the founder, and the brother becomes the expected heir. Without
        // it father, mother and brother all go along, and the founder remains heir.
        Assert.Equal(hasLand ? "" : "brother, father, mother", NamesOf(npc => npc.CurrentKingdomId == founder.CurrentKingdomId));
        Assert.Same(hasLand ? people["brother"] : founder, Characters.GetExpectedHeir(father));
    }

    /// <summary>
    /// The father is the player and holds a county under a duke who stays, so the mother must leave
    /// alone and their boy of eight remains with him.
    /// </summary>
    [Fact]
    public void Small_children_stay_with_the_player_who_keeps_his_land_when_his_wife_founds_a_kingdom()
    {
        game.Driver.GetSaveSettings().CanWomenRule = true;
        var realm = Find("Southmark");
        var dukes = Characters.GetListDukesInKingdom(realm.Id, canIncludeKing: false);
        var founder = dukes[0];
        (founder.Gender, founder.Age) = (Npc.GENDER_FEMALE, 40);
        // She is registered by hand because she was not made by Add; AddChild and NamesOf find
        // people by name.
        people["mother"] = founder;
        // The founder goes first because Wed releases the former spouse of its first argument, and
        // a duke may already be married.
        Wed(founder, Add("father", realm, 40, Npc.GENDER_MALE));
        AddChild("boy", 8, Npc.GENDER_MALE, "father", "mother");
        GiveCounty(people["father"], GetProvince(dukes[1]));
        Play(people["father"]);

        Secede(founder, realm);

        Assert.Equal("mother", NamesOf(npc => npc.CurrentKingdomId != realm.Id));
        Assert.Equal("", string.Join(", ", game.Driver.EditorCheckGameIntegrity(false)));
    }

    /// <summary>The duke above him would like to join the new kingdom too, but has land beside a lord who stays.</summary>
    [Theory]
    [InlineData("count")]
    [InlineData("father")]
    [InlineData(null)]
    public void A_count_of_the_players_house_follows_no_new_king_without_his_land(string player)
    {
        var realm = Find("Southmark");
        var king = FindLord(realm, JobType.King);
        var dukes = Characters.GetListDukesInKingdom(realm.Id, canIncludeKing: false);
        Add("father", realm, 50, Npc.GENDER_MALE);
        Add("mother", realm, 45, Npc.GENDER_FEMALE);
        GiveCounty(AddChild("count", 20, Npc.GENDER_MALE, "father", "mother"), GetProvince(dukes[1]));
        // This gives the count's duke a second holding beside the fourth duke, who stays, and that
        // is what ties him to the old realm.
        GiveCounty(dukes[1], GetProvince(dukes[3]));
        // The king and the fourth duke keep their opinions so that they have no new reason to
        // leave, and the rebel needs none of himself.
        foreach (var lord in Characters.GetListAllRulingLordsInKingdom(realm.Id).Where(lord => lord != king && lord != dukes[2] && lord != dukes[3]))
        {
            SmallRealm.SetOpinion(lord, dukes[2], 100);
            SmallRealm.SetOpinion(lord, king, -100);
        }

        if (player != null)
        {
            Play(people[player]);
        }

        // Both dukes are named as friends of the rebel, but only the first is expected to go over;
        // the second is held back by his land.
        Secede(dukes[2], realm, dukes[0], dukes[1]);

        Assert.Equal((dukes[2].CurrentKingdomId, realm.Id), (dukes[0].CurrentKingdomId, dukes[1].CurrentKingdomId));
        // If the player is the count or his father, the count keeps his county and stays. Without
        // a player in the family he gives up the land and follows the new king.
        Assert.Equal(player != null, people["count"].HasAnyRulingTitle());
        Assert.Equal(player == null, people["count"].CurrentKingdomId == dukes[2].CurrentKingdomId);
    }

    /// <summary>Every other year the player's realm falls, or splits when few are left.</summary>
    [Theory]
    [Trait("Speed", "Slow")]
    [InlineData(JobType.King, false)]
    [InlineData(JobType.Duke, true)]
    [InlineData(JobType.Count, false)]
    [InlineData(JobType.Courtisan, true)]
    public void For_sixty_years_a_house_outlives_its_realms(JobType rank, bool canWomenRule)
    {
        game.Driver.GetSaveSettings().CanWomenRule = canWomenRule;
        game.Driver.GetSaveSettings().IsAutoSaveEnabled = false;
        var falls = 0;
        // The age bounds are exclusive, so the player starts between 19 and 39, grown but with
        // years left to have heirs.
        Play(Characters.GetNpcs().First(npc => npc.IsMale() && npc.Age is > 18 and < 40 && npc.GetHighestJob().Type == rank));
        for (var year = 0; year < 60; year++)
        {
            game.RunDays(365);
            Assert.False(game.Driver.IsScenarioFinished(), $"{game.Player.FirstName}, {game.Player.Age}, has no heir in year {year}");
            // The wedding comes before the even years are skipped, so a widowed or newly succeeded
            // player gets a chance to marry each year.
            MarryPlayer();
            if (year % 2 == 0)
            {
                continue;
            }

            var (home, player) = (game.Kingdom, game.Player);
            // The house is noted before the realm breaks, and only those at home count, because
            // the checks below ask what became of just these people.
            var house = Characters.GetHouse(player).FindAll(npc => npc.CurrentKingdomId == home.Id);
            var others = game.World.GetListCurrentKingdoms().FindAll(kingdom => kingdom != home);
            var dukes = Characters.GetListDukesInKingdom(home.Id, canIncludeKing: false);
            // With two or more other kingdoms the player's realm falls. With one left it splits if
            // it has a duke to lead the rebels, which makes a new kingdom for later falls, and it
            // falls if it has none.
            var hasFallen = others.Count > 1 || dukes.Count == 0;
            if (hasFallen)
            {
                Conquer(home, others[0]);
                falls++;
            }
            else
            {
                Secede(dukes[0], home, [.. dukes.Skip(1)]);
            }

            game.Driver.AdvancedToNextDay();
            Assert.DoesNotContain(Characters.GetNpcs(), npc => !npc.IsDead && game.World.GetKingdomById(npc.CurrentKingdomId).IsKingdomDead);
            Assert.DoesNotContain(house, npc => npc.LastHealthDecreaseCause == VeyrandNpc.HealthDecreaseCause.CourtisanMigratingToNewKingdom);
            // The house must stay together only after a fall; a split may part it.
            Assert.True(!hasFallen || house.TrueForAll(npc => npc.IsDead || npc.CurrentKingdomId == player.CurrentKingdomId));
            Assert.Equal("", string.Join(", ", game.Driver.EditorCheckGameIntegrity(false)));
        }

        // Thirty of the sixty years bring a fall or a split, so this keeps the test from passing
        // on splits alone.
        Assert.True(falls > 5, $"only {falls} realms have fallen");
        Assert.Equal("", game.Failures);
    }

    /// <summary>
    /// Does nothing when the player is a child, has a spouse or betrothed, or finds no single under
    /// 40 whom he or she can love; otherwise the first one found is taken.
    /// </summary>
    private void MarryPlayer()
    {
        if (game.Player.IsGrownUp && string.IsNullOrEmpty(game.Player.SpouseId)
            && Characters.GetSingleNpcsInKingdom(game.Player).Find(single => game.Player.CanLove(single) && single.Age < 40) is { } single)
        {
            Characters.OrganizeMarriage(game.Player, single, null, null);
        }
    }

    /// <summary>
    /// Reports an independence war as already won, without any fighting. The rebel's id leads the
    /// list of participants and the friends follow.
    /// </summary>
    private static void Secede(VeyrandNpc rebel, VeyrandKingdom realm, params VeyrandNpc[] friends) => VeyrandKingdomEngine.Instance.OnIndependenceWarWon(
        new VeyrandWar { ListOffenseParticipantIds = [rebel.Id, .. friends.Select(friend => friend.Id)] },
        rebel,
        realm,
        Characters.GetKingdomKing(realm.Id),
        realm);

    /// <summary>
    /// Gives an empty string when nobody matches, which is how the tests say that no one was lost
    /// or left.
    /// </summary>
    private string NamesOf(Predicate<VeyrandNpc> filter) => string.Join(", ", people.Where(member => filter(member.Value)).Select(member => member.Key));

    /// <summary>
    /// The lord must hold a duchy. If he holds several, the first in his list of ruling jobs
    /// decides.
    /// </summary>
    private VeyrandProvince GetProvince(VeyrandNpc duke) =>
        game.World.GetProvinceById(duke.GetListRulingJobs().Find(job => job.Type == JobType.Duke).ProvinceId);

    /// <summary>
    /// Takes the last county of the province from whoever rules it now. A second call for the same
    /// province would therefore take it from the first receiver.
    /// </summary>
    private void GiveCounty(VeyrandNpc npc, VeyrandProvince province)
    {
        var county = province.ListCounties[^1];
        var count = Characters.GetCountyRuler(province.AttachedKingdomId, county, true, true);
        Characters.SwapCountyBetweenNpcs(count, npc, province, county, isGift: false);
    }

    private static void Conquer(VeyrandKingdom fallen, VeyrandKingdom conqueror)
    {
        // The list is copied first because ending a war takes a province away from the realm being
        // walked through.
        foreach (var province in VeyrandGameEngine.Instance.World.GetProvincesInKingdom(fallen).ToList())
        {
            var duke = Characters.GetProvinceRuler(province.MapProvinceId);
            var war = SmallRealm.Wars.StartWarBetweenNpcs(
                Characters.GetKingdomKing(conqueror.Id), duke, duke.GetDukeJobForProvince(province), null, null, VeyrandWar.WarType.Conquest);
            // The score is set before the war ends so that the attacker wins without a battle.
            war.OffenseWarScore = 150;
            SmallRealm.Wars.EndWar(war);
        }

        // The tests that follow a conquest rest on this, so a war that failed to take a province
        // shows up here and not as a puzzling migration.
        Assert.True(fallen.IsKingdomDead);
    }

    /// <summary>A couple with a boy, a grown son who has a wife and a child, a daughter who is married to a courtier, and what a dead son has left.</summary>
    private void AddHouse(VeyrandNpc head, VeyrandKingdom kingdom)
    {
        // A given lord is made 60 as well, so that the ages of the children fit him: the eldest
        // was born when he was 30.
        head ??= Add("head", kingdom, 60, Npc.GENDER_MALE);
        head.Age = 60;
        people["head"] = head;
        Wed(head, Add("wife", kingdom, 50, Npc.GENDER_FEMALE));
        AddChild("boy", 8, Npc.GENDER_MALE, "head", "wife");
        Wed(AddChild("son", 30, Npc.GENDER_MALE, "head", "wife"), Add("son's wife", kingdom, 28, Npc.GENDER_FEMALE));
        AddChild("grandson", 5, Npc.GENDER_MALE, "son", "son's wife");
        Wed(AddChild("daughter", 25, Npc.GENDER_FEMALE, "head", "wife"), Add("daughter's husband", kingdom, 28, Npc.GENDER_MALE));
        AddChild("daughter's child", 3, Npc.GENDER_FEMALE, "daughter's husband", "daughter");
        Add("widow", kingdom, 26, Npc.GENDER_FEMALE);
        // The orphan needs his father in the dictionary to be linked to him, so the son dies only
        // afterwards. He is then removed by name, or the checks for dead members would report him.
        var dead = AddChild("dead son", 27, Npc.GENDER_MALE, "head", "wife");
        AddChild("orphan", 4, Npc.GENDER_MALE, "dead son", "widow");
        Characters.MakeNpcDead(dead, 0);
        people.Remove("dead son");
    }

    private VeyrandNpc Add(string name, VeyrandKingdom kingdom, int age, int gender)
    {
        // The generated name, age, health and spouse are overwritten, so that each test starts
        // from a healthy, unmarried person of known age.
        var npc = VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, Characters.GetKingdomKing(kingdom.Id), gender);
        (npc.FirstName, npc.Age, npc.Health, npc.SpouseId) = (name, age, 100, null);
        return people[name] = npc;
    }

    /// <summary>
    /// Both parents must already be registered. The child is created in the father's kingdom, even
    /// if the mother lives elsewhere.
    /// </summary>
    private VeyrandNpc AddChild(string name, int age, int gender, string father, string mother)
    {
        var child = Add(name, game.World.GetKingdomById(people[father].CurrentKingdomId), age, gender);
        child.SetParent(people[father], people[mother]);
        // Set once more after the parents, so that the requested age holds whatever linking them
        // does to it.
        child.Age = age;
        return child;
    }

    /// <summary>
    /// Writes the bond directly instead of arranging a marriage, so nobody changes kingdom or
    /// title. Only the first one's former spouse is released; the second should be unmarried.
    /// </summary>
    private static void Wed(VeyrandNpc husband, VeyrandNpc wife)
    {
        if (Characters.GetNpcById(husband.SpouseId) is { } former)
        {
            former.ClearMarriage();
        }

        (husband.SpouseId, wife.SpouseId) = (wife.Id, husband.Id);
    }

    /// <summary>
    /// The old flag is cleared first, so the call also works when this character is already the
    /// player.
    /// </summary>
    private void Play(VeyrandNpc npc)
    {
        game.Player.IsPlayer = false;
        npc.IsPlayer = true;
        Characters.OnTitlesChanged();
    }

    /// <summary>
    /// Fails when no kingdom or more than one has this country name.
    /// </summary>
    private VeyrandKingdom Find(string country) => game.World.ListKingdoms.Single(kingdom => kingdom.OriginalCountryName == country);

    /// <summary>
    /// Any rank but king yields the first duke who is not the king.
    /// </summary>
    private static VeyrandNpc FindLord(VeyrandKingdom kingdom, JobType rank) =>
        rank == JobType.King ? Characters.GetKingdomKing(kingdom.Id) : Characters.GetListDukesInKingdom(kingdom.Id, canIncludeKing: false)[0];
}
