/*
 * Holds one set of recipes, such as the tutorial's or the pledges', and finds them by id or by the
 * kind of promise.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Goals;

/// <summary>A catalogue of challenge recipes.</summary>
[Catalogue("challenges-tutorial", "challenges-victory", "challenges-pledges", "challenges-daily")]
public class ChallengeModels : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public List<ChallengeModel> ListChallengeModels = [];

    /// <summary>
    /// Null when no recipe has the id; the bounty board relies on this to drop outdated entries.
    /// </summary>
    public ChallengeModel GetTemplateModelById(string modelTemplateId) => ListChallengeModels.Find(model => model.Id == modelTemplateId);

    /// <summary>
    /// The first pledge recipe of the subtype, or null. Checking the type matters, because other
    /// recipes carry the default subtype GiveTitle.
    /// </summary>
    public ChallengeModel GetTemplateModelByPledgeSubtype(ChallengeModel.PledgeSubType subType) =>
        ListChallengeModels.Find(model => model.Type == ChallengeModel.ChallengeType.PLEDGE && model.PledgeSubtype == subType);

    public string GetTranslatableContainerKey() => "ChallengeModels";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListChallengeModels", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListChallengeModels))];
}
