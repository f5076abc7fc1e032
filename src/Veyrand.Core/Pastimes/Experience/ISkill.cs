using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>Something that can be learned in a skill tree.</summary>
public interface ISkill
{
    string GetName();

    string GetDescription(IStringProvider stringProvider);

    Sprite GetIconSprite();

    SkillRarity GetRarity();

    enum SkillRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Lumenor = 4,
    }
}
