using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>What a story does to the crew's morale.</summary>
public class ExpeditionReward
{
    public RewardType Type;
    [MustBeSet]
    public float RewardNumberValue;

    public enum RewardType
    {
        HP_LOSS = 0,
        HP_GAIN = 1,
    }
}
