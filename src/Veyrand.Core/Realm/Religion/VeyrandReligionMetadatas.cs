namespace Veyrand.Core;

/// <summary>The religions of the world and the numbers that move them.</summary>
public class VeyrandReligionMetadatas : IVeyrandTranslatableContainer
{
    public int SacredPointsPerOccupiedLevel;
    public int MercenarySacredPointsCost;
    public int MercenarySacredPointCount;
    public int ProbabilityForLeaderToAskPlayerFavor;
    public int ReligiousLeaderFavorDay;
    public int ProbabilityToDetectPlots;
    public int ProbabilityForPaganRulerToConvert;
    public int DukeSpreadPoints;
    public int DukeSpreadPrice;
    public int DukeSpreadingProbabilityOfEvent;
    public int ProbabilityForAdvisorToBecomeReligiousLeader;
    public int ProbabilityForNobleToConvert;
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
