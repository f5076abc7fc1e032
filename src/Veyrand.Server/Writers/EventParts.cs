using Veyrand.Core.Simulation;
using Veyrand.Server.Content;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Writers;

/// <summary>What random events are put together from: who comes, with what trouble, and the ways to answer.</summary>
internal sealed record EventParts(List<string> Visitors, List<EventParts.Trouble> Troubles, List<EventParts.Way> Ways)
{
    /// <summary>An event of two different ways. It has the members of the game's record, and no rewards that the game would call immodest.</summary>
    public object Assemble()
    {
        var trouble = Wording.Pick(Troubles);
        return new
        {
            Id = "told-" + Database.NewId(),
            trouble.Title,
            ListPossibleTexts = Enumerable.Shuffle(Visitors).Take(2).Select(visitor => Wording.Fill(trouble.Text, visitor)),
            ListChoices = Enumerable.Shuffle(Ways).Take(2).Select(way => new
            {
                way.Label,
                HasTest = true,
                TestType = way.Test,
                trouble.ScoreToReach,
                SuccessText = way.Success,
                FailureText = way.Failure,
                ListSuccessRewards = new[] { new { Type = way.Reward, RewardNumberValue = trouble.Stake } },
                ListFailureRewards = new[] { new { Type = way.Reward, RewardNumberValue = -trouble.Stake / 2 } },
            }),
        };
    }

    public sealed record Trouble(string Title, string Text, int ScoreToReach, int Stake);

    public sealed record Way(
        string Label, VeyrandTriggerEvent.ChoiceTestType Test, VeyrandTriggerEvent.ChoiceReward.RewardType Reward, string Success, string Failure);
}
