/*
 * Holds the catalogue values of one thing that a stadium can build. Type decides which visitor
 * need it serves: StadiumPopulationMetadata counts souvenir shops for the shop need and
 * decorations for the monument need, while the food need comes from points that StadiumEngine
 * works out.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A food stand, souvenir shop or decoration that a stadium can build.</summary>
public class StadiumShop
{
    public int Id;
    [MustBeSet]
    public string Name;
    [MustBeSet]
    public string Description;
    public string PersonaText;
    public string TouristText;
    public int Price;
    public ShopType Type;
    public int Level;
    public int SizeRequired = -1;
    public int Bonus;
    public ShopBonusType BonusType;
    public string ImageUrl;
    public bool IsVip;
    public List<int> ListUnlockedFoods = [];

    public enum ShopType
    {
        TYPE_FOOD = 0,
        TYPE_MEMORABILIA = 1,
        TYPE_DECORATIONS = 2,
    }

    public enum ShopBonusType
    {
        BONUS_TYPE_MONEY = 0,
        BONUS_TYPE_SEASON_TICKET = 1,
    }

    internal bool IsDecoration => Type == ShopType.TYPE_DECORATIONS;
}
