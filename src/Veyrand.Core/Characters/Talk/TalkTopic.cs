using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>Something the player can say during a talk, with the answer of those who care for it and of those who don't.</summary>
public class TalkTopic : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TalkSubject Subject;
    public TalkCompanion Companion;

    /// <summary>Only makes sense on a walk.</summary>
    public bool IsOutdoors;

    [MustBeSet]
    public LongTextAndTranslation Line;
    [MustBeSet]
    public LongTextAndTranslation PleasedReply;
    [MustBeSet]
    public LongTextAndTranslation ColdReply;

    /// <summary>What it is about; the last three are ways to speak to somebody about himself.</summary>
    public enum TalkSubject
    {
        Economy = 0,
        Diplomacy = 1,
        Intrigue = 2,
        War = 3,
        Learning = 4,
        Praise = 5,
        Candour = 6,
        Jest = 7,
    }

    /// <summary>To whom it can be said.</summary>
    public enum TalkCompanion
    {
        Anyone = 0,
        Spouse = 1,
        Child = 2,
    }

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList("Line", Line.Text, Line.ListTranslations),
        new VeyrandTranslationEntityList("PleasedReply", PleasedReply.Text, PleasedReply.ListTranslations),
        new VeyrandTranslationEntityList("ColdReply", ColdReply.Text, ColdReply.ListTranslations),
    ];
}
