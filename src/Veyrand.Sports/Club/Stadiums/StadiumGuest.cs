/*
 * Adds a single bonus to a character: BonusType says what it acts on and BonusValue how much, so
 * the number means nothing without the type.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A celebrity who adopts a stadium for a season.</summary>
public class StadiumGuest : Npc
{
    public StadiumGuestBonusType BonusType;
    [MustBeSet]
    public float BonusValue;

    public enum StadiumGuestBonusType
    {
        ATTENDANCE = 0,
        ATTENDANCE_PERCENTAGE = 1,
        FOOD_OVERALL_BONUS = 2,
        FOOD_FANS_BONUS = 3,
        FOOD_FAMILY_BONUS = 4,
        FOOD_TOURISTS_BONUS = 5,
        SHOPPING_OVERALL_BONUS = 6,
        EVENT_BONUS = 7,
    }
}
