using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>A conversation with the great leader of a religion.</summary>
public class ReligiousLeaderDialog : IVeyrandTranslatable
{
    public string id;
    public List<LongTextAndTranslation> ListIntroTextAndTranslations;
    public List<LongTextAndTranslation> ListIntroRepliesAndTranslations;
    public List<LongTextAndTranslation> ListIntroConclusionTranslations;

    public ReligiousLeaderDialog()
    {
        id = RandomExtension.GenerateShortId();
        ListIntroTextAndTranslations = [];
        ListIntroRepliesAndTranslations = [];
        ListIntroConclusionTranslations = [];
    }

    public string GetTranslatableKey() => id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        DescribeFirst("ListIntroTextAndTranslations", ListIntroTextAndTranslations),
        DescribeFirst("ListIntroRepliesAndTranslations", ListIntroRepliesAndTranslations),
        DescribeFirst("ListIntroConclusionTranslations", ListIntroConclusionTranslations),
    ];

    private static VeyrandTranslationEntityList DescribeFirst(string key, List<LongTextAndTranslation> texts)
    {
        var first = texts.FirstOrDefault();
        return new VeyrandTranslationEntityList(key, first?.Text, first?.ListTranslations);
    }
}
