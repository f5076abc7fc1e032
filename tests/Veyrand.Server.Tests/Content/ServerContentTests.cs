using System.Net;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Server.Content;
using Veyrand.Server.LiveOps;
using Veyrand.Server.Tests.Support;
using Veyrand.Server.Writers;
using Xunit;

namespace Veyrand.Server.Tests.Content;

public sealed class ServerContentTests
{
    [Fact]
    public async Task Whatever_the_games_catalogues_ask_of_the_server_is_there()
    {
        using var server = new TestServer();
        using var game = TestGame.WithoutWorld();
        GamePlatform.Connect(ServerConnection.To(server.Address));
        var links = typeof(BuildLinks).GetFields().Select(field => field.GetValue(BuildLinks.Current)).OfType<string>().ToList();
        links.AddRange(CatalogueShelf.Get<VeyrandGardenMetadatas>("garden").ListPetMetadatas.Select(pet => pet.GetAvatarUrl()));
        var statistics = CatalogueShelf.Get<VeyrandScenarioMetadatas>("scenarios").ListMetadatas.Select(scenario => scenario.LeaderboardId).OfType<string>();
        var content = new ServerContent(server.Options.ContentPath);
        Assert.Empty(statistics.Except(content.Settings.Statistics));
        foreach (var language in TranslationService.Instance.GetLanguageCodesForTranslations().Append("en"))
        {
            game.Platform.Host.Language = language;
            TranslationService.SetInstance(new TranslationService { allowsTranslations = true });
            Assert.Equal(
                CatalogueShelf.Get<VeyrandTavernMetadatas>("tavern").ListPoemTopics.SelectMany(topic => topic.GetListKeywords()),
                content.Read<PoemBook>("poems", language).Topics.SelectMany(topic => topic.Verses).Select(verse => verse.Keyword));
        }

        var pairs = Enumerable.Range(0, 56).Select(number => Contest.ByNumber(number, content)).Select(contest => (contest.First, contest.Second));
        Assert.Equal(56, pairs.Where(pair => pair.First != pair.Second).Distinct().Count());

        SynchronizationContext.SetSynchronizationContext(null);
        var player = new Stranger(server.Address);
        var tasks = new List<int>();
        for (var week = 0; week < 12; week++, server.Clock.Advance(TimeSpan.FromDays(7)))
        {
            var weekly = (await (await player.LogIn()).Web("liveops/weekly", null))["Event"];
            links.Add((string)weekly["ImageUrl"]);
            tasks.Add((int)weekly["ScoringActionType"]);
        }

        Assert.Equal([0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5], tasks.Order());
        foreach (var link in links)
        {
            Assert.Equal((link, HttpStatusCode.OK), (link, await player.Status("GET", link[server.Address.Length..])));
        }
    }
}
