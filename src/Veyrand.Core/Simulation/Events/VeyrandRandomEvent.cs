using Veyrand.Core.Characters;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>An event that simply happens, with the rules by which its characters are found.</summary>
public partial class VeyrandRandomEvent : VeyrandTriggerEvent
{
    public enum RandomEventCategory
    {
        None = 0,
        Romance = 1,
        Plots = 2,
        Religion = 3,
        War = 4,
        Hunt = 5,
        Diplomacy = 6,
        Economy = 7,
        Orders = 8,
        PlayerAdvisor = 9,
        Children = 11,
        Family = 12,
    }

    public RandomEventCategory EventCategory;
    public bool IsUniqueForNpc;
    public bool RequiresATarget;
    public bool IsUsingTargetQuerier;
    public RandomEventTargetQuerier TargetQuerier;
    public bool RequiresTargetToBeSubject;
    public bool RequiresAdvisor;
    public bool RequiresNonAdvisor;
    public bool RequiresCountTitle;
    public VeyrandAdvisorsCouncil.AdvisorType RequiredAdvisorType;
    public bool RequiresTargetToBeRuler;
    public bool RequiresTargetToBeOurKing;
    public bool RequiresLover;
    public bool RequiresPotentialMistress;
    public bool RequiresTargetToBeChildOfAge;
    public bool RequiresTargetChildToBePotentialRuler;
    public bool RequiresTargetToBeForeignLord;
    public bool RequiresBadRelationshipWithTarget;
    public bool RequiresASecondTarget;
    public bool RequiresSecondTargetToBeSubject;
    public bool RequiresBadRelationshipWithSecondTarget;
    public bool IsUsingSecondTargetQuerier;
    public RandomEventTargetQuerier SecondTargetQuerier;
    public bool RequiresACounty;

    /// <summary>The wishes by which the event's first or second character is looked for.</summary>
    public RandomEventTargetQuerier GetQuerier(bool isSecondTarget) =>
        (isSecondTarget ? (IsUsingSecondTargetQuerier ? SecondTargetQuerier : null) : (IsUsingTargetQuerier ? TargetQuerier : null))
        ?? RandomEventTargetQuerier.CreateQuerierFromEvent(this, isSecondTarget);

    /// <summary>The wishes by which a character is looked for.</summary>
    public class RandomEventTargetQuerier
    {
        public string RequestedSpecificNpdId { get; set; }

        public bool RequiresTargetToBeSubject;
        public bool RequiresAnybodyInKingdom;
        public bool RequiresAdvisor;
        public VeyrandAdvisorsCouncil.AdvisorType RequiredAdvisorType;
        public bool RequiresNonAdvisor;
        public bool RequiresCountTitle;
        public bool RequiresCanRule;
        public bool RequiresTargetToBeRuler;
        public bool RequiresTargetToBeOurKing;
        public bool RequiresLover;
        public bool RequiresPotentialMistress;
        public bool RequiresActualMistress;
        public bool RequiresTargetToBeParent;
        public bool RequiresTargetToBeSibling;
        public bool RequiresTargetToBeChildOfAge;
        public bool RequiresTargetChildToBePotentialRuler;
        public bool RequiresTargetToBeForeignLord;

        /// <summary>With the above: of a kingdom that borders on the player's.</summary>
        public bool RequiresTargetToBeNeighbour;

        /// <summary>Somebody of the player's realm who has nothing to rule, and has not married into land either.</summary>
        public bool RequiresTargetWithoutLand;

        public bool RequiresBadRelationshipWithTarget;
        public bool RequiresGoodRelationshipWithTarget;
        public bool RequiresSameReligion;
        public bool RequiresDifferentReligion;
        public bool RequiresTargetOfAge;
        public bool RequiresNoParent;
        public bool RequiresCulture;
        public VeyrandNpc.Culture RequiredCulture;
        public bool RequiresSpouseOfFirstTargetNpc;
        public bool RequiresLowLearning;
        public bool RequiresHighLearning;
        public bool RequiresLowIntrigue;
        public bool RequiresHighIntrigue;
        public bool ShouldFilterOutPrisoners;

        public static RandomEventTargetQuerier CreateQuerierFromEvent(VeyrandRandomEvent randomEvent, bool isForSecondTarget) => isForSecondTarget
            ? new RandomEventTargetQuerier
            {
                RequiresTargetToBeSubject = randomEvent.RequiresSecondTargetToBeSubject,
                RequiresBadRelationshipWithTarget = randomEvent.RequiresBadRelationshipWithSecondTarget,
            }
            : new RandomEventTargetQuerier
            {
                RequiresTargetToBeSubject = randomEvent.RequiresTargetToBeSubject,
                RequiresAdvisor = randomEvent.RequiresAdvisor,
                RequiresNonAdvisor = randomEvent.RequiresNonAdvisor,
                RequiresCountTitle = randomEvent.RequiresCountTitle,
                RequiredAdvisorType = randomEvent.RequiredAdvisorType,
                RequiresTargetToBeRuler = randomEvent.RequiresTargetToBeRuler,
                RequiresTargetToBeOurKing = randomEvent.RequiresTargetToBeOurKing,
                RequiresLover = randomEvent.RequiresLover,
                RequiresPotentialMistress = randomEvent.RequiresPotentialMistress,
                RequiresTargetToBeChildOfAge = randomEvent.RequiresTargetToBeChildOfAge,
                RequiresTargetChildToBePotentialRuler = randomEvent.RequiresTargetChildToBePotentialRuler,
                RequiresTargetToBeForeignLord = randomEvent.RequiresTargetToBeForeignLord,
                RequiresBadRelationshipWithTarget = randomEvent.RequiresBadRelationshipWithTarget,
            };
    }
}
