/*
 * Runs the trade of the harbour: captains for hire, the ship market, the player's fleet and the
 * skill tree. Captains live in the engine's own list, while ships, skill points and learned skills
 * are kept in the player data behind GetPlayerData. Both pools are topped up on request to the
 * sizes in ExpeditionsMetadatas, which Init has to set first. Learned skills feed
 * GetBonusTypeForSkill and, through it, the discounts on captains and ships. AgeCaptains thins out
 * the captains, and the next call of GetListAvailableCaptains fills the gaps.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using ExpeditionSkillType = Veyrand.Core.Pastimes.VeyrandExpeditionSkillMetadata.ExpeditionSkillType;

namespace Veyrand.Core.Pastimes;

/// <summary>Captains for hire, ships on the market and the skills of the expedition tree.</summary>
public partial class VeyrandExpeditionEngine
{
    private const int CaptainCulturesCount = 8;

    /// <summary>The captains ashore, after new ones have come to the harbour.</summary>
    public List<VeyrandExpeditionNpc> GetListAvailableCaptains()
    {
        // Captains at sea or dying still count towards the pool, so the returned list can be
        // shorter than AvailableArcheologists.
        while (listAvailableExpeditionNpcs.Count < ExpeditionsMetadatas.AvailableArcheologists)
        {
            listAvailableExpeditionNpcs.Add(GenerateCaptain());
        }

        return listAvailableExpeditionNpcs.FindAll(captain => captain.CanSail);
    }

    /// <summary>The voyage that would bring most and the cheapest captain, as far as somebody has asked in the harbour: this draws no new ones.</summary>
    public (VeyrandExpedition Voyage, VeyrandExpeditionNpc Captain) GetKnownOffer() => (
        listVeyrandExpeditions.Where(voyage => !voyage.HasStarted).MaxBy(GetExpeditionReward),
        listAvailableExpeditionNpcs.Where(captain => captain.CanSail).MinBy(captain => captain.GetPrice()));

    public float GetCaptainPriceDiscountFactor() => GetDiscountFactor(ExpeditionSkillType.DiscountCaptain);

    /// <summary>
    /// With false the market is returned as it stands. The caller gets the stored list itself and
    /// not a copy, so a purchase shows in it at once.
    /// </summary>
    public List<VeyrandExpeditionShip> GetListAvailableShipsForShopping(bool canGenerateNewShips)
    {
        var ships = GetPlayerData().ListAvailableShips;
        while (canGenerateNewShips && ships.Count < ExpeditionsMetadatas.ShipsPoolSize)
        {
            var ship = new VeyrandExpeditionShip { Name = DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata.ListShipNames.GenerateText() };
            ship.GenerateLevelAndAttributes();
            ships.Add(ship);
        }

        return ships;
    }

    public List<VeyrandExpeditionShip> GetListAllOwnedShips() => GetPlayerData().ListAcquiredShips;

    /// <summary>
    /// A ship is taken while a captain at sea holds it. Ships are compared by Id, so two objects
    /// for the same ship still match.
    /// </summary>
    public List<VeyrandExpeditionShip> GetListOwnedAvailableShipsAvailable() => GetListAllOwnedShips().FindAll(ship =>
        !listAvailableExpeditionNpcs.Exists(captain => captain.IsInExpedition && ship.Equals(captain.CurrentShip)));

    /// <summary>
    /// The level is the index into the price table, which therefore needs entries for levels 0 to
    /// 2. A table price of 1000 with 25 points of discount gives 750; fractions are cut off.
    /// </summary>
    public int GetShipPrice(VeyrandExpeditionShip ship) =>
        (int)(ExpeditionsMetadatas.ShipsPricesPerLevel[ship.Level] * GetDiscountFactor(ExpeditionSkillType.DiscountShip));

    /// <summary>
    /// Half of the current discounted price, rounded down: 750 brings 375. A learned ship discount
    /// lowers the proceeds as well.
    /// </summary>
    public int GetShipSellingPrice(VeyrandExpeditionShip ship) => GetShipPrice(ship) / 2;

    public void AcquireShip(VeyrandNpc playerNpc, VeyrandExpeditionShip ship)
    {
        playerNpc.ChangeGold(-GetShipPrice(ship), "expedition_ship");
        GetPlayerData().ListAvailableShips.RemoveAll(ship.Equals);
        GetListAllOwnedShips().Add(ship);
    }

    public bool IsShipOwned(VeyrandExpeditionShip ship) => GetListAllOwnedShips().Exists(ship.Equals);

    public void SellShip(VeyrandNpc playerNpc, VeyrandExpeditionShip ship)
    {
        // A ship that was sold or lost is no longer in the fleet, so a second sale pays nothing.
        if (IsShipOwned(ship))
        {
            DestroyShip(ship);
            playerNpc.ChangeGold(GetShipSellingPrice(ship), "expedition_ship_selling");
        }
    }

    public void DestroyShip(VeyrandExpeditionShip ship) => GetListAllOwnedShips().RemoveAll(ship.Equals);

    /// <summary>
    /// Bonuses of one type add up: learned skills of 5 and 10 give 15, and with none learned the
    /// sum is 0.
    /// </summary>
    public int GetBonusTypeForSkill(ExpeditionSkillType skillType) => ExpeditionsMetadatas.ListExpeditionSkills
        .Where(skill => skill.Type == skillType && HasUnlockedSkill(skill.Id))
        .Sum(skill => skill.BonusValue);

    public int GetAvailableSkillPoints() => GetPlayerData().SkillPoints;

    /// <summary>
    /// A rarity with the number 0 costs 1 point, the next one 2.
    /// </summary>
    public int GetPriceToUnlockSkill(ISkill skill) => (int)skill.GetRarity() + 1;

    public ISkill GetSkillById(string id) => GetExpeditionSkillById(id);

    public VeyrandExpeditionSkillMetadata GetExpeditionSkillById(string id) => ExpeditionsMetadatas.GetExpeditionSkillById(id);

    public bool HasUnlockedSkill(ISkill skill) => skill is VeyrandExpeditionSkillMetadata metadata && HasUnlockedSkill(metadata.Id);

    public bool HasUnlockedSkill(string skillId) => GetPlayerData().IsSkillUnlocked(skillId);

    public void UnlockSkill(VeyrandNpc playerNpc, ISkill skill)
    {
        // It takes enough points and, where the skill names a prerequisite, that skill as well;
        // otherwise nothing happens. UnlockNewSkill turns down a skill that is already learned.
        if (skill is VeyrandExpeditionSkillMetadata metadata &&
            GetAvailableSkillPoints() >= GetPriceToUnlockSkill(skill) &&
            (!metadata.HasConditions || HasUnlockedSkill(metadata.DependencySkillId)))
        {
            GetPlayerData().UnlockNewSkill(metadata, GetPriceToUnlockSkill(skill));
        }
    }

    private static string DrawLieutenantName() =>
        Glossary.TranslateName(DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata.ListRomanFirstNamesMale.GenerateText());

    /// <summary>
    /// Bonus points are read as percent: 25 gives a factor of 0.75, and no bonus gives 1.
    /// </summary>
    private float GetDiscountFactor(ExpeditionSkillType skillType) => 1f - GetBonusTypeForSkill(skillType) / 100f;

    private VeyrandExpeditionNpc GenerateCaptain()
    {
        var captain = new VeyrandExpeditionNpc { FirstName = "Temporary" };
        captain.Init((VeyrandNpc.Culture)RandomExtension.NextInt(0, CaptainCulturesCount - 1), true, false);
        captain.LieutenantName = DrawLieutenantName();
        captain.Age = ExpeditionsMetadatas.StartingAgeCaptain;
        if (RandomExtension.RollD100() < ExpeditionsMetadatas.ProbabilityToHaveCustomAvatar)
        {
            var avatars = captain.IsFemale() ? ExpeditionsMetadatas.ListCaptainFemaleAvatars : ExpeditionsMetadatas.ListCaptainMaleAvatars;
            // When the draw yields null, the captain keeps the avatar he already has.
            captain.Avatar = avatars.Sample() ?? captain.Avatar;
        }

        return captain;
    }

    private void AgeCaptains()
    {
        foreach (var captain in listAvailableExpeditionNpcs)
        {
            captain.Age++;
            var yearsOverdue = captain.Age - ExpeditionsMetadatas.DeathStartAgeCaptain;
            // The threshold rises by 10 with each year past DeathStartAgeCaptain: three years
            // over, a roll below 30 is fatal.
            if (yearsOverdue >= 0 && RandomExtension.RollD100() < yearsOverdue * 10)
            {
                captain.CauseDeath(VeyrandNpc.HealthDecreaseCause.Generic);
            }
        }

        // Somebody's letter may still be on its way.
        var lost = listAvailableExpeditionNpcs.FindAll(captain => captain.IsDying && !captain.IsInExpedition);
        // Only captains ashore are struck off. One who is dying at sea stays listed, so that
        // FindCaptain still finds him when his voyage is settled.
        lost.ForEach(captain => captain.DieForReal(GetWorld().CurrenDayIndex));
        listAvailableExpeditionNpcs.RemoveAll(lost.Contains);
        Logger.Log("We lost " + lost.Count + " captains this year!");
    }
}
