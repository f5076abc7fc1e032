using Veyrand.Core.Foundation;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>Shoes, cars, famous fans, runes and moves.</summary>
public partial class MyFranchisePlayer
{
    public void AddShoeCurrency(int points) => ShoeCurrency += Math.Abs(points);

    public void SpendShoeCurrency(int price) => ShoeCurrency -= Math.Abs(price);

    public void AddCustomShoeToken() => CustomShoeTokens++;

    /// <summary>False when it is too dear; a forced purchase is a gift.</summary>
    public bool BuyItem(MyPlayerItem item, bool force, bool hasDeal, bool withShoeCurrency)
    {
        var price = force ? 0 : withShoeCurrency ? item.GetShoeCurrencyPrice(hasDeal) : item.GetPrice(hasDeal);
        if (!force && (withShoeCurrency ? ShoeCurrency : FranchisePoints) < price)
        {
            return false;
        }

        AddItemToCollection(item.Id);
        if (withShoeCurrency)
        {
            SpendShoeCurrency(price);
        }
        else
        {
            AddTrainingPoints(-price, "item");
        }

        return true;
    }

    public void AddItemToCollection(string id)
    {
        ListOwnedItems.Add(id);
        if (string.IsNullOrEmpty(CurrentItemId))
        {
            CurrentItemId = id;
        }
    }

    public void EquipItem(MyPlayerItem item)
    {
        if (item.UseCustomColors || ListOwnedItems.Contains(item.Id))
        {
            CurrentItemId = item.Id;
        }
    }

    public int GetOwnedItemsCount() => ListOwnedItems.Count;

    public bool HasCar(MyPlayerCar car) => ListOwnedCars.Contains(car.Id);

    public void ChangeCurrentCar(MyPlayerCar car) => CurrentCarId = car.Id;

    public void AcquireCar(MyPlayerCar car, string playerName, IPersonaEngine personaEngine)
    {
        ListOwnedCars.Add(car.Id);
        ChangeCurrentCar(car);
        FollowersCount += car.FollowersBonus;
        if (car.PersonaText.isNotEmpty() && playerName.isNotEmpty())
        {
            personaEngine.addArbitraryFanMessage(car.PersonaText.Replace("PLAYER", playerName));
        }
    }

    public List<string> GetListUnlockedFamousFans() => listFamousFans;

    public void UnlockFamousFan(string id) => listFamousFans.Add(id);

    public List<string> GetListUnlockedRunes() => listUnlockedRunes;

    public List<string> GetListUnlockedMoves() => listUnlockedMoves;

    public void AddUnlockedMove(string id) => listUnlockedMoves.Add(id);

    public bool HasUnlockedMove(string id) => listUnlockedMoves.Contains(id);
}
