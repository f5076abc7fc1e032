/*
 * Checks which random stories the event director draws and whom it picks as their targets. Three
 * tests start a real scenario and question the live engines, while the last builds a small realm
 * and gives the director a catalogue of two stories. Draws are random, so three tests repeat them
 * 30 to 1200 times and judge what was collected. The engines are reached through static instances,
 * so a game or realm must exist before they are asked.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using ConditionType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ConditionType;

namespace Veyrand.Core.Tests.Simulation;

public sealed class RandomStoryTests
{
    [Fact]
    public void Whoever_keeps_a_knight_meets_every_story_about_him()
    {
        using var game = TestGame.StartRealWorld("a-county-of-ones-own");
        var tournaments = VeyrandTournamentEngine.Instance;
        var knight = tournaments.GetListKnightsForCandidacy()[0];
        tournaments.PlayerHireKnight(knight, game.Player);
        var records = game.Driver.EventMetadatas.ListRandomEvents.FindAll(record =>
            record.RequiresATarget && record.ListConditions.Exists(condition => condition.Type == ConditionType.HasTournamentKnight));

        // ToLookup runs the draws once, here, and accepts the null key of a draw that gave no
        // story. Asking it for an id that never came up gives an empty sequence, which the check
        // below reports as a failure.
        var drawn = Enumerable.Range(0, 1200)
            .Select(_ => VeyrandEventDirectorEngine.Instance.GetRandomEvent(game.Player, game.World, game.Driver.GetSaveSettings()))
            .ToLookup(story => story?.Id);

        // Assert.All passes on an empty list, so this keeps the test from succeeding when no
        // record matches the filter.
        Assert.NotEmpty(records);
        Assert.All(records, record =>
        {
            Assert.NotEmpty(drawn[record.Id]);
            Assert.All(drawn[record.Id], story => Assert.Contains(knight.FirstName, story.GetText(), StringComparison.Ordinal));
        });
    }

    [Fact]
    public void Nobody_leaves_his_cell_for_a_story()
    {
        using var game = TestGame.StartRealWorld("long-live-the-king");
        foreach (var npc in VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Player.CurrentKingdomId))
        {
            VeyrandPrisonEngine.Instance.ImprisonNpc(npc, game.Player);
        }

        // The pattern does not match null, so a story that finds nobody passes and only a returned
        // prisoner counts. A story with two targets is asked twice, the second time with the
        // player as last argument. Selecting the ids makes a failure name the stories.
        Assert.Empty(game.Driver.EventMetadatas.ListRandomEvents
            .Where(record => record.RequiresATarget && Enumerable.Range(1, record.RequiresASecondTarget ? 2 : 1).Any(target =>
                VeyrandEventDirectorEngine.Instance.GetTargetFromRandomEvents(record, game.World, game.Player, [], target == 1 ? null : game.Player)
                    is { IsFree: false }))
            .Select(record => record.Id));
    }

    [Fact]
    public void Who_steals_cows_over_the_border_lives_beyond_it()
    {
        using var game = TestGame.StartRealWorld("a-county-of-ones-own");
        var thief = game.Driver.EventMetadatas.ListRandomEvents.Find(record => record.Id == "cattle-on-the-wrong-side").TargetQuerier;
        var neighbours = game.Driver.GetListNeighborCountries(game.Player.CurrentKingdomId).ConvertAll(kingdom => kingdom.Id);

        // OfType drops null results too, so the list may be shorter than 60.
        var thieves = Enumerable.Range(0, 60)
            .Select(_ => VeyrandEventDirectorEngine.Instance.GetTargetFromQuerier(thief, null, game.World, game.Player, [], null, false))
            .OfType<VeyrandNpc>().ToList();

        Assert.NotEmpty(thieves);
        Assert.All(thieves, lord => Assert.Contains(lord.CurrentKingdomId, neighbours));
    }

    /// <summary>The one who went fishing mends nets in a hut. A story that finds nobody isn't drawn at all: it would cost the player his evening.</summary>
    [Fact]
    public void A_brother_with_a_county_of_his_own_has_not_gone_fishing()
    {
        using var realm = new SmallRealm();
        var king = realm.PlayKing();
        var brother = realm.AddCourtier(king);
        // The shared father id is what makes the two men brothers.
        king.FatherId = brother.FatherId = "their father";
        var director = VeyrandEventDirectorEngine.Instance;
        var catalogue = director.VeyrandEventMetadatas;
        var stories = new[] { "the-brother-who-went-fishing", "your-face-on-the-penny" }
            .Select(id => (VeyrandRandomEvent)catalogue.CopyOf(catalogue.GetEventById(id))).ToList();
        // The conditions are replaced on copies, so the records in the real catalogue keep theirs.
        stories.ForEach(story => story.ListConditions = []);
        director.VeyrandEventMetadatas = new VeyrandEventMetadatas { ListRandomEvents = stories };

        Assert.Contains(stories[0].Id, Draw());

        brother.StartJob(realm.CountOf(realm.North).GetHighestRulingJob());
        Assert.Equal([stories[1].Id], Draw());

        // Each call draws afresh. A draw without a story would add null to the list, so the exact
        // comparison above also proves that none of its 30 draws came back empty.
        IEnumerable<string> Draw() => Enumerable.Range(0, 30)
            .Select(_ => director.GetRandomEvent(king, realm.World, VeyrandGameEngine.Instance.GetSaveSettings())?.Id).Distinct().ToList();
    }
}
