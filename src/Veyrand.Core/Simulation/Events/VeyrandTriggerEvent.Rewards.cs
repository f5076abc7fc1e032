using System.Globalization;
using Newtonsoft.Json;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>The consequences of a choice.</summary>
public partial class VeyrandTriggerEvent
{
    private const int SMALL_PURSE = 10;
    private const int DEFAULT_MAX_GOLD = 10000;

    [JsonIgnore]
    private readonly Dictionary<(int, int, int, int, bool), int> drawnGold = [];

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
        [Percent]
        public int GoldScaledMinPercentage;
        [Percent]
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
        [RefersTo(typeof(Achievement))]
        public string AchievementId;
        public VeyrandSouvenir.VeyrandSouvenirType SouvenirType;

        public bool IsDeathWound => Math.Abs(RewardNumberValue) >= 100;

        /// <summary>
        /// The gold that this reward moves: one draw for each event, so that the label keeps its word, and for each range, so that a price is the same
        /// however the dice fall.
        /// </summary>
        public int GetGoldReward(VeyrandNpc npc, VeyrandTriggerEvent randomEvent)
        {
            var given = randomEvent?.GetGoldFromParameters() ?? 0;
            if (given != 0)
            {
                return given;
            }

            if (!DoesScaleWithPlayerGold)
            {
                return (int)RewardNumberValue;
            }

            if (randomEvent == null)
            {
                return DrawGold(npc);
            }

            var range = (GoldScaledMinPercentage, GoldScaledMaxPercentage, MinGoldAmount, MaxGoldAmount, GoldShouldBeNegative);
            if (!randomEvent.drawnGold.TryGetValue(range, out var amount))
            {
                randomEvent.drawnGold[range] = amount = DrawGold(npc);
            }

            return amount;
        }

        public string FormatBonusNumber(int bonus) => (bonus >= 0 ? "+" : "") + bonus.ToString(CultureInfo.CurrentCulture);

        private int DrawGold(VeyrandNpc npc)
        {
            var percentage = RandomExtension.NextInt(GoldScaledMinPercentage, GoldScaledMaxPercentage);
            var max = MaxGoldAmount < 1 ? DEFAULT_MAX_GOLD : MaxGoldAmount;
            var min = Math.Min(MinGoldAmount, max);
            var amount = npc.Gold <= SMALL_PURSE ? Math.Clamp(percentage, min, max) : (int)Math.Clamp(npc.Gold * (percentage / 100.0), min, max);
            return GoldShouldBeNegative ? -amount : amount;
        }
    }
}
