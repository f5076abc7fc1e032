using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>The tournaments: competitions, equipment, horses and their prices.</summary>
[Catalogue("tournaments")]
public class VeyrandTournamentsMetadatas : IVeyrandTranslatableContainer
{
    public int PoolKnightsSize;
    public List<VeyrandCompetitionMetadata> ListCompetitionMetadatas = [];
    [MustBeSet, Percent]
    public int CriticalHitChance;
    [MustBeSet, Percent]
    public int CriticalHitChanceLance;
    [MustBeSet, Percent]
    public int ProbabilityOfDying;
    public int CandidatesPoolSize;
    [MustBeSet, Percent]
    public int ProbabilityOfNewAiNpc;
    public List<Translation> ListCandidacyTexts = [];
    public int CandidacyMinPrice;
    public int CandidacyMaxPrice;
    public List<Translation> ListCompetitionStartTexts = [];
    public List<Translation> ListCompetitionMatchupAnnouncementTexts = [];
    public List<Translation> ListCompetitionMatchupRoundTexts = [];
    public List<Translation> ListCompetitionMatchupWinnerTexts = [];
    public List<Translation> ListCompetitionMatchupWinnerWithDeadTexts = [];
    public List<Translation> ListCompetitionChampionTexts = [];
    public int XpRequiredPerLevel;
    public int XpPerMatchup;
    public int ExtraXpForMatchupWin;
    public int DayAnnualTraining = 280;
    public List<int> ListXpTrainingOptions = [];
    public List<int> ListXpTrainingPrices = [];
    public int SupportLevelUpPricePerLevel;
    public int ItemsCountInShop;
    public List<Rgba> ListItemsRarityColors = [];
    public List<int> ListItemsRarityPrices = [];
    public List<VeyrandTournamentItemMetadata> ListItemsMetadatas = [];
    public List<VeyrandTournamentPreActivityMetadata> ListPreActivitiesMetadatas = [];
    public int AvailableHorsesCount;
    public Sprite[] HorseSprites = [];

    public VeyrandCompetitionMetadata GetCompetitionMetadataById(string metadataId) =>
        ListCompetitionMetadatas.Find(competition => competition.Id == metadataId);

    public VeyrandTournamentItemMetadata GetItemById(string id) => ListItemsMetadatas.Find(item => item.Id == id);

    public VeyrandTournamentPreActivityMetadata GetPreActivityById(string id) => ListPreActivitiesMetadatas.Find(activity => activity.Id == id);

    public int GetItemPrice(VeyrandTournamentItemMetadata item) => ListItemsRarityPrices[(int)item.Rarity];

    /// <summary>An item for the shop: the rarer, the less often. Null when the drawn rarity has none.</summary>
    public VeyrandTournamentItemMetadata GetWeightedRandomItemForShop()
    {
        var rarity = RandomExtension.RollD100() switch
        {
            <= 40 => VeyrandTournamentItemMetadata.ItemRarity.Common,
            <= 69 => VeyrandTournamentItemMetadata.ItemRarity.Uncommon,
            <= 89 => VeyrandTournamentItemMetadata.ItemRarity.Rare,
            <= 96 => VeyrandTournamentItemMetadata.ItemRarity.Epic,
            _ => VeyrandTournamentItemMetadata.ItemRarity.Lumenor,
        };
        var items = ListItemsMetadatas.FindAll(item => item.Rarity == rarity);
        return items.Count == 0 ? null : items.Sample();
    }

    public virtual string GetTranslatableContainerKey() => "VeyrandTournamentsMetadatas";

    public virtual List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new("ListCompetitionMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListCompetitionMetadatas)),
        new("ListPreActivitiesMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListPreActivitiesMetadatas)),
    ];
}
