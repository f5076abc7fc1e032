using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using SpellCastingResult = Veyrand.Core.Pastimes.VeyrandSpellMetadata.SpellCastingResult;
using SpellEffect = Veyrand.Core.Pastimes.VeyrandSpellMetadata.VeyrandSpellEffect;
using SpellEffectType = Veyrand.Core.Pastimes.VeyrandSpellMetadata.VeyrandSpellEffect.SpellEffectType;

namespace Veyrand.Core.Pastimes;

/// <content>What happens when a spell is spoken.</content>
public partial class VeyrandMagicEngine
{
    private const string GREAT_SPELL_ACHIEVEMENT = "79F8DE4";
    private const int GREAT_SPELL_LEVEL = 5;
    private const int CHURCH_DELAY = 10;

    /// <summary>Takes the price and rolls for what comes of it. A witch may simply walk off with the money.</summary>
    public SpellCastingResult CastSpell(VeyrandSpellMetadata spellMetadata, VeyrandNpc targetNpc)
    {
        var playerNpc = GetPlayerNpc();
        var isMagician = IsNpcMagician(playerNpc);
        if (isMagician)
        {
            SpendMagicPoints(playerNpc, spellMetadata.MagicPointsCost);
        }
        else
        {
            playerNpc.ChangeGold(-spellMetadata.GetGoldPrice(), "spell");
        }

        if (playerNpc.HasReligion && RandomExtension.RollD100() <= SpellMetadatas.ProbabilityOfChurchIntervention)
        {
            var religion = VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(playerNpc.CurrentReligionId);
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.MagicReligionIntervention,
                new Dictionary<string, object> { ["{RELIGION}"] = religion, [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = playerNpc },
                CHURCH_DELAY);
        }

        if (!isMagician && RandomExtension.RollD100() <= SpellMetadatas.ScamProbability)
        {
            return SpellCastingResult.Scam;
        }

        var isFailure = RandomExtension.RollD100() <= SpellMetadatas.FailureProbability;
        var today = GetWorld().CurrenDayIndex;
        GetCareerMagic(playerNpc).OnSpellCasted(today, !isMagician, SpellMetadatas.CooldownDaysBetweenSpells, isFailure);
        GetMagicSavedData().OnSpellCasted(today, spellMetadata.Id);
        ChroniclerEngine.GetInstance().AddPlayerSouvenir(playerNpc, VeyrandSouvenir.VeyrandSouvenirType.MagicSpell, null);
        foreach (var effect in isFailure ? spellMetadata.ListFailureEffects : spellMetadata.ListEffects)
        {
            ApplySpellEffect(effect, playerNpc, targetNpc);
        }

        if (isFailure)
        {
            return SpellCastingResult.Failure;
        }

        RewardCaster(playerNpc, spellMetadata, isMagician);
        LiveOpsManager.Instance.OnEventTaskDone(LiveOpsManager.EventTaskTypes.SpellsCast, FormattableString.Invariant($"{spellMetadata.Id}{today}"));
        return SpellCastingResult.Success;
    }

    private void RewardCaster(VeyrandNpc playerNpc, VeyrandSpellMetadata spellMetadata, bool isMagician)
    {
        if (isMagician)
        {
            if (GetMagicianOrder(playerNpc) is { } order)
            {
                var metadata = VeyrandOrdersEngine.Instance.GetOrderMetadata(order.OrderId);
                VeyrandOrdersEngine.Instance.AddPlayerXp(metadata, playerNpc, SpellMetadatas.OrderXpPerSpellLevel * spellMetadata.RequiredLevel);
            }
        }
        else if (spellMetadata.RequiredLevel >= SpellMetadatas.MinSpellLevelForOrderInvitation
            && playerNpc.GetTotalLearningAttribute() >= SpellMetadatas.MinLearningForOrderInvitation
            && RandomExtension.RollD100() <= SpellMetadatas.ProbabilityOfOrderInvitation)
        {
            BecomeMagicianAfterSpell(playerNpc, spellMetadata);
        }

        if (spellMetadata.RequiredLevel >= GREAT_SPELL_LEVEL)
        {
            UnlockAchievement(GREAT_SPELL_ACHIEVEMENT);
        }
    }

    private void BecomeMagicianAfterSpell(VeyrandNpc playerNpc, VeyrandSpellMetadata spellMetadata)
    {
        var order = VeyrandOrdersEngine.Instance.OrderMetadatas.ListOrders.Find(
            metadata => metadata.IsMagicOrder && metadata.MagicOrderCategory == spellMetadata.Category);
        if (order != null)
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.MagicOrderInvitation,
                new Dictionary<string, object> { ["{ORDER}"] = order.Id, [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = playerNpc },
                RandomExtension.RollD10() + 1);
        }
    }

    private void ApplySpellEffect(SpellEffect effect, VeyrandNpc playerNpc, VeyrandNpc targetNpc)
    {
        var value = effect.ValueInt;
        switch (effect.Type)
        {
            case SpellEffectType.ChangeHealth:
                targetNpc.ChangeHealth(value, VeyrandNpc.HealthDecreaseCause.Magic);
                break;
            case SpellEffectType.ChangeRelationship:
                VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                    playerNpc, targetNpc, true, value, true, "magic", VeyrandNpcRelationship.RelationshipChangeReason.Magic);
                break;
            case SpellEffectType.ChangeCountyOpinion:
                FindCountyOf(targetNpc)?.ChangeOpinion(value, false);
                break;
            case SpellEffectType.ChangeGold:
                targetNpc.ChangeGold(value, "spell");
                break;
            case SpellEffectType.ChangeSacredPoints:
                targetNpc.AddSacredPoints(value);
                break;
            case SpellEffectType.ChangeLegacyPoints:
                VeyrandCharacterEngine.Instance.ChangeLegacyScore(targetNpc, value, "magic");
                break;
            case SpellEffectType.AddSoldiersToWar:
                var war = VeyrandZizedEngine.Instance.GetNpcWars(playerNpc).FirstOrDefault();
                war?.GetArmy(war.IsNpcOnOffense(playerNpc)).AddMercenaries(value);
                break;
            case SpellEffectType.ChangeAttribute:
                targetNpc.ChangeAttribute(effect.AffectedAttribute, value);
                break;
            case SpellEffectType.ChangeAggressiveness:
                targetNpc.ChangeAggressiveness(value);
                break;
            case SpellEffectType.ChangeGreedyness:
                targetNpc.ChangeGreedyness(value);
                break;
        }
    }

    private VeyrandCounty FindCountyOf(VeyrandNpc npc)
    {
        var job = npc.ListJobs.FindAll(held => held.Type is JobType.Count or JobType.Duke).Sample();
        return job == null ? null
            : job.Type == JobType.Count ? GetWorld().GetCountyById(job.ProvinceId, job.CountyId)
            : GetWorld().GetProvinceById(job.ProvinceId)?.ListCounties.Sample();
    }
}
