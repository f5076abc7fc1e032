using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>A religious, secret or magic order: who may join, its ranks and what they give.</summary>
public class VeyrandOrderMetadata : VeyrandGenericMetadataEntity
{
    public enum OrderType
    {
        None = 0,
        SaintAugustine = 1,
        Odin = 2,
        SaintRadegund = 3,
        ZoroastrianismSacredFlame = 4,
        SaintBenedict = 5,
        Dragon = 6,
        Arianism = 7,
        Bucellarii = 8,
        MagicBlack = 9,
        MagicWhite = 10,
    }

    public OrderType Type;
    public Sprite Icon;
    public LongTextAndTranslation DescriptionAndTranslations;
    public LongTextAndTranslation EntryOathAndTranslations;
    public bool IsSecret;
    public bool IsReligiousOrder;
    public VeyrandReligionMetadata.ReligionType RequiredReligionType;
    public bool IsRestrictedToMen;
    public bool IsRestrictedToWomen;
    public bool IsMagicOrder;
    public VeyrandSpellMetadata.SpellCategory MagicOrderCategory;
    public TextAndTranslation XpPointsNameAndTranslations;
    public TextAndTranslation[] MemberRankNamesAndTranslations;
    public int[] RankXps;
    public int[] PricesToLevelUp;
    public int TempleBuildingXp;
    public int NpcConvertedXp;
    public int WarDuelsWonXp;
    public int GoldDonationXp;
    public int AnnualSacredPointsBonus;
    public bool AnnualSacredScaleWithRank;
    [Percent]
    public int ProbabilityToSecretInvitePlayer;
    public LongTextAndTranslation SecretInviteTextAndTranslations;
    public int SecretOrderMinWarRating;
    public bool IsSecretOrderNonKingOnly;
    public List<VeyrandActivityMetadata.OrderActivitySubtype> ListAvailableActivities;

    public VeyrandOrderMetadata()
    {
        MemberRankNamesAndTranslations = [];
        RankXps = [];
        PricesToLevelUp = [];
        AnnualSacredScaleWithRank = true;
        ListAvailableActivities = [];
    }

    public int MaxRanks => MemberRankNamesAndTranslations?.Length ?? 0;

    /// <summary>What the order calls the player at this level; empty above the last rank.</summary>
    public string GetRankName(int level, VeyrandNpc player) =>
        GenderForms.Choose(MemberRankNamesAndTranslations.ElementAtOrDefault(level)?.GetText(), GenderForms.Player, player.IsFemale()) ?? "";

    public string GetEntryOathText() => EntryOathAndTranslations?.GetText();

    public int GetEntryPrice() => PricesToLevelUp[0];

    public string GetEntryConditionLabel(IStringProvider stringProvider)
    {
        var religion = IsReligiousOrder ? VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionByType(RequiredReligionType) : null;
        return religion == null ? "" : stringProvider.GetString("orders_conditions", religion.GetName());
    }

    public string GetRankPerksLabel(IStringProvider stringProvider, VeyrandNpc playerNpc, int level, VeyrandActivityMetadatas activityMetadatas)
    {
        var perks = new List<string>();
        if (AnnualSacredPointsBonus > 0)
        {
            var bonus = AnnualSacredScaleWithRank ? AnnualSacredPointsBonus * (1 + level) : AnnualSacredPointsBonus;
            perks.Add(
                stringProvider.GetString("orders_perks_sacred_points", bonus).Replace("SACREDCUR", "{SACREDCUR}").Replace("{{SACREDCUR}}", "{SACREDCUR}"));
        }

        perks.AddRange(VeyrandOrdersEngine.Instance.GetListAvailableActivities(activityMetadatas, this, playerNpc, level)
            .Where(activity => activity.MinOrderRank == level)
            .Select(activity => activity.GetName()));
        return string.Join(", ", perks).FromHtmlComplete();
    }

    public string GetXpMethodsLabel(IStringProvider stringProvider)
    {
        var methods = new (string Key, int Xp)[]
        {
            ("orders_xp_temple", TempleBuildingXp),
            ("orders_xp_conversion", NpcConvertedXp),
            ("orders_xp_gold", GoldDonationXp),
            ("orders_xp_duels", WarDuelsWonXp),
        };
        return string.Join(", ", methods.Where(method => method.Xp > 0).Select(method => stringProvider.GetString(method.Key, method.Xp))).FromHtmlComplete();
    }

    public string FormatTextWithOrderLabels(string text) =>
        text.Replace("{ORDERNAME}", GetName()).Replace("{XP}", XpPointsNameAndTranslations?.GetText());

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList("NameAndTranslations", NameAndTranslations?.Text, NameAndTranslations?.ListTranslations),
        new VeyrandTranslationEntityList("DescriptionAndTranslations", DescriptionAndTranslations?.Text, DescriptionAndTranslations?.ListTranslations),
        new VeyrandTranslationEntityList("EntryOathAndTranslations", EntryOathAndTranslations?.Text, EntryOathAndTranslations?.ListTranslations),
        new VeyrandTranslationEntityList("XpPointsNameAndTranslations", XpPointsNameAndTranslations?.Text, XpPointsNameAndTranslations?.ListTranslations),
        .. MemberRankNamesAndTranslations.Select(rank => new VeyrandTranslationEntityList("MemberRankNamesAndTranslations", rank.Text, rank.ListTranslations)),
    ];
}
