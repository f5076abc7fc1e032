using System.Globalization;

namespace Veyrand.Core;

/// <summary>The consequences of a choice.</summary>
public partial class VeyrandTriggerEvent
{
    public partial class ChoiceReward
    {
        public RewardType Type;
        public float RewardNumberValue;
        public VeyrandNpc.HealthDecreaseCause HealthDecreaseCause;
        public string ScreenLink;
        public int NicknameIndexCategory;
        public VeyrandReligionEngine.ReligionDecisionType ReligionDecision;
        public VeyrandNpc.AttributeType AttributeType;
        public bool IsUsingDynamicGoldRange;
        public bool DoesScaleWithPlayerGold;
        public int GoldScaledMinPercentage;
        public int GoldScaledMaxPercentage;
        public bool GoldShouldBeNegative;
        public int MinGoldAmount;
        public int MaxGoldAmount;
        public TriggerEvent TriggerEventType;
        public int TriggerEventDelay;
        public VeyrandBuilderMetadatas.ConstructionType BuildingType;
        public ChallengeModel.PledgeSubType PledgeType;
        public int PledgeDuration;
        public VeyrandNpc.Culture CourtierCulture;
        public bool IsNewCourtierMale = true;
        public string AchievementId;
        public VeyrandSouvenir.VeyrandSouvenirType SouvenirType;

        public bool IsDeathWound => Math.Abs(RewardNumberValue) >= 100;

        /// <summary>The gold that this reward moves: one draw for each event, so that the label keeps its word.</summary>
        [OpenBody]
        public int GetGoldReward(VeyrandNpc npc, VeyrandTriggerEvent randomEvent) => throw new NotImplementedException();

        public string FormatBonusNumber(int bonus) => (bonus >= 0 ? "+" : "") + bonus.ToString(CultureInfo.InvariantCulture);

        /// <summary>What the player reads about this reward; empty for one that speaks for itself.</summary>
        [OpenBody]
        public string GetRewardLabel(VeyrandNpc playerNpc, VeyrandTriggerEvent randomEvent, IStringProvider stringProvider) => throw new NotImplementedException();
    }
}
