using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed partial class ChroniclerTests
{
    /// <summary>A writer and its text disagree about a token when one is left in the finished news.</summary>
    [Fact]
    [Trait("Speed", "Slow")]
    public void News_have_no_holes_and_there_are_words_for_all_of_them()
    {
        using var game = TestGame.Start(5);
        var texts = new HashSet<string>();
        for (var month = 0; month < 60; month++)
        {
            game.RunDays(30);
            texts.UnionWith(ChroniclerEngine.GetInstance().GetChronicles().Select(chronicle => chronicle.Type + ": " + chronicle.Text));
        }

        Assert.True(texts.Count > 30);
        Assert.DoesNotContain(texts, text => Hole().IsMatch(text));
        Assert.DoesNotContain(game.Platform.Host.Log, line => line.Message.StartsWith("No chronicle metadata", StringComparison.Ordinal));
    }

    [Fact]
    public void A_realm_named_after_somebody_gets_its_article_once()
    {
        using var game = TestGame.Start();
        game.World.ListKingdoms[0].Name = "Kingdom of Otto";
        game.World.ListKingdoms[1].Name = "New Kingdom of Otto";

        var news = ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.Generic, null, null, "Kingdom of Otto fights New Kingdom of Otto. Kingdom of Otto wins.");

        Assert.Equal("The Kingdom of Otto fights the New Kingdom of Otto. The Kingdom of Otto wins.", news.Text);
    }

    [Fact]
    public void A_deed_that_is_still_talked_about_names_people_within_its_sentence()
    {
        using var game = TestGame.StartRealWorld(language: "fr");
        var duke = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(game.Player)
            .Find(npc => npc.GetDisplayName().Contains("Duc", StringComparison.Ordinal));
        ChroniclerEngine.GetInstance().AddPlayerSouvenir(game.Player, VeyrandSouvenir.VeyrandSouvenirType.WarStartedByPlayer, duke);
        var story = new VeyrandTriggerEvent { Title = "La guerre", ListPossibleTexts = [VeyrandTriggerEvent.CONST_SOUVENIR_KEYWORD] };

        story.SetParameters([], game.Player);

        Assert.Matches("contre le (<[^>]*>)*duc ", story.GetText());
    }

    [Fact]
    public void Old_news_makes_room_for_new_but_a_headline_waits_for_the_magazine()
    {
        using var game = TestGame.Start();
        var chronicler = ChroniclerEngine.GetInstance();
        chronicler.ClearChronicles();
        for (var i = 0; i <= ChroniclerEngine.MAX_CHRONICLES; i++)
        {
            chronicler.AddChronicle(i == 0 ? Chronicle.ChronicleType.KingdomDies : Chronicle.ChronicleType.CountyBuilding, null, null, "News " + i);
        }

        Assert.Equal(ChroniclerEngine.MAX_CHRONICLES, chronicler.GetChronicles().Count);
        Assert.Equal("News 1", chronicler.GetChronicles()[0].Text);
        Assert.Equal("News 0", Assert.Single(chronicler.GetChroniclesForYearlySummary()).Text);
    }

    [Fact]
    public void The_player_reads_the_news_of_the_world_and_of_his_own_kingdom()
    {
        using var game = TestGame.Start();
        var chronicler = ChroniclerEngine.GetInstance();
        chronicler.ClearChronicles();
        var abroad = game.World.ListKingdoms.Find(kingdom => kingdom != game.Kingdom);
        foreach (var (kingdomId, text) in new[] { (null, "A comet."), (game.Kingdom.Id, "A harvest."), (abroad.Id, "A fire far away.") })
        {
            chronicler.AddChronicle(Chronicle.ChronicleType.Generic, null, kingdomId, text);
        }

        Assert.Equal(["A comet.", "A harvest."], chronicler.GetChroniclesForPlayer(game.Kingdom.Id).Select(news => news.Text));
        Assert.Equal(2, chronicler.GetCountUnreadChronicles(game.Kingdom.Id));
        chronicler.OnChroniclesRead();
        Assert.Equal(0, chronicler.GetCountUnreadChronicles(game.Kingdom.Id));
    }

    [Fact]
    public void A_new_game_after_leaving_one_remembers_nothing()
    {
        using var game = TestGame.Start();
        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.KingdomDies, null, null, "A kingdom fell.");
        ChroniclerEngine.GetInstance().AddPlayerSouvenir(game.Player, VeyrandSouvenir.VeyrandSouvenirType.GiftGiven, null);

        game.Leave();
        game.StartNewGame();

        Assert.Empty(ChroniclerEngine.GetInstance().GetChronicles());
        Assert.Empty(ChroniclerEngine.GetInstance().GetChroniclesForYearlySummary());
        Assert.Empty(ChroniclerEngine.GetInstance().GetChronicleSavedData().listRecentSouvenirs);
    }

    [Fact]
    public void The_magazine_tells_three_things_that_happened_this_year()
    {
        using var game = TestGame.Start();
        var chronicler = ChroniclerEngine.GetInstance();
        string[] deeds = ["The tower fell.", "The river froze.", "The queen laughed.", "The bridge held."];
        foreach (var deed in deeds)
        {
            chronicler.AddChronicle(Chronicle.ChronicleType.KingdomDies, null, null, deed);
        }

        chronicler.OnDayPassed(game.World, 339, 340);

        var magazine = (string)game.Driver.ListTriggerEvents.Single(news => news.Trigger == VeyrandTriggerEvent.TriggerEvent.YearlyMagazine)
            .GetParameters()["CONTENT"];
        Assert.Equal(3, deeds.Count(magazine.Contains));
        Assert.Empty(chronicler.GetChroniclesForYearlySummary());
    }

    [Fact]
    public void The_same_kind_of_news_is_told_in_other_words_within_a_year()
    {
        using var game = TestGame.Start();
        var chronicler = ChroniclerEngine.GetInstance();
        var wordings = chronicler.ChroniclerMetadatas.GetChronicleMetadataByType(Chronicle.ChronicleType.KingdomDies).ListPossibleTexts.Count;
        chronicler.ClearChronicles();

        var told = Enumerable.Range(0, wordings)
            .Select(_ => chronicler.AddChronicle(Chronicle.ChronicleType.KingdomDies, null, null, text => text.Replace("TKINGDOM", "Kent")))
            .Select(news => news.Text)
            .ToList();

        Assert.Equal(wordings, told.Distinct().Count());
    }

    [Fact]
    public void The_magazine_does_not_tell_thirty_treaties_in_the_same_words()
    {
        using var game = TestGame.Start();
        var chronicler = ChroniclerEngine.GetInstance();
        chronicler.ClearChronicles();
        for (var i = 0; i < 30; i++)
        {
            chronicler.AddChronicle(Chronicle.ChronicleType.DiplomaticTreatyCreated, null, null, $"Kent {i} and Essex have signed the Treaty of Dover.");
        }

        chronicler.AddChronicle(Chronicle.ChronicleType.KingdomDies, null, null, "The tower fell.");
        chronicler.AddChronicle(Chronicle.ChronicleType.KingdomDies, null, null, "The river froze.");

        chronicler.OnDayPassed(game.World, 339, 340);

        var magazine = (string)game.Driver.ListTriggerEvents.Single(news => news.Trigger == VeyrandTriggerEvent.TriggerEvent.YearlyMagazine)
            .GetParameters()["CONTENT"];
        Assert.Single(Regex.Matches(magazine, "Treaty of Dover"));
    }

    [GeneratedRegex(@"\b[A-Z]{4,}\d?\b|[{}]|\s[,.]|\bnull\b")]
    private static partial Regex Hole();
}
