using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The catalogue of dynasty skills.</summary>
[Catalogue("dynasty-skills")]
public class VeyrandDynastySkillsMetadatas : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public List<VeyrandDynastySkill> ListSkills = [];

    public List<VeyrandDynastySkill> GetListSkillsByType(VeyrandDynastySkill.DynastySkillType type) => ListSkills.FindAll(skill => skill.Type == type);

    public VeyrandDynastySkill GetSkillById(string id) => ListSkills.Find(skill => skill.Id == id);

    public VeyrandDynastySkill GetSkillBySubtype(VeyrandDynastySkill.DynastySkillSubtype subtype) => ListSkills.Find(skill => skill.Subtype == subtype);

    public string GetTranslatableContainerKey() => "VeyrandDynastySkillsMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new Pair<string, List<VeyrandTranslationEntity>>("ListSkills", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListSkills)),
    ];
}
