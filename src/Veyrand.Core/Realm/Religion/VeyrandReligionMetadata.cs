using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>A religion: its names, its clergy and how it spreads.</summary>
public class VeyrandReligionMetadata : IVeyrandTranslatable
{
    public enum ReligionType
    {
        None = 0,
        Catholic = 1,
        Orthodox = 2,
        Arianism = 3,
        Viking = 4,
        Zoroastrianism = 5,
        Islam = 6,
    }

    public enum ReligionFamily
    {
        Pagan = 0,
        Christianity = 1,
        Zoroastrianism = 2,
        Islam = 3,
    }

    public string Id;

    [MustBeSet]
    public TextAndTranslation NameText;

    /// <summary>The word for what belongs to it, as in "a Catholic preacher" and "la foi catholique".</summary>
    [MustBeSet]
    public TextAndTranslation FaithText;

    public Sprite Icon;
    public Rgba Color;
    public ReligionFamily Family;
    public ReligionType Type;

    [MustBeSet]
    public TextAndTranslation GodNameText;

    [MustBeSet]
    public TextAndTranslation TempleNameText;

    public TextAndTranslation CountJobNameText;
    public TextAndTranslation DukeJobNameText;

    [MustBeSet]
    public TextAndTranslation DukeJobNamePluralText;

    [MustBeSet]
    public TextAndTranslation KingJobNameText;

    public string AvatarMalePrefix;
    public int AvatarMaleCount;
    public bool AllowsFemalePriests;
    public bool CanRulerNamePriests;
    public bool HasGreatLeader;
    public TextAndTranslation ReligionLeaderNameText;
    public VeyrandNpc.Culture ReligionLeaderNameCulture;

    [MustBeSet]
    public List<string> ListReligionLeaderPossibleFirstNames;

    public List<ReligiousLeaderDialog> ListReligiousLeaderDialogs;

    [MustBeSet]
    public int NewAdoptionPointsBonus;

    public float AdoptionPointsPerTempleLevel;
    public int ThresholdToAutoSpread;
    public int AutoSpreadGrowthRatePercent;
    public int YearlyAutoDecreasePercent;

    [MustBeSet]
    public int SpreadActionBonus;

    [MustBeSet]
    public int SpreadFocusActionBonus;

    [MustBeSet]
    public int SpreadFocusProvincesCount;

    public VeyrandReligionMetadata()
    {
        Id = RandomExtension.GenerateShortId();
        ThresholdToAutoSpread = 50;
        ListReligionLeaderPossibleFirstNames = [];
        ListReligiousLeaderDialogs = [];
    }

    public string GetName() => NameText?.GetText();

    /// <summary>Fills in the name of the faith, and the word for what belongs to it.</summary>
    public string FillInto(string text) => text
        .ReplaceName("{RELIGION}", GetName())
        .Replace("{FAITH}", FaithText?.GetText(), StringComparison.Ordinal);

    /// <summary>Empty for a woman: there are no portraits of clergy women.</summary>
    public string GetRandomAvatar(bool isFemale) => isFemale ? "" : AvatarMalePrefix + RandomExtension.NextInt(1, AvatarMaleCount);

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        Describe("NameText", NameText),
        Describe("FaithText", FaithText),
        Describe("GodNameText", GodNameText),
        Describe("TempleNameText", TempleNameText),
        Describe("CountJobNameText", CountJobNameText),
        Describe("DukeJobNameText", DukeJobNameText),
        Describe("DukeJobNamePluralText", DukeJobNamePluralText),
        Describe("KingJobNameText", KingJobNameText),
        Describe("ReligionLeaderNameText", ReligionLeaderNameText),
    ];

    private static VeyrandTranslationEntityList Describe(string key, TextAndTranslation text) => new(key, text?.Text, text?.ListTranslations);
}
