using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>Something a hunter learns about one region.</summary>
public class VeyrandHuntSkill : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public string DisplayName;
    public Sprite Icon;
    public HuntSkillType SkillType;
    [RefersTo(typeof(VeyrandHuntSkill))]
    public string DependencySkillId;
    public int MinRequiredLevel = 1;
    public int Bonus = 1;

    public enum HuntSkillType
    {
        WesternEurope = 0,
        CentralEurope = 1,
        Birds = 2,
        MiddleEast = 3,
        Africa = 4,
    }

    public bool HasDependency => !string.IsNullOrEmpty(DependencySkillId);

    /// <summary>The short label; without one the name, which is known in every language.</summary>
    public string GetShortDisplayName() => string.IsNullOrEmpty(DisplayName) ? GetName() : DisplayName;

    public string GetName() => NameAndTranslations.GetText();

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new VeyrandTranslationEntityList(NameAndTranslations)];
}
