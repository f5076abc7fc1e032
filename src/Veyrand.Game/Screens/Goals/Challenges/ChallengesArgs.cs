using Veyrand.Core.Goals;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>Which kind of challenges to show.</summary>
public class ChallengesArgs : INavigationArgs
{
    public ChallengesArgs(ChallengeModel.ChallengeType type) => Type = type;

    public ChallengeModel.ChallengeType Type { get; set; }
}
