/*
 * Keeps the coach's skills and the points that pay for raising them. Points come in through
 * OnSeasonEnds and AddSkillPoints and go out through AddBonusToSkillAtIndex, which checks price
 * and cap before it calls UpgradeSkillAtIndex. The skills are addressed by index, and
 * GetListSkills and UpgradeSkillAtIndex must agree on that order. The INpc members give neutral
 * answers, apart from the id and the avatar.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The coach's five lasting skills and the points to raise them. To texts he is somebody without name or tags.</summary>
[Stored]
public class CoachProfile : INpc
{
    public const int MAX_POINTS = 5;
    public const int PRICE_TP_TRAIN = 450;
    public const int MAX_SKILL_POINTS = 10;

    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public int MinorTeamSkill { get; set; }

    public int ScoutingSkill { get; set; }

    public int CoachesSkill { get; set; }

    public int ChefSkill { get; set; }

    public int SuperstarSkill { get; set; }

    public int SkillPoints { get; set; }

    public string Avatar { get; set; }

    /// <summary>
    /// The first skill point is free, as UpgradeSkillAtIndex takes no payment.
    /// </summary>
    public void Init() => UpgradeSkillAtIndex(RandomExtension.NextInt(GetListSkills().Count - 1));

    /// <summary>
    /// Builds a new list on each call, so changing the result does not change the skills.
    /// </summary>
    public List<int> GetListSkills() => [MinorTeamSkill, ScoutingSkill, CoachesSkill, ChefSkill, SuperstarSkill];

    public int GetSkillAtIndex(int index) => GetListSkills()[index];

    /// <summary>
    /// Checks neither price nor cap. An index outside 0 to 4 changes nothing here, while
    /// GetSkillAtIndex throws for it.
    /// </summary>
    public void UpgradeSkillAtIndex(int index) => _ = index switch
    {
        0 => MinorTeamSkill++,
        1 => ScoutingSkill++,
        2 => CoachesSkill++,
        3 => ChefSkill++,
        4 => SuperstarSkill++,
        _ => 0,
    };

    /// <summary>
    /// The price equals the level to be reached: from 2 to 3 costs 3, and from 0 to 5 costs 15 in
    /// all.
    /// </summary>
    public int GetPriceOfSkillUpgrade(int index) => GetSkillAtIndex(index) + 1;

    public void AddBonusToSkillAtIndex(int index)
    {
        var price = GetPriceOfSkillUpgrade(index);
        if (SkillPoints >= price && GetSkillAtIndex(index) < MAX_POINTS)
        {
            SkillPoints -= price;
            UpgradeSkillAtIndex(index);
        }
    }

    /// <summary>
    /// The cap only stops this yearly point; AddSkillPoints can go beyond it, and a higher balance
    /// is then kept.
    /// </summary>
    public void OnSeasonEnds() => SkillPoints += SkillPoints < MAX_SKILL_POINTS ? 1 : 0;

    public void AddSkillPoints(int bonus) => SkillPoints += bonus;

    /// <summary>
    /// Stores the id it makes for an empty one, so that later calls return the same.
    /// </summary>
    public string GetId() => string.IsNullOrEmpty(Id) ? Id = RandomExtension.GenerateShortId() : Id;

    public string GetFirstName() => "";

    public string GetName() => "";

    public string GetCompleteName() => "";

    public string GetAvatar() => Avatar;

    public Npc.NpcType GetNpcType() => Npc.NpcType.Generic;

    public string GetGenderQualifier() => "";

    public string GetGenderArticle() => "";

    public string GetGenderOwning() => "";

    public string GetGenderSuffix() => "";

    public bool IsFemale() => false;

    public bool HasTag(string tagName) => false;

    public bool HasTag(Npc.NpcTag tag) => false;

    public void AddTag(Npc.NpcTag tag)
    {
    }

    public void RemoveTag(Npc.NpcTag tag)
    {
    }

    public Npc.PersonalityArchetype GetPersonality() => Npc.PersonalityArchetype.None;
}
