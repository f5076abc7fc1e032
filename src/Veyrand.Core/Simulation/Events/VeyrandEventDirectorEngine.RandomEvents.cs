using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>Choosing a random event and gathering whom and what it speaks of.</summary>
public partial class VeyrandEventDirectorEngine
{
    private const int ANY_COUNTY_ROLL = 74;

    /// <summary>A random event ready to be shown, or null when nothing fits.</summary>
    public VeyrandRandomEvent GetRandomEvent(VeyrandNpc playerNpc, VeyrandWorld world, SaveSettings saveSettings)
    {
        var record = aiRandomEvent ?? GetListPossibleRandomEvents(playerNpc, world, saveSettings).Sample();
        aiRandomEvent = null;
        if (record == null)
        {
            return null;
        }

        var parameters = new Dictionary<string, object>();
        if (!AddTargets(record, world, playerNpc, parameters)
            || (record.RequiresACounty && !AddCounty(record, world, playerNpc, parameters))
            || !AddConditionParameters(record, world, playerNpc, parameters))
        {
            return null;
        }

        eventDirectorData.OnEventDrawn(record.Id, world.CurrenDayIndex);
        var randomEvent = (VeyrandRandomEvent)VeyrandEventMetadatas.CopyOf(record);
        randomEvent.SetParameters(parameters, playerNpc);
        return randomEvent;
    }

    private List<VeyrandRandomEvent> GetListPossibleRandomEvents(VeyrandNpc playerNpc, VeyrandWorld world, SaveSettings saveSettings)
    {
        var gameSettings = DataContainer.Instance.GetGameSettingsSync();
        return VeyrandEventMetadatas.ListRandomEvents.FindAll(record =>
            record.Id != eventDirectorData.LastEventId
            && !(record.IsUniqueForNpc && eventDirectorData.HasNpcPlayedEventBefore(record.Id))
            && record.IsConditionFilled(playerNpc, world, saveSettings, gameSettings, null)
            && HasTargets(record, world, playerNpc));
    }

    private bool AddTargets(VeyrandRandomEvent record, VeyrandWorld world, VeyrandNpc playerNpc, Dictionary<string, object> parameters)
    {
        if (!record.RequiresATarget)
        {
            return true;
        }

        var target = GetTargetFromRandomEvents(record, world, playerNpc, parameters, null);
        if (target == null)
        {
            return false;
        }

        if (record.RequiresASecondTarget)
        {
            var secondTarget = GetTargetFromRandomEvents(record, world, playerNpc, parameters, target);
            if (secondTarget == null)
            {
                return false;
            }

            parameters[VeyrandTriggerEvent.CONST_KEY_TARGET2] = secondTarget;
        }

        parameters[VeyrandTriggerEvent.CONST_KEY_TARGET] = target;
        return true;
    }

    /// <summary>Adds what the event's conditions promise to its text: a horse, a religion, an order, a hero.</summary>
    private bool AddConditionParameters(VeyrandRandomEvent record, VeyrandWorld world, VeyrandNpc playerNpc, Dictionary<string, object> parameters)
    {
        bool Has(VeyrandTriggerEvent.ConditionType type) => record.ListConditions.Exists(condition => condition.Type == type);

        if (Has(VeyrandTriggerEvent.ConditionType.HasTournamentKnightHorse))
        {
            var horse = VeyrandTournamentEngine.Instance.GetPlayerKnight()?.SpecialHorse;
            if (horse == null)
            {
                return false;
            }

            parameters[VeyrandTriggerEvent.CONST_KEY_HORSE] = horse.Name;
        }

        var kingdom = world.GetKingdomById(playerNpc.CurrentKingdomId);
        if (Has(VeyrandTriggerEvent.ConditionType.HasReligiousAdvisor) && kingdom?.HasReligion() == true)
        {
            parameters[VeyrandTriggerEvent.CONST_KEY_RELIGION] = kingdom.MainReligionId;
        }

        var order = Has(VeyrandTriggerEvent.ConditionType.HasOrder) ? VeyrandOrdersEngine.Instance.GetListNpcOrders(playerNpc).Sample() : null;
        if (order == null && Has(VeyrandTriggerEvent.ConditionType.HasReligiousOrder))
        {
            order = VeyrandOrdersEngine.Instance.GetListNpcReligiousOrders(playerNpc).Sample();
        }

        if (order != null)
        {
            parameters[VeyrandTriggerEvent.CONST_KEY_ORDER] = order.OrderId;
        }

        if (Has(VeyrandTriggerEvent.ConditionType.HasHero))
        {
            var hero = VeyrandHeroEngine.Instance.GetListHeroes().FindAll(candidate => candidate.IsServingPlayerNpc).Sample();
            if (hero == null)
            {
                return false;
            }

            parameters[VeyrandTriggerEvent.CONST_KEY_HERO] = hero;
        }

        return true;
    }

    /// <summary>
    /// Chooses a county of the player's, or any of the kingdom's when the player rules too few. What the sea brings happens where there is a coast.
    /// </summary>
    private static bool AddCounty(VeyrandRandomEvent record, VeyrandWorld world, VeyrandNpc playerNpc, Dictionary<string, object> parameters)
    {
        var needsCoast = record.ListConditions.Exists(condition => condition.Type == VeyrandTriggerEvent.ConditionType.HasCoast);
        var countTitles = playerNpc.GetListRulingJobs().FindAll(job => job.Type == VeyrandNpcJob.JobType.Count);
        var usesOwnCounty = playerNpc.GetHighestJob()?.Type switch
        {
            VeyrandNpcJob.JobType.Count => countTitles.Count > 0,
            VeyrandNpcJob.JobType.Duke => countTitles.Count >= 2,
            _ => RandomExtension.RollD100() <= ANY_COUNTY_ROLL && countTitles.Count >= 2,
        };

        var title = usesOwnCounty ? countTitles.Sample() : null;
        var province = title == null ? null : world.GetProvinceWithCounty(title.CountyId);
        var county = province?.GetCountyById(title.CountyId);
        if (county == null || (needsCoast && !province.HasCoast))
        {
            province = world.GetProvincesInKingdom(playerNpc.CurrentKingdomId).FindAll(candidate => !needsCoast || candidate.HasCoast).Sample();
            county = province?.ListCounties.Sample();
        }

        if (county == null)
        {
            return false;
        }

        parameters[VeyrandTriggerEvent.CONST_KEY_PROVINCE] = province;
        parameters[VeyrandTriggerEvent.CONST_KEY_COUNTY] = county;
        return true;
    }
}
