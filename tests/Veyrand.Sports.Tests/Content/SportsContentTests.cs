using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Content;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Content;

public partial class SportsContentTests
{
    /// <summary>The catalogues of the leagues, and those of the core's classes that the leagues fill too.</summary>
    private static readonly List<(string Name, Type Type)> Catalogues =
    [
        .. CatalogueLint.GetCatalogues(typeof(Season).Assembly),
        ("challenges-daily", typeof(ChallengeModels)),
        ("challenges-tutorial", typeof(ChallengeModels)),
        ("achievements", typeof(Achievements)),
        ("words", typeof(ProceduralTextMetadata)),
    ];

    private static SportsContent Content => (SportsContent)GamePlatform.Assets;

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void Every_record_holds_what_its_fields_are_marked_for(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var lint = new CatalogueLint(Content, Catalogues.Where(catalogue => Content.HasCatalogue(catalogue.Name)));
        lint.Add("Data/teams", DataContainer.Instance.GetTeamData());

        // The museum's catalogue inherits the ships and rewards of the kingdom's voyages, and has no use for them.
        var unused = typeof(ExpeditionsData).GetFields()
            .Where(field => field.Name != nameof(ExpeditionsData.ListStories) && !field.Name.EndsWith("BudgetPrice", StringComparison.Ordinal))
            .Select(field => $"museum-expeditions.{field.Name} is missing");
        var findings = lint.Check().Except(unused).ToList();

        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }

    [Fact]
    public void Every_catalogue_has_its_file_and_every_file_its_catalogue()
    {
        var written = Directory.GetDirectories(Path.Combine(new AssetStore().ContentPath, "sports"))
            .Select(folder => Path.Combine(folder, "catalogues"))
            .Where(Directory.Exists)
            .SelectMany(Directory.EnumerateFileSystemEntries)
            .Select(Path.GetFileNameWithoutExtension);

        Assert.Equal(Catalogues.Select(catalogue => catalogue.Name).Distinct().Order(), written.Distinct().Order());
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void Every_text_that_the_code_of_a_sport_asks_for_exists(DataContainer.GameType sport)
    {
        var content = new SportsContent(sport);
        var texts = content.LoadTexts();
        var otherSports = Enum.GetNames<DataContainer.GameType>().Where(name => name != sport.ToString()).Select(name => name.Replace("Basketball", "Basket"));
        var code = Path.GetFullPath(Path.Combine(new AssetStore().ContentPath, "..", "src", "Veyrand.Sports"));

        var missing = Directory.EnumerateFiles(code, "*.cs", SearchOption.AllDirectories)
            .Where(file => !otherSports.Any(Path.GetRelativePath(code, file).Contains) && Path.GetFileName(file) != "PlayerUiHelper.cs")
            .Where(file => sport == DataContainer.GameType.Baseball || Path.GetFileName(file) != "RecapWords.cs")
            .SelectMany(file => AskedKey().Matches(File.ReadAllText(file)))
            .Select(match => match.Groups[1].Value)
            .Where(key => texts.GetString(key).Length + texts.GetStringArray(key).Length == 0);

        Assert.False(missing.Any(), string.Join(' ', missing.Distinct()));
    }

    [Theory]
    [InlineData(DataContainer.GameType.Basketball, 2, 15)]
    [InlineData(DataContainer.GameType.Baseball, 3, 10)]
    [InlineData(DataContainer.GameType.Football, 2, 15)]
    public void There_are_cities_and_names_enough_for_a_league(DataContainer.GameType sport, int conferences, int teamsEach)
    {
        using var league = TestLeague.Start(sport);
        var data = DataContainer.Instance;

        Assert.Equal(
            Enumerable.Repeat(true, conferences), data.GetTeamData().listCities.CountBy(city => city.conference).Select(count => count.Value > teamsEach));
        Assert.Distinct(data.GetTeamData().listCities.Select(city => city.name));
        Assert.InRange(data.GetTeamData().GetListTeamNames().Distinct().Count(), 30, int.MaxValue);
        Assert.Equal([0, 1, 2], data.GetIdleGeneratorsData().listGenerators.Select(generator => generator.revenueType).Order());
    }

    [GeneratedRegex("""GetString(?:Array)?\("(\w+)"[,)]""")]
    private static partial Regex AskedKey();
}
