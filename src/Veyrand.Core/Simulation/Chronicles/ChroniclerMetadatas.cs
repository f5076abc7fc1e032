using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>The words of the chronicler: a text for every kind of news, magazine titles and souvenirs.</summary>
[Catalogue("chronicles")]
public partial class ChroniclerMetadatas : IVeyrandTranslatableContainer
{
    /// <summary>The ways to tell one kind of news.</summary>
    public class ChroniclerTextSample : IVeyrandTranslatable
    {
        public Chronicle.ChronicleType Type;
        public Sprite OptionalIcon;

        [MustBeSet]
        public List<string> ListPossibleTexts = [];

        public List<Translation> ListTranslatedPossibleTexts = [];

        public string GetText() => GetText([]);

        /// <summary>Any of the wordings, though none that the given news were told in while there are others.</summary>
        public string GetText(List<Chronicle> news)
        {
            var wordings = GetWordings();
            var untold = wordings.FindAll(wording => !news.Exists(told => IsToldIn(wording, told.Text)));
            return RandomExtension.SampleWording(untold.Count > 0 ? untold : wordings);
        }

        /// <summary>Which of the wordings a finished text was made from; null when it is none of them.</summary>
        public string FindWording(string text) => GetWordings().Find(wording => IsToldIn(wording, text));

        public string GetTranslatableKey() => Type.ToString();

        public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
            ListPossibleTexts.ConvertAll(text => new VeyrandTranslationEntityList("ListPossibleTexts", text, ListTranslatedPossibleTexts));

        private static bool IsToldIn(string wording, string text) => text?.Contains(GetOwnWords(wording), StringComparison.Ordinal) == true;

        /// <summary>The longest part of a wording between the names that are filled in, without the words at its ends, which join those names.</summary>
        private static string GetOwnWords(string wording)
        {
            var part = Names().Split(wording).MaxBy(words => words.Length);
            var (start, end) = (part.IndexOf(' ') + 1, part.LastIndexOf(' '));
            return end > start ? part[start..end] : part;
        }

        private List<string> GetWordings()
        {
            var translated = Translation.FilterListForLanguage(ListTranslatedPossibleTexts, false).ConvertAll(translation => translation.Text);
            return translated.Count > 0 ? translated : ListPossibleTexts;
        }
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

    /// <summary>The catalogue's words for this news, or its own text when it was told in others.</summary>
    public string GetWording(Chronicle told) => GetChronicleMetadataByType(told.Type)?.FindWording(told.Text) ?? told.Text;

    public string GetChronicleTextWithTokens(Chronicle.ChronicleType type, VeyrandNpc npc) =>
        ListChronicleSamplesWithTokens.Find(sample => sample.Type == type)?.GetText(npc) ?? "";

    public ChronicleSouvenirTextSample GetTextSampleForSouvenir(VeyrandSouvenir.VeyrandSouvenirType souvenirType) =>
        ListSouvenirSamples.Find(sample => sample.SouvenirType == souvenirType);

    public string GetRandomMagazineSectionTitle() =>
        Glossary.Translate(
            RandomExtension.SampleWording(TranslationService.Instance.AreTranslationsEnabled() ? ListTranslatedSectionTitles : ListMagazineSectionTitles));

    /// <summary>Whether the news begin with a word of the catalogue, and not with somebody's name.</summary>
    public bool BeginsWithOwnWord(string news) => !string.IsNullOrEmpty(news) && ListChronicleSamples
        .SelectMany(sample => sample.ListTranslatedPossibleTexts)
        .Any(wording => GetFirstWord(wording.Text) is { Length: > 0 } word && !Names().IsMatch(word) && word == GetFirstWord(news));

    public string GetTranslatableContainerKey() => "ChroniclerMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListChronicleSamples", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListChronicleSamples))];

    private static string GetFirstWord(string text) => text.Split(' ', 2)[0];

    [GeneratedRegex(@"\{+[^{}]*\}+|\b[A-Z][A-Z_]{2,}\d?\b|~\w+|\[[^\]]*\]")]
    private static partial Regex Names();
}
