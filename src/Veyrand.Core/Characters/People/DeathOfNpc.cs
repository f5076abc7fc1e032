using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

/// <summary>What is known about one death while it is settled.</summary>
internal sealed class DeathOfNpc
{
    public VeyrandNpc Deceased;

    /// <summary>The player's character as it was when the death began.</summary>
    public VeyrandNpc Player;
    public VeyrandKingdom Kingdom;

    /// <summary>What the player ruled when the death began.</summary>
    public TurnOfFortune Fortune;
    public string NameWithLink;
    public string Name;
    public bool WasPlayer;
    public bool WasRulingKing;
    public bool IsWorthChronicle;
    public VeyrandNpc Spouse;
    public VeyrandNpc Overlord;
    public VeyrandArmy Army;
    public List<VeyrandNpc> Subjects;
    public List<VeyrandNpc> Children;
    public List<VeyrandNpcJob> InheritedJobs;

    /// <summary>The new holder of the titles; null when nobody is needed.</summary>
    public VeyrandNpc Heir;

    /// <summary>No kin could inherit: the heir is a lord who happened to be there.</summary>
    public bool IsHeirStranger;

    /// <summary>The stranger has brought along what would win the scenario.</summary>
    public bool HasHeirReachedGoals;

    /// <summary>Who rules the kingdom once the titles have passed.</summary>
    public VeyrandNpc King;
}
