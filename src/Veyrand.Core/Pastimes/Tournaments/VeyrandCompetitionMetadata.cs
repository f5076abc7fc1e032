using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A competition of the tournament year.</summary>
public class VeyrandCompetitionMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public string Name;
    public List<Translation> ListNameTranslations = [];
    public int MaxParticipantsCount = 8;
    public int MinLevelRequired = 1;
    public string LocationCity;
    public int EntryPrice;
    public int GoldReward;
    public bool IsOnlyForSpecificYears;
    public int SpecificYearsModulo;
    public List<CompetitionTypes> ListCompetitionTypes = [];

    public enum CompetitionTypes
    {
        Lance = 0,
        Sword = 1,
        Axe = 2,
        Archery = 3,
    }

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new("Name", Name, ListNameTranslations)];
}
