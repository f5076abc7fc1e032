using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Basketball;

/// <summary>A moment of a live basketball game in which the coach chooses what happens next.</summary>
public class BasketTimeShiftSituation
{
    public string Id = RandomExtension.GenerateShortId();
    public string Name;
    public string Description;
    public ConditionType Condition;
    public bool IsDefense;
    public List<BasketTimeShiftChoice> ListChoices;

    public enum ConditionType
    {
        None,
        Pg,
        Sg,
        Sf,
        Pf,
        C,
        Guards,
        Forwards,
    }

    public bool IsConditionRespected(int position) => Condition switch
    {
        >= ConditionType.Pg and <= ConditionType.C => position == Condition - ConditionType.Pg,
        ConditionType.Guards => position is BasketballPlayer.POSITION_PG or BasketballPlayer.POSITION_SG,
        ConditionType.Forwards => position is BasketballPlayer.POSITION_SF or BasketballPlayer.POSITION_PF,
        _ => true,
    };

    /// <summary>One of the coach's options: a kind of shot, or a pass.</summary>
    public class BasketTimeShiftChoice
    {
        public string ActionText;
        public BasketballGame.TimeShiftChoice Type;
        public int AssistIndexModifier;
        public string ForcedOwnerId;
        public bool IsForcingAssist;
        public string ForcedAssistPlayerId;
    }
}
