using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>What two characters are to each other, and how well they get on, from -100 to 100.</summary>
[Stored]
public class VeyrandNpcRelationship
{
    /// <summary>Days before the player may improve the same relationship again.</summary>
    public const int COOLDOWN_FOR_IMPROVEMENT = 45;

    internal const int MaxLevel = 100;
    private const int MaxLogs = 4;

    public enum RelationshipType
    {
        Generic = 0,
        Sibling = 1,
        Parent = 2,
        Courting = 3,
        Married = 4,
    }

    public enum RelationshipTag
    {
        None = 0,
        Imprisoned = 1,
    }

    public enum RelationshipChangeReason
    {
        None = 0,
        BuildCountyUpgrade = 1,
        SwayNegative = 2,
        InternalWar = 3,
        Revolt = 4,
        AskMoney = 5,
        Taxes = 6,
        Courtship = 7,
        Marriage = 8,
        ChildBirth = 9,
        Prison = 10,
        ImproveOpinion = 11,
        Gift = 12,
        War = 13,
        AllianceBroken = 14,
        EntersPlot = 15,
        TooManyTitles = 16,
        CountyOpinionImprovement = 17,
        Advisors = 18,
        CasusBelli = 19,
        TitleGiven = 20,
        DukeGathering = 21,
        RandomEvent = 22,
        PlotCreateTension = 23,
        PlotAction = 24,
        Hunt = 25,
        Magic = 26,
        Law = 27,
        Religion = 28,
        Banquet = 29,
        Promenade = 30,
        TournamentFavor = 31,
    }

    public string Npc1Id;
    public string Npc2Id;
    public RelationshipType Type;
    public int RelationshipLevel;

    public bool IsPlayerRelationship { get; set; }

    private int cooldownForImprovement;
    private List<RelationshipTag> listTags;
    private List<VeyrandNpcRelationshipLog> listRelationshipLogs;

    public bool CanBeImproved => cooldownForImprovement < 1;

    /// <summary>How much better the opinion can still become.</summary>
    public int MissingOpinion => MaxLevel - RelationshipLevel;

    /// <summary>Changes the level. The player's relationships remember the last few reasons.</summary>
    public void ImproveRelationship(int bonus, bool shouldResetCooldown, string debugSource, RelationshipChangeReason changeReason)
    {
        RelationshipLevel = Math.Clamp(RelationshipLevel + bonus, -MaxLevel, MaxLevel);
        if (shouldResetCooldown)
        {
            cooldownForImprovement = COOLDOWN_FOR_IMPROVEMENT;
        }

        if (!IsPlayerRelationship || !VeyrandGameEngine.Instance.GetSaveSettings().ShouldKeepRelationshipLogs)
        {
            return;
        }

        listRelationshipLogs ??= [];
        if (listRelationshipLogs.Count >= MaxLogs)
        {
            listRelationshipLogs.RemoveAt(0);
        }

        listRelationshipLogs.Add(new VeyrandNpcRelationshipLog(changeReason, bonus));
    }

    /// <summary>Any feeling from hate to love, most often somewhere between.</summary>
    public void SetRandomLevel()
    {
        RelationshipLevel = RollLevel(MaxLevel);
    }

    /// <summary>The feeling of strangers.</summary>
    public void SetNeutralRandomLevel()
    {
        RelationshipLevel = RollLevel(10);
    }

    public void OnWeekPassed()
    {
        if (cooldownForImprovement > 0)
        {
            cooldownForImprovement -= 7;
        }
    }

    public void SetToMarriage()
    {
        Type = RelationshipType.Married;
        ImproveRelationship(50, false, null, RelationshipChangeReason.Marriage);
    }

    public void SetToParent()
    {
        Type = RelationshipType.Parent;
        ImproveRelationship(50, false, null, RelationshipChangeReason.None);
    }

    public void StartCourtship()
    {
        Type = RelationshipType.Courting;
    }

    public void EndCourtship()
    {
        Type = RelationshipType.Generic;
    }

    public string GetOtherNpcId(VeyrandNpc npc) => npc.Id == Npc1Id ? Npc2Id : Npc1Id;

    public bool InvolvesTwoNpcs(string id1, string id2) => (Npc1Id == id1 && Npc2Id == id2) || (Npc1Id == id2 && Npc2Id == id1);

    public bool InvolvesNpc(string id) => Npc1Id == id || Npc2Id == id;

    public bool IsAmiable() => RelationshipLevel > 9;

    public bool IsQuiteNegative() => RelationshipLevel < -9;

    public bool HasTag(RelationshipTag tag) => listTags != null && listTags.Contains(tag);

    public void AddTag(RelationshipTag tag)
    {
        listTags ??= [];
        listTags.Add(tag);
    }

    public void RemoveTag(RelationshipTag tag)
    {
        if (listTags == null)
        {
            return;
        }

        listTags.Remove(tag);
        if (listTags.Count == 0)
        {
            listTags = null;
        }
    }

    /// <summary>No kind word helps while one of them keeps the other in prison.</summary>
    public bool AreTagsAllowingImproveRelationship() => !HasTag(RelationshipTag.Imprisoned);

    /// <summary>The last changes, oldest first; null when none were kept.</summary>
    public List<VeyrandNpcRelationshipLog> GetListLogs() => listRelationshipLogs == null ? null : [.. listRelationshipLogs];

    private static int RollLevel(int range) => (2 * RandomExtension.RollGaussianD100() - 100) * range / 100;
}
