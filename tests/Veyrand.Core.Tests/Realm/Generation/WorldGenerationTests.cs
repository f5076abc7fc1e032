/*
 * Builds worlds from the game's real catalogues and checks that people, rulers and borders agree
 * with one another, at the start and after years of play. Starts feeds the broadest test with the
 * scenarios and historic templates it finds in the catalogues, while the other tests pick one
 * start for one rule. The engines and GamePlatform.Map are reached through static members, so a
 * test that needs two worlds has to dispose of the first before it starts the second.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class WorldGenerationTests
{
    /// <summary>
    /// The three values of a row follow the parameters of the theory: scenario, template, whether
    /// women can rule. Three scenarios and four templates would make seven cases, not twelve,
    /// because the two are not crossed. A new entry in either catalogue is tested without a change
    /// here.
    /// </summary>
    public static TheoryData<string, string, bool> Starts
    {
        get
        {
            var starts = new TheoryData<string, string, bool>();
            var assets = new AssetStore();
            foreach (var scenario in assets.LoadCatalogue<VeyrandScenarioMetadatas>("scenarios").ListMetadatas)
            {
                // A null template leaves the scenario with no historic template.
                starts.Add(scenario.Id, null, scenario.SupportsWomenCanRule);
            }

            foreach (var template in assets.LoadCatalogue<VeyrandWorldMetadatas>("world").ListHistoricTemplates)
            {
                // Templates run under this one scenario, with women's rule off.
                starts.Add("long-live-the-king", template.Id, false);
            }

            return starts;
        }
    }

    [Theory]
    [MemberData(nameof(Starts))]
    public void Every_start_gives_a_sound_realm(string scenarioId, string templateId, bool canWomenRule)
    {
        using var game = RealWorld.Start(scenarioId, 7, templateId, canWomenRule);
        var characters = VeyrandCharacterEngine.Instance;
        var people = characters.GetNpcs().ToList();

        Assert.Empty(game.Driver.EditorCheckGameIntegrity(false));
        Assert.Equal("", game.Failures);
        Assert.NotNull(game.Player);
        // The bounds catch a generator that leaves the realm empty or floods it. One scenario is
        // allowed a hundred people more.
        Assert.InRange(people.Count, 950, scenarioId == "the-silk-road" ? 1400 : 1300);
        Assert.All(people, npc => Assert.False(string.IsNullOrEmpty(npc.FirstName) || string.IsNullOrEmpty(npc.Name), "nameless in " + npc.CharacterCulture));
        var lords = people.FindAll(npc => npc.HasAnyRulingTitle());
        // The key is the pair of kingdom and first name, so two lords may share a name if they
        // live in different kingdoms. Portraits, checked next, may not repeat anywhere among the
        // lords.
        Assert.Distinct(lords.Select(lord => (lord.CurrentKingdomId, lord.FirstName)));
        Assert.Distinct(lords.Select(lord => lord.Avatar));
        Assert.All(game.World.ListKingdoms, kingdom =>
        {
            Assert.False(kingdom.IsKingdomDead);
            Assert.NotNull(game.World.GetKingdomCapital(kingdom.Id));
            // The stored count must equal a fresh count of the provinces, or whatever reads the
            // stored one works with a wrong size.
            Assert.Equal(game.World.GetKingdomSize(kingdom.Id), kingdom.ComputedProvincesCount);
            Assert.True(characters.GetListCourtisansForNpc(characters.GetKingdomKing(kingdom.Id)).Count >= 4, "no court in " + kingdom.Name);
        });
        // A county stores the id of its ruler, while the engine looks the ruler up. Both must name
        // the same person, and a county without a ruler fails here too, since Id is read from the
        // result.
        Assert.All(game.World.GetAllProvinces(), province => Assert.All(province.ListCounties, county =>
            Assert.Equal(characters.GetCountyRuler(province.AttachedKingdomId, county, false, false).Id, county.CountyRulerNpcId)));
    }

    [Theory]
    [InlineData("fr")]
    [InlineData("pt")]
    public void One_seed_makes_the_same_people_in_every_language(string language)
    {
        // The first call has closed its game before the second starts, because each argument is
        // evaluated in full before the next.
        Assert.Equal(ListPeople(null), ListPeople(language));

        static List<string> ListPeople(string language)
        {
            using var game = TestGame.StartRealWorld(seed: 7, language: language);
            // The days let what happens during play enter the comparison along with the people
            // made at the start.
            game.RunDays(30);
            // Names are left out of the comparison, so they are free to differ between languages.
            // ToList runs the query while the game is still open; a lazy one would run after its
            // disposal.
            return VeyrandCharacterEngine.Instance.GetNpcs().Select(npc => npc.Id + " " + npc.Avatar).ToList();
        }
    }

    [Fact]
    public void Queens_hold_half_of_the_thrones_where_the_scenario_says_so()
    {
        using var game = RealWorld.Start("the-queens-peace");
        var rulers = game.Driver.World.GetListCurrentKingdoms().ConvertAll(kingdom => VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id));
        // The cast prevents integer division: 10 queens among 21 rulers give 0.476 and pass,
        // whereas 10 / 21 on integers would be 0.
        Assert.InRange(rulers.Count(ruler => ruler.IsFemale()) / (double)rulers.Count, 0.45, 0.55);

        // Their husbands were grown men when the children came.
        var people = VeyrandCharacterEngine.Instance.GetNpcs();
        // Pairs each child of two years or more with the parents that IsChildrenOf finds, and asks
        // for an age gap of at least AgeForLove.
        Assert.All(
            people.Where(child => child.Age >= 2).SelectMany(child => people.Where(child.IsChildrenOf).Select(parent => (child, parent))),
            pair => Assert.True(pair.parent.Age - pair.child.Age >= VeyrandNpc.AgeForLove));
    }

    [Fact]
    public void Children_born_abroad_are_named_in_their_fathers_tongue_and_no_two_alike()
    {
        using var game = RealWorld.Start("long-live-the-king");
        var names = game.Driver.ProceduralTextMetadata;
        var father = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_MALE);
        var mother = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_FEMALE);
        // Gives the father a culture before the sons are made, since their names and portraits are
        // expected to follow his and not those of the kingdoms they are born in.
        father.Init(VeyrandNpc.Culture.Japanese, true, true);

        // Each in another kingdom, where nobody knows the elder ones.
        var sons = game.World.ListKingdoms.ConvertAll(
            kingdom => VeyrandKingdomGenerator.GenerateChild(father, mother, kingdom, -1, null, names, Npc.GENDER_MALE));

        Assert.All(sons, son => Assert.Contains(son.FirstName, names.ListJapaneseFirstNamesMale.ListWords));
        Assert.All(sons, son => Assert.Contains("_japan_", son.Avatar, StringComparison.Ordinal));
        // The father is added to the list, so a son may not bear his name either.
        Assert.Distinct(sons.Append(father).Select(npc => npc.FirstName));
        Assert.Distinct(sons.Append(father).Select(npc => npc.Avatar));
    }

    [Fact]
    [Trait("Speed", "Slow")]
    public void The_realm_holds_together_for_ten_years()
    {
        using var game = RealWorld.Start("long-live-the-king", 5);

        for (var year = 0; year < 10; year++)
        {
            game.RunDays(365);
            // Checked after each year and not just at the end, so a failure appears within a year
            // of its cause.
            Assert.Empty(game.Driver.EditorCheckGameIntegrity(false));
        }

        Assert.Equal("", game.Failures);
        // The last two checks look for signs of life, as a realm in which nothing happens would
        // also keep its integrity.
        Assert.Contains(game.World.GetAllProvinces(), province => province.ListCounties.Exists(county => county.LevelEconomy > 1));
        Assert.Contains(game.World.ListKingdoms, kingdom => kingdom.DayOfLastLawChange > 0);
    }

    [Fact]
    public void A_second_world_does_not_inherit_the_borders_of_the_first()
    {
        using (RealWorld.Start("long-live-the-king", 1, "charlemagnes-empire"))
        {
            // Makes sure that the first world really drew a large France on the shared map.
            // Without it the final check could pass with nothing to inherit.
            Assert.True(GamePlatform.Map.GetCountry("France").Provinces.Count > 20);
        }

        using var game = RealWorld.Start("long-live-the-king");

        Assert.Equal(4, game.Kingdom.ComputedProvincesCount);
    }

    /// <summary>The template adds a country that the map's file does not know, and a province changes hands before the save.</summary>
    [Fact]
    public void A_loaded_world_finds_its_borders_on_a_fresh_map()
    {
        using var game = RealWorld.Start("long-live-the-king", 1, "justinians-heirs");
        var paris = game.World.ListKingdoms.Find(kingdom => kingdom.Name == "Paris");
        game.World.GetProvinceByName("Armorica").ChangeKingdom(paris.Id);
        string[] expected = ["Aquitaine", "Armorica", "Lutetia", "Neustria", "Tolosa"];

        VeyrandKingdomGenerator.UpdateWorldFromMap(GamePlatform.Map, game.Driver.WorldMetadatas, game.World);

        // The country is found through the map id that the kingdom holds, so this also proves that
        // the id still leads to the right country.
        var country = GamePlatform.Map.GetCountryById(paris.MapCountryId);
        Assert.Equal("Paris", country.Name);
        // Sorting makes the result independent of the order in which the provinces were added; the
        // expected names are therefore written in alphabetical order.
        Assert.Equal(expected, country.Provinces.Select(province => province.Name).Order());
    }
}
