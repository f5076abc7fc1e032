/*
 * Describes one bookable show as plain data. When the game ends, StadiumEngine turns Bonus into
 * extra crowd and revenue, and draws one of the personaTexts for a fan's post about the coach's
 * stadium.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A show that a stadium can book for its next home game.</summary>
public class StadiumEvent
{
    public int Id;
    [MustBeSet]
    public string Name;
    [MustBeSet]
    public string Description;
    [MustBeSet]
    public string[] personaTexts = [];
    public string Help;
    public string fieldHint;
    /// <summary>
    /// Takes the place of the event name token in the drawn fan post.
    /// </summary>
    [MustBeSet]
    public string EventAttractionName;
    public int Price;
    public EventType type;

    /// <summary>In thousands of spectators.</summary>
    public int Bonus;
    public int FansPoints;
    public int FamilyPoints;
    public bool HasAdvancedCustomization;
    public string AdvancedCustomizationIntroText;
    public string[] AdvancedCustomizationConclusionTexts = [];

    public enum EventType
    {
        TYPE_CONCERT = 0,
        TYPE_MOVIE = 1,
        TYPE_PLAYER_PROMO = 2,
        TYPE_PROMO = 3,
        TYPE_RETRO = 4,
    }

    /// <summary>
    /// Lists only the exceptions, so a type added to the enum is customizable unless it is named
    /// here.
    /// </summary>
    public bool IsCustomizable() => type is not (EventType.TYPE_PROMO or EventType.TYPE_RETRO);
}
