using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class DisasterTests
{
    [Theory]
    [InlineData(2, 1, VeyrandWorld.WorldSeason.Winter)]
    [InlineData(5, 1, VeyrandWorld.WorldSeason.Spring)]
    [InlineData(8, 1, VeyrandWorld.WorldSeason.Summer)]
    [InlineData(11, 1, VeyrandWorld.WorldSeason.Fall)]
    [InlineData(12, 25, VeyrandWorld.WorldSeason.Winter)]
    public void Disasters_keep_to_their_season(int month, int day, VeyrandWorld.WorldSeason season)
    {
        using var game = TestGame.Start();
        game.World.CurrenDayIndex = Enumerable.Range(0, 366).First(index => game.World.GetDayOfYear(index) == new DateTime(2000, month, day).DayOfYear);
        var disasters = new VeyrandDisasterMetadatas
        {
            ListDisastersMetadatas = [.. Enum.GetValues<VeyrandWorld.WorldSeason>()
                .Select(value => new VeyrandDisasterMetadata { IsSeasonal = true, ListEligibleDisasterSeasons = [value] })],
        };

        Assert.Equal([season], disasters.GetRandomDisaster(game.World).ListEligibleDisasterSeasons);
    }

    [Fact]
    public void A_disaster_is_told_from_start_to_end_without_repeating_itself_and_in_other_words_the_next_time()
    {
        using var game = TestGame.Start();
        var province = game.World.GetProvincesInKingdom(game.Kingdom.Id)[0];
        foreach (var disaster in game.Driver.VeyrandDisasterMetadatas.ListDisastersMetadatas)
        {
            VeyrandTriggerEvent lastStart = null;
            for (var i = 0; i < 6; i++)
            {
                var before = game.Driver.ListTriggerEvents.Count;
                VeyrandEventDirectorEngine.Instance.StartActivityEventsChain(
                    game.Player, disaster, game.World, null, new() { ["TKINGDOM"] = game.Kingdom, ["province"] = province });
                var chain = game.Driver.ListTriggerEvents.Skip(before).OrderBy(story => story.MinimumDayForEvent).ToList();

                Assert.True(chain.Count >= 3, $"{disaster.Name} has no middle");
                Assert.Equal((disaster.StartTriggerEvent, disaster.EndTriggerEvent), (chain[0].Trigger, chain[^1].Trigger));
                Assert.Distinct(chain.Select(story => story.Id));
                if (chain[0].ListPossibleTexts.Count > 1)
                {
                    Assert.NotEqual(lastStart?.GetText(), chain[0].GetText());
                }

                lastStart = chain[0];
            }
        }
    }
}
