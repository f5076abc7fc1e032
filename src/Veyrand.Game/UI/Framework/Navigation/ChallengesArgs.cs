using Veyrand.Core;

namespace Veyrand.Game;

/// <summary>Which kind of challenges to show.</summary>
public class ChallengesArgs : INavigationArgs
{
    public ChallengesArgs(ChallengeModel.ChallengeType type) => Type = type;

    public ChallengeModel.ChallengeType Type { get; set; }
}
