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

        var drawn = Enumerable.Range(0, 1200)
            .Select(_ => VeyrandEventDirectorEngine.Instance.GetRandomEvent(game.Player, game.World, game.Driver.GetSaveSettings()))
            .ToLookup(story => story?.Id);

        Assert.NotEmpty(records);
        Assert.All(records, record =>
        {
            Assert.NotEmpty(drawn[record.Id]);
            Assert.All(drawn[record.Id], story => Assert.Contains(knight.FirstName, story.GetText(), StringComparison.Ordinal));
        });
    }
}
