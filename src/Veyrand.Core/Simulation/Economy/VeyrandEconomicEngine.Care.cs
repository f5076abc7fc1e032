namespace Veyrand.Core;

public partial class VeyrandEconomicEngine
{
    private const int OpinionThatWorries = 40;

    /// <summary>A lord who is not greedy listens before the forks come out: he lowers the taxes, or opens his purse.</summary>
    private static bool CalmPeople(VeyrandNpc npc, VeyrandCounty county)
    {
        if (county.IsRevolt || county.PopulationOpinion >= OpinionThatWorries || npc.IsOverallGreedy)
        {
            return false;
        }

        if (county.TaxLevel > VeyrandCounty.TaxLevels.Low)
        {
            county.DecreaseTaxLevel();
            Logger.Log(npc.FirstName + " has lowered taxes in " + county.Name);
            return true;
        }

        var price = county.GetPriceToImproveOpinion(npc);
        if (npc.Gold < 2 * price)
        {
            return false;
        }

        npc.ChangeGold(-price, "county_opinion");
        county.ForceToHighOpinion();
        return true;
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
