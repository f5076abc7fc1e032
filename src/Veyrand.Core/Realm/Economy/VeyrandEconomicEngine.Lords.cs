using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandEconomicEngine
{
    private const int DaysBetweenDecisions = 8;

    /// <summary>A computer lord minds his purse: he builds, begs or squeezes, and a king may ask for higher taxes.</summary>
    public void NpcImprovesEconomy(VeyrandWorld world, VeyrandNpc npc, VeyrandKingdom kingdom, int currentDay)
    {
        if (currentDay % DaysBetweenDecisions != 0)
        {
            return;
        }

        var job = npc.GetListJobs().FindAll(job => job.IsRuling || job.Type == VeyrandNpcJob.JobType.King).Sample();
        if (job != null)
        {
            ActOnJob(world, npc, kingdom, job);
        }

        ProposeHigherTax(world, npc, kingdom);
    }

    private static void ProposeHigherTax(VeyrandWorld world, VeyrandNpc npc, VeyrandKingdom kingdom)
    {
        if (!npc.IsPlayer
            && npc.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true }
            && kingdom.KingdomTaxLevel <= VeyrandCounty.TaxLevels.Medium
            && kingdom.ProposeLaw(world, npc, KingdomLaw.Taxes, (int)VeyrandCounty.TaxLevels.High) == LawRefusal.Technology)
        {
            kingdom.ProposeLaw(world, npc, KingdomLaw.Taxes, (int)VeyrandCounty.TaxLevels.Medium);
        }
    }

    private void ActOnJob(VeyrandWorld world, VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandNpcJob job)
    {
        var isKing = job.Type == VeyrandNpcJob.JobType.King;
        var roll = RandomExtension.RollD100();
        if (roll is >= 7 and <= 89)
        {
            NpcBuildsEconomy(world, npc, job);
        }
        else if (roll >= 90 && !isKing)
        {
            NpcAskForMoneyToOtherNpc(world, npc, kingdom, job);
        }
        else if (roll <= 6 && !isKing && npc.IsOverallGreedy)
        {
            if (RandomExtension.RollD100() < 20)
            {
                NpcRaisesTaxes(world, npc, kingdom, job);
            }
            else
            {
                NpcAskForSpecialTaxContribution(world, npc, job);
            }
        }
    }

    private void NpcRaisesTaxes(VeyrandWorld world, VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandNpcJob job)
    {
        foreach (var county in GetCountiesOfJob(world, npc, job))
        {
            RaiseTaxesOnCounty(npc, kingdom, county);
        }
    }

    private void RaiseTaxesOnCounty(VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandCounty county)
    {
        if (county.TaxLevel < kingdom.GetMaxTaxLevelFromTechnologies())
        {
            county.IncreaseTaxLevel();
            Logger.Log(npc.FirstName + " has raised taxes in " + county.Name);
            OnBadEconomicAction(npc, county);
        }
    }

    private void NpcAskForSpecialTaxContribution(VeyrandWorld world, VeyrandNpc npc, VeyrandNpcJob job)
    {
        foreach (var county in GetCountiesOfJob(world, npc, job))
        {
            AskCountySpecialTaxContribution(npc, county);
        }
    }

    private void AskCountySpecialTaxContribution(VeyrandNpc npc, VeyrandCounty county)
    {
        var gold = county.GetWeeklyIncome() * TAX_SPECIAL_CONTRIBUTION_MULTIPLIER;
        npc.ChangeGold(gold, "special_tax");
        county.ChangeOpinion(-gold, false);
        Logger.Log("{0} has asked for a special tax contribution to {1} and received {2} gold!".Format(npc.FirstName, county.Name, gold));
        OnBadEconomicAction(npc, county);
    }

    private List<VeyrandCounty> GetCountiesOfJob(VeyrandWorld world, VeyrandNpc npc, VeyrandNpcJob job)
    {
        var province = world.GetProvinceById(job.ProvinceId);
        if (province == null)
        {
            Logger.LogWarning("{0} trying to work in province {1} but it's not found!".Format(npc.FirstName, job.ProvinceId));
            return [];
        }

        if (job.Type == VeyrandNpcJob.JobType.Duke)
        {
            return province.ListCounties;
        }

        var county = province.GetCountyById(job.CountyId);
        if (county == null)
        {
            Logger.LogWarning("{0} trying to work in {1}/{2} but the county is not found!".Format(npc.FirstName, province.Name, job.CountyId));
            return [];
        }

        return [county];
    }

    /// <summary>Squeezing a county angers the neighbour who has a stake in it.</summary>
    private void OnBadEconomicAction(VeyrandNpc npc, VeyrandCounty county)
    {
        VeyrandNpc other;
        if (npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Count)
        {
            other = Characters.GetNpcOverlord(npc);
            if (other == null)
            {
                Logger.LogWarning("Count " + npc.FirstName + " has no duke with id " + npc.RulerId);
                return;
            }

            if (other.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Duke || !(other.IsOverallGreedy || other.IsOverallCharitable))
            {
                return;
            }
        }
        else
        {
            other = Characters.GetListDirectSubjects(npc).Find(subject => subject.IsCountOfCounty(county));
        }

        if (other != null && other.Id != npc.Id)
        {
            Characters.ChangeRelationshipBetweenNpcs(
                other, npc, true, RAISE_TAXES_LORD_DISAGREEEMENT, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.Taxes);
        }
    }

    private void NpcAskForMoneyToOtherNpc(VeyrandWorld world, VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandNpcJob job)
    {
        var overlord = Characters.GetNpcOverlord(npc);
        var isAskingOverlord = job.Type == VeyrandNpcJob.JobType.Duke || RandomExtension.GetRandomBool();
        var target = isAskingOverlord ? overlord : GetRandomNeighbour(world, job);
        if (target == null || target.Id == npc.Id)
        {
            return;
        }

        var income = npc.GetWeeklyIncome(kingdom);
        if (isAskingOverlord && target.IsPlayer)
        {
            if (RandomExtension.RollD100() < Math.Max(8, 22 - kingdom.ComputedProvincesCount) && npc.IsOfAge)
            {
                var asked = Math.Max(2, income) * RandomExtension.NextInt(5, 10);
                RaiseEvent(VeyrandTriggerEvent.TriggerEvent.NpcAsksForMoney, new() { ["target"] = npc, ["gold"] = asked });
            }

            return;
        }

        var gold = Math.Max(0, income) * (isAskingOverlord ? 4 : 2);
        var relationship = Characters.GetRelationshipBetweenNpcs(npc, target, true);
        if (target.Gold >= gold && RandomExtension.RollD100() + relationship.RelationshipLevel + (2 * npc.AttributeDiplomacy) > 50)
        {
            target.ChangeGold(-gold, "ask_money");
            npc.ChangeGold(gold, "ask_money");
            ChangeRelationship(npc, target, 5, "ask_money_agreed");
            return;
        }

        ChangeRelationship(npc, target, ASK_MONEY_PENALTY, "ask_money_refusal");
        if (isAskingOverlord && relationship.RelationshipLevel < 50)
        {
            npc.ForceAmbition(VeyrandNpc.NpcAmbition.ChangeLord);
        }

        static void ChangeRelationship(VeyrandNpc npc, VeyrandNpc target, int change, string source) => Characters.ChangeRelationshipBetweenNpcs(
            npc, target, true, change, true, source, VeyrandNpcRelationship.RelationshipChangeReason.AskMoney);
    }

    private static VeyrandNpc GetRandomNeighbour(VeyrandWorld world, VeyrandNpcJob job)
    {
        var province = world.GetProvinceById(job.ProvinceId);
        var county = province?.ListCounties.FindAll(county => county.Id != job.CountyId).Sample();
        return county == null ? null : Characters.GetCountyRuler(province.AttachedKingdomId, county, true, true);
    }
}
