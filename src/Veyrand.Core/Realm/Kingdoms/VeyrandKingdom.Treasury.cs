/*
 * Keeps a kingdom's loans and the army perks it has unlocked. Both lists are reached through
 * private getters that create them if the field is null, so the other methods needn't check.
 */
using Veyrand.Core.Characters;

namespace Veyrand.Core.Realm;

public partial class VeyrandKingdom
{
    /// <summary>The borrower gets the gold now and pays it back week by week.</summary>
    public void TakeLoan(VeyrandLoanMetadata metadata, VeyrandNpc npc)
    {
        GetListTakenLoans().Add(new VeyrandLoan(metadata));
        npc.ChangeGold(metadata.Principal, "loan");
    }

    public VeyrandLoan GetLoanByMetaId(VeyrandLoanMetadata metadata) => GetListTakenLoans().Find(loan => loan.LoanId == metadata.Id);

    public bool HasTakenLoan(VeyrandLoanMetadata metadata) => GetLoanByMetaId(metadata) != null;

    public bool HasLoans() => GetListTakenLoans().Count > 0;

    public int GetWeeklyLoanPayment() => GetListTakenLoans().Sum(loan => loan.WeeklyPayment);

    /// <summary>
    /// Only moves the loans on; no npc's gold is changed here, so the caller has to take the sum of
    /// GetWeeklyLoanPayment. Finished loans go after the loop, as a list can't be changed while it
    /// is enumerated.
    /// </summary>
    public void OnLoanWeeklyPaymentDone()
    {
        var loans = GetListTakenLoans();
        foreach (var loan in loans)
        {
            loan.OnPaymentDone();
        }

        loans.RemoveAll(loan => loan.IsFinished);
    }

    /// <summary>Pays the rest of a loan at once.</summary>
    public void CloseLoan(VeyrandLoan loan, VeyrandNpc playerNpc)
    {
        // Remove fails for a loan that isn't in the list, so closing one twice charges once.
        if (GetListTakenLoans().Remove(loan))
        {
            playerNpc.ChangeGold(-loan.GetPriceToRepayInAdvance(), "loan");
        }
    }

    /// <summary>Whoever moves away takes his debts along.</summary>
    public void PassLoansTo(VeyrandKingdom newHome)
    {
        // Must be another kingdom: given itself, it would clear its own loans.
        newHome.GetListTakenLoans().AddRange(GetListTakenLoans());
        GetListTakenLoans().Clear();
    }

    public bool IsArmyPerkUnlocked(string perkId) => ReadArmyPerks().Contains(perkId);

    public void UnlockArmyPerk(string perkId)
    {
        if (!IsArmyPerkUnlocked(perkId))
        {
            ReadArmyPerks().Add(perkId);
        }
    }

    /// <summary>
    /// A copy, so callers can't unlock perks through it.
    /// </summary>
    public List<string> GetListUnlockedArmyPerks() => [.. ReadArmyPerks()];

    private List<VeyrandLoan> GetListTakenLoans()
    {
        listTakenLoans ??= [];
        return listTakenLoans;
    }

    private List<string> ReadArmyPerks()
    {
        listUnlockedArmyPerks ??= [];
        return listUnlockedArmyPerks;
    }
}
