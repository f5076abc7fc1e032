using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    /// <summary>The spouse once both are of age; until then the bond is a betrothal, and no story treats it as a marriage.</summary>
    public VeyrandNpc GetWeddedSpouse() => IsGrownUp && VeyrandCharacterEngine.Instance.GetNpcById(SpouseId) is { IsGrownUp: true } spouse ? spouse : null;

    /// <summary>Who was promised to this character as a child, until both are of age and wed; null for everybody else.</summary>
    public VeyrandNpc GetPromised() => !string.IsNullOrEmpty(SpouseId)
        && VeyrandCharacterEngine.Instance.GetNpcById(SpouseId) is { IsDead: false } promised
        && !(IsGrownUp && promised.IsGrownUp)
            ? promised
            : null;

    public bool CanMarry() => !IsReligiousNpc && !IsDead;

    /// <summary>Binds the two to each other. Children are only promised: rank, wishes and history change with the wedding.</summary>
    public void BecomeSpouse(VeyrandNpc spouse)
    {
        SpouseId = spouse.Id;
        spouse.SpouseId = Id;
        if (!IsGrownUp || !spouse.IsGrownUp)
        {
            return;
        }

        foreach (var npc in new[] { this, spouse })
        {
            if (npc.Ambition == NpcAmbition.FindLove)
            {
                npc.GenerateAmbition();
            }
        }

        var difference = GetTitleRank() - spouse.GetTitleRank();
        if (difference >= 2)
        {
            ChangeLegacyThroughEngine(this, -50 * difference, "marriage_down");
            ChangeLegacyThroughEngine(spouse, 50 * difference, "marriage_up");
        }
        else if (difference < 0)
        {
            ChangeLegacyThroughEngine(this, -50 * difference, "marriage_up");
            ChangeLegacyThroughEngine(spouse, 50 * difference, "marriage_down");
        }

        AddNpcHistory("married", VeyrandHistoryFeat.HistoryFeatType.Married, spouse);
        spouse.AddNpcHistory("married", VeyrandHistoryFeat.HistoryFeatType.Married, this);
    }

    public void DivorceSpouse(VeyrandNpc spouse)
    {
        SpouseId = null;
        spouse.SpouseId = null;
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            this, spouse, false, -100, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        ChangeLegacyThroughEngine(this, -50, "divorce");
        ChangeLegacyThroughEngine(spouse, -50, "divorce");
    }

    /// <summary>Clears this side only: the spouse has died.</summary>
    public void ClearMarriage() => SpouseId = null;

    /// <summary>The father may be unknown: then house, name and faith are the mother's.</summary>
    public void SetParent(VeyrandNpc father, VeyrandNpc mother)
    {
        FatherId = father?.Id;
        MotherId = mother.Id;
        ListGrandparentsIds = new[] { father?.FatherId, father?.MotherId, mother.FatherId, mother.MotherId }.Where(id => !string.IsNullOrEmpty(id)).ToList();
        AddToParent(father);
        AddToParent(mother);
        var head = father ?? mother;
        var isMothersHouse = mother.CheckForCompleteCanRule() && mother.IsRuling() && !head.IsRuling();
        FamilyId = isMothersHouse ? mother.FamilyId : head.FamilyId;
        CharacterCulture = head.CharacterCulture;
        Race = mother.Race ?? mother.CharacterCulture;
        CurrentReligionId = head.CurrentReligionId;
        Name = head.Name;
        SacredPoints = 0;
        father?.AddNpcHistory("child", VeyrandHistoryFeat.HistoryFeatType.HadAChild, this);
        mother.AddNpcHistory("child", VeyrandHistoryFeat.HistoryFeatType.HadAChild, this);
        var ageOfYounger = Math.Min(mother.Age, father?.Age ?? mother.Age);
        if (Age >= 2 && ageOfYounger - Age < AgeForLove)
        {
            Age = RandomExtension.NextInt(0, Math.Max(1, ageOfYounger - AgeForLove));
        }
    }

    public bool IsChildrenOf(VeyrandNpc potentialParent) => FatherId == potentialParent.Id || MotherId == potentialParent.Id;

    public bool IsGrandChildrenOf(VeyrandNpc potentialGrandParent)
    {
        var children = potentialGrandParent.ListChildrenIds;
        return !string.IsNullOrEmpty(FatherId)
            && !string.IsNullOrEmpty(MotherId)
            && children is { Count: > 0 }
            && (children.Contains(FatherId) || children.Contains(MotherId));
    }

    /// <summary>An unknown father or mother is shared with nobody.</summary>
    public bool IsRelatedWithNpc(VeyrandNpc secondNpc, bool canIncludeSpouse, bool canIncludeGrandParents)
    {
        if (canIncludeSpouse && SpouseId == secondNpc.Id)
        {
            return true;
        }

        if (canIncludeGrandParents && (IsGrandChildrenOf(secondNpc) || secondNpc.IsGrandChildrenOf(this)))
        {
            return true;
        }

        if (string.IsNullOrEmpty(FatherId) && string.IsNullOrEmpty(secondNpc.FatherId))
        {
            return false;
        }

        return IsChildrenOf(secondNpc)
            || secondNpc.IsChildrenOf(this)
            || !string.IsNullOrEmpty(FatherId) && FatherId == secondNpc.FatherId
            || !string.IsNullOrEmpty(MotherId) && MotherId == secondNpc.MotherId;
    }

    /// <summary>What this character is to the player, such as "daughter"; null when nothing.</summary>
    public string GetRelationshipLabelWithOtherNpc(IStringProvider stringProvider, VeyrandNpc playerNpc, bool canIncludeAdvisor)
    {
        if (playerNpc == null || playerNpc.Id == Id)
        {
            return null;
        }

        var key = GetKinshipKey(playerNpc);
        if (key != null)
        {
            return stringProvider.GetString(key);
        }

        var council = canIncludeAdvisor ? playerNpc.GetAdvisorsCouncil() : null;
        if (council == null || !council.GetListAdvisorsId().Contains(Id))
        {
            return null;
        }

        return stringProvider.GetStringArray("advisor_types").ElementAtOrDefault((int)council.GetNpcAdvisorType(this));
    }

    /// <summary>The sentence by which somebody hears that this character has died: who it was to him, and the name.</summary>
    /// <param name="bond">What the two were to each other if they weren't kin.</param>
    public string DescribeDeathTo(VeyrandNpc listener, string name, string bond = "relationship_none") =>
        TranslationService.Instance.GetString((GetKinshipKeyOfDead(listener) ?? bond) + "_died", name);

    public bool IsKinOf(VeyrandNpc other) => GetKinshipKeyOfDead(other) != null;

    private static void ChangeLegacyThroughEngine(VeyrandNpc npc, int bonus, string source) =>
        VeyrandCharacterEngine.Instance.ChangeLegacyScore(npc, bonus, source);

    private void AddToParent(VeyrandNpc parent)
    {
        if (parent != null)
        {
            parent.ChildrenCount++;
            parent.ListChildrenIds ??= [];
            parent.ListChildrenIds.Add(Id);
        }
    }

    /// <summary>Land passes between sons of one father, and to the husband of a daughter: an heir must hear of both.</summary>
    private string GetKinshipKeyOfDead(VeyrandNpc heir)
    {
        var gender = IsFemale() ? "female" : "male";
        return GetKinshipKey(heir, canBeRival: false) switch
        {
            "npc_spouse_betrothed" => "match_promised",
            null or "relationship_relative" when IsSameParent(FatherId, heir.FatherId) => "relationship_sibling_" + gender,
            null or "relationship_relative" when heir.GetWeddedSpouse()?.IsChildrenOf(this) == true => "relationship_parent_in_law_" + gender,
            null or "relationship_relative" when heir.ListGrandparentsIds.Contains(Id) => "relationship_grandparent_" + gender,
            null or "relationship_relative" when FindParent(heir.FatherId) is { } father && IsSameParent(FatherId, father.FatherId) =>
                IsFemale() ? "relationship_aunt" : "relationship_uncle",

            // Some languages have a word of their own for the mother's brothers and sisters.
            null or "relationship_relative" when FindParent(heir.MotherId) is { } mother
                && (IsSameParent(FatherId, mother.FatherId) || IsSameParent(MotherId, mother.MotherId)) => "relationship_mothers_sibling_" + gender,
            var key => key,
        };
    }

    private string GetKinshipKey(VeyrandNpc playerNpc, bool canBeRival = true)
    {
        var engine = VeyrandCharacterEngine.Instance;
        var gender = IsFemale() ? "female" : "male";
        if (IsChildrenOf(playerNpc))
        {
            return "relationship_child_" + gender;
        }

        if (playerNpc.IsChildrenOf(this))
        {
            return "relationship_parent_" + gender;
        }

        if (playerNpc.SpouseId == Id)
        {
            return playerNpc.GetPromised() == null ? "relationship_spouse_" + gender : "npc_spouse_betrothed";
        }

        if (!string.IsNullOrEmpty(MotherId) && MotherId == playerNpc.MotherId)
        {
            return "relationship_sibling_" + gender;
        }

        if (canBeRival && VeyrandRivalryEngine.Instance.IsRivalryRevealed() && VeyrandRivalryEngine.Instance.GetRivalId(playerNpc) == Id)
        {
            return "relationship_rival";
        }

        if (engine.GetNpcById(MotherId)?.IsChildrenOf(playerNpc) == true || engine.GetNpcById(FatherId)?.IsChildrenOf(playerNpc) == true)
        {
            return "relationship_great_children_" + gender;
        }

        if (GetWeddedSpouse()?.IsChildrenOf(playerNpc) == true)
        {
            return "relationship_step_child_" + gender;
        }

        if (string.IsNullOrEmpty(FamilyId) || FamilyId != playerNpc.FamilyId)
        {
            return null;
        }

        if (!IsSiblingOfParent(playerNpc.FatherId) && !IsSiblingOfParent(playerNpc.MotherId))
        {
            return "relationship_relative";
        }

        return IsFemale() ? "relationship_aunt" : "relationship_uncle";
    }

    private bool IsSiblingOfParent(string parentId)
    {
        var parent = FindParent(parentId);
        return parent != null && !string.IsNullOrEmpty(MotherId) && MotherId == parent.MotherId;
    }

    private static FamilyNpc FindParent(string parentId) =>
        string.IsNullOrEmpty(parentId) ? null : VeyrandHistoryEngine.Instance.GetFamilyNpcFromId(parentId);

    private int GetTitleRank() => (int)(GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None);
}
