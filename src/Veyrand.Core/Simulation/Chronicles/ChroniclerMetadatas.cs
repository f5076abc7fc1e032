using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>The words of the chronicler: a text for every kind of news, magazine titles and souvenirs.</summary>
[Catalogue("chronicles")]
public class ChroniclerMetadatas : IVeyrandTranslatableContainer
{
    /// <summary>The ways to tell one kind of news.</summary>
    public class ChroniclerTextSample : IVeyrandTranslatable
    {
        public Chronicle.ChronicleType Type;
        public Sprite OptionalIcon;

        [MustBeSet]
        public List<string> ListPossibleTexts = [];

        public List<Translation> ListTranslatedPossibleTexts = [];

        public string GetText() => Translation.GetTranslationFromListOrDefault(RandomExtension.SampleWording(ListPossibleTexts), ListTranslatedPossibleTexts);

        public string GetTranslatableKey() => Type.ToString();

        public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
            ListPossibleTexts.ConvertAll(text => new VeyrandTranslationEntityList("ListPossibleTexts", text, ListTranslatedPossibleTexts));
    }

    /// <summary>The ways to tell one kind of news about particular people.</summary>
    public class ChroniclerTextSampleWithTokens
    {
        public Chronicle.ChronicleType Type;
        public List<VeyrandProceduralTokenSample> ListTokenSamples = [];

        public string GetText(VeyrandNpc npc) =>
            RandomExtension.SampleWording(DataContainer.Instance.ProceduralTextEngine.GetListTokenSamples(ListTokenSamples, npc))?.GenerateText() ?? "";

        public string GetTranslatableKey() => Type.ToString();
    }

    /// <summary>How people mention one of the player's recent deeds.</summary>
    public class ChronicleSouvenirTextSample : ChroniclerTextSample
    {
        public VeyrandSouvenir.VeyrandSouvenirType SouvenirType;
    }

    public List<ChroniclerTextSample> ListChronicleSamples = [];
    public List<ChroniclerTextSampleWithTokens> ListChronicleSamplesWithTokens = [];

    [MustBeSet]
    public List<string> ListMagazineSectionTitles = [];

    [MustBeSet]
    public List<string> ListTranslatedSectionTitles = [];

    [MustBeSet]
    public List<ChronicleSouvenirTextSample> ListSouvenirSamples = [];

    public ChroniclerTextSample GetChronicleMetadataByType(Chronicle.ChronicleType type) => ListChronicleSamples.Find(sample => sample.Type == type);

    public string GetChronicleTextWithTokens(Chronicle.ChronicleType type, VeyrandNpc npc) =>
        ListChronicleSamplesWithTokens.Find(sample => sample.Type == type)?.GetText(npc) ?? "";

    public ChronicleSouvenirTextSample GetTextSampleForSouvenir(VeyrandSouvenir.VeyrandSouvenirType souvenirType) =>
        ListSouvenirSamples.Find(sample => sample.SouvenirType == souvenirType);

    public string GetRandomMagazineSectionTitle() =>
        Glossary.Translate(
            RandomExtension.SampleWording(TranslationService.Instance.AreTranslationsEnabled() ? ListTranslatedSectionTitles : ListMagazineSectionTitles));

    public string GetTranslatableContainerKey() => "ChroniclerMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListChronicleSamples", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListChronicleSamples))];
}
