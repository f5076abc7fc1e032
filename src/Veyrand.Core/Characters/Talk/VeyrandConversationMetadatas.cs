using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>How a talk during a promenade begins.</summary>
[Catalogue("conversations")]
public class VeyrandConversationMetadatas : IVeyrandTranslatable, IVeyrandTranslatableContainer
{
    public List<LongTextAndTranslation> ListPromenadeIntros = [];
    public List<LongTextAndTranslation> ListPromenadeChildrenIntros = [];
    public List<LongTextAndTranslation> ListPromenadeChildrenTopics = [];
    public List<LongTextAndTranslation> ListPromenadeSpouseIntros = [];
    public List<LongTextAndTranslation> ListPromenadeSpouseTopics = [];
    public List<TextAndTranslation> ListRomanceSettings = [];

    public string GetPromenadeIntroMessage() => ListPromenadeIntros.Sample()?.GetText();

    public string GetTopicIntroMessage(bool isForChildren) => isForChildren
        ? Join(ListPromenadeChildrenIntros, ListPromenadeChildrenTopics)
        : Join(ListPromenadeSpouseIntros, ListPromenadeSpouseTopics);

    public string GetTranslatableKey() => "VeyrandConversationMetadatas";

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        Group("ListPromenadeIntros", ListPromenadeIntros),
        Group("ListPromenadeChildrenTopics", ListPromenadeChildrenTopics),
        Group("ListPromenadeChildrenIntros", ListPromenadeChildrenIntros),
        Group("ListPromenadeSpouseIntros", ListPromenadeSpouseIntros),
        Group("ListPromenadeSpouseTopics", ListPromenadeSpouseTopics),
    ];

    public string GetTranslatableContainerKey() => "VeyrandConversationMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("VeyrandConversationMetadatas", [new VeyrandTranslationEntity(this)])];

    private static string Join(List<LongTextAndTranslation> intros, List<LongTextAndTranslation> topics) =>
        $"{intros.Sample()?.GetText()} {topics.Sample()?.GetText()}";

    private static VeyrandTranslationEntityList Group(string key, List<LongTextAndTranslation> texts) =>
        new(key, texts.FirstOrDefault()?.Text, texts.SelectMany(text => text.ListTranslations ?? []).ToList());
}
