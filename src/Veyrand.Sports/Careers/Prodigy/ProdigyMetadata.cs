/*
 * Holds the tuning data of the prodigy's career and answers small lookups on it. ProdigyEngine
 * reads the school name, the first item, the skill price curve and the training offers from here.
 * The lookups choose an item by id, its colour by rarity, its sprite by type and the rank icon by
 * the character's level.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The curves, timers, shop and stories of the prodigy's youth.</summary>
[Catalogue("prodigy")]
public class ProdigyMetadata
{
    [MustBeSet]
    public string HighSchoolName;

    /// <summary>
    /// Read at the target level divided by 100 and multiplied by 1000, so a value of 0.2 means a
    /// price of 200 skill points.
    /// </summary>
    public ValueCurve SkillPricesCurve;
    public ValueCurve SimulationScoringCurve;
    public ValueCurve RewardProdigyPointsCurve;
    public ValueCurve RewardSkillsPointsCurve;
    public int TimeBetweenGames = 2;
    public int DaysInSeason = 82;
    public List<string> ListEndHighSchoolMessages = [];
    public List<string> ListEndUniversityYearMessages = [];
    public List<string> ListEndProdigyMessages = [];
    public float DropRateLegendary;
    public float DropRateEpic;
    public float DropRateRare;
    public float DropRateUncommon;
    public int EquipmentCommonPrice;
    public int EquipmentUncommonPrice;
    public int EquipmentRarePrice;
    public int EquipmentEpicPrice;
    public int EquipmentLegendaryPrice;
    public int PriceToRefreshShop;
    public List<ProdigyEventsMetadatas> ListEventsMetadata = [];

    [Percent]
    [MustBeSet]
    public int ProbabilityForRandomEvent;

    [MustBeSet]
    public int EquipmentHoursBetweenRefresh;

    public float EquipmentRecycleRate;
    public List<ProdigyEquipment> ListEquipments = [];
    public Sprite BatSprite;
    public Sprite HatSprite;
    public Sprite GloveSprite;
    public Rgba RarityColorCommon;
    public Rgba RarityColorUncommon;
    public Rgba RarityColorRare;
    public Rgba RarityColorEpic;
    public Rgba RarityColorLegendary;

    /// <summary>
    /// A new character owns and wears this item from the start, so it must be the id of an entry in
    /// ListEquipments.
    /// </summary>
    [MustBeSet]
    [RefersTo(typeof(ProdigyEquipment))]
    public string InitialItemId;

    public ProdigyRandomEventChoice SummerWorkoutChoice;
    public List<ProdigyRandomEventChoice> ListSummerChoices = [];
    /// <summary>
    /// Pairs by index with ListTrainingSkillsPoints: offer 2 costs entry 2 here and gives entry 2
    /// there. Both lists must therefore keep the same length and order.
    /// </summary>
    public List<int> ListTrainingPrices = [];
    public List<int> ListTrainingSkillsPoints = [];
    public Sprite RankIcon0;
    public Sprite RankIcon1;
    public Sprite RankIcon2;
    public Sprite RankIcon3;

    /// <summary>
    /// Returns null when no item has the id, and the first one if several share it.
    /// </summary>
    public ProdigyEquipment GetEquipmentById(string itemId) => ListEquipments.Find(item => item.Id == itemId);

    /// <summary>
    /// COMMON has no case of its own and takes the default, as would a value outside the enum.
    /// </summary>
    public Rgba GetItemColor(ProdigyEquipment item) => item.Rarity switch
    {
        ProdigyEquipment.EquipmentRarity.UNCOMMON => RarityColorUncommon,
        ProdigyEquipment.EquipmentRarity.RARE => RarityColorRare,
        ProdigyEquipment.EquipmentRarity.EPIC => RarityColorEpic,
        ProdigyEquipment.EquipmentRarity.LEGENDARY => RarityColorLegendary,
        _ => RarityColorCommon,
    };

    /// <summary>
    /// GLOVE is the default here, so a new equipment type shows the glove until it gets its own
    /// case.
    /// </summary>
    public Sprite GetItemSpriteByItem(ProdigyEquipment item) => item.Type switch
    {
        ProdigyEquipment.EquipmentType.BAT => BatSprite,
        ProdigyEquipment.EquipmentType.HAT => HatSprite,
        _ => GloveSprite,
    };

    /// <summary>
    /// Levels 1 to 3 have their own icons; level 0 and levels above 3 get RankIcon0.
    /// </summary>
    public Sprite GetRankIcon(ProdigyCharacter character) => character.Level switch
    {
        1 => RankIcon1,
        2 => RankIcon2,
        3 => RankIcon3,
        _ => RankIcon0,
    };
}
