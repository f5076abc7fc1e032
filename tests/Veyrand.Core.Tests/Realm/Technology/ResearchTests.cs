using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;
using Stage = Veyrand.Core.Realm.TechnologyOutlook.Stage;

namespace Veyrand.Core.Tests.Realm;

public sealed class ResearchTests
{
    private readonly VeyrandTechnologyMetadatas catalogue;

    public ResearchTests()
    {
        HeadlessPlatform.Install();
        catalogue = GamePlatform.Assets.LoadCatalogue<VeyrandTechnologyMetadatas>("technologies");
    }

    /// <summary>A rarity whose key stands behind its own gate would end all research there.</summary>
    [Fact]
    public void A_kingdom_that_never_stops_learning_learns_everything()
    {
        var engine = VeyrandTechEngine.Instance;
        engine.Init(catalogue);
        var kingdom = new VeyrandKingdom { ComputedProvincesCount = 12 };
        var known = kingdom.GetTechnologies();
        for (var next = Learn(); next != null; next = Learn())
        {
            Assert.DoesNotContain(next.Id, known.listUnlockedTechnologies);
            Assert.Equal(
                engine.GetListAllAvailableTechnologiesForKingdom(kingdom, known),
                catalogue.ListTechnologies.FindAll(technology =>
                    technology.IsTechEnabled() && engine.GetOutlook(kingdom, technology).At is Stage.Proposed or Stage.Waiting));
            known.StartResearch(new VeyrandResearch(next.Id, 1));
            known.FinishResearch(known.ListResearches[0]);
            known.ListResearches.Clear();
        }

        Assert.Equal(
            catalogue.ListTechnologies.Where(technology => technology.IsTechEnabled()).Select(technology => technology.Id).Order(),
            known.listUnlockedTechnologies.Order());

        VeyrandTechnology Learn() => engine.GetListAvailableTechnologiesPoolForKingdom(kingdom, known).FirstOrDefault();
    }

    [Fact]
    public void Rarer_knowledge_opens_with_the_last_lesson_that_the_scholars_ask_for()
    {
        var engine = VeyrandTechEngine.Instance;
        engine.Init(catalogue);
        var kingdom = new VeyrandKingdom();
        var known = kingdom.GetTechnologies();
        var lessons = catalogue.ListTechnologies.FindAll(technology => technology.IsTechEnabled() && technology.Rarity == 0);
        var rarer = catalogue.ListTechnologies.Find(technology =>
            technology is { Rarity: VeyrandTechnology.TechnologyRarity.Uncommon, HasDependency: false, MinEra: 0 } && technology.IsTechEnabled());
        known.listUnlockedTechnologies.Add(engine.GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype.LearningUncommonTech).Id);
        var asked = engine.GetOutlook(kingdom, rarer);
        Assert.Equal(Stage.NeedsKnowledge, asked.At);

        var missing = lessons.FindAll(lesson => !known.IsTechnologyUnlocked(lesson.Id)).ConvertAll(lesson => lesson.Id)[..(asked.Needed - asked.Known)];
        known.listUnlockedTechnologies.AddRange(missing[1..]);
        Assert.DoesNotContain(rarer, engine.GetListAllAvailableTechnologiesForKingdom(kingdom, known));
        known.listUnlockedTechnologies.Add(missing[0]);
        Assert.Contains(rarer, engine.GetListAllAvailableTechnologiesForKingdom(kingdom, known));
    }

    /// <summary>A rule that asks for a technology nobody can research would be open to all from the first day.</summary>
    [Fact]
    public void Every_kind_of_technology_can_be_researched_but_those_for_fortresses_that_cost_nothing() => Assert.Equal(
        Enum.GetValues<VeyrandTechnology.TechnologySubtype>().Except(VeyrandKingdom.HasFortressUpkeep
            ? []
            : [VeyrandTechnology.TechnologySubtype.MilitaryFortressUpkeepUncommon, VeyrandTechnology.TechnologySubtype.MilitaryFortressUpkeepRare]),
        catalogue.ListTechnologies.Where(technology => technology.IsTechEnabled()).Select(technology => technology.Subtype).Order());

    /// <summary>What a week brings: the king's learning or that of a better advisor, a tenth more for each era, and once a year the temples'.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 7, 1)]
    [InlineData(6, 0, 0, 8, 7, 5)]
    [InlineData(6, 4, 0, 8, 364, 13)]
    [InlineData(6, 4, 0, 30, 364, 20)]
    [InlineData(6, 10, 0, 0, 7, 10)]
    [InlineData(6, 10, 2, 0, 7, 12)]
    public void Scholars_are_as_fast_as_the_best_who_leads_them(int king, int advisor, int era, int temples, int day, int points)
    {
        using var realm = new SmallRealm();
        var player = realm.PlayKing();
        var scholar = realm.AddCourtier(player);
        (player.AttributeLearning, scholar.AttributeLearning, realm.North.CurrentEra) = (king, advisor, era);
        player.GetAdvisorsCouncil().LearningAdvisorId = scholar.Id;
        realm.World.GetAllCountiesInKingdom(realm.North.Id)[0].LevelCulture = temples;
        var research = new VeyrandResearch(catalogue.ListTechnologies[0].Id, 1000);
        realm.North.GetTechnologies().StartResearch(research);

        VeyrandTechEngine.Instance.OnDayPassed(day);

        Assert.Equal(points, research.CurrentScore);
    }

    [Fact]
    public void The_players_research_takes_its_weeks_and_opens_what_it_promises()
    {
        using var game = TestGame.Start();
        var known = game.Kingdom.GetTechnologies();
        var rolls = VeyrandTechEngine.Instance.GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype.EconomyTaxMedium);
        game.Player.AttributeLearning = 4;
        VeyrandTechEngine.Instance.StartResearch(game.Player, known, rolls);
        Assert.DoesNotContain(rolls, VeyrandTechEngine.Instance.GetListAllAvailableTechnologiesForKingdom(game.Kingdom, known));
        var weeks = (int)Math.Ceiling(known.ListResearches[0].ScoreToReach / 3.0);

        Research(weeks - 1);
        Assert.Equal(VeyrandCounty.TaxLevels.Low, game.Kingdom.GetMaxTaxLevelFromTechnologies());
        Research(1);
        Assert.Equal(VeyrandCounty.TaxLevels.Medium, game.Kingdom.GetMaxTaxLevelFromTechnologies());
        Assert.Empty(known.ListResearches);

        static void Research(int weeks)
        {
            for (var week = 0; week < weeks; week++)
            {
                VeyrandTechEngine.Instance.OnDayPassed(7);
            }
        }
    }
}
