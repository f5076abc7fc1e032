using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>Something that history remembers: the name of a king's heir, or the chronicle of a year.</summary>
public class HistoricalEventMetadata : VeyrandGenericMetadataEntity
{
    public enum EventTriggerType
    {
        FirstHeirName = 0,
        MergeKingdoms = 1,
        KingdomConvertToReligion = 2,
        HistoricalChronicle = 3,
    }

    public EventTriggerType Type;
    public int HistoricalChronicleYear;
    public LongTextAndTranslation DescriptionAndTranslations;
    public string FatherName;
    public string HeirName;
    public VeyrandReligionMetadata.ReligionType ReligionType;

    [MapName(MapNameAttribute.Kind.Country)]
    public string KingdomName;

    public string SecondKingdomName;

    public string GetDescription() => DescriptionAndTranslations?.GetText() ?? "";

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations()
    {
        var texts = base.GetListOfTextAndTranslations();
        if (DescriptionAndTranslations != null)
        {
            texts.Add(new VeyrandTranslationEntityList(
                nameof(DescriptionAndTranslations), DescriptionAndTranslations.Text, DescriptionAndTranslations.ListTranslations));
        }

        return texts;
    }
}
