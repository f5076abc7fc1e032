using Veyrand.Core.Characters;

namespace Veyrand.Core.Simulation;

/// <summary>Something that the player can undertake with one character.</summary>
public class VeyrandNpcActivityMetadata : VeyrandActivityMetadata
{
    private const int AgeOfWishes = 3;

    public bool RequiresPlayerOfAge;
    public bool CanBeUsedOnSelf;
    public bool CanBeUsedOnOthers;
    public bool RequiresSpouse;
    public bool RequiresChild;
    public bool RequiresPotentialLover;
    public bool DisabledForSpouse;
    public bool DisabledForMistress;
    public bool RequiresFamilyMember;
    public bool RequiresSameKingdom;
    public bool RequiresReligiousPlayerNpc;
    public bool RequiresSameReligion;
    public bool RequiresNoReligion;
    public bool RequiresSacredPoints;
    public bool RequiresReligiousAdvisor;
    public bool RequiresMinRelationship;
    public int MinRelationshipRequired;

    /// <summary>
    /// Suppers, jousts and evenings for two are told of grown people. A child has only its birthday, once it can wish for something and while it is one.
    /// </summary>
    public bool IsFitForAgeOf(VeyrandNpc companion) => RequiresChild ? !companion.IsOfAge && companion.Age >= AgeOfWishes : companion.IsOfAge;
}
