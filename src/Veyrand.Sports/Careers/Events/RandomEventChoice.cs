using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>One answer to an event, and what comes of it.</summary>
public class RandomEventChoice
{
    [MustBeSet]
    public string Text;

    public string Consequence;
    public List<RandomEventReward> ListRewards = [];
    public bool ShouldSaveForLater;
    public List<string> ListTokensToSave = [];
    public string ChoiceId;

    internal RandomEventChoice Copy()
    {
        var copy = (RandomEventChoice)MemberwiseClone();
        copy.ListRewards = ListRewards.ConvertAll(reward => reward.Copy());
        return copy;
    }
}
