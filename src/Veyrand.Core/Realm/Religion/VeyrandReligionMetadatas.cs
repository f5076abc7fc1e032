using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>The religions of the world and the numbers that move them.</summary>
[Catalogue("religions")]
public class VeyrandReligionMetadatas : IVeyrandTranslatableContainer
{
    public int SacredPointsPerOccupiedLevel;

    [MustBeSet]
    public int MercenarySacredPointsCost;

    [MustBeSet]
    public int MercenarySacredPointCount;

    [MustBeSet, Percent]
    public int ProbabilityForLeaderToAskPlayerFavor;

    [MustBeSet]
    public int ReligiousLeaderFavorDay;

    [MustBeSet, Percent]
    public int ProbabilityToDetectPlots;

    [MustBeSet, Percent]
    public int ProbabilityForPaganRulerToConvert;

    [MustBeSet]
    public int DukeSpreadPoints;

    [MustBeSet]
    public int DukeSpreadPrice;

    [MustBeSet, Percent]
    public int DukeSpreadingProbabilityOfEvent;

    [MustBeSet, Percent]
    public int ProbabilityForAdvisorToBecomeReligiousLeader;

    [MustBeSet, Percent]
    public int ProbabilityForNobleToConvert;

    [MustBeSet]
    public List<VeyrandReligionMetadata> ListReligions = [];

    public VeyrandReligionMetadata GetReligionById(string id)
    {
        if (string.IsNullOrEmpty(id))
        {
            return null;
        }

        foreach (var religion in ListReligions)
        {
            if (religion.Id == id)
            {
                return religion;
            }
        }

        return null;
    }

    public VeyrandReligionMetadata GetReligionByType(VeyrandReligionMetadata.ReligionType type)
    {
        foreach (var religion in ListReligions)
        {
            if (religion.Type == type)
            {
                return religion;
            }
        }

        return null;
    }

    public string GetTranslatableContainerKey() => "VeyrandReligionMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListReligions", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListReligions))];
}
