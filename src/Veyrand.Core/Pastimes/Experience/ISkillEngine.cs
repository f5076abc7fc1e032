using Veyrand.Core.Characters;

namespace Veyrand.Core.Pastimes;

/// <summary>Keeps the points and the learned skills of a skill tree.</summary>
public interface ISkillEngine
{
    int GetAvailableSkillPoints();

    int GetPriceToUnlockSkill(ISkill skill);

    ISkill GetSkillById(string id);

    bool HasUnlockedSkill(ISkill skill);

    void UnlockSkill(VeyrandNpc playerNpc, ISkill skill);
}
