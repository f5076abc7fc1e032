using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>Animals, weapons, skills and prices of the hunt.</summary>
[Catalogue("hunt")]
public class VeyrandHuntMetadatas
{
    public int HuntDurationInDays = 60;
    public int EventsPerHunt = 3;
    public int CupBearerRelBonus = 15;
    public int[] HuntDifficultyPrices = [];
    public int[] AnimalDuplicateGoldRewards = [];
    public int[] EventScoreTargets = [];
    public int[] TrophyLegacyScoreBonuses = [];
    public int MaxHuntingLodgeLevel = 5;
    public int[] HuntingLodgePricesToLevelUp = [];
    public int[] HuntingLodgeAnimalsCountToLevelUp = [];
    public int[] ItemPricesByRarity = [];
    public List<VeyrandHuntAnimal> ListAnimals = [];
    public List<VeyrandHuntItem> ListItems = [];
    public List<VeyrandHuntSkill> ListSkills = [];

    public VeyrandHuntAnimal GetAnimalById(string id) => ListAnimals.Find(animal => animal.Id == id);

    public VeyrandHuntItem GetItemById(string id) => ListItems.Find(item => item.Id == id);

    public VeyrandHuntSkill GetSkillById(string id) => ListSkills.Find(skill => skill.Id == id);

    public List<VeyrandHuntItem> GetOrderedListItems() => ListItems.OrderBy(item => item.Rarity).ToList();
}
