using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

public partial class VeyrandEconomicEngine
{
    private const int WeeksInYear = 52;

    /// <summary>A lord listens before the forks come out, a greedy one later or never: he takes back a raised tax, or opens his purse.</summary>
    private void CalmPeople(VeyrandWorld world, VeyrandNpc lord, VeyrandCounty county)
    {
        if (county.PopulationOpinion > EconomyMetadatas.GetOpinionThatAlarms(lord, world.FearOfRevolts))
        {
            return;
        }

        if (county.TaxLevel > VeyrandCounty.TaxLevels.Low)
        {
            county.DecreaseTaxLevel();
            Logger.Log(lord.FirstName + " has lowered taxes in " + county.Name);
            return;
        }

        if (!lord.IsOfAge)
        {
            // A child collects no income; the guardians pay out of it.
            county.ForceToHighOpinion();
            return;
        }

        // The low tax stays even when nobody can pay: without it the lord would never have the gold.
        var price = county.GetPriceToImproveOpinion(lord);
        if ((lord.Gold >= price ? lord : FindHelper(lord, price)) is { } payer)
        {
            payer.ChangeGold(-price, "county_opinion");
            county.ForceToHighOpinion();
        }
    }

    /// <summary>A poor lord turns to his own, who helps if it does not hurt him.</summary>
    private static VeyrandNpc FindHelper(VeyrandNpc lord, int price) =>
        Characters.GetNpcOverlord(lord) is { IsPlayer: false, IsOverallGreedy: false } overlord && overlord.Gold >= 2 * price ? overlord : null;

    /// <summary>A lord who takes over a county that was let off its taxes asks for them again as soon as the people can bear it.</summary>
    private void EndTaxHoliday(VeyrandCounty county)
    {
        if (county.TaxLevel == VeyrandCounty.TaxLevels.None && county.PopulationOpinion > EconomyMetadatas.OpinionThatAlarmsLords)
        {
            county.IncreaseTaxLevel();
        }
    }

    /// <summary>News of a revolt makes all lords more careful; in quiet years they forget.</summary>
    private void SpreadNewsOfRevolts(VeyrandWorld world, int revolts, int counties)
    {
        var forgotten = world.FearOfRevolts / (EconomyMetadatas.YearsThatLordsRememberRevolts * WeeksInYear);
        world.FearOfRevolts += (100f * revolts / Math.Max(1, counties)) - forgotten;
    }

    /// <summary>A king in debt to his soldiers and masons borrows, one loan at a time.</summary>
    private void TakeLoanIfBroke(VeyrandNpc npc, VeyrandKingdom kingdom)
    {
        if (npc.IsPlayer || npc.Gold >= 0 || kingdom.HasLoans() || npc.GetHighestJob() is not { Type: VeyrandNpcJob.JobType.King, IsRuling: true })
        {
            return;
        }

        var loan = EconomyMetadatas.GetListAvailableLoans(kingdom).Find(loan => loan.Principal >= -npc.Gold);
        if (loan != null)
        {
            kingdom.TakeLoan(loan, npc);
        }
    }
}
