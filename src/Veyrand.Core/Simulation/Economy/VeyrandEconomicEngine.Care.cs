namespace Veyrand.Core;

public partial class VeyrandEconomicEngine
{
    private const int OpinionOfContentPeople = 75;

    /// <summary>A lord listens before the forks come out, a greedy one later than others: he lowers the taxes, or opens his purse.</summary>
    private static void CalmPeople(VeyrandNpc lord, VeyrandCounty county)
    {
        if (lord.IsPlayer || county.PopulationOpinion > 50 - (lord.GreedynessFactor * 3 / 8))
        {
            return;
        }

        var price = county.GetPriceToImproveOpinion(lord);
        var payer = county.TaxLevel > VeyrandCounty.TaxLevels.Low ? null : lord.Gold >= price ? lord : FindHelper(lord, price);
        if (payer != null)
        {
            payer.ChangeGold(-price, "county_opinion");
            county.ForceToHighOpinion();
        }
        else if (county.TaxLevel > VeyrandCounty.TaxLevels.None)
        {
            county.DecreaseTaxLevel();
            Logger.Log(lord.FirstName + " has lowered taxes in " + county.Name);
        }
    }

    /// <summary>A poor lord turns to his own, who helps if it does not hurt him.</summary>
    private static VeyrandNpc FindHelper(VeyrandNpc lord, int price) =>
        Characters.GetNpcOverlord(lord) is { IsPlayer: false, IsOverallGreedy: false } overlord && overlord.Gold >= 2 * price ? overlord : null;

    /// <summary>Content people pay again what they were once let off.</summary>
    private static void EndTaxHoliday(VeyrandNpc lord, VeyrandCounty county)
    {
        if (!lord.IsPlayer && county.TaxLevel == VeyrandCounty.TaxLevels.None && county.PopulationOpinion > OpinionOfContentPeople)
        {
            county.IncreaseTaxLevel();
        }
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
