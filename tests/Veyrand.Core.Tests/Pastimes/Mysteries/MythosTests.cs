using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class MythosTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static VeyrandMythosEngine Engine => VeyrandMythosEngine.Instance;

    private static List<VeyrandMythosGreatMetadata> GreatOldOnes => Engine.MythosMetadatas.ListGreatOneMetadatas;

    [Fact]
    [Trait("Speed", "Slow")]
    public void Each_great_old_one_is_found_out_within_a_few_years_by_another_of_the_family_and_the_last_one_last()
    {
        var stories = new List<string>();
        var answer = game.Platform.Ui.Answer;
        game.Platform.Ui.Answer = (triggerEvent, random) =>
        {
            stories.Add(triggerEvent.Trigger.ToString());
            return answer(triggerEvent, random);
        };

        foreach (var greatOldOne in GreatOldOnes)
        {
            Assert.Equal(greatOldOne.IsUltimateGreatOne, Engine.CanUnlockUltimateGreatOldOne());
            game.Player.Age = 20;
            game.Player.Health = 100;
            Assert.True(Engine.CanNpcInvestigate(game.Player));
            Assert.True(Engine.StartInvestigation(game.Player, greatOldOne));
            Assert.False(Engine.StartInvestigation(game.Player, greatOldOne));
            stories.Clear();

            game.RunDays(greatOldOne.UnlockTimeDays - 1);
            Assert.False(Engine.IsGreatOldOneUnlocked(greatOldOne.Id));
            var days = 0;
            while (Engine.IsCurrentlyInvestigating() && days++ < 8 * 366)
            {
                game.Player.Health = 100;
                game.RunDay();
            }

            var name = greatOldOne.StartTriggerEvent.ToString().Replace("StartEvent", "", StringComparison.Ordinal);
            Assert.Single(stories, name + "StartEvent");
            Assert.InRange(stories.Count(story => story == name + "Event"), 3, 12);
            Assert.Equal(name + "EndEvent", stories.Last(story => story.StartsWith("Mythos", StringComparison.Ordinal)));
            Assert.True(Engine.IsGreatOldOneFinished(greatOldOne.Id));
            Assert.False(Engine.CanNpcInvestigate(game.Player));

            // The next one is for somebody else of the family.
            Engine.GetFinishedOldOneData(greatOldOne.Id).NpcFinishedId = "an ancestor";
        }

        game.RunDays(45);
        Assert.Contains("MythosFinalEvent", stories);
        Assert.Equal(GreatOldOnes.Count, Engine.GetMythosData().listFinishedOldOnes.Count);
        Assert.Empty(game.Failures);
    }

    [Fact]
    public void The_story_waits_for_a_child_to_grow_up_and_finds_somebody_else_when_its_victim_dies()
    {
        var greatOldOne = GreatOldOnes[0];
        game.Player.Age = 30;
        Engine.StartInvestigation(game.Player, greatOldOne);
        var victim = VeyrandCharacterEngine.Instance.GetNpcById(Engine.GetMythosData().NpcTargetId);
        Assert.NotSame(game.Player, victim);
        var day = Engine.GetMythosData().DayOfCurrentUnlock;

        game.Player.Age = 12;
        Engine.OnDayPassed(game.Player, day + 100, 160);
        Assert.Equal(0, Engine.GetInvestigationProgress());

        game.Player.Age = 30;
        victim.IsDead = true;
        Engine.OnDayPassed(game.Player, day, 7);
        Assert.Equal(1, Engine.GetInvestigationProgress());
        Assert.NotEqual(victim.Id, Engine.GetMythosData().NpcTargetId);
        Assert.NotEqual(game.Player.Id, Engine.GetMythosData().NpcTargetId);

        game.Driver.SaveGame(false);
        game.Leave();
        game.Load();
        Assert.True(Engine.IsGreatOldOneUnlocked(greatOldOne.Id));
    }

    public void Dispose() => game.Dispose();
}
