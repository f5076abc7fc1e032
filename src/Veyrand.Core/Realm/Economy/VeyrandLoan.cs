namespace Veyrand.Core.Realm;

/// <summary>A loan that a kingdom is paying back.</summary>
public class VeyrandLoan
{
    public string LoanId { get; set; }

    public int RemainingDurationInWeeks { get; set; }

    public int WeeklyPayment { get; set; }

    public VeyrandLoan()
    {
    }

    public VeyrandLoan(VeyrandLoanMetadata metadata)
    {
        LoanId = metadata.Id;
        RemainingDurationInWeeks = metadata.DurationInWeeks;
        WeeklyPayment = metadata.GetWeeklyPayment();
    }

    public bool IsFinished => RemainingDurationInWeeks < 1;

    public void OnPaymentDone()
    {
        RemainingDurationInWeeks--;
    }

    /// <summary>What is left, and a little more for the lender's trouble.</summary>
    public int GetPriceToRepayInAdvance() => (int)(RemainingDurationInWeeks * WeeklyPayment * 1.05m);
}
