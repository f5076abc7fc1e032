using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens;

/// <summary>
/// Clicks through the game with seeded dice. VEYRAND_CRAWL_MINUTES lets it go on for longer and adds more roles,
/// VEYRAND_CRAWL_SEED gives it other dice, and VEYRAND_CRAWL_LANGUAGE ("fr") another language.
/// </summary>
public sealed class CrawlTests
{
    private const int StartingGold = 3000;

    /// <summary>What a busy machine does in a minute; a faster one goes the same way and is done sooner.</summary>
    private const int StepsOfAMinute = 550;

    private static readonly int Minutes = ReadNumber("VEYRAND_CRAWL_MINUTES", 0);

    private static readonly int Seed = ReadNumber("VEYRAND_CRAWL_SEED", 1);

    private static readonly string Language = Environment.GetEnvironmentVariable("VEYRAND_CRAWL_LANGUAGE") ?? "en";

    public static TheoryData<string, string> Roles => Minutes == 0
        ? new() { { "king", "long-live-the-king" }, { "courtier", "the-back-stairs" } }
        : new()
        {
            { "king", "long-live-the-king" },
            { "courtier", "the-back-stairs" },
            { "duke", "long-live-the-king" },
            { "count", "a-county-of-ones-own" },
        };

    [Theory]
    [Trait("Speed", "Slow")]
    [MemberData(nameof(Roles))]
    public void Whatever_is_clicked_the_game_goes_on(string role, string scenarioId) => GameDriver.Play(
        game =>
        {
            game.Restart(Language);
            var crawler = new Crawler(game, role, Seed, Language, () => Start(game, role, scenarioId));
            crawler.Crawl(TimeSpan.FromMinutes(Math.Max(1, Minutes)), Minutes == 0 ? StepsOfAMinute : int.MaxValue);
            Assert.True(crawler.Faults.Count == 0, string.Join("\n", crawler.Faults));
        },
        server: null);

    private static void Start(GameDriver game, string role, string scenarioId)
    {
        // Until the player asks for his own language the game speaks English, and the crawler may have asked for that.
        var settings = DataContainer.Instance.GetGameSettingsSync();
        settings.HasTranslationsEnabled = true;
        DataContainer.Instance.SaveGameSettingsSync(settings);
        game.StartWorld(scenarioId, Seed);
        Assert.Equal(Language, TranslationService.Instance.GetLanguageCode(false) ?? "en");
        if (role == "duke")
        {
            var characters = VeyrandCharacterEngine.Instance;
            var king = characters.GetPlayerNpc(false);
            var duke = VeyrandGameEngine.Instance.World.GetProvincesInKingdom(king.CurrentKingdomId)
                .Select(province => characters.GetProvinceRuler(province.MapProvinceId)).First(ruler => ruler != null && ruler != king);
            king.IsPlayer = false;
            duke.BecomesPlayerNpc();
        }

        // Nobody's browser shall open because a test clicks.
        var links = CatalogueShelf.Get<BuildLinks>("links");
        links.Community = links.Forum = links.Photos = links.Newsletter = links.Support = links.Store = links.Reviews = links.Privacy = "nowhere:";

        // Much is out of a poor man's reach.
        VeyrandCharacterEngine.Instance.GetPlayerNpc(false).ChangeGold(StartingGold, null);
    }

    private static int ReadNumber(string variable, int otherwise) =>
        int.TryParse(Environment.GetEnvironmentVariable(variable), CultureInfo.InvariantCulture, out var number) ? number : otherwise;
}
